#pragma once

#include <vector>

namespace Options
{
class ToneGeneratorOptions;
}

/// One sine wave of a tone.
struct Partial {
    double ratio = 1; ///< frequency, in multiples of the fundamental
    double amplitude = 1;
};

/// The partials of settings that were made safe. What could not be heard is left out.
std::vector<Partial> makePartials(const Options::ToneGeneratorOptions &settings, double sampleRate);

/// Adds amplitude * sin(2 pi * cycles * ratio) to the target. The buffers must not overlap.
void addSine(double *target, const double *cycles, int count, const Partial &partial);
