#include "DefaultSettings.h"

#include "tones/ToneGeneratorOptions.h"

using AdvXMLParser::Element;
using Options::ToneGeneratorOptions;

namespace
{

constexpr char kTones[] = "Tones";
constexpr char kMelodies[] = "Scales and Sweeps";
constexpr char kVowels[] = "Vowels";

ToneGeneratorOptions sound(const char *category, const char *description)
{
    ToneGeneratorOptions options;
    options.category = category;
    options.description = description;
    return options;
}

ToneGeneratorOptions allHarmonics(ToneGeneratorOptions options, double decibelsPerOctave)
{
    options.overtoneNumberType = 1;
    options.overtoneAmplitudeType = 0;
    options.harmonicAmplitudeDelta = decibelsPerOctave;
    return options;
}

/// A glottal sound through the resonances of the vocal tract.
ToneGeneratorOptions vowel(std::initializer_list<double> resonances)
{
    ToneGeneratorOptions options = allHarmonics(sound(kVowels, "Sung vowel with five resonances"), -12);
    options.applyFormantFilter = true;
    for (const double frequency : resonances) {
        ResonanceFilter filter;
        filter.setFrequency(frequency);
        filter.enabled = true;
        options.defaultNode.filters.push_back(filter);
    }
    return options;
}

/// The profile also sets the range of the fundamental.
void addWithRange(SchemaTable &table, const char *name, const ToneGeneratorOptions &options)
{
    setAttributeValue(table.add(name, options), "overwriteAll", true);
}

} // namespace

void addSounds(Element &root)
{
    const ToneGeneratorOptions defaults;
    defaults.saveToElement(root.appendChild("DefaultToneGeneratorOptions"));
    addObject(root, defaults);

    SchemaTable table(root, "ToneGeneratorOptionsTable", "Harmonic Tone", {kTones, kMelodies, kVowels});
    table.add("Harmonic Tone", sound(kTones, "Twelve partials that grow weaker"));

    ToneGeneratorOptions pure = sound(kTones, "A single sine wave");
    pure.numHarmonics = 1;
    table.add("Pure Tone", pure);

    table.add("Sawtooth", allHarmonics(sound(kTones, "All partials, as in a sawtooth wave"), -6));

    ToneGeneratorOptions vibrato = allHarmonics(sound(kTones, "A tone whose pitch swings five times a second"), -9);
    Options::SineWaveParam &swing = vibrato.sineWaveParams[Options::Pitch];
    swing.enabled = true;
    swing.frequency = 5.5;
    swing.amplitude = 60;
    table.add("Vibrato", vibrato);

    ToneGeneratorOptions noise = sound(kTones, "All frequencies with the same strength");
    noise.waveformType = 1;
    table.add("White Noise", noise);

    ToneGeneratorOptions scale = sound(kMelodies, "One octave upwards in whole and half steps");
    scale.setFundamentalType(2);
    scale.duration = 8;
    table.add("Major Scale", scale);

    ToneGeneratorOptions sweep = sound(kMelodies, "A sine wave from 50 to 10000 Hz");
    sweep.setFundamentalType(7);
    sweep.limitToOneOctave = false;
    sweep.setFundamentalFrom(50);
    sweep.setFundamentalTo(10000);
    sweep.numHarmonics = 1;
    sweep.duration = 10;
    addWithRange(table, "Log Sweep", sweep);

    table.add("Vowel a", vowel({650, 1080, 2650, 2900, 3250}));
    table.add("Vowel e", vowel({400, 1700, 2600, 3200, 3580}));
    table.add("Vowel i", vowel({290, 1870, 2800, 3250, 3540}));
    table.add("Vowel o", vowel({400, 800, 2600, 2800, 3000}));
    table.add("Vowel u", vowel({350, 600, 2700, 2900, 3300}));
}
