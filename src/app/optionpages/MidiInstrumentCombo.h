#pragma once

#include "schemaeditor/FontStyleComboBox.h"

#include <QTimer>

/// Chooses a sine tone or one of the General MIDI instruments, which stand below the headings of their families.
/// An entry of the open list on which the pointer rests can be heard.
class MidiInstrumentCombo : public FontStyleComboBox
{
    Q_OBJECT

public:
    static constexpr int kSineWave = -1;

    explicit MidiInstrumentCombo(QWidget *parent);

    /// In the present language, without a signal. An unknown program shows the first entry.
    void fill(int program);
    /// 0..127 or kSineWave.
    int currentProgram() const;

    void showPopup() override;
    void hidePopup() override;

signals:
    void previewStarted(int program);
    void previewStopped();

private:
    void onHighlighted(int row);
    void skipHeading(int row);

    QTimer m_previewDelay;
    int m_highlightedRow = 0;
};
