#pragma once

#include "interfaces/TimeRulerListeners.h"
#include "waveform/WaveViewBase.h"

/// The waveform of the time range that the frequency views show.
class WaveView final : public WaveViewBase, public WaveViewRangeListener
{
    Q_OBJECT

public:
    WaveView(FileSession *session, MultiOpenGLWindow *page, int id);
    ~WaveView() override;

    const LinearMapping &timeConverter() const override;

    void onWaveViewRangeChanged(const TimeRange &) override { onModelChanged(); }
    void onWaveViewRecompute() override { updateChangedParts(); }
    void onCursorTime(double) override { updateChangedParts(); }

protected:
    void addLines(LineSink &sink) const override;
};
