#include "online/Downloader.h"

#include "foundation/Logger.h"

#include <QCoreApplication>
#include <QEventLoop>
#include <QJsonDocument>
#include <QJsonObject>
#include <QMetaEnum>
#include <QNetworkAccessManager>
#include <QProcess>
#include <QTimer>

#include <memory>
#include <utility>

namespace
{
constexpr int kPatienceMs = 30000;
constexpr int kLargestAnswer = 1 << 20;
constexpr char kTooLarge[] = "tooLarge";
constexpr char kFormType[] = "application/x-www-form-urlencoded";
constexpr char kErrorKey[] = "errMsg";

QByteArray encodeForm(const Downloader::Form &fields)
{
    QByteArray body;
    for (auto field = fields.begin(); field != fields.end(); ++field)
        body += field.key().toUtf8() + '=' + QUrl::toPercentEncoding(field.value()) + '&';
    return body;
}

QString tooLargeText()
{
    return QCoreApplication::translate("Downloader", "The server's answer is too large.");
}

QNetworkReply *limited(QNetworkReply *reply)
{
    // No more than this is ever held.
    reply->setReadBufferSize(kLargestAnswer + 1);
    QObject::connect(reply, &QNetworkReply::readyRead, reply, [reply] {
        if (reply->bytesAvailable() <= kLargestAnswer)
            return;
        reply->setProperty(kTooLarge, true);
        reply->abort();
    });
    return reply;
}

QNetworkReply *postBody(const QUrl &address, const QByteArray &body)
{
    QNetworkRequest request = Downloader::createRequest(address);
    request.setHeader(QNetworkRequest::ContentTypeHeader, kFormType);
    return limited(Downloader::getManager().post(request, body));
}

QString nameOf(QNetworkReply::NetworkError error)
{
    return QMetaEnum::fromType<QNetworkReply::NetworkError>().valueToKey(error);
}

int httpStatus(const QNetworkReply &reply)
{
    return reply.attribute(QNetworkRequest::HttpStatusCodeAttribute).toInt();
}
} // namespace

Downloader::Downloader(QObject *parent)
    : QObject(parent)
{
}

QNetworkAccessManager &Downloader::getManager()
{
    // It has to go with the application object.
    static QPointer<QNetworkAccessManager> manager;
    if (!manager)
        manager = new QNetworkAccessManager(QCoreApplication::instance());
    return *manager;
}

QNetworkRequest Downloader::createRequest(const QUrl &address)
{
    QNetworkRequest request(address);
    request.setTransferTimeout(kPatienceMs);
    request.setRawHeader("Accept-Encoding", "identity");
    return request;
}

QNetworkReply *Downloader::post(const QNetworkRequest &request, QHttpMultiPart *form)
{
    return limited(getManager().post(request, form));
}

QString Downloader::problemOf(const QNetworkReply &reply)
{
    QString problem;
    if (reply.property(kTooLarge).toBool()) {
        problem = tooLargeText();
    } else if (reply.error() != QNetworkReply::NoError) {
        problem = reply.errorString();
    } else if (httpStatus(reply) >= 300) {
        // A form is not sent again to where a redirection leads.
        problem =
            QCoreApplication::translate("Downloader", "The server answered with the status %1.").arg(httpStatus(reply));
    }
    if (!problem.isEmpty())
        logError(QString("Downloader Network Error: %1 (%2)").arg(nameOf(reply.error()), problem));
    return problem;
}

void Downloader::drop(QPointer<QNetworkReply> &reply, const QObject *receiver)
{
    if (!reply)
        return;
    reply->disconnect(receiver);
    reply->abort();
    reply->deleteLater();
    reply.clear();
}

void Downloader::post(const QUrl &address, const QByteArray &body)
{
    m_reply = postBody(address, body);
    connect(m_reply, &QNetworkReply::finished, this, &Downloader::downloadFinished);
}

void Downloader::postForm(const QUrl &address, const Form &fields)
{
    post(address, encodeForm(fields));
}

void Downloader::downloadFinished()
{
    QNetworkReply *reply = std::exchange(m_reply, nullptr);
    reply->deleteLater();
    if (problemOf(*reply).isEmpty()) {
        emit finished(QJsonDocument::fromJson(reply->readAll()).object());
        return;
    }
    const QNetworkReply::NetworkError error =
        reply->error() == QNetworkReply::NoError ? QNetworkReply::ProtocolInvalidOperationError : reply->error();
    emit networkError(error, nameOf(error));
}

bool Downloader::postSync(const QUrl &address, const Form &fields, QJsonObject &result, QByteArray &answer)
{
    logMessage("Starting network request");
    const std::unique_ptr<QNetworkReply> reply(postBody(address, encodeForm(fields)));
    QEventLoop loop;
    connect(reply.get(), &QNetworkReply::finished, &loop, &QEventLoop::quit);
    loop.exec();
    const QString problem = problemOf(*reply);
    // Also of a failure: that a server answered at all tells whether another way is worth trying.
    answer = reply->readAll();
    if (!problem.isEmpty()) {
        result = {{kErrorKey, problem}, {"status", httpStatus(*reply)}};
        return false;
    }
    if (answer.isEmpty())
        logError("Network reply is empty!");
    result = QJsonDocument::fromJson(answer).object();
    return true;
}

bool Downloader::postWithCurl(const QUrl &address, const Form &fields, QJsonObject &result, QByteArray &answer)
{
    const QString url = address.toString(QUrl::FullyEncoded);
    logMessage("Running curl for " + url);
    QProcess curl;
    QEventLoop loop;
    connect(&curl, QOverload<int, QProcess::ExitStatus>::of(&QProcess::finished), &loop, &QEventLoop::quit);
    connect(&curl, &QProcess::errorOccurred, &loop, &QEventLoop::quit);
    QTimer::singleShot(kPatienceMs, &curl, &QProcess::kill);
    bool tooLarge = false;
    connect(&curl, &QProcess::readyReadStandardOutput, &curl, [&curl, &tooLarge] {
        tooLarge = curl.bytesAvailable() > kLargestAnswer;
        if (tooLarge)
            curl.kill();
    });
    // The values may be secrets, which others could read in a command line.
    curl.start("curl", {"--silent", "--show-error", "--fail", "--proto", "=https", "--request", "POST", "--header",
                        QString("Content-Type: ") + kFormType, "--data-binary", "@-", "--", url});
    curl.write(encodeForm(fields));
    curl.closeWriteChannel();
    if (curl.state() != QProcess::NotRunning)
        loop.exec();

    const bool ended = curl.error() == QProcess::UnknownError && curl.exitStatus() == QProcess::NormalExit;
    if (!ended || curl.exitCode() != 0) {
        const QString problem = tooLarge ? tooLargeText()
                                : ended  ? QString::fromLocal8Bit(curl.readAllStandardError())
                                         : curl.errorString();
        logError("curl error: " + problem);
        result = {{kErrorKey, problem}};
        return false;
    }
    answer = curl.readAllStandardOutput();
    result = QJsonDocument::fromJson(answer).object();
    if (answer.isEmpty())
        logError("curl result empty");
    return !answer.isEmpty();
}

bool Downloader::postWithFallback(const QUrl &address, const Form &fields, QJsonObject &result, QByteArray &answer)
{
    if (postSync(address, fields, result, answer))
        return true;
    if (result.value("status").toInt() != 0)
        return false;
    logMessage("Request through qt failed, trying curl");
    return postWithCurl(address, fields, result, answer);
}
