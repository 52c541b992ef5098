/*
 * Keeps the analysis parameters within usable limits and derives the buffer length from them. The
 * setters clamp at once, whereas loading writes the fields directly and therefore repeats the
 * checks afterwards. framesPerBuffer turns the wanted update rate into a frame count, and
 * bufferTiming reports the rate that really results from it.
 */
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
    // The limits are 16 and 8192; sizes between them pass unchanged, even if they are no power of
    // 2.
    return std::clamp(n, 1 << kSmallestExponent, 1 << kLargestExponent);
}

/// Also makes numbers from files usable: a rate of 0 would lead to divisions by zero.
double usableRate(double updates, double fallback)
{
    // NaN needs the fallback because clamp would let it through. A finite 0 becomes 0.01.
    return std::isfinite(updates) ? std::clamp(updates, kMinUpdates, kMaxUpdates) : fallback;
}
} // namespace

void AnalyzerData::setNumPointsPerTransform(int n)
{
    numPointsPerTransform = clampTransformSize(n);
    // With 1024 for the HD transform, setting 4096 here raises both to 4096. The other setter has
    // no such coupling, which is why framesPerBuffer looks for the smaller of the two.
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
    // Adding 15 and clearing the low four bits rounds up to a multiple of 16. At 44100 Hz and 12
    // updates, 3675 frames become 3680.
    return std::min((roundHalfUp(frames) + 15) & ~15, cap);
}

double AnalyzerData::bufferTiming(int sampleRate, double &milliseconds, int &frames) const
{
    frames = framesPerBuffer(sampleRate);
    milliseconds = frames * (1000.0 / sampleRate);
    // Differs from updatesPerSecond because of the rounding and the cap: 3680 frames at 44100 Hz
    // last 83.4 ms, which makes 11.98 updates instead of 12.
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

double AnalyzerData::brightestLevel(double top, double range)
{
    constexpr double kLoudVoice = -20.0;
    constexpr double kMostRoom = 0.25; // of the range: a narrow one keeps its colours
    // A top of 0 with a range of 100 gives -20; with a range of 60 at most 15 dB are given up, so
    // the result is -15. A top of -20 or lower is returned as it is.
    return std::max(std::min(top, kLoudVoice), top - kMostRoom * range);
}

void AnalyzerData::visitAttributes(const StoredAttributes &stored)
{
    // A local variable takes the stored value, so a file that still has the option switched on
    // changes nothing.
    bool withdrawn = useMaximumFreqResolution();
    stored.value("useMaximumFreqResolution", withdrawn);
    stored.value("updatesPerSecond", updatesPerSecond);
    stored.value("numPointsPerTransform", numPointsPerTransform);
    stored.value("numPointsPerHDTransform", numPointsPerHDTransform);
    stored.value("colorMapTop", colorMapTop);
    stored.value("colorMapRange", colorMapRange);
    stored.value("normalizedSpectrumRange", normalizedSpectrumRange);
    stored.choice("windowFunction2", windowFunction, 6, int(BlackmanNuttall));
    stored.value("pitchUpdatesPerSecond", pitchUpdatesPerSecond);
    stored.value("pitchThreshold", pitchThreshold);
    stored.value("avgPitchDuration", avgPitchDuration);
    stored.value("freqDisplayDigits", storedFreqDisplayDigits);
    stored.value("ltasDuration", ltasDuration);
    stored.value("calculatePeaks", calculatePeaks);
    stored.value("lowestFrequency", lowestFrequency);
    stored.value("minimumClarity", minimumClarity);
    stored.value("minimumIntensity", minimumIntensity);
    stored.value("useHighPassFilterBeforePitch", useHighPassFilterBeforePitch);
    stored.value("preferHarmonicFundamental", preferHarmonicFundamental);
    stored.record("EggOptions", eggOptions);
}

void AnalyzerData::loadFromElement(const AdvXMLParser::Element &element)
{
    // User settings are loaded over the present values, anything else over the defaults.
    if (!loadingUserSettings)
        resetDefaults();
    // Set before the load so that stored sizes can replace them. If 32768 remains, the clamp below
    // brings it to 8192.
    numPointsPerTransform = 1024;
    numPointsPerHDTransform = 32768;
    LoadableFromXML::loadFromElement(element);
    numPointsPerTransform = clampTransformSize(numPointsPerTransform);
    numPointsPerHDTransform = clampTransformSize(numPointsPerHDTransform);
    // Comes after the load on purpose: the filter is on whatever was stored.
    useHighPassFilterBeforePitch = true;

    // A fresh object supplies the fallback rates, 12 and 44, for stored values that are not
    // finite.
    const AnalyzerData defaults;
    updatesPerSecond = usableRate(updatesPerSecond, defaults.updatesPerSecond);
    pitchUpdatesPerSecond = usableRate(pitchUpdatesPerSecond, defaults.pitchUpdatesPerSecond);
}

} // namespace Options
