#pragma once

#include <QFont>
#include <QHash>

/// How wide texts are in a font, in pixels. Each text is measured once: that takes longer than painting it. GUI thread
/// only.
class TextWidths
{
public:
    void setFont(const QFont &font);
    const QFont &font() const { return m_font; }

    double operator()(const QString &text) const;

private:
    QFont m_font;
    mutable QHash<QString, double> m_widths;
};
