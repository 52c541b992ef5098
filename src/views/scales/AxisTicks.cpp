/*
 * Picks the values on an axis that get labelled ticks and those that get short ones, so that
 * neighbouring texts keep clear of each other. compute hands the request to a Builder, which sorts
 * the range, turns away unusable ones and then takes an even or a logarithmic path. Both paths
 * turn candidate values into texts, measure them through the request's callbacks and fall back to
 * coarser candidates until they fit.
 */
#include "scales/AxisTicks.h"

#include "foundation/NumberText.h"

#include <algorithm>
#include <array>
#include <cmath>

namespace
{
/// Distance of two labels, in extents of the longer one.
constexpr double kLabelDistance = 1.5;
/// Pixels between short ticks.
constexpr double kShortTickDistance = 4;
constexpr int kMostLabels = 1000;
constexpr int kMostDecimals = 9;
/// For values that are multiples of a step but for rounding.
constexpr double kTolerance = 1e-9;

/// A distance of labels and how many parts short ticks make of it.
struct Step {
    double size;
    int parts;
};

// Ascending, since decimalStep takes the first that is large enough. The parts put short ticks on
// round values too: 2 / 4 is 0.5 and 5 / 5 is 1.
constexpr std::array<Step, 3> kDecimalSteps{{{1, 5}, {2, 4}, {5, 5}}};
/// In seconds. Below and above them the steps are decimal, of seconds and of hours.
constexpr std::array<Step, 12> kTimeSteps{
    {{1, 5}, {2, 4}, {5, 5}, {10, 5}, {15, 3}, {30, 3}, {60, 4}, {120, 4}, {300, 5}, {600, 5}, {900, 3}, {1800, 3}}};
constexpr double kHour = 3600;

/// The smallest decimal step from a size on.
Step decimalStep(double atLeast)
{
    // For 0.03 the magnitude is 0.01, and of 0.01, 0.02 and 0.05 only the last reaches it. The
    // size has to be above 0 for the logarithm.
    const double magnitude = std::pow(10.0, std::floor(std::log10(atLeast)));
    for (const Step &step : kDecimalSteps) {
        if (step.size * magnitude >= atLeast * (1 - kTolerance))
            return {step.size * magnitude, step.parts};
    }
    return {10 * magnitude, kDecimalSteps[0].parts};
}

Step stepFrom(double atLeast, AxisTicks::Format format)
{
    if (format == AxisTicks::Format::Number || atLeast <= kTimeSteps.front().size / 2)
        return decimalStep(atLeast);
    const auto *const found = std::find_if(kTimeSteps.begin(), kTimeSteps.end(), [atLeast](const Step &step) {
        return step.size >= atLeast * (1 - kTolerance);
    });
    if (found != kTimeSteps.end())
        return *found;
    // 4000 seconds are 1.11 hours, which become 2 hours in 4 parts, so short ticks stand half an
    // hour apart.
    const Step hours = decimalStep(std::max(atLeast / kHour, 1.0));
    return {hours.size * kHour, hours.parts};
}

int decimalsOf(double step)
{
    // One digit is enough, since steps below 1 are 1, 2 or 5 times a power of ten: 0.05 gives 2
    // decimals, 20 gives none. The tolerance keeps 0.1 at 1 decimal should its logarithm come out
    // just below -1.
    return std::clamp(static_cast<int>(-std::floor(std::log10(step) + kTolerance)), 0, kMostDecimals);
}

std::vector<double> multiples(double step, double low, double high)
{
    std::vector<double> values;
    // These count steps. Without the tolerance 0.3 / 0.1, which comes out just below 3, would lose
    // the tick at the upper end.
    const double first = std::ceil(low / step - kTolerance);
    const double last = std::floor(high / step + kTolerance);
    // Multiplying i keeps rounding errors from adding up. The cap of 3000 values ends the loop
    // even where i is too large for ++i to change it.
    for (double i = first; i <= last && values.size() < kMostLabels * kDecimalSteps.size(); ++i)
        values.push_back(i == 0 ? 0.0 : i * step);
    return values;
}

/// 1, 2 and 5 times the powers of ten, from the last one below a range to the first one above it.
std::vector<double> decadeValues(double low, double high)
{
    std::vector<double> values;
    const auto last = static_cast<int>(std::floor(std::log10(high))) + 1;
    for (auto exponent = static_cast<int>(std::floor(std::log10(low))); exponent <= last; ++exponent) {
        for (const Step &step : kDecimalSteps)
            values.push_back(step.size * std::pow(10.0, exponent));
    }
    // A range from 30 to 700 starts as 10 to 5000 and is cut to 20, 50, 100, 200, 500 and 1000.
    // The extra decade above makes sure that this search finds a value.
    const auto above = std::lower_bound(values.begin(), values.end(), high);
    values.erase(above + 1, values.end());
    values.erase(values.begin(), std::upper_bound(values.begin(), values.end(), low) - 1);
    return values;
}

bool isPowerOfTen(double value)
{
    const double exponent = std::log10(value);
    return std::abs(exponent - std::round(exponent)) < kTolerance;
}

class Builder
{
public:
    explicit Builder(const AxisTicks::Request &request)
        : m_request(request)
        , m_low(std::min(request.from, request.to))
        , m_high(std::max(request.from, request.to))
        , m_length(request.distance(m_low, m_high))
    {
    }

