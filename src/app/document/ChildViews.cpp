#include "document/ChildViews.h"

#include "framework/ViewId.h"
#include "frequency/FrequencyViewSpectrogram.h"
#include "frequency/FrequencyViewSpectrum.h"
#include "frequency/SpectrumReadout.h"
#include "hostwindow/FillerPanel.h"
#include "options/SorvaneGraphOptions.h"
#include "ranges/FrameNumberFormatter.h"
#include "scales/AmplitudeScaleWindow.h"
#include "scales/FrequencyScaleWindow.h"
#include "scales/IntensityScaleWindow.h"
#include "scales/ScaleWindowSizeCalculator.h"
#include "scales/TimeScaleWindow.h"
#include "session/FileSession.h"
#include "system/CDPI.h"
#include "waveform/TimeRulerView.h"
#include "waveform/WaveView.h"

namespace
{
constexpr int kKeyboardWidth = 70; ///< pixels at 96 dpi
} // namespace

namespace ChildViews
{

OpenGLChildWindow *create(int viewId, FileSession *session, MultiOpenGLWindow *page)
{
    switch (viewId) {
    case ViewId::Filler:
        return new FillerPanel(page, viewId);
    case ViewId::SpectrogramTimeScale:
        return new FreqViewTimeScale(session, page, viewId);
    case ViewId::TimeRuler:
        return new TimeRulerView(session, page, viewId);
    case ViewId::WaveTimeScale:
        return new WaveViewTimeScale(session, page, viewId);
    case ViewId::IntensityScale:
        return new IntensityScaleWindow(session, page, viewId);
    case ViewId::FrequencyScale:
        return new FrequencyScaleWindow(session, page, viewId, 0);
    case ViewId::FrequencyScale + ViewId::SecondAxis:
        return new FrequencyScaleWindow(session, page, viewId, 1);
    case ViewId::Waveform:
        return new WaveView(session, page, viewId);
    case ViewId::TimeRulerTimeScale:
        return new TimeRulerTimeScale(session, page, viewId);
    case ViewId::AmplitudeScale:
        return new AmplitudeScaleWindow(session, page, viewId);
    case ViewId::Spectrogram:
        return new FrequencyViewSpectrogram(session, page, viewId);
    case ViewId::Spectrum:
        return new FrequencyViewSpectrum(session, page, viewId);
    case ViewId::SpectrumReadout:
        return new SpectrumReadout(page, viewId);
    default:
        return nullptr;
    }
}

PaneLayoutCalculator::Extents extents(const FileSession &session)
{
    const Options::WindowLayout &layout = session.getOptions()->windowLayout;
    const ScaleWindowSizeCalculator frequency(AxisPainter::Frequency);
    const ScaleWindowSizeCalculator intensity(AxisPainter::Intensity);
    // The first three types are the units of the formatter.
    const ScaleWindowSizeCalculator time(session.getFrameNumberFormatter()->unit());

    PaneLayoutCalculator::Extents extents;
    extents.staff = CDPI::getInstance().scaledX(layout.maxStaffWidth);
    extents.keyboard = CDPI::getInstance().scaledX(kKeyboardWidth);
    extents.frequencyScaleWidth = frequency.width(layout);
    extents.frequencyScaleHeight = frequency.height();
    extents.intensityScaleWidth = intensity.width(layout);
    extents.intensityScaleHeight = intensity.height();
    extents.amplitudeScaleWidth = AmplitudeScaleWindowSizeCalculator().width(layout);
    extents.timeScaleWidth = time.width(layout);
    extents.timeScaleHeight = time.height();
    return extents;
}

void removeUnavailable(Options::WindowVisibility &visibility)
{
    using Options::WindowVisibility;
    visibility.set(WindowVisibility::Piano | WindowVisibility::SecondPiano | WindowVisibility::AmbitusView |
                       WindowVisibility::SecondAmbitusView,
                   false);
}

} // namespace ChildViews
