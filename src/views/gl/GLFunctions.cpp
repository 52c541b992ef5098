/*
 * Keeps the OpenGL entry points in two file-wide pointers, which initGLFunctions fills and
 * releaseGLFunctions empties. The other functions use the pointers unchecked, so they may run only
 * between these two calls.
 */
#include "gl/GLFunctions.h"

#include "gl/ShaderStore.h"

#include <QOpenGLFunctions>
#include <QOpenGLFunctions_3_3_Core>

#include <memory>

namespace
{
std::unique_ptr<QOpenGLFunctions> functions;
std::unique_ptr<QOpenGLFunctions_3_3_Core> coreFunctions;
} // namespace

void initGLFunctions(bool core)
{
    // Also leaves coreFunctions null when core is false this time.
    releaseGLFunctions();
    functions = std::make_unique<QOpenGLFunctions>();
    functions->initializeOpenGLFunctions();
    if (core) {
        coreFunctions = std::make_unique<QOpenGLFunctions_3_3_Core>();
        coreFunctions->initializeOpenGLFunctions();
    }
}

void releaseGLFunctions()
{
    // Comes first, so that the entry points still exist while the programs go.
    releaseSharedShaderPrograms();
    functions.reset();
    coreFunctions.reset();
}

QOpenGLFunctions &glFunctions()
{
    return *functions;
}

QOpenGLFunctions_3_3_Core &glCoreFunctions()
{
    return *coreFunctions;
}

QPoint viewportOrigin()
{
    GLint viewport[4] = {};
    functions->glGetIntegerv(GL_VIEWPORT, viewport);
    return {viewport[0], viewport[1]};
}

void drawTriangles(int indexCount, GLBlending blending, int firstIndex)
{
    if (indexCount <= 0)
        return;
    // Behind weighs the new colour by one minus the alpha already there: at alpha 1 it adds
    // nothing, at 0 all of it.
    if (blending != GLBlending::None) {
        functions->glEnable(GL_BLEND);
        if (blending == GLBlending::Over)
            functions->glBlendFunc(GL_SRC_ALPHA, GL_ONE_MINUS_SRC_ALPHA);
        else
            functions->glBlendFunc(GL_ONE_MINUS_DST_ALPHA, GL_ONE);
    }
    // With an index buffer bound the pointer is an offset in bytes: firstIndex 6 becomes 24.
    functions->glDrawElements(GL_TRIANGLES, indexCount, GL_UNSIGNED_INT,
                              reinterpret_cast<const void *>(sizeof(GLuint) * static_cast<std::size_t>(firstIndex)));
    if (blending != GLBlending::None)
        functions->glDisable(GL_BLEND);
}

WholePixels::WholePixels()
{
    // The switch is not counted, so these objects must not be nested: the first one destroyed
    // turns multisampling on again.
    functions->glDisable(kMultisample);
}

WholePixels::~WholePixels()
{
    functions->glEnable(kMultisample);
}
