/*
 * Declares the options page for playback devices, instruments and volumes, with buttons that test
 * the outputs. A device change reported through onDevicesChanged() refills the device combos. The
 * page owns the player of its speaker test.
 */
#pragma once

#include "optionframe/OptionsPage.h"
#include "optionpages/InstrumentPreview.h"

#include <memory>

class CircularButton;
class DeviceOptionsManager;
class MidiInstrumentCombo;
class OutputVolumeSlider;
class QCheckBox;
class QComboBox;
class QNSlider;
class SoundFilePlayer;

/// Output devices, instruments and volumes. Devices and volumes act at once.
class PlaybackSettingsDialog : public OptionsPage
{
    Q_OBJECT

public:
    explicit PlaybackSettingsDialog(QWidget *parent);
    // Only declared here, because SoundFilePlayer is an incomplete type in this header and the
    // unique_ptr needs the full type to delete it.
    ~PlaybackSettingsDialog() override;

    void OnOK() override;
    void onDevicesChanged() override { fillDeviceCombos(); }

protected:
    void retranslateUi() override;
    void hideEvent(QHideEvent *event) override;

private:
    CircularButton *createTestButton(const char *name);
    void fillDeviceCombos();
    void setOutputDevice(int index);
    // The caller passes the DeviceOptionsManager member that takes the index, so one method can
    // serve several MIDI combos.
    void setMidiDevice(void (DeviceOptionsManager::*choose)(int), int index);
    void onMidiVolumeChanged(int velocity);
    void updateSliderLabel();
    /// A second click ends the test.
    void toggleSpeakerTest();
    void stopTests();

    MidiInstrumentCombo *m_midiOutInstrument;
    MidiInstrumentCombo *m_overtoneInstrument;
    QNSlider *m_midiVolume;
    OutputVolumeSlider *m_masterVolume;
    QCheckBox *m_loopSelection;
    QComboBox *m_waveOutputDevice;
    CircularButton *m_testWaveOutputButton;
    QComboBox *m_midiOutputDevice;
    CircularButton *m_testMidiOutputButton;
    QComboBox *m_midiInputDevice;

    InstrumentPreview m_preview;
    std::unique_ptr<SoundFilePlayer> m_speakerTest;
    QTimer m_speakerTestPoll;
};
