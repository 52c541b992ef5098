/*
 * Holds the frame sequence shared by the painters of a frequency view. Changes of size and colours
 * only clear flags, so they may come without an OpenGL context; draw catches up on them in the
 * order setup, size, colours before the content. Overrides of these three steps call the base
 * version first. The cursor lines keep their vertices after a frame, which lets movedLines find
 * out where they have moved.
 */
#include "painters/FreqViewGLPainterBase.h"

#include "gl/GLFunctions.h"
#include "painters/DeviceContextQt.h"
#include "painters/GLPainterParent.h"
#include "session/FileSession.h"

#include <algorithm>
#include <utility>

FreqViewGLPainterBase::FreqViewGLPainterBase(GLPainterParent *parent, FileSession *session, DeviceContextQt *context)
    : m_parent(parent)
    , m_session(session)
    , m_context(context)
    , m_frequencyAxisVertical(context->frequencyAxisVertical)
{
    m_parent->prepareHandleImage(true);
}

void FreqViewGLPainterBase::resize(int width, int height, double devicePixelRatio)
{
    // At least one pixel, as a hidden view may have none and sizes end up as divisors.
    m_width = std::max(width, 1);
    m_height = std::max(height, 1);
    m_devicePixelRatio = devicePixelRatio;
    m_sizeApplied = false;
}

void FreqViewGLPainterBase::draw()
{
    // The flags are set before the calls, so a change reported during a step is not lost but
    // handled in the next draw.
    if (!std::exchange(m_initialised, true))
        initialize();
    if (!std::exchange(m_sizeApplied, true))
        applySize();
    if (!std::exchange(m_coloursApplied, true))
        applyColours();
    drawContent();
}

void FreqViewGLPainterBase::initialize()
{
    m_cursorLines.initialize();
    m_background.initialize();
    m_sliders.initialize();
    m_filters.initialize();
}

void FreqViewGLPainterBase::applySize()
{
    m_cursorLines.setViewportSize(m_width, m_height);
    m_background.resize(m_width, m_height, m_devicePixelRatio);
    m_sliders.resize(m_width, m_height, m_devicePixelRatio);
    m_filters.resize(m_width, m_height);
}

void FreqViewGLPainterBase::applyColours()
{
    m_background.updateColors(*m_session->getOptions());
    // The sliders are cached between frames and would otherwise keep their old look.
    m_sliders.invalidate();
}

std::vector<QRect> FreqViewGLPainterBase::movedLines()
{
    // The kept vertices belong to the former size, or nothing has been drawn yet, so a comparison
    // would mean nothing.
    if (!m_sizeApplied)
        return {};
    // The new vertices replace the old ones: a second call without a draw between compares with
    // the first call, not with the screen.
    const std::vector<LineSink::Vertex> drawn = std::move(m_cursorLines.vertices);
    m_cursorLines.clear();
    addCursorLines();
    return m_cursorLines.differences(drawn);
}

void FreqViewGLPainterBase::drawCursorLines()
{
    m_cursorLines.bind(true);
    addCursorLines();
    drawTriangles(m_cursorLines.upload());
    m_cursorLines.release();
}
