/*
 * Converts between frequencies, semitones, note names and positions on a drawn keyboard. The
 * lookups rely on tables that rebuildTables() derives from a1Freq and notation, so a change of
 * either takes full effect only after that call; loadFromElement() makes it itself. instance() and
 * standardInstance() are separate objects, so retuning the first leaves the second alone. Sharp
 * and flat names are both kept ready, and the choice between them is made at lookup without a
 * rebuild.
 */
#include "notes/FrequencyConverter.h"

#include "foundation/Rounding.h"
#include "notes/LinLogConverter.h"

#include <algorithm>
#include <array>
#include <cstdio>

namespace
{
constexpr int kSemitonesPerOctave = 12;
constexpr int kUnitsPerOctave = 28;
// Fourteen octaves of 28 units.
constexpr int kUnitFrequencyCount = 392;
/// The choosers offer the notes from C0 to C10.
constexpr int kHighestListedSemitone = 120;

// The twelfth and the 28th root of 2: 12 semitones or 28 units double the frequency.
constexpr double kSemitoneRatio = 1.0594630943592953;
constexpr double kUnitRatio = 1.0250642119658746;
constexpr double kConcertAToBase = 0.03716272234383494; // 2^(-57/12)

using OctaveNames = std::array<const char *, kSemitonesPerOctave>;
constexpr OctaveNames kSharp = {"C", "C#", "D", "D#", "E", "F", "F#", "G", "G#", "A", "A#", "B"};
constexpr OctaveNames kFlat = {"C", "Db", "D", "Eb", "E", "F", "Gb", "G", "Ab", "A", "Bb", "B"};
constexpr OctaveNames kGermanSharp = {"C", "Cis", "D", "Dis", "E", "F", "Fis", "G", "Gis", "A", "Ais", "H"};
constexpr OctaveNames kGermanFlat = {"C", "Des", "D", "Es", "E", "F", "Ges", "G", "As", "A", "B", "H"};

/// Left edges of the keys of one octave. White keys are 4 units wide, black ones 2, centred on their neighbours'
/// border.
constexpr std::array<int, kSemitonesPerOctave> kKeyEdges = {-1, 2, 3, 6, 7, 11, 14, 15, 18, 19, 22, 23};
constexpr std::array<bool, kSemitonesPerOctave> kIsWhite = {true,  false, true,  false, true,  true,
                                                            false, true,  false, true,  false, true};

std::string helmholtzName(const char *name, int octave)
{
    // Numbers grow outwards from the two unnumbered octaves: semitone 57, in octave 4, becomes
    // "a1", and semitone 0 becomes "C2".
    std::string text = name;
    // The great octave (C) is number 2, the small one (c) number 3.
    const int marks = octave < 3 ? 2 - octave : octave - 3;
    // Only the letter changes case, so "Cis" becomes "cis".
    if (octave >= 3)
        text[0] = static_cast<char>(text[0] - 'A' + 'a');
    return marks > 0 ? text + std::to_string(marks) : text;
}

std::string pianoKeyName(const char *name, int semitone)
{
    // Semitone 57 is key 49, hence "A49". Semitones 0 to 8 lie below the piano and get the bare
    // name.
    const int key = semitone - 8; // the piano's lowest key is A0
    return key >= 1 ? name + std::to_string(key) : name;
}
} // namespace

FrequencyConverter::FrequencyConverter(double a1)
    : a1Freq(a1)
{
    rebuildTables();
}

FrequencyConverter &FrequencyConverter::instance()
{
    static FrequencyConverter converter(440.0);
    return converter;
}

const FrequencyConverter &FrequencyConverter::standardInstance()
{
    static const FrequencyConverter converter(440.0);
    return converter;
}

void FrequencyConverter::rebuildTables()
{
    // About 16.35 Hz for a concert pitch of 440 Hz. Must be set before buildKeyboard(), which
    // reads it.
    baseFrequency = a1Freq * kConcertAToBase;
    semitoneFrequencies.resize(kSemitoneCount);
    semitoneFrequencies[0] = baseFrequency;
    // Computed from a1Freq each time and not from the entry before, so rounding errors do not add
    // up and entry 57 is a1Freq itself.
    for (int i = 1; i < kSemitoneCount; ++i)
        semitoneFrequencies[i] = a1Freq * std::pow(kSemitoneRatio, i - kConcertA);
    buildNames();
    buildKeyboard();
}

