#pragma once

#include "gl/LineSink.h"

class DeviceContextQt;
class FileSession;
class GLPainterParent;

/// The frequency filters of a frequency view.
class FrequencyFilterLayer
{
public:
    void initialize() { m_lines.initialize(); }
    /// In logical pixels.
    void resize(int width, int height) { m_lines.setViewportSize(width, height); }
    /// Below the sliders: a click on a label is for the slider, not for a handle of the filter there.
    void draw(const GLPainterParent &parent, DeviceContextQt &context, const FileSession &session);

private:
    LineSink m_lines;
};
