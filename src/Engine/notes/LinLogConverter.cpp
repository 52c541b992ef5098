/*
 * Maps values onto output steps through an intermediate scaled axis: the value itself in linear
 * mode, octaves above the lower bound in logarithmic mode. setRange computes the value side and
 * setOutputRange the output side; both refresh the factors between the two, which the inline
 * conversions of the class then use. Panning and zooming read the new bounds off the present
 * mapping, feed them to setRange and then centre the output again. Only the mode, the requested
 * bounds and the key flag are stored, so loading ends with setRange to rebuild the rest.
 */
#include "notes/LinLogConverter.h"

#include "notes/FrequencyConverter.h"
#include "texts/StringTable.h"

#include <algorithm>

namespace
{
constexpr double kSmallestSpan = 1e-11;

// The part of a frequency axis where it can be aligned to piano keys.
constexpr double kLowestKeyHz = 16.0;
constexpr double kHighestKeyHz = 18000.0;
constexpr int kWhiteKeyUnits = 4;

// Where panning and zooming stop.
constexpr double kAxisMin = 1.0;
constexpr double kAxisMax = 200000.0;
constexpr double kLinearScrollMax = 20000.0;
constexpr double kNarrowestZoomCents = 300.0;

bool isOnKeyboard(double frequency)
{
    return frequency >= kLowestKeyHz && frequency <= kHighestKeyHz;
}

int leftKeyEdge(const FrequencyConverter &notes, double frequency)
{
    return notes.keyboardUnits[static_cast<std::size_t>(notes.semitoneIndex(frequency))];
}
} // namespace

// Without recompute the scaled bounds still belong to the old mode until setRange is called.
void LinLogConverter::setScaleMode(int mode, bool recompute)
{
    if (mode == scaleMode)
        return;
    scaleMode = mode;
    changed = true;
    if (recompute)
        setRange(requiredMin, requiredMax, true);
}

void LinLogConverter::setSteps(int steps)
{
    setOutputRange(0.0, std::max(steps, 1));
}

void LinLogConverter::setOutputRange(double from, double to)
{
    if (orderBounds && from > to)
        std::swap(from, to);
    outputFrom = from;
    outputTo = to;
    outputSize = to - from;
    centreOutput();
    updateFactors();
}

void LinLogConverter::setRange(double min, double max, bool snapToPianoKeys)
{
    // In logarithmic mode both bounds end up at 1 or more, so the logarithm is defined: NaN
    // becomes 0 and then 1.
    for (double *bound : {&min, &max}) {
        if (!std::isfinite(*bound))
            *bound = 0.0;
        if (scaleMode != Linear && *bound < 1.0)
            *bound = 1.0;
    }
    if (orderBounds && min > max)
        std::swap(min, max);
    // Kept before the widening below, so that a later recomputation starts from the request and
    // does not widen an already widened range.
    requiredMin = min;
    requiredMax = max;
    adjustPianoKeys = snapToPianoKeys;

    if (snapToPianoKeys) {
        const FrequencyConverter &notes = FrequencyConverter::instance();
        if (isOnKeyboard(min))
            min = notes.unitFrequency(leftKeyEdge(notes, min));
        if (isOnKeyboard(max))
            max = notes.unitFrequency(leftKeyEdge(notes, max) + kWhiteKeyUnits);
    }
    // Equal bounds would give a span of 0 and a division by zero further down; 50..50 becomes
    // 50..51.
    if (std::abs(max - min) < kSmallestSpan)
        max = min + 1.0;

    // The reference has to be set before valueToScaled is called, which divides by it in
    // logarithmic mode. There scaledMin becomes 0 and scaledMax the octaves between the bounds: 4
    // for 100..1600.
    reference = min;
    referenceInverse = 1.0 / min;
    scaledMin = valueToScaled(min);
    scaledMax = valueToScaled(max);
    scaledSpan = scaledMax - scaledMin;
    scaledCentre = (scaledMin + scaledMax) * 0.5;
    scaledPerOutput = outputSize != 0.0 ? scaledSpan / outputSize : 0.0;
    outputPerScaled = outputSize / scaledSpan;
    changed = true;
}

void LinLogConverter::assignKeepingSteps(const LinLogConverter &other)
{
    const double ownSize = outputSize;
    const bool ownInverted = inverted;
    *this = other;
    // With equal size and direction the whole copy stands, including the other's output offset and
    // centre. Otherwise setSteps lays the copied range over [0, own size].
    if (ownSize == other.outputSize && ownInverted == other.inverted)
        return;
    setSteps(static_cast<int>(ownSize));
    inverted = ownInverted;
}

