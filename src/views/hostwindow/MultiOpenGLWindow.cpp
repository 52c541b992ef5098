/*
 * Draws one document's views within its pane and tells the host which areas need repainting. For
 * each frame the host calls prepareFrame once, which brings layout, ruler lines and bitmaps up to
 * date and collects the changed areas, and then drawPlain and drawSmooth for each area.
 * Backgrounds, bitmaps and rulers are gathered in sinks shared by all views, in device pixels
 * relative to the page; views with GL content paint themselves in their own viewport. Changes to
 * children or geometry merely mark the layout as stale, and the next prepareFrame rebuilds it.
 * Mouse input goes on to the parent view.
 */
#include "hostwindow/MultiOpenGLWindow.h"

#include "colours/ColorTable.h"
#include "gl/GLFunctions.h"
#include "gl/LineSink.h"
#include "gl/TexturedRectSink.h"
#include "hostwindow/GLContextScope.h"
#include "hostwindow/MultiOpenGLMdiParentWindow.h"
#include "hostwindow/OpenGLBitmapChildWindow.h"
#include "hostwindow/RepaintArea.h"
#include "notes/LinLogConverter.h"
#include "session/FileSession.h"
#include "sliders/SliderData.h"
#include "system/CDPI.h"

#include <QImage>
#include <QOpenGLFunctions>
#include <QRegion>

#include <algorithm>

namespace
{
constexpr quint32 kHalfTransparent = 0x80000000;

void setViewport(const QRect &viewport)
{
    glFunctions().glViewport(viewport.x(), viewport.y(), viewport.width(), viewport.height());
}

/// Unrounded, from the left or upper end of the axis.
double axisPosition(const LinLogConverter &scale, double hz)
{
    const double step = scale.valueToStep(hz);
    // An inverted axis is mirrored within its range: with an output from 0 to 400, a step of 100
    // becomes 400 - 100 + 0 = 300.
    return scale.inverted ? scale.outputTo - step + scale.outputFrom : step;
}
} // namespace

MultiOpenGLWindow::MultiOpenGLWindow(MultiOpenGLMdiParentWindow *host, MultiOpenGLParentView *parentView,
                                     FileSession *session)
    : m_host(host)
    , m_parentView(parentView)
    , m_session(session)
    , m_backgrounds(std::make_unique<LineSink>())
    , m_smoothBackgrounds(std::make_unique<LineSink>())
    , m_rulerLines(std::make_unique<LineSink>())
    , m_atlas(std::make_unique<TexturedRectSink>(true, false))
{
}

MultiOpenGLWindow::~MultiOpenGLWindow()
{
    // The context has to last until the sinks are gone. They are reset by hand because members are
    // destroyed only after the body, when this scope has ended.
    const GLContextScope context(m_host);
    // Each deleted child must take itself out of the list through removeChild; otherwise the loop
    // would delete the same pointer again.
    while (!m_children.empty())
        delete m_children.back();
    m_atlas.reset();
    m_rulerLines.reset();
    m_smoothBackgrounds.reset();
    m_backgrounds.reset();
}

MultiOpenGLMdiParentWindow *MultiOpenGLWindow::host() const
{
    return m_host;
}

double MultiOpenGLWindow::devicePixelRatio() const
{
    return m_host ? m_host->devicePixelRatio() : 1.0;
}

QRect MultiOpenGLWindow::toDevice(const QRect &logical) const
{
    const double ratio = devicePixelRatio();
    // Edges are scaled, not sizes, so that neighbours meet without gap or overlap. At a ratio of
    // 1.5, a view covering only column 1 gets the device columns 1 to 2, and its neighbour at
    // column 2 starts at 3.
    const auto scaled = [ratio](int edge) { return static_cast<int>(edge * ratio); };
    const QPoint topLeft(scaled(logical.left()), scaled(logical.top()));
    return {topLeft, QPoint(scaled(logical.right() + 1) - 1, scaled(logical.bottom() + 1) - 1)};
}

// Children

void MultiOpenGLWindow::addChild(OpenGLChildWindow *child)
{
    // A child added twice is kept once. The order of the list matters: later children cover
    // earlier ones.
    if (std::find(m_children.begin(), m_children.end(), child) == m_children.end())
        m_children.push_back(child);
    invalidateLayout();
}

void MultiOpenGLWindow::removeChild(OpenGLChildWindow *child)
{
    m_children.erase(std::remove(m_children.begin(), m_children.end(), child), m_children.end());
    // The host's text items point to the child and would otherwise outlive it.
    if (m_host)
        m_host->clearTexts(child);
    invalidateLayout();
}

