#include "framework/CursorTexts.h"

#include "notes/FrequencyConverter.h"

namespace CursorTexts
{

QString note(double hz)
{
    std::string name;
    int cents = 0;
    FrequencyConverter::instance().noteNameAndCents(hz, name, cents);
    QString text = QString::fromUtf8(name.c_str());
    if (cents != 0)
        text += QString::asprintf(" %+d ct", cents);
    return text;
}

QString frequency(double hz)
{
    constexpr double kWholeHertz = 1000;
    return QString("%1 Hz").arg(hz, 0, 'f', hz < kWholeHertz ? 1 : 0);
}

QString level(double decibels)
{
    return QString("%1 dB").arg(decibels, 0, 'f', 1);
}

} // namespace CursorTexts
