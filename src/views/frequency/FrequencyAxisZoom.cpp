#include "frequency/FrequencyAxisZoom.h"

#include "core/AppEngine.h"
#include "notes/LinLogConverter.h"
#include "session/FileSession.h"

void FrequencyAxisZoom::zoom(const FileSession &session, int axis, int pixel, int delta)
{
    constexpr double kWheelNotch = 120;
    constexpr double kZoomPerNotch = 0.1;
    LinLogConverter scale = *session.getLinLogConverter(axis);
    // The scale counts from low to high frequencies.
    const int step = scale.inverted ? static_cast<int>(scale.outputTo - pixel + scale.outputFrom) : pixel;
    if (scale.zoomAt(step, 1 + delta * kZoomPerNotch / kWheelNotch, 0, true))
        session.getAppEngine()->setFrequencyRange(scale);
}

void FrequencyAxisZoom::scroll(const FileSession &session, int axis, int pixels)
{
    LinLogConverter scale = *session.getLinLogConverter(axis);
    scale.scrollBy(scale.inverted ? -pixels : pixels);
    session.getAppEngine()->setFrequencyRange(scale);
}
