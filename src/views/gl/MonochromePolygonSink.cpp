/*
 * Fetches a colour from the table and hands it to the shader as a uniform, so a new colour needs
 * no new vertices. Until updateColor has run, the colour is all zeros.
 */
#include "gl/MonochromePolygonSink.h"

#include "colours/ColorTable.h"
#include "gl/ShaderStore.h"

MonochromePolygonSink::MonochromePolygonSink(int colourId)
    : m_colourId(colourId)
{
}

void MonochromePolygonSink::updateColor(const Options::SorvaneGraphOptions &)
{
    const QColor colour = ColorTable::getQColor(m_colourId);
    // Alpha is 1 whatever the table's colour has.
    m_colour = QVector4D(static_cast<float>(colour.redF()), static_cast<float>(colour.greenF()),
                         static_cast<float>(colour.blueF()), 1);
}

void MonochromePolygonSink::buildProgram(bool transformed)
{
    m_program = sharedShaderProgram(transformed ? ShaderStore::VertexPlainTransformed : ShaderStore::VertexPlain,
                                    ShaderStore::FragmentUniformColour);
}
