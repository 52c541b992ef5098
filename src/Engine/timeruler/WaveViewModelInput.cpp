#include "timeruler/WaveViewModelInput.h"

#include "foundation/Rounding.h"
#include "system/CDPI.h"

#include <algorithm>

bool WaveViewModelInput::setRange(const FrameRange &frames)
{
    if (frames == range)
        return false;
    range = frames;
    lowerUpdateLevel(RangeChanged);
    return true;
}

void WaveViewModelInput::setAvailableWidth(int pixels)
{
    availableWidth = pixels;
    level = Everything;
}

void WaveViewModelInput::setUsedWidth(int pixels, bool withMargins, bool aligned)
{
    int width = std::min(pixels, availableWidth);
    if (withMargins)
        width = std::max(0, width - leftMargin() - rightMargin());
    if (width == usedWidth && withMargins == margins && aligned == alignedToColumns)
        return;
    usedWidth = width;
    margins = withMargins;
    alignedToColumns = aligned;
    level = Everything;
}

void WaveViewModelInput::commit(const FrameRange &frames, int pixels)
{
    range = frames;
    usedWidth = pixels;
    level = Clean;
}

int WaveViewModelInput::pixelToFrame(double x) const
{
    return std::max(0, roundHalfUp(mapping.toSource(x)));
}

int WaveViewModelInput::leftMargin()
{
    return CDPI::getInstance().scaledX(12);
}

int WaveViewModelInput::rightMargin()
{
    return CDPI::getInstance().scaledX(2);
}
