#pragma once

#include "audio/PlayerSource.h"
#include "devices/AudioStreamFormat.h"

#include <QMutex>

typedef struct _fluid_hashtable_t fluid_settings_t;
typedef struct _fluid_synth_t fluid_synth_t;

/// Lets the audio thread render the synthesizer's sound.
class FluidSynthPortAudioDriver : public PlayerSource
{
public:
    explicit FluidSynthPortAudioDriver(int latencyMs)
        : m_latencyMs(latencyMs)
    {
    }

    /// Also the lock of the player that pulls this source.
    QMutex &lock() { return m_lock; }
    /// Not owned; null silences the driver.
    void setSynth(fluid_synth_t *synth);
    /// Takes sample rate and buffer size from the synthesizer's settings.
    void configure(fluid_settings_t *settings);

    bool readFrames(float *buffer, int sampleCount) override { return render(buffer, sampleCount, sampleCount / 2); }
    bool render(float *buffer, int sampleCount, int frameCount) override;
    WaveFormat *getFormat() override { return &m_format; }
    int getLatencyMs() override { return m_latencyMs; }
    int getFramesPerBuffer() override { return m_framesPerBuffer; }

private:
    WaveFormat m_format;
    int m_latencyMs;
    int m_framesPerBuffer = 0;
    QMutex m_lock;
    fluid_synth_t *m_synth = nullptr;
};
