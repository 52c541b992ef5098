/*
 * Provides a small HTTPS server for tests, along with the certificate it needs. A connection is
 * encrypted first, then read() gathers its bytes until head and body are complete, stores the
 * request and lets reply() choose the answer by path. All of this runs in the event loop of the
 * creating thread, so a client that blocks this thread without processing events gets no answer.
 */
#pragma once

#include <QMap>
#include <QSslCertificate>
#include <QSslConfiguration>
#include <QSslKey>
#include <QSslSocket>
#include <QTcpServer>

#include <openssl/evp.h>
#include <openssl/pem.h>
#include <openssl/x509v3.h>

/// A certificate for 127.0.0.1 and its key, made on the spot.
struct TestIdentity {
    QSslCertificate certificate;
    QSslKey key;

    TestIdentity()
    {
        EVP_PKEY *pair = EVP_RSA_gen(2048);
        X509 *x509 = X509_new();
        // The field counts from zero, so 2 means version 3, the one that allows extensions.
        X509_set_version(x509, 2);
        ASN1_INTEGER_set(X509_get_serialNumber(x509), 1);
        X509_gmtime_adj(X509_getm_notBefore(x509), -3600);
        X509_gmtime_adj(X509_getm_notAfter(x509), 24 * 3600);
        X509_set_pubkey(x509, pair);
        X509_NAME *name = X509_get_subject_name(x509);
        X509_NAME_add_entry_by_txt(name, "CN", MBSTRING_ASC, reinterpret_cast<const uchar *>("Test"), -1, -1, 0);
        // Issuer and subject are the same: the certificate signs itself and can be added as its
        // own authority.
        X509_set_issuer_name(x509, name);
        // Clients compare an IP address with the alternative name, not with the common name.
        for (const auto &[id, value] :
             {std::pair(NID_subject_alt_name, "IP:127.0.0.1"), std::pair(NID_basic_constraints, "critical,CA:TRUE")}) {
            X509_EXTENSION *extension = X509V3_EXT_conf_nid(nullptr, nullptr, id, value);
            X509_add_ext(x509, extension, -1);
            X509_EXTENSION_free(extension);
        }
        // The signature covers all fields and so has to come after the last of them.
        X509_sign(x509, pair, EVP_sha256());
        certificate = QSslCertificate(pem([&](BIO *bio) { PEM_write_bio_X509(bio, x509); }));
        key =
            QSslKey(pem([&](BIO *bio) { PEM_write_bio_PrivateKey(bio, pair, nullptr, nullptr, 0, nullptr, nullptr); }),
                    QSsl::Rsa);
        X509_free(x509);
        EVP_PKEY_free(pair);
    }

    /// From now on this process trusts the certificate.
    void trust() const
    {
        // This is a copy, so it takes effect only when set again, and only for sockets created
        // afterwards.
        QSslConfiguration configuration = QSslConfiguration::defaultConfiguration();
        configuration.addCaCertificate(certificate);
        QSslConfiguration::setDefaultConfiguration(configuration);
    }

private:
    template <typename Write>
    static QByteArray pem(Write write)
    {
        BIO *bio = BIO_new(BIO_s_mem());
        write(bio);
        char *data = nullptr;
        const long size = BIO_get_mem_data(bio, &data);
        // The memory belongs to the BIO, so the text is copied before that is freed.
        const QByteArray text(data, int(size));
        BIO_free(bio);
        return text;
    }
};

/// Answers requests for the paths it knows, in the event loop of the test.
class TestHttpsServer : public QTcpServer
{
public:
    struct Answer {
        QByteArray body;
        int status = 200;
        QByteArray location = {}; ///< for a redirection
        int missingBytes = 0;     ///< announced, but the connection ends before
        bool stalls = false;      ///< the last byte never comes
    };

    explicit TestHttpsServer(const TestIdentity &identity)
        : m_identity(identity)
    {
        // Without a port the system picks a free one, which address() reads afterwards.
        listen(QHostAddress::LocalHost);
    }

    QUrl address(const QString &path = {}) const
    {
        return QString("https://127.0.0.1:%1%2").arg(serverPort()).arg(path);
    }

    QMap<QByteArray, Answer> answers; ///< all others are 404
    QList<QByteArray> requests;       ///< whole, with their bodies

protected:
    void incomingConnection(qintptr descriptor) override
    {
        auto *socket = new QSslSocket(this);
        socket->setSocketDescriptor(descriptor);
        socket->setLocalCertificate(m_identity.certificate);
        socket->setPrivateKey(m_identity.key);
        connect(socket, &QSslSocket::readyRead, this, [this, socket] { read(*socket); });
        connect(socket, &QSslSocket::disconnected, socket, &QObject::deleteLater);
        socket->startServerEncryption();
    }

private:
    void read(QSslSocket &socket)
    {
        QByteArray &request = m_pending[&socket];
        request += socket.readAll();
        // Without a blank line indexOf() gives -1 and this becomes 3, below the 4 that is checked
        // later. In the same way a missing length header gives 14, below 15.
        const int bodyStart = request.indexOf("\r\n\r\n") + 4;
        const int lengthStart = request.toLower().indexOf("content-length:") + 15;
        const int length = lengthStart < 15 ? 0 : request.mid(lengthStart, 20).split('\r').first().trimmed().toInt();
        if (bodyStart < 4 || request.size() < bodyStart + length)
            return;
        requests.append(m_pending.take(&socket));
        // "POST /form HTTP/1.1" is split at the blanks, and the second piece is the path.
        reply(socket, requests.last().split(' ').at(1));
    }
    void reply(QSslSocket &socket, const QByteArray &path)
    {
        const Answer answer = answers.value(path, {"nothing here", 404});
        QByteArray head = "HTTP/1.1 " + QByteArray::number(answer.status) + " Status\r\nConnection: close\r\n";
        if (!answer.location.isEmpty())
            head += "Location: " + answer.location + "\r\n";
        // With 7 bytes of body and 4 missing, 11 are announced.
        const int length = answer.body.size() + answer.missingBytes + (answer.stalls ? 1 : 0);
        socket.write(head + "Content-Length: " + QByteArray::number(length) + "\r\n\r\n" + answer.body);
        // disconnectFromHost() still sends what is waiting to be written. A stalled answer keeps
        // the connection open instead.
        if (!answer.stalls)
            socket.disconnectFromHost();
    }

    TestIdentity m_identity;
    QMap<QSslSocket *, QByteArray> m_pending;
};
