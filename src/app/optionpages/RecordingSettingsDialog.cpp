/*
 * Fills the page for recording input and temp folder, applies its choices and shows the format of
 * the open file. retranslateUi() ends in onDevicesChanged(), which rebuilds the lists from
 * DeviceOptionsManager and the engine's state. A new input device or channel display goes to the
 * engine at once, while sampling rate, channels, sample size and folder wait in their widgets for
 * OnOK(). OnKillActive() checks the typed folder and may offer to create it. Lists are refilled
 * with their signals blocked, so that a refill does not pass for a choice by the user.
 */
#include "optionpages/RecordingSettingsDialog.h"

#include "core/AppEngine.h"
#include "core/AppEngineState.h"
#include "devices/DeviceOptionsManager.h"
#include "dialogs/Messages.h"
#include "filemanager/FileManager.h"
#include "foundation/Files.h"
#include "foundation/Paths.h"
#include "hostwindow/CursorManager.h"
#include "options/SorvaneGraphOptions.h"
#include "session/FileSession.h"
#include "texts/StringTable.h"
#include "toolbars/LevelMeterSlider.h"

#include <QComboBox>
#include <QFileDialog>
#include <QFileInfo>
#include <QFormLayout>
#include <QLabel>
#include <QLineEdit>
#include <QPushButton>
#include <QSignalBlocker>

namespace
{
constexpr int kMaxVisibleDevices = 20;

/// By ChannelFormat::Type.
constexpr StringTable::StringID kChannelFormatNames[] = {StringTable::ChannelMono,
                                                         StringTable::ChannelStereo,
                                                         StringTable::ChannelLeft,
                                                         StringTable::ChannelRight,
                                                         StringTable::ChannelAudioLeftEggRight,
                                                         StringTable::ChannelEggLeftAudioRight};
/// By BitDepth::Type.
constexpr StringTable::StringID kBitDepthNames[] = {StringTable::Bit16, StringTable::Bit24, StringTable::Bit32Float};

QString text(StringTable::StringID id)
{
    return StringTable::instance()->getString(id);
}

// The format indexes the name table unchecked, so it must be a valid ChannelFormat::Type. Stereo
// gets a name of its own here, because a stereo recording is displayed with both channels mixed,
// while fillFormats() uses the plain name for recording.
QString displayName(int format)
{
    const StringTable::StringID id =
        format == ChannelFormat::Stereo ? StringTable::ChannelMixedStereo : kChannelFormatNames[format];
    return text(StringTable::DisplayChannel).arg(text(id));
}

DeviceOptionsManager &devices()
{
    return AppEngine::instance()->getDeviceOptionsManager();
}

/// Null without sound.
FileSession *currentFile()
{
    // The session is fetched only after hasActiveFileSession() agrees, and one with zero frames
    // counts as no file, so callers get by with a single null test.
    AppEngine &engine = *AppEngine::instance();
    FileSession *const session = engine.hasActiveFileSession() ? engine.getActiveFileSession() : nullptr;
    return session && session->getRecordingDestination()->getNumFrames() > 0 ? session : nullptr;
}

bool isWritableFolder(const std::string &path)
{
    // A path that does not exist or that names a file is no directory, so it fails here without a
    // test of its own.
    const QFileInfo info(QString::fromStdString(path));
    return info.isDir() && info.isWritable();
}

/// Each value is the data of its entry.
template <class Name>
void fillChoices(QComboBox *combo, const std::vector<int> &values, int index, Name name)
{
    // clear(), addItem() and setCurrentIndex() can each emit currentIndexChanged, which would mark
    // the page as modified or change the channel display.
    const QSignalBlocker blocker(combo);
    combo->clear();
    for (const int value : values)
        combo->addItem(name(value), value);
    // The index is a position in values, not a value. With values 44100 and 48000 and index 1, the
    // combo shows the second entry and currentData() gives 48000.
    combo->setCurrentIndex(index);
}
} // namespace

