#include "audio/FadeController.h"
#include "audio/PlaybackControllerListener.h"
#include "audio/PlaybackDataSource.h"

#include <QTest>

namespace
{

constexpr int kFade = 441;
constexpr int kFrames = 20000;

/// Frame n holds the value n + 1, so that every output sample tells where it came from.
class CountingSource : public PlaybackDataSource
{
public:
    int getNumFrames() const override { return kFrames; }
    void readFrames(float *, int, int, bool, bool) override {}
    bool readPlaybackFrames(float *buffer, int sampleCount, int &position) override
    {
        const int count = std::max(0, std::min(sampleCount, kFrames - position));
        for (int i = 0; i < count; ++i)
            buffer[i] = static_cast<float>(position + i + 1);
        position += count;
        return position < kFrames;
    }
    void applyFadeRamp(float *output, int frameCount, int rampFrame, const FadeRampBuffer &ramp) override
    {
        ramp.apply(output, frameCount, rampFrame, 1);
    }
};

struct Listener : PlaybackControllerListener {
    void onStopPlayback() override { ++stops; }
    void onFadeOutFinished() override { ++fadeOuts; }
    void onLoopRestart() override { ++restarts; }
    void onOutputStopped(int) override { ++ends; }
    bool switchPlaybackSource(const WaveFormat &) override
    {
        ++switches;
        return needsNewStream;
    }
    int stops = 0, fadeOuts = 0, restarts = 0, ends = 0, switches = 0;
    bool needsNewStream = false;
};

struct Player {
    Player()
    {
        controller.setSource(&source);
        controller.setSourceFormat(WaveFormat(1, 44100, 32), 0, 0);
        controller.setFadeLength(kFade);
        controller.setTotalFrames(kFrames);
        controller.setSourceIds(7);
    }
    /// Plays on in buffers that fit no boundary.
    bool play(int frames)
    {
        bool more = true;
        while (frames > 0 && more) {
            const int count = std::min(frames, 333);
            std::vector<float> buffer(static_cast<std::size_t>(count), -1.0f);
            more = controller.render(buffer.data(), count, count);
            output.insert(output.end(), buffer.begin(), buffer.end());
            frames -= count;
        }
        return more;
    }
    float at(int index) const { return output.at(static_cast<std::size_t>(index)); }

    Listener listener;
    CountingSource source;
    FadeController controller{&listener};
    std::vector<float> output;
};

} // namespace

class FadeControllerTest : public QObject
{
    Q_OBJECT

private slots:
    void rampFallsAndRises();
    void startFadesIn();
    void seekFadesOutAndInAgain();
    void loopsWithoutStoppingAndTakesTheNextSource();
    void stopsOnceAtTheEnd_data();
    void stopsOnceAtTheEnd();
    void stopFadePlaysExactlyTheAnnouncedFrames();
    void waitsForANewStream();
};

void FadeControllerTest::rampFallsAndRises()
{
    const FadeRampBuffer ramp(100);
    QCOMPARE(ramp.mono().size(), std::size_t(200));
    QCOMPARE(ramp.mono().front(), 1.0f);
    QCOMPARE(ramp.mono().back(), 1.0f);
    QVERIFY(ramp.mono()[99] < 1e-4f && ramp.mono()[100] < 1e-4f);
    QCOMPARE(ramp.stereo()[81], ramp.mono()[40]);
    QCOMPARE(FadeRampBuffer(1).mono(), std::vector<float>(2, 0.0f));
}

void FadeControllerTest::startFadesIn()
{
    Player player;
    player.controller.seekTo(1000, 7);
    player.controller.start(false);
    player.play(2000);
    QVERIFY(player.at(0) < 1);
    QVERIFY(player.at(kFade / 2) > 400 && player.at(kFade / 2) < 1100);
    QCOMPARE(player.at(kFade), 1000.0f + kFade + 1);
    QCOMPARE(player.at(1999), 3000.0f);
    QCOMPARE(player.controller.position(), 3000);
}

