#pragma once

class QComboBox;

/// Lists all notes from the highest down, as FrequencyConverter::noteList, with a colour for each octave.
/// Emits nothing. A negative position selects the first note.
void fillNoteCombo(QComboBox *combo, int position);

/// Selects a note without a signal; the first one for a frequency that has none.
void selectNote(QComboBox *combo, double frequency);

/// Of the note at a position of the list, in the user's tuning.
double noteFrequency(int position);
