/*
 * A button that opens a slider while the left mouse button is held. The press places the popup
 * with its handle under the pointer, moves shift the handle, and the release closes it. The button
 * keeps receiving the mouse and sets the slider itself; the slider's down state marks a drag in
 * progress and decides whether a change is reported.
 */
#include "valueeditors/NumericEditButton.h"

#include "foundation/Rounding.h"
#include "system/CDPI.h"

#include <QCursor>
#include <QMouseEvent>
#include <QScreen>
#include <QSlider>
#include <QStyleOptionSlider>

#include <algorithm>
#include <cmath>

namespace
{
constexpr int kSliderWidth = 200; ///< pixels at 96 dpi
constexpr int kLogarithmicSteps = 100;

// Rounds to two significant digits: for 437 the unit is 10 and the result 440; for 0.123 it is
// 0.01 and 0.12. The value must be positive because of the logarithm.
double withTwoDigits(double value)
{
    const double unit = std::pow(10.0, std::floor(std::log10(value)) - 1);
    return std::round(value / unit) * unit;
}

/// The slider in the popup, which has a border.
class NumericEditSlider : public QSlider
{
public:
    explicit NumericEditSlider(QWidget *parent)
        : QSlider(Qt::Horizontal, parent)
    {
        // A tip window: placed exactly, and the main window stays active.
        setWindowFlags(Qt::ToolTip | Qt::FramelessWindowHint | Qt::WindowDoesNotAcceptFocus);
        setFocusPolicy(Qt::NoFocus);
        setFixedSize(CDPI::getInstance().scaledX(kSliderWidth), sizeHint().height());
    }

    QRect handle() const
    {
        QStyleOptionSlider option;
        initStyleOption(&option);
        return style()->subControlRect(QStyle::CC_Slider, &option, QStyle::SC_SliderHandle, this);
    }

protected:
    void paintEvent(QPaintEvent *event) override
    {
        QPainter painter(this);
        painter.fillRect(rect(), palette().window());
        painter.setPen(palette().dark().color());
        painter.drawRect(rect().adjusted(0, 0, -1, -1));
        // QSlider paints with a painter of its own, and a widget can have only one active at a
        // time.
        painter.end();
        QSlider::paintEvent(event);
    }
};
} // namespace

NumericEditButton::NumericEditButton(QWidget *parent)
    : ArrowButton(parent)
    , m_slider(new NumericEditSlider(this))
{
    m_scale.setSteps(kLogarithmicSteps);
    connect(m_slider, &QSlider::valueChanged, this, [this] {
        // Values set by the program move the slider silently; only a drag is reported.
        if (m_slider->isSliderDown())
            emit valueChanged(sliderValue());
    });
}

void NumericEditButton::setRange(double min, double max)
{
    if (m_logarithmic) {
        m_scale.setRange(min, max, false);
        m_slider->setRange(1, kLogarithmicSteps);
    } else {
        // Here slider positions are the values themselves, so fractions of the limits are cut off:
        // 0.1 becomes 0.
        m_slider->setRange(static_cast<int>(min), static_cast<int>(max));
    }
}

bool NumericEditButton::isSliderVisible() const
{
    return m_slider->isVisible();
}

void NumericEditButton::setValue(double value)
{
    // What comes back while the user drags is the rounded value.
    if (!m_slider->isSliderDown())
        m_slider->setValue(roundHalfUp(m_logarithmic ? m_scale.valueToStep(value) : value));
}

double NumericEditButton::sliderValue() const
{
    return m_logarithmic ? withTwoDigits(m_scale.stepToValue(m_slider->value())) : m_slider->value();
}

int NumericEditButton::sliderSpan() const
{
    // The way the handle can travel. Both conversions between pixels and values must use this same
    // length, or the handle would jump at the first move.
    return m_slider->width() - static_cast<NumericEditSlider *>(m_slider)->handle().width();
}

void NumericEditButton::showSliderPopup(const QPoint &pointer)
{
    const QRect handle = static_cast<NumericEditSlider *>(m_slider)->handle();
    // With the pointer at 500 and the handle's centre at 60 within the slider, the popup starts at
    // 440.
    QPoint corner(pointer.x() - handle.center().x(), mapToGlobal(QPoint(0, height())).y());
    m_pressX = pointer.x();
    if (const QScreen *screen = QWidget::screen()) {
        // The whole way of the handle must be within reach of the mouse, which moves along.
        const QRect area = screen->geometry();
        // QRect::right() is the last pixel inside, hence the + 1. The inner max keeps the limits
        // in order on a screen narrower than the slider.
        const int x = std::clamp(corner.x(), area.left(), std::max(area.left(), area.right() + 1 - m_slider->width()));
        if (x != corner.x()) {
            // The pointer shifts as far as the popup, so it stays on the handle.
            m_pressX += x - corner.x();
            corner.setX(x);
            QCursor::setPos(m_pressX, pointer.y());
        }
        // No room below: the popup goes above the button.
        if (corner.y() + m_slider->height() > area.bottom() + 1)
            corner.setY(mapToGlobal(QPoint()).y() - m_slider->height());
    }
    // Taken after the shift, so that the move event caused by setPos isn't mistaken for a drag.
    m_lastX = m_pressX;
    m_pressPosition =
        QStyle::sliderPositionFromValue(m_slider->minimum(), m_slider->maximum(), m_slider->value(), sliderSpan());
    m_slider->move(corner);
    m_slider->show();
    m_slider->raise();
    m_slider->setSliderDown(true);
    setDown(true);
}

void NumericEditButton::closeSliderPopup()
{
    m_slider->setSliderDown(false);
    m_slider->hide();
    setDown(false);
}

void NumericEditButton::mousePressEvent(QMouseEvent *event)
{
    if (event->button() == Qt::LeftButton)
        showSliderPopup(event->globalPos());
}

void NumericEditButton::mouseMoveEvent(QMouseEvent *event)
{
    const int x = event->globalPos().x();
    // A click alone changes nothing, though the handle may stand between two values.
    if (!m_slider->isSliderDown() || x == m_lastX)
        return;
    m_lastX = x;
    // Counted from the press, so rounding doesn't add up. With a range of 0 to 100, a span of 190
    // and a value of 50, the handle starts at 95; 19 pixels to the right make 114, which is 60.
    // Beyond the ends the limits hold.
    m_slider->setValue(QStyle::sliderValueFromPosition(m_slider->minimum(), m_slider->maximum(),
                                                       m_pressPosition + x - m_pressX, sliderSpan()));
}

void NumericEditButton::mouseReleaseEvent(QMouseEvent *)
{
    if (!m_slider->isSliderDown())
        return;
    closeSliderPopup();
    setFocus();
}
