#include "signal/PackedFFT.h"

#include <fftw3.h>

#include <cassert>
#include <map>
#include <memory>
#include <mutex>

namespace
{
/// The two precisions of the library under one set of names.
template <typename Sample>
struct Fftw;

template <>
struct Fftw<float> {
    using Plan = fftwf_plan;
    using Bin = fftwf_complex;
    static constexpr auto planForward = fftwf_plan_dft_r2c_1d;
    static constexpr auto planInverse = fftwf_plan_dft_c2r_1d;
    static constexpr auto forward = fftwf_execute_dft_r2c;
    static constexpr auto inverse = fftwf_execute_dft_c2r;
    static constexpr auto allocate = fftwf_alloc_real;
    static constexpr auto release = fftwf_free;
    static constexpr auto alignment = fftwf_alignment_of;
};

template <>
struct Fftw<double> {
    using Plan = fftw_plan;
    using Bin = fftw_complex;
    static constexpr auto planForward = fftw_plan_dft_r2c_1d;
    static constexpr auto planInverse = fftw_plan_dft_c2r_1d;
    static constexpr auto forward = fftw_execute_dft_r2c;
    static constexpr auto inverse = fftw_execute_dft_c2r;
    static constexpr auto allocate = fftw_alloc_real;
    static constexpr auto release = fftw_free;
    static constexpr auto alignment = fftw_alignment_of;
};

template <typename Sample>
struct Plans {
    using Library = Fftw<Sample>;
    typename Library::Plan forward, inverse;
    /// For buffers that do not lie on the borders that the plans above were made for.
    typename Library::Plan forwardAnywhere, inverseAnywhere;

    explicit Plans(int size)
    {
        using Buffer = std::unique_ptr<Sample, decltype(Library::release)>;
        const Buffer samples(Library::allocate(size), Library::release);
        const Buffer spectrum(Library::allocate(size + 2), Library::release);
        const auto bins = reinterpret_cast<typename Library::Bin *>(spectrum.get());
        const unsigned flags = FFTW_ESTIMATE | FFTW_PRESERVE_INPUT;
        forward = Library::planForward(size, samples.get(), bins, flags);
        inverse = Library::planInverse(size, bins, samples.get(), flags);
        forwardAnywhere = Library::planForward(size, samples.get(), bins, flags | FFTW_UNALIGNED);
        inverseAnywhere = Library::planInverse(size, bins, samples.get(), flags | FFTW_UNALIGNED);
    }
};

/// Only the making of plans is not safe between threads.
template <typename Sample>
const Plans<Sample> *plansFor(int size)
{
    static std::mutex mutex;
    // Never destroyed: threads may still transform while the program ends.
    static auto *const plans = new std::map<int, Plans<Sample>>;
    const std::lock_guard<std::mutex> lock(mutex);
    return &plans->try_emplace(size, size).first->second;
}

template <typename Sample>
bool areAligned(const Sample *a, const Sample *b)
{
    const auto alignment = Fftw<Sample>::alignment;
    return alignment(const_cast<Sample *>(a)) == 0 && alignment(const_cast<Sample *>(b)) == 0;
}
} // namespace

template <typename Sample>
PackedFFT<Sample>::PackedFFT(int size)
    : m_size(size > 0 ? size : 0)
{
    assert(m_size % 2 == 0);
    if (m_size > 0)
        m_plans = plansFor<Sample>(m_size);
}

template <typename Sample>
void PackedFFT<Sample>::forward(const Sample *samples, Sample *spectrum) const
{
    if (!m_plans)
        return;
    const auto &plans = *static_cast<const Plans<Sample> *>(m_plans);
    Fftw<Sample>::forward(areAligned(samples, spectrum) ? plans.forward : plans.forwardAnywhere,
                          const_cast<Sample *>(samples), reinterpret_cast<typename Fftw<Sample>::Bin *>(spectrum));
}

template <typename Sample>
void PackedFFT<Sample>::inverse(const Sample *spectrum, Sample *samples) const
{
    if (!m_plans)
        return;
    const auto &plans = *static_cast<const Plans<Sample> *>(m_plans);
    Fftw<Sample>::inverse(areAligned(spectrum, samples) ? plans.inverse : plans.inverseAnywhere,
                          reinterpret_cast<typename Fftw<Sample>::Bin *>(const_cast<Sample *>(spectrum)), samples);
}

template class PackedFFT<float>;
template class PackedFFT<double>;