RecordingSettingsDialog::RecordingSettingsDialog(QWidget *parent)
    : OptionsPage(parent)
{
    QFormLayout *form = addGroup(QT_TR_NOOP("Recording"));
    m_inputSources = create<QComboBox>("m_inputSources");
    m_inputSources->setMaxVisibleItems(kMaxVisibleDevices);
    // Keeps long device names from widening the page.
    m_inputSources->setSizeAdjustPolicy(QComboBox::AdjustToMinimumContentsLengthWithIcon);
    addRow(form, QT_TR_NOOP("Input Device:"), m_inputSources);
    m_inputVolumeSlider = create<LevelMeterSlider>("m_inputVolumeSlider");
    m_inputVolumeSlider->setDisplayedRange(AppEngine::instance()->getOptions().levelMeterRange);
    m_inputVolumeSlider->setMaximumWidth(QWIDGETSIZE_MAX);
    addRow(form, QT_TR_NOOP("Recording Volume:"), m_inputVolumeSlider);

    form = addGroup(QT_TR_NOOP("Default settings for new recordings"));
    m_inputSamplingRate = create<QComboBox>("m_inputSamplingRate");
    addCompactRow(form, QT_TR_NOOP("Sampling Rate:"), m_inputSamplingRate, create<QLabel>("", QT_TR_NOOP("Hz")));
    m_channels = create<QComboBox>("m_channels");
    addCompactRow(form, QT_TR_NOOP("Channels:"), m_channels);
    m_inputBitDepth = create<QComboBox>("m_inputBitDepth");
    addCompactRow(form, QT_TR_NOOP("Sample Size:"), m_inputBitDepth);

    form = addGroup(QT_TR_NOOP("Settings currently in use"));
    // The group's widget is kept so that showCurrentFile() can hide the whole group when there is
    // no file to describe.
    m_currentSettingsGroup = form->parentWidget();
    m_currentSamplingRate = new QLabel(this);
    addRow(form, QT_TR_NOOP("Sampling Rate:"), m_currentSamplingRate);
    m_currentSampleSize = new QLabel(this);
    addRow(form, QT_TR_NOOP("Sample Size:"), m_currentSampleSize);
    m_channelDisplay = create<QComboBox>("m_channelDisplay");
    addCompactRow(form, QT_TR_NOOP("Channels:"), m_channelDisplay);

    form = addGroup(QT_TR_NOOP("Temporary files"));
    m_tempFolder = new QLineEdit(QString::fromStdString(devices().recordingTempFolder), this);
    m_tempFolder->setObjectName("m_tempFolderControl");
    m_selectTempFolderButton = new QPushButton("...", this);
    // In a dialog, Enter could otherwise press this button and open the folder chooser.
    m_selectTempFolderButton->setAutoDefault(false);
    m_selectTempFolderButton->setMaximumWidth(30);
    addRow(form, QT_TR_NOOP("Temp Folder:"), m_tempFolder, m_selectTempFolderButton);
    m_freeSpace = create<QLabel>("m_freeSpaceControl");
    form->addRow(new QLabel(this), m_freeSpace);
    // Comes before the connections below, so that filling the widgets for the first time neither
    // marks the page as modified nor reaches the engine.
    updateTexts();

    constexpr auto indexChanged = qOverload<int>(&QComboBox::currentIndexChanged);
    // Index -1 means that nothing is selected, and choosing the device already in use must not set
    // it again.
    connect(m_inputSources, indexChanged, this, [](int index) {
        if (index >= 0 && index != devices().getInputDeviceIndex())
            AppEngine::instance()->setInputDevice(index);
    });
    // These three determine the data rate in showFreeSpace(), so the text follows each choice, but
    // the input keeps its format until applyFormat() runs.
    for (QComboBox *combo : {m_inputSamplingRate, m_channels, m_inputBitDepth}) {
        connect(combo, indexChanged, this, &RecordingSettingsDialog::showFreeSpace);
        connect(combo, indexChanged, this, &OptionsPage::SetModified);
    }
    connect(m_channelDisplay, indexChanged, this, &RecordingSettingsDialog::setChannelDisplay);
    connect(m_tempFolder, &QLineEdit::textChanged, this, &RecordingSettingsDialog::showFreeSpace);
    connect(m_tempFolder, &QLineEdit::textChanged, this, &OptionsPage::SetModified);
    // An empty field is replaced when editing ends, not on each change, so that the user can clear
    // it and type a new path. The setText() then runs the textChanged handlers as typing does.
    connect(m_tempFolder, &QLineEdit::editingFinished, this, [this] {
        if (m_tempFolder->text().isEmpty())
            m_tempFolder->setText(QString::fromStdString(lastingTempFolderPath()));
    });
    connect(m_selectTempFolderButton, &QPushButton::clicked, this, &RecordingSettingsDialog::selectFolder);
}

