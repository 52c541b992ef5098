/*
 * Couples a slider to one of two decibel values in the options that scale the spectrogram's
 * colours. Moving the handle runs through apply, which writes the option, notifies the listeners
 * and asks for a repaint. Changes from elsewhere arrive in onOutputZoomChanged, which moves the
 * handle without writing anything back. The object is registered as a listener from construction
 * to destruction.
 */
#include "toolbars/DisplayRangeSlider.h"

#include "core/AppEngine.h"
#include "options/SorvaneGraphOptions.h"

#include <QSignalBlocker>

DisplayRangeSlider::DisplayRangeSlider(Kind kind, QWidget *parent)
    : QNSlider(parent)
    , m_kind(kind)
{
    // The range is set before the connections exist: a minimum of 5 moves the value up from 0, and
    // apply would write that 5 into the options.
    if (kind == Brightness)
        setRange(0, 50);
    else
        setRange(5, 200);
    connect(this, &QNSlider::updateLabel, this, &DisplayRangeSlider::showText);
    connect(this, &QSlider::valueChanged, this, &DisplayRangeSlider::apply);
    AppEngine::instance()->getOptions().outputZoomListeners.add(this);
    onOutputZoomChanged();
}

DisplayRangeSlider::~DisplayRangeSlider()
{
    AppEngine::instance()->getOptions().outputZoomListeners.remove(this);
}

void DisplayRangeSlider::onOutputZoomChanged()
{
    // Values between two steps stay as they are.
    const QSignalBlocker blocker(this);
    const Options::AnalyzerData &shown = AppEngine::instance()->getOptions().analyzerData;
    // The top is stored as zero or negative decibels and the slider counts upwards: a top of -20
    // stands at 20.
    setValue(static_cast<int>(m_kind == Brightness ? -shown.colorMapTop : shown.colorMapRange));
    // Blocked signals include updateLabel, so the text needs a direct call.
    showText();
}

void DisplayRangeSlider::apply(int value)
{
    AppEngine &engine = *AppEngine::instance();
    Options::SorvaneGraphOptions &options = engine.getOptions();
    if (m_kind == Brightness) {
        options.useCurrentPeakAsColorMapTop = false;
        options.analyzerData.setColorMapTop(-value);
    } else {
        options.analyzerData.setColorMapRange(value);
    }
    options.notifyOutputZoomChanged();
    engine.requestUpdate(AppEngine::RepaintViews);
}

void DisplayRangeSlider::showText()
{
    const QString text = m_kind == Brightness ? tr("Dynamic Range Top (Brightness): %1 dB").arg(-value())
                                              : tr("Displayed Dynamic Range (Contrast): %1 dB").arg(value());
    setToolTip(text);
    setLabelText(text);
}
