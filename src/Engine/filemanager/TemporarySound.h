#pragma once

#include <QDateTime>
#include <QString>

/// Temporary sound files that a program left when it died. Those of a running program are locked.
namespace TemporarySound
{
/// Whether a program works with the file.
bool isInUse(const QString &path);

/// Says in the file system that a file holds the only copy of a recording, or no longer does: the settings, which name
/// it, may be those of another start of the program.
void setPrecious(const QString &path, bool precious);
/// When the recording in a file that was left began. The file's own time changes with every attempt to open it.
QDateTime recordingTime(const QString &path);

/// Removes what nobody uses or needs from the folders inside the base folder.
void removeAbandoned(const QString &baseFolder);
} // namespace TemporarySound
