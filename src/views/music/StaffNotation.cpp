#include "music/StaffNotation.h"

#include "notes/FrequencyConverter.h"

#include <algorithm>
#include <cstdlib>

namespace
{
constexpr int kMiddleC = 48;
constexpr double kStemSteps = 7;    ///< an octave
constexpr int kAccidentalSteps = 6; ///< from one to the next in the same column

struct Staff {
    int lowestLine;
    int highestLine;
    int middle() const { return (lowestLine + highestLine) / 2; }
};
constexpr Staff kBass = {18, 26};
constexpr Staff kTreble = {30, 38};

StaffNotation::Note placeNote(int semitone, const Staff &staff, bool useSharps)
{
    const std::vector<int> &steps = FrequencyConverter::instance().whiteKeyOrdinals;
    StaffNotation::Note note;
    note.semitone = semitone;
    note.step = steps[static_cast<std::size_t>(semitone)];
    if (note.step < 0) {
        note.accidental = useSharps ? StaffNotation::Sharp : StaffNotation::Flat;
        note.step = steps[static_cast<std::size_t>(useSharps ? semitone - 1 : semitone + 1)];
    }
    for (int line = staff.highestLine + 2; line <= note.step; line += 2)
        note.ledgerSteps.push_back(line);
    for (int line = staff.lowestLine - 2; line >= note.step; line -= 2)
        note.ledgerSteps.push_back(line);
    return note;
}

/// From the head at the stem's free end on, every second of two neighbours changes sides.
template <typename Iterator>
void displaceNeighbours(Iterator begin, Iterator end)
{
    for (Iterator note = begin + 1; note != end; ++note) {
        const auto &before = *(note - 1);
        note->isDisplaced = std::abs(note->step - before.step) <= 1 && !before.isDisplaced;
    }
}

/// From the top; one that would touch those above it moves to the left.
void placeAccidentals(std::vector<StaffNotation::Note> &notes)
{
    std::vector<int> lowestOfColumn;
    for (auto note = notes.rbegin(); note != notes.rend(); ++note) {
        if (note->accidental == StaffNotation::None)
            continue;
        std::size_t column = 0;
        while (column < lowestOfColumn.size() && lowestOfColumn[column] - note->step < kAccidentalSteps)
            ++column;
        lowestOfColumn.resize(std::max(lowestOfColumn.size(), column + 1));
        lowestOfColumn[column] = note->step;
        note->accidentalColumn = static_cast<int>(column);
    }
}

StaffNotation::Chord makeChord(std::vector<StaffNotation::Note> notes, const Staff &staff)
{
    StaffNotation::Chord chord;
    chord.notes = std::move(notes);
    placeAccidentals(chord.notes);
    const int lowest = chord.notes.front().step;
    const int highest = chord.notes.back().step;
    // The note farthest from the middle decides.
    chord.stemUp = staff.middle() - lowest > highest - staff.middle();
    // Stems of notes far outside reach the middle line.
    if (chord.stemUp) {
        chord.stemFrom = lowest;
        chord.stemTo = std::max(highest + kStemSteps, static_cast<double>(staff.middle()));
        displaceNeighbours(chord.notes.begin(), chord.notes.end());
    } else {
        chord.stemFrom = highest;
        chord.stemTo = std::min(lowest - kStemSteps, static_cast<double>(staff.middle()));
        displaceNeighbours(chord.notes.rbegin(), chord.notes.rend());
    }
    return chord;
}
} // namespace

namespace StaffNotation
{

const std::vector<int> &lineSteps()
{
    static const std::vector<int> steps = [] {
        std::vector<int> lines;
        for (const Staff &staff : {kBass, kTreble}) {
            for (int line = staff.lowestLine; line <= staff.highestLine; line += 2)
                lines.push_back(line);
        }
        return lines;
    }();
    return steps;
}

std::vector<Chord> write(const std::vector<int> &semitones, bool useSharps)
{
    std::vector<Chord> chords;
    for (const Staff &staff : {kBass, kTreble}) {
        std::vector<Note> notes;
        for (const int semitone : semitones) {
            if ((semitone >= kMiddleC) == (staff.lowestLine == kTreble.lowestLine))
                notes.push_back(placeNote(semitone, staff, useSharps));
        }
        if (!notes.empty())
            chords.push_back(makeChord(std::move(notes), staff));
    }
    return chords;
}

} // namespace StaffNotation
