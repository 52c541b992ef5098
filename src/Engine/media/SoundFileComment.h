#pragma once

#include <QByteArray>
#include <QString>

class QIODevice;

/// The comment of a sound file, where the document's settings are kept: UTF-8 text of any length.
///
/// The one place that reads and writes it. libsndfile cuts the comments of WAV files off, so those are read and
/// written here, chunk by chunk; all other chunks of the file stay as they are.
namespace SoundFileComment
{
/// Comment of any sound or media file; empty when there is none.
QByteArray read(const QString &path);
/// Comment of a WAV file in a device that can seek, such as a buffer of clipboard data.
QByteArray readWav(QIODevice &device);

/// Sets the comment of a finished WAV file that no libsndfile handle has open for writing.
/// False: the file is as it was. That is also so when the file holds more than whole chunks.
bool writeWav(const QString &path, const QByteArray &comment);
bool writeWav(QIODevice &device, const QByteArray &comment);

/// The comment as the tag that precedes the frames of an MP3 file.
QByteArray mp3Tag(const QByteArray &comment);

/// Text of unknown encoding as UTF-8: valid UTF-8 stays, anything else counts as Latin-1.
QByteArray toUtf8(const QByteArray &text);
} // namespace SoundFileComment
