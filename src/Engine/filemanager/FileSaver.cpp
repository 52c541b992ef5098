/*
 * Writes a document's sound and settings to a file. save() copies an existing file with new
 * settings when the sound is unchanged; otherwise it fills a WAV file into which the document
 * moves, or encodes the sound piece by piece. The constructor picks the source of tags and its
 * frame map, and save() reads that source's bit rate and codec before the encoders use them. New
 * files grow under a TargetFile's path and are committed last; only new settings for a large WAV
 * file may go straight into it.
 */
#include "filemanager/FileSaver.h"

#include "filemanager/FileManager.h"
#include "foundation/Logger.h"
#include "foundation/Paths.h"
#include "interfaces/WaveViewLoadListener.h"
#include "media/FFmpegProcessConverter.h"
#include "media/MediaProbe.h"
#include "media/SoundFileComment.h"
#include "media/SoundFileTags.h"
#include "media/WavPlaces.h"
#include "options/SorvaneGraphOptions.h"
#include "ranges/FrameNumberFormatter.h"
#include "schemas/Profile.h"
#include "soundfile/CountTransferFileManager.h"
#include "soundfile/Mp3FileWriter.h"
#include "soundfile/TargetFile.h"
#include "soundfile/TransferProgress.h"
#include "texts/StringTable.h"
#include "xml/Exceptions.h"

#include <QCoreApplication>
#include <QElapsedTimer>
#include <QFile>
#include <QFileInfo>

#include <chrono>
#include <future>
#include <limits>

#include <unistd.h>

namespace
{
// Also the length of the silent trials in vorbisQuality().
constexpr int kPieceFrames = 16384;
/// Room for everything in a WAV file but samples and comment.
constexpr qint64 kHeaderRoom = 4096;
/// From this size on a WAV file is not copied for new settings: on a slow disk that would take too long.
constexpr qint64 kLargeFile = 64 << 20;
// copyFile() synchronises and asks for a cancel once per piece, so 64 MiB take 16 rounds.
constexpr qint64 kPieceSize = 4 << 20;
constexpr std::chrono::milliseconds kAnswerPause{10};

QString noSoundText()
{
    return QCoreApplication::translate("AppEngine", "There is no sound to save.");
}

/// Whether a file that nobody has changed is of the kind that a suffix promises.
bool hasFormat(const OriginalFile &file, const QString &suffix)
{
    // The content decides, not the name: a FLAC file called x.wav does not pass as "wav". The
    // probe knows one name for Ogg, so "oga" is compared as "ogg".
    MediaProbe probe;
    return file.isUntouched() && probe.open(file.readingPath()) &&
           probe.formatName() == (suffix == "oga" ? "ogg" : suffix);
}

// Opens the finished file anew just to call fsync on it. ExistingOnly makes a missing file a
// failure instead of creating an empty one.
bool waitForDisk(const QString &path)
{
    QFile file(path);
    return file.open(QIODevice::ReadWrite | QIODevice::ExistingOnly) && fsync(file.handle()) == 0;
}

/// libsndfile's encoders write their last frames when they close and tell nobody when that fails.
bool isComplete(const QString &path, int frames, int channels)
{
    // Reads the file back: the frame count must match and the last frame must decode. With 1000
    // frames it seeks to 999 and reads one; with none the count is enough.
    SoundFile file;
    std::vector<float> lastFrame(static_cast<std::size_t>(channels));
    return file.open(path, SoundFile::Mode::Read) && file.info.frames == frames &&
           (frames == 0 || (file.seekRead(frames - 1) && file.readf_float(lastFrame.data(), 1) == 1));
}
} // namespace

// Source and frame map must come from the same choice, or tags would land at the wrong places in
// the sound. m_usesOpened has to stay declared before m_source and m_frames, because members are
// initialised in the order of their declaration and both read it.
FileSaver::FileSaver(FileManager &document, WaveViewLoadListener *listener)
    : m_document(document)
    , m_usesOpened(document.m_original.isUntouched() && document.m_opened.isUntouched())
    , m_source(m_usesOpened ? document.m_opened : document.m_original)
    , m_frames(m_usesOpened ? document.m_blocks.openedPlaces : document.m_blocks.savedPlaces,
               document.m_blocks.mainList)
    , m_listener(listener)
{
}

