/*
 * Reads and writes sound files through libsndfile, on descriptors that it opens itself. Opening by
 * path or from another SoundFile leads through openDescriptor, which accepts regular files only
 * and, for reading, looks for sound that the header does not mention. The write functions report
 * to written, which keeps m_writeFrame and info.frames current, and truncate adjusts both. copyTo
 * moves frames in a sample type that suits both files, and removeRanges uses it to close gaps
 * within one file. Space added by reserve stays behind the sound until truncate or updateHeader
 * cuts it off.
 */
#include "soundfile/SoundFile.h"

#include <QFile>
#include <QtEndian>

#include <algorithm>
#include <cmath>
#include <cstring>
#include <limits>
#include <utility>

#include <fcntl.h>
#include <sys/file.h>
#include <sys/stat.h>
#include <unistd.h>

namespace
{
// Limits the memory that long copies and conversions need.
constexpr int kPieceFrames = 65536;

// The order matters: copyTo takes the greater of two types as the one that can hold both.
enum class SampleType { Short, Int, Float };

/// How a sound file stores its samples.
struct Subtype {
    int code;
    SampleType type; ///< holds them without loss
    int linear;      ///< the subtype of linear samples that take them
    int bytes;       ///< of a sample; 0 when they are stored in blocks
};

// Where bytes is 0 the size of a frame is unknown, so bytesPerFrame returns 0 and
// includeUnnamedSound leaves such files alone.
constexpr Subtype kSubtypes[] = {
    {SF_FORMAT_PCM_S8, SampleType::Short, SF_FORMAT_PCM_16, 1},
    {SF_FORMAT_PCM_U8, SampleType::Short, SF_FORMAT_PCM_16, 1},
    {SF_FORMAT_ULAW, SampleType::Short, SF_FORMAT_PCM_16, 1},
    {SF_FORMAT_ALAW, SampleType::Short, SF_FORMAT_PCM_16, 1},
    {SF_FORMAT_PCM_16, SampleType::Short, SF_FORMAT_PCM_16, 2},
    {SF_FORMAT_PCM_24, SampleType::Int, SF_FORMAT_PCM_24, 3},
    {SF_FORMAT_PCM_32, SampleType::Int, SF_FORMAT_PCM_32, 4},
    {SF_FORMAT_FLOAT, SampleType::Float, SF_FORMAT_FLOAT, 4},
    {SF_FORMAT_DOUBLE, SampleType::Float, SF_FORMAT_FLOAT, 8},
    {SF_FORMAT_ALAC_20, SampleType::Int, SF_FORMAT_PCM_24, 0},
    {SF_FORMAT_ALAC_24, SampleType::Int, SF_FORMAT_PCM_24, 0},
    {SF_FORMAT_ALAC_32, SampleType::Int, SF_FORMAT_PCM_32, 0},
    {SF_FORMAT_VORBIS, SampleType::Float, SF_FORMAT_PCM_16, 0},
    {SF_FORMAT_OPUS, SampleType::Float, SF_FORMAT_PCM_16, 0},
};

Subtype subtypeOf(int format)
{
    for (const Subtype &subtype : kSubtypes)
        if (subtype.code == (format & SF_FORMAT_SUBMASK))
            return subtype;
    // Subtypes that are not in the table are handled as 16-bit samples stored in blocks.
    return {0, SampleType::Short, SF_FORMAT_PCM_16, 0};
}

/// The sample that reading gives back as this value, or the nearest one.
template <int Bits>
int toInteger(float value)
{
    // For 16 bits the scale is 32768: 0.5 gives 16384, -1.0 gives -32768, and 1.0 is clipped to
    // 32767.
    constexpr double kScale = double(1LL << (Bits - 1));
    const double scaled = static_cast<double>(value) * kScale;
    // Written as a negation so that NaN, for which every comparison is false, ends up here too and
    // becomes 0.
    if (!(scaled > -kScale))
        return std::isnan(scaled) ? 0 : static_cast<int>(-kScale);
    return scaled >= kScale - 1 ? static_cast<int>(kScale - 1) : static_cast<int>(std::lrint(scaled));
}

/// Formats that hold the sound in one piece, with nothing but chunks behind it.
bool hasSoundInOnePiece(int format)
{
    const int type = format & SF_FORMAT_TYPEMASK;
    return type == SF_FORMAT_WAV || type == SF_FORMAT_WAVEX || type == SF_FORMAT_RF64 || type == SF_FORMAT_AU ||
           type == SF_FORMAT_AIFF || type == SF_FORMAT_CAF;
}

/// Whether a chunk begins there, also one that was cut off, or tags without a chunk.
bool isChunk(const char *bytes, qint64 rest)
{
    constexpr qint64 kCutChunk = 16 << 20;
    if (std::memcmp(bytes, "ID3", 3) == 0 || std::memcmp(bytes, "APETAGEX", 8) == 0)
        return true;
    // A size field of 10 00 00 00 is 16 in one order and 268435456 in the other; the smaller is
    // taken. It may exceed the rest of the file up to 16 MiB, which lets a chunk that was cut off
    // still count.
    const quint32 size = std::min(qFromLittleEndian<quint32>(bytes + 4), // either order: WAV or AIFF
                                  qFromBigEndian<quint32>(bytes + 4));
    return size <= std::max(rest, kCutChunk) &&
           std::all_of(bytes, bytes + 4, [](char letter) { return letter >= ' ' && letter <= '~'; });
}

/// Whether there is more than padding, chunks and a few stray bytes. The silence at the end of a sound counts as
/// padding.
bool hasSoundFrom(int descriptor, qint64 position, qint64 size, int frameSize)
{
    constexpr qint64 kStrayBytes = 1024;
    QByteArray bytes(kPieceFrames, '\0');
    // Zeros are skipped and the file is read again from the first other byte, so the test for a
    // chunk starts exactly there. A piece of nothing but zeros is passed over whole.
    while (size - position >= kStrayBytes) {
        const ssize_t count = pread(descriptor, bytes.data(), static_cast<std::size_t>(bytes.size()), position);
        if (count < kStrayBytes)
            return false;
        const auto end = bytes.cbegin() + count;
        const auto zeros = std::find_if(bytes.cbegin(), end, [](char value) { return value != 0; }) - bytes.cbegin();
        if (zeros == 0) {
            // Part of a frame and a byte that makes the length even may come first.
            int offset = 0;
            while (offset <= frameSize && !isChunk(bytes.constData() + offset, size - position))
                ++offset;
            // True only when no chunk begins at any offset from 0 to frameSize; for frames of 4
            // bytes that is five places.
            return offset > frameSize;
        }
        position += zeros;
    }
    return false;
}
} // namespace

