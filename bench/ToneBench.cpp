/*
 * Compares the tone generator with a direct sum of sines for a steady tone of 100 Hz. Each call
 * starts from nothing on both sides, with a new buffer or a new generator, so no state passes from
 * one call to the next.
 */
#include "Harness.h"

#include "synthesis/SoundGenerator.h"

#include <cmath>
#include <vector>

namespace
{
constexpr int kRate = 44100;
constexpr int kSeconds = 3;
constexpr int kPartials = 200;
constexpr double kFundamental = 100;

/// Three seconds with 200 partials against the bare sums of as many sine waves.
const bench::Entry tone("tone-generator", 2, [] {
    const auto sines = [] {
        std::vector<double> sum(kSeconds * kRate);
        // 200 partials of 132,300 samples make about 26 million sines. The highest lies at 20,000
        // Hz, below half the sample rate.
        for (int partial = 1; partial <= kPartials; ++partial) {
            const double step = 2 * M_PI * partial * kFundamental / kRate;
            for (std::size_t i = 0; i < sum.size(); ++i)
                sum[i] += std::sin(step * static_cast<double>(i)) / partial;
        }
        bench::keep(sum.data());
    };
    const auto sound = [] {
        Options::ToneGeneratorOptions settings;
        settings.duration = kSeconds;
        settings.fundamentalFrom = settings.fundamentalTo = kFundamental;
        settings.numHarmonics = kPartials;
        settings.overtoneAmplitudeType = 2;
        // Built anew each time, because the loop runs the generator to its end.
        SoundGenerator generator(settings, kRate, 1);
        while (generator.position() < generator.frameCount())
            bench::keep(generator.render([] { return true; }).data());
    };
    return bench::Contest{sines, sound};
});
} // namespace