void FadeControllerTest::seekFadesOutAndInAgain()
{
    Player player;
    player.controller.start(true);
    player.play(999);
    player.controller.seekTo(5000, 7);
    player.controller.seekTo(10000, 7); // replaces the first jump, which has not begun
    QCOMPARE(player.controller.position(), 10000);
    player.play(2000);
    QCOMPARE(player.at(999), 1000.0f); // fade-out from full gain
    QVERIFY(player.at(999 + kFade - 1) < 1 && player.at(999 + kFade) < 1);
    QCOMPARE(player.at(999 + 2 * kFade), 10000.0f + kFade + 1);
    QCOMPARE(player.listener.fadeOuts, 1);
    QCOMPARE(player.listener.switches, 0);
}

void FadeControllerTest::loopsWithoutStoppingAndTakesTheNextSource()
{
    Player player;
    player.controller.setPlayRange({0, 10000});
    player.controller.setLoop(true);
    player.controller.start(true);
    QVERIFY(player.play(30000));
    QCOMPARE(player.at(10000 - kFade - 1), 10000.0f - kFade);
    QVERIFY(player.at(9999) < 1 && player.at(10000) < 1);
    QCOMPARE(player.at(10000 + kFade), kFade + 1.0f);
    QCOMPARE(player.listener.restarts, 3);
    QCOMPARE(player.listener.switches, 0);

    player.controller.setSourceIds(1, 2);
    player.play(10001);
    QCOMPARE(player.listener.switches, 1);
    QCOMPARE(player.controller.currentSourceId(), 2);
}

void FadeControllerTest::stopsOnceAtTheEnd_data()
{
    QTest::addColumn<FrameRange>("range");
    QTest::addColumn<int>("length");
    QTest::newRow("end of the selection") << FrameRange(0, 10000) << 10000;
    QTest::newRow("end of the sound") << FrameRange() << kFrames;
    QTest::newRow("selection shorter than two fades") << FrameRange(0, 500) << 2 * kFade;
}

void FadeControllerTest::stopsOnceAtTheEnd()
{
    QFETCH(FrameRange, range);
    QFETCH(int, length);
    Player player;
    player.controller.setPlayRange(range);
    player.controller.start(true);
    QVERIFY(!player.play(2 * kFrames));
    QCOMPARE(player.listener.ends, 1);
    QVERIFY(!player.controller.isEnabled());
    QVERIFY(player.at(length - kFade) > length / 2);
    for (int i = length; i < static_cast<int>(player.output.size()); ++i)
        QCOMPARE(player.at(i), 0.0f);
}

void FadeControllerTest::stopFadePlaysExactlyTheAnnouncedFrames()
{
    Player player;
    player.controller.start(true);
    player.play(1000);
    const int frames = player.controller.queueStopFade();
    QCOMPARE(frames, kFade);
    std::vector<float> tail(static_cast<std::size_t>(frames));
    player.controller.render(tail.data(), frames, frames);
    QCOMPARE(tail.front(), 1001.0f);
    QVERIFY(tail.back() < 1);
    QCOMPARE(player.listener.ends, 1);
    QCOMPARE(player.listener.stops, 1);
}

void FadeControllerTest::waitsForANewStream()
{
    Player player;
    player.listener.needsNewStream = true;
    player.controller.start(true);
    player.play(1000);
    player.controller.seekTo(500, 8);
    QVERIFY(!player.play(1000));
    QCOMPARE(player.listener.switches, 1);
    player.controller.enable();
    player.output.clear();
    QVERIFY(player.play(1000));
    QCOMPARE(player.listener.switches, 1);
    QCOMPARE(player.at(kFade), 500.0f + kFade + 1);
}

QTEST_GUILESS_MAIN(FadeControllerTest)
#include "FadeControllerTest.moc"
