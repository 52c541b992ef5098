#pragma once

#include "colours/CustomUIListener.h"
#include "generator/GeneratorPage.h"
#include "notes/MidiInputSource.h"

class FontStyleComboBox;
class FreqRangeWidgetController;
class NumericEditWidget;
class QCheckBox;
class QGroupBox;
class QToolButton;

/// The page "Fundamental & Overtones": waveform, movement of the pitch, and the partials.
///
/// The pitch follows a single tone that is selected elsewhere, such as a key of the MIDI keyboard; a pitch chosen here
/// becomes the selected tone.
class FundamentalPage final : public GeneratorPage, private MidiInputSource, private CustomUIListener
{
    Q_OBJECT

public:
    FundamentalPage(QWidget *parent, Options::ToneGeneratorOptions &settings);
    ~FundamentalPage() override;

    void saveData() override;

signals:
    /// Instead of hasChanged.
    void hasChangedFundamentalFrequency();

private:
    void createSoundRows(QWidget *host);
    void createPitchGroup();
    void createOvertoneGroup();
    void showSettings() override;
    void retranslateUi() override;
    /// The notes may have other names or frequencies.
    void onCustomUIChanged() override;

    // Each shows the controls that belong to a choice.
    void onChangeWaveformType();
    void onChangeFundamentalType();
    void onChangeOvertoneNumberType();
    void onChangeOvertoneSpacingType();
    void onChangeOvertoneAmplitudeType();
    void validateOvertoneNumber();

    void onChangeFundamentalRange();
    void onToneSelectionChanged(ToneSelectionOwner *owner, int group) override;
    void selectOnly(int semitone);

    QComboBox *m_waveformTypeCombo;
    NumericEditWidget *m_editSpinBreathiness;
    QLabel *m_whiteNoiseLabel;

    QGroupBox *m_scaleRange_groupBox;
    QComboBox *m_fundamentalTypeCombo;
    NumericEditWidget *m_editSpinScaleTransition;
    QLabel *m_smoothnessLabel;
    QCheckBox *m_returnToStart;
    QLabel *m_fromLabel;
    QLabel *m_toLabel;
    FontStyleComboBox *m_minNoteCombo;
    FontStyleComboBox *m_maxNoteCombo;
    NumericEditWidget *m_editSpinScaleMin;
    NumericEditWidget *m_editSpinScaleMax;
    QToolButton *m_swapFromToButton;
    QCheckBox *m_octavesOnly;
    FreqRangeWidgetController *m_range;

    QGroupBox *m_groupBox_Overtones;
    QComboBox *m_overtoneNumberCombo;
    NumericEditWidget *m_editSpinNumHarmonics;
    QComboBox *m_overtoneSpacingCombo;
    NumericEditWidget *m_editSpinLacunarity;
    QComboBox *m_overtoneAmplitudeCombo;
    NumericEditWidget *m_editSpinAmplitudeDBDelta;

    /// The selection of tones changes through this page, or is being taken over.
    bool m_isChangingTones = false;
    bool m_hasSelectedTone = false;
};
