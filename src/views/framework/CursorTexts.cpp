/*
 * Turns a frequency or level into short text with its unit, and names the nearest note through the
 * shared FrequencyConverter.
 */
#include "framework/CursorTexts.h"

#include "foundation/NumberText.h"
#include "notes/FrequencyConverter.h"

namespace CursorTexts
{

QString note(double hz)
{
    std::string name;
    int cents = 0;
    FrequencyConverter::instance().noteNameAndCents(hz, name, cents);
    QString text = QString::fromUtf8(name.c_str());
    // At 0 cents the name stands alone; otherwise the sign is written, plus included.
    if (cents != 0)
        text += QString::asprintf(" %+d ct", cents);
    return text;
}

QString frequency(double hz)
{
    constexpr double kWholeHertz = 999.95; // would be written as 1000.0
    return numberText(hz, hz < kWholeHertz ? 1 : 0) + " Hz";
}

QString level(double decibels)
{
    return numberText(decibels, 1) + " dB";
}

} // namespace CursorTexts
