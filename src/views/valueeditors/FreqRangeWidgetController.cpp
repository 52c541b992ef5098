#include "valueeditors/FreqRangeWidgetController.h"

#include "notes/FrequencyConverter.h"
#include "valueeditors/NoteCombo.h"
#include "valueeditors/NumericEditButton.h"
#include "valueeditors/NumericEditSpinBox.h"

#include <QAbstractButton>
#include <QComboBox>
#include <QSignalBlocker>

namespace
{
constexpr double kLowest = 0.1; ///< Hz
constexpr double kHighest = 20000;

void showFrequency(NumericEditSpinBox *spinBox, NumericEditButton *button, double frequency)
{
    const QSignalBlocker blocker(spinBox);
    spinBox->setValue(frequency);
    button->setValue(frequency / spinBox->singleStep());
}
} // namespace

FreqRangeWidgetController::FreqRangeWidgetController(QObject *parent, QComboBox *lowerNote, QComboBox *upperNote,
                                                     NumericEditSpinBox *lowerSpinBox, NumericEditButton *lowerButton,
                                                     NumericEditSpinBox *upperSpinBox, NumericEditButton *upperButton,
                                                     QAbstractButton *octavesOnly, QAbstractButton *swap)
    : QObject(parent)
    , m_lowerNote(lowerNote)
    , m_upperNote(upperNote)
    , m_lowerSpinBox(lowerSpinBox)
    , m_lowerButton(lowerButton)
    , m_upperSpinBox(upperSpinBox)
    , m_upperButton(upperButton)
    , m_octavesOnly(octavesOnly)
    , m_swap(swap)
{
}

void FreqRangeWidgetController::initControls(double lower, double upper)
{
    m_lower = lower;
    m_upper = upper;
    const auto initBound = [this](bool isLower, QComboBox *note, NumericEditSpinBox *spinBox, NumericEditButton *button,
                                  double frequency) {
        fillNoteCombo(note, FrequencyConverter::instance().noteListPosition(frequency));
        setupNumericEdit(spinBox, button, NumericEditSpinBox::Hertz, 1, true, kLowest, kHighest, frequency, 1);
        spinBox->setButtonSymbols(QAbstractSpinBox::NoButtons);
        connect(note, qOverload<int>(&QComboBox::currentIndexChanged), this,
                [this, isLower](int position) { setBoundFrequency(isLower, noteFrequency(position)); });
        connect(spinBox, qOverload<double>(&QDoubleSpinBox::valueChanged), this,
                [this, isLower](double value) { setBoundFrequency(isLower, value); });
    };
    initBound(true, m_lowerNote, m_lowerSpinBox, m_lowerButton, lower);
    initBound(false, m_upperNote, m_upperSpinBox, m_upperButton, upper);
    if (m_octavesOnly)
        connect(m_octavesOnly, &QAbstractButton::clicked, this, &FreqRangeWidgetController::onClickOctavesOnly);
    if (m_swap)
        connect(m_swap, &QAbstractButton::clicked, this, &FreqRangeWidgetController::onClickSwapFromAndTo);
}

void FreqRangeWidgetController::setFrequencies(double lower, double upper)
{
    m_lower = lower;
    m_upper = upper;
    showFrequency(m_lowerSpinBox, m_lowerButton, lower);
    showFrequency(m_upperSpinBox, m_upperButton, upper);
    selectNote(m_lowerNote, lower);
    selectNote(m_upperNote, upper);
}

void FreqRangeWidgetController::change(double lower, double upper)
{
    setFrequencies(lower, upper);
    emit hasChanged();
}

void FreqRangeWidgetController::setBoundFrequency(bool isLower, double frequency)
{
    const bool octave = m_octavesOnly && m_octavesOnly->isChecked();
    if (isLower)
        change(frequency, !octave ? m_upper : m_lower <= m_upper ? frequency * 2 : frequency / 2);
    else
        change(!octave ? m_lower : frequency >= m_lower ? frequency / 2 : frequency * 2, frequency);
}

void FreqRangeWidgetController::onClickOctavesOnly()
{
    if (m_octavesOnly->isChecked())
        change(m_lower, m_lower <= m_upper ? m_lower * 2 : m_lower / 2);
}
