#pragma once

#include <QDateTime>
#include <QStringList>

/// Temporary sound files that a program left when it died. Those of a running program are locked.
namespace TemporarySound
{
/// Whether a program works with the file.
bool isInUse(const QString &path);

/// Says in the file system that a file holds the only copy of a recording, or no longer does: the settings, which name
/// it, may be those of another start of the program.
void setPrecious(const QString &path, bool precious);
/// The recordings in the folders inside the base folder that were marked so under the settings in use. Those name none
/// that was made while they could not be written.
QStringList findPrecious(const QString &baseFolder);
/// When the recording in a file that was left began. The file's own time changes with every attempt to open it.
QDateTime recordingTime(const QString &path);

/// Removes what nobody uses or needs from the folders inside the base folder.
void removeAbandoned(const QString &baseFolder);
} // namespace TemporarySound
