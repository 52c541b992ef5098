#pragma once

#include "tones/FormantPathNode.h"
#include "tones/ModifierParams.h"

#include <map>

namespace Options
{

/// Complete description of a sound that the tone generator makes; one such record is a profile of its dialog.
/// No lock: the generator renders from a copy of its own.
class ToneGeneratorOptions : public LoadableFromXML
{
public:
    // Values of the settings below, as stored.
    enum WaveformType { SineWaves, WhiteNoise };
    enum FundamentalType {
        ConstantPitch,
        SingleStep,
        MajorScale,
        MinorScale,
        MajorTriad,
        MinorTriad,
        LinearSweep,
        LogarithmicSweep,
        FifthAndFourth,
        Intervals,
        Semitones
    };
    enum OvertoneNumberType { FixedNumber, UpToHalfSampleRate, UpToFrequency };
    enum OvertoneSpacingType { HarmonicSeries, Octaves, TimesLacunarity, PlusAddFactor };
    enum OvertoneAmplitudeType { DecibelsPerOctave, DecibelsPerOvertone, HalfIntensityPerOctave };
    /// Where the level is normalised; larger values leave it alone, too.
    enum MagnitudeType { AfterResonances, BeforeResonances, KeepLevel };

    using NoiseParams = std::map<NoiseTarget, NoiseParam>;
    using SineWaveParams = std::map<NoiseTarget, SineWaveParam>;
    using GradientParams = std::map<NoiseTarget, GradientParam>;

    /// The first record registered as global keeps that role until it is destroyed.
    explicit ToneGeneratorOptions(bool registerAsGlobal = false);
    /// Copies are never global.
    ToneGeneratorOptions(const ToneGeneratorOptions &other) = default;
    ToneGeneratorOptions &operator=(const ToneGeneratorOptions &other) = default;
    ~ToneGeneratorOptions() override;

    void resetToDefaults() { *this = ToneGeneratorOptions(); }
    bool isValid() const { return true; }
    /// Takes over a profile; the resonances and the range of the fundamental only when wanted.
    void applyProfile(const ToneGeneratorOptions &profile, bool withResonances, bool overwriteFundamentalRange);

    // These ignore values outside their range.
    void setWaveformType(int type) { setInRange(waveformType, type, kWaveformTypeCount); }
    void setFundamentalType(int type) { setInRange(fundamentalType, type, Semitones + 1); }
    void setOvertoneNumberType(int type) { setInRange(overtoneNumberType, type, UpToFrequency + 1); }
    void setOvertoneSpacingType(int type) { setInRange(overtoneSpacingType, type, PlusAddFactor + 1); }
    void setOvertoneAmplitudeType(int type) { setInRange(overtoneAmplitudeType, type, HalfIntensityPerOctave + 1); }
    void setMagnitudeType(int type) { setInRange(magnitudeType, type, kMagnitudeTypeCount); }
    void setFundamentalFrom(double hz) { fundamentalFrom = hz; }
    void setFundamentalTo(double hz) { fundamentalTo = hz; }

    bool isLinearSweep() const { return fundamentalType == LinearSweep; }
    /// Whether the pitch moves in steps.
    bool isStepPattern() const;
    /// Partials to render, at least 1; ceiling receives the highest frequency allowed.
    int numberOfPartials(int sampleRate, double &ceiling) const;

    // Resonances. Without a selected node the default node is the current one.
    FormantPathNode &currentNode();
    std::vector<ResonanceFilter> &currentNodeFilters() { return currentNode().filters; }
    FormantPathNode *selectedNode();
    void setFirstTwoFormants(double f1, double f2);
    void setCurrentFilters(const FormantPathNode &node);
    /// Gives the default node exactly six filters.
    void padNodeFilters() { defaultNode.filters.resize(kPaddedFilterCount); }

