/*
 * Registers the spectrum view for updates and puts into words what it shows at the detected pitch
 * and under the mouse. readout() builds up to two lines from the parts that describe() yields
 * under the present options. The same lines serve two places: a readout panel with room fetches
 * them itself, and otherwise addTexts() writes them over the spectrum.
 */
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

#include <utility>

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
std::vector<ReadoutLine::Part> FrequencyViewSpectrum::describe(double hz) const
{
    // At A4 = 440 Hz this lies about 30 cents above C sharp 5 (554.4 Hz), which gives the long
    // form of a note.
    constexpr double kLongestPitch = 564; ///< an accidental, two digits of cents, a decimal of the frequency
    constexpr double kLongestLevel = -88.8;
    const Options::AnalyzerDisplayType &display = session()->getOptions()->analyzerDisplayType;
    std::vector<ReadoutLine::Part> parts;
    // The order matters: when room is short, SpectrumReadout drops parts from the back, so the
    // note survives longest.
    if (display.trackPitchOn2ndSpectrum)
        parts.push_back({CursorTexts::note(hz), CursorTexts::note(kLongestPitch)});
    if (display.showFreqOn2ndSpectrum)
        parts.push_back({CursorTexts::frequency(hz), CursorTexts::frequency(kLongestPitch)});
    if (display.showIntensityOn2ndSpectrum) {
        // Where the spectrum has no level for the frequency, the part is left out rather than
        // shown empty.
        if (const std::optional<double> level = spectrumLevel(hz))
            parts.push_back({CursorTexts::level(*level), CursorTexts::level(kLongestLevel)});
    }
    return parts;
}

std::vector<ReadoutLine> FrequencyViewSpectrum::readout() const
{
    const Options::AnalyzerDisplayType &display = session()->getOptions()->analyzerDisplayType;
    const StringTable *texts = StringTable::instance();
    std::vector<ReadoutLine> lines;
    const auto addLine = [&](const QString &caption, double hz) {
        std::vector<ReadoutLine::Part> parts = describe(hz);
        // Each line handed out has at least one part. SpectrumReadout relies on it and takes the
        // first without asking.
        if (!parts.empty())
            lines.push_back({caption, std::move(parts)});
    };
    if (!texts)
        return lines;
    // A level alone is no pitch.
    const bool saysPitch = display.trackPitchOn2ndSpectrum || display.showFreqOn2ndSpectrum;
    const double pitch = session()->getFreqViewModelSpectrum()->currentResult().pitch;
    // A pitch of 0 or less counts as none found and gives no line.
    if (display.writePitchInfo && pitch > 0)
        addLine(saysPitch ? texts->getString(StringTable::ReadoutPitch) : tr("Fundamental:"), pitch);
    // Empty without a mouse position, and also where frequencyAt() has no frequency for the pixel.
    const std::optional<double> hovered = hoverPixel() ? frequencyAt(*hoverPixel()) : std::nullopt;
    if (display.writeCursorInfo && hovered)
        addLine(texts->getString(StringTable::ReadoutCursor), *hovered);
    return lines;
}

void FrequencyViewSpectrum::addTexts()
{
    // The cast gives null both for a missing window and for one of another class; either way the
    // spectrum writes for itself, in at most half its width.
    const auto *panel = qobject_cast<SpectrumReadout *>(page()->findChildWindow(ViewId::SpectrumReadout));
    if (panel && panel->hasRoom())
        return;
    // High frequencies are weak: whichever way the spectrum lies, its curve hardly ever reaches this corner.
    SpectrumReadout::write(*this, readout(), width() / 2, Qt::TopRightCorner);
}
