#pragma once

#include "ranges/FrameRange.h"

#include <QByteArray>
#include <QString>

#include <sndfile.h>

#include <utility>
#include <vector>

/// One libsndfile handle and its format record; the handle closes with the object.
///
/// Before opening for reading the format code is 0; before opening for writing rate, channels and format are set.
/// Not locked: the owner serialises access.
class SoundFile
{
public:
    enum class Mode { Read = SFM_READ, Write = SFM_WRITE, ReadWrite = SFM_RDWR };

    SoundFile() = default;
    ~SoundFile() { close(); }
    SoundFile(const SoundFile &) = delete;
    SoundFile &operator=(const SoundFile &) = delete;
    SoundFile(SoundFile &&other) noexcept { *this = std::move(other); }
    SoundFile &operator=(SoundFile &&other) noexcept;

    /// Closes an open handle first. The name is taken as it is, whatever characters it holds.
    bool open(const QString &path, Mode mode);
    /// Opens the very file of another handle for reading, also when its name now belongs to another file.
    bool openSame(const SoundFile &other);
    /// Through callbacks, for sound in memory.
    bool openVirtual(SF_VIRTUAL_IO &callbacks, Mode mode, void *userData);
    void close();
    void closeAndClear();
    bool isOpen() const { return m_handle != nullptr; }
    SNDFILE *handle() const { return m_handle; }

    /// Reads and writes answer the frames that were really moved. Floats are rounded and limited to the file's range,
    /// so that samples that were only read and written back stay exactly the same.
    int readf_short(short *buffer, int frames);
    int readf_int(int *buffer, int frames);
    int readf_float(float *buffer, int frames);
    int writef_short(const short *buffer, int frames);
    int writef_int(const int *buffer, int frames);
    int writef_float(const float *buffer, int frames);

    bool seekRead(int frame) { return m_handle && sf_seek(m_handle, frame, SEEK_SET | SFM_READ) == frame; }
    bool seekWrite(int frame);

    /// Copies frames from here to another file (or another place of this one) in the sample type that loses nothing.
    /// Both positions have been set. Answers the frames copied, which are fewer at the end of this
    /// file, or -1 when the target did not take them.
    int copyTo(SoundFile &target, int frames);

    /// Linear samples that take those of a format: 16 bits for what can't be written frame by frame.
    static int linearSubtype(int format);
    /// 0 for samples that are stored in blocks.
    int bytesPerFrame() const;
    /// WAV and its relatives, RF64 among them: WAV beyond 4 GiB.
    static bool isWavFamily(int format);
    /// 16, 24 or 32 bits of a linear WAV-like file; false for any other format.
    bool getBitDepth(int &bits, bool &isFloat) const;

    bool truncate(int frames);
    /// Squeezes ascending, disjoint gaps out. A file that becomes empty stays open. Answers the first frame, as counted
    /// before, that did not move because writing failed, or the old length. The frames from there on are unharmed.
    int removeRanges(const std::vector<FrameRange> &gaps);
    /// For moves towards the start the two stretches may overlap.
    bool copyWithin(int from, int to, int count);

    /// Writes the header for the present length, so that other readers see all frames.
    void updateHeader();
    /// To be called before a recording grows to that length. File and header are made a little longer at once, so that
    /// they always agree: when the program dies, the file can be read and ends in silence.
    void reserve(int frameCount);
    /// Until it is closed, no other program can lock this file. False when another one has.
    bool lock();
    /// The same, but others may share the file.
    bool share();
    /// Whether a program has locked the file or shares it.
    static bool isInUse(const QString &path);
    /// Some of the sound from all over the file, to tell later whether others have written over it. Shorter when it
    /// can't be read.
    QByteArray excerpts();
    /// Whether the name still belongs to the file that was opened.
    bool isAtPath(const QString &path) const;

    /// libsndfile's log of this handle, and its last error (of the last failed open when closed). For the log.
    QByteArray logText() const;
    QByteArray errorText() const { return m_handle ? QByteArray(sf_strerror(m_handle)) : m_openError; }

    SF_INFO info = {};

private:
    bool openDescriptor(int descriptor, Mode mode);
    /// Reads on where the header wrongly says that the sound ends.
    void includeUnnamedSound();
    /// Keeps the write position and the length in step with what was written.
    int written(sf_count_t frames);
    void closeBeforeOpen();
    template <typename T>
    int copyAs(SoundFile &target, int frames, int (SoundFile::*read)(T *, int),
               int (SoundFile::*write)(const T *, int));

    SNDFILE *m_handle = nullptr;
    int m_descriptor = -1; ///< belongs to the handle
    int m_writeFrame = 0;
    int m_reservedFrames = 0;
    QByteArray m_openError;
};
