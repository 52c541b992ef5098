#include "valueeditors/QNSlider.h"

#include "foundation/Rounding.h"

#include <QContextMenuEvent>
#include <QStyleOptionSlider>
#include <QTimer>

QNSlider::QNSlider(QWidget *parent)
    : QSlider(Qt::Horizontal, parent)
{
    connect(this, &QSlider::sliderPressed, this, &QNSlider::slotSliderPressed);
    connect(this, &QSlider::sliderMoved, this, &QNSlider::slotUpdatePosition);
    connect(this, &QSlider::sliderReleased, &m_label, &QWidget::close);
    connect(this, &QSlider::valueChanged, this, &QNSlider::updateLabel);
}

void QNSlider::slotSliderPressed()
{
    emit updateLabel();
    slotUpdatePosition();
    m_label.show();
    // The handle may still move to the mouse.
    QTimer::singleShot(0, this, &QNSlider::slotUpdatePosition);
}

void QNSlider::slotUpdatePosition()
{
    const QRect handle = handleRect();
    m_label.placeTip(mapToGlobal(
        QPoint((handle.left() + handle.right()) / 2 - m_label.width() / 2, -std::max(height(), m_label.height()))));
}

QRect QNSlider::handleRect() const
{
    QStyleOptionSlider option;
    initStyleOption(&option);
    return style()->subControlRect(QStyle::CC_Slider, &option, QStyle::SC_SliderHandle, this);
}

bool QNSlider::event(QEvent *event)
{
    if (event->type() == QEvent::ContextMenu) {
        contextMenuEvent(static_cast<QContextMenuEvent *>(event));
        return true;
    }
    return QSlider::event(event);
}

void QNSlider::mousePressEvent(QMouseEvent *event)
{
    // Many styles only move the handle by a step: a click near the end of a muted microphone's slider would leave it
    // almost silent. A press on the handle changes nothing.
    const QRect handle = handleRect();
    if (event->button() == Qt::LeftButton && !handle.contains(event->pos()))
        setValue(QStyle::sliderValueFromPosition(minimum(), maximum(), event->x() - handle.width() / 2,
                                                 width() - handle.width()));
    QSlider::mousePressEvent(event);
}

void QNSlider::contextMenuEvent(QContextMenuEvent *event)
{
    event->accept();
}

float sliderFraction(const QAbstractSlider *slider)
{
    return slider->maximum() > 0 ? static_cast<float>(slider->value()) / static_cast<float>(slider->maximum()) : 0.0f;
}

void setSliderFraction(QAbstractSlider *slider, float fraction)
{
    slider->setValue(roundHalfUp(static_cast<double>(fraction * static_cast<float>(slider->maximum()))));
}
