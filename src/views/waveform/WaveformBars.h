#pragma once

#include "gl/ShaderStore.h"
#include "gl/TriangleBuffers.h"

#include <QVector4D>

#include <array>
#include <memory>
#include <vector>

class QOpenGLTexture;

/// The bars of a waveform on their background, one for each pixel column. They are one rectangle, whose shader looks
/// them up: without a graphics card, thousands of narrow triangles take several times longer.
class WaveformBars
{
public:
    /// From 0 at the lower to 1 at the upper edge; empty where both are the same.
    struct Column {
        float peakFrom = 0;
        float peakTo = 0;
        float rmsFrom = 0;
        float rmsTo = 0;
    };
    struct Colours {
        quint32 background;
        quint32 selectedBackground;
        quint32 peaks;
        quint32 rms;
    };

    /// With the context in which it draws.
    WaveformBars();
    ~WaveformBars();

    /// For the whole width of the view. The end of the selection is exclusive.
    void setColumns(const std::vector<Column> &columns, int selectionStart, int selectionEnd);
    void setColours(const Colours &colours);
    void draw(int deviceHeight);

private:
    TriangleBuffers m_rectangle;
    std::shared_ptr<SharedProgram> m_program;
    std::unique_ptr<QOpenGLTexture> m_columns;
    std::array<QVector4D, 4> m_colours;
    QPointF m_selection;
};
