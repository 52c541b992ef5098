#pragma once

#include "core/AppEngineListener.h"

#include <QObject>
#include <QPointer>
#include <QRect>
#include <QRegion>

#include <memory>
#include <vector>

class FileSession;
class LineSink;
class MultiOpenGLMdiParentWindow;
class OpenGLBitmapChildWindow;
class OpenGLChildWindow;
class RepaintArea;
class TexturedRectSink;

/// The page of one document view: its child views, and what they share to be drawn. The host window draws it and hands
/// it the mouse events of its document, which go on to the document view.
///
/// The document view owns the page, the page its child views. GUI thread only.
class MultiOpenGLWindow final : public QObject, public AppEngineListener
{
    Q_OBJECT

public:
    /// The document view.
    class MultiOpenGLParentView
    {
    public:
        /// Points are pixels of the host window. Answers whether the event was dealt with.
        virtual bool handleInputEvent(QEvent *event) = 0;
        /// The child view that gets all events until the mouse button is released.
        virtual void setDeferTarget(OpenGLChildWindow *target) = 0;

    protected:
        ~MultiOpenGLParentView() = default;
    };

    /// None is owned; parent view and session outlive the page.
    MultiOpenGLWindow(MultiOpenGLMdiParentWindow *host, MultiOpenGLParentView *parentView, FileSession *session);
    /// Makes the host's context current to free what lives there.
    ~MultiOpenGLWindow() override;

    /// Null once the program closes.
    MultiOpenGLMdiParentWindow *host() const;
    FileSession *session() const { return m_session; }
    /// Of the host's screen.
    double devicePixelRatio() const;
    /// Host coordinates in device pixels. What touches in logical pixels touches here too.
    QRect toDevice(const QRect &logical) const;

    // Children, which come and go by themselves
    void addChild(OpenGLChildWindow *child);
    void removeChild(OpenGLChildWindow *child);
    /// By id, which is the order in which they are drawn. To be called after views were made.
    void sortChildren();
    OpenGLChildWindow *findChildWindow(int id) const;
    const std::vector<OpenGLChildWindow *> &childWindows() const { return m_children; }

    /// Place in the host window, in logical pixels. The children are placed by the document view.
    void setGeometry(const QRect &rectangle);
    /// The next frame asks the children again how they want to be drawn.
    void invalidateLayout() { m_layoutDirty = true; }
    /// After the frequency scale changed.
    void requestRulerLinesUpdate();
    void onRulersChanged() override { requestRulerLinesUpdate(); }

    bool event(QEvent *event) override;

    // For the host window, while it paints
    /// False before the first prepareFrame of a page that has a place.
    bool isInitialised() const { return m_glInitialised; }
    /// Brings all that is kept for the graphics card up to date and adds what has to be repainted. Answers whether the
    /// page is visible.
    bool prepareFrame(RepaintArea &area);
    // A part of the page, in device pixels, to which the host has limited the drawing
    /// All but the views that need smoothing.
    void drawPlain(const QRect &part);
    /// The others. Answers where they are.
    QRegion drawSmooth(const QRect &part);
    /// The rulers that cross a view with a ruler axis. One with GL content calls it while it paints, to decide what
    /// lies above them; the others get theirs last.
    void drawRulers(const OpenGLChildWindow &view);
    const std::vector<OpenGLChildWindow *> &overlayChildren() const { return m_overlayChildren; }

private:
    void initializeGL();
    void resizeSinks();
    std::vector<quint32> backgroundColours() const;
    void layoutChildren();
    void updateBitmaps();
    void drawBackgrounds(LineSink &backgrounds);
    /// Answers where it drew.
    QRegion drawGLChildren(const QRect &part, bool smooth);
    void buildRulerLines();
    void addRulerLine(const QRect &child, bool vertical, double position);

    QPointer<MultiOpenGLMdiParentWindow> m_host;
    MultiOpenGLParentView *m_parentView;
    FileSession *m_session;
    std::vector<OpenGLChildWindow *> m_children;
    // Chosen from the children at each layout
    std::vector<OpenGLChildWindow *> m_glChildren;
    struct RulerView {
        OpenGLChildWindow *view;
        int firstIndex, indexCount; ///< in m_rulerLines
    };
    std::vector<RulerView> m_rulerViews;
    std::vector<OpenGLChildWindow *> m_overlayChildren;
    std::vector<OpenGLBitmapChildWindow *> m_bitmapChildren;
    std::vector<quint32> m_backgroundColours; ///< of each child
    std::unique_ptr<LineSink> m_backgrounds;
    std::unique_ptr<LineSink> m_smoothBackgrounds; ///< of views that need smoothing
    std::unique_ptr<LineSink> m_rulerLines;
    std::unique_ptr<TexturedRectSink> m_atlas; ///< images of the bitmap children, each at its place on the page
    bool m_glInitialised = false;
    bool m_layoutDirty = true;
    bool m_rulerLinesDirty = true;
    QRect m_geometry;
    QRect m_deviceGeometry; ///< of the present frame
};
