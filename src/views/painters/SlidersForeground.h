#pragma once

#include "gl/LineSink.h"
#include "gl/TexturedRectSink.h"

#include <QPoint>

class DeviceContextQt;
class GLPainterParent;
class SliderData;
class SliderRecord;

namespace Options
{
class SorvaneGraphOptions;
}

/// The overtone sliders of a frequency view. They are drawn from images and lines that are made again only when the
/// sliders changed.
class SlidersForeground
{
public:
    void initialize();
    /// In logical pixels.
    void resize(int width, int height, double devicePixelRatio);
    /// Everything is made again, also from the handle image.
    void invalidate() { m_isCurrent = m_hasHandleImage = false; }
    void draw(GLPainterParent &parent, DeviceContextQt &context, const SliderData &sliders,
              const Options::SorvaneGraphOptions &options, bool timeRangeChanged);

private:
    void takeSliders(GLPainterParent &parent, DeviceContextQt &context, const SliderData &sliders);
    void uploadLabels(const QImage &image, const QRect &labelUnion);
    void uploadLines(float opacity);
    void addLabels(const SliderRecord &slider, std::size_t view);
    void addTimeEdge(float fraction, const DeviceContextQt &context);
    void addHandles(const SliderRecord &slider, int hoveredPart, const DeviceContextQt &context);
    /// Shows a part of an image at a point of the view. Both are given in logical pixels and moved to whole device
    /// pixels. Turned: by 90 degrees, so that what pointed up points to the right.
    void addImage(TexturedRectSink &sink, const QPoint &target, const QRect &source, bool turned) const;

    int m_width = 1; ///< logical pixels
    int m_height = 1;
    double m_devicePixelRatio = 1;
    LineSink m_lines;
    TexturedRectSink m_labels{true, true};
    TexturedRectSink m_handles{false, false};
    bool m_isCurrent = false;
    bool m_hasContent = false;
    bool m_hasHandleImage = false;
    unsigned m_drawnChange = 0; ///< of the slider data
    float m_lineOpacity = -1;
};
