#include "document/ChildViews.h"

#include "framework/ViewId.h"
#include "frequency/FrequencyViewSpectrogram.h"
#include "frequency/FrequencyViewSpectrum.h"
#include "frequency/SpectrumReadout.h"
#include "hostwindow/FillerPanel.h"
#include "music/AmbitusView.h"
#include "music/KeyboardView.h"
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

#include <functional>
#include <map>

namespace
{
constexpr int kKeyboardWidth = 70; ///< pixels at 96 dpi

using Maker = std::function<OpenGLChildWindow *(FileSession *, MultiOpenGLWindow *, int viewId)>;

template <typename View, int... Arguments>
OpenGLChildWindow *make(FileSession *session, MultiOpenGLWindow *page, int viewId)
{
    return new View(session, page, viewId, Arguments...);
}

template <typename View>
OpenGLChildWindow *makeWithoutSession(FileSession *, MultiOpenGLWindow *page, int viewId)
{
    return new View(page, viewId);
}

/// Every kind of view by its ViewId. One without a row is never laid out.
const std::map<int, Maker> &makers()
{
    static const std::map<int, Maker> table = {
        {ViewId::Filler, makeWithoutSession<FillerPanel>},
        {ViewId::Keyboard, make<KeyboardView, 0>},
        {ViewId::Keyboard + ViewId::SecondAxis, make<KeyboardView, 1>},
        {ViewId::Ambitus, make<AmbitusView, 0>},
        {ViewId::Ambitus + ViewId::SecondAxis, make<AmbitusView, 1>},
        {ViewId::SpectrogramTimeScale, make<FreqViewTimeScale>},
        {ViewId::TimeRuler, make<TimeRulerView>},
        {ViewId::WaveTimeScale, make<WaveViewTimeScale>},
        {ViewId::IntensityScale, make<IntensityScaleWindow>},
        {ViewId::FrequencyScale, make<FrequencyScaleWindow, 0>},
        {ViewId::FrequencyScale + ViewId::SecondAxis, make<FrequencyScaleWindow, 1>},
        {ViewId::Waveform, make<WaveView>},
        {ViewId::TimeRulerTimeScale, make<TimeRulerTimeScale>},
        {ViewId::AmplitudeScale, make<AmplitudeScaleWindow>},
        {ViewId::Spectrogram, make<FrequencyViewSpectrogram>},
        {ViewId::Spectrum, make<FrequencyViewSpectrum>},
        {ViewId::SpectrumReadout, makeWithoutSession<SpectrumReadout>},
    };
    return table;
}
} // namespace

namespace ChildViews
{

OpenGLChildWindow *create(int viewId, FileSession *session, MultiOpenGLWindow *page)
{
    const auto found = makers().find(viewId);
    return found == makers().end() ? nullptr : found->second(session, page, viewId);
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
    extents.amplitudeScaleWidth = AmplitudeScaleWindowSizeCalculator(layout).width(layout);
    extents.timeScaleWidth = time.width(layout);
    extents.timeScaleHeight = time.height();
    return extents;
}

} // namespace ChildViews
