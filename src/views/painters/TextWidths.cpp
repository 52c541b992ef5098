/*
 * Measures a text on its first request and answers later ones from a hash.
 */
#include "painters/TextWidths.h"

#include <QFontMetricsF>

void TextWidths::setFont(const QFont &font)
{
    if (font == m_font)
        return;
    m_font = font;
    m_widths.clear();
}

double TextWidths::operator()(const QString &text) const
{
    constexpr int kMostTexts = 1000;
    const auto known = m_widths.constFind(text);
    if (known != m_widths.constEnd())
        return *known;
    // Emptied whole at 1000 texts, so that changing labels cannot make it grow without end.
    if (m_widths.size() >= kMostTexts)
        m_widths.clear();
    return *m_widths.insert(text, QFontMetricsF(m_font).horizontalAdvance(text));
}
