// The two memories between the audio callbacks and everything slow.

#include "audio/FadeRampBuffer.h"
#include "audio/ReadAheadSource.h"
#include "recording/DeliveryClock.h"
#include "recording/RecordingRing.h"

#include <QElapsedTimer>
#include <QtTest>

#include <atomic>
#include <thread>

namespace
{
/// A document whose sample at frame f is f + offset, on a disk that may be slow.
class SlowDocument : public PlaybackDataSource
{
public:
    explicit SlowDocument(int length)
        : m_length(length)
    {
    }
    int getNumFrames() const override { return m_length; }
    void readFrames(float *, int, int, bool, bool) override {}
    // Waits first, then writes frames until the buffer is full or the document ends, and moves
    // position along. What lies behind the end is left untouched; the answer tells whether more
    // follows. One sample is one frame, as the tests use one channel.
    bool readPlaybackFrames(float *buffer, int sampleCount, int &position) override
    {
        ++reads;
        QThread::msleep(static_cast<unsigned long>(delayMs));
        for (int i = 0; i < sampleCount && position < m_length; ++i, ++position)
            buffer[i] = static_cast<float>(position + offset);
        return position < m_length;
    }
    void applyFadeRamp(float *, int, int, const FadeRampBuffer &) override {}

    // Atomic, as the tests change and read these while a ReadAheadSource may be reading in the
    // background.
    std::atomic<int> delayMs{0};
    // Positions and offsets in these tests add up to less than 16777216, up to which a float holds
    // each whole number, so samples can be compared exactly.
    std::atomic<int> offset{0};
    std::atomic<int> reads{0};

private:
    int m_length;
};

/// Plays like a callback, a few times faster than any device, and answers the first frame that is not the expected one,
/// or -1.
int firstWrongFrame(ReadAheadSource &source, int &position, int frameCount, int offset = 0)
{
    std::vector<float> buffer(500);
    // The source itself moves position. The stretch must lie within the document, because position
    // stops at its end and the loop would not finish.
    for (const int end = position + frameCount; position < end;) {
        const int start = position;
        source.readPlaybackFrames(buffer.data(), static_cast<int>(buffer.size()), position);
        for (int frame = start; frame < position; ++frame) {
            // On a wrong frame, position has already moved past the whole block.
            if (buffer[static_cast<std::size_t>(frame - start)] != static_cast<float>(frame + offset))
                return frame;
        }
        QThread::usleep(1000);
    }
    return -1;
}
} // namespace

class RingsTest : public QObject
{
    Q_OBJECT

private slots:
    void recordingRingKeepsOrderAcrossThreads();
    void recordingRingDropsWholeBlocks();
    void noticesSoundThatNeverCame_data();
    void noticesSoundThatNeverCame();
    void playbackSurvivesASlowDisk();
    void jumpsFindTheirSound();
    void refreshReplacesTheSoundWithoutAGap();
    void refreshReplacesWhatIsBeingPlayed();
    void endsWithTheDocument();
    void leavesTheDocumentAloneAfterDetaching();
};

void RingsTest::recordingRingKeepsOrderAcrossThreads()
{
    constexpr int kCount = 400000;
    RecordingRing ring;
    // Holds 16387 ints, far fewer than are sent, so the data goes round the ring more than twenty
    // times and blocks of varying size fall across its end.
    ring.reset(64 * 1024 + 12);
    std::thread writer([&ring] {
        std::vector<int> block;
        for (int next = 0; next < kCount;) {
            block.clear();
            for (int size = 1 + next % 300; size > 0 && next < kCount; --size)
                block.push_back(next++);
            // A full ring takes nothing of a block, so the same block can simply be offered again
            // without repeating a part.
            while (!ring.write(block.data(), block.size() * sizeof(int)))
                std::this_thread::yield();
        }
    });
    std::vector<char> bytes;
    // readAll() appends, so bytes grows until everything has arrived.
    while (bytes.size() < kCount * sizeof(int))
        ring.readAll(bytes);
    // Joined before the comparisons: a failing one leaves the function, and destroying a running
    // std::thread ends the program.
    writer.join();
    const int *values = reinterpret_cast<const int *>(bytes.data());
    for (int i = 0; i < kCount; ++i)
        QCOMPARE(values[i], i);
}

