#pragma once

#include "colours/CustomUIListener.h"
#include "painters/TextWidths.h"

#include <QBasicTimer>
#include <QElapsedTimer>
#include <QOpenGLWindow>
#include <QPen>
#include <QPointer>

#include <array>
#include <atomic>
#include <memory>
#include <vector>

class FileSession;
class FrameCanvas;
class LineSink;
class MdiPaneManager;
class MultiOpenGLWindow;
class OpenGLChildWindow;

/// The one OpenGL window, into which the views of all open documents are drawn. It lies over the main window's tabbed
/// panes, draws the page of each pane's current tab, and gives mouse events to the page under the mouse.
///
/// It keeps its picture, and a frame repaints only the views, or parts of views, that changed.
///
/// GUI thread only.
class MultiOpenGLMdiParentWindow final : public QOpenGLWindow, public CustomUIListener
{
    Q_OBJECT

public:
    /// Texts are painted in two styles: that of the pitch display, and that of sounding notes.
    static constexpr int kTextLayers = 2;

    /// The pane manager is not owned.
    MultiOpenGLMdiParentWindow(MdiPaneManager *paneManager, QWindow *parent,
                               UpdateBehavior updateBehavior = NoPartialUpdate);
    ~MultiOpenGLMdiParentWindow() override;

    /// Nothing is painted before the first call, which shows the window.
    void setActive(bool on);
    /// While sound runs: one frame follows the other, each with a tick of the engine.
    void setContinuousUpdate(bool on);

    /// A part of the window in device pixels, as OpenGL counts: from the bottom. The same call turns it back.
    QRect toViewport(const QRect &part) const;

    /// Of all that the window shows.
    void requestRepaint();
    /// Of the views that changed.
    void requestFrame();

    /// The page that gets all mouse events while a button is held; null ends it.
    void setGrabPage(MultiOpenGLWindow *page);
    /// The session shown at a point of the window, else the active one. Null when there is none.
    FileSession *sessionAt(const QPoint &point) const;
    /// Whether a click there belongs to the active document, though the view lies in the other pane.
    bool isSharedViewAt(const QPoint &point) const;

    /// From within the painting of a view. Text begins at the position, on its base line. Centred text stands wrapped
    /// in the view instead. A view clips its text, which stays until the view is painted again. Without a view, it
    /// stays until all is repainted.
    void addText(int layer, const QPoint &position, const QString &text, const OpenGLChildWindow *view, bool centred);
    void clearTexts(const OpenGLChildWindow *view);
    void setTextFont(int layer, const QFont &font);
    /// Pixels from one base line to the next.
    int textLineSpacing(int layer) const;
    int textWidth(int layer, const QString &text) const;

    void onCustomUIChanged() override;

public slots:
    void onFrameSwapped();

signals:
    /// The panes have been laid out anew.
    void resized();

protected:
    bool event(QEvent *event) override;
    void timerEvent(QTimerEvent *event) override;
    void initializeGL() override;
    void resizeGL(int width, int height) override;
    void paintGL() override;
    void paintOverGL() override;

private:
    struct TextItem {
        QPoint position;
        QString text;
        const OpenGLChildWindow *view;
        bool centred;
    };
    struct TextLayer {
        QPen pen;
        TextWidths widths; ///< with the font
        std::vector<TextItem> items;
    };

    void prepareTextPainting();
    QRegion paintViews(bool hasPicture);
    static void clearWindow();
    QRect activeEdge() const;
    void buildSeparators();
    void drawSeparators();
    static void paintTexts(QPainter &painter, const TextLayer &layer);
    /// Null when there is none, also for a null session.
    MultiOpenGLWindow *pageOf(const FileSession *session) const;
    /// Of a click.
    MultiOpenGLWindow *clickedPage(const QPoint &point) const;
    /// A field of the main window would go on taking keys that are meant as commands.
    void endTextInput() const;
    void setHoverPage(MultiOpenGLWindow *page);
    bool deliver(MultiOpenGLWindow *page, QEvent *event);

    MdiPaneManager *m_paneManager;
    bool m_active = false;
    std::atomic<bool> m_continuous{false};
    QBasicTimer m_frameTimer; ///< ticks when no frame is swapped, and delays frames that would come too early
    bool m_frameDelayed = false;
    QElapsedTimer m_lastFrame;
    int m_samples; ///< of the picture; the window's own buffer has one
    std::unique_ptr<FrameCanvas> m_canvas;
    bool m_repaintAll = true;
    std::unique_ptr<LineSink> m_separators;
    int m_markedPane = 0; ///< with the coloured edge
    QPointer<MultiOpenGLWindow> m_grabPage;
    QPointer<MultiOpenGLWindow> m_hoverPage;
    std::array<TextLayer, kTextLayers> m_textLayers;
    std::vector<MultiOpenGLWindow *> m_drawnPages; ///< of the last frame
};
