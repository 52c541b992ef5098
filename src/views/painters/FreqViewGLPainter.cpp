/*
 * Paints a spectrogram frame from the column set that the store hands out. New columns go into a
 * texture once, then m_view says where they lie on the current time axis, and all parts that
 * depend on time are placed by it. Before a frame, movedLines compares that placement with the
 * painted one to tell which area is out of date; drawContent then takes the columns and draws the
 * layers in order. The store is told what has been painted, and another frame is requested when
 * columns are left or came too late.
 */
#include "painters/FreqViewGLPainter.h"

#include "colours/ColorTable.h"
#include "filemanager/RecordingDestination.h"
#include "foundation/Rounding.h"
#include "gl/GLFunctions.h"
#include "gl/GradientTexture.h"
#include "gl/LineSinkPen.h"
#include "options/SorvaneGraphOptions.h"
#include "painters/DeviceContextQt.h"
#include "painters/GLPainterParent.h"
#include "schemas/SchemaManager.h"
#include "session/FileSession.h"
#include "spectrogram/FreqViewModelInput.h"
#include "spectrogram/SpectrogramBitmapStore.h"
#include "system/SystemInfo.h"

#include <QOpenGLTexture>

#include <algorithm>
#include <cmath>
#include <utility>

namespace
{

constexpr float kLowestPitchHz = 1;
/// Larger leaves between neighbouring columns are errors of the pitch detection or new notes.
constexpr float kLargestLeapCents = 800;
/// In an overview, neighbouring columns are of different notes: each has a dash of its own.
constexpr double kLongestJoinSeconds = 0.1;
/// Any shorter pitch curve is from a layout that is just being made.
constexpr int kFewestPitchColumns = 5;

/// 0 to 1 within the octave from A to A.
double pitchClass(double hz)
{
    // The fraction grows linearly with the frequency inside an octave: 110 and 220 Hz give 0, 165
    // Hz gives 0.5. As floor rounds down, frequencies below 110 work too: 82.5 Hz also gives 0.5.
    // The negated test also sends NaN to 0.
    constexpr double kAnyA = 110;
    if (!(hz > 0))
        return 0;
    const double octaves = std::log2(hz / kAnyA);
    return std::exp2(octaves - std::floor(octaves)) - 1;
}

} // namespace

FreqViewGLPainter::FreqViewGLPainter(GLPainterParent *parent, FileSession *session, DeviceContextQt *context,
                                     SpectrogramBitmapStore *store)
    : FreqViewGLPainterBase(parent, session, context)
    , m_store(store)
{
}

void FreqViewGLPainter::initialize()
{
    // Logged once per process, by whichever painter draws first. It happens here and not in the
    // constructor because a context is current during a draw.
    if (static bool isLogged = false; !std::exchange(isLogged, true))
        SystemInfo::instance().logOpenGLInfo();
    FreqViewGLPainterBase::initialize();
    m_spectrogram.initialize();
}

void FreqViewGLPainter::applySize()
{
    FreqViewGLPainterBase::applySize();
    m_pitchCurve.setViewportSize(width(), height(), devicePixelRatio());
}

void FreqViewGLPainter::applyColours()
{
    FreqViewGLPainterBase::applyColours();
    const Options::SorvaneGraphOptions &options = *session().getOptions();
    m_spectrogram.setColours(options.spectrumColorMap);
    m_pitchCurve.setOrientation(frequencyAxisVertical());
    const Options::AnalyzerDisplayType &display = options.analyzerDisplayType;
    // A colour map that no longer exists counts as no texture, and the curve then has its plain
    // colour. The old texture is dropped in either case; drawPitchCurve makes a new one when it
    // next needs it.
    m_pitchCurve.setTextured(display.colorPitchByFrequency &&
                             colorGradientSchemas().find(display.pitchFrequencyColorMap));
    m_pitchCurve.dropTexture();
}

void FreqViewGLPainter::drawContent()
{
    const SpectrogramColumnSet &set = m_store->acquireForPainting();
    // This frame may only paint a part of the view.
    const bool isLate = set.hasData() && !std::exchange(m_columnsExpected, false);
    // Without runs there is no frequency scale to draw with, so the whole frame is left out.
    if (!set.map.runs.empty())
        drawSet(set);
    // The release stands first in the condition, so that it also happens when the columns are
    // late. Late means that movedLines had not seen them and so had not asked for the whole view.
    if (m_store->releaseAfterPainting() || isLate)
        parent().requestFrame();
}

