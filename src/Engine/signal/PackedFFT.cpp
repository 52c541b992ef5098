/*
 * Runs real FFTs through FFTW with plans that are shared by size. The constructor fetches the
 * plans from a table under a lock; after that, `forward` and `inverse` only read them and choose,
 * by the alignment of the caller's buffers, between the aligned and the general plan. An empty
 * transform has no plans, and both directions return at once.
 */
#include "signal/PackedFFT.h"

#include <fftw3.h>

#include <cassert>
#include <map>
#include <memory>
#include <mutex>

namespace
{
struct Plans {
    fftwf_plan forward, inverse;
    /// For buffers that do not lie on the borders that the plans above were made for.
    fftwf_plan forwardAnywhere, inverseAnywhere;

    explicit Plans(int size)
    {
        using Buffer = std::unique_ptr<float, decltype(&fftwf_free)>;
        // Scratch memory for planning only; every execution names its own buffers. As these two
        // are separate, the plans are valid only for transforms whose input and output are
        // separate too.
        const Buffer samples(fftwf_alloc_real(size), fftwf_free);
        const Buffer spectrum(fftwf_alloc_real(size + 2), fftwf_free);
        const auto bins = reinterpret_cast<fftwf_complex *>(spectrum.get());
        // FFTW_ESTIMATE picks a plan without timing candidates. FFTW_PRESERVE_INPUT matters for
        // the inverse, which by default may destroy its input, while `inverse` promises a const
        // spectrum.
        const unsigned flags = FFTW_ESTIMATE | FFTW_PRESERVE_INPUT;
        forward = fftwf_plan_dft_r2c_1d(size, samples.get(), bins, flags);
        inverse = fftwf_plan_dft_c2r_1d(size, bins, samples.get(), flags);
        forwardAnywhere = fftwf_plan_dft_r2c_1d(size, samples.get(), bins, flags | FFTW_UNALIGNED);
        inverseAnywhere = fftwf_plan_dft_c2r_1d(size, bins, samples.get(), flags | FFTW_UNALIGNED);
    }
};

/// Only the making of plans is not safe between threads.
const Plans *plansFor(int size)
{
    static std::mutex mutex;
    // Never destroyed: threads may still transform while the program ends.
    static auto *const plans = new std::map<int, Plans>;
    const std::lock_guard<std::mutex> lock(mutex);
    // Plans are made only when the size is new. Map entries do not move on later insertions, so
    // the pointer stays valid after the lock is released.
    return &plans->try_emplace(size, size).first->second;
}

bool areAligned(const float *a, const float *b)
{
    // Plans without FFTW_UNALIGNED may only run on buffers aligned like those they were made with,
    // which came from FFTW's own allocator. One misaligned buffer is enough to need the general
    // plan.
    return fftwf_alignment_of(const_cast<float *>(a)) == 0 && fftwf_alignment_of(const_cast<float *>(b)) == 0;
}
} // namespace

PackedFFT::PackedFFT(int size)
    : m_size(size > 0 ? size : 0)
{
    assert(m_size % 2 == 0);
    if (m_size > 0)
        m_plans = plansFor(m_size);
}

void PackedFFT::forward(const float *samples, float *spectrum) const
{
    if (!m_plans)
        return;
    const auto &plans = *static_cast<const Plans *>(m_plans);
    fftwf_execute_dft_r2c(areAligned(samples, spectrum) ? plans.forward : plans.forwardAnywhere,
                          const_cast<float *>(samples), reinterpret_cast<fftwf_complex *>(spectrum));
}

void PackedFFT::inverse(const float *spectrum, float *samples) const
{
    if (!m_plans)
        return;
    const auto &plans = *static_cast<const Plans *>(m_plans);
    fftwf_execute_dft_c2r(areAligned(spectrum, samples) ? plans.inverse : plans.inverseAnywhere,
                          reinterpret_cast<fftwf_complex *>(const_cast<float *>(spectrum)), samples);
}
