#pragma once

#include <QLabel>

/// A text that acts as a link: underlined while the pointer is over it or it has the keyboard.
class ClickableLabel : public QLabel
{
    Q_OBJECT

public:
    explicit ClickableLabel(QWidget *parent);

signals:
    void clicked();

protected:
    void mousePressEvent(QMouseEvent *) override { emit clicked(); }
    void keyPressEvent(QKeyEvent *event) override;
    void focusInEvent(QFocusEvent *event) override;
    void focusOutEvent(QFocusEvent *event) override;
    void enterEvent(QEvent *) override { setUnderlined(true); }
    void leaveEvent(QEvent *) override { setUnderlined(hasFocus()); }

private:
    void setUnderlined(bool on);
};
