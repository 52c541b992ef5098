#include "devices/AudioStreamFormat.h"
#include "devices/DeviceListFingerprint.h"
#include "devices/DeviceNames.h"
#include "devices/DeviceOptionsManager.h"
#include "foundation/Paths.h"
#include "recording/RecorderBase.h"
#include "soundservers/SoundCards.h"
#include "xml/LoadingUserSettings.h"

#include <QFileInfo>
#include <QTemporaryDir>
#include <QtTest>

#include <set>

namespace
{
/// Takes certain formats only.
class PickyRecorder : public RecorderBase
{
public:
    explicit PickyRecorder(std::set<std::pair<int, int>> formats)
        : m_formats(std::move(formats))
    {
    }
    bool isFormatSupported(const ProbeFormat &format) override
    {
        return m_formats.count({format.sampleRate, format.channelFormat}) > 0;
    }
    bool startRecording() override { return false; }
    void stop(bool) override {}

private:
    std::set<std::pair<int, int>> m_formats;
};

void load(DeviceOptionsManager &options, const char *attributes)
{
    const std::string text = std::string("<DeviceOptions ") + attributes + "/>";
    options.loadFromString(text.c_str());
}

void addOutputs(DeviceOptionsManager &options, const QStringList &names)
{
    for (const QString &name : names) {
        options.outputDevices.push_back(std::make_unique<DeviceInfoPortAudio>());
        options.outputDevices.back()->name = name;
    }
}
} // namespace

class DeviceOptionsTest : public QObject
{
    Q_OBJECT

private slots:
    void initTestCase();
    void valuesOutsideTheirRange_data();
    void valuesOutsideTheirRange();
    void roundTrip();
    void userSettingsKeepWhatTheyLeaveOut();
    void midiPortsAreFoundAgain();
    void choosingOutputs();
    void findsEqualCardsByTheirPort();
    void negotiatesTheInputFormat();
    void channelFormatChoices_data();
    void channelFormatChoices();
    void gains();
    void recordingFolderIsPrivate();
    void fingerprintTellsOrderFromContent();
};

void DeviceOptionsTest::initTestCase()
{
    // No server: the lists hold the fixed entries only, wherever the test runs.
    qputenv("PULSE_SERVER", "unix:/nonexistent");
    qputenv("JACK_DEFAULT_SERVER", "nonexistent");
}

void DeviceOptionsTest::valuesOutsideTheirRange_data()
{
    QTest::addColumn<QString>("attributes");
    QTest::addColumn<int>("api");
    QTest::addColumn<int>("rate");
    QTest::addColumn<int>("channelFormat");
    QTest::newRow("nothing") << "" << 0 << 44100 << 1;
    QTest::newRow("too large") << "audioAPI='7' inputSamplingRate2='96000' inputChannelFormat3='6'" << 0 << 44100 << 1;
    QTest::newRow("negative") << "audioAPI='-1' inputChannelFormat3='-1'" << 0 << 44100 << 1;
    QTest::newRow("in range") << "audioAPI='1' inputSamplingRate2='48000' inputChannelFormat3='5'" << 1 << 48000 << 5;
}

void DeviceOptionsTest::valuesOutsideTheirRange()
{
    QFETCH(QString, attributes);
    DeviceOptionsManager options;
    load(options, attributes.toLatin1());
    QTEST(options.audioAPI, "api");
    QTEST(options.inputSamplingRate2, "rate");
    QTEST(options.inputChannelFormat3, "channelFormat");
}

void DeviceOptionsTest::roundTrip()
{
    DeviceOptionsManager options;
    options.audioAPI = DeviceOptionsManager::kPortAudio;
    options.inputDevice = QString::fromUtf8("Mikrofon „Süd“ <1>");
    options.outputDevice = "speakers";
    options.outputLatency = 63;
    options.playbackVolume = 0.25f;
    options.tonePlayerInstrument = -1;
    options.waveGeneratorSamplingRate2 = 48000;
    options.setRecordingTempFolder("/srv/takes");
    std::string text;
    options.saveToString(text);
    DeviceOptionsManager read;
    read.loadFromString(text.c_str());
    QCOMPARE(read.inputDevice, options.inputDevice);
    QCOMPARE(read.outputDevice, options.outputDevice); // kept although it is not plugged in
    QCOMPARE(read.outputLatency, 63);
    QCOMPARE(read.playbackVolume, 0.25f);
    QCOMPARE(read.tonePlayerInstrument, -1);
    QCOMPARE(read.waveGeneratorSamplingRate2, 48000);
    QCOMPARE(read.recordingTempFolder, std::string("/srv/takes/"));

    // The system's own folder is no choice of the user and may differ at the next start.
    options.setRecordingTempFolder(removeTrailingSeparator(lastingTempFolderPath()).c_str());
    options.saveToString(text);
    QVERIFY(text.find("recordingTempFolder") == std::string::npos);
}

