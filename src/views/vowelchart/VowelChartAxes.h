#pragma once

#include "notes/LinLogConverter.h"

#include <QPointF>
#include <QRectF>

namespace Options
{
struct OptionValues;
}

/// Turns the first two resonances of a vowel into a place on the chart: as in printed charts the second one falls to
/// the right, the first one grows downward.
class VowelChartAxes
{
public:
    /// The place is in pixels.
    VowelChartAxes(const Options::OptionValues &options, const QRectF &place);

    const QRectF &place() const { return m_place; }
    const LinLogConverter &first() const { return m_first; }
    const LinLogConverter &second() const { return m_second; }
    bool isLogarithmic() const { return m_first.scaleMode == LinLogConverter::Logarithmic; }

    // In Hz
    QPointF toPoint(double first, double second) const;
    double firstAt(const QPointF &point) const;
    double secondAt(const QPointF &point) const;
    double lowestFirst() const { return m_first.stepToValue(0); }
    double highestFirst() const { return m_first.stepToValue(m_first.outputTo); }
    double lowestSecond() const { return m_second.stepToValue(0); }
    double highestSecond() const { return m_second.stepToValue(m_second.outputTo); }

private:
    QRectF m_place;
    LinLogConverter m_first;
    LinLogConverter m_second;
};
