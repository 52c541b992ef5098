#include "gl/ScaledLineSink.h"

#include "gl/ShaderStore.h"

#include <QMatrix4x4>

bool ScaledLineSink::initProgram()
{
    const bool built = buildProgram(ShaderStore::VertexColouredTransformed, ShaderStore::FragmentVertexColour);
    m_transformLocation = m_program->uniformLocation(ShaderStore::uniformName(ShaderStore::Transform));
    return built;
}

void ScaledLineSink::setTransform(const QMatrix4x4 &transform)
{
    m_program->setUniformValue(m_transformLocation, transform);
}

bool ScaledDBLineSink::initProgram()
{
    const bool built = buildProgram(ShaderStore::VertexColouredDecibel, ShaderStore::FragmentVertexColour);
    m_amplitudeScaleLocation = m_program->uniformLocation(ShaderStore::uniformName(ShaderStore::AmplitudeScale));
    m_floorLocation = m_program->uniformLocation(ShaderStore::uniformName(ShaderStore::DecibelFloor));
    m_decibelScaleLocation = m_program->uniformLocation(ShaderStore::uniformName(ShaderStore::DecibelScale));
    m_offsetLocation = m_program->uniformLocation(ShaderStore::uniformName(ShaderStore::DecibelOffset));
    return built;
}

void ScaledDBLineSink::setUniforms(float amplitudeScale, float floorDb, float decibelScale, float offset)
{
    m_program->setUniformValue(m_amplitudeScaleLocation, amplitudeScale);
    m_program->setUniformValue(m_floorLocation, floorDb);
    m_program->setUniformValue(m_decibelScaleLocation, decibelScale);
    m_program->setUniformValue(m_offsetLocation, offset);
}
