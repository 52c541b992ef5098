#pragma once

#include <QObject>
#include <QRect>

#include <utility>
#include <vector>

class MultiOpenGLMdiParentWindow;
class MultiOpenGLWindow;
class QContextMenuEvent;
class QPainter;

/// A view that is drawn into a part of the host window. It belongs to a page, which asks it how it wants to be drawn:
/// a plain background, GL drawing in a viewport of its own, an image (OpenGLBitmapChildWindow), painting on top.
/// GUI thread only.
class OpenGLChildWindow : public QObject
{
    Q_OBJECT

public:
    /// Views with higher ids are drawn later.
    OpenGLChildWindow(MultiOpenGLWindow *page, int id);
    ~OpenGLChildWindow() override;

    int id() const { return m_id; }
    MultiOpenGLWindow *page() const { return m_page; }
    /// Null once the program closes.
    MultiOpenGLMdiParentWindow *host() const;

    /// Place in the host window, in logical pixels.
    const QRect &geometry() const { return m_geometry; }
    /// The same in device pixels.
    const QRect &deviceGeometry() const { return m_deviceGeometry; }
    /// From 0, 0 to width - 1, height - 1.
    const QRect &localRect() const { return m_localRect; }
    int width() const { return m_localRect.width(); }
    int height() const { return m_localRect.height(); }
    virtual void setGeometry(const QRect &rectangle);

    /// Asks for a repaint of the whole view.
    virtual void update();
    /// Asks for a frame that repaints only the parts that changedParts answers.
    void updateChangedParts();
    QPoint mapToGlobal(const QPoint &local) const;
    QPoint mapFromGlobal(const QPoint &global) const;

    bool event(QEvent *event) override;
    /// Hands the view an input event whose points count from another one of the host window.
    bool sendInput(QEvent *event, const QPoint &origin = {});

    // How the page draws the view
    virtual bool hasGLContent() const { return true; }
    /// With true the view is filled with the packed colour 0x00BBGGRR before anything else.
    virtual bool getBackgroundColor([[maybe_unused]] quint32 &colour) const { return false; }
    /// Whether GL drawing has slanted lines or edges within a pixel. Smoothing a view takes longer than painting it.
    virtual bool needsSmoothing() const { return false; }
    virtual bool hasBitmapContent() const { return false; }
    virtual bool hasPainterOverlay() const { return false; }
    /// The frequency axis of the session (0 or 1) along which rulers cross the view; -1 none.
    virtual int rulerAxisIndex() const { return -1; }
    /// Whether it stands for another document than that of its page, since two panes share it. A click on it leaves the
    /// other pane active.
    virtual bool showsOtherDocument() const { return false; }
    /// Before each frame, and before any view is asked what changed: the moment to take over the newest results.
    virtual void aboutToDraw() {}
    /// Asked before each frame: places in the view, in its logical pixels, that would be painted differently now
    /// although nobody called update. For cursor lines, which move with each frame.
    virtual std::vector<QRect> changedParts() { return {}; }
    /// With the host's context current and the viewport set to the view. Only a part of the view may reach the screen;
    /// then there are more calls for other parts of the same frame.
    virtual void paintGL() = 0;
    /// Clipped to the view, whose top-left corner is the origin.
    virtual void paintOverlay(QPainter *painter) { (void)painter; }
    /// For one frame, from within paintGL: text that begins at the local point on its base line, or stands centred and
    /// wrapped in the view. See MultiOpenGLMdiParentWindow for the two layers.
    void addText(int layer, const QPoint &local, const QString &text, bool centred);
    /// Answers whether update was called since the last time.
    bool takeUpdate() { return std::exchange(m_updateWanted, false); }

protected:
    virtual void onResized(int width, int height) { (void)width, (void)height; }
    virtual void contextMenuEvent(QContextMenuEvent *event) { (void)event; }

private:
    int m_id;
    MultiOpenGLWindow *m_page;
    QRect m_geometry;
    QRect m_deviceGeometry;
    QRect m_localRect;
    bool m_updateWanted = true;
};
