/*
 * Keeps time-bound slider ranges in step with a sound when frames are cut out of it or added.
 * Ranges are stored in seconds, so both functions round them to whole frames, work out the new
 * range there and convert back. Sliders that lie before the change are skipped and keep their
 * exact stored values. Both functions may change the size of the vector, so iterators and
 * references into it do not survive a call.
 */
#include "sliders/SliderTimeShift.h"

#include "foundation/Rounding.h"
#include "ranges/FrameRange.h"
#include "sliders/SliderRecord.h"

#include <algorithm>

namespace
{

FrameRange framesOf(const SliderRecord &slider, double secondsPerFrame)
{
    return {roundHalfUp(slider.rangeBegin / secondsPerFrame), roundHalfUp(slider.rangeEnd / secondsPerFrame)};
}

void setFrames(SliderRecord &slider, const FrameRange &frames, double secondsPerFrame)
{
    slider.rangeBegin = static_cast<float>(frames.start * secondsPerFrame);
    slider.rangeEnd = static_cast<float>(frames.end * secondsPerFrame);
}

} // namespace

void removeFramesFromSliders(const FrameRange &removed, std::vector<SliderRecord> &sliders, double secondsPerFrame)
{
    const int length = removed.length();
    // A slider of no length goes when it sits on the first removed frame, but stays when it sits
    // on removed.end.
    const auto isInside = [&](const SliderRecord &slider) {
        const FrameRange frames = framesOf(slider, secondsPerFrame);
        return removed.start <= frames.start && frames.start < removed.end && frames.end <= removed.end;
    };
    sliders.erase(std::remove_if(sliders.begin(), sliders.end(), isInside), sliders.end());
    for (SliderRecord &slider : sliders) {
        FrameRange frames = framesOf(slider, secondsPerFrame);
        if (frames.end <= removed.start)
            continue;
        // With 10 to 20 removed, a slider 5 to 15 becomes 5 to 10 and one of 5 to 30 becomes 5 to
        // 20. One that starts in the gap must end behind it, as the others are erased by now: 15
        // to 30 becomes 10 to 20.
        if (frames.start < removed.start)
            frames.end -= frames.intersection(removed).length();
        else if (frames.start < removed.end)
            frames = {removed.start, frames.end - length};
        else
            frames.shift(-length);
        setFrames(slider, frames, secondsPerFrame);
    }
}

void insertFramesIntoSliders(const FrameRange &inserted, std::vector<SliderRecord> &sliders, std::size_t firstIndex,
                             double secondsPerFrame)
{
    const int length = inserted.length();
    for (std::size_t i = firstIndex; i < sliders.size(); ++i) {
        FrameRange frames = framesOf(sliders[i], secondsPerFrame);
        if (frames.start < inserted.start && frames.end <= inserted.start)
            continue;
        // With 10 to 14 inserted, a slider 5 to 20 becomes 5 to 10 and 14 to 24.
        if (frames.start < inserted.start) {
            SliderRecord rest = sliders[i];
            setFrames(rest, {inserted.end, frames.end + length}, secondsPerFrame);
            setFrames(sliders[i], {frames.start, inserted.start}, secondsPerFrame);
            sliders.insert(sliders.begin() + static_cast<std::ptrdiff_t>(i) + 1, rest);
            // Skips the second half, which is already moved.
            ++i;
        } else {
            setFrames(sliders[i], frames.shift(length), secondsPerFrame);
        }
    }
}
