#pragma once

#include "blocks/FrameMap.h"
#include "soundfile/OriginalFile.h"

#include <QByteArray>
#include <QString>

#include <functional>

class FileManager;
class Profile;
class SoundFile;
class WaveViewLoadListener;

/// Saves a document. Every target is written beside its final place and renamed when it is complete, so that a cancel
/// or a failure at any moment leaves the user's file, the document and its history as they were. GUI thread.
class FileSaver
{
public:
    FileSaver(FileManager &document, WaveViewLoadListener *listener);

    bool save(const QString &path, Profile *profile);
    /// Why it failed, for the user; empty after a success, a cancel and when nobody knows.
    const QString &errorText() const { return m_errorText; }
    static QString unreadableSoundText();

private:
    /// The document moves into the new WAV file, undo data included.
    bool saveWav(const QString &path, const QByteArray &comment);
    /// The document stays where it is.
    bool saveEncoded(const QString &path, const QString &suffix, const QByteArray &comment);
    /// With a format of libsndfile.
    bool encodeWithSoundFile(const QString &path, int format);
    /// An Ogg file keeps the kind of sound that it had: without losses, or Opus.
    bool encodeOgg(const QString &path);
    int flacFormat() const;
    bool encodeMp3(const QString &path);
    /// For unchanged sound: the file that holds it with other settings, its sound and all else bit for bit the same.
    bool saveCopy(const OriginalFile &original, const QString &path, const QByteArray &comment);
    bool copyFile(const OriginalFile &original, const QString &path);
    /// Does the last work on a new file and waits until the disk has it, which may take seconds. It runs on another
    /// thread so that the window answers meanwhile. False also when the user cancelled.
    bool finishFile(const QString &path, const std::function<bool()> &work);
    /// Completes a new sound file with all that the source carries, and with the settings.
    bool addTags(const QString &path, const QByteArray &comment);
    void addBroadcastChunk(SoundFile &file) const;
    double vorbisQuality(const QString &path, const SoundFile &format) const;
    double opusQuality() const;
    /// Hands the whole sound over in pieces; false when the receiver or the user says no.
    bool forEachPiece(const std::function<bool(const float *samples, int frames)> &write);

    FileManager &m_document;
    /// Where tags and places come from: the file as it was opened, which has most of them, unless others have changed
    /// what was saved since.
    bool m_usesOpened;
    OriginalFile m_source;
    /// From its sound to that which is saved.
    FrameMap m_frames;
    /// Of that file; 0 when it has no losses.
    int m_lossyBitRate = 0;
    /// Of that file when it is an Ogg file.
    QByteArray m_oggCodec;
    WaveViewLoadListener *m_listener;
    QString m_errorText;
};
