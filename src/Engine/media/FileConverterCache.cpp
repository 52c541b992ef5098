/*
 * Keeps WAV copies of media files, so that a sound is converted once and found again until its
 * source changes. An index lists the copies in order of use, the longest unused first. The
 * operations that search or shorten this list read the index again beforehand, and those that
 * alter it write it back. Converting asks for the key's entry, and when that is new tries
 * libsndfile and the media converter in turn, writing under a second name that becomes the entry's
 * own only at the end. Two limits apply apart from each other: the number of entries, and the
 * bytes in the folder measured against the free space.
 */
#include "media/FileConverterCache.h"

#include "foundation/Files.h"
#include "foundation/Logger.h"
#include "foundation/Paths.h"
#include "interfaces/WaveViewLoadListener.h"
#include "media/MediaProbe.h"
#include "options/SorvaneGraphOptions.h"
#include "soundfile/SoundFile.h"
#include "system/PrivateFolder.h"
#include "texts/StringTable.h"

#include <QDateTime>
#include <QDir>
#include <QFile>
#include <QFileInfo>
#include <QSet>

#include <algorithm>
#include <cstdlib>
#include <iterator>

#include <fcntl.h>
#include <sys/stat.h>

namespace
{
// Frames copied per round. Progress is reported and a cancel noticed once per round, at 48000 Hz
// after about 1.4 seconds of sound.
constexpr int kPieceFrames = 65536;

/// Joined voice messages and recorded radio are several sounds one after another. libsndfile reads only the first.
bool hasSeveralSounds(const QString &path)
{
    // In an Ogg page the byte after the version is a set of flags, and 2 marks the first page of a
    // stream. With one sound, the last such page (say at 0) lies before the first ordinary page
    // (say at 58). A second sound that begins at 90000 lies after it and gives true. A file that
    // can't be opened gives -1 > -1, thus false.
    QFile file(path);
    const QByteArray bytes = file.open(QIODevice::ReadOnly) ? file.readAll() : QByteArray();
    // Pages that begin a sound, and others.
    return bytes.lastIndexOf(QByteArray("OggS\0\2", 6)) > bytes.indexOf(QByteArray("OggS\0\0", 6));
}

// Deleting depends on this name: a file goes only if its folder's name begins so. The rest of the
// name is free.
constexpr char kFolderName[] = "quorvel-tsl-Cache";
/// The cached files may take this part of what is free beside them.
constexpr std::uint64_t kShareOfFreeSpace = 10;
/// A program opens a file a moment after it has found or made it.
constexpr int kYoungSeconds = 60;

/// Deletes nothing but cached files, whatever a damaged index says.
void removeCachedFile(const QString &path)
{
    // Only the immediate parent folder counts, so a file in a subfolder of the cache stays.
    if (QFileInfo(path).dir().dirName().startsWith(kFolderName))
        removeFile(path);
}

/// Removes what was not used for the longest time, also what no index names any more.
void limitSize(const QString &folder)
{
    // With 30 GB free and 4 GB taken, the limit is 3 GB. Once a file of 1 GB is gone, 3 GB are
    // taken and 31 GB free, which allows 3.1 GB, and the loop ends.
    std::uint64_t available = 0;
    if (!QDir(folder).dirName().startsWith(kFolderName) || !freeDiskSpace(folder.toUtf8().constData(), available))
        return;
    std::uint64_t taken = 0;
    for (const QFileInfo &file : QDir(folder).entryInfoList(QDir::Files | QDir::Hidden, QDir::Unsorted))
        taken += static_cast<std::uint64_t>(file.size());
    if (taken <= available / kShareOfFreeSpace)
        return;
    // Sorting by time takes long.
    for (const QFileInfo &file : QDir(folder).entryInfoList(QDir::Files | QDir::Hidden, QDir::Time | QDir::Reversed)) {
        if (taken <= available / kShareOfFreeSpace)
            return;
        // Without the absolute value, a file dated in the future would give a negative number and
        // count as young until that date had passed.
        const bool isYoung = std::abs(file.lastModified().secsTo(QDateTime::currentDateTime())) < kYoungSeconds;
        // A file that can't be removed leaves both sums as they are, and the next older one is
        // tried.
        if (isYoung || SoundFile::isInUse(file.filePath()) || !removeFile(file.filePath()))
            continue;
        logMessage("Removed the converted file " + file.filePath());
        taken -= static_cast<std::uint64_t>(file.size());
        available += static_cast<std::uint64_t>(file.size());
    }
}
} // namespace