QString FileSaver::unreadableSoundText()
{
    return QCoreApplication::translate("AppEngine", "Not all of the document's sound can be read.");
}

bool FileSaver::save(const QString &path, Profile *profile)
{
    if (!m_document.formatEntry()) {
        m_errorText = noSoundText();
        return false;
    }
    if (m_document.isSoundOverwritten()) {
        m_errorText = QCoreApplication::translate(
            "AppEngine", "Another program has written other sound into the file from which this document was opened.");
        logError(m_errorText);
        return false;
    }
    // An empty path saves to the document's present file. Without one either, the result is false
    // and there is no error text.
    const QString target = path.isEmpty() ? m_document.m_filePath : path;
    if (target.isEmpty())
        return false;
    std::string comment;
    if (profile) {
        profile->captureParts(true, true);
        profile->writeToString(comment, true);
    }
    const QByteArray commentBytes = QByteArray::fromStdString(comment);
    const QString suffix = QString::fromStdString(fileSuffix(target.toStdString())).toLower();
    MediaProbe probe;
    // Has to run before any route, since the encoders choose quality and codec by these values. If
    // the source cannot be probed, the bit rate stays 0 and the codec empty, and the options alone
    // decide.
    if (m_source.isOpen() && probe.open(m_source.readingPath())) {
        m_lossyBitRate = probe.lossyBitRate();
        if (probe.formatName() == "ogg")
            m_oggCodec = probe.soundCodec();
    }
    probe.close();
    const BlockListModel &blocks = m_document.m_blocks;
    bool saved = false;
    // The file of the last save is preferred; the source as it was opened is tried only when this
    // condition does not hold, not when the copy fails.
    if (m_document.hasSoundOf(blocks.savedSound) && hasFormat(m_document.m_original, suffix))
        saved = saveCopy(m_document.m_original, target, commentBytes);
    else if (suffix != "wav" && m_document.hasSoundOf(blocks.openedSound) && hasFormat(m_source, suffix))
        saved = saveCopy(m_source, target, commentBytes);
    // A copy that failed without a text, for instance because the original could not be read,
    // still gets a full write from the document. An error text or a cancel ends the save here.
    if (!saved && m_errorText.isEmpty() && !(m_listener && m_listener->isCancelled()))
        saved = suffix == "wav" ? saveWav(target, commentBytes) : saveEncoded(target, suffix, commentBytes);
    if (saved) {
        // From here on the new file is the one against which later saves check for unchanged
        // sound.
        m_document.m_filePath = target;
        m_document.setOriginal(OriginalFile(target));
    }
    return saved;
}

bool FileSaver::finishFile(const QString &path, const std::function<bool()> &work)
{
    // The lambda refers to locals of this call and of its caller. That holds because get() below
    // waits for the thread on every normal way out.
    std::future<bool> finished = std::async(std::launch::async, [&] { return work() && waitForDisk(path); });
    // The answer is dropped on purpose: asking keeps the listener busy every 10 ms, but running
    // work is not interrupted. A cancel counts only once the work is done, in the return below.
    while (finished.wait_for(kAnswerPause) != std::future_status::ready) {
        if (m_listener)
            m_listener->isCancelled();
    }
    return finished.get() && !(m_listener && m_listener->isCancelled());
}

bool FileSaver::addTags(const QString &path, const QByteArray &comment)
{
    // Without an open source there are no tags to carry over and only the settings are written. A
    // failed transfer skips the settings and fails the whole step.
    return finishFile(path, [&] {
        return (!m_source.isOpen() ||
                SoundFileTags::transfer(m_source.readingPath(), path, m_frames, m_document.getSampleRate())) &&
               SoundFileComment::write(path, comment);
    });
}