    // Modifiers, by their index in the modifier tree.
    /// A disabled default when the map has no entry.
    template <typename Param>
    static const Param &getModifierParam(const std::map<NoiseTarget, Param> &params, NoiseTarget target)
    {
        static const Param nullParam;
        const auto found = params.find(target);
        return found == params.end() ? nullParam : found->second;
    }
    /// Creates a missing entry; null for a group.
    ModifierParam *modifierParam(int index);
    const ModifierParam &modifierParam(int index) const;
    bool isModifierEnabled(int index) const { return modifierParam(index).enabled; }
    void setModifierEnabled(int index, bool enabled);
    void disableAllModifiers();
    void showModifier(int index, ModifierParam::Client &client) const;
    bool hasEnabledChild(int index) const;
    // For a SineWave node.
    bool hasEnabledFrequencyModifier(int index) const { return hasEnabledChild(index + 1); }
    bool hasEnabledAmplitudeModifier(int index) const { return hasEnabledChild(index + 5); }
    bool hasEnabledSineModifier(int index) const
    {
        return hasEnabledFrequencyModifier(index) || hasEnabledAmplitudeModifier(index);
    }
    /// From percent to Hz for frequency targets and to fractions for the others; base is the unmodified value.
    void gradientRange(const GradientParam &gradient, int index, double &from, double &to, double &base) const;
    /// The node's gradient in the units the renderers take: cents when logarithmic, else radians per sample or
    /// fractions.
    GradientParam effectiveGradientParam(const ModifierTreeNode &node, double sampleRate) const;

    void visitAttributes(const StoredAttributes &stored) override;
    void loadFromElement(const AdvXMLParser::Element &element) override;
    void saveToElement(AdvXMLParser::Element &element) const override;
    std::string elementName() const override;

    bool readOnly = false;
    bool isDefault = false;
    bool overwriteAll = false; ///< applying the profile also replaces the range of the fundamental
    std::string category;
    std::string description; ///< hides the base's summary, which stays empty
    int waveformType = SineWaves;
    int fundamentalType = ConstantPitch;
    double duration = 3.0; ///< seconds
    bool addToEndOfFile = true;
    double fundamentalFrom = 110.0; ///< Hz
    double fundamentalTo = 220.0;
    bool returnToStart = false;
    bool limitToOneOctave = true;
    double transitionFraction = 20.0; ///< smoothness of the steps, percent
    double breathiness = 0.0;         ///< share of added white noise, percent
    int overtoneNumberType = FixedNumber;
    int numHarmonics = 12;
    int maxHarmonicFrequency = 24000; ///< Hz
    int overtoneSpacingType = HarmonicSeries;
    double addFactor = 1.0; ///< in multiples of the fundamental
    double lacunarity = 2.0;
    int overtoneAmplitudeType = DecibelsPerOvertone;
    double harmonicAmplitudeDelta = -6.0; ///< dB
    bool applyFormantFilter = false;
    int magnitudeType = AfterResonances;
    double fromMagnitude = 0.0;          ///< normalisation level, dB
    double toMagnitude = -100.0;         ///< stored only
    double normalizationInterval = 0.25; ///< seconds
    bool compressDynamicRange = false;   ///< normalise each interval by itself
    double fadeTime = 0.1;               ///< seconds; not stored
    int selectedModifier = 0;            ///< node of the modifier tree shown last
    NoiseParams noiseParams;
    SineWaveParams sineWaveParams;
    GradientParams gradientParams;      ///< always has an entry for every gradient of the tree
    FormantPathNode defaultNode;        ///< used when the path has no nodes
    std::vector<FormantPathNode> nodes; ///< by time
    int selectedNodeIndex = -1;         ///< not stored

private:
    // More than have a meaning: what is stored stays.
    static constexpr int kWaveformTypeCount = 7;
    static constexpr int kMagnitudeTypeCount = 7;

    static void setInRange(int &target, int value, int count)
    {
        if (value >= 0 && value < count)
            target = value;
    }
    void completeGradients();
};

} // namespace Options
