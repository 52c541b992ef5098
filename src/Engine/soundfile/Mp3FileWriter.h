#pragma once

#include <QFile>
#include <QString>

#include <memory>
#include <vector>

struct lame_global_struct;

/// Encodes a sound into an MP3 file.
class Mp3FileWriter
{
public:
    /// The preset is the option mp3PresetMode: 1 medium to 4 insane, anything else the encoder's own default.
    /// The bit rate, in kbit/s, is the lowest one allowed; 0 leaves it to the preset.
    /// Throws IOException when the file cannot be created.
    Mp3FileWriter(const QString &path, int preset, int sampleRate, int channels, int leastBitRate);

    /// Interleaved samples. False: the encoder refused them or the disk is full, and the file is of no use.
    bool write(const float *samples, int frameCount);
    /// Completes the file; false when anything has failed since the start.
    bool finish();

    static QString encoderVersion();

private:
    struct Closer {
        void operator()(lame_global_struct *encoder) const;
    };

    /// Writes what the encoder delivered; a negative count is its error.
    bool append(int byteCount);

    std::unique_ptr<lame_global_struct, Closer> m_encoder;
    int m_channels;
    std::vector<unsigned char> m_output;
    QFile m_file;
    bool m_failed = false;
};
