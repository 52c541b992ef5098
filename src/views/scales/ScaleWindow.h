#pragma once

#include "colours/CustomUIListener.h"
#include "hostwindow/OpenGLBitmapChildWindow.h"

class AxisPainter;
class FileSession;

/// The strip beside a view that tells the values along one of its axes.
class ScaleWindow : public OpenGLBitmapChildWindow, public CustomUIListener
{
    Q_OBJECT

public:
    /// The session is not owned and outlives the view.
    ScaleWindow(FileSession *session, MultiOpenGLWindow *page, int id);

    FileSession *session() const { return m_session; }
    /// While the mouse is over the scale or drags it.
    void setHighlighted(bool on);

    void onCustomUIChanged() override { update(); }

protected:
    void paintBitmap(QImage &image) final;
    virtual void drawAxis(QPainter &painter) = 0;
    /// The options that all scales share.
    void applyOptions(AxisPainter &axis) const;

private:
    FileSession *m_session;
    bool m_highlighted = false;
};
