#pragma once

#include "tones/FormantPathNode.h"

#include <vector>

/// A cascade of resonators, one for each resonance of a list. Changes glide over the next call of filter(), so that a
/// resonance can move, come and go while it is heard. One thread at a time; a copy goes on where the original stands.
class ResonatorBank
{
public:
    explicit ResonatorBank(int sampleRate = 0)
        : m_sampleRate(sampleRate)
    {
    }

    /// Allocates only for a longer list than before.
    void setFormants(const std::vector<ResonanceFilter> &filters);
    /// The next call begins with the new resonances at once.
    void skipGlide();
    void filter(double *samples, int count);

private:
    /// Those of an open resonator pass the signal.
    struct Coefficients {
        double gain = 1, a1 = 0, a2 = 0;
        bool operator==(const Coefficients &other) const
        {
            return gain == other.gain && a1 == other.a1 && a2 == other.a2;
        }
    };
    struct Resonator {
        Coefficients present, wanted;
        double y1 = 0, y2 = 0; ///< last output values
    };
    static void filter(Resonator &resonator, double *samples, int count);

    std::vector<Resonator> m_resonators;
    int m_sampleRate;
};
