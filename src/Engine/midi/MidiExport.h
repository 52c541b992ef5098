#pragma once

class SliderData;

/// Writes the overtone sliders as a MIDI file: their fundamentals and, if wanted, their highest overtones on a
/// track of their own. Bends carry the deviation from the semitone. Path in UTF-8.
/// Throws an NMException when the file cannot be written.
void exportMidiFile(const SliderData &sliders, const char *path, bool withPitchBend, bool withOvertones);
