/*
 * Times the spectrogram and the pitch detector against plain FFTW transforms over ten minutes of
 * generated sound. Spectrogram and Pitch each own a sound, the code under test and the bare
 * transforms, and are built once per entry, before any timing. A call on either side does the same
 * amount of work, a number of columns or one estimate, then moves on through the sound and starts
 * over near its end. In Spectrogram the two sides keep separate places in the sound, in Pitch they
 * share one.
 */
#include "Harness.h"

#include "analysis/FrequencyAndPitchAnalyzer.h"
#include "audio/WaveViewModelDataSource.h"
#include "options/AnalyzerData.h"
#include "pitch/NsdfDetector.h"
#include "spectrogram/FreqViewModelInput.h"
#include "spectrogram/FreqViewModelSpectrogram.h"

#include <fftw3.h>

#include <algorithm>
#include <cmath>
#include <memory>
#include <vector>

namespace
{
constexpr int kRate = 44100;
constexpr int kFrames = 10 * 60 * kRate;
constexpr int kColumns = 1000; ///< of a view, about 12 s at the default hop
constexpr int kPixels = 600;

/// Ten minutes of a gliding voice-like tone.
class Sound : public WaveViewModelDataSource
{
public:
    Sound()
    {
        double phase = 0.0;
        for (int i = 0; i < kFrames; ++i) {
            // The phase is summed step by step because the frequency changes: it swings between
            // 100 and 300 Hz, once in about 628,000 samples or 14 s.
            phase += 6.283185307 * (200.0 + 100.0 * std::sin(i * 1e-5)) / kRate;
            const double tone = std::sin(phase);
            // The division adds overtones, each about 0.54 times as strong as the one before. The
            // divisor never falls below 0.2, and the peaks stay near 0.3.
            samples[i] = static_cast<float>(0.2 * tone / (1.2 - std::cos(phase)));
        }
    }
    int getNumFrames() const override { return kFrames; }
    void readFrames(float *output, int startFrame, int frameCount, bool, bool) override
    {
        // Frames outside the sound read as silence. For startFrame -100 and frameCount 300, first
        // is 0 and end is 200, so output gets 100 zeros and then the first 200 samples.
        const int first = std::clamp(startFrame, 0, kFrames);
        const int end = std::clamp(startFrame + frameCount, first, kFrames);
        std::fill_n(output, frameCount, 0.0f);
        std::copy(samples.begin() + first, samples.begin() + end, output + (first - startFrame));
    }

    std::vector<float> samples = std::vector<float>(kFrames);
};

/// Window, transform, logarithm, with FFTW alone.
class BareSpectrum
{
public:
    // windowLength must not exceed points, since compute() writes that many samples into
    // m_samples. The rest of the buffer is zero padding.
    BareSpectrum(int points, int windowLength)
        : m_points(points)
    {
        m_window.resize(static_cast<std::size_t>(windowLength));
        FrequencyAnalyzer::fillWindow(6, m_window);
        std::fill_n(m_samples, points, 0.0f);
    }
    ~BareSpectrum()
    {
        fftwf_destroy_plan(m_plan);
        fftwf_free(m_bins);
        fftwf_free(m_samples);
    }
    void compute(const float *samples)
    {
        for (std::size_t i = 0; i < m_window.size(); ++i)
            m_samples[i] = samples[i] * m_window[i];
        fftwf_execute(m_plan);
        // The last of the m_points / 2 + 1 bins is left out. The logarithms can overwrite the
        // input because the bins have a buffer of their own.
        for (int bin = 0; bin < m_points / 2; ++bin) {
            const float power = m_bins[bin][0] * m_bins[bin][0] + m_bins[bin][1] * m_bins[bin][1];
            // The floor keeps a silent bin finite, at about -87.5 instead of minus infinity.
            m_samples[bin] = std::log(std::max(power, 1e-38f));
        }
        bench::keep(m_samples);
        // Restores the padding for the next call. With 4096 points and a window of 1000, the
        // logarithms filled 0 to 2047, and the next window would replace only 0 to 999 of them.
        std::fill_n(m_samples + m_window.size(), m_points - static_cast<int>(m_window.size()), 0.0f);
    }

private:
    int m_points;
    std::vector<float> m_window;
    float *m_samples = fftwf_alloc_real(m_points);
    fftwf_complex *m_bins = fftwf_alloc_complex(m_points / 2 + 1);
    // The plan is tied to these two buffers, so it has to be declared after them, and they after
    // m_points.
    fftwf_plan m_plan = fftwf_plan_dft_r2c_1d(m_points, m_samples, m_bins, FFTW_ESTIMATE | FFTW_PRESERVE_INPUT);
};

/// A window's spectrogram at the default settings, updated by the caller's thread.
struct Spectrogram {
    Spectrogram()
    {
        const Options::AnalyzerData options;
        const int windowLength = options.framesPerBuffer(kRate);
        analyzer.init(options.numPointsPerTransform, windowLength, options.windowFunction, kRate, 0.0);
        bare = std::make_unique<BareSpectrum>(options.numPointsPerTransform, windowLength);
        FreqViewLayout layout;
        layout.columnCount = kColumns;
        layout.pixelCount = kPixels;
        // Known only once analyzer.init() has run.
        layout.binCount = analyzer.binCount;
        layout.sampleRate = kRate;
        layout.scale.setSteps(kPixels);
        model.setAnalyzer(&analyzer);
        model.setStreamFilterCache(&sound);
        model.setPitchOptions(layout, true, true, false);
        input.setDisplayMode(2, 0);
        input.setWindow(windowLength, analyzer.binCount);
        input.setColumnCount(kColumns);
        input.setColorMapRange(options.colorMapTop, options.colorMapRange);
        input.setLength(kFrames);
        input.setColumnRange({0, kColumns});
        // The first full view is computed here, outside the timing, so that a scroll by 30 finds
        // 970 of its columns in the view before.
        update();
    }
    void update()
    {
        // One whole turn of the store on a single thread: fill, swap, then take and give back as a
        // painter would. The pending updates are cleared last, after model.update() has read them
        // from the input.
        input.applyColumnRange();
        model.update(input, true);
        model.store()->swapAfterUpdate();
        model.store()->acquireForPainting();
        model.store()->releaseAfterPainting();
        input.clearPendingUpdates();
    }
    /// Starts over after the last full view.
    void scroll(int columns)
    {
        const int first = input.visibleColumnRange.start + columns;
        // A view is never cut short at the end of the sound: if the next 1000 columns don't fit,
        // the view jumps back to column 0.
        const bool fits = first + kColumns <= input.fileColumnRange.end;
        input.setColumnRange(fits ? FrameRange(first, first + kColumns) : FrameRange(0, kColumns));
        update();
    }
    void computeBare(int columns)
    {
        for (int i = 0; i < columns; ++i) {
            // One transform for each new column, at the same hop as the view. The modulus leaves a
            // whole window of samples after bareFrame.
            bareFrame = (bareFrame + input.framesPerColumn) % (kFrames - input.windowLength);
            bare->compute(sound.samples.data() + bareFrame);
        }
    }

