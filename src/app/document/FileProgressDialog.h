#pragma once

#include "audio/WaveViewLoadListener.h"

#include <QDialog>
#include <QElapsedTimer>

#include <functional>

class FileSession;
class QLabel;
class QProgressBar;

/// Loads, saves or edits a document while it shows how far that is, and lets the user cancel it.
///
/// exec works on the GUI thread and answers Accepted when the work succeeded. The dialog appears only when that takes a
/// while; input for other windows waits in any case.
class FileProgressDialog final : public QDialog, private WaveViewLoadListener
{
    Q_OBJECT

public:
    enum Operation { Load, Save };

    FileProgressDialog(FileSession *session, const QString &path, Operation operation, QWidget *parent);
    ~FileProgressDialog() override;

    /// For an edit that runs elsewhere. The caller owns the listener, and the dialog lives as long as it.
    static WaveViewLoadListener *beginEdit(const QString &title, QWidget *parent);

    /// While one exists, events are handled in the middle of its work: no other document may be opened then.
    static bool isWorking() { return s_count > 0; }

    bool wasCanceled() const { return m_cancelled; }

public slots:
    int exec() override;
    void reject() override;

private:
    explicit FileProgressDialog(const QString &title, QWidget *parent);

    void setActionTextById(int textId) override;
    void setActionText(const QString &text, bool indeterminate) override;
    bool reportProgress(int percent) override;
    bool isCancelled() override;
    void completed(bool success) override;

    void handleEvents();
    void handleEventsNow();

    static int s_count;

    std::function<bool(WaveViewLoadListener &)> m_work;
    FileSession *m_session = nullptr;
    bool m_cancelled = false;
    QElapsedTimer m_running;
    QElapsedTimer m_sinceEvents;
    QLabel *m_label;
    QProgressBar *m_bar;
};
