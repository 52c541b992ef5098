#include "filemanager/FileManager.h"

#include "audio/FadeRampBuffer.h"
#include "devices/DeviceOptionsManagerBase.h"
#include "filemanager/FileOpener.h"
#include "filemanager/FileSaver.h"
#include "foundation/Files.h"
#include "foundation/Logger.h"
#include "foundation/Paths.h"
#include "foundation/UniqueNames.h"
#include "history/CommandHistory.h"
#include "media/MediaProbe.h"
#include "options/SorvaneGraphOptions.h"

#include <QDir>
#include <QMutexLocker>
#include <QStringList>

#include <algorithm>

namespace
{
/// Two-channel frames that a reader of one channel takes from a file at a time.
constexpr int kScratchFrames = 8192;
} // namespace

FileManager::FileManager(DeviceOptionsManagerBase *deviceOptions, CommandHistory *history)
    : m_deviceOptions(deviceOptions)
    , m_history(history)
    , m_playbackScratch(2 * kScratchFrames)
{
    reset();
}

FileManager::~FileManager()
{
    reset();
    if (!m_tempFolder.isEmpty())
        removeFolder(removeTrailingSeparator(m_tempFolder.toStdString()));
}

void FileManager::reset()
{
    QMutexLocker lock(&m_mutex);
    m_blocks.resetting = true;
    if (m_history)
        m_history->clear();
    m_blocks.reset();
    m_original = m_opened = {};
    m_files.clear();
    m_filePath.clear();
    m_openedFromFile = false;
    m_nextFile = 2;
    m_currentFile = 0;
    m_mainEntry = (m_files[0] = std::make_unique<FileEntry>()).get();
    m_recordingEntry = (m_files[kRecordingFile] = std::make_unique<FileEntry>()).get();
    m_channelCount = 0;
    m_fileFormat.set(0, BitDepth::Int16, 0, ChannelFormat::Mono);
}

FileEntry *FileManager::findEntry(int file) const
{
    const auto found = m_files.find(file);
    return found == m_files.end() ? nullptr : found->second.get();
}

const FileEntry *FileManager::formatEntry() const
{
    return hasOpenFile() ? m_mainEntry : hasRecordingFile() ? m_recordingEntry : nullptr;
}

QString FileManager::newTempPath(const char *name) const
{
    const std::string pattern = m_tempFolder.toStdString() + name + "-XXXXXX.w64";
    // While it was empty, another start of the program may have removed it.
    createFolderForFile(pattern);
    return QString::fromStdString(createTempFileName(pattern.c_str()));
}

void FileManager::makeMainFile(int file, bool keepsOldFile)
{
    QMutexLocker lock(&m_mutex);
    m_mainEntry = m_files.at(file).get();
    if (file != m_currentFile) {
        if (!keepsOldFile)
            m_files.erase(m_currentFile);
        m_currentFile = file;
    }
}

const Options::SorvaneGraphOptions &FileManager::options() const
{
    return m_options ? *m_options : Options::SorvaneGraphOptions::instance();
}

// Frames of the document

int FileManager::getNumFrames() const
{
    QMutexLocker lock(&m_mutex);
    return m_blocks.mainList.endFrame;
}

int FileManager::getNumChannels() const
{
    QMutexLocker lock(&m_mutex);
    return m_channelCount;
}

int FileManager::getChannelType() const
{
    QMutexLocker lock(&m_mutex);
    return m_fileFormat.channelType;
}

int FileManager::recordingSampleRate() const
{
    return m_fileFormat.sampleRate != 0 ? m_fileFormat.sampleRate : m_deviceOptions->getInputSampleRate();
}

int FileManager::getSampleRate() const
{
    QMutexLocker lock(&m_mutex);
    return recordingSampleRate();
}

int FileManager::readColumn(SoundFile &file, Column column, float *output, int frameCount, std::vector<float> &scratch)
{
    if (column == kMono || column == kBoth)
        return file.readf_float(output, frameCount);
    int read = 0;
    while (read < frameCount) {
        const int count = file.readf_float(scratch.data(), std::min(frameCount - read, kScratchFrames));
        if (count <= 0)
            break;
        const float *samples = scratch.data();
        for (int i = 0; i < count; ++i) {
            output[read + i] = column == kLeft    ? samples[2 * i]
                               : column == kRight ? samples[2 * i + 1]
                                                  : (samples[2 * i] + samples[2 * i + 1]) * 0.5f;
        }
        read += count;
    }
    return read;
}

