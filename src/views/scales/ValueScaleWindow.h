#pragma once

#include "framework/GuiControllerQt.h"
#include "scales/ScaleWindow.h"

/// A scale whose range the mouse can change: it is dragged along the axis, and the wheel zooms it. See
/// ScaleWindowStates.
class ValueScaleWindow : public ScaleWindow
{
    Q_OBJECT

public:
    virtual bool isVertical() const = 0;
    int axisLength() const { return isVertical() ? height() : width(); }
    /// The coordinate along the axis.
    int axisPixel(const QPoint &point) const { return isVertical() ? point.y() : point.x(); }
    virtual double valueAt(const QPoint &point) const = 0;
    /// Where the context menu was opened last. Its commands are chosen with the mouse elsewhere.
    double menuValue() const { return m_menuValue; }

    /// Whether a drag does anything now.
    virtual bool canMoveRange() const { return false; }
    /// What is shown follows the mouse, which moved to the right or down.
    virtual void moveRange(int pixels) { (void)pixels; }
    /// `delta` is 120 for a notch away from the user, which shows less.
    virtual void zoomRange(int delta, int pixel) = 0;

    // Reference lines
    virtual int rulerAt(const QPoint &point) const
    {
        (void)point;
        return -1;
    }
    virtual void setHoveredRuler(int index) { (void)index; }
    virtual void moveRuler(int index, const QPoint &point) { (void)index, (void)point; }
    virtual void finishRulerMove() {}

    virtual void hover(const QPoint &point) { (void)point; }
    virtual void endHover() {}

protected:
    ValueScaleWindow(FileSession *session, MultiOpenGLWindow *page, int id);

    /// Shows one of the program's context menus for the value under the mouse.
    void showMenu(int menuType, QContextMenuEvent *event);
    /// The factor for a range that the wheel zooms.
    static double rangeFactor(int delta);

private:
    GuiControllerQt m_controller{false};
    double m_menuValue = 0;
};
