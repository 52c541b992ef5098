#include "waveform/WaveViewBase.h"

#include "blocks/WaveformEnvelope.h"
#include "colours/ColorTable.h"
#include "core/AppEngine.h"
#include "foundation/Rounding.h"
#include "gl/GLFunctions.h"
#include "hostwindow/GLContextScope.h"
#include "hostwindow/MultiOpenGLMdiParentWindow.h"
#include "hostwindow/MultiOpenGLWindow.h"
#include "interfaces/MainApp.h"
#include "options/SorvaneGraphOptions.h"
#include "ranges/LinearMapping.h"
#include "session/FileSession.h"
#include "spectrogram/FreqViewModelInput.h"
#include "timeruler/TimeRulerModel.h"
#include "timeruler/WaveViewModelOutput.h"

#include <QContextMenuEvent>

#include <algorithm>
#include <cmath>

namespace
{
quint32 opaqueColour(int colourId)
{
    return ColorTable::getColor(colourId) | kOpaqueColour;
}
} // namespace

WaveViewBase::WaveViewBase(FileSession *session, MultiOpenGLWindow *page, int id, WaveViewModelOutput *model,
                           int contextMenu, const Colours &colours)
    : RangedViewBase(session, page, id)
    , m_model(model)
    , m_contextMenu(contextMenu)
    , m_colours(colours)
    , m_axis(AmplitudeAxis::fromOptions(*session->getOptions()))
{
    session->getOptions()->amplitudeChangeListeners.add(this);
}

WaveViewBase::~WaveViewBase()
{
    session()->getOptions()->amplitudeChangeListeners.remove(this);
    const GLContextScope context(host());
    m_curve.reset();
    m_lines.reset();
    m_waveform.reset();
}

bool WaveViewBase::getBackgroundColor(quint32 &colour) const
{
    colour = opaqueColour(m_colours.background);
    return true;
}

bool WaveViewBase::needsSmoothing() const
{
    // Bars and upright lines end between pixels, unless a logical pixel is no whole number of them.
    const double ratio = page()->devicePixelRatio();
    return !m_model->blockMode || ratio != std::floor(ratio);
}

void WaveViewBase::onModelChanged()
{
    // While sound is played, there is a notice for each step of the cursor.
    const bool sameSound = m_model->blockMode && m_model->invalidRange(0).isEmpty() && drawnPart() == m_drawnPart;
    m_model->updatePendingRanges();
    if (sameSound)
        updateChangedParts();
    else
        rebuild();
}

WaveViewBase::DrawnPart WaveViewBase::drawnPart() const
{
    const FrameRange &columns = m_model->visibleData;
    const auto [selectionLeft, selectionRight] = selectedPixels();
    return {m_model->framesPerPixel, m_model->range.start, m_model->pixelCount, columns.start, columns.end,
            selectionLeft,           selectionRight};
}

void WaveViewBase::contextMenuEvent(QContextMenuEvent *event)
{
    session()->getAppEngine()->getMainApp()->showContextMenu(m_contextMenu, event->pos(), this, false, 0);
}

void WaveViewBase::rebuild()
{
    m_axis = AmplitudeAxis::fromOptions(*session()->getOptions());
    m_dirty = true;
    update();
}

// Painting

void WaveViewBase::paintGL()
{
    if (localRect().isEmpty())
        return;
    if (!m_waveform) {
        m_waveform = std::make_unique<WaveformBars>();
        m_lines = std::make_unique<LineSink>();
        m_lines->initialize();
    }
    if (m_viewportSize != localRect().size()) {
        m_viewportSize = localRect().size();
        m_lines->setViewportSize(width(), height());
        m_dirty = true;
    }

    if (m_dirty)
        buildWaveform();
    m_waveform->draw(deviceGeometry().height());
    if (!m_model->blockMode) {
        if (!m_curve)
            m_curve = std::make_unique<ThickLineRenderer>();
        m_curve->bind(false);
        if (m_dirty)
            buildCurve();
        drawTriangles(m_curve->indexCount(), GLBlending::Over);
        m_curve->release();
    }
    m_dirty = false;

    m_lines->bind(true);
    addLines(*m_lines);
    m_lines->upload();
    drawTriangles(m_lines->indexCount(), GLBlending::Over);
    m_lines->release();
}

std::vector<QRect> WaveViewBase::changedParts()
{
    if (!m_lines || m_viewportSize != localRect().size())
        return {};
    const std::vector<LineSink::Vertex> drawn = std::move(m_lines->vertices);
    m_lines->clear();
    addLines(*m_lines);
    return m_lines->differences(drawn);
}

void WaveViewBase::buildWaveform()
{
    m_drawnPart = drawnPart();
    std::vector<WaveformBars::Column> columns(static_cast<std::size_t>(width()));
    if (m_model->blockMode)
        addBars(columns);
    const auto [selectionLeft, selectionRight] = selectedPixels();
    m_waveform->setColumns(columns, selectionLeft, selectionRight);
    m_waveform->setColours({ColorTable::getColor(m_colours.background),
                            ColorTable::getColor(ColorTable::SelectedBackground), ColorTable::getColor(m_colours.peaks),
                            ColorTable::getColor(m_colours.rms)});
}

std::pair<int, int> WaveViewBase::selectedPixels() const
{
    const FrameRange &selection = session()->getTimeRulerModel()->selection;
    if (selection.isEmpty())
        return {0, 0};
    const auto pixelOf = [this](int frame) {
        return static_cast<int>(std::clamp<double>(std::floor(timeConverter().toTarget(frame)), 0, width()));
    };
    return {pixelOf(selection.start), pixelOf(selection.end)};
}

