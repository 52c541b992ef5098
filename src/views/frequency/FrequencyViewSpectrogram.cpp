/*
 * Ties the spectrogram view to its session's TimeRulerEventManager for as long as it lives, and
 * turns the notices from there into repaints of the parts that changed.
 */
#include "frequency/FrequencyViewSpectrogram.h"

#include "notes/LinLogConverter.h"
#include "session/FileSession.h"
#include "timeruler/TimeRulerEventManager.h"

FrequencyViewSpectrogram::FrequencyViewSpectrogram(FileSession *session, MultiOpenGLWindow *page, int id)
    : FrequencyView(session, page, id, false)
{
    TimeRulerEventManager &coordinator = *session->getTimeRulerEventManager();
    coordinator.addRepaintListener(this);
    coordinator.addSpectrogramListener(this);
    coordinator.spectrogramViewAttached = true;
}

FrequencyViewSpectrogram::~FrequencyViewSpectrogram()
{
    TimeRulerEventManager &coordinator = *session()->getTimeRulerEventManager();
    // Undoes the constructor's steps in reverse order, while the base class can still give the
    // session.
    coordinator.spectrogramViewAttached = false;
    coordinator.removeSpectrogramListener(this);
    coordinator.removeRepaintListener(this);
}

bool FrequencyViewSpectrogram::isTimeAxisHorizontal() const
{
    return frequencyScale().inverted;
}

void FrequencyViewSpectrogram::onSpectrogramColumnsUpdated(const FrameRange &columns)
{
    // Range listeners are told first and in any case, even if this view finds nothing to repaint.
    session()->getTimeRulerEventManager()->notifyRangeListeners(columns);
    // An earlier frame may have drawn the columns already.
    updateChangedParts();
}
