#pragma once

#include "gl/PolygonSink.h"

#include <QVector4D>

/// Triangles in one colour of the user interface.
class MonochromePolygonSink : public PolygonSink
{
public:
    /// An id of the colour table.
    explicit MonochromePolygonSink(int colourId);

    void updateColor(const Options::SorvaneGraphOptions &options) override;
    void setUniforms() override { m_program->set(ShaderStore::Colour, m_colour); }

protected:
    void initProgram() override { buildProgram(false); }
    void buildProgram(bool transformed);

private:
    int m_colourId;
    QVector4D m_colour;
};

/// The same, turned with the view.
class MonochromePolygonSinkWithOrientation final : public MonochromePolygonSink
{
public:
    MonochromePolygonSinkWithOrientation(int colourId, bool orientation)
        : MonochromePolygonSink(colourId)
    {
        m_orientation = orientation;
    }

    bool supportsStyle(int style) const override { return style == 1 || style == 2; }

protected:
    void initProgram() override { buildProgram(!m_orientation); }
};
