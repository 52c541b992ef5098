/*
 * Draws the overtone sliders from vertices kept between frames. When sliders, time range, size or
 * colours have changed, takeSliders has the parent render lines and labels, then builds textured
 * rectangles for labels, time edges and handles. Other frames just draw the three sinks again:
 * lines first, then labels, then handles. Opacity is handled apart from this, so a change of it
 * does not render the sliders again.
 */
#include "painters/SlidersForeground.h"

#include "gl/GLFunctions.h"
#include "options/SorvaneGraphOptions.h"
#include "painters/DeviceContextQt.h"
#include "painters/GLPainterParent.h"
#include "rulers/SliderMetrics.h"
#include "sliders/SliderData.h"

#include <QImage>

#include <algorithm>
#include <cmath>

void SlidersForeground::initialize()
{
    m_lines.initialize();
    m_labels.initialize();
    m_handles.initialize();
}

void SlidersForeground::resize(int width, int height, double devicePixelRatio)
{
    m_width = std::max(width, 1);
    m_height = std::max(height, 1);
    m_devicePixelRatio = devicePixelRatio;
    m_lines.setViewportSize(m_width, m_height);
    // The lines are laid out in logical pixels, labels and handles in device pixels. Vertices are
    // in clip coordinates and thus depend on the size, which is why everything is invalidated
    // below.
    const auto toDevice = [devicePixelRatio](int length) { return static_cast<int>(length * devicePixelRatio); };
    m_labels.setViewportSize(toDevice(m_width), toDevice(m_height));
    m_handles.setViewportSize(toDevice(m_width), toDevice(m_height));
    invalidate();
}

void SlidersForeground::draw(GLPainterParent &parent, DeviceContextQt &context, const SliderData &sliders,
                             const Options::SorvaneGraphOptions &options, bool timeRangeChanged)
{
    if (!m_isCurrent || timeRangeChanged || sliders.changeCount() != m_drawnChange) {
        m_isCurrent = true;
        // Stored before the sliders are taken: a change made meanwhile raises the count and leads
        // to another round in the next draw.
        m_drawnChange = sliders.changeCount();
        takeSliders(parent, context, sliders);
    }
    // The state still counts as current, so the parent is not asked again until something changes.
    if (!m_hasContent)
        return;

    const bool isTransparent = options.drawTransparentSliders;
    const float opacity = isTransparent ? 1 - static_cast<float>(options.sliderTransparencyValue) / 100 : 1;
    const GLBlending blending = isTransparent ? GLBlending::Over : GLBlending::None;
    m_lines.bind(false);
    // Lines carry their opacity in the vertex colours and need a new upload when it changes; the
    // labels get theirs through setOpacity.
    if (opacity != m_lineOpacity)
        uploadLines(opacity);
    drawTriangles(m_lines.indexCount(), blending);
    m_lines.release();

    m_labels.setOpacity(opacity);
    m_labels.bind(false);
    m_labels.setUniforms();
    drawTriangles(m_labels.indexCount(), blending);
    m_labels.release();

    if (parent.showsSliderHandles()) {
        m_handles.bind(false);
        drawTriangles(m_handles.indexCount(), GLBlending::Over);
        m_handles.release();
    }
}

