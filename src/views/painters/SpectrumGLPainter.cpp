/*
 * Paints the spectrum view: reference lines, the spectrum as filled area and curves, cursor lines,
 * rulers, filters and sliders. levelAxis turns the options into a range of dB that background,
 * area and curves share, so that they agree on where a level lies. The model's current result is
 * fitted to the columns of the present layout before drawing. Area and curves are built in one
 * fixed orientation and turned by a matrix. applyColours has to run before an area is drawn, since
 * it makes the sink that matches the chosen style.
 */
#include "painters/SpectrumGLPainter.h"

#include "colours/ColorTable.h"
#include "gl/GLFunctions.h"
#include "gl/LineSinkPen.h"
#include "gl/TexturedPolygonSink.h"
#include "options/SorvaneGraphOptions.h"
#include "painters/DeviceContextQt.h"
#include "painters/GLPainterParent.h"
#include "session/FileSession.h"
#include "sliders/SliderData.h"
#include "spectrogram/FreqViewModelInput.h"
#include "spectrogram/FreqViewModelSpectrum.h"

#include <QMatrix4x4>

#include <algorithm>

namespace
{

enum SpectrumStyle { CurveOnly = 0, PlainFill = 1, PlainFillAndCurve = 2, ColouredFill = 3 }; // above: both, coloured

/// Curve and area are made with frequencies upward and levels to the right.
QMatrix4x4 turnTo(bool frequencyAxisVertical)
{
    // The matrix swaps x and y, so frequencies run to the right and levels upward. It is a
    // reflection, not a rotation, which would reverse one of the two.
    return frequencyAxisVertical ? QMatrix4x4() : QMatrix4x4(0, 1, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1);
}

/// The place of a sample on the frequency axis, -1 to 1.
float frequencyToClip(const BinColumnMap &map, std::size_t sample)
{
    // Samples beyond the axis are held at its edge. For 400 pixels, position 100 gives -0.5.
    // pixelCount must be above zero, which drawSpectrum checks before it draws.
    const auto extent = static_cast<float>(map.pixelCount);
    return std::clamp(map.samplePositions[sample], 0.0f, extent) * 2 / extent - 1;
}

} // namespace

SpectrumGLPainter::SpectrumGLPainter(GLPainterParent *parent, FileSession *session, DeviceContextQt *context)
    : FreqViewGLPainterBase(parent, session, context)
    , m_model(session->getFreqViewModelSpectrum())
{
}

SpectrumGLPainter::~SpectrumGLPainter() = default;

void SpectrumGLPainter::initialize()
{
    // The sink for the area is not set up here, because its type depends on the style;
    // applyColours makes and initializes it.
    FreqViewGLPainterBase::initialize();
    m_curve.initialize();
}

void SpectrumGLPainter::applySize()
{
    FreqViewGLPainterBase::applySize();
    m_curve.setViewportSize(width(), height(), devicePixelRatio());
    if (m_fill)
        m_fill->setViewportSize(width(), height(), devicePixelRatio());
}

void SpectrumGLPainter::applyColours()
{
    FreqViewGLPainterBase::applyColours();
    const Options::SorvaneGraphOptions &options = *session().getOptions();
    const int style = options.analyzerDisplayType.spectrumType2;
    // The sink is kept until the style asks for the other kind. A new one must be given the
    // viewport size here, as applySize reaches just the sink that exists when it runs.
    if (!m_fill || !m_fill->supportsStyle(style)) {
        if (style == PlainFill || style == PlainFillAndCurve)
            m_fill = std::make_unique<MonochromePolygonSinkWithOrientation>(ColorTable::SpectrumFill,
                                                                            frequencyAxisVertical());
        else
            m_fill = std::make_unique<TexturedPolygonSink>(frequencyAxisVertical());
        m_fill->initialize();
        m_fill->setViewportSize(width(), height(), devicePixelRatio());
    }
    m_fill->updateColor(options);
}

// The order is that of the layers: what is drawn later covers what came before, so the reference
// lines come first and the sliders last.
void SpectrumGLPainter::drawContent()
{
    const Options::SorvaneGraphOptions &options = *session().getOptions();
    const LevelAxis levels = levelAxis();
    if (options.drawTempered)
        drawBackground(levels);

    // A newer one waits for the next frame, in which keyboard and texts show its pitch too.
    const FreqViewModelSpectrum::Result &result = m_model->currentResult();
    // A result whose maximum is not above its minimum has no shape to show and is left out.
    if (options.analyzerDisplayType.displaySpectrum && result.maximum > result.minimum)
        drawSpectrum(levels);
    drawCursorLines();

    parent().drawRulers();
    m_filters.draw(parent(), context(), session());
    const SliderData &sliders = *session().getSliderData();
    if (!sliders.isTemporal())
        m_sliders.draw(parent(), context(), sliders, options, false);
}