void WaveViewBase::addBars(std::vector<WaveformBars::Column> &columns) const
{
    const double onePixel = 1.0 / height();
    const auto setBar = [onePixel](float &lower, float &upper, double from, double to) {
        const double middle = (from + to) / 2;
        // Silence is a thin line, so that one sees where there is sound.
        const double bottom = std::clamp(std::min(from, middle - onePixel / 2), 0.0, 1 - onePixel);
        lower = static_cast<float>(bottom);
        upper = static_cast<float>(std::min(std::max(to, bottom + onePixel), 1.0));
    };
    const int offset = roundHalfUp(m_model->mapping.targetCentre - m_model->pixelCount / 2.0) - m_model->range.start;
    const int end = std::min(m_model->visibleData.end + offset, width());
    for (int x = std::max(m_model->visibleData.start + offset, 0); x < end; ++x) {
        const WaveViewModelOutput::Pixel &sound = m_model->pixel(x - offset);
        WaveformBars::Column &bar = columns[static_cast<std::size_t>(x)];
        const auto peak = static_cast<double>(std::max(sound.maximum, -sound.minimum));
        const auto rms = static_cast<double>(sound.rms);
        if (m_axis.symmetric && !m_axis.decibels) {
            setBar(bar.peakFrom, bar.peakTo, m_axis.heightOf(static_cast<double>(sound.minimum)),
                   m_axis.heightOf(static_cast<double>(sound.maximum)));
        } else {
            setBar(bar.peakFrom, bar.peakTo, m_axis.symmetric ? m_axis.heightOf(-peak) : 0, m_axis.heightOf(peak));
        }
        if (rms > 0)
            setBar(bar.rmsFrom, bar.rmsTo, m_axis.symmetric ? m_axis.heightOf(-rms) : 0, m_axis.heightOf(rms));
    }
}

void WaveViewBase::buildCurve()
{
    m_curve->setViewportSize(width(), height(), page()->devicePixelRatio());
    m_curve->bind(true);
    m_curve->setColor(ColorTable::getColor(ColorTable::OszillogramLine));
    m_curve->setWidth(std::max(ColorTable::getLineWidth(ColorTable::OszillogramLine), 1.0f));
    m_curve->beginRun();
    const int firstFrame = roundHalfUp(m_model->range.start * m_model->framesPerPixel);
    const int count =
        std::min(static_cast<int>(m_model->samples.size()), m_model->envelope()->frameCount() - firstFrame);
    for (int i = 0; i < count; ++i) {
        const double x = m_model->mapping.toTarget(firstFrame + i) / width();
        const double y = m_axis.heightOf(static_cast<double>(m_model->samples[static_cast<std::size_t>(i)]));
        m_curve->addPoint(static_cast<float>(2 * x - 1), static_cast<float>(2 * y - 1));
    }
    m_curve->upload();
}

// Lines

void WaveViewBase::addTimeLine(LineSink &sink, double frame, int colourId) const
{
    const int thickness = std::max(ColorTable::getScaledLineWidth(colourId), 1);
    const int exact = static_cast<int>(std::floor(timeConverter().toTarget(frame)));
    // The end of the sound is the last pixel, not the one behind it.
    const int x = exact == width() ? exact - 1 : exact;
    if (x >= 0 && x < width())
        sink.addRect(QRect(x - (thickness - 1) / 2, 0, thickness, height()), opaqueColour(colourId));
}

void WaveViewBase::addLevelLine(LineSink &sink, double height01, int colourId) const
{
    constexpr quint32 kHalfTransparent = 0x80000000;
    const int thickness = std::max(ColorTable::getScaledLineWidth(colourId), 1);
    const int y = height() - roundHalfUp(height01 * height());
    sink.addRect(QRect(0, y - thickness / 2, width(), thickness),
                 (ColorTable::getColor(colourId) & ~kOpaqueColour) | kHalfTransparent);
}

/// Loud sound leaves little of the background to see.
void WaveViewBase::addSelectionTint(LineSink &sink) const
{
    constexpr quint32 kTintAlpha = 0x38000000;
    const auto [left, right] = selectedPixels();
    if (left < right)
        sink.addRect(QRect(left, 0, right - left, height()),
                     (ColorTable::getColor(ColorTable::SelectionLine) & ~kOpaqueColour) | kTintAlpha);
}

void WaveViewBase::addLines(LineSink &sink) const
{
    const Options::SorvaneGraphOptions &options = *session()->getOptions();
    const TimeRulerModel &ruler = *session()->getTimeRulerModel();
    if (!ruler.selection.isEmpty()) {
        addSelectionTint(sink);
        addTimeLine(sink, ruler.selection.start, ColorTable::SelectionLine);
        addTimeLine(sink, ruler.selection.end, ColorTable::SelectionLine);
    }
    const int cursor = session()->getFreqViewModelInput()->cursorFrame;
    if (hoverPixel() && options.showTimeCursor)
        addTimeLine(sink, timeConverter().toSource(hoverPixel()->x() + 0.5), ColorTable::TimeCursorLine);
    else if (cursor >= 0 && options.showTimeCursor) // The mouse is in another view.
        addTimeLine(sink, cursor, ColorTable::TimeCursorLine);
    if (ruler.position >= 0 && options.showPlaybackCursor)
        addTimeLine(sink, ruler.position, ColorTable::PlaybackPositionLine);
}
