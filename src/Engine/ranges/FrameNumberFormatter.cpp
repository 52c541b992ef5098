/*
 * Turns a time in seconds into text through one of three stateless writers, chosen by the current
 * unit. The constructor or selectUnit() picks the unit from the largest time to show, and format()
 * then calls that writer with decimals or with whole seconds. toString() wraps this in a local
 * buffer, and toText() adapts the result to the user's locale.
 */
#include "ranges/FrameNumberFormatter.h"

#include "foundation/Rounding.h"

#include <QLocale>

#include <array>
#include <cmath>
#include <cstdio>

namespace
{
struct MinutesAndSeconds {
    int minutes;
    double seconds;
};

/// Seconds that would be written as 60 count as the next minute.
MinutesAndSeconds splitMinutes(double time, int precision)
{
    MinutesAndSeconds parts{roundHalfUp(std::floor(time / 60.0)), std::fmod(time, 60.0)};
    // The carry begins within one step of the last decimal: at precision 2, 119.997 splits into 1
    // and 59.997 and becomes 2 minutes 0 seconds. Without it the text would read "1:60.00".
    if (std::pow(10.0, -precision) > 60.0 - parts.seconds) {
        ++parts.minutes;
        parts.seconds = 0.0;
    }
    return parts;
}

/// Two digits, the point and the decimals.
int secondsWidth(int precision)
{
    // The width counts the whole number, so precision 3 gives 6 characters, as in "05.250".
    return precision + 3;
}

class SecondsType : public FrameNumberFormatter::Type
{
public:
    void formatDecimal(char *buffer, int size, int precision, bool withUnit, bool, double seconds) const override
    {
        // Padded with spaces, not zeros: 5.25 at precision 3 gives " 5.250".
        std::snprintf(buffer, size, withUnit ? "%*.*fs" : "%*.*f", secondsWidth(precision), precision, seconds);
    }
    void formatWhole(char *buffer, int size, int seconds, bool) const override
    {
        std::snprintf(buffer, size, "%i", seconds);
    }
};

class MinutesType : public FrameNumberFormatter::Type
{
public:
    void formatDecimal(char *buffer, int size, int precision, bool withUnit, bool colonSeparator,
                       double seconds) const override
    {
        const MinutesAndSeconds parts = splitMinutes(seconds, precision);
        // Without the colon, the "m" after the minutes is the separator and stays even when no
        // unit is wanted; withUnit then only adds the final "s".
        const char *const format =
            colonSeparator ? (withUnit ? "%i:%0*.*fm" : "%i:%0*.*f") : (withUnit ? "%im%0*.*fs" : "%im%0*.*f");
        std::snprintf(buffer, size, format, parts.minutes, secondsWidth(precision), precision, parts.seconds);
    }
    void formatWhole(char *buffer, int size, int seconds, bool withUnit) const override
    {
        std::snprintf(buffer, size, withUnit ? "%i:%02im" : "%i:%02i", seconds / 60, seconds % 60);
    }
};

class HoursType : public FrameNumberFormatter::Type
{
public:
    void formatDecimal(char *buffer, int size, int precision, bool withUnit, bool, double seconds) const override
    {
        // The minutes are still a total here: 3725.5 splits into 62 and 5.5, which gives
        // "1:02:05.5" at precision 1.
        const MinutesAndSeconds parts = splitMinutes(seconds, precision);
        std::snprintf(buffer, size, withUnit ? "%i:%02i:%0*.*fh" : "%i:%02i:%0*.*f", parts.minutes / 60,
                      parts.minutes % 60, secondsWidth(precision), precision, parts.seconds);
    }
    void formatWhole(char *buffer, int size, int seconds, bool) const override
    {
        std::snprintf(buffer, size, "%i:%02i:%02i", seconds / 3600, seconds / 60 % 60, seconds % 60);
    }
};

const SecondsType kSecondsType;
const MinutesType kMinutesType;
const HoursType kHoursType;
// Indexed by the unit, so the order must match the Unit enum, and setUnit() must be given 0 to 2.
constexpr std::array<const FrameNumberFormatter::Type *, 3> kTypes = {&kSecondsType, &kMinutesType, &kHoursType};
} // namespace

FrameNumberFormatter::FrameNumberFormatter(bool allowSeconds, bool colonSeparator, double maxSeconds)
    : m_colonSeparator(colonSeparator)
{
    selectUnit(allowSeconds, maxSeconds);
}

void FrameNumberFormatter::selectUnit(bool allowSeconds, double maxSeconds)
{
    // Below 60 the unit is still minutes if seconds are not allowed; exactly 3600 already takes
    // hours.
    if (allowSeconds && maxSeconds < 60.0)
        setUnit(Seconds);
    else
        setUnit(maxSeconds >= 3600.0 ? Hours : Minutes);
}

void FrameNumberFormatter::format(char *buffer, int size, int precision, bool withUnit, double seconds) const
{
    if (precision != 0)
        kTypes[m_unit]->formatDecimal(buffer, size, precision, withUnit, m_colonSeparator, seconds);
    else
        kTypes[m_unit]->formatWhole(buffer, size, roundHalfUp(seconds), withUnit);
}

std::string FrameNumberFormatter::toString(int precision, double seconds) const
{
    std::array<char, 128> buffer;
    format(buffer.data(), static_cast<int>(buffer.size()), precision, false, seconds);
    return buffer.data();
}

QString FrameNumberFormatter::toText(int precision, bool withUnit, double seconds) const
{
    static constexpr const char *kSymbols[] = {" s", " min", " h"};
    // Written without the unit, because the symbol is added below. Trimming removes the padding
    // that short times get in seconds.
    QString text = QString::fromStdString(toString(precision, seconds)).trimmed();
    text.replace('.', QLocale().decimalPoint());
    return withUnit ? text + kSymbols[m_unit] : text;
}
