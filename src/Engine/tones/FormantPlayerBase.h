#pragma once

#include "tones/FormantPathNode.h"

#include <vector>

class PlayerBase;

/// Plays the sound of the tone generator live. GUI thread only; the players hand the sound to the audio thread
/// themselves.
class FormantPlayerBase
{
public:
    FormantPlayerBase() = default;
    virtual ~FormantPlayerBase() = default;
    FormantPlayerBase(const FormantPlayerBase &) = delete;
    FormantPlayerBase &operator=(const FormantPlayerBase &) = delete;

    /// The output that it plays on.
    virtual PlayerBase *player() = 0;
    virtual void setOutputFormat(int sampleRate, int latencyMs) = 0;
    /// The test signal: Hz, share of the period, linear peak value.
    virtual void setSourceSignal(double frequency, double duty, double amplitude) = 0;
    /// Glides to the fundamental of the present settings.
    virtual void applySettings() {}
    virtual void setFormants(const std::vector<ResonanceFilter> &filters) = 0;
    /// Begins anew with the present settings.
    virtual void refreshSettings() {}
    /// Whether it plays the whole tone generator and not the test signal.
    virtual bool usesToneGenerator() const { return false; }
    /// Linear gain.
    virtual void setVolume(float volume) = 0;
    virtual void startPlayback(int latencyMs, int fadeMs, const std::vector<ResonanceFilter> &filters,
                               float volume) = 0;
    virtual void stopPlayback() = 0;
    /// Between a start and a stop, even if the device got lost meanwhile.
    virtual bool isStarted() { return false; }
    /// Mutes until the next start.
    virtual void setRelease(bool release) { (void)release; }
    /// The user stops all sound.
    virtual void halt() {}
};
