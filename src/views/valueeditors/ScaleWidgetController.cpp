#include "valueeditors/ScaleWidgetController.h"

#include "core/AppEngine.h"
#include "foundation/Rounding.h"
#include "notes/LinLogConverter.h"
#include "valueeditors/NoteCombo.h"
#include "valueeditors/NumericEditButton.h"

#include <QComboBox>
#include <QDoubleSpinBox>
#include <QSignalBlocker>

namespace
{
void showFrequency(QComboBox *note, QDoubleSpinBox *spin, NumericEditButton *button, double frequency)
{
    if (spin) {
        const QSignalBlocker blocker(spin);
        spin->setValue(roundHalfUp(frequency));
    }
    if (button)
        button->setValue(frequency);
    if (note)
        selectNote(note, frequency);
}
} // namespace

ScaleWidgetController::ScaleWidgetController(QObject *parent, QComboBox *minNoteCombo, QComboBox *maxNoteCombo,
                                             QDoubleSpinBox *minFreqSpin, NumericEditButton *minFreqButton,
                                             QDoubleSpinBox *maxFreqSpin, NumericEditButton *maxFreqButton)
    : QObject(parent)
    , m_minNoteCombo(minNoteCombo)
    , m_maxNoteCombo(maxNoteCombo)
    , m_minFreqSpin(minFreqSpin)
    , m_minFreqButton(minFreqButton)
    , m_maxFreqSpin(maxFreqSpin)
    , m_maxFreqButton(maxFreqButton)
{
}

void ScaleWidgetController::connectWidgets()
{
    initScaleMinMax();
    for (QComboBox *combo : {m_minNoteCombo, m_maxNoteCombo}) {
        if (combo)
            connect(combo, qOverload<int>(&QComboBox::currentIndexChanged), this,
                    [this, combo] { onChangeScaleCombo(combo); });
    }
    const auto connectBound = [this](QDoubleSpinBox *spin, NumericEditButton *button) {
        if (!spin)
            return;
        spin->setSuffix(tr(" Hz"));
        spin->setButtonSymbols(QAbstractSpinBox::NoButtons);
        connect(spin, &QDoubleSpinBox::editingFinished, this, [this, spin] {
            // Leaving the field without a change must not widen or narrow a range that has decimals.
            if (spin->value() !=
                roundHalfUp(spin == m_minFreqSpin ? m_converter->requiredMin : m_converter->requiredMax))
                onChangeScaleText();
        });
        if (button) {
            connect(button, &NumericEditButton::valueChanged, this, [this, spin](double value) {
                {
                    const QSignalBlocker blocker(spin);
                    spin->setValue(value);
                }
                onChangeScaleText();
            });
        }
    };
    connectBound(m_minFreqSpin, m_minFreqButton);
    connectBound(m_maxFreqSpin, m_maxFreqButton);
}

void ScaleWidgetController::initScaleMinMax()
{
    constexpr double kLowest = 1; ///< Hz
    constexpr double kHighest = 100000;
    for (QDoubleSpinBox *spin : {m_minFreqSpin, m_maxFreqSpin}) {
        if (!spin)
            continue;
        const QSignalBlocker blocker(spin);
        spin->setDecimals(0);
        spin->setRange(kLowest, kHighest);
    }
    for (NumericEditButton *button : {m_minFreqButton, m_maxFreqButton}) {
        if (!button)
            continue;
        button->setLogarithmic(true);
        button->setRange(kLowest, kHighest);
    }
    for (QComboBox *combo : {m_minNoteCombo, m_maxNoteCombo}) {
        if (combo)
            fillNoteCombo(combo, 0);
    }
    showRange();
}

void ScaleWidgetController::showRange()
{
    showFrequency(m_minNoteCombo, m_minFreqSpin, m_minFreqButton, m_converter->requiredMin);
    showFrequency(m_maxNoteCombo, m_maxFreqSpin, m_maxFreqButton, m_converter->requiredMax);
}

void ScaleWidgetController::setRange(double from, double to, bool alignToPianoKeys)
{
    m_converter->setRange(from, to, alignToPianoKeys);
    showRange();
}

void ScaleWidgetController::applyScale(bool alignToPianoKeys, bool useWidgetValues)
{
    if (useWidgetValues) {
        setRange(m_minFreqSpin ? m_minFreqSpin->value() : m_converter->requiredMin,
                 m_maxFreqSpin ? m_maxFreqSpin->value() : m_converter->requiredMax, alignToPianoKeys);
        return;
    }
    const LinLogConverter &scale = AppEngine::instance()->getFrequencyScale();
    // The engine's own scale is only shown: setting its range would undo its alignment.
    if (m_converter == &scale)
        showRange();
    else
        setRange(scale.requiredMin, scale.requiredMax, alignToPianoKeys);
}

void ScaleWidgetController::onChangeScaleText(bool commit, bool useWidgetValues)
{
    applyScale(false, useWidgetValues);
    if (commit)
        emit commitScaleChange();
}

void ScaleWidgetController::onChangeScaleCombo(const QComboBox *chosen)
{
    const auto position = [](const QComboBox *combo, int otherwise) {
        return combo ? combo->currentIndex() : otherwise;
    };
    // Higher notes have lower positions.
    const int low = position(m_minNoteCombo, m_converter->minNoteIndex());
    const int high = position(m_maxNoteCombo, m_converter->maxNoteIndex());
    // The other bound may be a number that is no note.
    double from = chosen == m_minNoteCombo ? roundHalfUp(noteFrequency(low)) : m_converter->requiredMin;
    double to = chosen == m_maxNoteCombo ? roundHalfUp(noteFrequency(high)) : m_converter->requiredMax;
    if (low == high) {
        // The note and its neighbour.
        const int upper = std::max(0, high - 1);
        from = roundHalfUp(noteFrequency(upper + 1));
        to = roundHalfUp(noteFrequency(upper));
    }
    setRange(std::min(from, to), std::max(from, to), true);
    emit commitScaleChange();
}
