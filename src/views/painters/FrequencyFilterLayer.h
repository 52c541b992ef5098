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
    /// Below the sliders, whose labels they would strike out.
    void drawFrames(const GLPainterParent &parent, DeviceContextQt &context, const FileSession &session);
    void drawControls(const GLPainterParent &parent, DeviceContextQt &context, const FileSession &session);

private:
    void draw(const GLPainterParent &parent, DeviceContextQt &context, const FileSession &session, bool controls);

    LineSink m_lines;
};
