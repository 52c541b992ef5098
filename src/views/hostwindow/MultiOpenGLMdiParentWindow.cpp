/*
 * Draws the current page of each pane into one kept picture and passes mouse input to those pages.
 * A frame runs from paintGL through paintViews, which lets the pages report what changed, repaints
 * those parts in a plain and a smooth pass, and hands the smooth region to the canvas; paintOverGL
 * then adds texts and overlays on top. Frames are requested singly, or in continuous mode follow
 * from the last swap or from a timer. The repaint flag and the list of drawn pages decide whether
 * the old picture can be built upon. GL objects are made in initializeGL and must go while the
 * context is current.
 */
#include "hostwindow/MultiOpenGLMdiParentWindow.h"

#include "colours/ColorHelpers.h"
#include "colours/ColorTable.h"
#include "colours/FontTable.h"
#include "core/AppEngine.h"
#include "foundation/Rounding.h"
#include "gl/FrameCanvas.h"
#include "gl/GLFunctions.h"
#include "gl/LineSink.h"
#include "hostwindow/DroppedFiles.h"
#include "hostwindow/MultiOpenGLWindow.h"
#include "hostwindow/OpenGLChildWindow.h"
#include "hostwindow/RepaintArea.h"
#include "interfaces/FileSessionManager.h"
#include "interfaces/MainView.h"
#include "panes/MdiPaneManager.h"
#include "session/FileSession.h"

#include <QApplication>
#include <QDropEvent>
#include <QFontMetrics>
#include <QMouseEvent>
#include <QOpenGLFunctions>
#include <QOpenGLPaintDevice>
#include <QPainter>
#include <QPalette>
#include <QScreen>
#include <QWidget>

#include <algorithm>
#include <utility>

namespace
{
/// A covered window swaps no frames, but the engine needs its ticks.
constexpr int kStalledFrameMs = 50;
constexpr double kDefaultRefreshRate = 60;
constexpr double kFontDpi = 72;
constexpr int kActiveEdge = 3; ///< pixels

AppEngine &engine()
{
    return *AppEngine::instance();
}

/// With several samples for each pixel, software drivers draw in blocks of 64 by 64 pixels. Within a block they leave
/// out some samples of shapes that the scissor cuts.
QRect wholeBlocks(const QRect &viewport)
{
    // The viewport grows outwards to multiples of 64: columns 70 to 130 become 64 to 191, since 70
    // & ~63 is 64 and 130 | 63 is 191. Both corners are inclusive, as QRect counts them.
    constexpr int kLastOfBlock = 63;
    return {QPoint(viewport.left() & ~kLastOfBlock, viewport.top() & ~kLastOfBlock),
            QPoint(viewport.right() | kLastOfBlock, viewport.bottom() | kLastOfBlock)};
}

/// Time that one frame of the screen takes, a little short so that waiting for the swap decides.
int shortestFrameMs(const QScreen *screen)
{
    // A missing screen, or a rate of 1 or less, falls back to 60 Hz. That gives 1000 / 60 = 16
    // after truncation, less one: 15 ms. At 144 Hz it is 5 ms.
    const double rate = screen && screen->refreshRate() > 1 ? screen->refreshRate() : kDefaultRefreshRate;
    return static_cast<int>(1000 / rate) - 1;
}
} // namespace

MultiOpenGLMdiParentWindow::MultiOpenGLMdiParentWindow(MdiPaneManager *paneManager, QWindow *parent,
                                                       UpdateBehavior updateBehavior)
    : QOpenGLWindow(updateBehavior, parent)
    , m_paneManager(paneManager)
    , m_samples(requestedFormat().samples())
    , m_canvas(std::make_unique<FrameCanvas>())
    , m_separators(std::make_unique<LineSink>())
{
    // The picture is smooth already when it is copied into the window.
    QSurfaceFormat ownFormat = requestedFormat();
    // The sample count was read into m_samples in the initialiser list, before it is set to 0
    // here. The format must be set before the window is created, or it has no effect.
    ownFormat.setSamples(0);
    setFormat(ownFormat);
    // The main window keeps the keyboard.
    setFlag(Qt::WindowDoesNotAcceptFocus);
    // Named with its class because virtual dispatch does not reach further than this class during
    // construction. It gives the text layers their pens and first font before anything can ask for
    // text sizes.
    MultiOpenGLMdiParentWindow::onCustomUIChanged();
}