    AxisTicks build() const
    {
        if (!std::isfinite(m_low) || !std::isfinite(m_high) || m_low >= m_high || !std::isfinite(m_length) ||
            m_length < 1)
            return {};
        // A logarithm needs values above 0, so a range that reaches 0 or less gets even ticks
        // instead.
        return m_request.logarithmic && m_low > 0 ? decadeTicks() : evenTicks(m_low, m_high);
    }

private:
    AxisTicks evenTicks(double low, double high) const
    {
        // No more labels fit than the smallest ones.
        const double room = m_request.distance(low, high) / std::max(m_request.extent(QStringLiteral("0")), 1.0);
        Step step = stepFrom((high - low) / std::clamp<double>(room, 1, kMostLabels), m_request.format);
        std::vector<AxisTicks::Label> labels = labelled(multiples(step.size, low, high), step.size);
        // The factor 1.01 exceeds the tolerance, so each round moves on to a larger step. With
        // digits of 8 pixels, 0 to 100 on 600 pixels starts at a step of 2. That fails, and so
        // does 5, which leaves 30 pixels where "100" needs 36, so 10 is kept.
        while (labels.size() > 1 && !haveRoom(labels)) {
            step = stepFrom(step.size * 1.01, m_request.format);
            labels = labelled(multiples(step.size, low, high), step.size);
        }
        return {std::move(labels), spaced(multiples(step.size / step.parts, low, high))};
    }

    AxisTicks decadeTicks() const
    {
        const std::vector<double> borders = decadeValues(m_low, m_high);
        AxisTicks ticks;
        ticks.labels = labelled(visible(borders));
        // Where 1, 2 and 5 are too close, the powers of ten are tried alone, and failing that the
        // axis stays without labels. Short ticks are judged separately and may still appear.
        if (!haveRoom(ticks.labels)) {
            std::vector<double> powers = visible(borders);
            powers.erase(
                std::remove_if(powers.begin(), powers.end(), [](double value) { return !isPowerOfTen(value); }),
                powers.end());
            ticks.labels = labelled(powers);
            if (!haveRoom(ticks.labels))
                ticks.labels.clear();
            ticks.shortTicks = spaced(visible(borders));
            return ticks;
        }
        // Between these there may be room for more.
        for (std::size_t i = 1; i < borders.size(); ++i)
            divide(borders[i - 1], borders[i], ticks);
        // divide appends its labels behind those of the borders, while the result promises
        // ascending order.
        std::sort(ticks.labels.begin(), ticks.labels.end(),
                  [](const AxisTicks::Label &a, const AxisTicks::Label &b) { return a.value < b.value; });
        return ticks;
    }

