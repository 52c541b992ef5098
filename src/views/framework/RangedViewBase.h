#pragma once

#include "framework/GuiControllerQt.h"
#include "framework/StatusbarSource.h"
#include "hostwindow/OpenGLChildWindow.h"

#include <QBasicTimer>

#include <optional>

class FileSession;
struct LinearMapping;

/// A view with a time axis. It reacts to the mouse by the states of its controller, of which it has those that move the
/// cursor and select time (see RangedViewStates); a view adds at least the one at rest. It knows the point under the
/// mouse and tells the status bar and the engine what lies there. A view that draws lines at the mouse answers their
/// movements in changedParts.
class RangedViewBase : public OpenGLChildWindow, public StatusbarSource
{
    Q_OBJECT

public:
    enum class SelectionEdge { None, First, Last };

    /// The session is not owned and outlives the view.
    RangedViewBase(FileSession *session, MultiOpenGLWindow *page, int id);

    FileSession *session() const { return m_session; }
    GuiControllerQt &controller() { return m_controller; }

    // Time
    /// False: only the frequency axis answers the mouse.
    virtual bool hasTimeAxis() const { return true; }
    /// False: time runs from top to bottom.
    virtual bool isTimeAxisHorizontal() const { return true; }
    /// Frames to pixels along the time axis. That of the frequency views, unless overridden.
    virtual const LinearMapping &timeConverter() const;
    /// Frame under a point of the view, within the file.
    int frameAt(const QPoint &point) const;
    /// The coordinate along the time axis.
    int timePixel(const QPoint &point) const { return isTimeAxisHorizontal() ? point.x() : point.y(); }

    /// The edge of the selection that can be grabbed at a point.
    SelectionEdge selectionEdgeAt(const QPoint &point) const;
    virtual bool hitSelectionEdge(const QPoint &point) const { return selectionEdgeAt(point) != SelectionEdge::None; }
    /// In pixels; the same for all views.
    static void setGrabDistance(int pixels) { s_grabDistance = pixels; }
    static int grabDistance() { return s_grabDistance; }

    /// The mouse was pressed and released there without moving. False: the click means the time.
    virtual bool clickWithSelectKey(const QPoint &) { return false; }
    /// Called when a click has moved the cursor, which may lie beside what the other views show.
    virtual void showClickedPlace() {}
    /// Starts the state in which the mouse selects a time range, from the point of the last press on.
    virtual void beginDragSelect();
    /// While the mouse drags beyond the view's edge: ticks that the current state gets.
    void startDragTimer();
    void stopDragTimer() { m_dragTimer.stop(); }
    /// Moves what is shown by a distance along the time axis.
    virtual void scrollTimeAxis(int pixels);

    // The point under the mouse
    const std::optional<QPoint> &hoverPixel() const { return m_hoverPixel; }
    void setHoverPixel(const QPoint &point);
    /// Tells the engine and the status bar. The other views follow the mouse when the options say so.
    void publishHoverPosition();
    void endHover();
    /// The sound may have moved under a mouse at rest: the status bar and the cursors follow.
    void aboutToDraw() override;
    /// The cursors of all views go to a frame; -1 hides them.
    void trackMousePosition(int frame);

    /// In Hz; nothing in a view without a frequency axis.
    virtual std::optional<double> frequencyAt(const QPoint &) const { return {}; }
    /// In dB, where the view knows the sound's level.
    virtual std::optional<double> levelAt(const QPoint &) const { return {}; }

    CursorInfo &getCursorInfo(int argument) override;
    void fillStatusTexts(CursorInfo &info) override;

private:
    void followHover();

    static inline int s_grabDistance = 4;

    FileSession *m_session;
    GuiControllerQt m_controller{false};
    QBasicTimer m_dragTimer;
    std::optional<QPoint> m_hoverPixel;
    QRect m_hoverGeometry; ///< of the view when the mouse was seen there
};
