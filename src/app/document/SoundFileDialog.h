#pragma once

#include <QString>

class FileSession;
class QWidget;

/// Where a document is saved.
namespace SoundFileDialog
{

/// Whether sound can be saved under that name: WAV, FLAC, Ogg or MP3.
bool isSoundFile(const QString &path);

/// Asks for the file; existing ones are confirmed. Empty when the user cancelled.
QString askSavePath(const FileSession &session, QWidget *parent);

/// Whether to save although another program has changed the file meanwhile.
bool confirmOverwriting(const QString &path);

} // namespace SoundFileDialog
