#pragma once

#include "dialogs/DialogBase.h"
#include "online/FileDownloader.h"

#include <QUrl>

#include <vector>

class QProgressBar;

struct Download {
    QUrl address;
    QString path;
    qint64 largestSize; ///< bytes
};

/// Downloads files one after the other as soon as it runs. It is accepted when all are complete; otherwise the one at
/// which it stopped is gone.
class DownloadProgressDialog : public DialogBase
{
    Q_OBJECT

public:
    DownloadProgressDialog(QWidget *parent, std::vector<Download> downloads, const QString &text);

    /// Why it failed; empty when the user cancelled it.
    const QString &problem() const { return m_problem; }

    void done(int result) override;

private:
    void startNext();
    void onFinished();
    void onUpdateProgress(qint64 bytesReceived, qint64 bytesTotal);

    std::vector<Download> m_downloads;
    std::size_t m_started = 0;
    FileDownloader m_downloader;
    QString m_problem;
    QProgressBar *m_bar;
};