void RecordingSettingsDialog::retranslateUi()
{
    setWindowTitle(tr("Audio"));
    m_inputSources->setToolTip(tr("Select the audio line from which to record the analyzer input."));
    m_inputSamplingRate->setToolTip(
        tr("<b>Sampling Rate = Measurable Frequency Range</b><br/>The number of amplitude measurements (samples) per "
           "second taken from the recording source.<br/><br/><b>Note:</b> A digital recording will not accurately "
           "measure frequencies above half of the sampling rate.<br/>For example, if the sampling rate is 11025 "
           "samples per second, then the analyzer can measure frequencies up to around 5500 Hz."));
    m_channels->setToolTip(
        tr("<b>Channel Recording Format</b><br/>Determines if the recording is internally stored as mono or "
           "stereo.<br/>A mono signal can also be extracted from the left or right stereo channel."));
    m_inputBitDepth->setToolTip(
        tr("<b>Number of bits per sample</b><br/>16 bit is standard CD quality and is fine for direct analysis.<br/>24 "
           "and 32 bit can be used when the recording should be edited or amplified later, or when a very high dynamic "
           "range is needed."));
    m_channelDisplay->setToolTip(
        tr("<b>Displayed Channel Format</b><br/>Determines how the current recording is displayed. For stereo "
           "recordings, you can display either channel separately or both channels mixed."));
    m_tempFolder->setToolTip(tr("The folder where the incoming recorded data will be saved.<br/>Make sure you have "
                                "enough remaining space there."));
    m_selectTempFolderButton->setToolTip(tr("Click to select the temp folder."));
    // Entries and the free space text are built from StringTable strings, which the tooltips above
    // do not cover.
    onDevicesChanged();
}

// Devices and format

void RecordingSettingsDialog::onDevicesChanged()
{
    fillDevices();
    // A choice that waits to be applied stays.
    if (!isModified())
        fillFormats();
    showCurrentFile();
    // Must follow fillFormats(): it reads the format combos, and their blocked signals do not
    // trigger it.
    showFreeSpace();
    // Set anew on each call, so the combos are released again by the first call after the
    // recording ends. Volume and temp folder stay usable throughout.
    const bool recording = AppEngine::instance()->getCurrentState()->isRecording();
    for (QComboBox *combo : {m_inputSources, m_inputSamplingRate, m_channels, m_inputBitDepth, m_channelDisplay})
        combo->setEnabled(!recording);
}

void RecordingSettingsDialog::fillDevices()
{
    // Without the blocker, the first item added to the empty combo would become current, and the
    // handler could switch the engine to device 0.
    const QSignalBlocker blocker(m_inputSources);
    m_inputSources->clear();
    // Entries keep the order of inputDevices, so an index in the combo is also the device index
    // that setInputDevice() expects.
    for (const auto &device : devices().inputDevices)
        m_inputSources->addItem(device->name);
    m_inputSources->setCurrentIndex(devices().getInputDeviceIndex());
}

// The manager supplies the raw numbers with the index in use, and each lambda turns a number into
// its label. The number itself stays in the entry's data, where applyFormat() reads it back
// whatever the language.
void RecordingSettingsDialog::fillFormats()
{
    const DeviceOptionsManager &options = devices();
    fillChoices(m_inputSamplingRate, options.inputSampleRates, options.getInputSampleRateIndex(),
                [](int rate) { return QString::number(rate); });
    fillChoices(m_channels, options.inputChannelFormats, options.getInputChannelFormatIndex(),
                [](int format) { return text(StringTable::RecordChannel).arg(text(kChannelFormatNames[format])); });
    fillChoices(m_inputBitDepth, options.inputBitDepthTypes, options.getInputBitDepthIndex(),
                [](int type) { return text(kBitDepthNames[type]); });
}

// Puts the choices into a copy of the device options, so that they can be compared with those in
// force and handed to the engine in one call.
void RecordingSettingsDialog::applyFormat()
{
    AppEngine &engine = *AppEngine::instance();
    DeviceOptionsManager edited(devices());
    edited.inputSamplingRate2 = m_inputSamplingRate->currentData().toInt();
    edited.inputChannelFormat3 = m_channels->currentData().toInt();
    edited.inputBitDepthType = m_inputBitDepth->currentData().toInt();
    // Worked out before updateDeviceFormat(), since devices() may hold the new rate afterwards.
    // When rate, channels and sample size are all unchanged, the method returns and the input is
    // not interrupted.
    const bool newRate = edited.inputSamplingRate2 != devices().inputSamplingRate2;
    if (!newRate && edited.inputChannelFormat3 == devices().inputChannelFormat3 &&
        edited.inputBitDepthType == devices().inputBitDepthType)
        return;
    // Disabled combos are not enough: a take may have started after the choice was made, and it
    // must keep its format.
    if (engine.getCurrentState()->isRecording())
        return;
    // The level meter has the input open in the old format.
    if (engine.getCurrentState()->isWaiting())
        engine.stop(false, false);
    // The order matters: the input is stopped above, then gets its new format, and monitoring
    // restarts on that format.
    engine.updateDeviceFormat(edited);
    engine.getCurrentState()->restartInputMonitoring();
    // The input may have refused the choice.
    fillFormats();
    emit deviceOptionsChanged();
    // A change of channels or sample size alone asks for no new analysis.
    if (newRate)
        engine.requestUpdate(AppEngine::AnalyseAgain);
}

void RecordingSettingsDialog::OnOK()
{
    applyFolder();
    // With no rates listed, currentData() would be invalid and toInt() would yield 0, so a
    // sampling rate of 0 would be applied.
    if (m_inputSamplingRate->count() > 0)
        applyFormat();
}