void FreqViewGLPainter::drawSet(const SpectrogramColumnSet &set)
{
    // Until the columns of a new layout come, the old ones are stretched into it.
    if (set.hasData())
        takeColumns(set);
    // Needed in each frame, even without new columns: the visible range may have changed since the
    // last one.
    placeColumns(m_view);

    const Options::SorvaneGraphOptions &options = *session().getOptions();
    const Options::AnalyzerDisplayType &display = options.analyzerDisplayType;
    if (display.displaySpectrogram && session().getRecordingDestination()->getNumFrames() > 0) {
        const FreqViewModelInput &input = *session().getFreqViewModelInput();
        const double lowest = input.colorMapTop - input.colorMapRange;
        // The range passed on is measured from the brightest level down, so the dark end stays at
        // colorMapTop - colorMapRange whatever brightestLevel returns. With top 0, range 80 and a
        // brightest level of -10, the range is 70 and still ends at -80.
        const double brightest = Options::AnalyzerData::brightestLevel(input.colorMapTop, input.colorMapRange);
        m_spectrogram.draw(m_view, brightest, brightest - lowest, frequencyAxisVertical());
    }
    const PitchCurve &pitchCurve = m_store->frontPitchCurve();
    // Points into the analysis of the store's front curve, so it is set anew before each drawing
    // of the background.
    m_background.vibratoPositions =
        display.showVibratoCycles && pitchCurve.analysis ? &pitchCurve.analysis->positions : nullptr;
    drawCursorLines();
    if (display.displayPitchInSpectrogram())
        drawPitchCurve(set.map.scale);
    // Drawn after the spectrogram and the curves, yet blended behind them. Rulers, filters and
    // sliders follow in this order, each over the ones before.
    m_background.draw(set.map.scale, options, nullptr, GLBlending::Behind);
    parent().drawRulers();
    m_filters.draw(parent(), context(), session());
    drawSliders();
}

void FreqViewGLPainter::takeColumns(const SpectrogramColumnSet &set)
{
    // Start and column width are not set here; placeColumns has to follow before m_view is used
    // for drawing.
    m_view = {set.columnRange, set.selection, set.ringSize, set.ringStart};
    m_framesPerColumn = set.framesPerColumn;
    m_store->paintedRingSize = set.ringSize;
    m_store->paintedRingStart = set.ringStart;
    m_store->paintedRange = set.columnRange;
    m_spectrogram.upload(set);
    // The texture was computed with the frequency scale of an earlier set. Once dropped, it is
    // made again with the scale of this one.
    if (set.resetMarked)
        m_pitchCurve.dropTexture();
}

/// While the view scrolls or zooms, the columns come later than the time axis changes: the old ones have to move and
/// stretch with it.
void FreqViewGLPainter::placeColumns(SpectrogramTexture::View &view) const
{
    // These values stand when the early return below is taken: the columns are then drawn
    // unstretched from the edge of the view.
    view.start = 0;
    view.columnWidth = 1;
    const FreqViewModelInput &input = *session().getFreqViewModelInput();
    const bool isZoomed = m_framesPerColumn != input.appliedFramesPerColumn;
    // A view of another size may show the same time in columns of another length.
    if (view.columns.isEmpty() || (isZoomed && view.ringSize != input.columnCount))
        return;
    const double width = static_cast<double>(m_framesPerColumn) / std::max(input.appliedFramesPerColumn, 1);
    // Positions are in columns of the current layout. If the old columns have 200 frames and the
    // current ones 100, the width is 2; old columns from 50 on, in a view that now begins at 90,
    // start at 50 * 2 - 90 = 10. The difference is taken in double, as large column numbers would
    // lose their fractions in float.
    view.start = static_cast<float>(view.columns.start * width - input.visibleColumnRange.start);
    view.columnWidth = static_cast<float>(width);
}

int FreqViewGLPainter::pixelOf(int column) const
{
    // With start 10 and width 2, column 3 is at pixel 16.
    return roundHalfUp(m_view.start + static_cast<float>(column) * m_view.columnWidth);
}

std::vector<QRect> FreqViewGLPainter::movedLines()
{
    // Tells drawContent that the whole view will be repainted, so these columns are not late.
    m_columnsExpected = m_store->acquireForPainting().hasData();
    // Works on a copy: m_view must go on describing what is on the screen, or the next comparison
    // would find no difference.
    SpectrogramTexture::View now = m_view;
    placeColumns(now);
    if (m_columnsExpected || now.start != m_view.start || now.columnWidth != m_view.columnWidth)
        return {QRect(0, 0, width(), height())};
    return FreqViewGLPainterBase::movedLines();
}

void FreqViewGLPainter::addCursorLines()
{
    // Runs for movedLines as well as for drawing, so it must depend on current state alone and
    // change none of it; otherwise unmoved lines would be reported as moved.
    LineSinkPen pen(m_cursorLines, ColorTable::getColor(ColorTable::SelectionLine) | kOpaqueColour);
    if (!m_view.selection.isEmpty()) {
        for (const int column : {m_view.selection.start, m_view.selection.end}) {
            // An edge before the first column has no line, while the other edge may still get one.
            if (column < 0)
                continue;
            if (frequencyAxisVertical())
                pen.verticalLine(pixelOf(column));
            else
                pen.horizontalLine(pixelOf(column));
        }
    }
    parent().addCursorLines(pen, false, 0, 0);
}

