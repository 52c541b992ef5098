#pragma once

#include <QString>

/// How status bar and views write what lies under the mouse.
namespace CursorTexts
{
/// The nearest note and the distance to it, as "A4 +12 ct".
QString note(double hz);
/// Low frequencies with a decimal.
QString frequency(double hz);
QString level(double decibels);
} // namespace CursorTexts
