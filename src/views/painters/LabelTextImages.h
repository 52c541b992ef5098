#pragma once

#include <QHash>
#include <QImage>

class QColor;
class QFont;
class QPainter;
class QRect;

/// Paints label texts from pictures of them: laying out a text takes many times longer than copying it, and of hundreds
/// of labels few change between two frames. Texts not painted in a frame are forgotten after it. GUI thread only.
class LabelTextImages
{
public:
    /// From the top left corner to the right, or from the top right corner downward. What does not fit is
    /// left out. Black texts are white on a dark background.
    void paint(QPainter &painter, const QRect &place, const QString &text, const QFont &font, bool downward,
               const QColor &background);
    void beginFrame();
    /// After a change of fonts.
    void clear() { m_labels.clear(); }

private:
    struct Label {
        QImage image;
        int above = 0; ///< empty rows above and below the letters "d" and "g"
        int below = 0;
        bool isPainted = false; ///< in this frame
    };
    template <typename Make>
    const Label &labelOf(const QString &key, Make make);
    Label makeLabel(const QString &text, const QFont &font, bool downward, double ratio,
                    const QColor &background) const;

    QHash<QString, Label> m_labels;
    quint32 m_colour = 0;
};