MultiOpenGLMdiParentWindow::~MultiOpenGLMdiParentWindow()
{
    // Without a context the window was never initialised for OpenGL, so the members can go by
    // themselves. Otherwise the separators and the canvas are released while the context is
    // current, and the GL functions after them.
    if (!context())
        return;
    makeCurrent();
    m_separators.reset();
    m_canvas.reset();
    releaseGLFunctions();
    doneCurrent();
}

// Updates

void MultiOpenGLMdiParentWindow::setActive(bool on)
{
    // Switching off does not hide the window: paintGL merely stops drawing views. Switching on
    // does not request a frame if the window is visible already.
    m_active = on;
    if (on && !isVisible())
        show();
}

void MultiOpenGLMdiParentWindow::setContinuousUpdate(bool on)
{
    // A repeated call must not connect the signal twice, or each swap would tick the engine twice.
    if (on == m_continuous)
        return;
    m_continuous = on;
    if (on) {
        connect(this, &QOpenGLWindow::frameSwapped, this, &MultiOpenGLMdiParentWindow::onFrameSwapped);
        // Runs beside the swap signal: if no swap comes within 50 ms, timerEvent ticks the engine
        // instead. Each swap starts the timer anew, so it does not fire while frames flow.
        m_frameTimer.start(kStalledFrameMs, this);
        m_lastFrame.start();
    } else {
        disconnect(this, &QOpenGLWindow::frameSwapped, this, &MultiOpenGLMdiParentWindow::onFrameSwapped);
        m_frameTimer.stop();
    }
    // At the end too: requests since the last frame were ignored.
    update();
}

void MultiOpenGLMdiParentWindow::onFrameSwapped()
{
    // The tick comes first and may itself end continuous mode, hence the check after it. Going on
    // regardless would start the timer again after it was stopped.
    engine().tickNow();
    if (!m_continuous)
        return;
    // Time left until the next frame is due. At 60 Hz the shortest frame is 15 ms: if 4 ms have
    // passed, the next one waits 11 ms; if 16 have passed, the result is -1 and the frame is
    // requested at once. This keeps the rate down where swapping does not wait for the screen.
    const int wait = shortestFrameMs(screen()) - static_cast<int>(m_lastFrame.restart());
    m_frameDelayed = wait > 0;
    if (m_frameDelayed) {
        m_frameTimer.start(wait, Qt::PreciseTimer, this);
    } else {
        m_frameTimer.start(kStalledFrameMs, this);
        update();
    }
}

void MultiOpenGLMdiParentWindow::timerEvent(QTimerEvent *event)
{
    if (event->timerId() != m_frameTimer.timerId()) {
        QOpenGLWindow::timerEvent(event);
        return;
    }
    // The one timer has two meanings, told apart by this flag. After a delay the frame is merely
    // requested, since the swap before it has ticked the engine already; the clock restarts so
    // that the delay does not count towards the next frame. Otherwise no swap came in time, and
    // the tick is made here while the timer keeps repeating.
    if (m_frameDelayed) {
        m_frameDelayed = false;
        m_lastFrame.restart();
        m_frameTimer.start(kStalledFrameMs, this);
    } else {
        engine().tickNow();
    }
    update();
}

void MultiOpenGLMdiParentWindow::requestRepaint()
{
    // The flag is set in continuous mode too, where no update is requested because the next frame
    // comes anyway and will find it.
    m_repaintAll = true;
    requestFrame();
}

