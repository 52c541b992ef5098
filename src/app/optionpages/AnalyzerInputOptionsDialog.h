#pragma once

#include "optionframe/OptionsPage.h"
#include "options/AnalyzerData.h"

class FontStyleComboBox;
class NumericEditWidget;
class QCheckBox;
class QComboBox;
class QPushButton;

/// How sound is analysed, with what each value means at the sampling rate of the open file.
class AnalyzerInputOptionsDialog : public OptionsPage
{
    Q_OBJECT

public:
    explicit AnalyzerInputOptionsDialog(QWidget *parent);

    void OnOK() override;
    void onDeviceOptionsChanged() override { showMeaning(); }

protected:
    void retranslateUi() override;

private:
    enum Number { Updates, Average, PitchUpdates, LowestFrequency, Clarity, Intensity, NumberCount };

    void showData();
    /// Everything that depends on the sampling rate.
    void showMeaning();
    void fillResolutionCombo(FontStyleComboBox *combo, QLabel *remark, int size, int firstUsefulSize);
    void resetToDefaults();

    Options::AnalyzerData m_data; ///< what the page shows
    QLabel *m_samplingRate;
    FontStyleComboBox *m_frequencyResolution;
    QLabel *m_pointsPerTransform;
    FontStyleComboBox *m_frequencyResolutionHD;
    QLabel *m_pointsPerTransformHD;
    QLabel *m_samplesPerBuffer;
    QComboBox *m_windowFunction;
    QLabel *m_pitchSamplesPerBuffer;
    QCheckBox *m_preferHarmonicFundamental;
    QPushButton *m_defaultSettingsButton;
    NumericEditWidget *m_numbers[NumberCount];
};
