#pragma once

#include "ranges/FrameRange.h"
#include "ranges/LinearMapping.h"
#include "ranges/TimeRange.h"
#include "spectrogram/FreqViewModelBase.h"

#include <algorithm>
#include <cstdint>
#include <utility>

/// What the frequency views of one session window show: columns, time range, cursor, colour range, pending work.
/// Only the GUI thread changes a window's record; the update threads work on copies.
/// Column ranges are half-open like frame ranges.
class FreqViewModelInput : public FreqViewModelBase
{
public:
    /// Decides whether the visible range follows the playback or recording position.
    class ReticuleSyncState
    {
    public:
        virtual ~ReticuleSyncState() = default;
        virtual bool canShowPosition(const FreqViewModelInput &input, int frame) const;
        virtual void onPositionMoved(FreqViewModelInput &input, int frame) const = 0;
        virtual void scrollToPosition(FreqViewModelInput &, int) const {}
        virtual bool followsPosition() const { return true; }
    };

    /// The smallest change since the last computation; lower means more work.
    enum UpdateLevel {
        UpdateAll = 0,
        UpdateColours = 1, ///< scale, column count or display mode
        UpdateColumns = 2,
        UpdateSelection = 3,
        UpdatePosition = 4,
        UpdateCursor = 5,
        UpdateLongTermSpectrum = 6,
        UpdateNothing = 7
    };

    FreqViewModelInput() { setReticuleSyncMode(0); }

    /// Takes over another record and keeps the work pending in both. columnMapping and pitchBufferLength stay.
    void mergeFrom(const FreqViewModelInput &other);
    void invalidate(int level) { pendingUpdateLevel = std::min(pendingUpdateLevel, level); }
    void clearPendingUpdates();

    // Analysis settings
    void setWindow(int frames, int bins);
    void setFramesPerColumn(int frames);
    void setColorMapRange(double topDb, double rangeDb);
    void setColumnCount(int count);
    void setAverageDuration(float seconds);
    /// 0 scrolling, 1 paging. Views that hold less than 12 analysis windows always scroll.
    void setScrollMode(int scrollType);
    /// Types of AnalyzerDisplayModes. False when the type stays.
    bool setDisplayMode(int type, int frame);
    /// 0 follow the position, 1 frozen; any other value none.
    void setReticuleSyncMode(int mode);
    void synchronizeReticule() { setReticuleSyncMode(0); }
    void freezeRange() { setReticuleSyncMode(1); }

    // File length
    /// While a file grows, only columns whose whole window has been recorded count. Else silence follows its end.
    void setLength(int frames, bool grows = false);
    void resetLength();
    /// The frame count of a recording under way, which the views follow before the file has grown.
    void setTimeRulerSource(int frames);
    /// Frames up to the centre of the last analysis window.
    int analyzableLength() const;

    // Visible range, in frames unless said otherwise
    void setVisibleFrames(const FrameRange &frames);
    void setVisibleFramesAligned(const FrameRange &frames);
    bool setColumnRange(const FrameRange &columns);
    /// Shows the requested columns; answers them in frames.
    FrameRange applyColumnRange();
    bool hasPendingColumnRange() const { return requestedColumnRange != visibleColumnRange; }
    FrameRange visibleFrames() const { return framesOf(visibleColumnRange); }
    FrameRange requestedFrames() const { return framesOf(requestedColumnRange); }
    /// The page of the applied width that holds the frame, and the one after it.
    std::pair<FrameRange, FrameRange> pageContaining(int frame) const;
    void setTimeRange(const FrameRange &frames);
    void requestTimeRange(const FrameRange &frames) { storeVisibleSeconds(frames); }
    void setRequestedFrames(const FrameRange &frames);
    void resetVisibleRange();
    /// Answers the resulting visible frames.
    FrameRange zoomToFrameRange(const FrameRange &frames);
    void zoomInAt(int frame) { zoomAround(frame, 0.5); }
    void zoomOutAt(int frame);
    void centerAt(int frame) { zoomAround(frame, 1.0); }
    void showSpanAround(int frame, int halfSpan);
    /// Tenths of the visible width, at least one column each. Applied at once, as far as the sound reaches. The whole
    /// way in frames.
    std::int64_t scrollByTenths(double tenths);
    int snapToColumn(int frame) const;
    int frameSpan() const;
    void fitFrames(int frames, int &shownFrames, int &newFramesPerColumn) const;

    // Cursor; -1 hides it
    void setCursorFrame(int frame);
    void setCursorColumn(int column);
    int frameAtColumn(int column) const;
    /// The frame's column relative to the requested range, and the centre column.
    std::pair<int, int> columnOfFrame(int frame);

    // Following the position
    void followPosition(int frame);
    void scrollToPosition(int frame);
    void smoothScrollTo(int frame);
    bool canShowPosition(int frame) const;

    int secondsToFrame(double seconds) const;

    FrameRange fileColumnRange;      ///< columns that the file fills
    FrameRange timeRulerColumnRange; ///< the same for the time ruler's source
    FrameRange visibleColumnRange;   ///< applied
    int appliedFramesPerColumn = 0;
    int fileLength = 0;
    float followFraction = 0.0f; ///< fractional column of the followed position
    TimeRange visibleSeconds;
    double secondsPerFrame = 0.0;
    FrameRange requestedColumnRange; ///< asked for, perhaps not yet applied
    TimeRange requestedSeconds;      ///< the spectrogram fits its columns to this
    int cursorColumn = -1;
    int cursorFrame = -1;
    bool useHoverCursor = true;
    bool settingsChanged = true;
    int pendingUpdateLevel = UpdateAll;
    bool dataChanged = true;
    int viewUpdateMode = 1;
    const ReticuleSyncState *reticuleSyncState; ///< shared; null after an unknown mode
    bool scrolls = true;
    bool prefersScrolling = true;
    int followState = 0; ///< 1 position at the centre, 2 range moved to keep it visible
    float sliderLayoutFraction = 0.5f;
    int lastFollowedFrame = 0;
    FrameRange selection; ///< frames
    bool loopSelection = true;
    LinearMapping columnMapping; ///< frames to columns of the applied range
    double colorMapTop = 0.0;
    double colorMapRange = 0.0;
    float averagingSeconds = 0.0f;
    int averagingColumns = 1;
    int pitchBufferLength = 0;

private:
    FrameRange framesOf(const FrameRange &columns) const;
    long long analyzableFrames(int frames) const;
    FrameRange columnsOf(int frames) const;
    void storeVisibleSeconds(const FrameRange &frames);
    void updateScrollRule();
    void zoomAround(int frame, double factor);

    bool m_grows = false;
};

namespace ReticuleSyncStates
{

class SynchronizeReticule : public FreqViewModelInput::ReticuleSyncState
{
public:
    bool canShowPosition(const FreqViewModelInput &, int) const override { return true; }
    void onPositionMoved(FreqViewModelInput &input, int frame) const override;
    void scrollToPosition(FreqViewModelInput &input, int frame) const override;
};

class FreqViewRangeFrozen : public FreqViewModelInput::ReticuleSyncState
{
public:
    void onPositionMoved(FreqViewModelInput &input, int) const override { input.followState = 0; }
    bool followsPosition() const override { return false; }
};

} // namespace ReticuleSyncStates
