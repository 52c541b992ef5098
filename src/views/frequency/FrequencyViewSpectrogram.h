#pragma once

#include "frequency/FrequencyView.h"
#include "interfaces/TimeRulerListeners.h"

/// The spectrogram of a session window: time along one axis, frequency along the other.
class FrequencyViewSpectrogram final : public FrequencyView,
                                       public PlaybackCursorListener,
                                       public FreqViewRangeThreadListener
{
    Q_OBJECT

public:
    FrequencyViewSpectrogram(FileSession *session, MultiOpenGLWindow *page, int id);
    /// The session's update threads are stopped by then.
    ~FrequencyViewSpectrogram() override;

    bool isTimeAxisHorizontal() const override;

    void onPlaybackCursorChanged() override { updateChangedParts(); }
    void onSpectrogramColumnsUpdated(const FrameRange &columns) override;
};