void DeviceOptionsTest::userSettingsKeepWhatTheyLeaveOut()
{
    DeviceOptionsManager options;
    load(options, "audioAPI='1' inputChannelFormat3='2' outputLatency='50'");
    const LoadingUserSettingsScope scope;
    load(options, "midiVelocity='90'");
    QCOMPARE(options.audioAPI, 1);
    QCOMPARE(options.inputChannelFormat3, 2);
    QCOMPARE(options.outputLatency, 50);
    QCOMPARE(options.midiVelocity, 90);
}

void DeviceOptionsTest::midiPortsAreFoundAgain()
{
    DeviceOptionsManager options;
    options.midiOutDeviceNames = {"no MIDI output", "Internal software synthesizer", "Keys:Keys MIDI 1 28:0"};
    options.midiOutDevice3 = "Keys:Keys MIDI 1 20:0";
    options.reselectMidiOutDevice();
    QCOMPARE(options.midiOutDeviceIndex, 2);
    QCOMPARE(options.midiOutDevice3, std::string("Keys:Keys MIDI 1 28:0"));
    options.midiOutDevice3 = "Keys:Keys MIDI 2 20:0"; // another port of the same device
    options.reselectMidiOutDevice();
    QCOMPARE(options.midiOutDeviceIndex, 1);
    options.midiOutDeviceNames.push_back("Keys:Keys MIDI 2 28:1"); // which returns
    options.reselectMidiOutDevice();
    QCOMPARE(options.midiOutDeviceIndex, 3);
}

void DeviceOptionsTest::choosingOutputs()
{
    DeviceOptionsManager options;
    addOutputs(options, {"default", "headset"});
    static_cast<DeviceInfoPortAudio &>(*options.outputDevices[1]).portAudioIndex = 7;
    int hostApi = -1;
    options.setSignalOutDevice(1);
    QCOMPARE(options.getOutputPortAudioIndex(&hostApi, 1), 7);
    QCOMPARE(options.getOutputPortAudioIndex(&hostApi, 0), 0);
    options.outputDeviceIndex = 5;
    QCOMPARE(options.getOutputPortAudioIndex(&hostApi, 0), -1);
    QVERIFY(!options.getOutputDevice());
}

/// As PortAudio names them: the number of the card depends on the order in which they were plugged in.
void DeviceOptionsTest::findsEqualCardsByTheirPort()
{
    const QTemporaryDir folder;
    const auto plugIn = [&folder](int card, const QString &port, const QByteArray &serial) {
        const QString device = folder.filePath(port);
        QDir().mkpath(device + "/sound");
        QFile file(device + "/serial");
        QVERIFY(file.open(QIODevice::WriteOnly));
        file.write(serial + '\n');
        const QString link = folder.filePath(QStringLiteral("card%1").arg(card));
        QDir().mkpath(link);
        QFile::remove(link + "/device");
        QVERIFY(QFile::link(device + "/sound", link + "/device"));
    };
    DeviceOptionsManager options;
    const auto list = [&options, &folder](const std::vector<int> &cards) {
        options.outputDevices.clear();
        addOutputs(options, {"default"});
        for (const int card : cards) {
            addOutputs(options, {QStringLiteral("DAC: USB Audio (hw:%1,0)").arg(card)});
            DeviceInfo &device = *options.outputDevices.back();
            device.deviceUid = soundCardUid(card, device.name, folder.path());
        }
        return positionOfChoice(options.outputDevices, options.outputDevice, options.outputDeviceUid);
    };
    plugIn(1, "usb1", "");
    plugIn(2, "usb2", "");
    list({1, 2});
    options.setOutputDevice(2);
    QCOMPARE(options.outputDevice, QString("DAC: USB Audio (hw:2,0)"));
    plugIn(1, "usb2", "");
    plugIn(2, "usb1", "");
    QCOMPARE(list({1}), 1);
    QCOMPARE(list({1, 2}), 1);
    // Whatever the system tells of them, each can be chosen.
    for (const int device : {1, 2})
        options.outputDevices[std::size_t(device)]->deviceUid = "DAC@usb1";
    addOutputs(options, {"default"});
    numberEqualNames(options.outputDevices);
    QCOMPARE(options.outputDevices.back()->name, QString("default (2)"));
    QVERIFY(options.outputDevices[1]->key() != options.outputDevices[2]->key());
    // With serial numbers they may change their places, too.
    plugIn(1, "usb1", "A");
    plugIn(2, "usb2", "B");
    list({1, 2});
    options.setOutputDevice(2);
    plugIn(1, "usb1", "B");
    plugIn(2, "usb2", "A");
    QCOMPARE(list({1, 2}), 1);
}

