#pragma once

#include <QStringList>

class FileSession;
class QWidget;

/// Asks where a document is or shall be.
namespace SoundFileDialog
{

/// Where the user looks for a file to open: beside the active one.
QString openFolder(const FileSession *active);
/// Empty when the user cancelled.
QStringList askOpenPaths(const QString &folder, QWidget *parent);

/// Whether the document can be saved into its own file: that is WAV, FLAC, Ogg or MP3, as its name says, so that
/// nothing else is made of it, and the user may write there.
bool canReplaceFile(const FileSession &session);

/// Asks for the file; existing ones are confirmed. Empty when the user cancelled.
QString askSavePath(const FileSession &session, QWidget *parent);

/// About a file, "%1", that others have changed meanwhile.
QString overwritingQuestion();
/// Asks it.
bool confirmOverwriting(const QString &path);

} // namespace SoundFileDialog
