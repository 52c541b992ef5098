#pragma once

#include <QLabel>

/// A value that is a colour or one of two marks. A click opens a menu to choose another.
class MarkPanelButton : public QLabel
{
    Q_OBJECT

public:
    /// Values beside the packed colours.
    enum Value { None = -2, ThumbUp = -3, ThumbDown = -4 };
    /// How the value is drawn: a colour in one of three shapes, or a tile of the icon strip.
    enum Mode { Rectangle = 0, Circle = 1, NoIcon = 2, ThumbUpIcon = 3, ThumbDownIcon = 4, Triangle = 5 };

    explicit MarkPanelButton(QWidget *parent);

    void setValue(int value, int mode);
    int value() const { return m_value; }
    int mode() const { return m_mode; }
    /// Square tiles: the first is unused, then a thumb up and one down. Without a strip the marks have no icons.
    void setIconStrip(const QPixmap &strip);
    /// Packed, behind the value.
    void setBackground(quint32 packed);

signals:
    /// After every choice in the menu.
    void chosen();

protected:
    void mouseReleaseEvent(QMouseEvent *event) override;
    void paintEvent(QPaintEvent *event) override;

private:
    void showMenu(const QPoint &globalPosition);

    int m_value = None;
    int m_mode = NoIcon;
    quint32 m_background = 0;
    QPixmap m_iconStrip;
};
