#include "interfaces/DeviceContext.h"

#include "notes/LinLogConverter.h"

#include <cmath>

namespace
{
int roundPixel(double value)
{
    return static_cast<int>(std::lrint(value + 1e-11));
}
} // namespace

DeviceContext::DeviceContext(const LinLogConverter *frequencyConverter)
    : converter(frequencyConverter)
    , frequencyAxisVertical(frequencyConverter->inverted)
{
}

QPoint DeviceContext::valueToPixel(float timeFraction, float frequency) const
{
    const int position = frequencyToPixel(frequency);
    if (frequencyAxisVertical)
        return {roundPixel(static_cast<float>(width) * timeFraction), position};
    if (flipTime)
        return {position, roundPixel(height * (1.0 - timeFraction))};
    return {position, roundPixel(static_cast<float>(height) * timeFraction)};
}

DeviceContext::Value DeviceContext::pixelToValue(const QPoint &pixel) const
{
    const LinLogConverter &scale = *converter;
    float fraction = 0;
    double step = 0;
    if (frequencyAxisVertical) {
        fraction = width > 0 ? static_cast<float>(pixel.x()) / static_cast<float>(width) : 0.0f;
        step = scale.outputTo - pixel.y() + scale.outputFrom;
    } else {
        fraction = height > 0 ? static_cast<float>(pixel.y()) / static_cast<float>(height) : 0.0f;
        if (flipTime)
            fraction = 1 - fraction;
        step = pixel.x();
    }
    double value = (step - scale.outputCentre) * scale.scaledPerOutput + scale.scaledCentre;
    if (scale.scaleMode != 0)
        value = scale.reference * std::exp2(value);
    return {fraction, static_cast<float>(value)};
}

int DeviceContext::frequencyToPixel(float frequency) const
{
    return converter->valueToPixel(frequency);
}

QRect DeviceContext::handleRect(int, int, quint32, quint32, float timeFraction, float frequency) const
{
    const QPoint centre = valueToPixel(timeFraction, frequency);
    return QRect(centre - QPoint(1, 1), centre + QPoint(1, 1));
}

QRect DeviceContext::edgeHandleRect(int, int, quint32, quint32, bool, float, float) const
{
    return QRect(QPoint(0, 0), QPoint(0, 0));
}