void MultiOpenGLMdiParentWindow::requestFrame()
{
    if (!m_continuous)
        update();
}

// Text

void MultiOpenGLMdiParentWindow::onCustomUIChanged()
{
    // The font is scaled by 72 / dpi, so at 96 dpi the factor is 0.75; without a screen it is 1.
    // Both pens are renewed, but only the first layer's font: the other layer gets its font
    // through setTextFont.
    const double dpi = screen() ? screen()->logicalDotsPerInchY() : kFontDpi;
    m_textLayers[0].pen = ColorTable::getQColor(ColorTable::PitchText);
    m_textLayers[1].pen = ColorTable::getQColor(ColorTable::Playing);
    QFont font = m_textLayers[0].widths.font();
    FontTable::getFont(FontTable::PitchDisplay).applyTo(font, kFontDpi / dpi);
    m_textLayers[0].widths.setFont(font);
}

void MultiOpenGLMdiParentWindow::addText(int layer, const QPoint &position, const QString &text,
                                         const OpenGLChildWindow *view, bool centred)
{
    // The layer must be 0 or 1, as the index is not checked. The view is kept as a plain pointer,
    // so its texts have to be cleared before it is deleted; MultiOpenGLWindow::removeChild does
    // that.
    m_textLayers[static_cast<std::size_t>(layer)].items.push_back({position, text, view, centred});
}

void MultiOpenGLMdiParentWindow::clearTexts(const OpenGLChildWindow *view)
{
    // Called before a view paints itself again, so that its texts do not pile up from frame to
    // frame. A null view would remove the texts that belong to no view.
    for (TextLayer &layer : m_textLayers) {
        layer.items.erase(std::remove_if(layer.items.begin(), layer.items.end(),
                                         [view](const TextItem &item) { return item.view == view; }),
                          layer.items.end());
    }
}

void MultiOpenGLMdiParentWindow::setTextFont(int layer, const QFont &font)
{
    m_textLayers[static_cast<std::size_t>(layer)].widths.setFont(font);
}

int MultiOpenGLMdiParentWindow::textLineSpacing(int layer) const
{
    return QFontMetrics(m_textLayers[static_cast<std::size_t>(layer)].widths.font()).lineSpacing();
}

int MultiOpenGLMdiParentWindow::textWidth(int layer, const QString &text) const
{
    return roundHalfUp(m_textLayers[static_cast<std::size_t>(layer)].widths(text));
}

// Painting

void MultiOpenGLMdiParentWindow::initializeGL()
{
    // The GL functions come first, since the separators and the trial text use them. Qt calls this
    // once, with the context current, before the first paintGL.
    initGLFunctions(useCoreProfile());
    m_separators->initialize();
    prepareTextPainting();
}

/// The toolkit makes ready for texts when it paints the first one, which would hold up the mouse later.
void MultiOpenGLMdiParentWindow::prepareTextPainting()
{
    // Paints a single digit straight into the current framebuffer. It does not last, because the
    // first frame repaints everything. The painter must have ended before multisampling is
    // switched on again, as it changes GL state of its own.
    QOpenGLPaintDevice screenBuffer(size() * devicePixelRatio());
    QPainter painter(&screenBuffer);
    painter.setRenderHint(QPainter::TextAntialiasing);
    painter.setFont(m_textLayers.front().widths.font());
    painter.drawText(0, height() / 2, QStringLiteral("0"));
    painter.end();
    glFunctions().glEnable(kMultisample);
}

void MultiOpenGLMdiParentWindow::resizeGL(int, int)
{
    // A window that shrinks is not exposed.
    update();
}

void MultiOpenGLMdiParentWindow::paintGL()
{
    // Forgetting the pages leaves paintOverGL without overlays, and makes the next active frame
    // with a page differ from the list, which forces a full repaint.
    if (!m_active) {
        m_drawnPages.clear();
        return;
    }
    const QSize deviceSize = size() * devicePixelRatio();
    // When the canvas answers false there is no earlier picture to add to, so repainting only the
    // changed views would leave the rest undefined.
    const bool hasPicture = m_canvas->resize(deviceSize, m_samples);
    if (!hasPicture)
        m_repaintAll = true;
    m_canvas->show(paintViews(hasPicture));
}