void SlidersForeground::takeSliders(GLPainterParent &parent, DeviceContextQt &context, const SliderData &sliders)
{
    m_lines.clear();
    // The parent draws its lines into this sink through the context. The pointer is taken back
    // right after, so that other drawing does not land here.
    context.lineSink = &m_lines;
    const bool isVisible = parent.renderSliders();
    context.lineSink = nullptr;
    const QImage &labelImage = parent.labelImage();
    m_hasContent = isVisible && !labelImage.isNull();
    if (!m_hasContent)
        return;

    // Outside the usual opacities from 0 to 1, so draw uploads the new lines even if the opacity
    // is as before.
    m_lineOpacity = -1;
    parent.prepareHandleImage(false);
    // Both images must be set before any rectangle is added, because texture coordinates are
    // divided by the texture size and the dashes by the height of the handle image.
    if (!m_hasHandleImage)
        m_handles.setImage(parent.handleImage(), true, true);
    m_hasHandleImage = true;
    m_labels.setImage(labelImage, false, false);
    m_labels.bind(true);
    uploadLabels(labelImage, context.labelUnion);
    m_handles.clear();
    for (int i = sliders.firstVisible(); i < sliders.endVisible(); ++i) {
        const SliderRecord *slider = sliders.getSlider(i);
        if (!slider)
            break;
        addLabels(*slider, static_cast<std::size_t>(context.viewIndex));
        addTimeEdge(slider->viewLeft, context);
        addTimeEdge(slider->viewRight, context);
        // -1 matches no part, so a slider that is not hovered shows no hovered handle.
        addHandles(*slider, i == sliders.hoveredSlider() ? sliders.hoveredPart() : -1, context);
    }
    // Indices are derived from the finished vertices, so this has to follow the loop.
    m_labels.buildIndicesForVertices();
    m_labels.upload();
    m_labels.release();
    m_handles.bind(false);
    m_handles.buildIndicesForVertices();
    m_handles.upload();
    m_handles.release();
}

/// Only the rows that hold labels.
void SlidersForeground::uploadLabels(const QImage &image, const QRect &labelUnion)
{
    // bottom() is the last row itself, hence the 1: a union ending at row 39 needs 60 rows at
    // ratio 1.5. More rows than the image has would be read past its end.
    const int rows =
        std::min(static_cast<int>(std::ceil((labelUnion.bottom() + 1) * image.devicePixelRatioF())), image.height());
    if (rows > 0 && image.depth() == 32)
        m_labels.uploadPixels(QRect(0, 0, image.width(), rows), image.constBits());
}

void SlidersForeground::uploadLines(float opacity)
{
    m_lineOpacity = opacity;
    // Replaces the alpha instead of multiplying it, so repeated changes do not add up. Opacity 0.5
    // becomes 128.
    const quint32 alpha = static_cast<quint32>(std::lround(std::clamp(opacity, 0.0f, 1.0f) * 255)) << 24;
    for (LineSink::Vertex &vertex : m_lines.vertices)
        vertex.colour = (vertex.colour & 0xFFFFFF) | alpha;
    m_lines.upload();
}

void SlidersForeground::addLabels(const SliderRecord &slider, std::size_t view)
{
    for (const std::vector<Line> *lines : {&slider.undertoneLines, &slider.lines}) {
        for (const Line &line : *lines) {
            const QRect &rect = line.labelRect[view];
            // A null rectangle marks a line without a label in this view.
            if (rect.isNull())
                continue;
            const QSize size(rect.right() - rect.left(), rect.bottom() - rect.top());
            // labelRect says where the label goes in the view, labelPlace where its picture lies
            // in the label image.
            addImage(m_labels, rect.topLeft(), QRect(line.labelPlace[view], size), false);
        }
    }
}

void SlidersForeground::addTimeEdge(float fraction, const DeviceContextQt &context)
{
    // The dashes in column 0 repeat along the line, which is one device pixel wide.
    const auto imageHeight = static_cast<float>(std::max(m_handles.textureHeight(), 1));
    if (context.frequencyAxisVertical) {
        const float unit = m_handles.unitX();
        // Rounded to whole device pixels, or the thin line would blur over two. In a view 200
        // pixels wide the unit is 0.01, and fraction 0.25 gives pixel 50, at -0.5.
        const float left = std::round(2 * fraction / unit) * unit - 1;
        // The view's height in device pixels divided by that of the image: 400 over 40 repeats the
        // dashes 10 times.
        const float length = 2 / m_handles.unitY() / imageHeight;
        m_handles.addQuad(left, 1, left + unit, -1, 0, 0, 0, length);
    } else {
        const float unit = m_handles.unitY();
        const float top = 1 - std::round(2 * (context.flipTime ? 1 - fraction : fraction) / unit) * unit;
        const float length = 2 / m_handles.unitX() / imageHeight;
        // The corners are listed by hand because the dashes run across the view here: the
        // texture's vertical coordinate grows from right to left.
        m_handles.vertices.insert(
            m_handles.vertices.end(),
            {{1, top, 0, 0}, {1, top - unit, 0, 0}, {-1, top - unit, 0, length}, {-1, top, 0, length}});
    }
}

