#pragma once

#include "gl/ShaderStore.h"
#include "gl/TriangleBuffers.h"
#include "ranges/FrameRange.h"

#include <memory>

class BinColumnMap;
class ColorGradientModel;
class QOpenGLTexture;
class SpectrogramColumnSet;

/// The spectrogram on the graphics card. A texture keeps the levels of the visible columns in dB, as a ring of rows, so
/// that scrolling uploads new columns only. Colours are found while drawing: neither they nor the level range touch the
/// texture.
class SpectrogramTexture
{
public:
    /// Which columns are drawn, and where they are in the ring, whose size is that of the view.
    struct View {
        FrameRange columns;
        FrameRange selection; ///< relative to the first column
        int ringSize = 0;
        int ringStart = 0;
        // On the time axis, which may have moved on since the columns were computed
        float start = 0;       ///< of the first column, in columns of the axis; negative when that is outside
        float columnWidth = 1; ///< likewise
    };

    SpectrogramTexture();
    ~SpectrogramTexture();

    void initialize();
    void setColours(const ColorGradientModel &colours);

    /// Takes the new columns of the set.
    void upload(const SpectrogramColumnSet &set);
    void draw(const View &view, double topDb, double rangeDb, bool frequencyAxisVertical);

private:
    /// The samples of a column need not lie at equal distances on the frequency axis.
    void placeSamples(const BinColumnMap &map);

    TriangleBuffers m_rectangle;
    std::shared_ptr<SharedProgram> m_program;
    std::unique_ptr<QOpenGLTexture> m_levels;
    std::unique_ptr<QOpenGLTexture> m_samplePlaces; ///< in a column of m_levels, for each pixel of the frequency axis
    std::unique_ptr<QOpenGLTexture> m_colours;      ///< one row for normal, one for selected columns
};