SoundFile &SoundFile::operator=(SoundFile &&other) noexcept
{
    // Moving an object to itself would otherwise close its own handle. The other object is left
    // without a handle, so only one of the two can close it.
    if (this != &other) {
        close();
        info = other.info;
        m_handle = std::exchange(other.m_handle, nullptr);
        m_descriptor = std::exchange(other.m_descriptor, -1);
        m_writeFrame = other.m_writeFrame;
        m_reservedFrames = other.m_reservedFrames;
    }
    return *this;
}

bool SoundFile::open(const QString &path, Mode mode)
{
    closeBeforeOpen();
    int flags = O_CLOEXEC | O_NONBLOCK; // a pipe must not block the program
    // Only Mode::Write empties an existing file; ReadWrite keeps the content and creates the file
    // when it is missing.
    if (mode == Mode::Read)
        flags |= O_RDONLY;
    else
        flags |= O_CREAT | (mode == Mode::Write ? O_WRONLY | O_TRUNC : O_RDWR);
    return openDescriptor(::open(QFile::encodeName(path).constData(), flags, 0666), mode);
}

bool SoundFile::openSame(const SoundFile &other)
{
    closeBeforeOpen();
    if (other.m_descriptor < 0)
        return false;
    // Opening the link gives a reader with a position of its own, which a duplicated descriptor
    // would share. It also works when the file has lost its name.
    const QByteArray link = "/proc/self/fd/" + QByteArray::number(other.m_descriptor);
    info = {};
    return openDescriptor(::open(link.constData(), O_RDONLY | O_CLOEXEC), Mode::Read);
}