void MultiOpenGLWindow::sortChildren()
{
    // Children with equal ids keep the order they were added in. A new order changes who covers
    // whom, so the layout is stale afterwards.
    std::stable_sort(m_children.begin(), m_children.end(),
                     [](const OpenGLChildWindow *a, const OpenGLChildWindow *b) { return a->id() < b->id(); });
    invalidateLayout();
}

OpenGLChildWindow *MultiOpenGLWindow::findChildWindow(int id) const
{
    const auto found = std::find_if(m_children.begin(), m_children.end(),
                                    [id](const OpenGLChildWindow *child) { return child->id() == id; });
    return found == m_children.end() ? nullptr : *found;
}

// Layout and events

void MultiOpenGLWindow::setGeometry(const QRect &rectangle)
{
    if (rectangle == m_geometry)
        return;
    // Merely noted, with a new layout to follow; the area that is drawn comes from the session's
    // view layout in prepareFrame.
    m_geometry = rectangle;
    invalidateLayout();
}

void MultiOpenGLWindow::requestRulerLinesUpdate()
{
    // The old lines are part of the kept picture, so it is not enough to draw the new ones: what
    // lies beneath has to be painted again.
    m_rulerLinesDirty = true;
    if (m_host)
        m_host->requestRepaint();
}

bool MultiOpenGLWindow::event(QEvent *event)
{
    switch (event->type()) {
    case QEvent::MouseButtonPress:
    case QEvent::MouseButtonRelease:
    case QEvent::MouseButtonDblClick:
    case QEvent::MouseMove:
    case QEvent::Leave:
    case QEvent::Wheel:
    case QEvent::ContextMenu:
        return m_parentView->handleInputEvent(event);
    default:
        return QObject::event(event);
    }
}

// Drawing

void MultiOpenGLWindow::initializeGL()
{
    m_glInitialised = true;
    m_backgrounds->initialize();
    m_smoothBackgrounds->initialize();
    m_rulerLines->initialize();
    m_atlas->initialize();
}

bool MultiOpenGLWindow::prepareFrame(RepaintArea &area)
{
    // A page without any area returns before anything is initialised or asked of the views, so
    // their pending changes stay noted until it has room.
    const QRect device = toDevice(m_session->getViewLayout());
    if (device.isEmpty())
        return false;
    // Comes before the views are asked for anything, so what they change here still counts for
    // this frame.
    for (OpenGLChildWindow *child : m_children)
        child->aboutToDraw();
    // Done on the first frame with a visible area, because the sinks need the current GL context
    // that painting provides.
    if (!m_glInitialised)
        initializeGL();
    if (device != m_deviceGeometry) {
        m_deviceGeometry = device;
        resizeSinks();
        invalidateLayout();
    }
    // A document gets another background with its first sound.
    if (std::vector<quint32> colours = backgroundColours(); colours != m_backgroundColours) {
        m_backgroundColours = std::move(colours);
        invalidateLayout();
    }
    // Must come before the ruler lines, since the new layout empties the list of ruler views and
    // marks their lines as stale. The whole page is repainted, as any view may have moved.
    if (m_layoutDirty) {
        layoutChildren();
        area.add(m_deviceGeometry);
    }
    if (m_rulerLinesDirty)
        buildRulerLines();
    for (OpenGLChildWindow *child : m_children) {
        // Always asked: the view may note what it answered.
        const std::vector<QRect> parts = child->changedParts();
        if (child->takeUpdate())
            area.add(child->deviceGeometry());
        // A changed part is relative to its view in logical pixels. It is moved into the window,
        // scaled, and cut to the view, so that rounding cannot reach into a neighbour.
        for (const QRect &part : parts)
            area.add(toDevice(part.translated(child->geometry().topLeft())) & child->deviceGeometry());
    }
    // Last, because a new layout gives the bitmaps new places and asks for all of them again.
    updateBitmaps();
    return true;
}

void MultiOpenGLWindow::drawPlain(const QRect &part)
{
    // The order gives the stacking: backgrounds, bitmaps, the views' own drawing, then rulers. The
    // bitmaps rely on the page's viewport that drawBackgrounds has set.
    drawBackgrounds(*m_backgrounds);
    if (!m_bitmapChildren.empty()) {
        m_atlas->bind(false);
        drawTriangles(m_atlas->indexCount());
        m_atlas->release();
    }
    drawGLChildren(part, false);
    for (const RulerView &rulers : m_rulerViews) {
        // A view with GL content is passed over here. drawRulers sets the viewport back to the
        // view, so it can also be called in the midst of a view's painting.
        if (!rulers.view->hasGLContent())
            drawRulers(*rulers.view);
    }
}

