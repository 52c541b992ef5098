#pragma once

#include <QByteArray>
#include <QString>

#include <functional>
#include <memory>

class FileManager;
class Profile;
class WaveViewLoadListener;
struct FileEntry;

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
    /// Whether the file at the path holds exactly the document's sound.
    bool isSoundUnchanged(const QString &path) const;
    /// The document stays where it is.
    bool saveEncoded(const QString &path, const QString &suffix, const QByteArray &comment);
    bool encodeWithSoundFile(const QString &path, bool isOgg, const QByteArray &comment);
    bool encodeMp3(const QString &path, const QByteArray &comment);
    /// Hands the whole sound over in pieces; false when the receiver or the user says no.
    bool forEachPiece(const std::function<bool(const float *samples, int frames)> &write);

    /// Undo data moves there before a WAV file is replaced.
    QString temporaryFolderError() const;

    FileManager &m_document;
    WaveViewLoadListener *m_listener;
    QString m_errorText;
};
