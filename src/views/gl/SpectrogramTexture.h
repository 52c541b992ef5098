#pragma once

#include "foundation/FrameRange.h"
#include "gl/TriangleBuffers.h"

#include <QOpenGLShaderProgram>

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
    /// Which columns are drawn, and where they are in the ring.
    struct View {
        FrameRange columns;
        FrameRange selection; ///< relative to the first column
        int columnCount = 0;  ///< of the whole view
        int ringSize = 0;
        int ringStart = 0;
    };

    SpectrogramTexture();
    ~SpectrogramTexture();

    void initialize();
    /// The next columns go into a new texture.
    void reset();
    void setColours(const ColorGradientModel &colours);
    bool hasColours() const { return m_colours != nullptr; }
    void dropColours();

    /// False when the set has no room for columns.
    bool prepare(const SpectrogramColumnSet &set);
    /// After prepare.
    void upload(const SpectrogramColumnSet &set);
    void draw(const View &view, double topDb, double rangeDb, bool frequencyAxisVertical);

private:
    struct MeshPoint {
        float u; ///< 0 to 1 over the samples of a column
        float p; ///< -1 to 1 along the frequency axis
    };

    void buildMesh(const BinColumnMap &map);
    void uploadRows(int row, int count, const float *levels);

    TriangleBuffers m_mesh;
    int m_meshIndexCount = 0;
    QOpenGLShaderProgram m_program;
    int m_partsLocation = -1;
    int m_transformLocation = -1;
    int m_levelsLocation = -1;
    std::unique_ptr<QOpenGLTexture> m_levels;
    std::unique_ptr<QOpenGLTexture> m_colours; ///< one row for normal, one for selected columns
    unsigned m_mapBuild = 0;
    bool m_hasData = false;
};
