#include "online/FileDownloader.h"

#include "foundation/Files.h"
#include "foundation/Logger.h"
#include "online/Downloader.h"

#include <QNetworkAccessManager>

FileDownloader::FileDownloader(QObject *parent)
    : QObject(parent)
{
}

FileDownloader::~FileDownloader()
{
    cancelDownload();
}

bool FileDownloader::startDownload(const QUrl &address, const QString &path, qint64 largestSize)
{
    cancelDownload();
    m_largestSize = largestSize;
    m_problem.clear();
    if (address.scheme() != "https") {
        m_problem = tr("The address %1 does not begin with https://.").arg(address.toDisplayString());
        return false;
    }
    m_file.setFileName(path);
    // Unbuffered: each write tells whether the disk took it.
    if (path.isEmpty() || !createFolderForFile(path) ||
        !m_file.open(QIODevice::WriteOnly | QIODevice::Truncate | QIODevice::Unbuffered)) {
        m_problem = tr("The file %1 could not be written: %2").arg(path, m_file.errorString());
        return false;
    }
    QNetworkRequest request = Downloader::createRequest(address);
    request.setAttribute(QNetworkRequest::RedirectPolicyAttribute, QNetworkRequest::NoLessSafeRedirectPolicy);
    m_reply = Downloader::getManager().get(request);
    // A fast server would fill the memory while the program does something else.
    constexpr qint64 kReadAhead = 4 << 20;
    m_reply->setReadBufferSize(kReadAhead);
    connect(m_reply, &QNetworkReply::readyRead, this, &FileDownloader::onReadyRead);
    connect(m_reply, &QNetworkReply::downloadProgress, this, &FileDownloader::updateDownloadProgress);
    connect(m_reply, &QNetworkReply::finished, this, &FileDownloader::onReply);
    return true;
}

void FileDownloader::cancelDownload()
{
    if (!m_reply)
        return;
    Downloader::drop(m_reply, this);
    m_file.remove();
}

void FileDownloader::onReadyRead()
{
    const QByteArray data = m_reply->readAll();
    if (m_file.size() + data.size() > m_largestSize)
        giveUp(tr("The file on the server is larger than it should be."));
    else if (m_file.write(data) != data.size())
        giveUp(tr("The file %1 could not be written: %2").arg(m_file.fileName(), m_file.errorString()));
}

void FileDownloader::giveUp(const QString &problem)
{
    m_problem = problem;
    logError(m_problem);
    cancelDownload();
    emit finished();
}

void FileDownloader::onReply()
{
    m_problem = Downloader::problemOf(*m_reply);
    if (m_problem.isEmpty()) {
        const QVariant length = m_reply->header(QNetworkRequest::ContentLengthHeader);
        onReadyRead();
        if (!m_reply)
            return;
        if (length.isValid() && length.toLongLong() != m_file.size())
            m_problem = tr("The connection was closed before the file was complete.");
    }
    Downloader::drop(m_reply, this);
    m_file.close();
    if (!m_problem.isEmpty())
        m_file.remove();
    emit finished();
}
