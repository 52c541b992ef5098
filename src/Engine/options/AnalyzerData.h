#pragma once

#include "options/TLOptions.h"
#include "xml/LoadableFromXML.h"

#include <algorithm>

namespace Options
{

/// Parameters of the sound analysis that every analysis view uses. A plain value; option pages edit a copy.
class AnalyzerData : public LoadableFromXML
{
public:
    enum WindowFunction { Rectangle, Hamming, Hann, Blackman, Nuttall, Bartlett, BlackmanNuttall };

    void resetDefaults() { *this = AnalyzerData(); }

    /// Keeps n within 16..8192 and raises the other transform to it when that is smaller.
    void setNumPointsPerTransform(int n);
    void setNumPointsPerHDTransform(int n);
    /// The smallest and largest size offered, as exponents of 2.
    void transformSizeExponentRange(int &smallest, int &largest) const;

    /// The option was withdrawn: it always stays off.
    void setUseMaximumFreqResolution(bool) {}
    bool useMaximumFreqResolution() const { return false; }

    /// Frames between two analysis updates: a multiple of 16, no more than the smaller transform.
    int framesPerBuffer(int sampleRate) const;
    /// Effective updates per second, with the length of one buffer.
    double bufferTiming(int sampleRate, double &milliseconds, int &frames) const;

    /// Digits after the point of frequency labels.
    int freqDisplayDigits() const { return 0; }

    void setUpdatesPerSecond(double updates);
    void setPitchUpdatesPerSecond(double updates);
    void setColorMapTop(double db) { colorMapTop = std::clamp(db, -50.0, 0.0); }
    void setColorMapRange(double db) { colorMapRange = std::clamp(db, 5.0, 200.0); }
    void setNormalizedSpectrumRange(double db) { normalizedSpectrumRange = std::clamp(db, 5.0, 200.0); }
    /// The level in dB from which on the spectrogram has the last colour, for levels shown from top - range to top. The
    /// room that the axis leaves for the loudest partials takes no colours away from ordinary voices.
    static double brightestLevel(double top, double range);

    void visitAttributes(const StoredAttributes &stored) override;
    void loadFromElement(const AdvXMLParser::Element &element) override;
    std::string elementName() const override { return "AnalyzerData"; }

    int numPointsPerTransform = 8192;   ///< of the spectrogram
    int numPointsPerHDTransform = 8192; ///< of the short-term spectrum
    double updatesPerSecond = 12.0;     ///< 0.01..1000
    double colorMapTop = -20.0;         ///< dB, -50..0
    double colorMapRange = 60.0;        ///< dB, 5..200
    double normalizedSpectrumRange = 30.0;
    int windowFunction = BlackmanNuttall;
    double pitchUpdatesPerSecond = 44.0;
    double pitchThreshold = 0.85;
    double avgPitchDuration = 0.2; ///< seconds
    int storedFreqDisplayDigits = 0;
    double ltasDuration = 0.2; ///< seconds
    bool calculatePeaks = false;
    double lowestFrequency = 65.0;   ///< Hz, the lowest pitch reported
    double minimumClarity = 0.5;     ///< 0..1, of a detected pitch
    double minimumIntensity = -50.0; ///< dB, of a detected pitch
    bool useHighPassFilterBeforePitch = false;
    bool preferHarmonicFundamental = true;
    TLOptions eggOptions;
};

} // namespace Options
