#pragma once

#include "gl/LineSink.h"

/// Adds the common shapes to a line sink in one colour, 0xAABBGGRR. A plain value; the sink is not owned.
class LineSinkPen
{
public:
    LineSinkPen(LineSink &sink, quint32 colour)
        : m_sink(&sink)
        , m_colour(colour)
    {
    }

    LineSink &sink() const { return *m_sink; }

    /// Over the whole viewport, one pixel wide.
    void verticalLine(int x) const;
    void horizontalLine(int y) const;
    /// Between two places from -1 to 1; the others are pixels.
    void horizontalSegment(float y, float x1, float x2, float width) const;
    void verticalSegment(float x, float y1, float y2, float width) const;
    void line(int x1, int y1, int x2, int y2) const;
    /// Overwrites four vertices, which must exist, with a bar over more than the viewport's height.
    void setBarVertices(int x1, int x2, quint32 colour, int firstVertex) const;
    /// Answers the number of indices.
    int upload() const { return m_sink->upload(); }

private:
    LineSink *m_sink;
    quint32 m_colour;
};
