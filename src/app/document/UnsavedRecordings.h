#pragma once

#include <QStringList>

/// The temporary files of recordings that have not been saved, kept in the settings: a program that dies cannot say
/// where it left them. Files of documents that were closed are gone and drop out by themselves. GUI thread only.
namespace UnsavedRecordings
{
void remember(const QString &path);
void forget(const QString &path);
QStringList list();

/// Around the recovery of a recording, which stays listed meanwhile.
void beginRecovery(const QString &path);
void endRecovery(const QString &path);
/// Whether the program ended before the last recovery did.
bool wasRecoveryInterrupted(const QString &path);
} // namespace UnsavedRecordings