QRegion MultiOpenGLWindow::drawSmooth(const QRect &part)
{
    drawBackgrounds(*m_smoothBackgrounds);
    return drawGLChildren(part, true);
}

void MultiOpenGLWindow::resizeSinks()
{
    // Everything within the page is given in its device pixels, so that nothing is rounded twice.
    const QSize size = m_deviceGeometry.size();
    m_backgrounds->setViewportSize(size.width(), size.height());
    m_smoothBackgrounds->setViewportSize(size.width(), size.height());
    m_rulerLines->setViewportSize(size.width(), size.height());
    m_atlas->setViewportSize(size.width(), size.height());
    // The texture is as large as the page, so a bitmap has the same position in both. Its contents
    // are new after this, which is why the caller has to follow with a new layout.
    m_atlas->setImage(QImage(size, QImage::Format_RGB32), false, false);
}

std::vector<quint32> MultiOpenGLWindow::backgroundColours() const
{
    std::vector<quint32> colours;
    // There is one entry for each child, in order, so the comparison in prepareFrame goes view by
    // view.
    for (const OpenGLChildWindow *child : m_children) {
        quint32 colour = 0;
        child->getBackgroundColor(colour);
        colours.push_back(colour);
    }
    return colours;
}

void MultiOpenGLWindow::layoutChildren()
{
    m_layoutDirty = false;
    // The ruler views are collected anew below with empty index ranges, so their lines must be
    // built again before they can be drawn.
    m_rulerLinesDirty = true;
    m_glChildren.clear();
    m_rulerViews.clear();
    m_overlayChildren.clear();
    m_bitmapChildren.clear();
    m_atlas->clear();
    // Without what others cover: with software rendering each pixel counts.
    struct Background {
        QRegion region;
        quint32 colour;
        LineSink *sink;
    };
    std::vector<Background> backgrounds;
    // Takes a place out of the backgrounds gathered so far. If a background spans columns 0 to 99
    // and a later one 20 to 39, the first keeps 0 to 19 and 40 to 99. It must run before the new
    // background is added, or that would remove itself.
    const auto cover = [&backgrounds](const QRect &place) {
        for (Background &background : backgrounds)
            background.region -= place;
    };

    for (OpenGLChildWindow *child : m_children) {
        const QRect place = child->deviceGeometry().translated(-m_deviceGeometry.topLeft());
        quint32 colour = 0;
        if (child->getBackgroundColor(colour)) {
            cover(place);
            backgrounds.push_back(
                {place, colour, child->needsSmoothing() ? m_smoothBackgrounds.get() : m_backgrounds.get()});
        }
        if (child->hasGLContent())
            m_glChildren.push_back(child);
        if (child->rulerAxisIndex() >= 0)
            m_rulerViews.push_back({child, 0, 0});
        if (child->hasPainterOverlay())
            m_overlayChildren.push_back(child);
        auto *bitmapChild = dynamic_cast<OpenGLBitmapChildWindow *>(child);
        // The type alone is not enough: the view must also have a bitmap to show at present. Its
        // pixels are asked for again because its place in the texture may have changed.
        if (bitmapChild && child->hasBitmapContent()) {
            m_bitmapChildren.push_back(bitmapChild);
            cover(place);
            m_atlas->addRect(place);
            bitmapChild->invalidateBitmap();
        }
    }
    for (LineSink *sink : {m_backgrounds.get(), m_smoothBackgrounds.get()}) {
        sink->bind(true);
        for (const Background &background : backgrounds) {
            // The region may consist of several rectangles that do not overlap, so no pixel is
            // filled twice. The conditional yields a copy, which lives as long as the loop.
            for (const QRect &rectangle : background.sink == sink ? background.region : QRegion())
                sink->addRect(rectangle, background.colour);
        }
        sink->upload();
        sink->release();
    }

    m_atlas->bind(false);
    m_atlas->buildIndicesForVertices();
    m_atlas->upload();
    m_atlas->release();
}

void MultiOpenGLWindow::updateBitmaps()
{
    if (m_bitmapChildren.empty())
        return;
    m_atlas->bind(false);
    const QRect texture(QPoint(), m_deviceGeometry.size());
    for (OpenGLBitmapChildWindow *child : m_bitmapChildren) {
        const QRect place = child->deviceGeometry().translated(-m_deviceGeometry.topLeft());
        // Only a bitmap that was drawn anew is uploaded, and only if it lies wholly within the
        // texture. The image must be as large as the place, since the upload gets nothing but a
        // pointer to its pixels.
        if (child->renderBitmap() && texture.contains(place))
            m_atlas->uploadPixels(place, child->image().constBits());
    }
    m_atlas->release();
}

