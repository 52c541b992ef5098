#pragma once

#include <QString>

class FileSession;

/// The folder of exported images: the typed one, or that of the recording.
QString composeExportFolder(const FileSession &session, const QString &typedFolder, bool useRecordingFolder);
/// The name of an exported image: the typed one, or that of the recording with another suffix.
QString composeExportFileName(const FileSession &session, const QString &typedName, bool useRecordingName,
                              const QString &suffix);