void FileSaver::addBroadcastChunk(SoundFile &file) const
{
    QFile original(m_source.readingPath());
    QByteArray content = m_source.isOpen() && original.open(QIODevice::ReadOnly)
                             ? WavPlaces::broadcastChunk(original, m_frames)
                             : QByteArray();
    // What is too long for the header follows with the other chunks.
    if (!content.isEmpty() && content.size() < kHeaderRoom) {
        // libsndfile accepts chunks only before the first samples are written, so saveWav() calls
        // this right after opening the file.
        SF_CHUNK_INFO chunk = {};
        std::copy_n("bext", 4, chunk.id);
        chunk.id_size = 4;
        chunk.datalen = static_cast<unsigned>(content.size());
        chunk.data = content.data();
        sf_set_chunk(file.handle(), &chunk);
    }
}

bool FileSaver::copyFile(const OriginalFile &original, const QString &path)
{
    QFile source(original.readingPath());
    QFile target(path);
    // Unbuffered, because fdatasync below reaches only what has left the process; QFile's own
    // buffer would hold data back from it.
    if (!source.open(QIODevice::ReadOnly) || !target.open(QIODevice::WriteOnly | QIODevice::Unbuffered))
        return false;
    // The size is taken once. If the source shrinks meanwhile, read() returns an empty piece and
    // the copy fails instead of looping for ever.
    const qint64 size = source.size();
    if (m_listener)
        m_listener->setActionTextById(StringTable::WritingFileContents);
    for (qint64 done = 0; done < size;) {
        const QByteArray piece = source.read(kPieceSize);
        // Synchronised now and then, a slow disk shows as progress and not as a long wait at the end.
        if (piece.isEmpty() || target.write(piece) != piece.size() || fdatasync(target.handle()) != 0)
            return false;
        done += piece.size();
        // Nothing is reported after the last piece: 10 MiB give 40 and 80. A cancel at that point
        // is noticed by finishFile().
        if (done < size && m_listener && !m_listener->reportProgress(static_cast<int>(100 * done / size)))
            return false;
    }
    return true;
}

bool FileSaver::saveCopy(const OriginalFile &original, const QString &path, const QByteArray &comment)
{
    FileEntry &main = *m_document.m_mainEntry;
    // A document whose sound lies in the user's file itself.
    const bool isInPlace = main.file.isOpen() && !main.isConverted && main.file.isAtPath(original.readingPath());
    // Only for saving a large file over itself while the document reads its sound from it. The
    // settings are then written into the file, and the document's open reader stays as it is.
    if (isInPlace && original.isAt(path) && QFileInfo(path).size() >= kLargeFile) {
        // Asked before the file is opened for writing, because a failed attempt can change its
        // time. The time is put back only if the file was untouched before, then the full copy
        // below is tried.
        const bool isUntouched = original.isUntouched();
        QFile file(path);
        if (file.open(QIODevice::ReadWrite | QIODevice::ExistingOnly | QIODevice::Unbuffered) &&
            SoundFileComment::writeWav(file, comment, SoundFileComment::WavEnd::Append))
            return fsync(file.handle()) == 0;
        if (isUntouched)
            original.restoreTime();
    }
    TargetFile target(path);
    SoundFile reader;
    // The order matters: settings go into the copy, then it is opened and its length compared, and
    // only then does it replace the target. The reader stays valid after the commit because an
    // open file survives being renamed.
    if (!target.isValid() || !copyFile(original, target.path()) ||
        !finishFile(target.path(), [&] { return SoundFileComment::write(target.path(), comment); }) ||
        (isInPlace &&
         (!reader.open(target.path(), SoundFile::Mode::Read) || reader.info.frames != main.file.info.frames)) ||
        !target.commit()) {
        m_errorText = target.errorText();
        return false;
    }
    if (isInPlace) {
        // The entry changes as a whole under the lock. The playback reader still has the replaced
        // file open, so it is closed first.
        QMutexLocker lock(&m_document.m_mutex);
        main.playbackReader.closeAndClear();
        main.file = std::move(reader);
        main.path = path;
    }
    return true;
}

