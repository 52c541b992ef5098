#pragma once

#include "livetones/GeneratorPlayerThread.h"
#include "livetones/LivePlayer.h"

/// Plays the sound of the tone-generator settings over and over. Changed settings are heard at once.
class SoundGeneratorPlayer final : public LivePlayer
{
public:
    /// Longer sounds are refused: several repetitions are in memory.
    static constexpr int kLongestSeconds = 600;

    /// The settings are the engine's live ones; they outlive the player.
    SoundGeneratorPlayer(DeviceOptionsManager &deviceOptions, const Options::ToneGeneratorOptions &settings);
    ~SoundGeneratorPlayer() override { closeOutput(); }

    void setSourceSignal(double, double, double) override {}
    void applySettings() override;
    void setFormants(const std::vector<ResonanceFilter> &) override { applySettings(); }
    void refreshSettings() override { applySettings(); }
    bool usesToneGenerator() const override { return true; }
    void startPlayback(int latencyMs, int fadeMs, const std::vector<ResonanceFilter> &filters, float volume) override;
    void stopPlayback() override;

private:
    bool isTooLong() const { return !(m_settings.duration <= kLongestSeconds); }
    void beginSound() override { m_loop.clear(); }
    void renderSound(float *buffer, int count) override;
    void endSound() override;

    const Options::ToneGeneratorOptions &m_settings;
    SoundLoop m_loop;
    GeneratorPlayerThread m_thread;
};
