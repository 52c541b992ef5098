/*
 * Makes random UUIDs as text or raw bytes through QUuid, turns such bytes back into the same
 * braced text, and reads the wall clock.
 */
#include "foundation/Identifiers.h"

#include <QDateTime>
#include <QUuid>

#include <algorithm>

namespace
{

constexpr int kUuidSize = 16;

} // namespace

std::string createUuidString()
{
    return QUuid::createUuid().toString().toStdString();
}

void createUuidBytes(unsigned char *bytes)
{
    const QByteArray uuid = QUuid::createUuid().toRfc4122();
    // Writes 16 bytes without a check, so the caller's buffer must hold that many.
    std::copy(uuid.begin(), uuid.end(), bytes);
}

std::string uuidBytesToString(const unsigned char *bytes)
{
    return QUuid::fromRfc4122(QByteArray(reinterpret_cast<const char *>(bytes), kUuidSize)).toString().toStdString();
}

std::int64_t currentTimeMs()
{
    return QDateTime::currentMSecsSinceEpoch();
}