bool FileSaver::saveWav(const QString &path, const QByteArray &comment)
{
    const int frames = m_document.getNumFrames();
    auto newEntry = std::make_unique<FileEntry>();
    FileEntry &entry = *newEntry;
    entry.file.info = m_document.formatEntry()->file.info;
    // Must be set before bytesPerFrame() is asked, because the size of a sample depends on the
    // subtype.
    entry.file.info.format = SF_FORMAT_WAV | SoundFile::linearSubtype(entry.file.info.format);
    // Calculated in 64 bits, as the product does not fit an int: 800,000,000 frames of 6 bytes
    // make 4,800,000,000, above the limit of 4,294,967,295, and are refused before any file is
    // made.
    const qint64 size = qint64(frames) * entry.file.bytesPerFrame() + comment.size() + kHeaderRoom;
    if (size > std::numeric_limits<quint32>::max()) {
        m_errorText = QCoreApplication::translate(
            "AppEngine", "The sound is too long for a WAV file, which holds at most 4 GB. Save it as FLAC instead.");
        logError(m_errorText);
        return false;
    }

    TargetFile target(path);
    if (!target.isValid() || !entry.file.open(target.path(), SoundFile::Mode::ReadWrite)) {
        m_errorText = target.errorText();
        return false;
    }
    addBroadcastChunk(entry.file);
    entry.path = target.path();
    // The new file gets its own number beside the old one, so blocks can refer to both while the
    // sound moves.
    const int file = m_document.m_nextFile++;
    const int oldFile = m_document.m_currentFile;
    {
        QMutexLocker lock(&m_document.m_mutex);
        // The entry reference stays valid: moving the pointer into the map does not move the
        // object.
        m_document.m_files[file] = std::move(newEntry);
    }

    // A rehearsal on a copy of the block list, with a manager that counts instead of transferring,
    // gives the total for the progress. It must make the same calls in the same order as the real
    // run below, or the percentage is wrong.
    CountTransferFileManager counter(&m_document);
    BlockListModel trial(m_document.m_blocks, counter);
    trial.evacuateFile(oldFile, nullptr);
    trial.consolidateInto(file, nullptr);
    TransferProgress progress(m_listener, counter.total());

    // Closing comes first, so that the WAV header is final before tags are added. The file is then
    // reopened for reading and its length checked. The commit is the last step that can fail;
    // after it only the entry is switched to the new reader and path.
    const auto publish = [&] {
        entry.file.close();
        SoundFile reader;
        if (!addTags(target.path(), comment) || !reader.open(target.path(), SoundFile::Mode::Read) ||
            reader.info.frames != frames || !target.commit())
            return false;
        QMutexLocker lock(&m_document.m_mutex);
        entry.file = std::move(reader);
        entry.path = path;
        return true;
    };
    // The undo data of the old file leaves first: until the end the document could do without all of this. Where there
    // is no room for it, the old file stays open.
    const bool isEvacuated = m_document.m_blocks.evacuateFile(oldFile, &progress);
    // A failed evacuation does not end the save by itself, it only makes makeMainFile() get true
    // as its second argument. A text in m_saveError does end it.
    const bool isReadable = m_document.m_saveError.isEmpty();
    if (!isReadable || !m_document.m_blocks.consolidateInto(file, &progress, publish)) {
        m_errorText = target.errorText();
        // Takes the half-filled file out of the document again.
        m_document.discardFile(file);
        return false;
    }
    m_document.makeMainFile(file, !isEvacuated);
    return true;
}

bool FileSaver::forEachPiece(const std::function<bool(const float *, int)> &write)
{
    const int frames = m_document.getNumFrames();
    std::vector<float> buffer(std::size_t(kPieceFrames) * std::size_t(m_document.getNumChannels()));
    for (int frame = 0; frame < frames; frame += kPieceFrames) {
        // The last piece is shorter: 40000 frames come as 16384, 16384 and 7232, with progress 40,
        // 81 and 100.
        const int count = std::min(kPieceFrames, frames - frame);
        if (!m_document.readForSaving(buffer.data(), frame, count)) {
            m_errorText = unreadableSoundText();
            logError(m_errorText);
            return false;
        }
        if (!write(buffer.data(), count))
            return false;
        // 100LL keeps the product out of int, which would overflow beyond about 21 million frames.
        // Without frames the loop does not run, so there is no division by zero.
        if (m_listener && !m_listener->reportProgress(static_cast<int>(100LL * (frame + count) / frames))) {
            logMessage("File encoding cancelled by user.");
            return false;
        }
    }
    return true;
}

