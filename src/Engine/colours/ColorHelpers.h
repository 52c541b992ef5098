#pragma once

#include "colours/PitchColors.h"

#include <QRgba64>

constexpr double kNanometresPerSecondOfLight = 2.99792458e17;

/// A sound frequency is moved by octaves into visible light, so that each pitch class keeps its colour.
inline QColor frequencyToColor(double hz)
{
    return frequencyToLightColor(hz);
}
constexpr double wavelengthToFrequency(double nanometres)
{
    return kNanometresPerSecondOfLight / nanometres;
}
constexpr double frequencyToWavelength(double hz)
{
    return kNanometresPerSecondOfLight / hz;
}
/// 0..255
int colorChannelToByte(double channel, double intensity);
/// Lighter by the factors, or darker by a fixed amount.
QColor shadeColor(const QColor &color, bool lighten, double lightnessFactor, double saturationFactor);

/// The packed form 0x00BBGGRR in which settings store colours. Channels are cut, not rounded, to their upper byte.
inline quint32 packColor(const QColor &color)
{
    const QRgba64 wide = color.rgba64();
    return quint32(wide.red() >> 8) | quint32(wide.green() >> 8) << 8 | quint32(wide.blue() >> 8) << 16;
}
/// The top byte is ignored.
inline QColor unpackColor(quint32 packed)
{
    return QColor(packed & 0xFF, packed >> 8 & 0xFF, packed >> 16 & 0xFF);
}
/// The n-th of a series of well-separated colours, packed. The kinds are those of file markers.
inline quint32 makeDistinctColor(int n, int kind)
{
    const double hue = n * 0.618033988749895; // golden ratio: neighbours lie far apart
    const double lightness = kind == 1 ? 0.5 : kind == 5 ? 0.85 : 0.6;
    return packColor(QColor::fromHslF(hue - qint64(hue), kind == 1 ? 0.25 : 0.5, lightness));
}
