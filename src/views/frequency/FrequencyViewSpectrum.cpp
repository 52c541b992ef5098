#include "frequency/FrequencyViewSpectrum.h"

#include "framework/CursorTexts.h"
#include "framework/ViewId.h"
#include "frequency/SpectrumReadout.h"
#include "hostwindow/MultiOpenGLWindow.h"
#include "options/SorvaneGraphOptions.h"
#include "session/FileSession.h"
#include "spectrogram/FreqViewModelSpectrum.h"
#include "texts/StringTable.h"
#include "timeruler/TimeRulerEventManager.h"

FrequencyViewSpectrum::FrequencyViewSpectrum(FileSession *session, MultiOpenGLWindow *page, int id)
    : FrequencyView(session, page, id, true)
{
    TimeRulerEventManager &coordinator = *session->getTimeRulerEventManager();
    coordinator.addSpectrumListener(this);
    coordinator.spectrumViewAttached = true;
}

FrequencyViewSpectrum::~FrequencyViewSpectrum()
{
    TimeRulerEventManager &coordinator = *session()->getTimeRulerEventManager();
    coordinator.spectrumViewAttached = false;
    coordinator.removeSpectrumListener(this);
}

/// What the options let the view write of a point.
QString FrequencyViewSpectrum::describe(double hz) const
{
    const Options::AnalyzerDisplayType &display = session()->getOptions()->analyzerDisplayType;
    QStringList parts;
    if (display.trackPitchOn2ndSpectrum)
        parts << CursorTexts::note(hz);
    if (display.showFreqOn2ndSpectrum)
        parts << CursorTexts::frequency(hz);
    if (display.showIntensityOn2ndSpectrum) {
        if (const std::optional<double> level = spectrumLevel(hz))
            parts << CursorTexts::level(*level);
    }
    return parts.join(SpectrumReadout::kPartSeparator);
}

QStringList FrequencyViewSpectrum::readout() const
{
    const Options::AnalyzerDisplayType &display = session()->getOptions()->analyzerDisplayType;
    const StringTable *texts = StringTable::instance();
    QStringList lines;
    const auto addLine = [&](StringTable::StringID caption, double hz) {
        const QString text = describe(hz);
        if (texts && !text.isEmpty())
            lines << texts->getString(caption) + ' ' + text;
    };
    const double pitch = session()->getFreqViewModelSpectrum()->currentResult().pitch;
    if (display.writePitchInfo && pitch > 0)
        addLine(StringTable::ReadoutPitch, pitch);
    const std::optional<double> hovered = hoverPixel() ? frequencyAt(*hoverPixel()) : std::nullopt;
    if (display.writeCursorInfo && hovered)
        addLine(StringTable::ReadoutCursor, *hovered);
    return lines;
}

void FrequencyViewSpectrum::addTexts()
{
    const auto *panel = qobject_cast<SpectrumReadout *>(page()->findChildWindow(ViewId::SpectrumReadout));
    if (panel && panel->hasRoom())
        return;
    // High frequencies are weak: whichever way the spectrum lies, its curve hardly ever reaches this corner.
    SpectrumReadout::write(*this, readout(), width() / 2, Qt::TopRightCorner);
}