// The file that is open

void RecordingSettingsDialog::showCurrentFile()
{
    FileSession *const file = currentFile();
    m_currentSettingsGroup->setVisible(file != nullptr);
    if (!file)
        return;
    const AudioStreamFormat &format = *AppEngine::instance()->getAudioFormat(false);
    m_currentSamplingRate->setText(tr("%1 Hz").arg(format.sampleRate));
    m_currentSampleSize->setText(text(kBitDepthNames[format.bitDepthType]));
    // getChannelFormatChoices() fills both the list and the index of the entry to select. The
    // chosen number comes back through currentData() in setChannelDisplay().
    std::vector<int> choices;
    int index = 0;
    DeviceOptionsManager::getChannelFormatChoices(format.channelCount, format.channelType, choices, index);
    fillChoices(m_channelDisplay, choices, index, displayName);
}

// Acts on the open file without waiting for OnOK(). Where there is no file, or setChannelType()
// reports false, the waveform and views are left as they are.
void RecordingSettingsDialog::setChannelDisplay()
{
    FileSession *const file = currentFile();
    if (!file || !AppEngine::instance()->setChannelType(m_channelDisplay->currentData().toInt()))
        return;
    // The guard lives until the method returns, so it covers the waveform and the update of the
    // views. The waveform comes first, so that the views find it computed for the new channel.
    const WaitCursorGuard waiting;
    file->computeWaveform(nullptr);
    file->showModified();
    AppEngine::instance()->updateViews();
}

// Folder

std::string RecordingSettingsDialog::typedFolder() const
{
    return withTrailingSlash(absolutePath(m_tempFolder->text().toStdString()));
}

// Asks nothing and reports nothing: a folder that fails the test leaves the stored one in force.
// Questions and warnings belong to acceptsFolder().
void RecordingSettingsDialog::applyFolder()
{
    // Half a path while it is being typed is no folder yet, or none to write to.
    if (!m_tempFolder->text().isEmpty() && isWritableFolder(typedFolder()))
        devices().setRecordingTempFolder(typedFolder().c_str());
}

// After a refusal the field holds the folder in use again, so the next attempt passes the
// isSamePath() test in acceptsFolder().
bool RecordingSettingsDialog::OnKillActive()
{
    if (acceptsFolder())
        return true;
    // Who typed there by mistake can close the dialog.
    m_tempFolder->setText(QString::fromStdString(devices().recordingTempFolder));
    return false;
}

bool RecordingSettingsDialog::acceptsFolder()
{
    std::string typed = typedFolder();
    std::string current = devices().recordingTempFolder;
    // The folder in use is accepted even if it can't be written to at the moment, so a page whose
    // folder was not touched does not hold the user back.
    if (isSamePath(typed, current) || isWritableFolder(typed))
        return true;
    typed = typedFolder();
    std::string message;
    // A folder that exists but is not writable skips the question and ends at the warning below.
    if (!fileExists(typed)) {
        StringTable::instance()->formatString(StringTable::TempFolderMissing, message, typed);
        if (showMessage(QMessageBox::Question, {}, QString::fromStdString(message),
                        QMessageBox::Yes | QMessageBox::No) != QMessageBox::Yes)
            return false;
        // The result is not looked at here. The isWritableFolder() test that follows shows whether
        // the folder exists and can be used.
        createFolderForFile(typed);
    }
    if (isWritableFolder(typed)) {
        SetModified();
        return true;
    }
    StringTable::instance()->formatString(StringTable::TempFolderNotCreated, message, typed);
    showMessage(QMessageBox::Warning, tr("Error"), QString::fromStdString(message));
    return false;
}

void RecordingSettingsDialog::selectFolder()
{
    const QString folder =
        QFileDialog::getExistingDirectory(this, text(StringTable::SelectTempFolder), m_tempFolder->text());
    // An empty result means that the user cancelled. Otherwise setText() marks the page and
    // updates the free space through the textChanged connections.
    if (!folder.isEmpty())
        m_tempFolder->setText(withTrailingSeparator(folder));
}

void RecordingSettingsDialog::showFreeSpace()
{
    // While the field is empty, the last description stays.
    if (m_tempFolder->text().isEmpty())
        return;
    const int channels = channelCountForChannelFormat(m_channels->currentData().toInt());
    QString description;
    // The sample size goes in as a BitDepth::Type, not as a number of bits. For 44100 Hz, 16 bit
    // and two channels the rate is 44100 * 2 * 2 = 176400 bytes per second.
    FileManager::describeFreeSpace(
        *StringTable::instance(), m_tempFolder->text(),
        bytesPerSecond(m_inputSamplingRate->currentData().toInt(), m_inputBitDepth->currentData().toInt(), channels),
        description);
    m_freeSpace->setText(description);
}
