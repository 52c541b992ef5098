#pragma once

#include "optionframe/OptionsPage.h"

class LevelMeterSlider;
class QComboBox;
class QLineEdit;
class QPushButton;

/// The input device, the format of new recordings and the folder that holds them until they are saved. The device and
/// its volume act at once. What would cut a running take can't be changed then.
class RecordingSettingsDialog : public OptionsPage
{
    Q_OBJECT

public:
    explicit RecordingSettingsDialog(QWidget *parent);

    void OnOK() override;
    bool OnKillActive() override;
    void onDevicesChanged() override;

protected:
    void retranslateUi() override;

private:
    void fillDevices();
    void fillFormats();
    void showCurrentFile();
    void showFreeSpace();
    void applyFormat();
    void applyFolder();
    /// Offers to make a folder that does not exist.
    bool acceptsFolder();
    void setChannelDisplay();
    void selectFolder();
    /// Ends in "/".
    std::string typedFolder() const;

    QComboBox *m_inputSources;
    LevelMeterSlider *m_inputVolumeSlider;
    QComboBox *m_inputSamplingRate;
    QComboBox *m_channels;
    QComboBox *m_inputBitDepth;
    QWidget *m_currentSettingsGroup;
    QLabel *m_currentSamplingRate;
    QLabel *m_currentSampleSize;
    QComboBox *m_channelDisplay;
    QLineEdit *m_tempFolder;
    QPushButton *m_selectTempFolderButton;
    QLabel *m_freeSpace;
};