FileConverterCache::FileConverterCache(const Options::SorvaneGraphOptions *options, const QString &indexPath)
    : m_options(options ? options : &Options::SorvaneGraphOptions::instance())
    , m_indexPath(indexPath)
{
    applyOptions();
}

void FileConverterCache::applyOptions()
{
    // Below 0 there is no limit to the entries; with 0, a copy serves one request and is not
    // listed.
    m_maximum = m_options->numCachedConvertedFiles;
}

QString FileConverterCache::makeKey(const QString &path)
{
    // A source that is edited or replaced gets another key. Its old entry is never matched again
    // and leaves the list by age.
    const QFileInfo file(path);
    return absolutePath(path) + QString::number(file.size()) + QString::number(file.lastModified().toMSecsSinceEpoch());
}

QString FileConverterCache::cachedFilesFolder() const
{
    QString folder;
    // The chosen one may lie on a drive that is not there.
    for (const QString &base : {m_cacheFolder, QString::fromStdString(tempFolderPath())}) {
        if (base.isEmpty())
            continue;
        const QString path = withTrailingSeparator(base) + kFolderName;
        createFolderForFile(path);
        folder = QString::fromStdString(privateFolder(path.toStdString()));
        // When neither folder is writable, the temporary one is returned all the same; lookup
        // reports it if no file name comes of it.
        if (QFileInfo(folder).isWritable())
            break;
    }
    return folder + '/';
}

void FileConverterCache::loadIndex()
{
    // Without an index file, the entries in memory stay as they are.
    if (!m_indexPath.isEmpty() && fileExists(m_indexPath))
        loadFromFile(m_indexPath.toStdString());
}

void FileConverterCache::saveIndex()
{
    if (!m_indexPath.isEmpty())
        saveToFile(m_indexPath.toStdString());
}

bool FileConverterCache::lookup(const QString &key, QString &path, bool &isNew)
{
    path.clear();
    try {
        loadIndex();
        const auto found =
            std::find_if(m_entries.begin(), m_entries.end(), [&](const Entry &entry) { return entry.id == key; });
        if (found != m_entries.end()) {
            path = found->file;
            // The entry is taken out here and appended again below; that keeps the list in order
            // of use.
            m_entries.erase(found);
            ::utimensat(AT_FDCWD, QFile::encodeName(path).constData(), nullptr, 0); // it was used now
        }
        // The size is 0 for a missing file too, so a copy that was deleted from outside is made
        // again under a new name.
        isNew = path.isEmpty() || QFileInfo(path).size() == 0;
        if (isNew) {
            // The folder ends with a separator, so the names begin with a dot. Listings of the
            // folder must therefore include hidden files.
            const std::string pattern = cachedFilesFolder().toStdString() + ".XXXXXX.wav";
            path = QString::fromStdString(createTempFileName(pattern.c_str()));
        }
        if (path.isEmpty()) {
            logError("No folder for converted files: " + cachedFilesFolder());
            return false;
        }
        m_entries.push_back({key, path});
        // The file asked for is needed now, also when it will not be kept.
        dropOldEntries(m_maximum < 0 ? m_entries.size() : static_cast<std::size_t>(std::max(m_maximum, 1)));
        // The copy stays on the disk without an entry, until removeIfUnlisted or limitSize takes
        // it.
        if (m_maximum == 0)
            m_entries.pop_back();
        saveIndex();
    } catch (const NMException &error) {
        logError(error.message());
        // A damaged index would fail at each request, so the next one starts without it. If
        // loading failed, path is still empty and the answer is false; if only saving failed, path
        // is set and can be used.
        removeFile(m_indexPath);
        m_entries.clear();
    }
    return !path.isEmpty();
}