bool FileSaver::saveEncoded(const QString &path, const QString &suffix, const QByteArray &comment)
{
    const bool isOgg = suffix == "ogg" || suffix == "oga";
    if (!isOgg && suffix != "flac" && suffix != "mp3") {
        m_errorText = QCoreApplication::translate("AppEngine", "The file name must end in wav, flac, ogg, oga or mp3.");
        logFileError("Cannot save in this format:", path.toUtf8(), m_errorText.toUtf8());
        return false;
    }
    // The encoders make no readable file of nothing.
    if (m_document.getNumFrames() == 0) {
        m_errorText = noSoundText();
        return false;
    }
    // Made only after the checks on suffix and length, so a refused save creates no file.
    TargetFile target(path);
    if (!target.isValid()) {
        m_errorText = target.errorText();
        return false;
    }
    if (m_listener)
        m_listener->setActionTextById(StringTable::EncodingCompressedFile);
    const bool encoded = suffix == "mp3" ? encodeMp3(target.path())
                         : isOgg         ? encodeOgg(target.path())
                                         : encodeWithSoundFile(target.path(), flacFormat());
    if (encoded && addTags(target.path(), comment) && target.commit())
        return true;
    // Keeps the more exact text that forEachPiece() leaves when sound cannot be read.
    if (m_errorText.isEmpty())
        m_errorText = target.errorText();
    return false;
}

double FileSaver::vorbisQuality(const QString &path, const SoundFile &format) const
{
    // Starts at the user's setting and rises by 0.1 until a trial reaches the source's bit rate.
    // From 0.75 it tries 0.75, 0.85 and 0.95, then takes 1 without a trial. A source without
    // losses skips the loop. If a trial cannot be opened or probed, the quality reached so far is
    // used.
    double quality = m_document.options().oggQuality;
    // The encoder alone knows the bit rate that comes with a quality: a moment of silence shows it.
    for (; m_lossyBitRate > 0 && quality < 1; quality = std::min(quality + 0.1, 1.0)) {
        SoundFile trial;
        trial.info = format.info;
        const std::vector<float> silence(std::size_t(kPieceFrames) * std::size_t(format.info.channels));
        if (!trial.open(path, SoundFile::Mode::Write))
            break;
        // Takes effect only if set before the first samples.
        sf_command(trial.handle(), SFC_SET_VBR_ENCODING_QUALITY, &quality, sizeof(quality));
        trial.writef_float(silence.data(), kPieceFrames);
        trial.close();
        MediaProbe probe;
        if (!probe.open(path) || probe.lossyBitRate() >= m_lossyBitRate)
            break;
    }
    return quality;
}

double FileSaver::opusQuality() const
{
    // The encoder's scale: kbit/s for each channel at 0, and what 1 adds.
    constexpr double kLowest = 6;
    constexpr double kSpan = 250;
    // A stereo source of 128 kbit/s has 64 for each channel: (64 - 6) / 250 = 0.232. An option of
    // 0.1 is raised to that, one of 0.5 stays. With bit rate 0 the value is negative and the
    // option wins. The option must not exceed 1, as std::clamp needs ordered limits.
    const double least = (m_lossyBitRate / static_cast<double>(m_document.getNumChannels()) - kLowest) / kSpan;
    return std::clamp(least, m_document.options().oggQuality, 1.0);
}

int FileSaver::flacFormat() const
{
    // Only sound that is 16-bit in linear form stays so; everything else, floating point included,
    // becomes 24-bit.
    const bool is16Bit = SoundFile::linearSubtype(m_document.formatEntry()->file.info.format) == SF_FORMAT_PCM_16;
    return SF_FORMAT_FLAC | (is16Bit ? SF_FORMAT_PCM_16 : SF_FORMAT_PCM_24); // the most that it has
}