void FrequencyConverter::buildNames()
{
    // German names call B natural "H" and B flat "B", so Helmholtz needs tables of its own.
    const OctaveNames &sharp = notation == Helmholtz ? kGermanSharp : kSharp;
    const OctaveNames &flat = notation == Helmholtz ? kGermanFlat : kFlat;
    const auto fullName = [this](const OctaveNames &names, int semitone) {
        const char *const name = names[static_cast<std::size_t>(semitone % kSemitonesPerOctave)];
        const int octave = semitone / kSemitonesPerOctave;
        switch (notation) {
        case Helmholtz:
            return helmholtzName(name, octave);
        case PianoKeys:
            return pianoKeyName(name, semitone);
        default:
            return name + std::to_string(octave);
        }
    };
    sharpNames.resize(kSemitoneCount);
    flatNames.resize(kSemitoneCount);
    for (int i = 0; i < kSemitoneCount; ++i) {
        sharpNames[i] = fullName(sharp, i);
        flatNames[i] = fullName(flat, i);
    }
}

void FrequencyConverter::buildKeyboard()
{
    // One entry beyond the last unit stays 0.
    unitFrequencies.assign(kUnitFrequencyCount + 1, 0.0);
    // Entry 0 is unit -1, the left edge of the lowest key; entry 1 is unit 0, at baseFrequency.
    for (int i = 0; i < kUnitFrequencyCount; ++i)
        unitFrequencies[i] = baseFrequency * std::pow(kUnitRatio, i - 1);

    keyboardUnits.resize(kSemitoneCount);
    whiteKeyCentres.assign(kSemitoneCount, 0);
    whiteKeyOrdinals.assign(kSemitoneCount, -1);
    int whiteKeys = 0;
    for (int i = 0; i < kSemitoneCount; ++i) {
        const auto note = static_cast<std::size_t>(i % kSemitonesPerOctave);
        // Semitone 57 is note 9 of octave 4: 28 * 4 + 19 = 131.
        keyboardUnits[i] = kUnitsPerOctave * (i / kSemitonesPerOctave) + kKeyEdges[note];
        if (kIsWhite[note]) {
            // The centre is half of the 4 units further on. There are fewer white keys than
            // semitones, so the rest of whiteKeyCentres stays 0.
            whiteKeyCentres[whiteKeys] = keyboardUnits[i] + 2;
            whiteKeyOrdinals[i] = whiteKeys++;
        }
    }

    noteList.clear();
    whiteKeyList.clear();
    // Highest first, so that entry p of noteList is semitone 120 - p; noteListPosition() relies on
    // this.
    for (int i = kHighestListedSemitone; i >= 0; --i) {
        noteList.push_back(i);
        if (whiteKeyOrdinals[i] != -1)
            whiteKeyList.push_back(i);
    }
}

void FrequencyConverter::setNotation(int value)
{
    if (value >= Helmholtz && value <= PianoKeys)
        notation = value;
}

int FrequencyConverter::semitoneIndex(double frequency, bool whiteKeysOnly) const
{
    // Written as a negation so that NaN ends here too.
    if (!(frequency > 0.0))
        return 0;
    // The factor is 12 / ln 2, which turns a natural logarithm into semitones.
    const double semitone = std::log(frequency / baseFrequency) * 17.312340490667548;
    // Clamped before rounding, so that even an infinite frequency gives a valid index, 156.
    const int index = roundHalfUp(std::clamp(semitone, 0.0, kSemitoneCount - 1.0));
    if (!whiteKeysOnly || whiteKeyOrdinals[index] != -1)
        return index;
    // Semitones 0 and 156 are both a C, so a black key has a neighbour on either side. The
    // distance is measured in Hz, and a tie goes up: with a concert pitch of 440 Hz, 275 Hz is
    // nearest to C#, 13.4 Hz above C and 18.7 Hz below D, and so gives C.
    const double below = frequency - semitoneFrequencies[index - 1];
    const double above = semitoneFrequencies[index + 1] - frequency;
    return below < above ? index - 1 : index + 1;
}

const std::string &FrequencyConverter::noteName(int semitone) const
{
    return useSharpAccidental ? sharpNames[semitone] : flatNames[semitone];
}

