#pragma once

#include <QObject>

class LinLogConverter;
class NumericEditButton;
class QComboBox;
class QDoubleSpinBox;

/// Keeps the widgets of a frequency scale in step with its range: a note, a number in hertz and a slider button for
/// each bound. It edits the scale in place. Each widget may be null; the form owns them, and they must outlive the
/// controller.
class ScaleWidgetController : public QObject
{
    Q_OBJECT

public:
    ScaleWidgetController(QObject *parent, QComboBox *minNoteCombo, QComboBox *maxNoteCombo,
                          QDoubleSpinBox *minFreqSpin, NumericEditButton *minFreqButton, QDoubleSpinBox *maxFreqSpin,
                          NumericEditButton *maxFreqButton);

    /// The scale to edit; not owned.
    void setConverter(LinLogConverter *converter) { m_converter = converter; }
    /// Once, after setConverter.
    void connectWidgets();
    /// Fills all widgets from the scale; also after a change of the note names.
    void initScaleMinMax();

    /// Gives the scale the range in the widgets, or else that of the engine's scale, and shows the result.
    void applyScale(bool alignToPianoKeys, bool useWidgetValues = true);
    /// Without alignment.
    void onChangeScaleText(bool commit = true, bool useWidgetValues = true);

signals:
    /// The user chose another range.
    void commitScaleChange();

private:
    void onChangeScaleCombo(const QComboBox *chosen);
    void setRange(double from, double to, bool alignToPianoKeys);
    void showRange();

    QComboBox *m_minNoteCombo;
    QComboBox *m_maxNoteCombo;
    QDoubleSpinBox *m_minFreqSpin;
    NumericEditButton *m_minFreqButton;
    QDoubleSpinBox *m_maxFreqSpin;
    NumericEditButton *m_maxFreqButton;
    LinLogConverter *m_converter = nullptr;
};
