/*
 * Turns the rectangles and lines of a filter drawing into vertices of a line sink, without any
 * OpenGL call of its own. Colours and line width are state: a call takes what was set last before
 * it. Straight lines are placed on pixel centres through a LineSinkPen, slanted ones go to the
 * sink as wide lines.
 */
#include "painters/FilterDrawContextGL.h"

#include "gl/LineSinkPen.h"

#include <QRect>

#include <algorithm>

namespace
{
// Red is in the lowest byte and alpha in the highest. Values outside 0 to 255 are clamped, so 300
// becomes 255 and cannot spill into the next colour.
quint32 packed(int red, int green, int blue, int alpha)
{
    const auto byte = [](int value) { return static_cast<quint32>(std::clamp(value, 0, 255)); };
    return byte(red) | byte(green) << 8 | byte(blue) << 16 | byte(alpha) << 24;
}
} // namespace

void FilterDrawContextGL::rectangle(int x0, int y0, int x1, int y1)
{
    // Corners may come in any order. Both belong to the QRect, so right() and bottom() give back
    // the larger coordinates unchanged.
    const QRect rect(QPoint(std::min(x0, x1), std::min(y0, y1)), QPoint(std::max(x0, x1), std::max(y0, y1)));
    // The fill is added before the outline, which therefore lies over it. With alpha 0 there is no
    // fill at all.
    if (m_fillColour >> 24 != 0)
        m_sink.addRect(rect, m_fillColour);
    line(rect.left(), rect.top(), rect.right(), rect.top());
    line(rect.right(), rect.top(), rect.right(), rect.bottom());
    line(rect.right(), rect.bottom(), rect.left(), rect.bottom());
    line(rect.left(), rect.bottom(), rect.left(), rect.top());
}

void FilterDrawContextGL::line(int x0, int y0, int x1, int y1)
{
    // Through the middle of the pixels, and beyond the ends by half the width, so that corners are closed.
    const float half = m_lineWidth / 2;
    const LineSinkPen pen(m_sink, m_lineColour);
    const auto clip = [](float position, float unit) { return position * unit - 1; };
    const auto centre = [](int pixel) { return static_cast<float>(pixel) + 0.5f; };
    // The row is passed in pixels but the ends in clip coordinates. With width 1, x from 10 to 12
    // covers 10.0 to 13.0, three whole pixels. A single point also comes here and becomes a square
    // of the line width. In the vertical case the ends are negated, as clip y grows upward.
    if (y0 == y1)
        pen.horizontalSegment(centre(y0), clip(centre(std::min(x0, x1)) - half, m_sink.unitX()),
                              clip(centre(std::max(x0, x1)) + half, m_sink.unitX()), m_lineWidth);
    else if (x0 == x1)
        pen.verticalSegment(centre(x0), -clip(centre(std::min(y0, y1)) - half, m_sink.unitY()),
                            -clip(centre(std::max(y0, y1)) + half, m_sink.unitY()), m_lineWidth);
    else
        m_sink.addWideLine(m_lineColour, static_cast<float>(x0), static_cast<float>(y0), static_cast<float>(x1),
                           static_cast<float>(y1), m_lineWidth);
}

void FilterDrawContextGL::setLineColour(int red, int green, int blue, int alpha)
{
    m_lineColour = packed(red, green, blue, alpha);
}

void FilterDrawContextGL::setFillColour(int red, int green, int blue, int alpha)
{
    m_fillColour = packed(red, green, blue, alpha);
}
