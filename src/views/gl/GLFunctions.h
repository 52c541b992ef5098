#pragma once

#include <QPoint>

class QOpenGLFunctions;
class QOpenGLFunctions_3_3_Core;

// The OpenGL entry points that all views share. They belong to the host window's context. GUI thread only.

constexpr unsigned kMultisample = 0x809D; ///< GL_MULTISAMPLE, which OpenGL ES headers lack

/// The program always runs its shaders in the core profile.
constexpr bool useCoreProfile()
{
    return true;
}
/// With the host window's context current. Replaces earlier ones.
void initGLFunctions(bool core);
void releaseGLFunctions();

/// Valid from initGLFunctions to releaseGLFunctions.
QOpenGLFunctions &glFunctions();
/// Only with the core profile.
QOpenGLFunctions_3_3_Core &glCoreFunctions();

/// Of the present viewport, in device pixels from the window's bottom left corner.
QPoint viewportOrigin();

enum class GLBlending {
    None,
    Over,  ///< by the alpha of what is drawn
    Behind ///< adds to what was drawn before, where that is transparent
};
/// Draws from the buffers that are bound; nothing when the count is 0.
void drawTriangles(int indexCount, GLBlending blending = GLBlending::None, int firstIndex = 0);

/// While it exists, each pixel is drawn whole or not at all. For large areas whose edges lie between pixels: software
/// drivers then take less than half the time, and leave out what such an area covers.
class WholePixels
{
public:
    WholePixels();
    ~WholePixels();
    WholePixels(const WholePixels &) = delete;
    WholePixels &operator=(const WholePixels &) = delete;
};
