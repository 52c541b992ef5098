/*
 * Keeps one GL painter that fits the view's kind and frequency axis, and tells the host which
 * parts need painting again. A frame starts in paint(), which brings painter and images up to
 * date, notes the state of the marks and draws; the painter gets its label image, handle image and
 * cursor lines through the GLPainterParent methods. Setting m_painterRatio to 0 is the common way
 * to ask for new sizes and images: the next paint() sees the difference and rebuilds them while
 * the GL context is current.
 */
#include "frequency/FrequencyViewRenderer.h"

#include "colours/ColorTable.h"
#include "frequency/FrequencyView.h"
#include "frequency/SliderHandleImage.h"
#include "gl/LineSinkPen.h"
#include "hostwindow/GLContextScope.h"
#include "hostwindow/MultiOpenGLMdiParentWindow.h"
#include "hostwindow/MultiOpenGLWindow.h"
#include "notes/LinLogConverter.h"
#include "options/SorvaneGraphOptions.h"
#include "painters/FreqViewGLPainter.h"
#include "painters/SpectrumGLPainter.h"
#include "session/FileSession.h"
#include "sliders/SliderData.h"
#include "spectrogram/FreqViewModelInput.h"
#include "spectrogram/FreqViewModelSpectrogram.h"
#include "timeruler/TimeRulerModel.h"

#include <QPainter>

#include <algorithm>
#include <cmath>

namespace
{
constexpr int kHandlesStayMs = 1000;
/// What every graphics card can hold as a texture.
constexpr int kLargestImage = 8192;

/// Over the whole view.
void addLine(const LineSinkPen &pen, ColorTable::Id colour, bool horizontal, int pixel)
{
    const LineSinkPen linePen(pen.sink(), ColorTable::getColor(colour) | kOpaqueColour);
    if (horizontal)
        linePen.horizontalLine(pixel);
    else
        linePen.verticalLine(pixel);
}
} // namespace

// The context gets a pointer to the view's frequency scale, not a copy, so the scale has to
// outlive this object.
FrequencyViewRenderer::FrequencyViewRenderer(FrequencyView &view)
    : m_view(view)
    , m_context(&view.frequencyScale())
{
    m_context.viewIndex = view.axisIndex();
    m_context.flipTime = view.isSpectrum();
    m_context.setFontsFromTable();
    m_handleTimer.setSingleShot(true);
    // With the view as the connection's context object, the connection goes when the view does. A
    // single-shot timer is inactive by the time it fires, so this update already finds the handles
    // switched off.
    QObject::connect(&m_handleTimer, &QTimer::timeout, &view, [&view] { view.update(); });
}

FrequencyViewRenderer::~FrequencyViewRenderer()
{
    // Members are destroyed only after this body, when the scope has ended. Hence the explicit
    // reset while the context is still current.
    const GLContextScope context(m_view.host());
    m_painter.reset();
}

void FrequencyViewRenderer::resize(int width, int height)
{
    m_context.width = width;
    m_context.height = height;
    m_context.frequencyAxisVertical = m_context.converter->inverted;
    // An image that grew for many labels would otherwise keep its height in renderSliders(), which
    // never goes below the height it finds.
    m_labelImage = QImage();
    // No real ratio is 0, so the next ensurePainter() resizes the painter. Nothing here needs a
    // current GL context.
    m_painterRatio = 0;
    m_view.sliders().markAllChanged();
}

double FrequencyViewRenderer::devicePixelRatio() const
{
    return m_view.page()->devicePixelRatio();
}

// Painting

