#pragma once

#include "options/OptionListeners.h"
#include "scales/ValueScaleWindow.h"

/// The levels along the spectrum's other axis, which are those of the spectrogram's colours.
class IntensityScaleWindow final : public ValueScaleWindow, public Options::OutputZoomListener
{
    Q_OBJECT

public:
    IntensityScaleWindow(FileSession *session, MultiOpenGLWindow *page, int id);
    ~IntensityScaleWindow() override;

    bool isVertical() const override;
    /// In dB.
    double valueAt(const QPoint &point) const override;

    /// A normalised spectrum always ends at 0 dB.
    bool canMoveRange() const override;
    void moveRange(int pixels) override;
    void zoomRange(int delta, int pixel) override;

    void onOutputZoomChanged() override { update(); }
    void onNormalizedRangeChanged() override { update(); }

protected:
    void drawAxis(QPainter &painter) override;

private:
    struct Levels {
        double top;
        double range;
    };
    Levels levels() const;
    void levelsChanged() const;
};
