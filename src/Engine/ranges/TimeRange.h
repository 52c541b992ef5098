#pragma once

#include <QMetaType>

/// A stretch of time in seconds, the counterpart of FrameRange.
struct TimeRange {
    double start = 0.0;
    double end = 0.0;

    double duration() const { return end - start; }

    friend bool operator==(const TimeRange &a, const TimeRange &b) { return a.start == b.start && a.end == b.end; }
    friend bool operator!=(const TimeRange &a, const TimeRange &b) { return !(a == b); }
};

Q_DECLARE_METATYPE(TimeRange)
