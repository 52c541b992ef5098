/*
 * Keeps the settings of a generated sound, loads and saves them as XML and converts them to the
 * units of the calculation. The modifier parameters lie in three maps keyed by target; an index of
 * the modifier tree selects the map by its kind and the entry by its target. Gradients are
 * completed after construction and after each load, so that their entries exist and know their
 * index. Edits of the resonances go to the default node and, if there is one, to the selected node
 * as well.
 */
#include "tones/ToneGeneratorOptions.h"

#include "foundation/Rounding.h"
#include "texts/TranslateText.h"

#include <algorithm>
#include <cmath>

namespace Options
{

namespace
{
constexpr double kCentsPerNaturalLog = 1731.2340490667873; // 1200 / ln 2
// A hundred octaves, given where a ratio has no logarithm.
constexpr double kOutOfRangeCents = 120000;

ToneGeneratorOptions *globalOptions = nullptr;

template <typename Param>
void readParams(std::map<NoiseTarget, Param> &params, const AdvXMLParser::Element &list, const char *itemName)
{
    // Entries that are absent from the list do not survive a load. Two items with the same target
    // load into one entry, the later over the earlier.
    params.clear();
    for (const AdvXMLParser::Element *child : list.children(itemName)) {
        // -1 fails the range check below, so an item whose target could not be read is skipped.
        int target = -1;
        readAttribute(target, *child, "target");
        if (target >= 0 && target < kModifierTargetCount)
            params[NoiseTarget(target)].loadFromElement(*child);
    }
}

/// Disabled modifiers are not worth a line.
template <typename Param>
void writeParams(const std::map<NoiseTarget, Param> &params, AdvXMLParser::Element &element, const char *listName,
                 const char *itemName)
{
    for (const auto &[target, param] : params) {
        if (!param.enabled)
            continue;
        // Asked for inside the loop, so that no list element appears when all modifiers are off.
        AdvXMLParser::Element &child = element.makeChild(listName).appendChild(itemName);
        param.saveToElement(child);
        // The target is the key of the map and not a field of the parameters, so it has to be
        // added here for readParams.
        setAttributeValue(child, "target", int(target));
    }
}

double ratioInCents(double value, double base)
{
    // A ratio of 2 gives 1200 cents, a ratio of 0.5 gives -1200.
    return value > 0 && base > 0 ? kCentsPerNaturalLog * std::log(value / base) : kOutOfRangeCents;
}

double amplitudeInCents(double fraction)
{
    // This is the amplitude of -150 dB, about -29897 cents. It keeps the logarithm finite for a
    // fraction of 0.
    static const double lowest = std::pow(10.0, -7.5);
    return kCentsPerNaturalLog * std::log(fraction > 0 ? fraction : lowest);
}
} // namespace

ToneGeneratorOptions::ToneGeneratorOptions(bool registerAsGlobal)
{
    completeGradients();
    // The first object that asks becomes the global one; later ones stay ordinary until it is
    // destroyed.
    if (registerAsGlobal && !globalOptions)
        globalOptions = this;
}

ToneGeneratorOptions::~ToneGeneratorOptions()
{
    if (globalOptions == this)
        globalOptions = nullptr;
}

std::string ToneGeneratorOptions::elementName() const
{
    // The element name depends on identity, not on content: a copy of the global settings gets the
    // ordinary name.
    return this == globalOptions ? "DefaultToneGeneratorOptions" : "ToneGeneratorOptions";
}

void ToneGeneratorOptions::completeGradients()
{
    for (const ModifierTreeNode &node : modifierTree) {
        if (node.kind != Gradient)
            continue;
        // An entry that exists keeps its values and gets its index set again, since the index is
        // not stored. Calling this repeatedly is harmless to the user's ranges.
        const auto [entry, isNew] = gradientParams.try_emplace(node.target);
        entry->second.index = node.index;
        // From nothing to what there is without it.
        if (isNew)
            entry->second.to = 100;
    }
}

void ToneGeneratorOptions::applyProfile(const ToneGeneratorOptions &profile, bool withResonances,
                                        bool overwriteFundamentalRange)
{
    // Copied before the assignment below, which overwrites all the fields that may have to be put
    // back.
    const ToneGeneratorOptions old = *this;
    *this = profile;
    if (!withResonances) {
        defaultNode = old.defaultNode;
        nodes = old.nodes;
        selectedNodeIndex = old.selectedNodeIndex;
    }
    // Read after the assignment, so the profile's own overwriteAll decides here.
    if (!overwriteAll && !overwriteFundamentalRange) {
        fundamentalFrom = old.fundamentalFrom;
        fundamentalTo = old.fundamentalTo;
    }
}

bool ToneGeneratorOptions::isStepPattern() const
{
    // The range test depends on the order of the enumerators: a kind inserted between SingleStep
    // and MinorTriad counts as a step pattern.
    return (fundamentalType >= SingleStep && fundamentalType <= MinorTriad) || fundamentalType == FifthAndFourth ||
           fundamentalType == Semitones;
}

int ToneGeneratorOptions::numberOfPartials(int sampleRate, double &ceiling) const
{
    // The caller gets the ceiling in Hz even when the count falls back to 1. At 44100 Hz it is
    // 22050, which leaves room for 220 partials of a 100 Hz fundamental.
    ceiling = sampleRate * 0.5;
    if (overtoneNumberType == UpToFrequency)
        ceiling = std::min(ceiling, double(maxHarmonicFrequency));
    // A glide is counted at its lower end, where the most partials fit below the ceiling.
    const double lowest = std::min(fundamentalFrom, fundamentalTo);
    // Written as a negation so that a NaN returns here too, before the division.
    if (!(lowest > 0))
        return 1;
    // More than one partial a hertz cannot be heard apart, and keeps the number within an int.
    int count = roundHalfUp(std::min(std::floor(ceiling / lowest), 1e9));
    if (overtoneNumberType == FixedNumber)
        count = std::min(count, numHarmonics);
    // At least the fundamental remains, even if it lies above the ceiling or numHarmonics is 0.
    return std::max(count, 1);
}

FormantPathNode *ToneGeneratorOptions::selectedNode()
{
    // Loading replaces the nodes without adjusting the index, hence the check of both ends. The
    // pointer goes stale as soon as the nodes vector changes.
    return selectedNodeIndex >= 0 && selectedNodeIndex < int(nodes.size()) ? &nodes[selectedNodeIndex] : nullptr;
}

FormantPathNode &ToneGeneratorOptions::currentNode()
{
    FormantPathNode *node = selectedNode();
    return node ? *node : defaultNode;
}

void ToneGeneratorOptions::setFirstTwoFormants(double f1, double f2)
{
    // Filters that came from rulers are off, and all vowels would sound alike.
    const auto assign = [&](FormantPathNode &node) {
        // For the default node the source is the node itself; the copy then changes nothing, and
        // just the padding and the two frequencies take effect. The padding also guarantees that
        // places 0 and 1 exist.
        node.assignPadded(defaultNode, f1, f2);
        // Switches on but not off: an f1 of 0 leaves the filter as it was.
        node.filters[0].enabled |= f1 > 0;
        node.filters[1].enabled |= f2 > 0;
    };
    if (FormantPathNode *node = selectedNode())
        assign(*node);
    assign(defaultNode);
}

void ToneGeneratorOptions::setCurrentFilters(const FormantPathNode &node)
{
    // Copies just the filters; time, smoothness and color of both nodes stay.
    defaultNode.copyFilters(node);
    if (FormantPathNode *selected = selectedNode())
        selected->copyFilters(node);
}

ModifierParam *ToneGeneratorOptions::modifierParam(int index)
{
    const ModifierTreeNode &node = modifierTreeNode(index);
    switch (node.kind) {
    case Irregularity:
        // The lookup adds a disabled entry when the target has none yet, so the result can be
        // written to. Groups have no parameters and give null.
        return &noiseParams[node.target];
    case SineWave:
    case NestedSineWave:
        return &sineWaveParams[node.target];
    case Gradient:
        return &gradientParams[node.target];
    default:
        return nullptr;
    }
}

const ModifierParam &ToneGeneratorOptions::modifierParam(int index) const
{
    // Stands for a group: it is disabled, and its showIn does nothing.
    static const ModifierParam noParam(false);
    const ModifierTreeNode &node = modifierTreeNode(index);
    switch (node.kind) {
    case Irregularity:
        return getModifierParam(noiseParams, node.target);
    case SineWave:
    case NestedSineWave:
        return getModifierParam(sineWaveParams, node.target);
    case Gradient:
        return getModifierParam(gradientParams, node.target);
    default:
        return noParam;
    }
}

void ToneGeneratorOptions::setModifierEnabled(int index, bool enabled)
{
    if (ModifierParam *param = modifierParam(index))
        param->enabled = enabled;
}

void ToneGeneratorOptions::disableAllModifiers()
{
    for (const ModifierTreeNode &node : modifierTree) {
        // Tested first because setModifierEnabled would otherwise add an entry for targets that
        // have none.
        if (isModifierEnabled(node.index))
            setModifierEnabled(node.index, false);
    }
}

void ToneGeneratorOptions::showModifier(int index, ModifierParam::Client &client) const
{
    modifierParam(index).showIn(client, modifierTarget(index));
}

bool ToneGeneratorOptions::hasEnabledChild(int index) const
{
    // Relies on the depth-first order and stops at the first row with another parent. For index 15
    // it looks at 16, 17 and 18 and ends at 19, whose parent is 14.
    for (int child = index + 1; child < kModifierTreeSize && modifierTreeNode(child).parent == index; ++child) {
        if (isModifierEnabled(child))
            return true;
    }
    return false;
}

void ToneGeneratorOptions::gradientRange(const GradientParam &gradient, int index, double &from, double &to,
                                         double &base) const
{
    // Percent become fractions. For a frequency target they are then scaled to Hz: 50 to 100
    // percent of a 5 Hz sine wave give 2.5 to 5 with base 5. For an amplitude target they stay
    // fractions, and base is the amplitude of the sine wave.
    from = gradient.from / 100;
    to = gradient.to / 100;
    const ModifierTreeNode &node = modifierTreeNode(index);
    // The volume gradient has no sine wave above it, so it must leave before the walk up the tree.
    if (node.target == Volume) {
        base = 1.0;
        return;
    }
    // The sine wave lies above the group that holds the gradient.
    const ModifierTreeNode &sineNode = modifierTreeNode(modifierTreeNode(node.parent).parent);
    // The target of the sine wave row is the key here: gradient 16 changes the frequency of the
    // sine wave for Volume.
    const SineWaveParam &sine = getModifierParam(sineWaveParams, sineNode.target);
    if (isFrequencyTarget(node.target)) {
        base = sine.frequency;
        from *= sine.frequency;
        to *= sine.frequency;
    } else {
        base = sine.amplitude;
    }
}

GradientParam ToneGeneratorOptions::effectiveGradientParam(const ModifierTreeNode &node, double sampleRate) const
{
    GradientParam result = getModifierParam(gradientParams, node.target);
    // A disabled gradient comes back in percent, not converted, so callers must check enabled
    // before they use the range.
    if (!result.enabled)
        return result;

    double from, to, base;
    gradientRange(result, node.index, from, to, base);
    if (isFrequencyTarget(node.target)) {
        const double radiansPerSample = 2 * M_PI / sampleRate;
        // In cents the base cancels out: 50 percent gives -1200 whatever the sine frequency.
        // Otherwise the result is an angle per sample, about 0.000712 for 5 Hz at 44100 Hz.
        result.from = result.isLog ? ratioInCents(from, base) : from * radiansPerSample;
        result.to = result.isLog ? ratioInCents(to, base) : to * radiansPerSample;
    } else {
        result.from = result.isLog ? amplitudeInCents(from) : from;
        result.to = result.isLog ? amplitudeInCents(to) : to;
    }
    return result;
}

void ToneGeneratorOptions::visitAttributes(const StoredAttributes &stored)
{
    stored.value("readOnly", readOnly);
    stored.value("isDefault", isDefault);
    stored.text("description", description);
    stored.text("category", category);
    stored.choice("waveformType", waveformType, kWaveformTypeCount, SineWaves);
    // The bound is the last enumerator plus one, so a kind added after Semitones needs a new bound
    // here.
    stored.choice("fundamentalType", fundamentalType, Semitones + 1, ConstantPitch);
    stored.value("duration", duration);
    stored.value("addToEndOfFile", addToEndOfFile);
    stored.value("fundamentalFrom", fundamentalFrom);
    stored.value("fundamentalTo", fundamentalTo);
    stored.value("returnToStart", returnToStart);
    stored.value("limitToOneOctave", limitToOneOctave);
    stored.value("transitionFraction", transitionFraction);
    stored.value("breathiness", breathiness);
    stored.choice("overtoneNumberType", overtoneNumberType, UpToFrequency + 1, FixedNumber);
    stored.value("numHarmonics", numHarmonics);
    stored.value("maxHarmonicFrequency", maxHarmonicFrequency);
    stored.choice("overtoneSpacingType", overtoneSpacingType, PlusAddFactor + 1, HarmonicSeries);
    stored.value("addFactor", addFactor);
    stored.value("lacunarity", lacunarity);
    stored.choice("overtoneAmplitudeType", overtoneAmplitudeType, HalfIntensityPerOctave + 1, DecibelsPerOvertone);
    stored.value("harmonicAmplitudeDelta", harmonicAmplitudeDelta);
    stored.value("applyFormantFilter", applyFormantFilter);
    stored.choice("magnitudeType", magnitudeType, kMagnitudeTypeCount, AfterResonances);
    stored.value("fromMagnitude", fromMagnitude);
    stored.value("toMagnitude", toMagnitude);
    stored.value("normalizationInterval", normalizationInterval);
    stored.value("compressDynamicRange", compressDynamicRange);
    stored.choice("selectedModifier", selectedModifier, kModifierTreeSize, 0);
}

void ToneGeneratorOptions::loadFromElement(const AdvXMLParser::Element &element)
{
    // Has to come first: applyFormantFilter, which decides below whether nodes are read, is among
    // these attributes.
    LoadableFromXML::loadFromElement(element);
    // Not in the list of visitAttributes, and saveToElement does not write it either.
    readAttribute(overwriteAll, element, "overwriteAll");
    description = translateText(description);
    category = translateText(category);

    nodes.clear();
    if (applyFormantFilter) {
        defaultNode.read(element.child("DefaultNode"));
        for (const AdvXMLParser::Element *child : element.child("Nodes").children("Node")) {
            nodes.emplace_back();
            nodes.back().read(*child);
        }
        // The nodes end up in order of time whatever their order in the file; those at the same
        // time keep the file's order.
        std::stable_sort(nodes.begin(), nodes.end(), [](const FormantPathNode &a, const FormantPathNode &b) {
            return a.timeFraction < b.timeFraction;
        });
    } else {
        defaultNode.clear();
    }

    readParams(noiseParams, element.child("NoiseParams"), "NoiseParam");
    readParams(sineWaveParams, element.child("SineWaveParams"), "SineWaveParam");
    readParams(gradientParams, element.child("GradientParams"), "GradientParam");
    // readParams has emptied the map, so missing gradients and the indices must be restored.
    completeGradients();

    // Older files know a vibrato instead of the modifiers.
    bool useVibrato = false;
    SineWaveParam vibrato;
    // The defaults of 5 Hz and 100 cents would pass the test below, and a file without these
    // attributes would get a vibrato with invented values.
    vibrato.frequency = vibrato.amplitude = 0;
    readAttribute(useVibrato, element, "useVibrato");
    readAttribute(vibrato.frequency, element, "vibratoFrequency");
    readAttribute(vibrato.amplitude, element, "vibratoAmplitude");
    // A stored sine wave of any target takes precedence over the vibrato.
    if (useVibrato && vibrato.frequency > 0 && vibrato.amplitude > 0 && sineWaveParams.empty()) {
        vibrato.enabled = true;
        sineWaveParams.emplace(Pitch, vibrato);
    }
}

void ToneGeneratorOptions::saveToElement(AdvXMLParser::Element &element) const
{
    LoadableFromXML::saveToElement(element);
    // With the filter off the nodes are left out, matching loadFromElement, which then clears
    // them.
    if (applyFormantFilter) {
        defaultNode.write(element.makeChild("DefaultNode"));
        for (const FormantPathNode &node : nodes)
            node.write(element.makeChild("Nodes").appendChild("Node"));
    }
    writeParams(noiseParams, element, "NoiseParams", "NoiseParam");
    writeParams(sineWaveParams, element, "SineWaveParams", "SineWaveParam");
    writeParams(gradientParams, element, "GradientParams", "GradientParam");
}

} // namespace Options
