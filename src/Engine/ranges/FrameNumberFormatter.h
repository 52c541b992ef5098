#pragma once

#include <QString>

#include <string>

/// Writes times in seconds as texts for rulers, selection fields and dialogs, in one of three units.
class FrameNumberFormatter
{
public:
    enum Unit { Seconds = 0, Minutes = 1, Hours = 2 };

    /// How one unit is written. The instances are stateless and shared by all threads.
    class Type
    {
    public:
        /// precision (decimals) is at least 1. Longer texts are cut to size.
        virtual void formatDecimal(char *buffer, int size, int precision, bool withUnit, bool colonSeparator,
                                   double seconds) const = 0;
        virtual void formatWhole(char *buffer, int size, int seconds, bool withUnit) const = 0;

    protected:
        ~Type() = default;
    };

    /// Picks the unit for the largest time that will be shown. With colonSeparator, minutes read "2:05.250"
    /// rather than "2m05.250".
    FrameNumberFormatter(bool allowSeconds, bool colonSeparator, double maxSeconds);

    /// 0 seconds, 1 minutes, 2 hours.
    void setUnit(int unit) { m_unit = unit; }
    void selectUnit(bool allowSeconds, double maxSeconds);
    int unit() const { return m_unit; }

    /// precision 0 rounds to whole seconds.
    void format(char *buffer, int size, int precision, bool withUnit, double seconds) const;
    std::string toString(int precision, double seconds) const;
    /// For users: with their decimal sign, and the unit's symbol if wanted, as in "5.250 s".
    QString toText(int precision, bool withUnit, double seconds) const;

private:
    int m_unit = Seconds;
    bool m_colonSeparator;
};
