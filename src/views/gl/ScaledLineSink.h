#pragma once

#include "gl/LineSink.h"

class QMatrix4x4;

/// Lines that are moved and stretched as a whole, without being made again.
class ScaledLineSink final : public LineSink
{
public:
    /// While bound.
    void setTransform(const QMatrix4x4 &transform) { m_program->set(ShaderStore::Transform, transform); }

protected:
    void initProgram() override;
};

/// Lines whose y is an amplitude, -1 to 1, that is drawn by its level in decibels.
class ScaledDBLineSink final : public LineSink
{
public:
    /// While bound. An amplitude a has the level L = 20 log10(|a| x amplitudeScale), but at least floorDb, and is drawn
    /// at L x decibelScale + offset, mirrored when it is negative. The levels floorDb to topDb take the way from the
    /// middle to the edge with decibelScale = 1 / (topDb - floorDb) and offset = -floorDb x decibelScale, and that from
    /// edge to edge with twice this scale and offset = -floorDb x decibelScale - 1.
    /// Places of 2 and more stay where they are (LineSinkPen::setBarVertices).
    void setUniforms(float amplitudeScale, float floorDb, float decibelScale, float offset);

protected:
    void initProgram() override { buildProgram(ShaderStore::VertexColouredDecibel, ShaderStore::FragmentVertexColour); }
};