bool SoundFile::openDescriptor(int descriptor, Mode mode)
{
    if (descriptor < 0) {
        // Has to come before any other system call, which could change errno.
        m_openError = qt_error_string(errno).toUtf8();
        return false;
    }
    struct stat status = {};
    if (fstat(descriptor, &status) != 0 || !S_ISREG(status.st_mode)) {
        ::close(descriptor);
        m_openError = "Not a regular file.";
        return false;
    }
    // SF_TRUE hands the descriptor over to the handle, so close calls only sf_close and forgets
    // the number.
    m_handle = sf_open_fd(descriptor, static_cast<int>(mode), &info, SF_TRUE);
    if (!m_handle) {
        m_openError = sf_strerror(nullptr);
        return false;
    }
    m_descriptor = descriptor;
    m_writeFrame = 0;
    m_reservedFrames = 0;
    if (mode == Mode::Read)
        includeUnnamedSound();
    return true;
}

// Extends the sound when the file holds more than its header says, by reading it through a second
// handle as raw samples. On any doubt or failure the first handle stays in use.
void SoundFile::includeUnnamedSound()
{
    const int frameSize = bytesPerFrame();
    struct stat status = {};
    if (frameSize == 0 || !hasSoundInOnePiece(info.format) || !seekRead(0) || fstat(m_descriptor, &status) != 0)
        return;
    // After seekRead(0) the descriptor stands at the first sample, which gives the size of
    // everything before the sound.
    sf_count_t start = lseek(m_descriptor, 0, SEEK_CUR);
    const sf_count_t present = (status.st_size - start) / frameSize;
    // Most formats have no room for lengths from 4 GiB on, which then start again at 0.
    const sf_count_t lost = ((present - info.frames) * frameSize) >> 32 << 32;
    // Only whole multiples of 4 GiB count as lost, so small chunks behind the sound are not taken
    // for it. With 4 bytes a frame, 5 GiB of sound and a header that says 1 GiB, 268435456 frames
    // grow by 1073741824 to 1342177280. The result never exceeds what the file holds.
    sf_count_t frames = std::min(info.frames + (lost + frameSize - 1) / frameSize, present);
    if (hasSoundFrom(m_descriptor, start + frames * frameSize, status.st_size, frameSize))
        frames = present;
    if (frames <= info.frames)
        return;
    // Without its header the file can be read up to the end.
    const bool isBigEndian = sf_command(m_handle, SFC_RAW_DATA_NEEDS_ENDSWAP, nullptr, 0) == SF_TRUE;
    SF_INFO raw = info;
    // Rate and channels come from the copy of info. The member info keeps its format, so callers
    // still see the real file type.
    raw.format = SF_FORMAT_RAW | (info.format & SF_FORMAT_SUBMASK) | (isBigEndian ? SF_ENDIAN_BIG : SF_ENDIAN_LITTLE);
    // Closing the first handle closes its descriptor too, so the raw handle needs one that
    // outlives it.
    const int descriptor = fcntl(m_descriptor, F_DUPFD_CLOEXEC, 0);
    lseek(descriptor, 0, SEEK_SET);
    SNDFILE *handle = sf_open_fd(descriptor, SFM_READ, &raw, SF_TRUE);
    if (!handle) {
        seekRead(0); // both share the position
        return;
    }
    sf_command(handle, SFC_SET_RAW_START_OFFSET, &start, sizeof(start));
    // Done only now that the raw handle exists, so a failure above leaves a usable file.
    sf_close(m_handle);
    m_handle = handle;
    m_descriptor = descriptor;
    // The raw handle does not know about chunks behind the sound, so readers have to stop at
    // info.frames.
    info.frames = frames;
    seekRead(0);
}

