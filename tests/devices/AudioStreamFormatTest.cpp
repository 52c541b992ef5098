#include "devices/AudioStreamFormat.h"

#include <QtTest>

using namespace ChannelFormat;

class AudioStreamFormatTest : public QObject
{
    Q_OBJECT

private slots:
    void fitsFormatToChannels_data();
    void fitsFormatToChannels();
    void tellsWhetherOtherChannelsAreHeard_data();
    void tellsWhetherOtherChannelsAreHeard();
    void streamFrames();
    void namesUnknownValues();
};

void AudioStreamFormatTest::fitsFormatToChannels_data()
{
    QTest::addColumn<int>("channels");
    QTest::addColumn<int>("asked");
    QTest::addColumn<int>("stored");
    QTest::newRow("one of stereo") << 1 << int(Stereo) << int(Mono);
    QTest::newRow("right side") << 1 << int(StereoRight) << int(StereoRight);
    QTest::newRow("two, one side") << 2 << int(StereoLeft) << int(Stereo);
    QTest::newRow("with EGG") << 2 << int(AudioRightEggLeft) << int(AudioRightEggLeft);
    QTest::newRow("no format yet") << 0 << int(AudioLeftEggRight) << int(AudioLeftEggRight);
}

void AudioStreamFormatTest::fitsFormatToChannels()
{
    QFETCH(int, channels);
    QFETCH(int, asked);
    AudioStreamFormat format;
    format.set(44100, BitDepth::Int16, channels, asked);
    QTEST(format.channelFormat, "stored");
    QCOMPARE(mirrorChannelFormat(mirrorChannelFormat(asked)), asked);
}

void AudioStreamFormatTest::tellsWhetherOtherChannelsAreHeard_data()
{
    QTest::addColumn<int>("from");
    QTest::addColumn<int>("to");
    QTest::addColumn<bool>("changed");
    QTest::newRow("same") << int(Stereo) << int(Stereo) << false;
    QTest::newRow("same side") << int(StereoLeft) << int(AudioLeftEggRight) << false;
    QTest::newRow("mono to stereo") << int(Mono) << int(Stereo) << true;
    QTest::newRow("other side") << int(StereoLeft) << int(StereoRight) << true;
}

void AudioStreamFormatTest::tellsWhetherOtherChannelsAreHeard()
{
    QFETCH(int, from);
    QFETCH(int, to);
    AudioStreamFormat format;
    format.setChannelFormat(from);
    QTEST(format.setChannelFormat(to), "changed");
    QCOMPARE(format.channelType, to);
}

void AudioStreamFormatTest::streamFrames()
{
    AudioStreamFormat format;
    QCOMPARE(format.getPlaybackColumn(), 7);
    format.set(44100, BitDepth::Int16, 1, StereoLeft);
    QCOMPARE(format.getStreamChannelCount(), 2);
    QCOMPARE(format.getFrameSize(), 4);
    format.bitDepthType = BitDepth::Int24;
    QCOMPARE(format.getFrameSize(), 8);
    format.set(44100, BitDepth::Int16, 2, Stereo);
    format.setChannelFormat(AudioRightEggLeft);
    QCOMPARE(format.getPlaybackChannelCount(), 1);
    QCOMPARE(format.getPlaybackColumn(), 3);
    QCOMPARE(sndfileFormatForBitDepthType(BitDepth::Float32), 0x10006);
    QCOMPARE(bytesPerSecond(768000, BitDepth::Int24, 1000), qint64(2304000000));
}

void AudioStreamFormatTest::namesUnknownValues()
{
    QCOMPARE(channelFormatName(StereoRight), "StereoRight");
    QCOMPARE(channelFormatName(6), "unknown channelformat");
    QCOMPARE(bitDepthName(3), "unknown bitdepth");
}

QTEST_GUILESS_MAIN(AudioStreamFormatTest)
#include "AudioStreamFormatTest.moc"
