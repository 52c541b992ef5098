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
    using NoiseParams = std::map<NoiseTarget, NoiseParam>;
    using SineWaveParams = std::map<NoiseTarget, SineWaveParam>;
    using GradientParams = std::map<NoiseTarget, GradientParam>;

    /// The first record registered as global keeps that role until it is destroyed.
    explicit ToneGeneratorOptions(bool registerAsGlobal = false);
    /// Copies are never global.
    ToneGeneratorOptions(const ToneGeneratorOptions &other) = default;
    ToneGeneratorOptions &operator=(const ToneGeneratorOptions &other) = default;
    ~ToneGeneratorOptions() override;

    static ToneGeneratorOptions *globalInstance();

    void resetToDefaults() { *this = ToneGeneratorOptions(); }
    bool isValid() const { return true; }
    /// Takes over a profile; the resonances and the range of the fundamental only when wanted.
    void applyProfile(const ToneGeneratorOptions &profile, bool withResonances, bool overwriteFundamentalRange);

    // These ignore values outside their range.
    void setWaveformType(int type);          ///< 0..6
    void setFundamentalType(int type);       ///< 0..10
    void setOvertoneNumberType(int type);    ///< 0..2
    void setOvertoneSpacingType(int type);   ///< 0..3
    void setOvertoneAmplitudeType(int type); ///< 0..2
    void setMagnitudeType(int type);         ///< 0..6
    void setFundamentalFrom(double hz) { fundamentalFrom = hz; }
    void setFundamentalTo(double hz) { fundamentalTo = hz; }

    bool isLinearSweep() const { return fundamentalType == 6; }
    /// Whether the pitch moves in steps.
    bool isStepPattern() const;
    /// Partials to render, at least 1; ceiling receives the highest frequency allowed.
    int numberOfPartials(int sampleRate, double &ceiling) const;

    // Resonances. Without a selected node the default node is the current one.
    FormantPathNode &currentNode();
    const FormantPathNode &currentNode() const;
    std::vector<ResonanceFilter> &currentNodeFilters() { return currentNode().filters; }
    const std::vector<ResonanceFilter> &currentNodeFilters() const { return currentNode().filters; }
    FormantPathNode *selectedNode();
    const FormantPathNode *selectedNode() const;
    void setFirstTwoFormants(double f1, double f2);
    void setCurrentFilters(const FormantPathNode &node);
    /// Gives the default node exactly six filters.
    void padNodeFilters();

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

    void loadFromElement(const AdvXMLParser::Element &element) override;
    void saveToElement(AdvXMLParser::Element &element) const override;
    std::string elementName() const override;

    bool readOnly = false;
    bool isDefault = false;
    bool overwriteAll = false; ///< applying the profile also replaces the range of the fundamental
    std::string category;
    std::string description; ///< hides the base's summary, which stays empty
    int waveformType = 0;    ///< 0 sine waves, 1 white noise
    /// 0 constant, 1 single step, 2 major scale, 3 minor scale, 4 major triad, 5 minor triad, 6 linear sweep,
    /// 7 logarithmic sweep, 8 fifth and fourth, 9 intervals, 10 semitones.
    int fundamentalType = 0;
    double duration = 3.0; ///< seconds
    bool addToEndOfFile = true;
    double fundamentalFrom = 110.0; ///< Hz
    double fundamentalTo = 220.0;
    bool returnToStart = false;
    bool limitToOneOctave = true;
    double transitionFraction = 20.0; ///< smoothness of the steps, percent
    double breathiness = 0.0;         ///< share of added white noise, percent
    int overtoneNumberType = 0;       ///< 0 numHarmonics, 1 up to half the sample rate, 2 up to maxHarmonicFrequency
    int numHarmonics = 12;
    int maxHarmonicFrequency = 24000; ///< Hz
    int overtoneSpacingType = 0;      ///< 0 harmonic series, 1 octaves, 2 times lacunarity, 3 plus addFactor
    double addFactor = 1.0;           ///< in multiples of the fundamental
    double lacunarity = 2.0;
    int overtoneAmplitudeType = 1;        ///< 0 dB an octave, 1 dB an overtone, 2 half the intensity an octave
    double harmonicAmplitudeDelta = -6.0; ///< dB
    bool applyFormantFilter = false;
    int magnitudeType = 0;               ///< 0 normalise after the resonance filters, 1 before them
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
    void completeGradients();
};

} // namespace Options
