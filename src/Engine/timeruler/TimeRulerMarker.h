#pragma once

#include "ranges/FrameRange.h"

class FreqViewModelInput;

/// Something that the time ruler shows as a range of frames and lets the user move. GUI thread only.
class TimeRulerMarker
{
public:
    virtual ~TimeRulerMarker() = default;

    /// With zoom set the width may change too, and the range may be reversed.
    virtual void setFrameRange(const FrameRange &range, bool zoom) = 0;
    virtual void markChanged() {}
    virtual FrameRange getFrameRange() const = 0;
    virtual FrameRange getRequestedFrameRange() const { return {}; }
    virtual void showSpanAround(int /*frame*/, int /*halfSpan*/) {}

    void setVerticalExtent(int top, int bottom)
    {
        bandTop = top;
        bandBottom = bottom;
    }

    /// The marker's band on the ruler, in pixels.
    int bandTop = 0;
    int bandBottom = 0;
};

namespace TimeRulerMarkers
{

/// The stretch that the frequency views show.
class FreqViewMarker : public TimeRulerMarker
{
public:
    /// Not owned.
    explicit FreqViewMarker(FreqViewModelInput *input)
        : m_input(input)
    {
    }

    void setFrameRange(const FrameRange &range, bool zoom) override;
    void markChanged() override;
    FrameRange getFrameRange() const override;
    FrameRange getRequestedFrameRange() const override;
    void showSpanAround(int frame, int halfSpan) override;

private:
    FreqViewModelInput *m_input;
};

} // namespace TimeRulerMarkers
