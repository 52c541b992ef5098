/*
 * Writes dates in the short form of the locale. Every variant ends in formatLocaleDate, which
 * tries the C++ locale first and falls back to Qt's own format.
 */
#include "foundation/DateText.h"

#include <QDate>
#include <QLocale>

#include <iomanip>
#include <locale>
#include <sstream>
#include <stdexcept>

std::string formatLocaleDate(const std::tm &time)
{
    const QLocale locale;
    try {
        std::ostringstream stream;
        stream.imbue(std::locale((locale.name() + ".UTF-8").toStdString()));
        stream << std::put_time(&time, "%x");
        return stream.str();
    } catch (const std::runtime_error &) {
        // The system has no such locale installed; the toolkit knows its dates all the same.
        QString format = locale.dateFormat(QLocale::ShortFormat);
        // Makes dd.MM.yy into dd.MM.yyyy. Without the test, a format that has yyyy already would
        // get eight of them.
        if (!format.contains("yyyy"))
            format.replace("yy", "yyyy");
        const QDate date(time.tm_year + 1900, time.tm_mon + 1, time.tm_mday);
        return locale.toString(date, format).toStdString();
    }
}

QString dateText(int day, int month, int year)
{
    std::tm time{};
    time.tm_mday = day;
    // std::tm counts months from 0 and years from 1900: May 2020 is 4 and 120.
    time.tm_mon = month - 1;
    time.tm_year = year - 1900;
    return QString::fromStdString(formatLocaleDate(time));
}

QString dateToString(const QDate &date)
{
    return dateText(date.day(), date.month(), date.year());
}

// Takes the year first, unlike dateText.
QString dateToString(int year, int month, int day)
{
    return dateToString(QDate(year, month, day));
}
