#pragma once

#include "gl/PolygonSink.h"

#include <memory>

class QOpenGLTexture;

/// Triangles coloured by their place in the view with the colour map of the spectrum: from left to right with
/// orientation true, else upward.
class TexturedPolygonSink final : public PolygonSink
{
public:
    explicit TexturedPolygonSink(bool orientation);
    ~TexturedPolygonSink() override;

    bool supportsStyle(int style) const override { return style == 3 || style == 4; }
    /// Needed before the first bind.
    void updateColor(const Options::SorvaneGraphOptions &options) override;
    void setGradientOffset(float offset) override { m_gradientOffset = offset; }
    void setGradientShare(float share) override { m_gradientShare = share; }
    void setViewportSize(int width, int height, double devicePixelRatio) override;

    void bind(bool clear) override;
    void setUniforms() override;
    void release() override;

    float inverseExtent() const; ///< of the view along the colours, in device pixels

protected:
    void initProgram() override;

private:
    std::unique_ptr<QOpenGLTexture> m_texture;
    int m_width = 1; ///< device pixels
    int m_height = 1;
    float m_gradientOffset = 0;
    float m_gradientShare = 1;
};
