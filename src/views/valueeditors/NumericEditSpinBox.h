#pragma once

#include "valueeditors/DecimalSpinBox.h"

#include <QElapsedTimer>
#include <QPointer>

class NumericEditButton;

/// A number with a unit. The caret stays out of the unit, and the value is sent when the input is complete.
/// A paired button follows its state, visibility and tool tip.
class NumericEditSpinBox : public DecimalSpinBox
{
    Q_OBJECT

public:
    enum Unit { NoUnit, Hertz, Percent, Decibels, Cents, Milliseconds, Seconds };

    explicit NumericEditSpinBox(QWidget *parent);

    void setUnit(Unit unit);
    /// For fields beside the documents: after the input or Escape, which takes it back, the keys belong to them again.
    void giveKeyboardBack();
    void setVisible(bool visible) override;
    QSize sizeHint() const override;
    QSize minimumSizeHint() const override;
    bool eventFilter(QObject *watched, QEvent *event) override;

protected:
    void changeEvent(QEvent *event) override;
    bool event(QEvent *event) override;
    void keyPressEvent(QKeyEvent *event) override;

private:
    friend void setupNumericEdit(NumericEditSpinBox *, NumericEditButton *, Unit, int, bool, double, double, double,
                                 double);

    /// Whether the text is another one than that of the value.
    bool isTyping() const;
    /// Whether a number has been typed, which a blank and a unit may follow.
    bool mayGetUnit() const;
    void cursorPositionChanged();
    int numberLength() const;
    void pairWith(NumericEditButton *button);
    void sendValueToButton();

    QPointer<NumericEditButton> m_button;
    QElapsedTimer m_sinceDoubleClick;
    bool m_givesKeyboardBack = false;
};

/// Pairs and configures both. The value is set without a signal. A second call changes the configuration.
void setupNumericEdit(NumericEditSpinBox *spinBox, NumericEditButton *button, NumericEditSpinBox::Unit unit,
                      int decimals, bool logarithmic, double min, double max, double value, double step);