void FrequencyViewRenderer::ensurePainter()
{
    const bool vertical = m_context.converter->inverted;
    // Asks the painter for its own axis, not the context: resize() may already have updated the
    // context, and the change would go unnoticed.
    if (!m_painter || m_painter->frequencyAxisVertical() != vertical) {
        m_context.frequencyAxisVertical = vertical;
        FileSession *session = m_view.session();
        // The old painter goes before its successor is built, so the two never exist side by side.
        m_painter.reset();
        if (m_view.isSpectrum())
            m_painter = std::make_unique<SpectrumGLPainter>(this, session, &m_context);
        else
            m_painter = std::make_unique<FreqViewGLPainter>(this, session, &m_context,
                                                            session->getFreqViewModelSpectrogram()->store());
        m_painterRatio = 0;
    }
    // Also true when the window moves to another screen, say from ratio 1 to 2. The exact
    // comparison holds because the stored value is a plain copy.
    if (m_painterRatio != devicePixelRatio()) {
        m_painterRatio = devicePixelRatio();
        m_labelImage = QImage();
        prepareHandleImage(true);
        m_painter->resize(m_context.width, m_context.height, m_painterRatio);
    }
}

void FrequencyViewRenderer::paint()
{
    if (m_context.width < 1 || m_context.height < 1)
        return;
    ensurePainter();
    // Noted before drawing, so that a change which comes during the draw still counts as a
    // difference in changedParts().
    m_drawnMarks = marksState();
    m_painter->draw();
}

std::vector<QRect> FrequencyViewRenderer::changedParts()
{
    // Cursor lines alone can be repainted in strips; changed marks can lie anywhere, so they cost
    // the whole view.
    if (!m_painter || m_drawnMarks != marksState())
        return {m_view.localRect()};
    return m_painter->movedLines();
}

FrequencyViewRenderer::MarksState FrequencyViewRenderer::marksState() const
{
    const SliderData &sliders = m_view.sliders();
    const FrequencyFilterData &filters = sliders.filters;
    // The handles' visibility is in here because it also ends by timer, without any change to the
    // sliders.
    return {sliders.changeCount(), showsSliderHandles(), filters.selectedIndex(), filters.selectedPart,
            filters.dragging};
}

void FrequencyViewRenderer::updateOptions()
{
    if (m_painter)
        m_painter->updateColors();
    // Also drops what was drawn with other options.
    m_painterRatio = 0;
}

void FrequencyViewRenderer::requestFrame()
{
    m_view.update();
}

void FrequencyViewRenderer::onCustomUIChanged()
{
    // Fonts come first, as the labels marked for redrawing below are laid out with them.
    m_context.setFontsFromTable();
    prepareHandleImage(true);
    m_view.sliders().markAllChanged();
    updateOptions();
}

// Sliders

bool FrequencyViewRenderer::renderSliders()
{
    const SliderData &sliders = m_view.sliders();
    if (!sliders.options.showSliders || sliders.firstVisible() >= sliders.endVisible())
        return false;
    const double ratio = devicePixelRatio();
    // Starts from the height reached before, so a grown image isn't shrunk and grown again each
    // time. At ratio 2 an image 1200 pixels high counts as 600 and wins over a view of 300.
    int height = std::max(m_context.height, static_cast<int>(m_labelImage.height() / ratio));
    while (true) {
        // Rounds up so that a fractional ratio loses no edge: 333 at ratio 1.5 is 499.5 and gives
        // 500 pixels.
        const QSize size(static_cast<int>(std::ceil(m_context.width * ratio)),
                         static_cast<int>(std::ceil(height * ratio)));
        if (m_labelImage.size() != size) {
            m_labelImage = QImage(size, QImage::Format_ARGB32_Premultiplied);
            m_labelImage.setDevicePixelRatio(ratio);
            // Labels cover what they are painted on: it needn't be cleared again.
            m_labelImage.fill(Qt::transparent);
        }
        drawLabels();
        // Many labels need more room than the view has.
        if (m_context.labelUnion.bottom() < height || 2 * size.height() > kLargestImage)
            return true;
        // At ratio 2, a height of 1500 makes 3000 pixels and may double to 6000. The next doubling
        // would be 12000, beyond kLargestImage, so the loop ends there even if labels are cut off.
        height *= 2;
    }
}

void FrequencyViewRenderer::drawLabels()
{
    // The painter lives only in this function: it must have let go of the image before
    // renderSliders() replaces it by a larger one.
    QPainter painter(&m_labelImage);
    m_context.painter = &painter;
    m_view.sliders().drawSliders(m_context);
    m_context.painter = nullptr;
    // Only places the handles: they have an image of their own.
    m_view.sliders().drawHandlesAndBoundaries(m_context);
}

