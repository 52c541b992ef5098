#pragma once

#include "tones/ModifierTree.h"
#include "xml/LoadableFromXML.h"

namespace Options
{

/// Parameters of one modifier of the sound generator.
class ModifierParam : public LoadableFromXML
{
public:
    /// Whoever shows parameters gets the call of their own class.
    class Client
    {
    public:
        virtual ~Client() = default;
        virtual void showNoiseParam(NoiseTarget target) = 0;
        virtual void showSineWaveParam(NoiseTarget target) = 0;
        virtual void showGradientParam(NoiseTarget target) = 0;
    };

    explicit ModifierParam(bool isEnabled = false)
        : enabled(isEnabled)
    {
    }

    virtual void showIn(Client &, NoiseTarget) const {}

    void visitAttributes(const StoredAttributes &stored) override { stored.value("enabled", enabled); }

    bool enabled;
};

/// Irregularity: fractal noise.
class NoiseParam : public ModifierParam
{
public:
    void showIn(Client &client, NoiseTarget target) const override { client.showNoiseParam(target); }

    void visitAttributes(const StoredAttributes &stored) override;

    double frequency = 5.0;  ///< of the first octave of noise, Hz
    double amplitude = 1.0;  ///< a twelfth of the change, in cents of a ratio
    int numOvertones = 1;    ///< octaves of noise
    double lacunarity = 2.0; ///< frequency ratio of two octaves
    double dbDelta = -6.0;   ///< level change from one octave to the next
};

class SineWaveParam : public ModifierParam
{
public:
    void showIn(Client &client, NoiseTarget target) const override { client.showSineWaveParam(target); }

    void visitAttributes(const StoredAttributes &stored) override;

    double frequency = 5.0;   ///< Hz
    double amplitude = 100.0; ///< cents of a ratio
};

/// A curve from a start to an end value over the length of the sound.
class GradientParam : public ModifierParam
{
public:
    void showIn(Client &client, NoiseTarget target) const override { client.showGradientParam(target); }

    /// The range of the volume on a logarithmic scale; -150 dB and less is silence.
    void setRangeDecibels(double fromDb, double toDb);
    double fromDecibels() const;
    double toDecibels() const;

    void visitAttributes(const StoredAttributes &stored) override;

    int index = -1; ///< node of the modifier tree, set by the settings
    int type = 0;   ///< 0 straight line, 1 bell curve
    bool returnToStart = false;
    bool isLog = false; ///< runs in cents
    double from = 0.0;  ///< percent, 100 leaves the value as it is
    double to = 1.0;
    double stepSize = 0.0; ///< stored only
};

} // namespace Options
