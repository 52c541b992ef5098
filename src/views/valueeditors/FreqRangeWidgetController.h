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

    double lower() const { return m_lower.frequency; }
    double upper() const { return m_upper.frequency; }

signals:
    /// By the user, or by setBoundFrequency.
    void hasChanged();

private:
    struct Bound {
        QComboBox *note;
        NumericEditSpinBox *spinBox;
        NumericEditButton *button;
        double frequency = 0;
    };

    void change(double lower, double upper);
    void onClickOctavesOnly();
    void onClickSwapFromAndTo() { change(upper(), lower()); }

    Bound m_lower;
    Bound m_upper;
    QAbstractButton *m_octavesOnly;
    QAbstractButton *m_swap;
};
