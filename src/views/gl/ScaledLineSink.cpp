/*
 * Chooses the shaders for lines that are scaled while they are drawn, and passes the decibel
 * mapping on as uniforms, so that a new scale needs no new vertices.
 */
#include "gl/ScaledLineSink.h"

#include "gl/ShaderStore.h"

#include <QMatrix4x4>

void ScaledLineSink::initProgram()
{
    buildProgram(ShaderStore::VertexColouredTransformed, ShaderStore::FragmentVertexColour);
}

void ScaledDBLineSink::setUniforms(float amplitudeScale, float floorDb, float decibelScale, float offset)
{
    m_program->set(ShaderStore::AmplitudeScale, amplitudeScale);
    m_program->set(ShaderStore::DecibelFloor, floorDb);
    m_program->set(ShaderStore::DecibelScale, decibelScale);
    m_program->set(ShaderStore::DecibelOffset, offset);
}
