#pragma once

#include "ranges/FrameRange.h"

class AppEngineImplementation;
class FileSession;
class SliderRecord;

/// Turns the user's commands into changes of the active session's cursor, selection and visible range. Without an
/// active session nothing happens. Positions are frames. GUI thread only.
class TimeNavigation
{
public:
    explicit TimeNavigation(AppEngineImplementation &engine)
        : m_engine(engine)
    {
    }

    // Cursor and selection
    void setCursorPosition(int frame, bool resetSelection, bool keepRange);
    /// A scroll mode of 0 leaves the views where they are; see TimeRulerModel::setSelection. At least 100 frames are
    /// selected.
    void setSelection(FrameRange range, int scrollMode, int scrollOffset, bool notify);
    void resetSelection(bool notify);
    void selectAll();
    void selectVisibleRange();
    void selectSliderTimeRange(const SliderRecord &slider);
    void hideFreqViewCursor();

    // Scrolling
    void rewindToStart(bool toFileStart);
    void forwardToEnd(bool toFileEnd);
    void moveToStart(bool keepRange, bool toSelection);
    void moveToEnd(bool keepSelection);
    void forwardPage() { scrollView(kPageStep); }
    void forward() { scrollView(kStep); }
    void rewindPage() { scrollView(-kPageStep); }
    void rewind() { scrollView(-kStep); }
    void scrollByWheel(int delta);
    void centerOnReticule();
    /// While recording: the views begin at the cursor, or follow it.
    void showFromCursor();
    void followCursor();
    void animateVisibleRange(int start, int length, int cursor, bool resetSelection);

    // Zoom. A negative frame stands for the one under the mouse, else the cursor.
    void zoomIn(int frame);
    void zoomOut(int frame);
    void zoomOutFully();
    void zoomToSelection();
    void zoomByWheel(int delta, int anchorColumn, bool aroundFrame, double seconds);
    void zoomAroundFrame(int frame, double factor);

    void setPointerFrame(int frame) { m_pointerFrame = frame; }
    void setPointerFrequency(float hz) { m_pointerFrequency = hz; }
    float pointerFrequency() const { return m_pointerFrequency; }

private:
    /// Tenths of the visible width.
    static constexpr double kPageStep = 9.5;
    static constexpr double kStep = 1.0;

    /// Null when there is none.
    FileSession *session() const;
    void scrollView(double tenths);
    int zoomAnchor(const FileSession &session, int frame);
    /// Frames directly, without the least length.
    void select(FileSession &session, const FrameRange &range);
    /// Columns beyond the views are taken as their edges.
    void selectWithinViews(FileSession &session, const FrameRange &range);
    /// So that "Play" begins there. What plays already goes on.
    void placeCursorAtSelection(const FileSession &session);
    void commitSelection(FileSession &session, int firstColumn, int lastColumn, bool notify);
    void notifySelectionChanged(FileSession &session);
    void startTicks();

    AppEngineImplementation &m_engine;
    int m_pointerFrame = -1;
    int m_wheelRest = 0; ///< what a touchpad has reported of a notch
    float m_pointerFrequency = 0;
};
