#pragma once

#include "interfaces/DeviceContext.h"
#include "notes/LinLogConverter.h"

#include <vector>

/// The scale is a base of the context, as it must exist before it.
struct TestScale {
    explicit TestScale(bool vertical, int steps)
    {
        scale.inverted = vertical;
        scale.setSteps(steps);
        scale.setRange(50, 6000, false);
    }
    LinLogConverter scale;
};

/// A frequency view of 1000 x 600 pixels that remembers what was drawn. Letters are 7 x 14 pixels.
struct RecordingContext : TestScale, DeviceContext {
    explicit RecordingContext(bool vertical = true)
        : TestScale(vertical, vertical ? 600 : 1000)
        , DeviceContext(&scale)
    {
        width = 1000;
        height = 600;
        flipTime = !vertical;
    }

    struct Label {
        QRect box;
        QString text;
        bool frame;
    };
    struct Segment {
        float from, to;
        float frequency;
    };

    void drawTimeLine(int, quint32, float timeFraction) override { timeLines.push_back(timeFraction); }
    int addTimeSegment(int, quint32, float timeFraction, float span, float frequency) override
    {
        segments.push_back({timeFraction, timeFraction + span, frequency});
        return frequencyToPixel(frequency);
    }
    void clearSegments() override { segments.clear(); }
    QRect handleRect(int offset, int, quint32, quint32, float timeFraction, float frequency) const override
    {
        QPoint centre = valueToPixel(timeFraction, frequency);
        (frequencyAxisVertical ? centre.ry() : centre.rx()) += frequencyAxisVertical ? -offset : offset;
        return {centre - QPoint(8, 8), centre + QPoint(8, 8)};
    }
    QRect edgeHandleRect(int offset, int state, quint32 fill, quint32 frame, bool, float timeFraction,
                         float frequency) const override
    {
        return handleRect(offset, state, fill, frame, timeFraction, frequency);
    }
    QSize textSize(const QString &text, bool) const override { return {7 * text.size(), 14}; }
    void resetLabelFlow() override { labels.clear(); }
    int placeLabel(const QRect &box, QPoint *, const QString &text, quint32, bool frame, bool, bool) override
    {
        labels.push_back({box, text, frame});
        return 0;
    }

    std::vector<Label> labels;
    std::vector<Segment> segments;
    std::vector<float> timeLines;
};
