/*
 * Feeds float samples to LAME and writes the encoded bytes to a file. The constructor prepares the
 * encoder, write takes one block after another, and finish flushes the rest and then replaces the
 * first frame. Each encoder call fills m_output, which append writes out. The first failure sets
 * m_failed, after which write and finish refuse to go on.
 */
#include "soundfile/Mp3FileWriter.h"

#include "foundation/Logger.h"
#include "xml/Exceptions.h"

#include <lame/lame.h>

namespace
{
/// What a flush, or the smallest block, may need.
constexpr std::size_t kMinimumOutput = 7200;

struct Preset {
    int value;
    int bitRate; ///< which it reaches with most music, in kbit/s
};

/// By the option mp3PresetMode.
constexpr Preset kPresets[] = {{0, 128}, {MEDIUM_FAST, 160}, {STANDARD_FAST, 192}, {EXTREME_FAST, 256}, {INSANE, 320}};

/// The next one that the format has.
int allowedBitRate(int bitRate)
{
    // 100 gives 112; anything above 256 falls through to 320.
    for (const int allowed : {32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256})
        if (allowed >= bitRate)
            return allowed;
    return 320;
}
} // namespace

void Mp3FileWriter::Closer::operator()(lame_global_struct *encoder) const
{
    lame_close(encoder);
}

Mp3FileWriter::Mp3FileWriter(const QString &path, int preset, int sampleRate, int channels, int leastBitRate)
    : m_encoder(lame_init())
    , m_channels(channels)
    , m_output(kMinimumOutput)
    , m_file(path)
{
    // Without a buffer, a full disk shows in the result of the write itself.
    if (!m_file.open(QIODevice::WriteOnly | QIODevice::Unbuffered))
        throw IOException("Can't create MP3 file.");
    lame_global_struct *encoder = m_encoder.get();
    if (encoder) {
        lame_set_in_samplerate(encoder, sampleRate);
        lame_set_num_channels(encoder, channels);
        const Preset chosen = kPresets[preset > 0 && preset < int(std::size(kPresets)) ? preset : 0];
        // A lowest bit rate takes the place of the preset but never goes below its rate: preset 2
        // with at least 100 gives 192, with at least 200 it gives 224.
        if (leastBitRate > 0)
            lame_set_brate(encoder, allowedBitRate(std::max(leastBitRate, chosen.bitRate)));
        else if (chosen.value != 0)
            lame_set_preset(encoder, chosen.value);
        lame_set_bWriteVbrTag(encoder, 1);
    }
    // This does not throw: the caller learns of it from write or finish, which return before they
    // touch the encoder.
    if (!encoder || lame_init_params(encoder) < 0) {
        logError("The MP3 encoder refuses the format of the sound.");
        m_failed = true;
    }
}

bool Mp3FileWriter::append(int byteCount)
{
    // A count of 0 is normal, as the encoder holds samples back until a frame is full.
    if (byteCount < 0 || m_file.write(reinterpret_cast<const char *>(m_output.data()), byteCount) != byteCount) {
        logFileError("Could not write the MP3 file:", m_file.fileName().toUtf8(),
                     byteCount < 0 ? "encoder error" : m_file.errorString().toUtf8().constData());
        m_failed = true;
    }
    return !m_failed;
}

bool Mp3FileWriter::write(const float *samples, int frameCount)
{
    if (m_failed)
        return false;
    // At low bit rates the encoder makes the sound quieter, which would add up with each save.
    const float scale = lame_get_scale(m_encoder.get());
    // A copy, so that the caller's samples stay as they are. Dividing here cancels the factor that
    // the encoder applies.
    std::vector<float> scaled(samples, samples + std::ptrdiff_t(frameCount) * m_channels);
    for (float &sample : scaled)
        sample /= scale;
    samples = scaled.data();
    // The encoder's own bound for the worst case.
    m_output.resize(static_cast<std::size_t>(frameCount) * 5 / 4 + kMinimumOutput);
    // 1152 frames give 1440 + 7200 = 8640 bytes.
    const int size = static_cast<int>(m_output.size());
    return append(
        m_channels == 2
            ? lame_encode_buffer_interleaved_ieee_float(m_encoder.get(), samples, frameCount, m_output.data(), size)
            : lame_encode_buffer_ieee_float(m_encoder.get(), samples, samples, frameCount, m_output.data(), size));
}

bool Mp3FileWriter::finish()
{
    if (m_failed)
        return false;
    m_output.resize(std::max(m_output.size(), kMinimumOutput));
    if (!append(lame_encode_flush(m_encoder.get(), m_output.data(), static_cast<int>(m_output.size()))))
        return false;
    // The first frame tells players the length; it is known only now.
    std::size_t size = lame_get_lametag_frame(m_encoder.get(), m_output.data(), m_output.size());
    // When the buffer is too small the encoder writes nothing and returns the size it needs, so a
    // second call fetches the frame.
    if (size > m_output.size()) {
        m_output.resize(size);
        size = lame_get_lametag_frame(m_encoder.get(), m_output.data(), size);
    }
    // The encoder put a placeholder of the same size at the start, so this overwrites no sound.
    if (!m_file.seek(0) || !append(static_cast<int>(size)))
        return false;
    m_file.close();
    return true;
}

QString Mp3FileWriter::encoderVersion()
{
    return QString::fromLatin1(get_lame_short_version());
}
