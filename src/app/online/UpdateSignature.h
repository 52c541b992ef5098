#pragma once

#include <QByteArray>
#include <QString>

/// Whether the signature file belongs to the file and was made with the private half of the key (DER).
bool isSignedFile(const QString &path, const QString &signaturePath, const QByteArray &publicKey);
