#pragma once

#include "xml/LoadableFromXML.h"

#include <cmath>
#include <string>
#include <vector>

class LinLogConverter;

/// Of two frequencies with this ratio.
inline double intervalInCents(double ratio)
{
    return std::log(ratio) * 1731.2340490667873; // 1200 / ln 2
}

/// Tuning and note names: 157 equal-tempered semitones from C0 to C13 (index 57 is the concert A; the MIDI note is
/// index + 12), and the piano keyboard laid along a logarithmic axis with 28 keyboard units per octave.
/// Tables are rebuilt on the GUI thread only and read from the tone and MIDI paths without a lock.
class FrequencyConverter : public LoadableFromXML
{
public:
    enum Notation { Helmholtz = 0, Scientific = 1, PianoKeys = 2 };
    static constexpr int kSemitoneCount = 157;
    static constexpr int kConcertA = 57;

    std::vector<double> semitoneFrequencies;
    std::vector<std::string> sharpNames;
    std::vector<std::string> flatNames;
    std::vector<int> keyboardUnits;      ///< left edge of each semitone's key
    std::vector<double> unitFrequencies; ///< frequency of keyboard unit u at entry u + 1
    std::vector<int> whiteKeyCentres;    ///< by ordinal of the white key, in keyboard units
    std::vector<int> whiteKeyOrdinals;   ///< by semitone; -1 for a black key
    std::vector<int> whiteKeyList;       ///< white semitones from 120 down, as the choosers list them
    std::vector<int> noteList;           ///< all semitones from 120 down
    double baseFrequency = 0.0;          ///< of semitone 0
    double a1Freq;                       ///< concert pitch in Hz
    bool drawAmbitus = true;
    int notation = Scientific;
    bool useSharpAccidental = true;

    explicit FrequencyConverter(double a1);

    /// Follows the user's concert pitch and notation.
    static FrequencyConverter &instance();
    /// Fixed at 440 Hz: the reference for MIDI notes and tone frequencies.
    static const FrequencyConverter &standardInstance();

    /// To be called after a change of a1Freq or notation.
    void rebuildTables();
    /// Ignores values outside 0..2.
    void setNotation(int value);

    /// Nearest semitone, 0..156. With whiteKeysOnly a black key gives way to its nearer neighbour.
    int semitoneIndex(double frequency, bool whiteKeysOnly = false) const;
    double temperedFrequency(double frequency) const { return semitoneFrequencies[semitoneIndex(frequency)]; }
    const std::string &noteName(int semitone) const;
    /// The name as musicians write it, with ♯ and ♭ in UTF-8.
    std::string writtenName(int semitone) const;
    /// Returns the deviation from the nearest semitone.
    int noteNameAndCents(double frequency, std::string &name, int &cents) const;
    /// For example "A4+ 3ct ".
    void noteLabel(double frequency, char *buffer, int size) const;
    /// 0 when no sharp name matches.
    double frequencyOfName(const char *name) const;

    /// -1 above semitone 120.
    int whiteKeyListPosition(double frequency) const;
    int noteListPosition(double frequency) const;

    int keyboardUnitPixel(int unit, const LinLogConverter &scale) const;
    double keyboardUnitCoordinate(int unit, const LinLogConverter &scale) const;
    /// Measured from the other end of the scale.
    int keyboardUnitPixelFlipped(int unit, const LinLogConverter &scale) const;
    double keyboardUnitCoordinateFlipped(int unit, const LinLogConverter &scale) const;

    double centsFromBase(double frequency) const;
    /// Width of a number of steps, measured from step 1.
    double centsOfSteps(int steps, const LinLogConverter &scale) const;

    std::string elementName() const override { return "Freq"; }
    void visitAttributes(const StoredAttributes &stored) override;
    void loadFromElement(const AdvXMLParser::Element &element) override;

    /// Frequency of a border between keys: 28 units an octave, unit 0 at semitone 0.
    double unitFrequency(int unit) const;

private:
    void buildNames();
    void buildKeyboard();
};