/// Answers what was painted of the views that need smoothing, in device pixels.
QRegion MultiOpenGLMdiParentWindow::paintViews(bool hasPicture)
{
    const bool hasDocuments = engine().getFileSessionCount() > 0;
    // The first branch covers a changed layout. The signal is emitted before the pages prepare
    // themselves below, so what directly connected receivers change still counts for this frame.
    if (hasDocuments && m_paneManager->setGeometry(QRect(QPoint(), size()))) {
        m_repaintAll = true;
        buildSeparators();
        emit resized();
    } else if (m_markedPane != m_paneManager->activePane()) {
        // Only the coloured edge moves when another pane becomes active, but the old edge is part
        // of the kept picture and has to be painted over. buildSeparators notes the new pane, so
        // this happens once for each change.
        m_repaintAll = true;
        buildSeparators();
    }
    std::vector<MultiOpenGLWindow *> pages;
    RepaintArea area(QRect(QPoint(), size() * devicePixelRatio()));
    bool hasNewPage = false;
    if (hasDocuments) {
        for (const PaneRecord &pane : m_paneManager->panes()) {
            const FileSession *session = engine().getFileSessionManager().findFileSession(pane.currentWindow());
            // Whether the page is new must be asked before prepareFrame, which initialises it. A
            // page without any area answers false there and is left out of the frame.
            MultiOpenGLWindow *page = pageOf(session);
            hasNewPage |= page && !page->isInitialised();
            if (page && page->prepareFrame(area))
                pages.push_back(page);
        }
    }
    // Putting the drawing off needs an old picture to show meanwhile; without one, the new page is
    // drawn in this same frame.
    if (hasNewPage && hasPicture) {
        // The last picture stays for one more frame: the mouse would wait too long for both, getting a page ready and
        // drawing it.
        m_drawnPages.clear();
        // The pages have already handed over their update marks in prepareFrame, so the next frame
        // could not tell what changed and must repaint everything. The empty region returned here
        // means that nothing smooth is new.
        requestRepaint();
        return {};
    }
    m_canvas->bindPlain();
    // The pages are compared in the order of the panes, so another current tab in either pane
    // counts as a change. In both cases m_drawnPages equals this frame's pages afterwards, and the
    // loops below rely on it.
    if (pages != m_drawnPages || m_repaintAll) {
        m_repaintAll = false;
        m_drawnPages = std::move(pages);
        // Rounding may leave a row that belongs to no pane.
        clearWindow();
        // The clear has wiped the plain picture, so every view has to be drawn again. The views
        // add their texts anew while painting, and texts without a view end here too.
        area.addAll();
        for (TextLayer &layer : m_textLayers)
            layer.items.clear();
    }

    const auto limitTo = [](const QRect &viewport) {
        glFunctions().glScissor(viewport.x(), viewport.y(), viewport.width(), viewport.height());
    };
    glFunctions().glEnable(GL_SCISSOR_TEST);
    // Plain content goes first. The scissor confines drawing to the changed part, so the pages can
    // draw with their full geometry and leave the rest of the kept picture untouched.
    for (const QRect &part : area.parts()) {
        limitTo(toViewport(part));
        drawSeparators();
        for (MultiOpenGLWindow *page : m_drawnPages)
            page->drawPlain(part);
    }
    m_canvas->bindSmooth();
    QRegion smooth;
    for (const QRect &part : area.parts()) {
        // The pages draw in the widened blocks so that no samples are missing within the part.
        // What is reported is cut back to the part itself, since nothing beyond it has changed.
        // toViewport turns the blocks back to counting from the top, as the pages expect.
        const QRect blocks = wholeBlocks(toViewport(part));
        limitTo(blocks);
        for (MultiOpenGLWindow *page : m_drawnPages)
            smooth += page->drawSmooth(toViewport(blocks)) & part;
    }
    glFunctions().glDisable(GL_SCISSOR_TEST);
    return smooth;
}