bool SoundFile::openVirtual(SF_VIRTUAL_IO &callbacks, Mode mode, void *userData)
{
    // No descriptor belongs to a virtual file, so lock, share, isAtPath and openSame fail for it.
    closeBeforeOpen();
    m_handle = sf_open_virtual(&callbacks, static_cast<int>(mode), &info, userData);
    if (!m_handle)
        m_openError = sf_strerror(nullptr);
    m_writeFrame = 0;
    return isOpen();
}

void SoundFile::close()
{
    // Can be called repeatedly. The info stays, so the format can still be read afterwards;
    // closeAndClear drops it as well.
    if (m_handle) {
        sf_close(m_handle);
        m_handle = nullptr;
        m_descriptor = -1;
    }
}

void SoundFile::closeAndClear()
{
    close();
    info = {};
}

void SoundFile::closeBeforeOpen()
{
    // Clears info only when a file was open. On a closed object, info that the caller has filled
    // in for a new file must survive until libsndfile reads it.
    if (isOpen())
        closeAndClear();
}

int SoundFile::readf_short(short *buffer, int frames)
{
    return m_handle ? static_cast<int>(sf_readf_short(m_handle, buffer, frames)) : 0;
}

int SoundFile::readf_int(int *buffer, int frames)
{
    return m_handle ? static_cast<int>(sf_readf_int(m_handle, buffer, frames)) : 0;
}

int SoundFile::readf_float(float *buffer, int frames)
{
    return m_handle ? static_cast<int>(sf_readf_float(m_handle, buffer, frames)) : 0;
}

int SoundFile::written(sf_count_t frames)
{
    // An error counts as nothing written. The length grows only past the old end: in a file of 150
    // frames, 30 frames written at 100 leave 150, while 80 make it 180.
    const int count = static_cast<int>(std::max<sf_count_t>(frames, 0));
    m_writeFrame += count;
    info.frames = std::max<sf_count_t>(info.frames, m_writeFrame);
    return count;
}

int SoundFile::writef_short(const short *buffer, int frames)
{
    return m_handle ? written(sf_writef_short(m_handle, buffer, frames)) : 0;
}

int SoundFile::writef_int(const int *buffer, int frames)
{
    return m_handle ? written(sf_writef_int(m_handle, buffer, frames)) : 0;
}

int SoundFile::writef_float(const float *buffer, int frames)
{
    if (!m_handle)
        return 0;
    // Files with floating-point samples take the values directly. For the others they are
    // converted here, piece by piece, with toInteger, which rounds and clips.
    const SampleType type = subtypeOf(info.format).type;
    if (type == SampleType::Float)
        return written(sf_writef_float(m_handle, buffer, frames));
    const bool is24Bit = (info.format & SF_FORMAT_SUBMASK) == SF_FORMAT_PCM_24;
    const auto samplesOf = [this](int count) { return static_cast<std::size_t>(count) * std::size_t(info.channels); };
    std::vector<short> shorts;
    std::vector<int> integers;
    int done = 0;
    // Only lets the loop start; later a piece of which nothing was written ends it, and the result
    // counts the frames before.
    int moved = 1;
    while (done < frames && moved > 0) {
        const int count = std::min(frames - done, kPieceFrames);
        const float *source = buffer + samplesOf(done);
        const float *end = source + samplesOf(count);
        if (type == SampleType::Short) {
            shorts.resize(samplesOf(count));
            std::transform(source, end, shorts.begin(),
                           [](float value) { return static_cast<short>(toInteger<16>(value)); });
            moved = writef_short(shorts.data(), count);
        } else {
            integers.resize(samplesOf(count));
            std::transform(source, end, integers.begin(), [is24Bit](float value) {
                // libsndfile expects 24-bit samples in the upper three bytes of an int: 0.5
                // becomes 4194304 and then 1073741824.
                return is24Bit ? toInteger<24>(value) * 256 : toInteger<32>(value);
            });
            moved = writef_int(integers.data(), count);
        }
        done += moved;
    }
    return done;
}

bool SoundFile::seekWrite(int frame)
{
    // SFM_WRITE moves the write position alone, so reading from the same handle goes on where it
    // was.
    if (!m_handle || sf_seek(m_handle, frame, SEEK_SET | SFM_WRITE) != frame)
        return false;
    m_writeFrame = frame;
    return true;
}

