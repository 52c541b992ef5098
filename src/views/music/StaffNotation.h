#pragma once

#include <vector>

/// Where notes stand on the two staves of piano music. A step leads from one line to the space beside it and is counted
/// in white keys from C0; semitones are those of FrequencyConverter.
namespace StaffNotation
{

constexpr int kBassClefStep = 24;   ///< F3
constexpr int kTrebleClefStep = 32; ///< G4

enum Accidental { None, Sharp, Flat };

/// The lines of both staves, from below.
const std::vector<int> &lineSteps();

struct Note {
    int semitone = 0;
    int step = 0;
    Accidental accidental = None;
    int accidentalColumn = 0; ///< from the heads to the left
    /// Its head stands on the other side of the stem, as a neighbour has the place.
    bool isDisplaced = false;
    std::vector<int> ledgerSteps; ///< lines that its head needs
};

/// Notes of one staff that sound together, on one stem.
struct Chord {
    std::vector<Note> notes; ///< from below
    bool stemUp = true;
    double stemFrom = 0; ///< step of the head where it begins
    double stemTo = 0;
};

/// None, one or two chords for ascending semitones.
std::vector<Chord> write(const std::vector<int> &semitones, bool useSharps);

} // namespace StaffNotation
