#include "frequency/FrequencyViewSpectrum.h"

#include "analysis/FreqViewModelSpectrum.h"
#include "framework/CursorTexts.h"
#include "framework/MultiOpenGLMdiParentWindow.h"
#include "options/SorvaneGraphOptions.h"
#include "session/FileSession.h"
#include "session/TimeRulerEventManager.h"
#include "texts/StringTable.h"

#include <QStringList>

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

void FrequencyViewSpectrum::onSpectrumUpdated()
{
    emit updatedSpectrum();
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
    if (const std::optional<double> level = spectrumLevel(hz); level && display.showIntensityOn2ndSpectrum)
        parts << CursorTexts::level(*level);
    return parts.join("  ");
}

void FrequencyViewSpectrum::addTexts()
{
    constexpr int kTextLayer = 0;
    constexpr int kMargin = 6;
    const Options::AnalyzerDisplayType &display = session()->getOptions()->analyzerDisplayType;
    const StringTable *texts = StringTable::instance();
    if (!host() || !texts)
        return;
    const int lineSpacing = host()->textLineSpacing(kTextLayer);
    int y = lineSpacing;
    const auto addLine = [&](StringTable::StringID caption, double hz) {
        const QString text = describe(hz);
        if (text.isEmpty())
            return;
        addText(kTextLayer, {kMargin, y}, texts->getString(caption) + ' ' + text, false);
        y += lineSpacing;
    };
    const double pitch = session()->getFreqViewModelSpectrum()->currentResult().pitch;
    if (display.writePitchInfo && pitch > 0)
        addLine(StringTable::ReadoutPitch, pitch);
    if (display.writeCursorInfo && hoverPixel())
        addLine(StringTable::ReadoutCursor, *frequencyAt(*hoverPixel()));
}