template <typename T>
int SoundFile::copyAs(SoundFile &target, int frames, int (SoundFile::*read)(T *, int),
                      int (SoundFile::*write)(const T *, int))
{
    std::vector<T> buffer(static_cast<std::size_t>(std::min(frames, kPieceFrames)) * std::size_t(info.channels));
    int done = 0;
    while (done < frames) {
        const int count = (this->*read)(buffer.data(), std::min(frames - done, kPieceFrames));
        if (count <= 0)
            break;
        // Distinguishes a failed write, -1, from a source that ends early, which returns the
        // smaller count of frames copied.
        if ((target.*write)(buffer.data(), count) != count)
            return -1;
        done += count;
    }
    return done;
}

int SoundFile::copyTo(SoundFile &target, int frames)
{
    if (!isOpen() || !target.isOpen() || info.channels != target.info.channels || frames <= 0)
        return 0;
    // From 16 to 24 bits this gives Int, and as soon as one side is Float the copy goes through
    // float.
    const SampleType type = std::max(subtypeOf(info.format).type, subtypeOf(target.info.format).type);
    if (type == SampleType::Short)
        return copyAs<short>(target, frames, &SoundFile::readf_short, &SoundFile::writef_short);
    if (type == SampleType::Int)
        return copyAs<int>(target, frames, &SoundFile::readf_int, &SoundFile::writef_int);
    return copyAs<float>(target, frames, &SoundFile::readf_float, &SoundFile::writef_float);
}

bool SoundFile::isWavFamily(int format)
{
    constexpr int kWavFamilyBit = 0x10000; // of the major format codes
    return (format & kWavFamilyBit) || (format & SF_FORMAT_TYPEMASK) == SF_FORMAT_RF64;
}

bool SoundFile::getBitDepth(int &bits, bool &isFloat) const
{
    const Subtype subtype = subtypeOf(info.format);
    // Samples of one byte or in blocks are not reported, and bits then keeps the caller's value.
    // Double samples are reported as 32 bits, the most this returns.
    const bool isKnown = isWavFamily(info.format) && subtype.bytes >= 2;
    isFloat = isKnown && subtype.type == SampleType::Float;
    if (isKnown)
        bits = std::min(8 * subtype.bytes, 32);
    return isKnown;
}

bool SoundFile::truncate(int frames)
{
    sf_count_t length = frames;
    if (!m_handle || sf_command(m_handle, SFC_FILE_TRUNCATE, &length, sizeof(length)) != 0)
        return false;
    // The write position must not stay behind the new end. Any reserved space is gone with the
    // cut.
    info.frames = frames;
    m_writeFrame = std::min(m_writeFrame, frames);
    m_reservedFrames = 0;
    return true;
}

bool SoundFile::copyWithin(int from, int to, int count)
{
    // Works with a single handle because it has separate positions for reading and writing.
    return count == 0 || (seekRead(from) && seekWrite(to) && copyTo(*this, count) == count);
}

// Closes the gaps by moving the kept parts forward, then shortens the file. The gaps must be
// sorted, separate and not empty. Returns the old length on success. After a failed move it
// returns the first frame that was not moved, and the file keeps its length.
int SoundFile::removeRanges(const std::vector<FrameRange> &gaps)
{
    const int length = static_cast<int>(info.frames);
    if (gaps.empty())
        return length;
    int target = gaps.front().start;
    for (std::size_t i = 0; i < gaps.size(); ++i) {
        const int keptEnd = i + 1 < gaps.size() ? gaps[i + 1].start : length;
        // With 100 frames and gaps 10 to 20 and 50 to 60, frames 20 to 50 move to 10 in three
        // steps of 10, then 60 to 100 move to 40 in two steps of 20, and the file is cut at 80.
        for (int source = gaps[i].end; source < keptEnd;) {
            // Never over frames that are still to be moved: a write that fails may leave anything behind.
            const int count = std::min(keptEnd - source, source - target);
            if (!copyWithin(source, target, count))
                return source;
            source += count;
            target += count;
        }
    }
    truncate(target);
    return length;
}

