#pragma once

#include "pitch/AutoCorrelation.h"
#include "pitch/BasicNsdfDetector.h"
#include "pitch/PitchFilterBase.h"
#include "pitch/SquareDifference.h"
#include "signal/RealFFT.h"

#include <vector>

namespace pitch
{

/// Finds the period as a peak of the normalised square difference function and, given the frame's spectrum,
/// decides between octaves by the levels of the harmonics. Only the set-up operations allocate.
class NsdfDetector : public PitchFilterBase
{
public:
    NsdfDetector() = default;
    NsdfDetector(int bufferSize, double sampleRate, double threshold) { init(bufferSize, sampleRate, threshold); }

    /// The buffer is the power of two at or above `window`, or above sampleRate / divisor when `window` is 0.
    void setup(int window, double divisor, double sampleRate, double threshold);
    void initFromOptions(int sampleRate, const Options::AnalyzerData &options) override;
    /// The buffer that initFromOptions makes.
    static int bufferSizeFor(int sampleRate, const Options::AnalyzerData &options);
    void init(int bufferSize, double sampleRate, double threshold) override;
    /// Makes room for two periods of the lowest frequency.
    void initForLowestFrequency(double sampleRate, double lowestHz, double threshold);

    void setLowestFrequency(double hz) override;
    void setMinimumClarity(double clarity) override { m_minimumClarity = clarity; }
    /// Quieter frames have no pitch; dB of the largest sample.
    void setMinimumIntensity(double db) { m_minimumIntensity = db; }
    void setPreferHarmonicFundamental(bool prefer) { m_preferHarmonicFundamental = prefer; }
    void setHarmonicScorer(const SpectrumLevelView *view, int windowLength) override;

    int bufferSize() const override { return m_window.empty() ? m_bufferSize : static_cast<int>(m_window.size()); }
    bool detectPitch(const float *frame, double *pitch, float previousPitch) override;
    bool detectPitchFromDoubles(const double *frame, double *pitch, float previousPitch);

private:
    struct KeyMaximum {
        int position; ///< lag - 1
        float value;
    };

    float *inputFrame() { return m_window.empty() ? m_autoCorrelation.frame() : m_spectrum.input(); }
    double levelDb(float loudest) const;
    bool isCutOff(float loudest) const;
    Peak findPeriod(float previousPitch);
    void removeOffset();
    double removeRumble();
    int findKeyMaxima();
    int pickCandidate(int best, float previousPitch);
    int rescoreCandidates(float previousPitch) const;
    bool lasts(double &period) const;
    bool middleRepeats(int firstLag, int lastLag) const;
    bool isVoiced(double frequency, double clarity, float previousPitch) const;
    bool isBetweenNotes(double frequency, double clarity);
    bool detectPitchCore(double *pitch, float previousPitch);

    int m_bufferSize = 0;
    std::vector<KeyMaximum> m_keyMaxima;
    AutoCorrelation m_autoCorrelation;
    BasicNsdfDetector m_half; ///< of the frame
    std::vector<double> m_nsdf;
    double m_sampleRate = 0.0;
    int m_lagsPerSample = 1;
    double m_lagRate = 0.0; ///< lags in a second
    double m_minimumIntensity = -135.0;
    double m_levelFloor = -135.0;
    double m_lowestFrequency = 0.0;
    int m_maxLag = 0;
    int m_lagCount = 0; ///< computed of m_nsdf
    double m_threshold = 0.0;
    double m_minimumClarity = 0.34;
    bool m_preferHarmonicFundamental = true;
    const SpectrumLevelView *m_harmonicScorer = nullptr;
    RealFFT m_spectrum;          ///< where the analyzer's is too short
    std::vector<float> m_window; ///< of that spectrum; empty without one
};

/// Two characters, such as "C#" or "A ". Negative semitones wrap.
const char *semitoneName(int semitone, bool sharp);

} // namespace pitch
