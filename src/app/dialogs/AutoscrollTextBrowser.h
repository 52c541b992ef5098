#pragma once

#include <QPropertyAnimation>
#include <QTextBrowser>

/// Scrolls slowly by itself until the user takes over.
class AutoscrollTextBrowser : public QTextBrowser
{
    Q_OBJECT

public:
    explicit AutoscrollTextBrowser(QWidget *parent = nullptr);

protected:
    void mousePressEvent(QMouseEvent *event) override;
    void wheelEvent(QWheelEvent *event) override;

private:
    QPropertyAnimation m_animation;
};
