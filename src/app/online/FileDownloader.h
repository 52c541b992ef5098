#pragma once

#include <QFile>
#include <QObject>
#include <QPointer>

class QNetworkReply;
class QUrl;

/// Downloads one file at a time into a path. Only a complete file stays there: after a failure or a cancel, and when
/// this object ends first, it is deleted. GUI thread only.
class FileDownloader : public QObject
{
    Q_OBJECT

public:
    explicit FileDownloader(QObject *parent = nullptr);
    ~FileDownloader() override;

    /// HTTPS only, also behind redirections. An older file is replaced. One of more than largestSize bytes is refused.
    /// False when it can't start; then finished is not emitted.
    bool startDownload(const QUrl &address, const QString &path, qint64 largestSize);
    /// Does nothing when none is running. finished is not emitted.
    void cancelDownload();
    /// Why the last download failed, for the user; empty when the file is complete.
    const QString &problem() const { return m_problem; }

signals:
    /// Bytes; the total is -1 while it is unknown.
    void updateDownloadProgress(qint64 bytesReceived, qint64 bytesTotal);
    void finished();

private:
    void onReadyRead();
    void giveUp(const QString &problem);
    void onReply();

    QPointer<QNetworkReply> m_reply;
    QFile m_file;
    qint64 m_largestSize = 0;
    QString m_problem;
};
