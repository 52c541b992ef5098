#pragma once

#include <QByteArray>
#include <QString>

class QIODevice;

/// The comment of a sound file, where the document's settings are kept: UTF-8 text of any length.
///
/// The one place that reads and writes it. A comment of the user's own stays as it is; the settings then stand beside
/// it, in a field that no other program uses.
namespace SoundFileComment
{
/// The field beside the comment: in MP3, FLAC and Ogg files, and in the INFO list of WAV files.
constexpr char kSettingsField[] = "TESSALINE_SETTINGS";
constexpr char kWavSettingsField[] = "ITSV";

/// Settings in any sound or media file, else its comment; empty when there is none.
QByteArray read(const QString &path);
/// The same of a WAV file in a device that can seek, such as a buffer of clipboard data.
QByteArray readWav(QIODevice &device);
/// Whether a text holds settings of this program.
bool isSettings(const QByteArray &text);

/// Puts settings into a finished WAV, FLAC, Ogg or MP3 file in place of older ones; everything else in it stays.
/// False: the file is of no use any more, so it has to be a copy.
bool write(const QString &path, const QByteArray &settings);

enum class WavEnd {
    Replace, ///< settings at the end of the file give way to the new ones
    Append   ///< a file that is cut off at any moment has the old or the new ones, and grows with every call
};
/// The same for WAV files, which no libsndfile handle may have open for writing.
/// False: the file is as it was, unless Replace met an error of the disk. That is also so when the file holds more
/// than whole chunks.
bool writeWav(QIODevice &device, const QByteArray &settings, WavEnd end = WavEnd::Replace);

/// Text of unknown encoding as UTF-8: valid UTF-8 stays, anything else counts as Latin-1.
QByteArray toUtf8(const QByteArray &text);
} // namespace SoundFileComment
