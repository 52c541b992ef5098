#include "options/AnalyzerData.h"

#include "foundation/Rounding.h"
#include "xml/LoadingUserSettings.h"

#include <algorithm>
#include <cmath>

namespace Options
{

namespace
{
constexpr int kSmallestExponent = 4;
constexpr int kLargestExponent = 13;
constexpr double kMinUpdates = 0.01;
constexpr double kMaxUpdates = 1000;

int clampTransformSize(int n)
{
    return std::clamp(n, 1 << kSmallestExponent, 1 << kLargestExponent);
}

/// Also makes numbers from files usable: a rate of 0 would lead to divisions by zero.
double usableRate(double updates, double fallback)
{
    return std::isfinite(updates) ? std::clamp(updates, kMinUpdates, kMaxUpdates) : fallback;
}
} // namespace

void AnalyzerData::setNumPointsPerTransform(int n)
{
    numPointsPerTransform = clampTransformSize(n);
    numPointsPerHDTransform = std::max(numPointsPerHDTransform, numPointsPerTransform);
}

void AnalyzerData::setNumPointsPerHDTransform(int n)
{
    numPointsPerHDTransform = clampTransformSize(n);
}

void AnalyzerData::transformSizeExponentRange(int &smallest, int &largest) const
{
    smallest = kSmallestExponent;
    largest = kLargestExponent;
}

int AnalyzerData::framesPerBuffer(int sampleRate) const
{
    const int cap = std::min(numPointsPerTransform, numPointsPerHDTransform);
    const double frames = std::min(sampleRate / updatesPerSecond, double(cap));
    return std::min((roundHalfUp(frames) + 15) & ~15, cap);
}

double AnalyzerData::bufferTiming(int sampleRate, double &milliseconds, int &frames) const
{
    frames = framesPerBuffer(sampleRate);
    milliseconds = frames * (1000.0 / sampleRate);
    return 1000.0 / milliseconds;
}

void AnalyzerData::setUpdatesPerSecond(double updates)
{
    updatesPerSecond = std::clamp(updates, kMinUpdates, kMaxUpdates);
}

void AnalyzerData::setPitchUpdatesPerSecond(double updates)
{
    pitchUpdatesPerSecond = std::clamp(updates, kMinUpdates, kMaxUpdates);
}

void AnalyzerData::setColorMapTop(double db)
{
    colorMapTop = std::clamp(db, -50.0, 0.0);
}

void AnalyzerData::setColorMapRange(double db)
{
    colorMapRange = std::clamp(db, 5.0, 200.0);
}

double AnalyzerData::brightestLevel(double top, double range)
{
    constexpr double kLoudVoice = -20.0;
    constexpr double kMostRoom = 0.25; // of the range: a narrow one keeps its colours
    return std::max(std::min(top, kLoudVoice), top - kMostRoom * range);
}

void AnalyzerData::setNormalizedSpectrumRange(double db)
{
    normalizedSpectrumRange = std::clamp(db, 5.0, 200.0);
}

void AnalyzerData::loadFromElement(const AdvXMLParser::Element &element)
{
    if (!loadingUserSettings)
        resetDefaults();

    readAttribute(updatesPerSecond, element, "updatesPerSecond");
    int points = 1024;
    readAttribute(points, element, "numPointsPerTransform");
    setNumPointsPerTransform(points);
    points = 32768;
    readAttribute(points, element, "numPointsPerHDTransform");
    setNumPointsPerHDTransform(points);
    readAttribute(colorMapTop, element, "colorMapTop");
    readAttribute(colorMapRange, element, "colorMapRange");
    readAttribute(normalizedSpectrumRange, element, "normalizedSpectrumRange");
    readEnumAttribute(windowFunction, element, "windowFunction2", 6, int(BlackmanNuttall));
    readAttribute(pitchUpdatesPerSecond, element, "pitchUpdatesPerSecond");
    readAttribute(pitchThreshold, element, "pitchThreshold");
    readAttribute(avgPitchDuration, element, "avgPitchDuration");
    readAttribute(storedFreqDisplayDigits, element, "freqDisplayDigits");
    readAttribute(ltasDuration, element, "ltasDuration");
    readAttribute(calculatePeaks, element, "calculatePeaks");
    readAttribute(lowestFrequency, element, "lowestFrequency");
    readAttribute(minimumClarity, element, "minimumClarity");
    readAttribute(minimumIntensity, element, "minimumIntensity");
    useHighPassFilterBeforePitch = true;
    readAttribute(preferHarmonicFundamental, element, "preferHarmonicFundamental");
    eggOptions.loadFromElement(element.child("EggOptions"));

    const AnalyzerData defaults;
    updatesPerSecond = usableRate(updatesPerSecond, defaults.updatesPerSecond);
    pitchUpdatesPerSecond = usableRate(pitchUpdatesPerSecond, defaults.pitchUpdatesPerSecond);
}

void AnalyzerData::saveToElement(AdvXMLParser::Element &element) const
{
    setAttributeValue(element, "useMaximumFreqResolution", useMaximumFreqResolution());
    setAttributeValue(element, "updatesPerSecond", updatesPerSecond);
    setAttributeValue(element, "numPointsPerTransform", numPointsPerTransform);
    setAttributeValue(element, "numPointsPerHDTransform", numPointsPerHDTransform);
    setAttributeValue(element, "colorMapTop", colorMapTop);
    setAttributeValue(element, "colorMapRange", colorMapRange);
    setAttributeValue(element, "normalizedSpectrumRange", normalizedSpectrumRange);
    setAttributeValue(element, "windowFunction2", windowFunction);
    setAttributeValue(element, "pitchUpdatesPerSecond", pitchUpdatesPerSecond);
    setAttributeValue(element, "pitchThreshold", pitchThreshold);
    setAttributeValue(element, "avgPitchDuration", avgPitchDuration);
    setAttributeValue(element, "freqDisplayDigits", storedFreqDisplayDigits);
    setAttributeValue(element, "ltasDuration", ltasDuration);
    setAttributeValue(element, "calculatePeaks", calculatePeaks);
    setAttributeValue(element, "lowestFrequency", lowestFrequency);
    setAttributeValue(element, "minimumClarity", minimumClarity);
    setAttributeValue(element, "minimumIntensity", minimumIntensity);
    setAttributeValue(element, "useHighPassFilterBeforePitch", useHighPassFilterBeforePitch);
    setAttributeValue(element, "preferHarmonicFundamental", preferHarmonicFundamental);
    eggOptions.saveToElement(element.makeChild("EggOptions"));
}

} // namespace Options
