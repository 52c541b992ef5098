#pragma once

#include <QPoint>
#include <QRect>
#include <QSize>
#include <QString>

class FilterDrawContext;
class LinLogConverter;
class QPainter;

/// Turns pairs of time fraction (0 to 1 over the view) and frequency into pixels and back, and draws
/// the overtone sliders. Every drawing operation of this base is neutral: it measures, but paints nothing.
/// Colours are packed 0x00BBGGRR. GUI thread only.
class DeviceContext
{
public:
    /// The converter is not owned; its present scale is read at every conversion.
    explicit DeviceContext(const LinLogConverter *converter);
    virtual ~DeviceContext() = default;

    QPoint valueToPixel(float timeFraction, float frequency) const;
    struct Value {
        float timeFraction;
        float frequency;
    };
    Value pixelToValue(const QPoint &pixel) const;

    /// A line over the whole view at a time.
    virtual void drawTimeLine(int /*style*/, quint32 /*colour*/, float /*timeFraction*/) {}
    /// A line along the time axis; answers the frequency coordinate.
    virtual int addTimeSegment(int, quint32, float, float, float frequency) { return frequencyToPixel(frequency); }
    int frequencyToPixel(float frequency) const;
    virtual void clearSegments() {}
    virtual void drawFrame(QPainter *, const QRect &) {}
    /// Square around a point, moved by `offset` pixels toward higher frequency.
    virtual QRect handleRect(int offset, int state, quint32 fill, quint32 frame, float timeFraction,
                             float frequency) const;
    virtual QRect edgeHandleRect(int offset, int state, quint32 fill, quint32 frame, bool flip, float timeFraction,
                                 float frequency) const;
    virtual QSize textSize(const QString &, bool) const { return {-1, -1}; }
    virtual void resetLabelFlow() {}
    /// Lays out a label in the flow of the label image and paints it; `placed` takes its position there.
    /// Answers the label's coordinate along the flow.
    virtual int placeLabel(const QRect &, QPoint *, const QString &, quint32, bool, bool, bool) { return 0; }
    virtual void clipColumns(int /*from*/, int /*to*/) {}
    virtual void clearClip() {}

    const LinLogConverter *converter;
    int width = 0;
    int height = 0;
    /// Frequencies run upward (true) or to the right.
    bool frequencyAxisVertical;
    /// With a horizontal frequency axis: time 0 lies at the bottom edge.
    bool flipTime = false;
    /// With a horizontal frequency axis labels run downward, unless there is too little room for that.
    bool labelsUpright = false;
    /// Which of the window's two frequency views this context serves.
    int viewIndex = 0;
    /// Set only while frequency filters are drawn.
    FilterDrawContext *filterDrawContext = nullptr;
};
