#pragma once

#include <QString>

#include <vector>

/// What a label of a frequency tells.
struct FrequencyLabelParts {
    bool partialNumber = false;
    bool noteName = true;
    bool frequency = false;
    bool cents = true;      ///< of the note
    bool voiceRange = true; ///< if there is one
};

/// The label of a frequency in Hz, such as " 3: A4+12ct (442Hz) ". Cents are left out below one.
/// The line id gives the partial number: n > 0 is partial n + 1, -n the fraction 1/(n + 1), 0 the fundamental.
/// With a partial number, a voice range (an index into the current ambitus data, -1 for none) and the distance to it in
/// cents follow.
QString formatFrequencyLabel(const FrequencyLabelParts &parts, double frequency, int lineId = 0, int voiceRange = -1,
                             double voiceRangeCents = 0);
/// The parts, and ever fewer of them for less room. The note stays until the end.
std::vector<FrequencyLabelParts> shorterFrequencyLabels(FrequencyLabelParts parts);
/// The widest label that the parts can give near a frequency, for measuring.
QString widestFrequencyLabel(const FrequencyLabelParts &parts, double frequency, int lineId = 0);