void SlidersForeground::addHandles(const SliderRecord &slider, int hoveredPart, const DeviceContextQt &context)
{
    constexpr int kHoveredColumn = 1;
    constexpr int kActiveColumn = 2;
    constexpr int kSelectedColumn = 3;
    const int size = SliderMetrics::handleMarkSize();
    const auto &rects = slider.handleRects[static_cast<std::size_t>(context.viewIndex)];
    for (const int part : {SliderRecord::OvertoneHandle, SliderRecord::UndertoneHandle, SliderRecord::Grip}) {
        // The flag bits lie in the order of the parts, so shifting the first one by the part's
        // number finds its own.
        const bool isActive = (slider.handleFlags & (SliderRecord::OvertoneHandleActive << part)) != 0;
        // Active hides the other states. Hovered and selected add up: 1 + 3 is column 4, the
        // picture for both.
        const int column = isActive
                               ? kActiveColumn
                               : (part == hoveredPart ? kHoveredColumn : 0) + (slider.selected ? kSelectedColumn : 0);
        const QPoint target = rects[static_cast<std::size_t>(part)].center() - QPoint(size / 2, size / 2);
        // Pictures begin one pixel to the right of the dashes: with size 16, column 4 starts at x
        // = 65. The two arrow-side parts turn with the axis, the grip does not.
        addImage(m_handles, target, QRect(size * column + 1, size * part, size, size),
                 part != SliderRecord::Grip && !context.frequencyAxisVertical);
    }
}

void SlidersForeground::addImage(TexturedRectSink &sink, const QPoint &target, const QRect &source, bool turned) const
{
    // Inside the source, or a neighbour's edge would show.
    const double ratio = m_devicePixelRatio;
    // Rounded inward. At ratio 1.5, a source from 1 with width 15 spans 1.5 to 24 and is taken
    // from 2 to 24, 22 pixels wide.
    const double left = std::ceil(source.left() * ratio);
    const double top = std::ceil(source.top() * ratio);
    const double width = std::floor((source.left() + source.width()) * ratio) - left;
    const double height = std::floor((source.top() + source.height()) * ratio) - top;
    const auto s0 = static_cast<float>(left / sink.textureWidth());
    const auto s1 = static_cast<float>((left + width) / sink.textureWidth());
    const auto t0 = static_cast<float>(top / sink.textureHeight());
    const auto t1 = static_cast<float>((top + height) / sink.textureHeight());
    // On whole device pixels and as large as the source, so each texel meets one pixel and nothing
    // is interpolated.
    const double targetX = std::round(target.x() * ratio);
    const double targetY = std::round(target.y() * ratio);
    const auto x0 = static_cast<float>(targetX * sink.unitX() - 1);
    const auto x1 = static_cast<float>((targetX + (turned ? height : width)) * sink.unitX() - 1);
    const auto y0 = static_cast<float>(1 - targetY * sink.unitY());
    const auto y1 = static_cast<float>(1 - (targetY + (turned ? width : height)) * sink.unitY());
    // A quarter turn clockwise: the picture's top left corner comes to the top right of the
    // target, and width and height change places.
    if (turned)
        sink.vertices.insert(sink.vertices.end(),
                             {{x1, y0, s0, t0}, {x1, y1, s1, t0}, {x0, y1, s1, t1}, {x0, y0, s0, t1}});
    else
        sink.addQuad(x0, y0, x1, y1, s0, t0, s1, t1);
}