void DeviceOptionsTest::negotiatesTheInputFormat()
{
    DeviceOptionsManager options;
    options.inputChannelFormat3 = ChannelFormat::Stereo;
    PickyRecorder monoAt48({{48000, ChannelFormat::Mono}});
    options.buildInputFormatLists(monoAt48);
    QCOMPARE(options.inputSampleRates, std::vector<int>{48000});
    QCOMPARE(options.inputChannelFormats, std::vector<int>{ChannelFormat::Mono});
    options.negotiateInputFormat(monoAt48);
    QCOMPARE(options.inputSamplingRate2, 48000);
    QCOMPARE(options.inputChannelFormat3, int(ChannelFormat::Mono));

    PickyRecorder nothing({});
    options.negotiateInputFormat(nothing);
    QCOMPARE(options.inputSamplingRate2, 48000);
}

void DeviceOptionsTest::channelFormatChoices_data()
{
    QTest::addColumn<int>("channels");
    QTest::addColumn<int>("current");
    QTest::addColumn<QVector<int>>("choices");
    QTest::addColumn<int>("position");
    QTest::newRow("none") << 0 << 1 << QVector<int>{} << 0;
    QTest::newRow("mono") << 1 << 1 << QVector<int>{0} << 0;
    QTest::newRow("right voice") << 2 << 5 << QVector<int>{1, 2, 3} << 2;
}

void DeviceOptionsTest::channelFormatChoices()
{
    QFETCH(int, channels);
    QFETCH(int, current);
    std::vector<int> choices{9};
    int position = -1;
    DeviceOptionsManager::getChannelFormatChoices(channels, current, choices, position);
    QTEST(QVector<int>(choices.begin(), choices.end()), "choices");
    QTEST(position, "position");
}

void DeviceOptionsTest::gains()
{
    DeviceOptionsManager options;
    QCOMPARE(options.getPlaybackGain(), 1.0f);
    options.playbackVolume = 0.5f;
    QVERIFY(std::abs(options.getPlaybackGain() - 0.2317f) < 0.0001f);
    options.playbackVolume = 0.0f;
    QCOMPARE(options.getPlaybackGain(), 0.0f);
    QCOMPARE(options.getMidiVelocityFactor(), 100.0f / 127.0f);
}

void DeviceOptionsTest::recordingFolderIsPrivate()
{
    QTemporaryDir shared;
    DeviceOptionsManager options;
    options.setRecordingTempFolder(shared.path().toUtf8());
    const QString folder = QString::fromStdString(options.getRecordingTempFolder());
    QCOMPARE(folder, shared.path() + "/quorvel-tsl-Temp/");
    const auto forOthers =
        QFile::ReadGroup | QFile::WriteGroup | QFile::ExeGroup | QFile::ReadOther | QFile::WriteOther | QFile::ExeOther;
    QVERIFY(!(QFileInfo(folder).permissions() & forOthers));

    // Somebody else prepared the name, here as a link to a place of his own.
    QVERIFY(QDir(folder).removeRecursively());
    QVERIFY(QFile::link("/tmp", shared.path() + "/quorvel-tsl-Temp"));
    const QString other = QString::fromStdString(options.getRecordingTempFolder());
    QVERIFY(other != folder);
    QVERIFY(!(QFileInfo(other).permissions() & forOthers));
}

void DeviceOptionsTest::fingerprintTellsOrderFromContent()
{
    const DeviceListFingerprint one({"a", "b"});
    const DeviceListFingerprint swapped({"b", "a"});
    QCOMPARE(one.deviceOrderDigest, std::string("5c66c2914bfeb9d87679d7b8c80a8bd125814254"));
    QVERIFY(one.deviceOrderDigest != swapped.deviceOrderDigest);
    QCOMPARE(one.sortedDigest, swapped.sortedDigest);
}

QTEST_GUILESS_MAIN(DeviceOptionsTest)
#include "DeviceOptionsTest.moc"
