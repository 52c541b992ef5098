#pragma once

#include "colours/CustomUIListener.h"
#include "ranges/LinearMapping.h"
#include "scales/AxisPainter.h"

namespace Options
{
class WindowLayout;
}

/// How much room a scale needs across its axis, in the present font. GUI thread only.
class ScaleWindowSizeCalculator : public CustomUIListener
{
public:
    /// For a type of AxisPainter.
    explicit ScaleWindowSizeCalculator(int axisType);

    /// Of an upright scale.
    int width(const Options::WindowLayout &layout) const;
    /// Of a lying one.
    int height() const { return m_axis.lyingExtent(); }

    void onCustomUIChanged() override { m_axis.updateStyle(); }

private:
    int m_axisType;
    LinearMapping m_scale;
    AxisPainter m_axis;
};

class AmplitudeScaleWindowSizeCalculator final : public ScaleWindowSizeCalculator
{
public:
    explicit AmplitudeScaleWindowSizeCalculator(const Options::WindowLayout &layout);
};