void FileConverterCache::removeEntry(const QString &key)
{
    try {
        loadIndex();
        const auto found =
            std::find_if(m_entries.begin(), m_entries.end(), [&](const Entry &entry) { return entry.id == key; });
        if (found != m_entries.end()) {
            removeCachedFile(found->file);
            m_entries.erase(found);
        }
        saveIndex();
    } catch (const NMException &error) {
        logError(error.message());
    }
}

void FileConverterCache::removeIfUnlisted(const QString &path) const
{
    // Asks the list in memory and doesn't read the index again.
    if (std::none_of(m_entries.begin(), m_entries.end(), [&](const Entry &entry) { return entry.file == path; }))
        removeCachedFile(path);
}

void FileConverterCache::dropOldEntries(std::size_t limit)
{
    // The newest is needed, but may not be open yet.
    const auto end = limit > 0 && !m_entries.empty() ? std::prev(m_entries.end()) : m_entries.end();
    // With a limit of 2 and the entries A, B, C and D, of which A is in use, B and C go and A and
    // D remain. Files in use can thus keep the list above its limit. With a limit of 0 the newest
    // may go too.
    for (auto entry = m_entries.begin(); entry != end && m_entries.size() > limit;) {
        if (SoundFile::isInUse(entry->file)) {
            ++entry;
        } else {
            removeCachedFile(entry->file);
            entry = m_entries.erase(entry);
        }
    }
}

void FileConverterCache::trim(bool all)
{
    // The folder may have been another one before.
    QSet<QString> folders{cachedFilesFolder()};
    try {
        loadIndex();
        const std::size_t count = m_entries.size();
        // Collected before entries are dropped, so that a folder whose last entry goes is still
        // measured.
        for (const Entry &entry : m_entries)
            folders.insert(QFileInfo(entry.file).path() + '/');
        // Passing the present count as the limit drops nothing.
        dropOldEntries(all ? 0 : m_maximum < 0 ? count : static_cast<std::size_t>(m_maximum));
        if (m_entries.size() != count)
            saveIndex();
    } catch (const NMException &error) {
        logError(error.message());
    }
    // This may remove files that the index still names; lookup then finds their size to be 0 and
    // has them made again.
    for (const QString &folder : folders)
        limitSize(folder);
}

bool FileConverterCache::isConverted(const QString &mediaPath)
{
    const QString key = makeKey(mediaPath);
    try {
        loadIndex();
    } catch (const NMException &error) {
        logError(error.message());
    }
    // An entry alone proves nothing: lookup lists it before the conversion has filled its file.
    return std::any_of(m_entries.begin(), m_entries.end(),
                       [&](const Entry &entry) { return entry.id == key && QFileInfo(entry.file).size() > 0; });
}