bool LinLogConverter::scrollBy(double delta)
{
    // A positive delta brings lower values into view: with 100..200 on 100 steps, a delta of 10
    // gives 90..190.
    double low = stepToValue(outputFrom - delta);
    double high = stepToValue(outputTo - delta);
    if (scaleMode != Linear) {
        // The span in octaves stays the same at the limits.
        const double ratio = std::exp2(scaledSpan);
        // For a range of four octaves the ratio is 16, so the lower stop gives 1..16 and the upper
        // one 12500..200000.
        if (low < kAxisMin) {
            low = kAxisMin;
            high = ratio;
        } else if (high > kAxisMax) {
            low = kAxisMax / ratio;
            high = kAxisMax;
        }
    } else if (low < kAxisMin) {
        low = kAxisMin;
        high = std::min(scaledSpan + kAxisMin, kLinearScrollMax);
    } else if (high > kLinearScrollMax) {
        low = std::max(kLinearScrollMax - scaledSpan, kAxisMin);
        high = kLinearScrollMax;
    }
    setRange(low, high, false);
    // setRange leaves outputCentre alone. A shift left by an earlier zoom is already contained in
    // low and high and would count twice.
    centreOutput();
    return true;
}

bool LinLogConverter::zoomAt(int pixel, double factor, double keepValue, bool clampAtLimit)
{
    // The pixel is the fixed point: with output 0..100, pixel 50 and factor 2, the new ends are
    // the values at steps 25 and 75.
    double low = stepToValue(pixel + (outputFrom - pixel) / factor);
    double high = stepToValue(pixel + (outputTo - pixel) / factor);
    // What is cut off below is added above: -4..96 becomes 1..101.
    if (low < kAxisMin)
        high += kAxisMin - low;
    if (high > kAxisMax && !clampAtLimit)
        return false;
    low = std::max(low, kAxisMin);
    high = std::min(high, kAxisMax);
    // Written as a negation so that NaN bounds are refused too. All refusals come before setRange,
    // which keeps the mapping intact.
    if (!(low < high))
        return false;
    // Only narrowing is tested, so a range that is already this small can still be zoomed out.
    if (factor >= 1.0 && intervalInCents(high / low) <= kNarrowestZoomCents)
        return false;

    setRange(low, high, false);
    centreOutput();
    // Moves the centre by whole steps: if keepValue now lands on step 47 and the pixel is 50, the
    // centre goes up by 3.
    if (keepValue != 0.0)
        outputCentre -= roundHalfUp(valueToStep(keepValue)) - pixel;
    return true;
}

int LinLogConverter::minNoteIndex() const
{
    return FrequencyConverter::instance().noteListPosition(requiredMin);
}

int LinLogConverter::maxNoteIndex() const
{
    return FrequencyConverter::instance().noteListPosition(requiredMax);
}

std::string LinLogConverter::description() const
{
    const FrequencyConverter &notes = FrequencyConverter::instance();
    std::string text;
    if (const StringTable *texts = StringTable::instance())
        texts->formatString(StringTable::FrequencyScaleDescription, text,
                            notes.noteName(notes.semitoneIndex(requiredMin)),
                            notes.noteName(notes.semitoneIndex(requiredMax)), roundHalfUp(requiredMin),
                            roundHalfUp(requiredMax), scaleMode == Linear ? "lin" : "log");
    return text;
}

void LinLogConverter::visitAttributes(const StoredAttributes &stored)
{
    stored.value("scaleMode", scaleMode);
    stored.value("requiredMin", requiredMin);
    stored.value("requiredMax", requiredMax);
    stored.value("adjustPianoKeys", adjustPianoKeys);
}

void LinLogConverter::loadFromElement(const AdvXMLParser::Element &element)
{
    LoadableFromXML::loadFromElement(element);
    // Any stored mode other than 0 counts as logarithmic.
    if (scaleMode != Linear)
        scaleMode = Logarithmic;
    setRange(requiredMin, requiredMax, adjustPianoKeys);
}

// Only the output side has changed here, so the scaled bounds stay. An output size of 0 gives a
// factor of 0, and every step then maps to the centre value.
void LinLogConverter::updateFactors()
{
    if (scaledSpan == 0.0)
        scaledSpan = 1.0;
    scaledPerOutput = outputSize != 0.0 ? scaledSpan / outputSize : 0.0;
    outputPerScaled = outputSize / scaledSpan;
}
