#pragma once

#include "framework/GuiControllerQt.h"
#include "scales/ScaleWindow.h"

class RulerData;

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

    /// The reference lines; null for a scale without them.
    virtual RulerData *rulers() const { return nullptr; }
    virtual int rulerAt(const QPoint &) const { return -1; }
    virtual void moveRuler(int index, const QPoint &point) { (void)index, (void)point; }
    void setHoveredRuler(int index);

    virtual void hover(const QPoint &point) { (void)point; }
    virtual void endHover() {}

protected:
    /// `menuType`: the scale's menu among the program's ContextMenus.
    ValueScaleWindow(FileSession *session, MultiOpenGLWindow *page, int id, int menuType);

    /// The menu is for the value under the mouse.
    void contextMenuEvent(QContextMenuEvent *event) final;
    /// The factor for a range that the wheel zooms.
    static double rangeFactor(int delta);

private:
    int m_menuType;
    GuiControllerQt m_controller{false};
    double m_menuValue = 0;
};