bool FileConverterCache::convertFile(const QString &mediaPath, QString &wavPath, WaveViewLoadListener *listener,
                                     bool *hasVideo, double *duration)
{
    if (mediaPath.isEmpty())
        return false;
    logMessage("FileConverterCache::convertFile " + mediaPath);
    const QString suffix = QString::fromStdString(fileSuffix(mediaPath.toStdString())).toLower();
    if (suffix == "mp4" || suffix == "mp3") {
        // The sound of a silent video may lie beside it.
        const bool isSilentVideo = convertMediaFile(mediaPath, {}, nullptr, hasVideo, duration, true);
        if (isSilentVideo && fileExists(mediaPath + ".wav")) {
            wavPath = mediaPath + ".wav";
            return true;
        }
    }

    const QString key = makeKey(mediaPath);
    bool isNew = true;
    if (!lookup(key, wavPath, isNew))
        return false;
    // libsndfile keeps all bits of a sample, where ffmpeg would make 16 of them.
    const bool isSoundFormat = QStringList{"ogg", "oga", "flac", "aif", "aiff", "aifc", "caf"}.contains(suffix);
    if (!isNew) {
        MediaProbe probe;
        // For sound formats, MP3 and files that can't be probed, hasVideo keeps the value it has
        // by now.
        if (hasVideo && !isSoundFormat && suffix != "mp3" && probe.open(mediaPath))
            *hasVideo = probe.hasVideo();
        return true;
    }

    const auto isCancelled = [&] { return listener && listener->isCancelled(); };
    bool foundVideo = false;
    // The copy gets its name when it is whole: a program that is killed leaves none that looks complete.
    const QString unfinished = wavPath + ".wav";
    // A first attempt that reads less than the file announces counts as failed, so that the media
    // converter gets its turn. Only Ogg files are searched for further sounds, as that reads them
    // whole.
    bool converted = isSoundFormat && !(suffix.startsWith("og") && hasSeveralSounds(mediaPath)) &&
                     decodeWithSoundFile(mediaPath, unfinished, listener, false);
    if (!converted && !isCancelled()) {
        converted = convertMediaFile(mediaPath, unfinished, listener, &foundVideo, duration, false);
        if (hasVideo)
            *hasVideo = foundVideo;
    }
    if (!converted && !foundVideo && !isCancelled()) {
        // Rare formats that only libsndfile knows.
        converted = decodeWithSoundFile(mediaPath, unfinished, listener, true);
    }
    if (converted && QFile::rename(unfinished, wavPath))
        return true;
    removeFile(unfinished);
    // A video whose sound could not be converted is still a success. The file at wavPath is then
    // missing or empty, and a later call takes the entry as new and tries again.
    if (hasVideo && *hasVideo && !isCancelled())
        return true;
    removeEntry(key);
    return false;
}

bool FileConverterCache::decodeWithSoundFile(const QString &source, const QString &destination,
                                             WaveViewLoadListener *listener, bool allowPart)
{
    SoundFile input;
    if (!input.open(source, SoundFile::Mode::Read))
        return false;
    removeFile(destination);
    SoundFile output;
    output.info.samplerate = input.info.samplerate;
    output.info.channels = input.info.channels;
    // Long sounds pass the limit of WAV files.
    output.info.format = SF_FORMAT_W64 | SoundFile::linearSubtype(input.info.format);
    if (!output.open(destination, SoundFile::Mode::Write))
        return false;
    if (listener)
        listener->setActionTextById(StringTable::DecodingCompressedFile);
    // At least 1, because the percentage divides by it. With 200000 frames, the first round of
    // 65536 reports 32.
    const sf_count_t total = std::max<sf_count_t>(input.info.frames, 1);
    sf_count_t done = 0;
    int copied = 0;
    while ((copied = input.copyTo(output, kPieceFrames)) > 0) {
        done += copied;
        // The part written so far is left to the caller, which removes it.
        if (listener && !listener->reportProgress(static_cast<int>(std::min(done, total) * 100 / total)))
            return false;
    }
    // A negative count is a read error and fails even where a part is allowed. If 100000 frames
    // are announced and reading ends after 65536, the result is true only with allowPart.
    return copied == 0 && (done == input.info.frames || (allowPart && done > 0));
}

void FileConverterCache::loadFromElement(const AdvXMLParser::Element &element)
{
    // Loading happens again and again on the same object; without this, the entries would pile up.
    m_entries.clear();
    for (const AdvXMLParser::Element *child : element.children("File")) {
        Entry entry;
        readAttribute(entry.id, *child, "id");
        readAttribute(entry.file, *child, "file");
        m_entries.push_back(entry);
    }
}

void FileConverterCache::saveToElement(AdvXMLParser::Element &element) const
{
    // The order of the elements is all that the index tells about age, so it must stay that of the
    // list.
    for (const Entry &entry : m_entries) {
        AdvXMLParser::Element &child = element.appendChild("File");
        setAttributeValue(child, "id", entry.id);
        setAttributeValue(child, "file", entry.file);
    }
}
