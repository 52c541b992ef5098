#pragma once

#include "frequency/FrequencyView.h"
#include "frequency/ReadoutLine.h"
#include "interfaces/TimeRulerListeners.h"

#include <vector>

/// The spectrum at the position of a session window: level along one axis, frequency along the other.
class FrequencyViewSpectrum final : public FrequencyView, public SpectrumUpdateListener
{
    Q_OBJECT

public:
    FrequencyViewSpectrum(FileSession *session, MultiOpenGLWindow *page, int id);
    /// The session's update threads are stopped by then.
    ~FrequencyViewSpectrum() override;

    bool hasTimeAxis() const override { return false; }

    void onSpectrumUpdated() override { update(); }

    /// The pitch and what lies under the mouse, each as a line, as the options want it.
    std::vector<ReadoutLine> readout() const;

protected:
    void addTexts() override;

private:
    std::vector<ReadoutLine::Part> describe(double hz) const;
};