QRect MultiOpenGLMdiParentWindow::toViewport(const QRect &part) const
{
    // Mirrors the rows. With a height of 100, a part at top 10 with 20 rows ends at row 29 and
    // gets y = 100 - 29 - 1 = 70; applied to that result, the same sum gives 10 again.
    const int deviceHeight = static_cast<int>(height() * devicePixelRatio());
    return {part.left(), deviceHeight - part.bottom() - 1, part.width(), part.height()};
}

void MultiOpenGLMdiParentWindow::clearWindow()
{
    // Must run before the scissor test is switched on, because the scissor limits clearing as
    // well.
    const QColor colour = QPalette().color(QPalette::Window);
    glFunctions().glClearColor(static_cast<float>(colour.redF()), static_cast<float>(colour.greenF()),
                               static_cast<float>(colour.blueF()), static_cast<float>(colour.alphaF()));
    glFunctions().glClear(GL_COLOR_BUFFER_BIT);
}

/// Tells which of two panes is the active one, also in full screen, which hides the tabs.
QRect MultiOpenGLMdiParentWindow::activeEdge() const
{
    // The second of two stacked panes is the upper one.
    const bool stacked = m_paneManager->tilingMode() == MdiPaneManager::kStacked;
    // True when the active pane lies above or to the left of the separator: pane 1 when stacked,
    // pane 0 when side by side. The edge then starts from the first separator rectangle, otherwise
    // from the last.
    const bool isBefore = stacked == (m_paneManager->activePane() == 1);
    const QRect edge =
        isBefore ? m_paneManager->separator().rectangles.front() : m_paneManager->separator().rectangles.back();
    // The rectangle grows by two pixels into the separator, away from the active pane. One that
    // covers only column 200 becomes 200 to 202 before the separator, and one at 205 becomes 203
    // to 205 after it.
    const int more = kActiveEdge - 1;
    const int before = isBefore ? 0 : -more;
    const int after = isBefore ? more : 0;
    return stacked ? edge.adjusted(0, before, 0, after) : edge.adjusted(before, 0, after, 0);
}

void MultiOpenGLMdiParentWindow::buildSeparators()
{
    m_markedPane = m_paneManager->activePane();
    m_separators->bind(true);
    if (m_paneManager->tilingMode() != MdiPaneManager::kOnePane) {
        // Separators are given in logical pixels, unlike the contents of the pages; drawSeparators
        // scales them up through its viewport. The highlighted edge is added last so that it lies
        // over the other rectangles.
        m_separators->setViewportSize(width(), height());
        const MdiPaneManager::Separator &separator = m_paneManager->separator();
        for (std::size_t i = 0; i < separator.rectangles.size(); ++i)
            m_separators->addRect(separator.rectangles[i], separator.colours[i]);
        m_separators->addRect(activeEdge(), packColor(QPalette().color(QPalette::Highlight)));
    }
    m_separators->upload();
    m_separators->release();
}

void MultiOpenGLMdiParentWindow::drawSeparators()
{
    if (m_separators->indexCount() == 0)
        return;
    const double ratio = devicePixelRatio();
    // Set on each call, because the pages drawn for an earlier part leave their own viewport
    // behind.
    glFunctions().glViewport(0, 0, static_cast<int>(width() * ratio), static_cast<int>(height() * ratio));
    m_separators->bind(false);
    drawTriangles(m_separators->indexCount());
    m_separators->release();
}

