/*
 * Lets the user choose instruments, volumes, looping and devices for playback, and test the
 * outputs. Instruments and looping wait for OnOK, while a new device or tone generator volume
 * takes effect at once. Tones are tried out through one shared m_preview, and the wave output
 * through m_speakerTest, which exists just while its test runs. Both tests end before a device
 * changes and when the page is hidden.
 */
#include "optionpages/PlaybackSettingsDialog.h"

#include "core/AppEngine.h"
#include "core/AppEngineState.h"
#include "devices/DeviceOptionsManager.h"
#include "foundation/Logger.h"
#include "optionpages/MidiInstrumentCombo.h"
#include "options/SorvaneGraphOptions.h"
#include "soundfile/SoundFilePlayer.h"
#include "system/Platform.h"
#include "toolbars/DeviceMenu.h"
#include "toolbars/OutputVolumeSlider.h"
#include "widgets/CircularButton.h"

#include <QCheckBox>
#include <QFormLayout>
#include <QSignalBlocker>

namespace
{
constexpr int kMaxVelocity = 127;
constexpr int kMaxVisibleDevices = 20;
constexpr int kTestIconSize = 21;
constexpr int kTestPollMs = 100;

DeviceOptionsManager &devices()
{
    return AppEngine::instance()->getDeviceOptionsManager();
}

// Replaces the entries without emitting index changes, since those would run the handlers that
// switch devices. An index of -1 leaves the combo without a selection.
void fillCombo(QComboBox *combo, const QStringList &names, int current)
{
    const QSignalBlocker blocker(combo);
    combo->clear();
    combo->addItems(names);
    combo->setCurrentIndex(current);
}

QStringList toStringList(const std::vector<std::string> &names)
{
    QStringList list;
    for (const std::string &name : names)
        list.append(QString::fromStdString(name));
    return list;
}
} // namespace

PlaybackSettingsDialog::PlaybackSettingsDialog(QWidget *parent)
    : OptionsPage(parent)
{
    QFormLayout *form = addGroup(QT_TR_NOOP("Instruments and Volume"));
    m_midiOutInstrument = create<MidiInstrumentCombo>("m_midiOutInstrument");
    addRow(form, QT_TR_NOOP("Piano Instrument:"), m_midiOutInstrument);
    m_overtoneInstrument = create<MidiInstrumentCombo>("m_overtoneInstrument");
    addRow(form, QT_TR_NOOP("Overtone Instrument:"), m_overtoneInstrument);
    m_midiVolume = create<QNSlider>("m_midiVolume");
    m_midiVolume->setRange(0, kMaxVelocity);
    // Set before valueChanged is connected, so building the page does not set the playback volume
    // again.
    m_midiVolume->setValue(devices().midiVelocity);
    addRow(form, QT_TR_NOOP("Tone Generator Volume:"), m_midiVolume);
    m_masterVolume = create<OutputVolumeSlider>("m_masterVolume");
    addRow(form, QT_TR_NOOP("Master Volume:"), m_masterVolume);
    m_loopSelection = create<QCheckBox>("m_loopSelection", QT_TR_NOOP("Loop playback"));
    m_loopSelection->setChecked(AppEngine::instance()->getOptions().loopSelection);
    addCheckBox(form, m_loopSelection);

    form = addGroup(QT_TR_NOOP("Devices"));
    const auto createDeviceCombo = [this](const char *name) {
        auto *combo = create<QComboBox>(name);
        combo->setMaxVisibleItems(kMaxVisibleDevices);
        // Keeps long device names from widening the page, as the combo's width does not follow its
        // contents.
        combo->setSizeAdjustPolicy(QComboBox::AdjustToMinimumContentsLengthWithIcon);
        return combo;
    };
    m_waveOutputDevice = createDeviceCombo("m_waveOutputDevice");
    m_testWaveOutputButton = createTestButton("m_testWaveOutputButton");
    addRow(form, QT_TR_NOOP("Wave Output Device:"), m_waveOutputDevice, m_testWaveOutputButton);
    m_midiOutputDevice = createDeviceCombo("m_midiOutputDevice");
    m_testMidiOutputButton = createTestButton("m_testMidiOutputButton");
    addRow(form, QT_TR_NOOP("MIDI Output Device:"), m_midiOutputDevice, m_testMidiOutputButton);
    m_midiInputDevice = createDeviceCombo("m_midiInputDevice");
    addRow(form, QT_TR_NOOP("MIDI Input Device:"), m_midiInputDevice);
    // Runs once all widgets exist, because retranslateUi fills and labels them, and before the
    // connections below, so the first filling triggers no handler.
    updateTexts();

    constexpr auto indexChanged = qOverload<int>(&QComboBox::currentIndexChanged);
    for (MidiInstrumentCombo *combo : {m_midiOutInstrument, m_overtoneInstrument}) {
        connect(combo, indexChanged, this, &OptionsPage::SetModified);
        // Both combos share one preview. As play begins with stop, a new tone replaces the one
        // before it.
        connect(combo, &MidiInstrumentCombo::previewStarted, this, [this](int program) { m_preview.play(program); });
        connect(combo, &MidiInstrumentCombo::previewStopped, this, [this] { m_preview.stop(); });
    }
    connect(m_loopSelection, &QCheckBox::toggled, this, &OptionsPage::SetModified);
    connect(m_midiVolume, &QSlider::valueChanged, this, &PlaybackSettingsDialog::onMidiVolumeChanged);
    connect(m_midiVolume, &QNSlider::updateLabel, this, &PlaybackSettingsDialog::updateSliderLabel);
    connect(m_waveOutputDevice, indexChanged, this, &PlaybackSettingsDialog::setOutputDevice);
    connect(m_midiOutputDevice, indexChanged, this,
            [this](int index) { setMidiDevice(&DeviceOptionsManager::setMidiOutDevice, index); });
    connect(m_midiInputDevice, indexChanged, this,
            [this](int index) { setMidiDevice(&DeviceOptionsManager::setMidiInDevice, index); });
    connect(m_testWaveOutputButton, &QAbstractButton::clicked, this, &PlaybackSettingsDialog::toggleSpeakerTest);
    // The tone lasts as long as the button is held down, and uses the instrument shown in the
    // combo, even if it has not been stored yet.
    connect(m_testMidiOutputButton, &QAbstractButton::pressed, this,
            [this] { m_preview.play(m_midiOutInstrument->currentProgram()); });
    connect(m_testMidiOutputButton, &QAbstractButton::released, this, [this] { m_preview.stop(); });
    m_speakerTestPoll.setInterval(kTestPollMs);
    // Polls for the end of the sound file. Once the player has finished, the toggle takes its
    // stopping branch and releases it, so the next click starts a new test.
    connect(&m_speakerTestPoll, &QTimer::timeout, this, [this] {
        if (!m_speakerTest->isPlaying())
            toggleSpeakerTest();
    });
}

