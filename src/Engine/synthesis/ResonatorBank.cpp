/*
 * Sends samples in place through one two-pole resonator after another. setFormants() only sets the
 * wanted coefficients; the next filter() call moves there from the present ones, so its number of
 * samples decides how long the change takes.
 */
#include "synthesis/ResonatorBank.h"

#include <cmath>

void ResonatorBank::setFormants(const std::vector<ResonanceFilter> &filters)
{
    if (m_resonators.size() < filters.size())
        m_resonators.resize(filters.size());
    for (std::size_t i = 0; i < m_resonators.size(); ++i) {
        Coefficients &wanted = m_resonators[i].wanted;
        // Resonators beyond the list or disabled ones become open but stay in the bank, so that
        // they fade out instead of breaking off.
        wanted = {};
        if (i >= filters.size() || !filters[i].enabled)
            continue;
        const double hz = filters[i].frequency;
        const double bandwidth = filters[i].bandwidth > 0 ? filters[i].bandwidth : formantBandwidth(hz);
        // A positive bandwidth keeps the radius below 1, without which the feedback would not die
        // away.
        const double radius = std::exp(-M_PI * bandwidth / m_sampleRate);
        wanted.a1 = 2 * radius * std::cos(2 * M_PI * hz / m_sampleRate);
        wanted.a2 = -radius * radius;
        // Leaves a constant signal as it is.
        wanted.gain = 1 - wanted.a1 - wanted.a2;
    }
}

void ResonatorBank::skipGlide()
{
    for (Resonator &resonator : m_resonators)
        resonator.present = resonator.wanted;
}

void ResonatorBank::filter(double *samples, int count)
{
    if (count <= 0)
        return;
    const Coefficients open;
    for (Resonator &resonator : m_resonators) {
        if (resonator.present == open && resonator.wanted == open) {
            // An open resonator still remembers its last output, from which it goes on when it
            // closes. For a single sample, y2 has to take the old y1 before that is overwritten.
            resonator.y2 = count > 1 ? samples[count - 2] : resonator.y1;
            resonator.y1 = samples[count - 1];
        } else {
            filter(resonator, samples, count);
        }
    }
}

void ResonatorBank::filter(Resonator &resonator, double *samples, int count)
{
    const Coefficients from = resonator.present;
    const Coefficients to = resonator.wanted;
    const Coefficients step{(to.gain - from.gain) / count, (to.a1 - from.a1) / count, (to.a2 - from.a2) / count};
    double y1 = resonator.y1;
    double y2 = resonator.y2;
    for (int i = 0; i < count; ++i) {
        const double y =
            (from.gain + i * step.gain) * samples[i] + (from.a1 + i * step.a1) * y1 + (from.a2 + i * step.a2) * y2;
        samples[i] = y;
        y2 = y1;
        y1 = y;
    }
    // Far below what can be heard, numbers become slow to calculate with.
    constexpr double kSilence = 1e-30;
    resonator.y1 = std::abs(y1) > kSilence ? y1 : 0;
    resonator.y2 = std::abs(y2) > kSilence ? y2 : 0;
    // Taken over exactly, without rounding errors from the steps, so that the comparison with an
    // open resonator succeeds.
    resonator.present = to;
}