bool FileManager::readBlocks(const BlockList &list, SoundFile FileEntry::*reader, Column column, float *output,
                             int startFrame, int frameCount, std::vector<float> &scratch) const
{
    const int fileChannels = column == kMono ? 1 : 2;
    const int outputChannels = column == kBoth ? 2 : 1;
    const int end = startFrame + frameCount;
    bool complete = true;
    Block block;
    int blockEnd = 0;
    int frame = startFrame;
    while (frame < end && list.findBlock(frame, block, blockEnd)) {
        const int wanted = std::min(end, blockEnd) - frame;
        const int fileFrame = frame + block.offst;
        int held = 0;
        int read = 0;
        FileEntry *const entry = findEntry(block.filen);
        if (entry && entry->file.isOpen() && entry->file.info.channels == fileChannels) {
            // The playback reader may not have found the file any more, and knows no length then.
            held = static_cast<int>(std::clamp<sf_count_t>(entry->file.info.frames - fileFrame, 0, wanted));
            SoundFile &file = entry->*reader;
            if (held > 0 && file.seekRead(fileFrame))
                read = readColumn(file, column, output, held, scratch);
        }
        complete = complete && read == held;
        std::fill(output + std::ptrdiff_t(read) * outputChannels, output + std::ptrdiff_t(wanted) * outputChannels,
                  0.0f);
        output += std::ptrdiff_t(wanted) * outputChannels;
        frame += wanted;
    }
    std::fill_n(output, std::ptrdiff_t(end - frame) * outputChannels, 0.0f);
    return complete;
}

bool FileManager::readForSaving(float *output, int startFrame, int frameCount)
{
    QMutexLocker lock(&m_mutex);
    return readSound(m_channelCount == 2 ? kBoth : kMono, output, startFrame, frameCount);
}

bool FileManager::readSound(Column column, float *output, int startFrame, int frameCount)
{
    m_readScratch.resize(2 * kScratchFrames);
    const auto read = [&] {
        return readBlocks(m_blocks.mainList, &FileEntry::file, column, output, startFrame, frameCount, m_readScratch);
    };
    return read() || (reopenReturnedFile() && read());
}

bool FileManager::reopenReturnedFile()
{
    QMutexLocker lock(&m_mutex);
    const OriginalFile found(m_original.isAt(m_filePath) ? QString() : m_filePath);
    if (!m_original.isLike(found))
        return false;
    if (m_mainEntry->isProtected && !m_mainEntry->isConverted) {
        SoundFile sound;
        if (!sound.open(m_filePath, SoundFile::Mode::Read) || sound.excerpts() != m_mainExcerpts)
            return false;
        m_mainEntry->file = std::move(sound);
    }
    if (m_opened.isLike(m_original))
        m_opened = found;
    m_original = found;
    return true;
}

void FileManager::readFrames(float *output, int startFrame, int frameCount, bool oneValuePerFrame, bool otherChannel)
{
    if (frameCount <= 0)
        return;
    QMutexLocker lock(&m_mutex);
    const int channels = std::max(m_channelCount, 1);
    const int valuesPerFrame = oneValuePerFrame ? 1 : channels;
    if (startFrame < 0) {
        const int before = static_cast<int>(std::min<long long>(frameCount, -static_cast<long long>(startFrame)));
        output = std::fill_n(output, std::ptrdiff_t(before) * valuesPerFrame, 0.0f);
        startFrame += before;
        frameCount -= before;
    }
    const int available = std::clamp(m_blocks.mainList.endFrame - startFrame, 0, frameCount);
    if (available > 0) {
        Column column = channels == 1 ? kMono : kBoth;
        if (channels == 2 && oneValuePerFrame) {
            const int format = otherChannel ? mirrorChannelFormat(m_fileFormat.channelType) : m_fileFormat.channelType;
            const bool left = format == ChannelFormat::StereoLeft || format == ChannelFormat::AudioLeftEggRight;
            const bool right = format == ChannelFormat::StereoRight || format == ChannelFormat::AudioRightEggLeft;
            column = left ? kLeft : right ? kRight : kAverage;
        }
        readSound(column, output, startFrame, available);
    }
    std::fill_n(output + std::ptrdiff_t(available) * valuesPerFrame,
                std::ptrdiff_t(frameCount - available) * valuesPerFrame, 0.0f);
}

bool FileManager::preparePlayback()
{
    QMutexLocker lock(&m_mutex);
    const int column = m_fileFormat.getPlaybackColumn();
    m_playbackColumn = column == kBoth || column == kLeft || column == kRight ? static_cast<Column>(column) : kMono;
    m_playbackFormat = WaveFormat(m_playbackColumn == kBoth ? 2 : 1, recordingSampleRate(), 32);
    m_playbackFailed = false;
    return true;
}

