// Feeds the program's own parsers with damaged input. Started by tests/fuzz/run.
// The first byte of an input chooses the parser, the rest is what it reads.

#include "audio/WaveViewModelDataSource.h"
#include "blocks/WaveformEnvelope.h"
#include "media/FileConverterCache.h"
#include "media/SoundFileComment.h"
#include "schemas/Profile.h"
#include "soundfile/FileFormatData.h"
#include "xml/Exceptions.h"

#include <QBuffer>
#include <QFile>
#include <QTemporaryDir>

#include <algorithm>
#include <cstdlib>

namespace
{
/// Silence of the length that the peak file belongs to.
struct Silence : WaveViewModelDataSource {
    int getNumFrames() const override { return 1024; }
    void readFrames(float *output, int, int frameCount, bool, bool) override { std::fill_n(output, frameCount, 0.0f); }
};

// Taken by value, because the buffer writes into these bytes.
void readComment(QByteArray bytes)
{
    QBuffer buffer(&bytes);
    buffer.open(QIODevice::ReadWrite);
    SoundFileComment::readWav(buffer);
    const QByteArray before = bytes;
    const bool written = SoundFileComment::writeWav(buffer, "comment");
    // A successful write must read back as the same text, and a refused one must leave the bytes
    // untouched. Aborting makes the fuzzer keep the input.
    if (written ? SoundFileComment::readWav(buffer) != "comment" : bytes != before) {
        std::abort();
    }
}

void readSettings(const QByteArray &bytes)
{
    Profile profile;
    FileFormatData part;
    profile.registerPart(part);
    // The length goes along because the input may contain zero bytes.
    profile.loadFromString(bytes.constData(), nullptr, static_cast<std::size_t>(bytes.size()));
    profile.applyToParts(true);
}

void readCacheIndex(const QByteArray &bytes)
{
    FileConverterCache cache;
    cache.loadFromString(bytes.constData(), nullptr, static_cast<std::size_t>(bytes.size()));
    cache.trim(true);
}

void readPeakFile(const QByteArray &bytes)
{
    // One path serves the whole run; opening for writing truncates what the last input left.
    static const QTemporaryDir folder;
    static const QString path = folder.filePath("peaks");
    QFile file(path);
    file.open(QIODevice::WriteOnly);
    file.write(bytes);
    // Flushes the bytes before the envelope opens the file by its path.
    file.close();
    Silence sound;
    WaveformEnvelope envelope(&sound);
    if (envelope.readFile(path.toStdString())) {
        float peak = 0;
        envelope.getBlockPeak({0, 1024}, peak);
    }
}
} // namespace

extern "C" int LLVMFuzzerTestOneInput(const unsigned char *data, std::size_t size)
{
    // Without a first byte there is no parser to choose, and size - 1 would wrap around.
    if (size == 0) {
        return 0;
    }
    const QByteArray bytes(reinterpret_cast<const char *>(data + 1), static_cast<int>(size - 1));
    // The lambda adapts readComment, whose by-value parameter does not fit the pointer type.
    void (*const parsers[])(const QByteArray &) = {[](const QByteArray &input) { readComment(input); }, readSettings,
                                                   readCacheIndex, readPeakFile};
    try {
        // The divisor must equal the table's length; a first byte of 6 picks entry 2, the cache
        // index.
        parsers[data[0] % 4](bytes);
    } catch (const NMException &) {
        // The way to refuse a text.
    }
    return 0;
}
