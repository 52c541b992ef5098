/*
 * Opens a sound or video file as the main file of a document. open() first tries to read the file
 * in place and otherwise has the cache convert it to a WAV copy, which goes through the same
 * checks. A usable entry is installed under the document's mutex, and the document's settings
 * follow after that. A video without usable sound becomes silence of the same length instead.
 * Reasons for a failure are gathered in m_errorText.
 */
#include "filemanager/FileOpener.h"

#include "devices/DeviceOptionsManagerBase.h"
#include "filemanager/FileManager.h"
#include "filemanager/FileSaver.h"
#include "foundation/Files.h"
#include "foundation/Logger.h"
#include "foundation/Paths.h"
#include "media/FileConverterCache.h"
#include "media/MediaProbe.h"
#include "media/SoundFileComment.h"
#include "media/WavChunks.h"
#include "schemas/Profile.h"
#include "system/UserNotice.h"
#include "texts/StringTable.h"
#include "xml/Exceptions.h"

#include <QCoreApplication>
#include <QFile>
#include <QFileInfo>
#include <QMutexLocker>
#include <QStringList>

#include <algorithm>
#include <cerrno>
#include <cmath>
#include <limits>

namespace
{
/// Formats that are always read through a WAV copy: they cannot be read from any frame on quickly.
bool isCompressed(const QString &path)
{
    // Goes by the suffix alone, in upper or lower case, without looking into the file.
    static const QStringList suffixes{"mp3", "ogg", "oga", "flac", "wma"};
    return suffixes.contains(QString::fromStdString(fileSuffix(path.toStdString())).toLower());
}

/// More than any converter delivers. A damaged header may ask for more, and the memory for the analysis with it.
constexpr int kHighestSampleRate = 2000000;

/// A recorder that dies leaves a WAV file that names no length, though there is sound. SoundFile finds it unless it is
/// compressed.
bool lacksLength(const QString &path)
{
    QFile file(path);
    bool complete = false;
    const std::vector<WavChunks::Chunk> chunks =
        file.open(QIODevice::ReadOnly) ? WavChunks::find(file, complete) : std::vector<WavChunks::Chunk>();
    // A data chunk of size 0 isn't enough, as a finished file without sound may have one too; the
    // chunk search must also have found the file incomplete. A file that can't be opened has no
    // chunks and gives false.
    return !complete && std::any_of(chunks.begin(), chunks.end(), [](const WavChunks::Chunk &chunk) {
        return chunk.id == "data" && chunk.size == 0;
    });
}

bool canReadInPlace(SoundFile &file)
{
    const int type = file.info.format & SF_FORMAT_TYPEMASK;
    // MP3 within WAV reads a little differently each time, as if others had changed it.
    const bool isMp3 = (file.info.format & SF_FORMAT_SUBMASK) == SF_FORMAT_MPEG_LAYER_III;
    // Seeking to the last frame and back shows that the whole length can be reached, and leaves
    // the position at 0. Files of one frame or none skip this. The limit keeps the cast within
    // int, so a longer file still gets through to openInPlace, which refuses it with a fitting
    // text.
    const int last = static_cast<int>(std::min<sf_count_t>(file.info.frames, std::numeric_limits<int>::max())) - 1;
    return SoundFile::isWavFamily(type) && type != SF_FORMAT_MPEG && type != SF_FORMAT_FLAC && !isMp3 &&
           file.info.samplerate > 0 && (last <= 0 || (file.seekRead(last) && file.seekRead(0)));
}

QString catalogueText(StringTable::StringID id)
{
    const StringTable *const texts = StringTable::instance();
    return texts ? texts->getString(id) : QString();
}

/// What fails is told; the sound is open all the same.
void applySettings(Profile &profile, const QByteArray &settings, const QString &path)
{
    try {
        profile.loadFromString(settings.constData(), nullptr, static_cast<std::size_t>(settings.size()));
        profile.applyToParts(false);
    } catch (const NMException &error) {
        // Another program's comment, or settings of a newer release.
        logPrintf(Logger::Warning, "Could not parse xml content of file %s: '%s'", path.toUtf8().constData(),
                  error.what());
        // A failed parse is logged, but the user sees a message only when the settings come from a
        // newer release.
        Logger::AppBase *app = Logger::appBase();
        if (app && dynamic_cast<const NewerReleaseException *>(&error))
            app->showApplicationMessage(error.message(), StringTable::OpeningFile);
    }
}

/// For a file that could neither be read in place nor converted.
QString unreadableReason(const QString &path)
{
    // From the most definite reason to the vaguest: missing, no permission, then a general text. A
    // path that exists but isn't a regular file gets the general one too, if it is readable.
    const QFileInfo file(path);
    if (!file.exists())
        return systemErrorText(ENOENT);
    if (!file.isReadable())
        return systemErrorText(EACCES);
    return QCoreApplication::translate("AppEngine", "No sound could be read from it. The file may be damaged or not be "
                                                    "a sound file, or the folder for temporary files may be full.");
}
} // namespace

FileOpener::FileOpener(FileManager &document, FileConverterCache *cache, WaveViewLoadListener *listener)
    : m_document(document)
    , m_cache(cache)
    , m_listener(listener)
{
}

