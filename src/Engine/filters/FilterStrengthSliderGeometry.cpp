#include "filters/FilterStrengthSliderGeometry.h"

#include "filters/FrequencyFilterView.h"
#include "foundation/Rounding.h"
#include "system/CDPI.h"

namespace
{
// The slider's logarithmic scale runs from 1 to 301, so that its middle, the square root of 301, stands for strength 1.
constexpr double kScaleEnd = 301.0;
constexpr double kUnityValue = 17.3493515729;
constexpr double kStrengthUnit = kUnityValue - 1.0;
} // namespace

void FilterStrengthSliderGeometry::update(int length, bool verticalAxis)
{
    const double unit = CDPI::getInstance().scaledXF(1.0);
    const double handle = FrequencyFilterMetrics::instance().handleHalfLength;
    const double centre = length / 2;
    const double gap = 2 * handle;

    start = 5 * unit;
    end = length - 6 * unit;
    keepStart = (verticalAxis ? 10 : 1) * unit;
    keepEnd = keepStart + 10 * unit;
    muteStart = keepEnd + 2 * unit;
    muteEnd = muteStart + 10 * unit;
    linkStart = 16 * unit + centre + handle;
    linkEnd = linkStart + gap;

    // The slider lies between the buttons and the centre handle, or behind the handle.
    double room = 0.0;
    double from = 0.0;
    double to = 0.0;
    if (verticalAxis) {
        deleteStart = end - 5 * unit;
        deleteEnd = end + 5 * unit;
        enableStart = deleteStart - 12 * unit;
        enableEnd = deleteStart - 2 * unit;
        room = linkStart - muteEnd;
        from = muteEnd + room / 8;
        to = centre - handle - room / 8;
    } else {
        deleteStart = keepStart;
        deleteEnd = keepEnd;
        enableStart = muteStart;
        enableEnd = muteEnd;
        room = end - linkEnd;
        from = centre + handle + room / 8;
        to = end - room / 8;
    }
    sliderStart = roundHalfUp(from);
    sliderEnd = roundHalfUp(to);
    unityPosition = 0.0;
    if (gap > room || sliderEnd <= sliderStart) {
        sliderStart = sliderEnd = 0;
        return;
    }
    scale.inverted = !verticalAxis;
    scale.setSteps(sliderEnd - sliderStart);
    scale.setRange(1.0, kScaleEnd, false);
    unityPosition = sliderStart + scale.valueToPixel(kUnityValue);
}

double FilterStrengthSliderGeometry::strengthAt(int position) const
{
    const double step = scale.inverted ? sliderEnd - position : position - sliderStart;
    return (scale.stepToValue(step) - 1.0) / kStrengthUnit;
}

double FilterStrengthSliderGeometry::strengthPosition(float strength) const
{
    return sliderStart + scale.valueToPixel(strength * kStrengthUnit + 1.0);
}
