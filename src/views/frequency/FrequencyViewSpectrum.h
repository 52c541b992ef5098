#pragma once

#include "frequency/FrequencyView.h"
#include "interfaces/TimeRulerListeners.h"

#include <QStringList>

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

    /// The pitch and what lies under the mouse, each as a line of text, as the options want it.
    QStringList readout() const;

protected:
    void addTexts() override;

private:
    QString describe(double hz) const;
};
