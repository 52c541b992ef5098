/*
 * Compares the program's own real-to-complex transform of 8192 samples with FFTW's. The buffers,
 * the plan and the PackedFFT are made once, before the timing, so only the transforms are
 * measured.
 */
#include "Harness.h"

#include "signal/PackedFFT.h"

#include <fftw3.h>

#include <cmath>
#include <memory>

namespace
{
constexpr int kSize = 8192;

/// Both sides work on the same buffers, so that only the calls differ.
struct Transform {
    float *samples = fftwf_alloc_real(kSize);
    // FFTW writes kSize / 2 + 1 complex values, here 4097, which take 8194 floats.
    float *spectrum = fftwf_alloc_real(kSize + 2);
    // Needs both buffers, so it's declared after them. FFTW_ESTIMATE plans without running trial
    // transforms, which keeps the preparation short.
    fftwf_plan plan = fftwf_plan_dft_r2c_1d(kSize, samples, reinterpret_cast<fftwf_complex *>(spectrum), FFTW_ESTIMATE);
    PackedFFT fft{kSize};

    Transform()
    {
        for (int i = 0; i < kSize; ++i)
            samples[i] = std::sin(0.1f * static_cast<float>(i));
    }
    ~Transform()
    {
        fftwf_destroy_plan(plan);
        fftwf_free(spectrum);
        fftwf_free(samples);
    }
};

const bench::Entry entry("fft-8192", 1.1, [] {
    const auto transform = std::make_shared<Transform>();
    return bench::Contest{[transform] {
                              fftwf_execute(transform->plan);
                              bench::keep(transform->spectrum);
                          },
                          [transform] {
                              transform->fft.forward(transform->samples, transform->spectrum);
                              bench::keep(transform->spectrum);
                          }};
});
} // namespace