void FreqViewGLPainter::drawPitchCurve(const LinLogConverter &scale)
{
    const PitchCurve &curve = m_store->frontPitchCurve();
    const int columns = static_cast<int>(curve.pitch.size());
    // The loop below uses one index for pitch, cents and columns. A curve whose length differs
    // from the ring belongs to another layout and is skipped until both agree.
    if (columns < kFewestPitchColumns || columns != m_view.ringSize || curve.cents.size() != curve.pitch.size())
        return;
    if (m_pitchCurve.isTextured() && !m_pitchCurve.hasTexture())
        makePitchTexture(scale);

    const QPoint offset = parent().gradientOffset() + viewportOrigin();
    m_pitchCurve.setGradientOffset(static_cast<float>(frequencyAxisVertical() ? offset.y() : offset.x()));
    m_pitchCurve.setColor(ColorTable::getColor(ColorTable::PitchLine));
    m_pitchCurve.setWidth(ColorTable::getLineWidth(ColorTable::PitchLine));
    m_pitchCurve.bind(true);
    const auto extent = static_cast<float>(scale.outputTo - scale.outputFrom);
    // The ring may not be filled yet: columns beyond those present get no points.
    const int end = std::min(columns, m_view.columns.length());
    const bool joinsColumns =
        m_framesPerColumn * session().getFreqViewModelInput()->secondsPerFrame <= kLongestJoinSeconds;
    for (int i = 0; i < end; ++i) {
        const auto column = static_cast<std::size_t>(i);
        const double pitch = curve.pitch[column];
        if (!(pitch > kLowestPitchHz))
            continue;
        // The previous column must have a pitch too, and the leap stored with this column must be
        // small enough. Otherwise a new run begins and leaves a gap. The negated comparison above
        // also skips a pitch that is NaN.
        const bool isJoined = joinsColumns && i > 0 && curve.pitch[column - 1] > kLowestPitchHz &&
                              curve.cents[column] < kLargestLeapCents;
        if (!isJoined)
            m_pitchCurve.beginRun();
        // Maps the output range of the scale to -1 to 1: with outputs from 0 to 400, step 300
        // gives 0.5.
        const float frequency = static_cast<float>(scale.valueToStep(pitch) - scale.outputFrom) * 2 / extent - 1;
        // A joined column adds one point, at its beginning. In an overview it adds two, so that
        // column 7 is a dash from edge 7 to edge 8 in a run of its own.
        for (int edge = i; edge <= (joinsColumns ? i : i + 1); ++edge) {
            const float time =
                (m_view.start + static_cast<float>(edge) * m_view.columnWidth) * 2 / static_cast<float>(columns) - 1;
            // With a horizontal frequency axis time runs down the view, against clip y, hence the
            // minus sign.
            if (frequencyAxisVertical())
                m_pitchCurve.addPoint(time, frequency);
            else
                m_pitchCurve.addPoint(frequency, -time);
        }
    }
    drawTriangles(m_pitchCurve.upload());
    m_pitchCurve.release();
}

/// Each pitch class has one colour in all octaves.
void FreqViewGLPainter::makePitchTexture(const LinLogConverter &scale)
{
    const ColorGradientModel *colours =
        colorGradientSchemas().find(session().getOptions()->analyzerDisplayType.pitchFrequencyColorMap);
    // No texture is set then, so the next frame comes here again.
    if (!colours)
        return; // removed since the last change of colours
    const std::vector<quint32> table = renderOpaqueColours(*colours);
    // One entry for each logical pixel along the frequency axis, whose index is taken as a step of
    // the scale.
    std::vector<quint32> pixels(static_cast<std::size_t>(frequencyAxisVertical() ? height() : width()));
    const double lastEntry = static_cast<double>(table.size()) - 1;
    for (std::size_t i = 0; i < pixels.size(); ++i) {
        const double hz = scale.stepToValue(static_cast<double>(i));
        // With 256 colours, 165 Hz has pitch class 0.5 and takes entry 128, from 127.5 rounded up.
        // A class that rounds to 1 would still hit the last entry.
        pixels[i] = table[static_cast<std::size_t>(roundHalfUp(pitchClass(hz) * lastEntry))];
    }
    m_pitchCurve.setTexture(makeColourTexture(pixels, static_cast<int>(pixels.size())));
}

void FreqViewGLPainter::drawSliders()
{
    const FrameRange frames = session().getFreqViewModelInput()->visibleFrames();
    // Slider places depend on the visible time, so a changed range makes the layer collect its
    // sliders anew even if no slider was edited.
    m_sliders.draw(parent(), context(), *session().getSliderData(), *session().getOptions(),
                   !(frames == m_sliderFrames));
    m_sliderFrames = frames;
}
