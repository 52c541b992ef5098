#pragma once

#include "tones/ToneGeneratorOptions.h"

/// Settings come unchecked from profile files. The copy that is rendered holds finite numbers only, within bounds that
/// no sensible sound reaches.
Options::ToneGeneratorOptions safeToneSettings(const Options::ToneGeneratorOptions &settings, double sampleRate);

/// Length of the sound; at most what frame numbers can count.
int generatedFrameCount(double seconds, double sampleRate);