// Defined here, where SoundFilePlayer is a complete type, so that the pointer owning it can delete
// it.
PlaybackSettingsDialog::~PlaybackSettingsDialog() = default;

CircularButton *PlaybackSettingsDialog::createTestButton(const char *name)
{
    auto *button = create<CircularButton>(name);
    button->setIcon(QIcon(":/res/icohd_previewPlayback@2x.png"));
    button->setIconSize({kTestIconSize, kTestIconSize});
    return button;
}

void PlaybackSettingsDialog::retranslateUi()
{
    setTitle(tr("Playback"), tr("Playback Settings"));
    // Refilling is needed to translate the names. On a modified page the choice now shown is kept,
    // otherwise the stored instrument is selected. The program is read before fill clears the
    // list.
    m_midiOutInstrument->fill(isModified() ? m_midiOutInstrument->currentProgram() : devices().midiOutInstrument);
    m_overtoneInstrument->fill(isModified() ? m_overtoneInstrument->currentProgram() : devices().tonePlayerInstrument);
    m_midiOutInstrument->setToolTip(tr("Select the instrument used by the Piano Keyboard."));
    m_overtoneInstrument->setToolTip(
        tr("Set the instrument used to play the Overtone Sliders.<br/>This can be one of the MIDI Instruments, or the "
           "Sine Wave Generator (the first entry in the list)."));
    updateSliderLabel();
    m_loopSelection->setToolTip(tr("During playback, repeat the current selection or file in a loop."));
    fillDeviceCombos();
    m_waveOutputDevice->setToolTip(
        tr("Select the wave device for playing back your recordings and for the Sine Wave Generator."));
    m_testWaveOutputButton->setToolTip(tr("Test Wave Playback"));
    m_midiOutputDevice->setToolTip(
        tr("Select the MIDI device for playing the instrument associated with the piano keyboard."));
    m_testMidiOutputButton->setToolTip(tr("Test MIDI Playback"));
    m_midiInputDevice->setToolTip(tr("Select an external MIDI keyboard for driving the piano keys."));
}

