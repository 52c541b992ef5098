/*
 * Converts between pixels and amplitudes or dB values, draws the scale and changes its range. The
 * axis is derived anew from the session's options at each use, so painting, hit testing and
 * dragging agree without a stored copy. Zooming writes to the options and then notifies their
 * listeners, among which this window has put itself.
 */
#include "scales/AmplitudeScaleWindow.h"

#include "colours/ColorTable.h"
#include "commands/ContextMenus.h"
#include "foundation/NumberText.h"
#include "foundation/Rounding.h"
#include "framework/RangedViewBase.h"
#include "options/SorvaneGraphOptions.h"
#include "ranges/LinearMapping.h"
#include "scales/AxisPainter.h"
#include "session/FileSession.h"
#include "sliders/SliderData.h"
#include "waveform/AmplitudeAxis.h"

#include <QPainter>

#include <algorithm>
#include <cmath>

namespace
{
constexpr double kSmallestAmplitude = 0.001;
constexpr double kSmallestRangeDb = 5;
constexpr double kLargestRangeDb = 150;
/// Where the halves of a mirrored axis meet, neither has labels.
constexpr int kMiddleGap = 8;
} // namespace

AmplitudeScaleWindow::AmplitudeScaleWindow(FileSession *session, MultiOpenGLWindow *page, int id)
    : ValueScaleWindow(session, page, id, ContextMenus::AmplitudeScale)
{
    session->getOptions()->amplitudeChangeListeners.add(this);
}

AmplitudeScaleWindow::~AmplitudeScaleWindow()
{
    session()->getOptions()->amplitudeChangeListeners.remove(this);
}

AmplitudeAxis AmplitudeScaleWindow::axis() const
{
    return AmplitudeAxis::fromOptions(*session()->getOptions());
}

RulerData *AmplitudeScaleWindow::rulers() const
{
    RulerData &rulers = session()->getSliderData()->amplitudeRulers;
    // The lines belong to the session's data. Their unit is matched to the axis at each access, so
    // the callers here can compare the values with axis().
    rulers.setValuesInDb(axis().decibels);
    return &rulers;
}

double AmplitudeScaleWindow::valueAt(const QPoint &point) const
{
    // Row 0 is the top of the axis, hence the reversal.
    return axis().valueAt(1 - static_cast<double>(point.y()) / std::max(height(), 1));
}

int AmplitudeScaleWindow::pixelOf(double value) const
{
    return height() - roundHalfUp(axis().heightOfValue(value) * height());
}

// Painting

void AmplitudeScaleWindow::drawAxis(QPainter &painter)
{
    const AmplitudeAxis amplitudes = axis();
    const bool mirrored = amplitudes.symmetric && amplitudes.decibels;
    const double low = amplitudes.symmetric && !mirrored ? -amplitudes.top : amplitudes.bottom;
    LinearMapping pixels;
    // AxisPainter uses distances only, so an offset is not needed. With 200 rows, a linear
    // symmetric axis up to 1 gets 200 / 2 = 100 pixels per unit, and a mirrored one from -60 to 0
    // dB gets 100 / 60, about 1.67 per dB.
    pixels.scale = (mirrored ? height() / 2.0 : height()) / (amplitudes.top - low);
    pixels.inverseScale = 1 / pixels.scale;
    AxisPainter labels(pixels);
    applyOptions(labels);
    labels.setAxisType(amplitudes.decibels ? AxisPainter::Decibels : AxisPainter::Amplitude);

    if (mirrored)
        painter.fillRect(0, height() / 2, width(), 1, ColorTable::getQColor(ColorTable::ScaleCenterLine));
    // Drawn before the axis, whose labels and ticks then make way for these.
    for (const Line &ruler : rulers()->lines()) {
        const auto value = static_cast<double>(ruler.frequency);
        labels.drawRulerLabel(painter, localRect().size(), true, pixelOf(value),
                              numberText(value, amplitudes.decibels ? 1 : 2));
    }

    if (mirrored) {
        const int middle = height() / 2;
        // The value 8 pixels from the middle: 4.8 dB above -60 in the example, thus -55.2. The
        // lower half gets the two values swapped, so that the top value stands at both outer
        // edges.
        const double first = low + kMiddleGap * pixels.inverseScale;
        labels.drawVerticalAxis(painter, 0, width(), 0, middle - kMiddleGap, first, amplitudes.top, true, true);
        labels.drawVerticalAxis(painter, 0, width(), middle + kMiddleGap, height(), amplitudes.top, first, true, false);
    } else {
        labels.drawVerticalAxis(painter, 0, width(), 0, height(), low, amplitudes.top, true, true);
    }
}

// Range

void AmplitudeScaleWindow::zoomRange(int delta, int)
{
    Options::SorvaneGraphOptions &options = *session()->getOptions();
    if (const AmplitudeAxis shown = axis(); shown.decibels) {
        // No more than the axis can show, or the way back would begin with turns that do nothing.
        const double largest = std::clamp(shown.top - options.dbFloor, kSmallestRangeDb, kLargestRangeDb);
        // Starts from the range shown, not from the stored one. With the top at 0 and the floor at
        // -90, 80 dB times 1.25 ends at 90.
        options.dbRange = std::clamp((shown.top - shown.bottom) * rangeFactor(delta), kSmallestRangeDb, largest);
    } else {
        options.maxAmplitude = std::clamp(options.maxAmplitude * rangeFactor(delta), kSmallestAmplitude, 1.0);
    }
    options.notifyAmplitudeChanged();
}

// Reference lines

int AmplitudeScaleWindow::rulerAt(const QPoint &point) const
{
    int nearest = -1;
    // A line has to be strictly nearer than this. Of two equally near lines the first wins, and -1
    // means none.
    int distance = RangedViewBase::grabDistance();
    const std::vector<Line> &lines = rulers()->lines();
    for (std::size_t i = 0; i < lines.size(); ++i) {
        const int toLine = std::abs(pixelOf(static_cast<double>(lines[i].frequency)) - point.y());
        if (toLine < distance) {
            distance = toLine;
            nearest = static_cast<int>(i);
        }
    }
    return nearest;
}

void AmplitudeScaleWindow::moveRuler(int index, const QPoint &point)
{
    // The lower bound of the axis lies at y = height, so that row is allowed.
    const QPoint inside(point.x(), std::clamp(point.y(), 0, height()));
    rulers()->setRulerAt(index, 0, inside.y(), static_cast<float>(valueAt(inside)));
    update();
}
