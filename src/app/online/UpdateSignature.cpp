/*
 * Checks a detached signature: the file is mapped into memory, the signature read whole and the
 * DER key parsed, then OpenSSL verifies them in one call. A failure at any of these steps gives
 * false.
 */
#include "online/UpdateSignature.h"

#include <QFile>

#include <openssl/evp.h>
#include <openssl/x509.h>

#include <memory>

namespace
{
// One deleter type for both OpenSSL objects; the overload is chosen by the pointer.
struct Free {
    void operator()(EVP_PKEY *key) const { EVP_PKEY_free(key); }
    void operator()(EVP_MD_CTX *context) const { EVP_MD_CTX_free(context); }
};
} // namespace

bool isSignedFile(const QString &path, const QString &signaturePath, const QByteArray &publicKey)
{
    QFile file(path);
    QFile signatureFile(signaturePath);
    if (!file.open(QIODevice::ReadOnly) || !signatureFile.open(QIODevice::ReadOnly))
        return false;
    // The mapping ends with the QFile, so file must live until the verification is done.
    const uchar *content = file.map(0, file.size());
    const QByteArray signature = signatureFile.readAll();
    // A pointer of its own, because d2i_PUBKEY moves the one it is given past the bytes it has
    // read.
    const auto *keyBytes = reinterpret_cast<const uchar *>(publicKey.constData());
    const std::unique_ptr<EVP_PKEY, Free> key(d2i_PUBKEY(nullptr, &keyBytes, publicKey.size()));
    const std::unique_ptr<EVP_MD_CTX, Free> context(EVP_MD_CTX_new());
    // Without a digest each kind of key takes its own.
    return content && key && context &&
           EVP_DigestVerifyInit(context.get(), nullptr, nullptr, nullptr, key.get()) == 1 &&
           EVP_DigestVerify(context.get(), reinterpret_cast<const uchar *>(signature.constData()),
                            static_cast<std::size_t>(signature.size()), content,
                            static_cast<std::size_t>(file.size())) == 1;
}
