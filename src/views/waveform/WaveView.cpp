#include "waveform/WaveView.h"

#include "colours/ColorTable.h"
#include "commands/ContextMenus.h"
#include "framework/RangedViewStates.h"
#include "session/FileSession.h"
#include "sliders/SliderData.h"
#include "timeruler/TimeRulerEventManager.h"
#include "timeruler/WaveViewModelInput.h"

WaveView::WaveView(FileSession *session, MultiOpenGLWindow *page, int id)
    : WaveViewBase(session, page, id, session->getWaveViewModelOutput(), ContextMenus::Waveform,
                   {ColorTable::WaveformBackground, ColorTable::WaveViewMinMax, ColorTable::WaveViewRMS})
{
    controller().addState<RangedViewStates::Wait>(RangedViewStates::WaitId, this);
    controller().switchState(RangedViewStates::WaitId);
    session->getTimeRulerEventManager()->addWaveViewRangeListener(this);
}

WaveView::~WaveView()
{
    session()->getTimeRulerEventManager()->removeWaveViewRangeListener(this);
}

const LinearMapping &WaveView::timeConverter() const
{
    return session()->getWaveViewRange()->mapping;
}

void WaveView::addLines(LineSink &sink) const
{
    RulerData &rulers = session()->getSliderData()->amplitudeRulers;
    const AmplitudeAxis &axis = amplitudeAxis();
    rulers.setValuesInDb(axis.decibels);
    for (const Line &ruler : rulers.lines()) {
        const double height = axis.heightOfValue(static_cast<double>(ruler.frequency));
        addLevelLine(sink, height, ColorTable::RulerLine);
        if (axis.symmetric)
            addLevelLine(sink, 1 - height, ColorTable::RulerLine);
    }
    WaveViewBase::addLines(sink);
}
