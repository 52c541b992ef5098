#pragma once

#include <QString>

#include <functional>
#include <vector>

/// Where an axis has ticks and what stands beside them. A plain value.
struct AxisTicks {
    struct Label {
        double value;
        QString text;
    };
    enum class Format { Number, MinutesSeconds, HoursMinutesSeconds };

    struct Request {
        double from = 0; ///< either may be the larger
        double to = 1;
        bool logarithmic = false;
        Format format = Format::Number;
        /// Pixels between two values.
        std::function<double(double, double)> distance;
        /// Length of a text along the axis, in pixels.
        std::function<double(const QString &)> extent;
    };

    static AxisTicks compute(const Request &request);
    static QString textOf(Format format, double value, int decimals);

    std::vector<Label> labels; ///< at the long ticks, ascending
    std::vector<double> shortTicks;
};