void MultiOpenGLWindow::drawBackgrounds(LineSink &backgrounds)
{
    const WholePixels wholePixels;
    // The viewport spans the whole page even when a small part is repainted, as the positions are
    // relative to the page. The host's scissor does the limiting.
    setViewport(m_host->toViewport(m_deviceGeometry));
    backgrounds.bind(false);
    drawTriangles(backgrounds.indexCount());
    backgrounds.release();
}

QRegion MultiOpenGLWindow::drawGLChildren(const QRect &part, bool smooth)
{
    QRegion drawn;
    for (OpenGLChildWindow *child : m_glChildren) {
        // A view that touches the part is painted whole and cut by the scissor. What is returned
        // is just the touched area.
        const QRect place = child->deviceGeometry() & part;
        if (child->needsSmoothing() != smooth || place.isEmpty())
            continue;
        drawn += place;
        // A view that touches several parts is painted once for each. Clearing its texts every
        // time leaves a single set of them.
        m_host->clearTexts(child);
        setViewport(m_host->toViewport(child->deviceGeometry()));
        child->paintGL();
    }
    return drawn;
}

void MultiOpenGLWindow::drawRulers(const OpenGLChildWindow &view)
{
    const auto rulers = std::find_if(m_rulerViews.begin(), m_rulerViews.end(),
                                     [&view](const RulerView &entry) { return entry.view == &view; });
    // A view without an axis, or without lines in its range, has nothing to draw, and the viewport
    // stays as it was.
    if (rulers == m_rulerViews.end() || rulers->indexCount == 0)
        return;
    setViewport(m_host->toViewport(m_deviceGeometry));
    m_rulerLines->bind(false);
    drawTriangles(rulers->indexCount, GLBlending::Over, rulers->firstIndex);
    m_rulerLines->release();
    // Back to the view, whose own painting may go on after this.
    setViewport(m_host->toViewport(view.deviceGeometry()));
}

void MultiOpenGLWindow::buildRulerLines()
{
    constexpr int kIndicesPerRect = 6;
    m_rulerLinesDirty = false;
    m_rulerLines->bind(true);
    int indexCount = 0;
    for (RulerView &rulers : m_rulerViews) {
        const OpenGLChildWindow *child = rulers.view;
        // All views share one buffer, and each notes its stretch of it. With three lines in the
        // first view and two in the second, the first starts at index 0 with 18 indices, and the
        // second at 18 with 12.
        rulers.firstIndex = indexCount;
        const int axis = child->rulerAxisIndex();
        const LinLogConverter &scale = *m_session->getLinLogConverter(axis);
        for (Line &line : m_session->getSliderData()->rulers.lines()) {
            const double position = axisPosition(scale, static_cast<double>(line.frequency));
            // Written back into the session's rulers for each line, also when it lies out of
            // sight. If two views use the same axis, the later one's value stays.
            line.pixel[static_cast<std::size_t>(axis)] = static_cast<int>(position);
            // Both ends count as visible. The index count grows only with a rectangle that was
            // added, or the stretches of the views after it would be shifted.
            if (position >= 0 && position <= (scale.inverted ? child->height() : child->width())) {
                addRulerLine(child->deviceGeometry(), scale.inverted, position);
                indexCount += kIndicesPerRect;
            }
        }
        rulers.indexCount = indexCount - rulers.firstIndex;
    }
    m_rulerLines->upload();
    m_rulerLines->release();
}

void MultiOpenGLWindow::addRulerLine(const QRect &child, bool vertical, double position)
{
    const double ratio = devicePixelRatio();
    const double width =
        CDPI::getInstance().scaledYF(static_cast<double>(ColorTable::getLineWidth(ColorTable::RulerLine))) * ratio;
    // Both edges are truncated after centring the width on the position: at 10.5 with ratio 2 and
    // width 2, the line starts at 20 and is 2 thick. A width of 0.4 at 10.5 with ratio 1 gives 10
    // for both edges, and the minimum of 1 keeps the line visible.
    const int from = static_cast<int>(position * ratio - width / 2);
    const int thickness = std::max(1, static_cast<int>(position * ratio + width / 2) - from);
    QRect band = child.translated(-m_deviceGeometry.topLeft());
    // On a vertical axis the position counts downwards, so the line runs across the view;
    // otherwise it runs from top to bottom.
    if (vertical)
        band = QRect(band.left(), band.top() + from, band.width(), thickness);
    else
        band = QRect(band.left() + from, band.top(), thickness, band.height());
    // The mask drops the top byte of the table's colour, and the alpha of 0x80 takes its place.
    m_rulerLines->addRect(band, (ColorTable::getColor(ColorTable::RulerLine) & 0xFFFFFF) | kHalfTransparent);
}