bool FileManager::readPlaybackFrames(float *buffer, int sampleCount, int &position)
{
    // The thread that reads ahead comes here, not the callback. A copy may be given up while it plays, and its file
    // with it.
    QMutexLocker lock(&m_mutex);
    const int length = m_blocks.mainList.endFrame;
    const int frames =
        std::clamp(sampleCount / std::max<int>(m_playbackFormat.channels, 1), 0, std::max(length - position, 0));
    if (!readBlocks(m_blocks.mainList, &FileEntry::playbackReader, m_playbackColumn, buffer, position, frames,
                    m_playbackScratch))
        m_playbackFailed = true;
    position += frames;
    return position < length;
}

void FileManager::applyFadeRamp(float *output, int frameCount, int rampFrame, const FadeRampBuffer &ramp)
{
    ramp.apply(output, frameCount, rampFrame, m_playbackColumn == kBoth ? 2 : 1);
}

void FileManager::syncFiles(bool reopenReaders)
{
    QMutexLocker lock(&m_mutex);
    reopenReturnedFile();
    for (const auto &entry : m_files)
        entry.second->sync(reopenReaders);
}

// Recording

void FileManager::setTempFolder(const QString &baseFolder)
{
    const std::string base = withTrailingSlash(baseFolder.toStdString());
    const bool exists = !m_tempFolder.isEmpty() && fileExists(m_tempFolder);
    if (exists && m_tempFolder.startsWith(QString::fromStdString(base)))
        return;
    if (!createFolderForFile(base))
        logError("Could not create baseTempFolder " + base);
    const std::string folder = createUniqueFolder(base.c_str());
    if (folder.empty()) {
        logError("Could not create temp folder in " + base);
        return;
    }
    logMessage("Created temp folder " + folder);
    // Files that are in use stay where they are.
    if (exists)
        QDir().rmdir(m_tempFolder);
    m_tempFolder = QString::fromStdString(folder);
}

void FileManager::chooseWritePolicy()
{
    const bool hasFormat = m_fileFormat.sampleRate != 0;
    m_recordingBitDepth = hasFormat ? m_fileFormat.bitDepthType : m_deviceOptions->getInputBitDepthType();
    m_writePolicy =
        FileManagerPolicy(m_deviceOptions->isToneGeneratorInput() ? int(BitDepth::Float32) : m_recordingBitDepth,
                          hasFormat ? m_fileFormat.channelFormat : m_deviceOptions->getInputChannelFormat());
    m_channelCount = m_writePolicy.getNumChannels();
}

void FileManager::updateRecordingPolicy()
{
    QMutexLocker lock(&m_mutex);
    chooseWritePolicy();
}

bool FileManager::openRecordingFile()
{
    QMutexLocker lock(&m_mutex);
    if (!hasRecordingFile() && m_tempFolder.isEmpty())
        return false;
    chooseWritePolicy();
    if (hasRecordingFile())
        return true;
    const int format = temporaryFormat(sndfileFormatForBitDepthType(m_recordingBitDepth));
    return m_recordingEntry->create(newTempPath("recording"), recordingSampleRate(), m_channelCount, format);
}

bool FileManager::adoptRecording(const QString &path)
{
    QMutexLocker lock(&m_mutex);
    reset();
    if (!m_recordingEntry->adopt(path))
        return false;
    const SF_INFO &info = m_recordingEntry->file.info;
    m_blocks.initWithFile(kRecordingFile, static_cast<int>(info.frames));
    adoptFileFormat();
    setChannelType(info.channels == 2 ? ChannelFormat::Stereo : ChannelFormat::Mono);
    chooseWritePolicy();
    return true;
}

bool FileManager::appendToRecording(int framesWritten, int framesWanted)
{
    m_blocks.appendFrames(kRecordingFile, framesWritten);
    if (framesWritten < framesWanted) {
        logFileError("Could not write the recording:", m_recordingEntry->path.toUtf8(),
                     m_recordingEntry->file.errorText());
    }
    return framesWritten == framesWanted;
}

bool FileManager::writeRecordedFrames(const void *bytes, int byteCount, RecordedFramesReport *report)
{
    QMutexLocker lock(&m_mutex);
    SoundFile &file = m_recordingEntry->file;
    const int before = static_cast<int>(file.info.frames);
    const int wanted = bytesToFrames(byteCount);
    file.reserve(before + wanted);
    const int written = file.seekWrite(before) ? m_writePolicy.writeRecorded(file, bytes, wanted) : 0;
    const bool complete = appendToRecording(written, wanted);
    if (report) {
        report->documentLength = m_blocks.mainList.endFrame;
        report->framesWritten = written;
        report->fileRange.end = before + written;
        report->writtenRange = {before, before + written};
    }
    return complete;
}

bool FileManager::writeSilence(int frameCount)
{
    QMutexLocker lock(&m_mutex);
    const int before = getFileFrames(kRecordingFile);
    m_recordingEntry->file.reserve(before + frameCount);
    writeFileSilence(kRecordingFile, before, frameCount);
    return appendToRecording(getFileFrames(kRecordingFile) - before, frameCount);
}

