#include "vowelchart/VowelChartAxes.h"

#include "options/OptionValues.h"

#include <algorithm>
#include <cmath>

namespace
{
void setUp(LinLogConverter &axis, bool logarithmic, double length, int lowest, int highest)
{
    axis.setScaleMode(logarithmic ? LinLogConverter::Logarithmic : LinLogConverter::Linear, false);
    axis.setSteps(std::max(1, static_cast<int>(std::lround(length))));
    axis.setRange(std::max(1, lowest), std::max({2, lowest + 1, highest}), false);
}
} // namespace

VowelChartAxes::VowelChartAxes(const Options::OptionValues &options, const QRectF &place)
    : m_place(place)
{
    setUp(m_first, options.vowelChartIsLog, place.height(), options.vowelChartF1Min, options.vowelChartF1Max);
    setUp(m_second, options.vowelChartIsLog, place.width(), options.vowelChartF2Min, options.vowelChartF2Max);
}

QPointF VowelChartAxes::toPoint(double first, double second) const
{
    return {m_place.right() - m_second.valueToStep(second), m_place.top() + m_first.valueToStep(first)};
}

double VowelChartAxes::firstAt(const QPointF &point) const
{
    return m_first.stepToValue(std::clamp(point.y(), m_place.top(), m_place.bottom()) - m_place.top());
}

double VowelChartAxes::secondAt(const QPointF &point) const
{
    return m_second.stepToValue(m_place.right() - std::clamp(point.x(), m_place.left(), m_place.right()));
}