void FrequencyViewRenderer::drawRulers()
{
    m_view.page()->drawRulers(m_view);
}

void FrequencyViewRenderer::prepareHandleImage(bool rebuild)
{
    if (rebuild || m_handleImage.isNull())
        m_handleImage = makeSliderHandleImage(devicePixelRatio(), m_view.sliders().options.highlightNoteBoundaries);
}

void FrequencyViewRenderer::showHandles(bool on)
{
    // Only the change from on to off starts the time; repeated calls with false don't prolong it.
    if (m_handlesWanted && !on)
        m_handleTimer.start(kHandlesStayMs);
    m_handlesWanted = on;
}

// Cursor lines

void FrequencyViewRenderer::addCursorLines(LineSinkPen &pen, bool spectrum, float pitch, float)
{
    if (spectrum)
        addSpectrumLines(pen, pitch);
    else
        addSpectrogramLines(pen);
}

void FrequencyViewRenderer::addSpectrogramLines(const LineSinkPen &pen) const
{
    const Options::SorvaneGraphOptions &options = *m_view.session()->getOptions();
    const FreqViewModelInput &input = *m_view.session()->getFreqViewModelInput();
    // A moment is a line across the time axis, so time lines are horizontal exactly when time
    // doesn't run right.
    const bool timeRunsRight = m_view.isTimeAxisHorizontal();
    const std::optional<QPoint> &hover = m_view.hoverPixel();
    const int reticule = m_view.reticuleFlags();
    // A set cursor frame takes precedence; the mouse gives the time line only when there is none.
    if (options.showTimeCursor && input.cursorFrame >= 0)
        addLine(pen, ColorTable::TimeCursorLine, !timeRunsRight, input.cursorColumn);
    else if (options.showTimeCursor && hover && (reticule & FrequencyView::TimeReticule))
        addLine(pen, ColorTable::TimeCursorLine, !timeRunsRight, m_view.timePixel(*hover));
    if (options.showFrequencyCursor && hover && (reticule & FrequencyView::FrequencyReticule))
        addLine(pen, ColorTable::TimeCursorLine, timeRunsRight, timeRunsRight ? hover->y() : hover->x());

    const int position = m_view.session()->getTimeRulerModel()->position;
    if (options.showPlaybackCursor && position >= 0) {
        // Floor, not a bare cast: -0.3 must become -1 and stay outside, where the cast would put
        // it into column 0. In a view 800 wide, column 800 is drawn at 799, while 801 stays out of
        // sight.
        const int column = static_cast<int>(std::floor(input.columnMapping.toTarget(position)));
        const int extent = timeRunsRight ? m_view.width() : m_view.height();
        // The end of the sound is the last column, not the one behind it.
        addLine(pen, ColorTable::PlaybackPositionLine, !timeRunsRight, column == extent ? extent - 1 : column);
    }
}

void FrequencyViewRenderer::addSpectrumLines(const LineSinkPen &pen, double pitch) const
{
    const Options::SorvaneGraphOptions &options = *m_view.session()->getOptions();
    const bool vertical = m_context.frequencyAxisVertical;
    // The pitch line needs no mouse, so it comes before the return for a missing hover position.
    if (options.analyzerDisplayType.displayPitchInSpectrum() && pitch > 0)
        addLine(pen, ColorTable::PitchLine, vertical, m_context.frequencyToPixel(static_cast<float>(pitch)));
    const std::optional<QPoint> &hover = m_view.hoverPixel();
    if (!hover)
        return;
    // A spectrum has no time axis; its level axis takes over the flag of the time reticule.
    if (options.showIntensityCursor && (m_view.reticuleFlags() & FrequencyView::TimeReticule))
        addLine(pen, ColorTable::IntensityLine, !vertical, vertical ? hover->x() : hover->y());
    if (options.showFrequencyCursor && (m_view.reticuleFlags() & FrequencyView::FrequencyReticule))
        addLine(pen, ColorTable::TimeCursorLine, vertical, vertical ? hover->y() : hover->x());
}
