#include "exports/ExportNames.h"

#include "filemanager/RecordingDestination.h"
#include "foundation/Paths.h"
#include "options/SorvaneGraphOptions.h"
#include "session/FileSession.h"

#include <QDir>

QString composeExportFolder(const FileSession &session, const QString &typedFolder, bool useRecordingFolder)
{
    if (!useRecordingFolder)
        return typedFolder;
    const QString path = session.getRecordingDestination()->getFilePath();
    if (path.isEmpty()) {
        const QString recordings = QString::fromStdString(session.getOptions()->defaultRecordingFolder);
        return recordings.isEmpty() ? typedFolder : recordings;
    }
    return QDir::toNativeSeparators(QString::fromStdString(folderOf(path.toStdString())));
}

QString composeExportFileName(const FileSession &session, const QString &typedName, bool useRecordingName,
                              const QString &suffix)
{
    if (!useRecordingName)
        return typedName;
    const QString file = session.getFileName();
    const bool isOriginal = session.getDisplayName() == file && !session.getRecordingDestination()->isReadOnly();
    QString name = isOriginal ? file + '.' + suffix : replaceSuffix(file, suffix);
    // The name that a recording was given is no path.
    return name.replace('/', '-');
}