void RingsTest::recordingRingDropsWholeBlocks()
{
    // Half a block would shift the channels of all that follows.
    RecordingRing ring;
    ring.reset(10);
    QVERIFY(ring.write("12345678", 8));
    // Two bytes are free, but three are refused as a whole. The next two then fill the ring to its
    // last byte.
    QVERIFY(!ring.write("abc", 3));
    QVERIFY(ring.write("yz", 2));
    std::vector<char> bytes;
    QCOMPARE(ring.readAll(bytes), std::size_t(10));
    QCOMPARE(QByteArray(bytes.data(), 10), QByteArray("12345678yz"));
    // Taking the count also resets it, so a loss is reported once.
    QCOMPARE(ring.takeDroppedBytes(), std::size_t(3));
    QCOMPARE(ring.takeDroppedBytes(), std::size_t(0));
}

void RingsTest::noticesSoundThatNeverCame_data()
{
    QTest::addColumn<double>("pauseSeconds"); // in the middle of an hour
    QTest::addColumn<double>("caughtUpSeconds");
    QTest::addColumn<double>("deviceRate");
    QTest::addColumn<double>("missingSeconds");
    QTest::newRow("steady") << 0.0 << 0.0 << 48000.0 << 0.0;
    // Ten frames a second add up to 36000 in the hour, or 0.75 s. That would round to 1, so a slow
    // device clock must be told apart from lost sound.
    QTest::newRow("slow clock") << 0.0 << 0.0 << 47990.0 << 0.0;
    QTest::newRow("late, but whole") << 20.0 << 20.0 << 48000.0 << 0.0;
    // 75 s of silence followed by 48 s of sound leaves 27 s that never came.
    QTest::newRow("the server's buffer ran over") << 75.0 << 48.0 << 48000.0 << 27.0;
}

void RingsTest::noticesSoundThatNeverCame()
{
    QFETCH(double, pauseSeconds);
    QFETCH(double, caughtUpSeconds);
    QFETCH(double, deviceRate);
    constexpr int kFrameBytes = 4;
    DeliveryClock clock;
    double time = 1000;
    for (int second = 0; second < 3600; ++second) {
        // One block with a second of sound for each second of the hour.
        clock.countBlock(static_cast<std::size_t>(deviceRate) * kFrameBytes, static_cast<std::int64_t>(time * 1e9));
        time += 1;
        if (second == 1800) {
            // The pause ends with one large block that holds what was kept meanwhile. In the rows
            // without a pause it is empty.
            clock.countBlock(static_cast<std::size_t>(caughtUpSeconds * deviceRate) * kFrameBytes,
                             static_cast<std::int64_t>((time + pauseSeconds) * 1e9));
            time += pauseSeconds;
        }
    }
    // Measured against the nominal rate, not the one of the device, and rounded to whole seconds.
    QTEST(std::round(clock.missingSeconds(48000.0 * kFrameBytes)), "missingSeconds");
}

void RingsTest::playbackSurvivesASlowDisk()
{
    SlowDocument document(1000000);
    // Declared after the document, so it is destroyed first and cannot read from one that is gone.
    ReadAheadSource source;
    source.setSource(&document, 1);
    QVERIFY(source.prepare(12345));
    int position = 12345;
    QCOMPARE(firstWrongFrame(source, position, 20000), -1);
    // A reserve of seconds has to be there after a moment; then the disk stops answering.
    QTRY_VERIFY(document.reads > 60);
    document.delayMs = 2000;
    // 400 blocks at about a millisecond each take far less than the 2 s of a single read, so this
    // sound has to be in memory already.
    QCOMPARE(firstWrongFrame(source, position, 200000), -1);
    QCOMPARE(source.takeMissedFrames(), 0);
    document.delayMs = 0;
}

void RingsTest::jumpsFindTheirSound()
{
    SlowDocument document(2000000);
    ReadAheadSource source;
    source.setSource(&document, 1);
    // Announces where the loop will jump to, so the jumps below need no prepare() of their own.
    source.setLoopStart(700000);
    QVERIFY(source.prepare(100));
    int position = 100;
    QCOMPARE(firstWrongFrame(source, position, 100000), -1);
    for (int round = 0; round < 3; ++round) { // the loop goes round
        position = 700000;
        QCOMPARE(firstWrongFrame(source, position, 50000), -1);
    }
    QVERIFY(source.prepare(1500000)); // the user clicks elsewhere
    position = 1500000;
    QCOMPARE(firstWrongFrame(source, position, 50000), -1);
    QCOMPARE(source.takeMissedFrames(), 0);

    // Slowed before the jump, so the sound cannot arrive in time. The block counts as missed, yet
    // position moves on by its 500 frames and playback keeps its time.
    document.delayMs = 300;
    position = 1990000; // nobody announced this one
    QCOMPARE(firstWrongFrame(source, position, 500), 1990000);
    QCOMPARE(position, 1990500);
    QCOMPARE(source.takeMissedFrames(), 500);
    document.delayMs = 0;
}

