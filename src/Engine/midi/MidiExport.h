#pragma once

class SliderData;

/// Writes the overtone sliders as a MIDI file: their fundamentals and, if wanted, their highest overtones on a
/// track of their own. Each has the key of its name; bends make it sound as it does here. Path in UTF-8.
/// Throws an NMException when the file cannot be written.
void exportMidiFile(const SliderData &sliders, const char *path, bool withPitchBend, bool withOvertones);