SpectrumGLPainter::LevelAxis SpectrumGLPainter::levelAxis() const
{
    // Limits for the range, which keep the divisions by it here and in drawBackground away from
    // zero.
    constexpr double kSmallestRange = 5;
    constexpr double kLargestRange = 200;
    const Options::SorvaneGraphOptions &options = *session().getOptions();
    const FreqViewModelInput &input = *session().getFreqViewModelInput();
    if (options.analyzerDisplayType.normalizeSpectrum)
        return {0, std::clamp(options.analyzerData.normalizedSpectrumRange, kSmallestRange, kLargestRange), 1};
    const double top = input.colorMapTop;
    const double range = std::clamp(input.colorMapRange, kSmallestRange, kLargestRange);
    // The share of the axis below the brightest level. With top -10, range 80 and a brightest
    // level of -30 it is 1 - 20 / 80 = 0.75. The normalized spectrum above uses the whole axis.
    return {top, range, 1 - (top - Options::AnalyzerData::brightestLevel(top, range)) / range};
}

void SpectrumGLPainter::drawBackground(const LevelAxis &levels)
{
    const LinLogConverter &scale = *session().getLinLogConverter(1);
    // Levels run across the frequencies, so their extent is the width when frequencies are
    // vertical. With top 0, range 100 and 400 pixels, the middle level of -50 dB lies at pixel
    // 200, and -25 dB at 300.
    const double extent = scale.inverted ? width() : height();
    const LinearMapping levelsToPixels{levels.range, levels.top - levels.range / 2, extent / levels.range,
                                       levels.range / extent, extent / 2};
    m_background.draw(scale, *session().getOptions(), &levelsToPixels, GLBlending::None);
}

void SpectrumGLPainter::drawSpectrum(const LevelAxis &levels)
{
    const BinColumnMap &map = m_model->map();
    FreqViewModelSpectrum::Result &result = m_model->currentResult();
    // Has to come before the check below, which compares the columns with the map they should fit.
    result.toColumns(map);
    if (map.pixelCount <= 0 || result.columns.size() != map.samplePositions.size())
        return; // A result from before a change of the layout.
    const int style = session().getOptions()->analyzerDisplayType.spectrumType2;
    // The area goes first so that the curves stay visible on it. Styles above ColouredFill pass
    // both tests and get area and curve.
    if (style != CurveOnly)
        drawFill(result.columns, levels);
    if (style != PlainFill && style != ColouredFill)
        drawCurve(result.columns, levels, ColorTable::SpectrumLine);
    if (m_model->hasSecondResult() && result.secondToColumns(map))
        drawCurve(result.secondColumns, levels, ColorTable::UnfilteredSpectrumLine);
}

void SpectrumGLPainter::drawFill(const std::vector<float> &columns, const LevelAxis &levels)
{
    const BinColumnMap &map = m_model->map();
    const bool isVertical = m_model->layout().orientation;
    const QPoint offset = parent().gradientOffset() + viewportOrigin();
    m_fill->setOrientation(isVertical);
    // The gradient follows the levels, which run along x when frequencies are vertical and along y
    // otherwise.
    m_fill->setGradientOffset(static_cast<float>(isVertical ? offset.x() : offset.y()));
    m_fill->setGradientShare(static_cast<float>(levels.colouredShare));
    m_fill->bind(true);
    m_fill->setUniforms();
    const float begin = frequencyToClip(map, 0);
    // The band starts with a pair of points, one at the level and one on the base line at -1;
    // extendBand continues it from sample to sample. Needs at least one column.
    m_fill->vertices = {{levels.toClip(columns[0]), begin}, {-1, begin}};
    // Levels below the axis are raised to the base line, or the band would turn over there.
    for (std::size_t i = 1; i < columns.size(); ++i)
        m_fill->extendBand(std::max(levels.toClip(columns[i]), -1.0f), frequencyToClip(map, i));
    m_fill->upload();
    m_fill->setTransform(turnTo(isVertical));
    drawTriangles(m_fill->indexCount());
    m_fill->release();
}

void SpectrumGLPainter::drawCurve(const std::vector<float> &columns, const LevelAxis &levels, int colourId)
{
    // Serves the main and the second result with the same sink, so colour and width are set anew
    // in each call. Unlike in drawFill, levels are not limited at the base line.
    const BinColumnMap &map = m_model->map();
    m_curve.bind(true);
    m_curve.setColor(ColorTable::getColor(colourId));
    m_curve.setWidth(ColorTable::getLineWidth(colourId));
    m_curve.setTransform(turnTo(m_model->layout().orientation));
    for (std::size_t i = 0; i < columns.size(); ++i)
        m_curve.addPoint(levels.toClip(columns[i]), frequencyToClip(map, i));
    drawTriangles(m_curve.upload());
    m_curve.release();
}

void SpectrumGLPainter::addCursorLines()
{
    // Pitch and peak come from the same result as the curve, so the lines match what drawSpectrum
    // shows.
    const FreqViewModelSpectrum::Result &result = m_model->currentResult();
    LineSinkPen pen(m_cursorLines, ColorTable::getColor(ColorTable::TimeCursorLine) | kOpaqueColour);
    parent().addCursorLines(pen, true, static_cast<float>(result.pitch), static_cast<float>(result.peak));
}
