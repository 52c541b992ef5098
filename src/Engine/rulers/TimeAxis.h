#pragma once

#include "foundation/Rounding.h"
#include "interfaces/DeviceContext.h"

/// The time axis of a frequency view: pixels for fractions of the view, and back.
class TimeAxis
{
public:
    explicit TimeAxis(const DeviceContext &context)
        : m_length(context.frequencyAxisVertical ? context.width : context.height)
        , m_flipped(!context.frequencyAxisVertical && context.flipTime)
        , m_vertical(!context.frequencyAxisVertical)
    {
    }

    int length() const { return m_length; }
    int toPixel(double fraction) const { return roundHalfUp((m_flipped ? 1 - fraction : fraction) * m_length); }
    float toFraction(int pixel) const
    {
        const float fraction = static_cast<float>(pixel) / static_cast<float>(m_length > 0 ? m_length : 1);
        return m_flipped ? 1 - fraction : fraction;
    }
    /// The coordinate of a point along this axis.
    int of(const QPoint &pixel) const { return m_vertical ? pixel.y() : pixel.x(); }

private:
    int m_length;
    bool m_flipped;
    bool m_vertical;
};
