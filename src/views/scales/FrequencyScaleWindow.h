#pragma once

#include "core/AppEngineListener.h"
#include "framework/StatusbarSource.h"
#include "scales/ValueScaleWindow.h"

#include <optional>

class LinLogConverter;

/// The frequencies along an axis of the frequency views, with the reference lines that cross them.
class FrequencyScaleWindow final : public ValueScaleWindow, public AppEngineListener, public StatusbarSource
{
    Q_OBJECT

public:
    /// Axis 0 is that of the spectrogram, 1 that of the spectrum.
    FrequencyScaleWindow(FileSession *session, MultiOpenGLWindow *page, int id, int axis);

    bool isVertical() const override;
    int rulerAxisIndex() const override { return m_axis; }
    /// In Hz.
    double valueAt(const QPoint &point) const override;

    bool canMoveRange() const override { return true; }
    void moveRange(int pixels) override;
    void zoomRange(int delta, int pixel) override;
    RulerData *rulers() const override;
    int rulerAt(const QPoint &point) const override;
    void moveRuler(int index, const QPoint &point) override;
    void hover(const QPoint &point) override;
    void endHover() override;

    CursorInfo &getCursorInfo(int argument) override;
    void fillStatusTexts(CursorInfo &info) override;

    void onRulersChanged() override { update(); }

protected:
    void aboutToDraw() override;
    void drawAxis(QPainter &painter) override;

private:
    const LinLogConverter &scale() const;

    int m_axis;
    std::optional<QPoint> m_hovered;
};
