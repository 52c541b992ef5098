/*
 * Draws the decibel axis of the spectrum and lets the mouse shift or stretch it. The window keeps
 * no levels of its own: they are read from the session's options, either as top and range of the
 * colour map or, for a normalised spectrum, as a range below 0 dB. canMoveRange makes that choice
 * for reading, zooming and notifying alike, so these have to agree on it. Changes are written to
 * the options first and announced afterwards.
 */
#include "scales/IntensityScaleWindow.h"

#include "commands/ContextMenus.h"
#include "core/AppEngine.h"
#include "notes/LinLogConverter.h"
#include "options/SorvaneGraphOptions.h"
#include "ranges/LinearMapping.h"
#include "scales/AxisPainter.h"
#include "session/FileSession.h"

IntensityScaleWindow::IntensityScaleWindow(FileSession *session, MultiOpenGLWindow *page, int id)
    : ValueScaleWindow(session, page, id, ContextMenus::IntensityScale)
{
    // The destructor has to undo this, or the options would keep a pointer to a deleted window.
    session->getOptions()->outputZoomListeners.add(this);
}

IntensityScaleWindow::~IntensityScaleWindow()
{
    session()->getOptions()->outputZoomListeners.remove(this);
}

bool IntensityScaleWindow::isVertical() const
{
    // The opposite of what the frequency scale of axis 1 returns, as the two stand at right
    // angles.
    return !session()->getLinLogConverter(1)->inverted;
}

bool IntensityScaleWindow::canMoveRange() const
{
    return !session()->getOptions()->analyzerDisplayType.normalizeSpectrum;
}

IntensityScaleWindow::Levels IntensityScaleWindow::levels() const
{
    const Options::AnalyzerData &analyzer = session()->getOptions()->analyzerData;
    return canMoveRange() ? Levels{analyzer.colorMapTop, analyzer.colorMapRange}
                          : Levels{0, analyzer.normalizedSpectrumRange};
}

double IntensityScaleWindow::valueAt(const QPoint &point) const
{
    const Levels shown = levels();
    // Runs from 0 at the low end to 1 at the top. With a top of 0, a range of 100 and a height of
    // 400, y = 100 gives 0.75 and so -25 dB.
    const double fromLow = static_cast<double>(isVertical() ? height() - point.y() : point.x()) / axisLength();
    return shown.top - shown.range * (1 - fromLow);
}

void IntensityScaleWindow::drawAxis(QPainter &painter)
{
    const Levels shown = levels();
    LinearMapping pixels;
    pixels.scale = axisLength() / shown.range;
    pixels.inverseScale = 1 / pixels.scale;
    AxisPainter axis(pixels);
    applyOptions(axis);
    axis.setAxisType(AxisPainter::Intensity);
    if (isVertical())
        axis.drawVerticalAxis(painter, 0, width(), 0, height(), shown.top - shown.range, shown.top, true, true);
    else
        axis.drawHorizontalAxis(painter, 0, width(), 0, false, shown.top - shown.range, shown.top, true);
}

void IntensityScaleWindow::moveRange(int pixels)
{
    Options::AnalyzerData &analyzer = session()->getOptions()->analyzerData;
    const double decibels = pixels * analyzer.colorMapRange / axisLength();
    session()->getOptions()->useCurrentPeakAsColorMapTop = false;
    // The levels follow the mouse. With a range of 100 dB on 400 pixels, dragging 20 pixels down
    // raises the top by 5 dB, while dragging to the right lowers it.
    analyzer.setColorMapTop(analyzer.colorMapTop + (isVertical() ? decibels : -decibels));
    levelsChanged();
}

void IntensityScaleWindow::zoomRange(int delta, int)
{
    Options::AnalyzerData &analyzer = session()->getOptions()->analyzerData;
    // The top stays where it is in both cases, so zooming moves the low end, wherever the pointer
    // is.
    if (canMoveRange())
        analyzer.setColorMapRange(analyzer.colorMapRange * rangeFactor(delta));
    else
        analyzer.setNormalizedSpectrumRange(analyzer.normalizedSpectrumRange * rangeFactor(delta));
    levelsChanged();
}

void IntensityScaleWindow::levelsChanged() const
{
    if (canMoveRange())
        session()->getOptions()->notifyOutputZoomChanged();
    else
        session()->getOptions()->notifyNormalizedRangeChanged();
    session()->getAppEngine()->requestUpdate(AppEngine::RepaintViews);
}
