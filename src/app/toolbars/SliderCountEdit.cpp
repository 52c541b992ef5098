/*
 * Edits the number of sliders in the engine and keeps the field in step with it. An entered value
 * goes through setCount, which also switches on the command that fixes the sliders, and then
 * refresh shows what the engine holds. A single timer gives up the keyboard focus after five
 * seconds without input.
 */
#include "toolbars/SliderCountEdit.h"

#include "core/AppEngine.h"
#include "sliders/SliderData.h"
#include "valueeditors/NumericEditButton.h"

#include <QAction>
#include <QApplication>
#include <QLineEdit>
#include <QSignalBlocker>

namespace
{
constexpr int kLeaveMs = 5000;
} // namespace

SliderCountEdit::SliderCountEdit(QAction *fixSliders, QWidget *parent)
    : NumericEditWidget(parent)
    , m_fixSliders(fixSliders)
{
    setup(NumericEditSpinBox::NoUnit, 0, false, 0, SliderData::kMostFixedSliders, 0, 1);
    // The group and its two parts each need the texts, because the pointer rests on the parts. The
    // group's own tip is also read by an icon placed beside it.
    for (QWidget *part : std::initializer_list<QWidget *>{this, spinBox(), button()}) {
        part->setToolTip(tr("Number of overtone sliders"));
        part->setStatusTip(tr("Set the number of fixed overtone sliders visible on the screen"));
    }
    connect(this, &NumericEditWidget::valueChanged, this, [this](double value) { setCount(static_cast<int>(value)); });

    m_leave.setInterval(kLeaveMs);
    m_leave.setSingleShot(true);
    connect(&m_leave, &QTimer::timeout, this, [this] {
        // The focus may have moved on in the meantime; it must not be taken from another widget.
        if (spinBox()->hasFocus())
            window()->setFocus(Qt::OtherFocusReason);
    });
    const auto wait = [this] { m_leave.start(); };
    connect(this, &NumericEditWidget::valueChanged, this, wait);
    // The textEdited signal comes from typing only, not from text set by the program, so refresh
    // doesn't prolong the wait.
    connect(spinBox()->findChild<QLineEdit *>(), &QLineEdit::textEdited, this, wait);
    connect(qApp, &QApplication::focusChanged, this, [this, wait](QWidget *, const QWidget *now) {
        if (now == spinBox())
            wait();
    });
    refresh();
}

void SliderCountEdit::refresh()
{
    const SliderData &sliders = AppEngine::instance()->getCurrentSliderData();
    // Keeps setValue from reaching setCount, which calls refresh itself.
    const QSignalBlocker blocker(this);
    if (spinBox()->maximum() != sliders.maximumSliders()) {
        // The maximum goes first: with an old limit of 10 a new count of 12 would be cut to 10.
        spinBox()->setMaximum(sliders.maximumSliders());
        button()->setRange(0, sliders.maximumSliders());
    }
    // What the user is typing stays.
    if (value() != sliders.numSliders())
        setValue(sliders.numSliders());
}

void SliderCountEdit::setCount(int count)
{
    AppEngine::instance()->setSliderCount(count);
    m_fixSliders->setChecked(true);
    refresh();
}
