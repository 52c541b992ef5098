/*
 * Ties the notes, number fields and slider buttons of two bounds to one stored pair of
 * frequencies. User input that alters a bound ends in change(), which stores both frequencies,
 * shows them in all the widgets without signals and then emits hasChanged once. New bounds are
 * computed from the stored pair, not from what the widgets show.
 */
#include "valueeditors/FreqRangeWidgetController.h"

#include "notes/FrequencyConverter.h"
#include "valueeditors/NoteCombo.h"
#include "valueeditors/NumericEditButton.h"
#include "valueeditors/NumericEditSpinBox.h"

#include <QAbstractButton>
#include <QComboBox>
#include <QSignalBlocker>

FreqRangeWidgetController::FreqRangeWidgetController(QObject *parent, QComboBox *lowerNote, QComboBox *upperNote,
                                                     NumericEditSpinBox *lowerSpinBox, NumericEditButton *lowerButton,
                                                     NumericEditSpinBox *upperSpinBox, NumericEditButton *upperButton,
                                                     QAbstractButton *octavesOnly, QAbstractButton *swap)
    : QObject(parent)
    , m_lower{lowerNote, lowerSpinBox, lowerButton}
    , m_upper{upperNote, upperSpinBox, upperButton}
    , m_octavesOnly(octavesOnly)
    , m_swap(swap)
{
}

void FreqRangeWidgetController::initControls(double lower, double upper)
{
    constexpr double kLowest = 0.1; ///< Hz
    constexpr double kHighest = 20000;
    m_lower.frequency = lower;
    m_upper.frequency = upper;
    // The loop runs over copies: their pointers reach the real widgets, but a frequency must be
    // written to the members. So the handlers capture isLower, not a Bound.
    for (const Bound &bound : {m_lower, m_upper}) {
        const bool isLower = bound.note == m_lower.note;
        fillNoteCombo(bound.note, FrequencyConverter::instance().noteListPosition(bound.frequency));
        setupNumericEdit(bound.spinBox, bound.button, NumericEditSpinBox::Hertz, 1, true, kLowest, kHighest,
                         bound.frequency, 1);
        bound.spinBox->setButtonSymbols(QAbstractSpinBox::NoButtons);
        // Connected after the widgets are filled, so that filling them doesn't count as input. A
        // second call would connect everything twice.
        connect(bound.note, qOverload<int>(&QComboBox::currentIndexChanged), this,
                [this, isLower](int position) { setBoundFrequency(isLower, noteFrequency(position)); });
        connect(bound.spinBox, qOverload<double>(&QDoubleSpinBox::valueChanged), this,
                [this, isLower](double value) { setBoundFrequency(isLower, value); });
    }
    if (m_octavesOnly)
        connect(m_octavesOnly, &QAbstractButton::clicked, this, &FreqRangeWidgetController::onClickOctavesOnly);
    if (m_swap)
        connect(m_swap, &QAbstractButton::clicked, this, &FreqRangeWidgetController::onClickSwapFromAndTo);
}

void FreqRangeWidgetController::setFrequencies(double lower, double upper)
{
    m_lower.frequency = lower;
    m_upper.frequency = upper;
    for (const Bound &bound : {m_lower, m_upper}) {
        // Without it the spin box would call setBoundFrequency again. selectNote blocks its combo
        // itself, and the button reports only what is dragged.
        const QSignalBlocker blocker(bound.spinBox);
        bound.spinBox->setValue(bound.frequency);
        bound.button->setValue(bound.frequency / bound.spinBox->singleStep());
        selectNote(bound.note, bound.frequency);
    }
}

void FreqRangeWidgetController::change(double lower, double upper)
{
    setFrequencies(lower, upper);
    emit hasChanged();
}

void FreqRangeWidgetController::setBoundFrequency(bool isLower, double frequency)
{
    const bool octave = m_octavesOnly && m_octavesOnly->isChecked();
    // A new lower bound keeps the upper one on its side: with octaves only, 150 turns 100 to 200
    // into 150 to 300, but 200 to 100 into 150 to 75.
    if (isLower)
        change(frequency, !octave ? upper() : lower() <= upper() ? frequency * 2 : frequency / 2);
    else
        change(!octave ? lower() : frequency >= lower() ? frequency / 2 : frequency * 2, frequency);
}

void FreqRangeWidgetController::onClickOctavesOnly()
{
    // The button has toggled before clicked arrives. The lower bound stays: 300 to 1000 becomes
    // 300 to 600.
    if (m_octavesOnly->isChecked())
        change(lower(), lower() <= upper() ? lower() * 2 : lower() / 2);
}
