// Plays and records through the real libraries on the private servers that with-services starts.

#include "audio/DeviceOptionsManager.h"
#include "audio/PortAudioPlayer.h"
#include "audio/PortAudioRecorder.h"
#include "audio/RtAudioRecorder.h"
#include "support/KnownSignal.h"

#include <QMutex>
#include <QProcess>
#include <QtTest>

namespace
{

int positionOf(const DeviceOptionsManager::DeviceList &devices, const QString &name)
{
    for (std::size_t i = 0; i < devices.size(); ++i) {
        if (devices[i]->name == name)
            return static_cast<int>(i);
    }
    return -1;
}

std::unique_ptr<RecorderBase> makeRecorder(DeviceOptionsManager &options)
{
    if (options.audioAPI == DeviceOptionsManager::kRtAudio)
        return std::make_unique<RtAudioRecorder>(options);
    return std::make_unique<PortAudioRecorder>(options);
}

AudioStreamFormat recordingFormat(int sampleRate, int bitDepthType, int channelFormat)
{
    AudioStreamFormat format;
    format.set(sampleRate, bitDepthType, channelCountForChannelFormat(channelFormat), channelFormat);
    return format;
}
} // namespace

class AudioStreamsTest : public QObject
{
    Q_OBJECT

private slots:
    void initTestCase();
    void comesBackFrameForFrame_data();
    void comesBackFrameForFrame();
};

void AudioStreamsTest::initTestCase()
{
    if (qEnvironmentVariableIsEmpty("PULSE_SERVER"))
        QSKIP("needs the servers that tests/support/with-services starts");
}

void AudioStreamsTest::comesBackFrameForFrame_data()
{
    QTest::addColumn<int>("api");
    QTest::addColumn<QString>("input");
    QTest::addColumn<int>("bitDepthType");
    QTest::addColumn<int>("channelFormat");
    const int portAudio = DeviceOptionsManager::kPortAudio;
    const int rtAudio = DeviceOptionsManager::kRtAudio;
    const int stereo = ChannelFormat::Stereo;
    QTest::newRow("PortAudio ALSA 16 bit") << portAudio << "default" << int(BitDepth::Int16) << stereo;
    QTest::newRow("PortAudio ALSA float") << portAudio << "default" << int(BitDepth::Float32) << stereo;
    QTest::newRow("RtAudio ALSA 16 bit") << rtAudio << "ALSA: default" << int(BitDepth::Int16) << stereo;
    QTest::newRow("RtAudio Pulse 24 bit") << rtAudio << "Pulse: Monitor of Null Output" << int(BitDepth::Int24)
                                          << stereo;
}

void AudioStreamsTest::comesBackFrameForFrame()
{
    QFETCH(int, api);
    QFETCH(QString, input);
    QFETCH(int, bitDepthType);
    QFETCH(int, channelFormat);
    constexpr int kFrames = 48000;

    DeviceOptionsManager options;
    options.audioAPI = api;
    options.enumerateDevices(false);
    const int position = positionOf(options.inputDevices, input);
    QVERIFY2(position >= 0, "the input is not listed");
    options.selectInputDevice(position);

    KnownSignal::Client client(recordingFormat(48000, bitDepthType, channelFormat));
    const std::unique_ptr<RecorderBase> recorder = makeRecorder(options);
    recorder->setClient(&client);
    QVERIFY(recorder->startRecording());
    QTRY_VERIFY(client.byteCount() > 10000);

    KnownSignal::Source source(2, 48000, kFrames);
    QMutex lock;
    PortAudioPlayer player(options, &lock, 0, 0);
    player.setSource(&source);
    player.start();
    QTRY_COMPARE(source.finishedReasons, std::vector<int>{0});
    QVERIFY(!player.isPlaying(true));
    QTest::qWait(200);
    recorder->stop(false);

    int firstFrame = -1;
    const std::vector<float> samples = client.takeSamples();
    const int matching = KnownSignal::matchingFrames(samples, 2, kFrames, firstFrame);
    QCOMPARE(firstFrame, 0);
    QCOMPARE(matching, kFrames);
    QCOMPARE(player.health().takeLateBlocks(), 0);
    QCOMPARE(recorder->health().takeLateBlocks(), 0);
}

QTEST_GUILESS_MAIN(AudioStreamsTest)
#include "AudioStreamsTest.moc"
