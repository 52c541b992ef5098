#pragma once

#include <QString>

#include <memory>

class FileConverterCache;
class FileManager;
class Profile;
class WaveViewLoadListener;
struct FileEntry;

/// Opens sound files and other media into a document. Everything that can fail comes before the document is emptied.
/// GUI thread.
class FileOpener
{
public:
    FileOpener(FileManager &document, FileConverterCache *cache, WaveViewLoadListener *listener);

    /// Settings in the file that cannot be read do not keep it from being opened.
    bool open(const QString &path, bool openedFromFile, Profile *profile);
    /// Why the file was not opened, for the user.
    const QString &errorText() const { return m_errorText; }

private:
    enum class Result { Opened, NeedsConversion, Refused };

    /// Tries to open a file in place; a refused one leaves its error text.
    Result openInPlace(const QString &path, FileEntry &entry);
    void install(std::unique_ptr<FileEntry> entry, const QString &path, bool openedFromFile);
    bool openSilentVideo(const QString &path, double duration);
    Result refuse(const QString &reason);

    FileManager &m_document;
    FileConverterCache *m_cache;
    WaveViewLoadListener *m_listener;
    QString m_errorText;
};
