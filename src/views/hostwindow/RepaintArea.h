#pragma once

#include <QRect>

#include <vector>

/// The parts of the window that a frame has to repaint. They may overlap: a view is painted once for each, so
/// neighbours become one part where that costs little.
class RepaintArea
{
public:
    /// Parts are cut to the bounds.
    explicit RepaintArea(const QRect &bounds)
        : m_bounds(bounds)
    {
    }

    void add(const QRect &part);
    void addAll() { m_parts = {m_bounds}; }

    const std::vector<QRect> &parts() const { return m_parts; }

private:
    QRect m_bounds;
    std::vector<QRect> m_parts;
};
