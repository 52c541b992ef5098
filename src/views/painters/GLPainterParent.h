#pragma once

#include <QPoint>

class LineSinkPen;
class QImage;

/// What the painter of a frequency view needs of its view.
class GLPainterParent
{
public:
    /// Draws the overtone sliders through the view's DeviceContextQt: labels into the label image, lines into the
    /// context's lineSink; handles only get their places. False when there is nothing to show.
    virtual bool renderSliders() = 0;
    /// Adds the cursor lines of the view to the pen's sink. With spectrum, the pitch in Hz (0: none) and the largest
    /// absolute sample of the spectrum shown.
    virtual void addCursorLines(LineSinkPen &pen, bool spectrum, float pitch, float peak) = 0;
    /// The user's rulers, across the view.
    virtual void drawRulers() {}
    /// With rebuild, draws the handle image anew.
    virtual void prepareHandleImage(bool rebuild) = 0;
    virtual bool showsSliderHandles() const = 0;
    /// Added to where the colours of curves and areas begin, in device pixels.
    virtual QPoint gradientOffset() const { return {}; }
    /// More columns wait: the view asks for another frame.
    virtual void requestFrame() = 0;

    /// 32-bit pixels at the screen's device pixel ratio.
    virtual const QImage &labelImage() const = 0;
    /// For marks of d pixels (SliderMetrics::handleMarkSize) an image of 5 d + 1 by 4 d pixels, at the screen's device
    /// pixel ratio. Column 0 holds the dashes of a slider's time edges, from top to bottom. Icons of d by d pixels lie
    /// from x = 1 on: a row for each SliderRecord::Handle; in the columns normal, hovered, active, selected,
    /// selected and hovered.
    virtual const QImage &handleImage() const = 0;

protected:
    ~GLPainterParent() = default;
};
