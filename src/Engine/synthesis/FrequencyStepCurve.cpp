/*
 * Turns the way between two frequencies into a staircase of notes, in cents from the start, and
 * reads it frame by frame. buildFrequencyCurve() repeats the steps of a pattern up to the
 * interval, mirrors them for a falling line and divides the length into equal slots; valueAt()
 * then works from the stored curve alone. isConstantPitch() has to rule out an interval of 0
 * first, because a single step of 0 cents would never end the loop that collects the notes.
 */
#include "synthesis/FrequencyStepCurve.h"

#include "tones/ToneGeneratorOptions.h"

#include <algorithm>
#include <cmath>

namespace
{
using Tone = Options::ToneGeneratorOptions;

/// The ends are typed with a tenth of a hertz: the top note belongs to the pattern although it is missed a little.
constexpr double kToleranceCents = 5;
constexpr double kSmallestInterval = 0.001;

struct Pattern {
    std::vector<double> steps;
    bool holdsTop = false; ///< the first and the last note take two slots
    int extraSlots = 0;
};

Pattern patternOf(int type, double interval)
{
    switch (type) {
    case Tone::SingleStep:
        return {{interval}, false, 0};
    case Tone::MinorScale:
        return {{200, 100, 200, 200, 100, 200, 200}, true, 2};
    case Tone::MajorTriad:
        return {{400, 300, 500}, false, 1};
    case Tone::MinorTriad:
        return {{300, 400, 500}, false, 1};
    case Tone::FifthAndFourth:
        return {{700, 500}, false, 1};
    case Tone::Intervals:
        return {{}, false, 1};
    case Tone::Semitones:
        return {{100}, true, 2};
    default:
        return {{200, 200, 100, 200, 200, 200, 100}, true, 2};
    }
}

std::vector<double> notesOf(const Pattern &pattern, double top, bool returnToStart)
{
    std::vector<double> notes{0};
    for (std::size_t i = 0;; ++i) {
        // The pattern starts again when its steps are used up: a major triad over 2400 cents gives
        // 0, 400, 700, 1200, 1600, 1900, 2400.
        const double next = notes.back() + pattern.steps[i % pattern.steps.size()];
        if (next > top)
            break;
        notes.push_back(next);
    }
    if (returnToStart && notes.size() > 1) {
        // The copy is needed because a vector must not be given a range of itself to insert. The
        // way back skips the top note, which is already there.
        const std::vector<double> upwards = notes;
        if (pattern.holdsTop)
            notes.push_back(upwards.back());
        notes.insert(notes.end(), upwards.rbegin() + 1, upwards.rend());
    }
    return notes;
}
} // namespace

double centsBetween(double fromHz, double toHz)
{
    return 1200 * std::log2(toHz / fromHz);
}

bool isConstantPitch(int patternType, double fromHz, double toHz)
{
    // The negated comparison also takes "not a number" for a constant pitch.
    return patternType == Tone::ConstantPitch || !(std::abs(centsBetween(fromHz, toHz)) > kSmallestInterval);
}

FrequencyStepCurve buildFrequencyCurve(int length, bool returnToStart, int patternType, double fromHz, double toHz,
                                       double smoothness)
{
    const double cents = centsBetween(fromHz, toHz);
    const double interval = std::abs(cents);
    Pattern pattern = patternOf(patternType, interval);
    // A falling line walks the pattern downwards from its top.
    if (cents < 0)
        std::reverse(pattern.steps.begin(), pattern.steps.end());

    FrequencyStepCurve curve;
    // Fixed notes take only their direction from the interval. A single step gets no tolerance:
    // with it, 2 cents would yield 0, 2, 4, 6 instead of 0, 2.
    if (patternType == Tone::Intervals)
        curve.points = {0, 400, 700, 1200, 1600, 1900, 1700, 1400, 1100, 700, 500, 200, 0};
    else
        curve.points =
            notesOf(pattern, patternType == Tone::SingleStep ? interval : interval + kToleranceCents, returnToStart);
    if (cents < 0) {
        for (double &point : curve.points)
            point = -point;
    }

    const auto [share, control] = transitionControl(smoothness, 0.2, 0.5);
    // Frames lost in the integer division lengthen the last note.
    curve.stepLength = length / (static_cast<int>(curve.points.size()) + pattern.extraSlots);
    curve.transitionLength = static_cast<int>(curve.stepLength * share);
    const int firstSlots = pattern.holdsTop ? 2 : 1;
    // Centres each transition on a slot border. With slots of 160 frames, a share of 0.5 and one
    // first slot, this is 40 + 160 - 80 = 120: the transition takes frames 120 to 199, around the
    // border at 160.
    curve.firstHoldLength = static_cast<int>(curve.stepLength * share * 0.5 + double(firstSlots) * curve.stepLength) -
                            curve.transitionLength;
    curve.transition = EasedTransition(control);
    return curve;
}

double FrequencyStepCurve::valueAt(int frame) const
{
    const int sinceFirst = frame - firstHoldLength;
    if (sinceFirst < 0 || points.size() < 2)
        return points.front();
    // A sound shorter than its slots has a step length of 0. The index then leads to the last
    // note, before the remainder below could divide by 0.
    const std::size_t index = stepLength > 0 ? static_cast<std::size_t>(sinceFirst / stepLength) : points.size();
    if (index + 1 >= points.size())
        return points.back();
    const int inSlot = sinceFirst % stepLength;
    if (inSlot >= transitionLength)
        return points[index + 1];
    const double progress = transitionLength > 1 ? double(inSlot) / (transitionLength - 1) : 0;
    return points[index] + transition.at(progress) * (points[index + 1] - points[index]);
}