bool FileSaver::encodeOgg(const QString &path)
{
    constexpr int kOpusRate = 48000; // voice messages have a half, a third or less
    // Opus takes 48000 and the fractions 24000, 16000, 12000 and 8000. At 44100 the remainder is
    // 3900, so such a document goes on to Vorbis below.
    if (m_oggCodec == "opus" && kOpusRate % m_document.getSampleRate() == 0)
        return encodeWithSoundFile(path, SF_FORMAT_OGG | SF_FORMAT_OPUS);
    // Also the way for sources that are not Ogg files, whose codec is empty.
    if (m_oggCodec != "flac")
        return encodeWithSoundFile(path, SF_FORMAT_OGG | SF_FORMAT_VORBIS);
    // Lossless Ogg takes two steps: a FLAC file beside the target, then ffmpeg puts it into Ogg.
    // The helper file is never committed.
    const TargetFile flac(path + ".flac");
    const double seconds = m_document.getNumFrames() / static_cast<double>(m_document.getSampleRate());
    return flac.isValid() && encodeWithSoundFile(flac.path(), flacFormat()) &&
           FFmpegProcessConverter::repack(flac.path(), path, m_listener, seconds);
}

bool FileSaver::encodeWithSoundFile(const QString &path, int format)
{
    SoundFile file;
    file.info.samplerate = m_document.getSampleRate();
    file.info.channels = m_document.getNumChannels();
    file.info.format = format;
    const int codec = format & SF_FORMAT_SUBMASK;
    // Has to come before the file is opened, because the trials for Vorbis write to the same path.
    // For FLAC the value is calculated but not used.
    double quality = codec == SF_FORMAT_VORBIS ? vorbisQuality(path, file) : opusQuality();
    if (!file.open(path, SoundFile::Mode::Write)) {
        logFileError("Could not open file for writing:", path.toUtf8(), file.errorText());
        return false;
    }
    if (codec == SF_FORMAT_VORBIS || codec == SF_FORMAT_OPUS)
        sf_command(file.handle(), SFC_SET_VBR_ENCODING_QUALITY, &quality, sizeof(quality));
    const bool written =
        forEachPiece([&](const float *samples, int frames) { return file.writef_float(samples, frames) == frames; });
    // The file is closed even after a failed or cancelled write. Closing makes the encoder write
    // its last frames, so it happens on the worker thread and before isComplete() reads the file.
    return finishFile(path, [&] {
        file.close();
        return written && isComplete(path, m_document.getNumFrames(), file.info.channels);
    });
}

bool FileSaver::encodeMp3(const QString &path)
{
    const int preset = m_document.options().mp3PresetMode;
    const int sampleRate = m_document.getSampleRate();
    const int channels = m_document.getNumChannels();
    logMessage("Starting mp3 encoding of file " + path + " using LAME version " + Mp3FileWriter::encoderVersion());
    logPrintf(Logger::Message, "Mp3 Preset: %i  SampleRate: %i  NumChannels: %i", preset, sampleRate, channels);
    QElapsedTimer timer;
    timer.start();
    // The writer reports some failures by exception and others by false. Both end as false here,
    // and saveEncoded() finds the text for the user.
    try {
        Mp3FileWriter writer(path, preset, sampleRate, channels, m_lossyBitRate);
        // finish() is needed after the last piece to complete the file. Waiting for the disk is
        // left to addTags().
        if (!forEachPiece([&](const float *samples, int frames) { return writer.write(samples, frames); }) ||
            !writer.finish())
            return false;
    } catch (const IOException &error) {
        logFileError(error.what(), path.toUtf8(), nullptr);
        return false;
    }
    const double seconds = static_cast<double>(timer.elapsed()) / 1000;
    const std::string time = FrameNumberFormatter(true, false, seconds).toString(2, seconds);
    logPrintf(Logger::Message, "Mp3 encoding completed after %.2f seconds (%s).", seconds, time.c_str());
    flushLog();
    return true;
}
