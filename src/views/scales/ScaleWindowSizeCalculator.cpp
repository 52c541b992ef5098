/*
 * Measures the room that a scale needs across its axis by asking an AxisPainter set up with the
 * same layout options as the painted scale.
 */
#include "scales/ScaleWindowSizeCalculator.h"

#include "options/WindowLayout.h"

ScaleWindowSizeCalculator::ScaleWindowSizeCalculator(int axisType)
    : m_axisType(axisType)
    , m_axis(m_scale)
{
}

int ScaleWindowSizeCalculator::width(const Options::WindowLayout &layout) const
{
    // The options go to a copy, so the shared painter keeps its state between calls.
    AxisPainter axis = m_axis;
    axis.setTurnedLabels(layout.useVerticalScaleText);
    axis.setTitle(layout.hideScaleLabels ? AxisPainter::Title::Unit : AxisPainter::Title::Full);
    return axis.titledExtent(m_axisType);
}

AmplitudeScaleWindowSizeCalculator::AmplitudeScaleWindowSizeCalculator(const Options::WindowLayout &layout)
    : ScaleWindowSizeCalculator(layout.waveformUseDB ? AxisPainter::Decibels : AxisPainter::Amplitude)
{
}
