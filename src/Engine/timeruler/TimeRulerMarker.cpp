#include "timeruler/TimeRulerMarker.h"

#include "spectrogram/FreqViewModelInput.h"

namespace TimeRulerMarkers
{

void FreqViewMarker::setFrameRange(const FrameRange &range, bool zoom)
{
    if (!zoom) {
        m_input->setVisibleFrames(range);
        return;
    }
    FrameRange ordered = range;
    ordered.normalize();
    m_input->zoomToFrameRange(ordered);
}

void FreqViewMarker::markChanged()
{
    m_input->invalidate(FreqViewModelInput::UpdateColumns);
}

FrameRange FreqViewMarker::getFrameRange() const
{
    return m_input->visibleFrames();
}

FrameRange FreqViewMarker::getRequestedFrameRange() const
{
    return m_input->requestedFrames();
}

void FreqViewMarker::showSpanAround(int frame, int halfSpan)
{
    m_input->showSpanAround(frame, halfSpan);
}

} // namespace TimeRulerMarkers
