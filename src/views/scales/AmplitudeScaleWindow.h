/*
 * Declares the window that shows the waveform's amplitude axis, zooms its range and lets reference
 * lines be found and moved. Changes of the options or the lines arrive as listener calls that only
 * ask for a repaint.
 */
#pragma once

#include "core/AppEngineListener.h"
#include "options/OptionListeners.h"
#include "scales/ValueScaleWindow.h"

struct AmplitudeAxis;

/// The amplitudes beside the waveform.
class AmplitudeScaleWindow final : public ValueScaleWindow,
                                   public Options::AmplitudeChangeListener,
                                   public AppEngineListener
{
    Q_OBJECT

public:
    AmplitudeScaleWindow(FileSession *session, MultiOpenGLWindow *page, int id);
    ~AmplitudeScaleWindow() override;

    bool isVertical() const override { return true; }
    /// An amplitude or dB, as the scale tells it.
    double valueAt(const QPoint &point) const override;
    // The pixel is ignored: the zoom changes the range as a whole and not around the mouse.
    void zoomRange(int delta, int pixel) override;
    RulerData *rulers() const override;
    int rulerAt(const QPoint &point) const override;
    void moveRuler(int index, const QPoint &point) override;

    void onAmplitudeChanged() override { update(); }
    void onRulersChanged() override { update(); }

protected:
    void drawAxis(QPainter &painter) override;

private:
    int pixelOf(double value) const;
    AmplitudeAxis axis() const;
};
