#pragma once

#include <QDialog>

#include <memory>

class FileSession;
class QLabel;
class QProgressBar;
class WaveViewLoadListener;

/// Shows how far a document's file is loaded, saved or edited, and lets the user cancel that.
///
/// For loading and saving, exec does the work, on the GUI thread, and answers Accepted when it succeeded. An edit is
/// driven from outside through the listener, whose destruction ends the dialog. Other windows take no input meanwhile.
class FileProgressDialog final : public QDialog
{
    Q_OBJECT

public:
    enum Operation { Load = 0, Save = 1, Edit = 4 };

    /// The text is the path of the file, or what the edit is called. With announceOnDelete the dialog ends when its
    /// listener is destroyed, also when nobody told it of the completion.
    FileProgressDialog(FileSession *session, const QString &text, int operation, QWidget *parent,
                       bool announceOnDelete);
    ~FileProgressDialog() override;

    /// Opens a dialog for an edit. The caller owns the listener, and the dialog lives as long as it. It is not shown
    /// for edits that end at once.
    static WaveViewLoadListener *beginEdit(FileSession *session, const QString &title, QWidget *parent);

    bool wasCanceled() const { return m_cancelled; }

public slots:
    void reject() override;

protected:
    void showEvent(QShowEvent *event) override;

private:
    class Worker;

    void run();
    bool performOperation(WaveViewLoadListener &progress);
    void setActionText(const QString &text, bool indeterminate);
    bool reportProgress(int percent);
    void finish(bool success);

    FileSession *m_session;
    QString m_text;
    int m_operation;
    bool m_announceOnDelete;
    bool m_started = false;
    bool m_cancelled = false;
    QLabel *m_label;
    QProgressBar *m_bar;
};
