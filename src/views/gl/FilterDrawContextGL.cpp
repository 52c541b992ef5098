/*
 * Turns the drawing calls for filters into rectangles and wide lines in a LineSink, using the line
 * and fill colours set last.
 */
#include "gl/FilterDrawContextGL.h"

#include "gl/LineSink.h"

#include <QRect>

#include <algorithm>

namespace
{
quint32 packed(int red, int green, int blue, int alpha)
{
    // Clamped, so that no value spills into its neighbour's byte: 300, -5, 16, 255 gives
    // 0xFF1000FF, with red lowest and alpha highest.
    const auto byte = [](int value) { return static_cast<quint32>(std::clamp(value, 0, 255)); };
    return byte(red) | byte(green) << 8 | byte(blue) << 16 | byte(alpha) << 24;
}
} // namespace

void FilterDrawContextGL::rectangle(int x0, int y0, int x1, int y1)
{
    // Corners may come in any order; QRect counts both as inside.
    const QRect rect(QPoint(std::min(x0, x1), std::min(y0, y1)), QPoint(std::max(x0, x1), std::max(y0, y1)));
    // A fill with alpha 0 adds nothing. The outline follows the fill and so comes after it in the
    // sink.
    if (m_fillColour >> 24 != 0)
        m_sink.addRect(rect, m_fillColour);
    line(rect.left(), rect.top(), rect.right(), rect.top());
    line(rect.right(), rect.top(), rect.right(), rect.bottom());
    line(rect.right(), rect.bottom(), rect.left(), rect.bottom());
    line(rect.left(), rect.bottom(), rect.left(), rect.top());
}

void FilterDrawContextGL::line(int x0, int y0, int x1, int y1)
{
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