    // The model is given pointers to the sound and the analyzer, so both are declared before it
    // and destroyed after it.
    Sound sound;
    FrequencyAnalyzer analyzer;
    FreqViewModelInput input;
    FreqViewModelSpectrogram model;
    std::unique_ptr<BareSpectrum> bare;
    int bareFrame = 0;
};

bench::Contest scrollBy(int columns)
{
    const auto spectrogram = std::make_shared<Spectrogram>();
    return {[=] { spectrogram->computeBare(columns); }, [=] { spectrogram->scroll(columns); }};
}

/// View after view through the ten minutes.
const bench::Entry pages("spectrogram-10-minutes", 2.0, [] { return scrollBy(kColumns); });
/// Holds only when no more than the new columns are analysed.
const bench::Entry scrolling("spectrogram-scroll-30", 2.0, [] { return scrollBy(30); });

/// One pitch estimate after the other, 44 a second. The spectrum that the detector scores harmonics with is there
/// already: the spectrogram has computed it.
struct Pitch {
    Pitch()
    {
        const Options::AnalyzerData options;
        detector.initFromOptions(kRate, options);
        analyzer.setPitchFilter(&detector);
        analyzer.init(options.numPointsPerTransform, options.framesPerBuffer(kRate), options.windowFunction, kRate,
                      0.0);
        // Done once, on the start of the sound, so that estimate() doesn't pay for a spectrum.
        analyzer.computePowerInPlace(sound.samples.data());
        std::fill_n(samples, 2 * detector.bufferSize(), 0.0);
    }
    ~Pitch()
    {
        fftw_destroy_plan(forward);
        fftw_destroy_plan(inverse);
        fftw_free(bins);
        fftw_free(samples);
    }
    const float *next()
    {
        // 44100 / 44 is 1002 in whole numbers. The modulus leaves bufferSize() samples to read
        // after the frame.
        frame = (frame + kRate / 44) % (kFrames - detector.bufferSize());
        return sound.samples.data() + frame;
    }
    void transformTwice()
    {
        // The inverse transform writes its result over samples, so each call has to copy its input
        // anew.
        std::copy_n(next(), detector.bufferSize(), samples);
        fftw_execute(forward);
        fftw_execute(inverse);
        bench::keep(samples);
    }
    void estimate()
    {
        // The last estimate goes in along with the new frame, so the calls depend on each other;
        // the first one starts from 0.
        detector.detectPitch(next(), &pitch, static_cast<float>(pitch));
        bench::keep(&pitch);
    }

    Sound sound;
    pitch::NsdfDetector detector{1024, kRate, 0.85};
    FrequencyAndPitchAnalyzer analyzer;
    // Sized by the detector, and in turn sizing the buffers that the plans need: the order of
    // these members matters.
    int size = 2 * detector.bufferSize();
    double *samples = fftw_alloc_real(size);
    fftw_complex *bins = fftw_alloc_complex(size / 2 + 1);
    fftw_plan forward = fftw_plan_dft_r2c_1d(size, samples, bins, FFTW_ESTIMATE);
    fftw_plan inverse = fftw_plan_dft_c2r_1d(size, bins, samples, FFTW_ESTIMATE);
    double pitch = 0.0;
    int frame = 0;
};

const bench::Entry pitchEntry("pitch-10-minutes", 1.5, [] {
    const auto pitch = std::make_shared<Pitch>();
    return bench::Contest{[pitch] { pitch->transformTwice(); }, [pitch] { pitch->estimate(); }};
});
} // namespace