    /// Adds even steps between two labels.
    void divide(double from, double to, AxisTicks &ticks) const
    {
        constexpr double kFewestParts = 2.5; // halves only look uneven
        const double low = std::max(from, m_low);
        const double high = std::min(to, m_high);
        if (low >= high)
            return;
        const double room = m_request.distance(low, high) / std::max(m_request.extent(QStringLiteral("0")), 1.0);
        double wanted = (high - low) / std::clamp<double>(room, 1, kMostLabels);
        // For 20 to 50 on 200 pixels, with digits of 8, the search starts at 1.2. Steps of 2 and 5
        // lack room, 10 fits and adds 30 and 40, with short ticks 2 apart.
        while (true) {
            const Step step = decimalStep(wanted);
            wanted = step.size * 1.01;
            const double count = (to - from) / step.size;
            if (count < kFewestParts)
                break;
            // A step has to land on both ends: 5 to 10 in steps of 2 makes 2.5 parts and is passed
            // over.
            if (std::abs(count - std::round(count)) > kTolerance * count)
                continue;
            std::vector<AxisTicks::Label> labels = labelled(multiples(step.size, low, high), step.size);
            if (!haveRoom(labels))
                continue;
            // The ends have their labels already. They took part in the measuring so that the new
            // labels keep their distance from them.
            for (AxisTicks::Label &label : labels) {
                if (label.value > from * (1 + kTolerance) && label.value < to * (1 - kTolerance))
                    ticks.labels.push_back(std::move(label));
            }
            append(ticks.shortTicks, spaced(multiples(step.size / step.parts, low, high)));
            return;
        }
        // No step had room for labels, so short ticks mark the leading digits: 200 to 500 gets 300
        // and 400 besides its ends.
        const double unit = std::pow(10.0, std::floor(std::log10(from) + kTolerance));
        append(ticks.shortTicks, spaced(multiples(unit, low, high)));
    }

    static void append(std::vector<double> &values, const std::vector<double> &more)
    {
        values.insert(values.end(), more.begin(), more.end());
    }

    std::vector<double> visible(std::vector<double> values) const
    {
        values.erase(std::remove_if(values.begin(), values.end(),
                                    [this](double value) {
                                        return value < m_low * (1 - kTolerance) || value > m_high * (1 + kTolerance);
                                    }),
                     values.end());
        return values;
    }

    /// With a step of 0 each value has the decimals that it needs.
    std::vector<AxisTicks::Label> labelled(const std::vector<double> &values, double step = 0) const
    {
        std::vector<AxisTicks::Label> labels;
        labels.reserve(values.size());
        for (const double value : values)
            labels.push_back(
                {value, AxisTicks::textOf(m_request.format, value, decimalsOf(step > 0 ? step : std::abs(value)))});
        return labels;
    }

    bool haveRoom(const std::vector<AxisTicks::Label> &labels) const
    {
        for (std::size_t i = 1; i < labels.size(); ++i) {
            const double extent = std::max(m_request.extent(labels[i - 1].text), m_request.extent(labels[i].text));
            if (m_request.distance(labels[i - 1].value, labels[i].value) < extent * kLabelDistance)
                return false;
        }
        return true;
    }

    /// None when they are too close to be told apart.
    std::vector<double> spaced(std::vector<double> values) const
    {
        // A single pair that is too close drops the whole set, as ticks missing here and there
        // would look like an uneven scale.
        for (std::size_t i = 1; i < values.size(); ++i) {
            if (m_request.distance(values[i - 1], values[i]) < kShortTickDistance)
                return {};
        }
        return values;
    }

    // The constructor computes m_length from the two bounds, so it has to stay declared after
    // them.
    const AxisTicks::Request &m_request;
    double m_low;
    double m_high;
    double m_length;
};
} // namespace

AxisTicks AxisTicks::compute(const Request &request)
{
    return Builder(request).build();
}

QString AxisTicks::textOf(Format format, double value, int decimals)
{
    if (format == Format::Number)
        return numberText(value, decimals);
    // Counted in units of the last decimal, so that no part is rounded up to 60 seconds.
    const double scale = std::pow(10.0, decimals);
    // 59.96 with one decimal is 600 units of 0.1, and perMinute is 600 as well, so the text is
    // 1:00.0 and not 0:60.0.
    const auto units = static_cast<qint64>(std::llround(std::abs(value) * scale));
    const auto perMinute = static_cast<qint64>(60 * scale);
    const qint64 minutes = units / perMinute;
    const QString seconds = numberText(static_cast<double>(units % perMinute) / scale, decimals)
                                .rightJustified(decimals > 0 ? decimals + 3 : 2, QLatin1Char('0'));
    const QString sign = value < 0 && units > 0 ? QStringLiteral("-") : QString();
    // 3725 seconds read 62:05 here, with minutes running on past 59, and 1:02:05 in the other
    // format.
    if (format == Format::MinutesSeconds)
        return QStringLiteral("%1%2:%3").arg(sign).arg(minutes).arg(seconds);
    return QStringLiteral("%1%2:%3:%4")
        .arg(sign)
        .arg(minutes / 60)
        .arg(minutes % 60, 2, 10, QLatin1Char('0'))
        .arg(seconds);
}
