#pragma once

#include <QByteArray>
#include <QMap>
#include <QNetworkReply>
#include <QObject>
#include <QPointer>
#include <QString>
#include <QUrl>

class QHttpMultiPart;
class QJsonObject;
class QNetworkAccessManager;

/// Posts a form and reads the JSON object that answers it. One request at a time; it ends with this object.
/// Requests to servers whose certificate can't be trusted fail. GUI thread only.
class Downloader : public QObject
{
    Q_OBJECT

public:
    using Form = QMap<QString, QString>;

    explicit Downloader(QObject *parent = nullptr);
    ~Downloader() override { drop(m_reply, this); }

    /// The program's one network access manager, made on first use.
    static QNetworkAccessManager &getManager();
    /// With a limit for the time in which nothing arrives. The answer comes as it is, or a small one could unfold
    /// without end.
    static QNetworkRequest createRequest(const QUrl &address);
    /// Posts a form; the reply ends with an error when it is longer than an answer of our servers can be.
    static QNetworkReply *post(const QNetworkRequest &request, QHttpMultiPart *form);
    /// Empty when the server took the request and answered it. Logs the certificate's or network's fault.
    static QString problemOf(const QNetworkReply &reply);
    /// Ends a request, if there is one, without a further word to the receiver.
    static void drop(QPointer<QNetworkReply> &reply, const QObject *receiver);

    void post(const QUrl &address, const QByteArray &body);
    void postForm(const QUrl &address, const Form &fields);

    // These wait for the answer in an event loop of their own. What went wrong stands under "errMsg" of the result.
    static bool postSync(const QUrl &address, const Form &fields, QJsonObject &result, QByteArray &answer);
    static bool postWithCurl(const QUrl &address, const Form &fields, QJsonObject &result, QByteArray &answer);
    /// Asks curl when no server answered: it may know a proxy that the toolkit doesn't.
    static bool postWithFallback(const QUrl &address, const Form &fields, QJsonObject &result, QByteArray &answer);

signals:
    /// An empty object when the answer is none.
    void finished(const QJsonObject &result);
    void networkError(QNetworkReply::NetworkError errorCode, const QString &errorString);

private:
    void downloadFinished();

    QPointer<QNetworkReply> m_reply;
};
