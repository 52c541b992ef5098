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

#include <algorithm>

namespace
{
constexpr int kPieceFrames = 65536;

QString lowerSuffix(const QString &path)
{
    return QString::fromStdString(fileSuffix(path.toStdString())).toLower();
}

constexpr char kFolderName[] = "quorvel-tsl-Cache";

/// Deletes nothing but cached files, whatever a damaged index says.
void removeCachedFile(const QString &path)
{
    if (QFileInfo(path).dir().dirName().startsWith(kFolderName))
        removeFile(path);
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
    m_maximum = m_options->numCachedConvertedFiles;
}

QString FileConverterCache::makeKey(const QString &path)
{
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
        if (QFileInfo(folder).isWritable())
            break;
    }
    return folder + '/';
}

void FileConverterCache::loadIndex()
{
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
            m_entries.erase(found);
        }
        isNew = path.isEmpty() || QFileInfo(path).size() == 0;
        if (isNew) {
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
        if (m_maximum == 0)
            m_entries.clear();
        saveIndex();
    } catch (const NMException &error) {
        logError(error.message());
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
    if (std::none_of(m_entries.begin(), m_entries.end(), [&](const Entry &entry) { return entry.file == path; }))
        removeCachedFile(path);
}

void FileConverterCache::dropOldEntries(std::size_t limit)
{
    // A document that lives in such a file keeps it open, and with that its content.
    while (m_entries.size() > limit) {
        removeCachedFile(m_entries.front().file);
        m_entries.pop_front();
    }
}

void FileConverterCache::trim(bool all)
{
    dropOldEntries(all ? 0 : m_maximum < 0 ? m_entries.size() : static_cast<std::size_t>(m_maximum));
}

bool FileConverterCache::isConverted(const QString &mediaPath)
{
    const QString key = makeKey(mediaPath);
    try {
        loadIndex();
    } catch (const NMException &error) {
        logError(error.message());
    }
    return std::any_of(m_entries.begin(), m_entries.end(),
                       [&](const Entry &entry) { return entry.id == key && QFileInfo(entry.file).size() > 0; });
}

bool FileConverterCache::convertFile(const QString &mediaPath, QString &wavPath, WaveViewLoadListener *listener,
                                     bool *hasVideo, double *duration)
{
    if (mediaPath.isEmpty())
        return false;
    logMessage("FileConverterCache::convertFile " + mediaPath);
    const QString suffix = lowerSuffix(mediaPath);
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
        if (hasVideo && !isSoundFormat && suffix != "mp3" && probe.open(mediaPath))
            *hasVideo = probe.hasVideo();
        return true;
    }

    const auto isCancelled = [&] { return listener && listener->isCancelled(); };
    bool foundVideo = false;
    // The copy gets its name when it is whole: a program that is killed leaves none that looks complete.
    const QString unfinished = wavPath + ".wav";
    bool converted = isSoundFormat && decodeWithSoundFile(mediaPath, unfinished, listener);
    if (!converted && !isCancelled()) {
        converted = convertMediaFile(mediaPath, unfinished, listener, &foundVideo, duration, false);
        if (hasVideo)
            *hasVideo = foundVideo;
    }
    if (!converted && !foundVideo && !isSoundFormat && !isCancelled()) {
        // Rare formats that only libsndfile knows.
        converted = decodeWithSoundFile(mediaPath, unfinished, listener);
    }
    if (converted && QFile::rename(unfinished, wavPath))
        return true;
    removeFile(unfinished);
    if (hasVideo && *hasVideo && !isCancelled())
        return true;
    removeEntry(key);
    return false;
}

bool FileConverterCache::decodeWithSoundFile(const QString &source, const QString &destination,
                                             WaveViewLoadListener *listener)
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
    const sf_count_t total = std::max<sf_count_t>(input.info.frames, 1);
    sf_count_t done = 0;
    int copied = 0;
    while ((copied = input.copyTo(output, kPieceFrames)) > 0) {
        done += copied;
        if (listener && !listener->reportProgress(static_cast<int>(std::min(done, total) * 100 / total)))
            return false;
    }
    return copied == 0 && (done > 0 || input.info.frames == 0);
}

void FileConverterCache::loadFromElement(const AdvXMLParser::Element &element)
{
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
    for (const Entry &entry : m_entries) {
        AdvXMLParser::Element &child = element.appendChild("File");
        setAttributeValue(child, "id", entry.id);
        setAttributeValue(child, "file", entry.file);
    }
}
