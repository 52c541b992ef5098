/*
 * Makes test sounds in memory and plays them back through the wave data source interface. The
 * generator functions return plain vectors of float samples, and a Source takes over such a vector
 * and serves any range of it to the code under test. Along the way it counts the frames asked of
 * it, so that a test can tell how much reading its subject causes.
 */
#pragma once

#include "audio/WaveViewModelDataSource.h"

#include <algorithm>
#include <atomic>
#include <cmath>
#include <functional>
#include <random>
#include <vector>

/// Signals built from formulas.
namespace TestSignals
{

constexpr double kTwoPi = 6.283185307179586;

inline std::vector<float> sine(int count, double rate, double frequency, double amplitude = 1.0)
{
    std::vector<float> samples(static_cast<std::size_t>(count));
    for (int i = 0; i < count; ++i)
        samples[i] = static_cast<float>(amplitude * std::sin(kTwoPi * frequency * i / rate));
    return samples;
}

/// Harmonics with the amplitude that `amplitude(n, Hz)` gives, each with a phase of its own, up to 0.45 x rate.
/// The fundamental at time t (seconds) is frequency(t).
inline std::vector<float> harmonics(int count, double rate, const std::function<double(double)> &frequency,
                                    const std::function<double(int, double)> &amplitude)
{
    std::vector<float> samples(static_cast<std::size_t>(count), 0.0f);
    // The number of partials is fixed by the pitch at time 0, which must not be zero: 220 Hz at
    // 44100 gives 19845 / 220, so 90 partials.
    const int partials = std::min(static_cast<int>(0.45 * rate / frequency(0.0)), 100);
    double phase = 0.0;
    for (int i = 0; i < count; ++i) {
        const double now = frequency(i / rate);
        for (int n = 1; n <= partials; ++n) {
            const double level = amplitude(n, n * now);
            if (level != 0.0)
                samples[i] += static_cast<float>(level * std::sin(n * phase + n * n));
        }
        // The phase adds up step by step, so a gliding pitch makes no jump. Wrapping at a full
        // turn changes nothing, because each partial uses a whole multiple of it.
        phase = std::fmod(phase + kTwoPi * now / rate, kTwoPi);
    }
    return samples;
}

/// Noise; smoothing 0 gives white, values near 1 leave only low frequencies.
inline std::vector<float> noise(int count, unsigned seed, double amplitude, double smoothing = 0.0)
{
    std::mt19937 random(seed);
    std::normal_distribution<double> normal(0.0, amplitude);
    std::vector<float> samples(static_cast<std::size_t>(count));
    double level = 0.0;
    for (float &sample : samples) {
        level = level * smoothing + normal(random) * (1.0 - smoothing);
        sample = static_cast<float>(level);
    }
    return samples;
}

/// Zeros outside the samples, like every source.
class Source : public WaveViewModelDataSource
{
public:
    explicit Source(std::vector<float> sound, int sampleRate = 44100)
        : samples(std::move(sound))
        , rate(sampleRate)
    {
    }

    int getNumFrames() const override { return static_cast<int>(samples.size()); }
    int getSampleRate() const override { return rate; }
    void readFrames(float *output, int startFrame, int frameCount, bool, bool) override
    {
        // Counts the frames asked for, also those outside the samples that are answered with
        // zeros.
        framesRead += frameCount;
        for (int i = 0; i < frameCount; ++i) {
            const int frame = startFrame + i;
            output[i] = frame >= 0 && frame < getNumFrames() ? samples[static_cast<std::size_t>(frame)] : 0.0f;
        }
    }

    std::vector<float> samples;
    int rate;
    std::atomic<long long> framesRead{0};
};

} // namespace TestSignals
