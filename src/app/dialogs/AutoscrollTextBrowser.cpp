/*
 * Animates the value of the vertical scroll bar after a short delay; a mouse press, the wheel or a
 * grab of the slider stops it.
 */
#include "dialogs/AutoscrollTextBrowser.h"

#include <QScrollBar>
#include <QTimer>

namespace
{
constexpr int kDelayMs = 2000;
constexpr int kDurationMs = 30000;
// From 0 to 1000 in 30 seconds is about 33 pixels a second, so a page with 400 pixels to scroll
// reaches its end after 12 seconds.
constexpr int kEnd = 1000; ///< pixels; the scroll bar stops at its own end
} // namespace

AutoscrollTextBrowser::AutoscrollTextBrowser(QWidget *parent)
    : QTextBrowser(parent)
    , m_animation(verticalScrollBar(), "value")
{
    m_animation.setStartValue(0);
    m_animation.setEndValue(kEnd);
    m_animation.setDuration(kDurationMs);
    connect(verticalScrollBar(), &QScrollBar::sliderPressed, &m_animation, &QPropertyAnimation::stop);
    QTimer::singleShot(kDelayMs, &m_animation, [this] { m_animation.start(); });
}

void AutoscrollTextBrowser::mousePressEvent(QMouseEvent *event)
{
    m_animation.stop();
    QTextBrowser::mousePressEvent(event);
}

void AutoscrollTextBrowser::wheelEvent(QWheelEvent *event)
{
    m_animation.stop();
    QTextBrowser::wheelEvent(event);
}
