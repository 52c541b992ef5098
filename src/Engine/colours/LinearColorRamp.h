#pragma once

#include <QtGlobal>

/// One segment between two packed colours (0x00BBGGRR). Values outside the segment extrapolate.
class LinearColorRamp
{
public:
    LinearColorRamp(quint32 fromColor, quint32 toColor, double from = 0.0, double to = 1.0);

    double start() const { return m_x0; }
    quint32 colorAt(double x) const
    {
        const double t = position(x);
        return channelAt(0, t) | channelAt(1, t) << 8 | channelAt(2, t) << 16;
    }
    /// The nearer of the two colours.
    quint32 stepColorAt(double x) const { return position(x) >= 0.5 ? m_toColor : m_fromColor; }
    /// Raised cosine.
    quint32 smoothColorAt(double x) const;

private:
    struct Channel {
        int from, delta;
    };
    quint32 channelAt(int i, double t) const
    {
        return quint32(int(m_channels[i].from + m_channels[i].delta * t + 0.5) & 0xFF);
    }
    double position(double x) const { return (x - m_x0) * m_invWidth; }

    double m_x0;
    double m_invWidth;
    quint32 m_fromColor;
    quint32 m_toColor;
    Channel m_channels[3]; ///< red, green, blue
};
