#include "gl/MonochromePolygonSink.h"

#include "colours/ColorTable.h"
#include "gl/ShaderStore.h"

#include <QMatrix4x4>

MonochromePolygonSink::MonochromePolygonSink(int colourId)
    : m_colourId(colourId)
{
}

void MonochromePolygonSink::updateColor(const Options::SorvaneGraphOptions &)
{
    const QColor colour = ColorTable::getQColor(m_colourId);
    m_colour = QVector4D(static_cast<float>(colour.redF()), static_cast<float>(colour.greenF()),
                         static_cast<float>(colour.blueF()), 1);
}

void MonochromePolygonSink::buildProgram(bool transformed)
{
    m_program = sharedShaderProgram(transformed ? ShaderStore::VertexPlainTransformed : ShaderStore::VertexPlain,
                                    ShaderStore::FragmentUniformColour);
}

MonochromePolygonSinkWithOrientation::MonochromePolygonSinkWithOrientation(int colourId, bool orientation)
    : MonochromePolygonSink(colourId)
    , m_orientation(orientation)
{
}

void MonochromePolygonSinkWithOrientation::setOrientation(bool orientation)
{
    if (orientation == m_orientation)
        return;
    m_orientation = orientation;
    initProgram();
}

void MonochromePolygonSinkWithOrientation::setTransform(const QMatrix4x4 &transform)
{
    if (!m_orientation)
        m_program->set(ShaderStore::Transform, transform);
}
