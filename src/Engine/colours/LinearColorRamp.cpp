/*
 * Splits two packed colours into bytes and signed differences once, so that a linear or smooth
 * lookup only has to blend three channels.
 */
#include "colours/LinearColorRamp.h"

#include "foundation/Rounding.h"

#include <cmath>

// With to at or below from, m_invWidth is 0: any finite x then has position 0 and gets the first
// colour.
LinearColorRamp::LinearColorRamp(quint32 fromColor, quint32 toColor, double from, double to)
    : m_x0(from)
    , m_invWidth(to > from ? 1.0 / (to - from) : 0.0)
    , m_fromColor(fromColor & 0xFFFFFF)
    , m_toColor(toColor & 0xFFFFFF)
{
    for (int i = 0; i < 3; ++i) {
        const int first = fromColor >> 8 * i & 0xFF;
        const int last = toColor >> 8 * i & 0xFF;
        m_channels[i] = {first, last - first};
    }
}

quint32 LinearColorRamp::smoothColorAt(double x) const
{
    // Half a cosine wave turns position 0.25 into u = 0.146, so the colour leaves and reaches its
    // ends gently. Past 1 the wave turns back instead of extrapolating.
    const double u = (1.0 - std::cos(position(x) * M_PI)) * 0.5;
    quint32 color = 0;
    for (int i = 0; i < 3; ++i) {
        const int to = m_channels[i].from + m_channels[i].delta;
        color |= quint32(roundHalfUp(m_channels[i].from * (1.0 - u) + to * u) & 0xFF) << 8 * i;
    }
    return color;
}
