/*
 * Works out the corners of common shapes with the sink's units and passes them on in the pen's
 * colour. The sink must therefore know its viewport size before a shape is added.
 */
#include "gl/LineSinkPen.h"

void LineSinkPen::verticalLine(int x) const
{
    const float unit = m_sink->unitX();
    // Column 0 of a viewport 800 wide runs from -1 to -0.9975.
    m_sink->addQuad(m_colour, static_cast<float>(x) * unit - 1, 1, static_cast<float>(x + 1) * unit - 1, -1);
}

void LineSinkPen::horizontalLine(int y) const
{
    const float unit = m_sink->unitY();
    m_sink->addQuad(m_colour, -1, 1 - static_cast<float>(y) * unit, 1, 1 - static_cast<float>(y + 1) * unit);
}

void LineSinkPen::horizontalSegment(float y, float x1, float x2, float width) const
{
    const float unit = m_sink->unitY();
    // The width is spread evenly about y: 10 with width 2 covers 9 to 11.
    m_sink->addQuad(m_colour, x1, 1 - (y - width / 2) * unit, x2, 1 - (y + width / 2) * unit);
}

void LineSinkPen::verticalSegment(float x, float y1, float y2, float width) const
{
    const float unit = m_sink->unitX();
    m_sink->addQuad(m_colour, (x - width / 2) * unit - 1, y1, (x + width / 2) * unit - 1, y2);
}

void LineSinkPen::line(int x1, int y1, int x2, int y2) const
{
    m_sink->addLine(m_colour, static_cast<float>(x1), static_cast<float>(y1), static_cast<float>(x2),
                    static_cast<float>(y2));
}

void LineSinkPen::setBarVertices(int x1, int x2, quint32 colour, int firstVertex) const
{
    // Beyond the range from -1 to 1, so clipping cuts the bar at the viewport's edges.
    constexpr float kOutside = 2;
    const float left = static_cast<float>(x1) * m_sink->unitX() - 1;
    const float right = static_cast<float>(x2) * m_sink->unitX() - 1;
    // No indices are added: those for these vertices must follow the corner order of
    // addQuadIndices. The pointer holds only while the vertices do not grow.
    LineSink::Vertex *vertex = &m_sink->vertices[static_cast<std::size_t>(firstVertex)];
    vertex[0] = {left, kOutside, colour};
    vertex[1] = {right, kOutside, colour};
    vertex[2] = {left, -kOutside, colour};
    vertex[3] = {right, -kOutside, colour};
}
