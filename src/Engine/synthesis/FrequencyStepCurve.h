#pragma once

#include "synthesis/EasedTransition.h"

#include <vector>

/// A pattern of notes over the length of a sound. Every note takes a slot; the transitions lie over the borders.
struct FrequencyStepCurve {
    /// Value at a frame, in cents above the start frequency.
    double valueAt(int frame) const;

    /// The notes, in cents above the start frequency.
    std::vector<double> points{0};
    int stepLength = 0;       ///< frames of a slot
    int transitionLength = 0; ///< frames from one note to the next
    int firstHoldLength = 0;  ///< frames until the first transition
    EasedTransition transition{1};
};

/// Whether the pitch stays at the start frequency. The types are those of the settings.
bool isConstantPitch(int patternType, double fromHz, double toHz);

/// The length is that of the sound in frames, the smoothness of the steps in percent.
FrequencyStepCurve buildFrequencyCurve(int length, bool returnToStart, int patternType, double fromHz, double toHz,
                                       double smoothness);

double centsBetween(double fromHz, double toHz);