void RingsTest::refreshReplacesTheSoundWithoutAGap()
{
    SlowDocument document(3000000);
    ReadAheadSource source;
    source.setSource(&document, 1);
    source.prepare(0);
    QTRY_VERIFY(document.reads > 60);
    int position = 0;
    for (int version = 1; version <= 5; ++version) {
        const int reads = document.reads;
        document.offset = version * 1000000;
        source.refresh();
        std::vector<float> buffer(500);
        QElapsedTimer timer;
        timer.start();
        int start = 0;
        do {
            start = position;
            source.readPlaybackFrames(buffer.data(), 500, position);
            const float old = static_cast<float>(start + (version - 1) * 1000000);
            // Until the new sound arrives the old one has to go on. Silence or a sample from
            // another place matches neither value.
            QVERIFY(buffer[0] == old || buffer[0] == old + 1000000.0f);
            QThread::usleep(500);
        } while (buffer[0] < static_cast<float>(start + version * 1000000) && timer.elapsed() < 5000);
        QVERIFY(timer.elapsed() < 5000);
        // The reserve follows.
        QTRY_VERIFY(document.reads > reads + 60);
    }
    QCOMPARE(source.takeMissedFrames(), 0);
}

void RingsTest::refreshReplacesWhatIsBeingPlayed()
{
    SlowDocument document(4000);
    ReadAheadSource source;
    source.setSource(&document, 1);
    QVERIFY(source.prepare(0));
    // A loop that is shorter than a block, always in the middle of a copy.
    std::atomic<bool> ends{false};
    std::atomic<float> heard{0};
    // Reads the whole document from the start over and over without a pause, so a refresh has to
    // replace sound that is in use.
    std::thread callback([&] {
        std::vector<float> buffer(4000);
        while (!ends) {
            int position = 0;
            source.readPlaybackFrames(buffer.data(), 4000, position);
            heard = buffer.front();
        }
    });
    int offset = 0;
    for (bool isNew = true; isNew && offset < 50;) {
        document.offset = ++offset;
        source.refresh();
        // Gives the callback up to a second to hear the new offset; running out of time ends the
        // loop.
        isNew = QTest::qWaitFor([&] { return heard == static_cast<float>(offset); }, 1000);
    }
    // The thread has to be stopped and joined before the comparisons, which may leave the
    // function.
    ends = true;
    callback.join();
    QCOMPARE(offset, 50);
    QCOMPARE(source.takeMissedFrames(), 0);
}

void RingsTest::endsWithTheDocument()
{
    SlowDocument document(5000);
    ReadAheadSource source;
    source.setSource(&document, 1);
    QVERIFY(source.prepare(4000));
    // Filled with 7, so zeros behind the end of the document must have been written by the source.
    std::vector<float> buffer(2000, 7.0f);
    int position = 4000;
    // Only 1000 of the 2000 frames exist: index 999 is frame 4999, and silence follows. The answer
    // is false and position stops at the end.
    QVERIFY(!source.readPlaybackFrames(buffer.data(), 2000, position));
    QCOMPARE(position, 5000);
    QCOMPARE(buffer[999], 4999.0f);
    QCOMPARE(buffer[1000], 0.0f);
    QCOMPARE(buffer[1999], 0.0f);
}

void RingsTest::leavesTheDocumentAloneAfterDetaching()
{
    ReadAheadSource source;
    // Repeated with different starts, so that detaching meets the background reading at different
    // moments.
    for (int i = 0; i < 50; ++i) {
        auto document = std::make_unique<SlowDocument>(1000000);
        source.setSource(document.get(), 1);
        source.prepare(i * 1000);
        // No read may follow once this returns, because the document is destroyed at the end of
        // the round while the source lives on.
        source.setSource(nullptr, 1);
        const int reads = document->reads;
        QThread::usleep(300);
        QCOMPARE(int(document->reads), reads);
    }
}

QTEST_APPLESS_MAIN(RingsTest)
#include "RingsTest.moc"