std::string FrequencyConverter::writtenName(int semitone) const
{
    // Only a sign in second place is exchanged; German names such as "Cis" or "Es" stay as they
    // are.
    std::string name = noteName(semitone);
    // The first character is the note's letter, which may be a "b".
    if (name.size() > 1 && (name[1] == '#' || name[1] == 'b'))
        name.replace(1, 1, name[1] == '#' ? u8"\u266F" : u8"\u266D");
    return name;
}

int FrequencyConverter::noteNameAndCents(double frequency, std::string &name, int &deviation) const
{
    const int index = semitoneIndex(frequency);
    name = noteName(index);
    // A frequency of 0 or less has no logarithm; it is shown as the lowest note without deviation.
    const double cents = frequency > 0.0 ? intervalInCents(frequency / semitoneFrequencies[index]) : 0.0;
    deviation = roundHalfUp(static_cast<float>(cents));
    return deviation;
}

void FrequencyConverter::noteLabel(double frequency, char *buffer, int size) const
{
    std::string name;
    int deviation = 0;
    noteNameAndCents(frequency, name, deviation);
    // The sign is printed apart from the number, which is padded to two places: 437 Hz against A4
    // at 440 Hz gives "A4-12ct ". Longer text is cut to fit size.
    std::snprintf(buffer, size, "%s%s%2ict ", name.c_str(), deviation < 0 ? "-" : "+", std::abs(deviation));
}

double FrequencyConverter::frequencyOfName(const char *name) const
{
    // Searches the sharp names as last built, in the current notation; a flat name such as "Bb4"
    // gives 0.
    const auto found = std::find(sharpNames.begin(), sharpNames.end(), name);
    return found != sharpNames.end() ? semitoneFrequencies[found - sharpNames.begin()] : 0.0;
}

int FrequencyConverter::whiteKeyListPosition(double frequency) const
{
    // Black keys are moved to a white neighbour first, so the search fails only above the list's
    // top, semitone 120.
    const auto found = std::find(whiteKeyList.begin(), whiteKeyList.end(), semitoneIndex(frequency, true));
    return found != whiteKeyList.end() ? static_cast<int>(found - whiteKeyList.begin()) : -1;
}

int FrequencyConverter::noteListPosition(double frequency) const
{
    // Semitone 120 gives 0 and 57 gives 63; all higher semitones give -1.
    return std::max(kHighestListedSemitone - semitoneIndex(frequency), -1);
}

double FrequencyConverter::unitFrequency(int unit) const
{
    // Units outside the table take the frequency of its nearer end, unit -1 or 390.
    return unitFrequencies[std::clamp(unit + 1, 0, kUnitFrequencyCount - 1)];
}

int FrequencyConverter::keyboardUnitPixel(int unit, const LinLogConverter &scale) const
{
    return roundHalfUp(keyboardUnitCoordinate(unit, scale));
}

double FrequencyConverter::keyboardUnitCoordinate(int unit, const LinLogConverter &scale) const
{
    return scale.valueToStep(unitFrequency(unit));
}

int FrequencyConverter::keyboardUnitPixelFlipped(int unit, const LinLogConverter &scale) const
{
    // Starts from the pixel already rounded: on an output range of 0 to 100, pixel 30 becomes 70.
    return static_cast<int>(scale.outputTo - keyboardUnitPixel(unit, scale) + scale.outputFrom);
}

double FrequencyConverter::keyboardUnitCoordinateFlipped(int unit, const LinLogConverter &scale) const
{
    return scale.outputTo - keyboardUnitCoordinate(unit, scale) + scale.outputFrom;
}

double FrequencyConverter::centsFromBase(double frequency) const
{
    return intervalInCents(frequency / baseFrequency);
}

double FrequencyConverter::centsOfSteps(int steps, const LinLogConverter &scale) const
{
    return intervalInCents(scale.stepToValue(steps + 1) / scale.stepToValue(1));
}

void FrequencyConverter::visitAttributes(const StoredAttributes &stored)
{
    stored.value("a1Freq", a1Freq);
    stored.choice("notation", notation, 3, Scientific);
    stored.value("useSharpAccidental", useSharpAccidental);
}

void FrequencyConverter::loadFromElement(const AdvXMLParser::Element &element)
{
    const double previous = a1Freq;
    LoadableFromXML::loadFromElement(element);
    // A stored pitch that is not finite and positive would spoil the frequency tables, so the
    // previous one stays.
    if (!std::isfinite(a1Freq) || a1Freq <= 0.0)
        a1Freq = previous;
    // The base class has changed the members only; the tables follow here.
    rebuildTables();
}