void SoundFile::updateHeader()
{
    // Reserved space would otherwise count as part of the sound.
    if (m_reservedFrames > 0)
        truncate(static_cast<int>(info.frames));
    if (m_handle)
        sf_command(m_handle, SFC_UPDATE_HEADER_NOW, nullptr, 0);
}

void SoundFile::reserve(int frameCount)
{
    // Both numbers are total lengths from the start of the file, not amounts to add.
    if (frameCount <= m_reservedFrames)
        return;
    const int present = static_cast<int>(info.frames);
    // Half a second more than asked for, so that not every block makes the file grow: at 48000 Hz,
    // 10000 becomes 34000. The limit keeps the sum within an int.
    const int grown = frameCount + std::min(info.samplerate / 2, std::numeric_limits<int>::max() - frameCount);
    // Cuts off an earlier reserve first, so that the end of the file is the end of the sound when
    // the new size is worked out.
    if (!truncate(present))
        return;
    // The new part is a hole: it takes no space until it is written.
    const off_t size = lseek(m_descriptor, 0, SEEK_END) + off_t(grown - present) * bytesPerFrame();
    if (ftruncate(m_descriptor, size) == 0)
        m_reservedFrames = grown;
    sf_command(m_handle, SFC_UPDATE_HEADER_NOW, nullptr, 0);
}

int SoundFile::linearSubtype(int format)
{
    return subtypeOf(format).linear;
}

int SoundFile::bytesPerFrame() const
{
    return subtypeOf(info.format).bytes * info.channels;
}

bool SoundFile::lock()
{
    // Does not wait: returns false at once when another open descriptor holds a lock, even one in
    // this process.
    return m_descriptor >= 0 && flock(m_descriptor, LOCK_EX | LOCK_NB) == 0;
}

bool SoundFile::share()
{
    return m_descriptor >= 0 && flock(m_descriptor, LOCK_SH | LOCK_NB) == 0;
}

bool SoundFile::isInUse(const QString &path)
{
    const int descriptor = ::open(QFile::encodeName(path).constData(), O_RDONLY | O_CLOEXEC);
    if (descriptor < 0)
        return false;
    // An exclusive lock also fails against a shared one, so files held by share count as in use.
    // If the lock succeeds, closing the descriptor releases it again.
    const bool locked = flock(descriptor, LOCK_EX | LOCK_NB) != 0;
    ::close(descriptor);
    return locked;
}

QByteArray SoundFile::excerpts()
{
    constexpr int kCount = 16;
    constexpr int kFrames = 256;
    QByteArray bytes;
    std::vector<float> samples(static_cast<std::size_t>(kFrames) * static_cast<std::size_t>(info.channels));
    // Start of the last piece. With 15256 frames it is 15000, so the 16 pieces start at 0, 1000
    // and so on up to 15000; a sound shorter than one piece is read from 0 each time.
    const sf_count_t last = std::max<sf_count_t>(info.frames - kFrames, 0);
    for (int i = 0; i < kCount && isOpen() && seekRead(static_cast<int>(last * i / (kCount - 1))); ++i) {
        const int frames = readf_float(samples.data(), kFrames);
        bytes.append(reinterpret_cast<const char *>(samples.data()),
                     std::max(frames, 0) * info.channels * static_cast<int>(sizeof(float)));
    }
    return bytes;
}

bool SoundFile::isAtPath(const QString &path) const
{
    // Compares device and inode, so the result is false once another file has taken the name,
    // though this one can still be read.
    struct stat opened = {};
    struct stat named = {};
    return m_descriptor >= 0 && fstat(m_descriptor, &opened) == 0 &&
           stat(QFile::encodeName(path).constData(), &named) == 0 && opened.st_dev == named.st_dev &&
           opened.st_ino == named.st_ino;
}

QByteArray SoundFile::logText() const
{
    QByteArray text(16384, '\0');
    if (m_handle)
        sf_command(m_handle, SFC_GET_LOG_INFO, text.data(), text.size());
    // Converting from a plain pointer ends the text at its first zero byte, which drops the unused
    // rest of the buffer.
    return text.constData();
}