void MultiOpenGLMdiParentWindow::paintOverGL()
{
    // Texts and overlays are not part of the kept picture, so they are painted again over every
    // frame, even when no view changed. That is why the text items outlive the frame that added
    // them.
    const bool hasText = std::any_of(m_textLayers.begin(), m_textLayers.end(),
                                     [](const TextLayer &layer) { return !layer.items.empty(); });
    const bool hasOverlays = std::any_of(m_drawnPages.begin(), m_drawnPages.end(), [](const MultiOpenGLWindow *page) {
        return !page->overlayChildren().empty();
    });
    if (!hasText && !hasOverlays)
        return;

    // A painter on the window itself would draw into the buffer that has been copied to the screen already.
    QOpenGLPaintDevice screenBuffer(size() * devicePixelRatio());
    // Lets the painter work in logical pixels: at a ratio of 2, a window 800 wide fills the 1600
    // pixels of the buffer.
    screenBuffer.setDevicePixelRatio(devicePixelRatio());
    QPainter painter(&screenBuffer);
    painter.setRenderHint(QPainter::TextAntialiasing);
    for (const TextLayer &layer : m_textLayers)
        paintTexts(painter, layer);
    for (const MultiOpenGLWindow *page : m_drawnPages) {
        for (OpenGLChildWindow *child : page->overlayChildren()) {
            // The clip is set before the shift because the geometry is in window coordinates;
            // afterwards the view paints from its own origin. Saving and restoring keeps its pen,
            // font and shift from reaching the next view.
            painter.save();
            painter.setClipRect(child->geometry(), Qt::ReplaceClip);
            painter.translate(child->geometry().topLeft());
            child->paintOverlay(&painter);
            painter.restore();
        }
    }
    painter.end();
    // The painter may have switched it off.
    glFunctions().glEnable(kMultisample);
}

void MultiOpenGLMdiParentWindow::paintTexts(QPainter &painter, const TextLayer &layer)
{
    painter.setPen(layer.pen);
    painter.setFont(layer.widths.font());
    const OpenGLChildWindow *clipView = nullptr;
    painter.setClipping(false);
    // The clip changes only when the view does, which spares a call for each of a view's
    // successive texts. It was switched off before the loop because the layer painted earlier may
    // have left one.
    for (const TextItem &item : layer.items) {
        if (item.view != clipView) {
            clipView = item.view;
            if (clipView)
                painter.setClipRect(clipView->geometry(), Qt::ReplaceClip);
            else
                painter.setClipping(false);
        }
        if (item.view && item.centred)
            painter.drawText(item.view->geometry(), Qt::AlignCenter | Qt::TextWordWrap, item.text);
        else
            painter.drawText(item.position, item.text);
    }
}

// Events

FileSession *MultiOpenGLMdiParentWindow::sessionAt(const QPoint &point) const
{
    // The active document is asked first, by its own layout, and only then the pane under the
    // point. A point outside every pane, such as on a separator, therefore goes to the active
    // document.
    if (!engine().hasActiveFileSession())
        return nullptr;
    FileSession *active = engine().getActiveFileSession();
    if (active->getViewLayout().contains(point))
        return active;
    FileSession *session = engine().getFileSessionManager().findFileSession(m_paneManager->windowAt(point));
    return session ? session : active;
}

bool MultiOpenGLMdiParentWindow::isSharedViewAt(const QPoint &point) const
{
    const MultiOpenGLWindow *page = pageOf(sessionAt(point));
    if (!page)
        return false;
    const std::vector<OpenGLChildWindow *> &views = page->childWindows();
    return std::any_of(views.begin(), views.end(), [&point](const OpenGLChildWindow *view) {
        return view->showsOtherDocument() && view->geometry().contains(point);
    });
}

MultiOpenGLWindow *MultiOpenGLMdiParentWindow::pageOf(const FileSession *session) const
{
    MainView *view = session ? session->getGraphView() : nullptr;
    return view ? view->getMultiOpenGLWindow() : nullptr;
}