// Format

bool FileManager::setChannelType(int channelType)
{
    QMutexLocker lock(&m_mutex);
    return m_fileFormat.setChannelFormat(channelType);
}

void FileManager::adoptFileFormat()
{
    QMutexLocker lock(&m_mutex);
    int sampleRate = 0;
    int channels = 0;
    int bitDepthType = 0;
    if (getBitDepthType(sampleRate, channels, bitDepthType))
        m_fileFormat.set(sampleRate, bitDepthType, channels, m_deviceOptions->getInputChannelFormat());
}

void FileManager::adoptSoundFileFormat(const SoundFile &file)
{
    QMutexLocker lock(&m_mutex);
    if (getNumFrames() > 0)
        return;
    int bits = 16;
    bool isFloat = false;
    file.getBitDepth(bits, isFloat);
    m_fileFormat.set(file.info.samplerate, bitDepthTypeFromBits(bits), file.info.channels, ChannelFormat::Stereo);
}

void FileManager::adoptFormatRecord(const AudioStreamFormat &format)
{
    QMutexLocker lock(&m_mutex);
    if (getNumFrames() == 0)
        m_fileFormat = format;
}

bool FileManager::getFormat(int &sampleRate, int &channels, int *bitsPerSample, bool *isFloat) const
{
    const FileEntry *entry = formatEntry();
    if (!entry)
        return false;
    sampleRate = entry->file.info.samplerate;
    channels = entry->file.info.channels;
    int bits = 16;
    bool floatData = false;
    entry->file.getBitDepth(bits, floatData);
    if (bitsPerSample)
        *bitsPerSample = bits;
    if (isFloat)
        *isFloat = floatData;
    return true;
}

bool FileManager::getBitDepthType(int &sampleRate, int &channels, int &bitDepthType) const
{
    int bits = 0;
    if (!getFormat(sampleRate, channels, &bits))
        return false;
    bitDepthType = bitDepthTypeFromBits(bits);
    return true;
}

// Opening and saving

bool FileManager::openFile(const QString &path, bool openedFromFile, FileConverterCache *cache,
                           WaveViewLoadListener *listener, Profile *profile)
{
    FileOpener opener(*this, cache, listener);
    const bool opened = opener.open(path, openedFromFile, profile);
    m_openError = opener.errorText();
    return opened;
}

bool FileManager::saveFile(const QString &path, WaveViewLoadListener *listener, Profile *profile)
{
    m_saveError.clear();
    reopenReturnedFile();
    FileSaver saver(*this, listener);
    const bool saved = saver.save(path, profile);
    if (!saver.errorText().isEmpty())
        m_saveError = saver.errorText();
    return saved;
}

void FileManager::setOriginal(const OriginalFile &file)
{
    m_original = file;
    m_blocks.releaseRecordedFrames();
    m_blocks.savedSound = m_blocks.savedPlaces = m_blocks.mainList;
    // Settings of a large file are written into it.
    if (!m_opened.isOpen() || m_opened.isAt(m_filePath)) {
        m_opened = file;
        m_blocks.openedSound = m_blocks.openedPlaces = m_blocks.mainList;
    }
    QMutexLocker lock(&m_mutex);
    m_mainExcerpts = m_mainEntry->file.excerpts();
}

bool FileManager::isSoundOverwritten()
{
    QMutexLocker lock(&m_mutex);
    const QByteArray found = m_mainEntry->isProtected ? m_mainEntry->file.excerpts() : m_mainExcerpts;
    return found.size() == m_mainExcerpts.size() && found != m_mainExcerpts;
}

bool FileManager::hasSoundOf(BlockList earlier) const
{
    BlockList now = m_blocks.mainList;
    earlier.coalesce();
    now.coalesce();
    return earlier.endFrame == now.endFrame &&
           std::equal(earlier.blocks.begin(), earlier.blocks.end(), now.blocks.begin(), now.blocks.end(),
                      [](const Block &a, const Block &b) {
                          return a.start == b.start && a.filen == b.filen && a.offst == b.offst;
                      });
}

bool FileManager::isFileUntouched() const
{
    return m_original.isAt(m_filePath) ? m_original.isUntouched() : m_original.isLike(OriginalFile(m_filePath));
}

QString FileManager::getContentSuffix() const
{
    static const QStringList suffixes{"wav", "flac", "ogg", "mp3"};
    MediaProbe probe;
    probe.open(m_original.readingPath());
    const QString format = probe.formatName();
    return suffixes.contains(format) && !probe.hasVideo() ? format : QString();
}

bool FileManager::differsFromPath(const QString &path) const
{
    return !path.isEmpty() && absolutePath(path) != absolutePath(m_filePath);
}
