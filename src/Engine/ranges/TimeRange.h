#pragma once

#include <QMetaType>

/// A stretch of time in seconds, the counterpart of FrameRange.
struct TimeRange {
    double start = 0.0;
    double end = 0.0;

    double duration() const { return end - start; }
};

Q_DECLARE_METATYPE(TimeRange)
