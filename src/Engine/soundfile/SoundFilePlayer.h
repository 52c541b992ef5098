#pragma once

#include "audio/PlayerSource.h"
#include "devices/AudioStreamFormat.h"

#include <QMutex>
#include <QString>

#include <memory>
#include <vector>

class DeviceOptionsManager;
class PlayerBase;

/// Plays a sound file from start to end, as the speaker test does.
class SoundFilePlayer : public PlayerSource
{
public:
    explicit SoundFilePlayer(DeviceOptionsManager &options, const QString &path = {});
    ~SoundFilePlayer() override;

    bool open(const QString &path);
    /// Returns when the sound has ended.
    void play();
    /// Returns at once. The sound goes on until it ends, or with this object.
    void start();
    bool isPlaying() const;

    /// Audio output thread.
    bool readFrames(float *buffer, int sampleCount) override;
    WaveFormat *getFormat() override { return &m_format; }
    int getLatencyMs() override { return 250; }
    int getFramesPerBuffer() override { return 0; }

private:
    /// The whole sound: the audio thread reads no file.
    std::vector<float> m_samples;
    std::size_t m_position = 0;
    WaveFormat m_format;
    QMutex m_lock;
    std::unique_ptr<PlayerBase> m_player;
};
