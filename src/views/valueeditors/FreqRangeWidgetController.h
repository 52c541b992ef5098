#pragma once

#include <QObject>

class NumericEditButton;
class NumericEditSpinBox;
class QAbstractButton;
class QComboBox;

/// Keeps the widgets of a frequency range together: a note and a number in hertz for each bound. The lower bound may
/// lie above the upper one. The form owns the widgets, which must outlive the controller.
class FreqRangeWidgetController : public QObject
{
    Q_OBJECT

public:
    /// The last two may be null: a check button that keeps the bounds an octave apart, and one that swaps them.
    FreqRangeWidgetController(QObject *parent, QComboBox *lowerNote, QComboBox *upperNote,
                              NumericEditSpinBox *lowerSpinBox, NumericEditButton *lowerButton,
                              NumericEditSpinBox *upperSpinBox, NumericEditButton *upperButton,
                              QAbstractButton *octavesOnly, QAbstractButton *swap);

    /// Once, before anything else.
    void initControls(double lower, double upper);
    /// Shows a range; emits nothing.
    void setFrequencies(double lower, double upper);
    /// As if the user had entered the bound.
    void setBoundFrequency(bool isLower, double frequency);

    double lower() const { return m_lower; }
    double upper() const { return m_upper; }

signals:
    /// By the user, or by setBoundFrequency.
    void hasChanged();

private:
    void change(double lower, double upper);
    void onClickOctavesOnly();
    void onClickSwapFromAndTo() { change(m_upper, m_lower); }

    double m_lower = 0;
    double m_upper = 0;
    QComboBox *m_lowerNote;
    QComboBox *m_upperNote;
    NumericEditSpinBox *m_lowerSpinBox;
    NumericEditButton *m_lowerButton;
    NumericEditSpinBox *m_upperSpinBox;
    NumericEditButton *m_upperButton;
    QAbstractButton *m_octavesOnly;
    QAbstractButton *m_swap;
};