void PlaybackSettingsDialog::OnOK()
{
    AppEngine &engine = *AppEngine::instance();
    Options::SorvaneGraphOptions &options = engine.getOptions();
    // Looping is set just when it differs, and the setting for looping the entire file is passed
    // on as it was.
    if (options.loopSelection != m_loopSelection->isChecked())
        engine.setLoopPlayback(m_loopSelection->isChecked(), options.loopEntireFile);
    const int piano = m_midiOutInstrument->currentProgram();
    const int overtones = m_overtoneInstrument->currentProgram();
    // If either instrument differs, both are stored first, so a single refresh covers them.
    if (piano != devices().midiOutInstrument || overtones != devices().tonePlayerInstrument) {
        devices().setMidiOutInstrument(piano);
        devices().setTonePlayerInstrument(overtones);
        engine.refreshMidi();
    }
    options.notifyOptionsChanged();
}

// Devices

void PlaybackSettingsDialog::fillDeviceCombos()
{
    QStringList outputs;
    for (const auto &device : devices().outputDevices)
        outputs.append(device->name);
    fillCombo(m_waveOutputDevice, outputs, devices().outputDeviceIndex);
    fillCombo(m_midiOutputDevice, toStringList(devices().midiOutDeviceNames), devices().midiOutDeviceIndex);
    fillCombo(m_midiInputDevice, toStringList(devices().midiInDeviceNames), devices().midiInDeviceIndex);
    // Another output would cut the take.
    m_waveOutputDevice->setEnabled(!AppEngine::instance()->getCurrentState()->isRecording());
}

void PlaybackSettingsDialog::setOutputDevice(int index)
{
    // Ignores an empty selection and the device already in use, so neither interrupts a running
    // test.
    if (index < 0 || index == devices().outputDeviceIndex)
        return;
    // Tests end while the old device is still selected, so no test player is left running across
    // the change.
    stopTests();
    chooseOutputDevice(index);
}

// Serves MIDI input and output alike, the setter to call being passed as a member pointer. For
// example, index 2 from the output combo calls setMidiOutDevice(2) and then refreshes MIDI.
void PlaybackSettingsDialog::setMidiDevice(void (DeviceOptionsManager::*choose)(int), int index)
{
    if (index < 0)
        return;
    stopTests();
    (devices().*choose)(index);
    AppEngine::instance()->refreshMidi();
}

// Volume

void PlaybackSettingsDialog::onMidiVolumeChanged(int velocity)
{
    // Stored first, because the call below passes the playback volume unchanged and serves just to
    // make the new velocity heard.
    devices().midiVelocity = velocity;
    // All tone players take their volume anew.
    AppEngine::instance()->setPlaybackVolume(devices().playbackVolume);
}

void PlaybackSettingsDialog::updateSliderLabel()
{
    // Shows the velocity as a whole percentage of the slider's maximum: 64 of 127 gives 50.39 and
    // reads 50%.
    const QString percent = QString::number(100.0 * m_midiVolume->value() / m_midiVolume->maximum(), 'f', 0);
    const QString text = tr("Set the volume for Tone Generator Playback: %1%").arg(percent);
    m_midiVolume->setToolTip(text);
    m_midiVolume->setLabelText(text);
}

// Tests

void PlaybackSettingsDialog::toggleSpeakerTest()
{
    // A second call ends the test. The timer stops before the player goes, since its handler uses
    // m_speakerTest without checking for null.
    if (m_speakerTest) {
        m_speakerTestPoll.stop();
        m_speakerTest.reset();
        return;
    }
    // The player stays local until the file has opened. After a failure m_speakerTest is still
    // empty, so the next click tries again.
    auto player = std::make_unique<SoundFilePlayer>(devices());
    if (!player->open(findResourceFile("speakertest.ogg"))) {
        logError("Could not locate speakertest file");
        return;
    }
    m_speakerTest = std::move(player);
    m_speakerTest->start();
    m_speakerTestPoll.start();
}

void PlaybackSettingsDialog::stopTests()
{
    m_preview.stop();
    // The check matters because toggling without a running test would start one.
    if (m_speakerTest)
        toggleSpeakerTest();
}

void PlaybackSettingsDialog::hideEvent(QHideEvent *event)
{
    // Leaving the page ends the sounds, as the buttons that stop them are then out of reach.
    stopTests();
    OptionsPage::hideEvent(event);
}
