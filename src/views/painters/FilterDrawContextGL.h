/*
 * Adapts the filter drawing interface to a LineSink, keeping colours and line width between calls;
 * the sink is held by reference and must outlive the context.
 */
#pragma once

#include "interfaces/FilterDrawContext.h"

#include <QtGlobal>

class LineSink;

/// Draws frequency filters into a line sink.
class FilterDrawContextGL final : public FilterDrawContext
{
public:
    /// Not owned.
    explicit FilterDrawContextGL(LineSink &sink)
        : m_sink(sink)
    {
    }

    void rectangle(int x0, int y0, int x1, int y1) override;
    void line(int x0, int y0, int x1, int y1) override;
    void setLineColour(int red, int green, int blue, int alpha) override;
    void setFillColour(int red, int green, int blue, int alpha) override;
    void setLineWidth(float width) override { m_lineWidth = width; }

private:
    LineSink &m_sink;
    quint32 m_lineColour = 0;
    // Alpha 0: rectangles stay unfilled until a fill colour is set.
    quint32 m_fillColour = 0;
    float m_lineWidth = 1;
};