void MultiOpenGLMdiParentWindow::setGrabPage(MultiOpenGLWindow *page)
{
    // Held by a QPointer, so a page deleted during a drag ends the grab by itself.
    m_grabPage = page;
}

void MultiOpenGLMdiParentWindow::setHoverPage(MultiOpenGLWindow *page)
{
    // The system reports leaving only for the whole window. A move from one page to another
    // therefore needs a Leave made here, or the old page would keep its hover state.
    if (m_hoverPage && m_hoverPage != page) {
        QEvent leave(QEvent::Leave);
        m_hoverPage->event(&leave);
    }
    m_hoverPage = page;
}

bool MultiOpenGLMdiParentWindow::event(QEvent *event)
{
    switch (event->type()) {
    case QEvent::Resize:
    case QEvent::Expose:
        // The main window may have been closed before this one was painted for the first time.
        return !handle() || QOpenGLWindow::event(event);
    case QEvent::MouseButtonPress:
        endTextInput();
        [[fallthrough]];
    case QEvent::MouseButtonRelease:
    case QEvent::MouseButtonDblClick:
        return deliver(m_grabPage ? m_grabPage.data() : clickedPage(static_cast<QMouseEvent *>(event)->pos()), event);
    case QEvent::ContextMenu:
        // Only some platforms send it. The views open their menus when the button is released.
        return true;
    case QEvent::Leave: {
        // The mouse may have been over the pane that is not active.
        MultiOpenGLWindow *hovered = std::exchange(m_hoverPage, nullptr);
        // The hover page is cleared before delivery. The grabbing page comes first, then the one
        // the mouse was over, then the active document's.
        return deliver(m_grabPage ? m_grabPage.data()
                       : hovered  ? hovered
                                  : pageOf(engine().getActiveFileSession()),
                       event);
    }
    case QEvent::MouseMove: {
        // While a button is held the hover page stays as it was, so dragging across another pane
        // sends no Leave.
        if (m_grabPage)
            return deliver(m_grabPage, event);
        MultiOpenGLWindow *page = pageOf(sessionAt(static_cast<QMouseEvent *>(event)->localPos().toPoint()));
        setHoverPage(page);
        return deliver(page, event);
    }
    case QEvent::Wheel: {
        const QPoint point = static_cast<QWheelEvent *>(event)->position().toPoint();
        FileSession *session = sessionAt(point);
        setHoverPage(pageOf(session));
        // Scrolling over another pane activates its document before the event is delivered. A view
        // there that shows another document is excepted, since it would take the activity from the
        // document it belongs to.
        if (session && !isSharedViewAt(point))
            engine().activateFileSession(session->getId());
        return deliver(pageOf(session), event);
    }
    case QEvent::DragEnter:
    case QEvent::DragMove:
        DroppedFiles::accept(*static_cast<QDropEvent *>(event));
        return true;
    case QEvent::Drop:
        DroppedFiles::open(*static_cast<QDropEvent *>(event), this);
        return true;
    default:
        return QOpenGLWindow::event(event);
    }
}

void MultiOpenGLMdiParentWindow::endTextInput() const
{
    QWidget *editor = QApplication::focusWidget();
    // Only fields of the main window lose the focus, which this window has as its parent. An
    // editor in a separate dialog keeps it.
    if (editor && editor->window()->windowHandle() == parent())
        editor->clearFocus();
}

MultiOpenGLWindow *MultiOpenGLMdiParentWindow::clickedPage(const QPoint &point) const
{
    // A shared view is a child of the page it lies in, so that page must get the click. Any other
    // click goes to the active document's page, whichever pane the point is in.
    return pageOf(isSharedViewAt(point) ? sessionAt(point) : engine().getActiveFileSession());
}

bool MultiOpenGLMdiParentWindow::deliver(MultiOpenGLWindow *page, QEvent *event)
{
    // A direct call, which bypasses event filters installed on the page. Without a page the
    // window's own handling takes over.
    return page ? page->event(event) : QOpenGLWindow::event(event);
}
