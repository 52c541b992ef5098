#pragma once

#include "audio/PlayerSource.h"
#include "audio/SineSynthesizer.h"
#include "devices/AudioStreamFormat.h"
#include "notes/TonePlayer.h"

#include <atomic>

class PlayerBase;
class QMutex;

/// Makes tones audible as sine waves on an output player. The player's lock guards the sound; the GUI thread
/// holds it for the change of a tone list only.
class WavePlayerAdapter : public PlayerSource, public TonePlayer
{
public:
    /// While true, a tone that changes its frequency glides there. Set while a slider is dragged; cleared with
    /// every new adapter.
    static std::atomic<bool> glideRetuning;

    /// Becomes the player's source. Neither player nor lock are owned; the player outlives the adapter.
    WavePlayerAdapter(PlayerBase *player, QMutex *lock, int sampleRate);
    ~WavePlayerAdapter() override;

    /// A change ends the sound; the next tone opens a stream in the new format.
    void configure(int sampleRate, int latencyMs, int channels);
    /// Linear gain.
    void setVolume(float volume);

    bool readFrames(float *buffer, int sampleCount) override;
    WaveFormat *getFormat() override { return &m_format; }
    int getLatencyMs() override { return m_latencyMs; }
    int getFramesPerBuffer() override { return 0; }

    void setTones(const ToneGroup &group) override;
    void stopAllTones(bool now) override;
    void retriggerTone(const Tone &tone) override;

private:
    void startPlayer();

    WaveFormat m_format;
    int m_latencyMs = 0;
    SineSynthesizer m_synthesizer;
    PlayerBase *m_player;
    QMutex *m_lock;
    float m_volume = 1.0f;
};
