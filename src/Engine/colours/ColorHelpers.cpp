/*
 * Turns channel values into bytes on a power curve and lightens or darkens a colour in HSL space.
 */
#include "colours/ColorHelpers.h"

#include "foundation/Rounding.h"

#include <algorithm>
#include <cmath>

int colorChannelToByte(double channel, double intensity)
{
    // At intensity 1 a channel of 0.5 becomes 0.574 * 255, so 146.
    return channel == 0 ? 0 : roundHalfUp(std::pow(channel * intensity, 0.8) * 255);
}

QColor shadeColor(const QColor &color, bool lighten, double lightnessFactor, double saturationFactor)
{
    qreal hue, saturation, lightness;
    color.getHslF(&hue, &saturation, &lightness);
    if (lighten) {
        lightness = std::min(lightness * lightnessFactor, 0.98);
        saturation = std::min(saturation * saturationFactor, 1.0);
    } else {
        lightness *= 0.8;
    }
    return QColor::fromHslF(hue, saturation, lightness);
}
