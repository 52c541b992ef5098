#pragma once

#include <QString>

/// How users read numbers: with the decimal sign of their language, and nothing between thousands.
/// Files, logs and what other programs read take QString::number instead.
QString numberText(double value, int decimals);
/// Without zeros at the end.
QString shortNumberText(double value, int maxDecimals);
