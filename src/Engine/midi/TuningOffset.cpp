/*
 * Splits the interval between two pitches into whole semitones and remaining cents of the same
 * sign; a pitch of 0 or less leaves both 0.
 */
#include "midi/TuningOffset.h"

#include <cmath>

TuningOffset::TuningOffset(double concertPitch, double instrumentPitch)
{
    if (concertPitch == instrumentPitch || concertPitch <= 0 || instrumentPitch <= 0)
        return;
    const double total = 1200.0 * std::log2(concertPitch / instrumentPitch);
    // Cut towards zero: 415 against 440 Hz is about -101.3 cents, hence -1 semitone and -1.3
    // cents.
    semitones = static_cast<int>(total / 100.0);
    cents = static_cast<float>(std::fmod(total, 100.0));
}