// NeedsConversion means that another way may still work and sets no error text. Refused is final
// and leaves its reason in m_errorText, as converting would not help against too many frames or
// channels.
FileOpener::Result FileOpener::openInPlace(const QString &path, FileEntry &entry)
{
    logMessage("Checking soundfile " + path);
    if (isCompressed(path) || !entry.openForReading(path))
        return Result::NeedsConversion;
    if (!canReadInPlace(entry.file) || (entry.file.info.frames == 0 && lacksLength(path))) {
        // Closed because open() uses the same entry again for the WAV copy.
        entry.close();
        return Result::NeedsConversion;
    }
    logPrintf(Logger::Message, "Opened file %s.\nSndfile Log: %s", path.toUtf8().constData(),
              entry.file.logText().constData());
    if (entry.file.info.samplerate > kHighestSampleRate) {
        return refuse(QCoreApplication::translate("AppEngine", "It claims a sample rate of %1 Hz, which no sound "
                                                               "has. The beginning of the file is damaged.")
                          .arg(entry.file.info.samplerate));
    }
    // Frames are counted in int throughout the document. The limit of 2147483647 frames is reached
    // after about 12.4 hours at 48000 Hz.
    if (entry.file.info.frames > std::numeric_limits<int>::max())
        return refuse(catalogueText(StringTable::FileTooLarge));
    if (entry.file.info.channels > 2)
        return refuse(catalogueText(StringTable::TooManyChannels));
    return Result::Opened;
}

FileOpener::Result FileOpener::refuse(const QString &reason)
{
    logError(reason);
    m_errorText = reason;
    return Result::Refused;
}

bool FileOpener::open(const QString &path, bool openedFromFile, Profile *profile)
{
    // A pipe would block, and a device never end.
    if (!QFileInfo(path).isFile()) {
        m_errorText = unreadableReason(path);
        return false;
    }
    OriginalFile original(path);
    bool hasVideo = false;
    auto entry = std::make_unique<FileEntry>();
    Result result = openInPlace(path, *entry);
    if (result == Result::NeedsConversion) {
        QString wavPath;
        double duration = 0;
        if (!m_cache || !m_cache->convertFile(path, wavPath, m_listener, &hasVideo, &duration)) {
            m_errorText = unreadableReason(path);
            return false;
        }
        // After the conversion, NeedsConversion no longer asks for one: it now means that no sound
        // could be had.
        result = fileExists(wavPath) ? openInPlace(wavPath, *entry) : Result::NeedsConversion;
        // A damaged file must not pass for an empty one: saving would destroy its sound.
        if (result == Result::Opened && entry->file.info.frames == 0)
            result = Result::NeedsConversion;
        entry->isConverted = true;
        entry->file.share();
        m_cache->removeIfUnlisted(wavPath);
        if (result == Result::NeedsConversion) {
            // With a known duration the picture can still be used over silence. Any other file
            // ends here with an error, before the document is touched.
            if (hasVideo && duration > 0) {
                if (!openSilentVideo(path, duration))
                    return false;
                // One whose sound could not be converted must not pass for a video without sound.
                if (MediaProbe probe; probe.open(path) && probe.hasAudio())
                    notifyUser(FileSaver::unreadableSoundText());
                m_document.setOriginal(original);
                return true;
            }
            m_errorText = unreadableReason(path);
            return false;
        }
    }
    if (result == Result::Refused)
        return false;
    // Read from the user's own path, even when the sound comes from a WAV copy. The settings are
    // applied last, when the document has its file and format.
    const QByteArray settings = profile ? SoundFileComment::read(path) : QByteArray();
    install(std::move(entry), path, openedFromFile);
    if (m_cache)
        m_cache->trim(false);
    // Set after install(), so that its reset() can't undo these values.
    m_document.m_hasVideo = hasVideo;
    m_document.setOriginal(original);
    if (!settings.isEmpty())
        applySettings(*profile, settings, path);
    return true;
}

// The mutex is held from the reset to the last step, so a reader on another thread that takes it
// can't meet a half-changed document.
void FileOpener::install(std::unique_ptr<FileEntry> entry, const QString &path, bool openedFromFile)
{
    QMutexLocker lock(&m_document.m_mutex);
    m_document.reset();
    // A copy, since the entry is moved away two lines on while its frame and channel counts are
    // still needed.
    const SF_INFO info = entry->file.info;
    const int file = m_document.m_currentFile;
    m_document.m_files[file] = std::move(entry);
    m_document.makeMainFile(file);
    m_document.m_openedFromFile = openedFromFile;
    m_document.m_filePath = path;
    // One block covers the whole file. The cast holds because openInPlace refused longer files.
    m_document.m_blocks.initWithFile(file, static_cast<int>(info.frames));
    m_document.adoptFileFormat();
    m_document.setChannelType(info.channels == 2 ? ChannelFormat::Stereo : ChannelFormat::Mono);
    m_document.chooseWritePolicy();
}

bool FileOpener::openSilentVideo(const QString &path, double duration)
{
    // Rounded up, so that the silence is no shorter than the video: 1.00001 seconds at 44100 Hz
    // give 44101 frames. The limit is checked while the number is still a double, before the cast
    // and before the document is reset.
    const double frames = std::ceil(duration * m_document.m_deviceOptions->getInputSampleRate());
    if (frames > std::numeric_limits<int>::max()) {
        refuse(catalogueText(StringTable::FileTooLarge));
        return false;
    }
    QMutexLocker lock(&m_document.m_mutex);
    m_document.reset();
    if (!m_document.openRecordingFile())
        return false;
    // The block list names frames that the new recording file doesn't hold. Readers get zeros for
    // them, and copying writes silence, so nothing has to be stored for the length of the video.
    m_document.m_blocks.initWithFile(FileManager::kRecordingFile, static_cast<int>(frames));
    m_document.m_openedFromFile = true;
    m_document.m_hasVideo = true;
    m_document.m_filePath = path;
    return true;
}
