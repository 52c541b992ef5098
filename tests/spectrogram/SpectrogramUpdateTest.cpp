/*
 * Checks the way of spectrogram columns from the update thread through the bitmap store to a
 * painter, and that no column is analysed twice without need. The sound holds its own frame
 * numbers and the analyzer writes them into the columns, so a misplaced column shows by its value.
 * Window ties input, model, thread and painter together: commit() sends the input to the thread,
 * which reports back through the repaint counter, and paintPending() then fetches the columns.
 * Some tests run the thread synchronously to count columns exactly; the others let it race with
 * painting.
 */
#include "support/TestSignals.h"

#include "analysis/Analyzer.h"
#include "analysis/FrequencyAndPitchAnalyzer.h"
#include "analysis/RangeModel.h"
#include "pitch/NsdfDetector.h"
#include "signal/BinColumnMap.h"
#include "spectrogram/ColumnExchange.h"
#include "spectrogram/FreqViewModelInput.h"
#include "spectrogram/FreqViewModelSpectrogram.h"
#include "spectrogram/FreqViewSpectrogramUpdateThread.h"

#include <QTest>

#include <numeric>

namespace
{

constexpr int kPixels = 50;
constexpr int kBins = 64;
constexpr int kWindow = 128;
constexpr int kColumns = 200;

/// A column shows its first frame, so that a painter can tell whether each column lies in its place.
class FrameNumberAnalyzer : public Analyzer
{
public:
    void analyzeColumn(const float *samples, float *column, const BinColumnMap &map, double *pitch, float) override
    {
        // The window is centred on its column, so its middle sample is the frame at column *
        // framesPerColumn, the value that wrongColumn() expects.
        std::fill_n(column, map.sampleCount(), samples[kWindow / 2]);
        *pitch = samples[kWindow / 2];
        ++columns;
    }
    // Atomic because the update thread counts while the test reads and resets it.
    std::atomic<int> columns{0};
};

/// Each frame holds its own number; exact up to 2^24.
std::vector<float> frameNumbers(int count)
{
    std::vector<float> samples(static_cast<std::size_t>(count));
    std::iota(samples.begin(), samples.end(), 0.0f);
    return samples;
}

FreqViewLayout layoutOf(int columns, double sampleRate = 44100.0)
{
    FreqViewLayout layout;
    layout.columnCount = columns;
    layout.pixelCount = kPixels;
    layout.binCount = kBins;
    layout.sampleRate = sampleRate;
    layout.scale.setSteps(kPixels);
    return layout;
}

/// Keeps the texture that the real painter keeps, one value per row.
class StandInPainter
{
public:
    explicit StandInPainter(SpectrogramBitmapStore *store)
        : m_store(store)
    {
    }

    /// True when another frame is needed.
    bool paint()
    {
        SpectrogramColumnSet &set = m_store->acquireForPainting();
        if (set.resetMarked)
            m_rows.clear();
        // Range and ring start have to be taken over before the chunks are copied, since row()
        // finds the slot through them. Without a reset, resize() keeps the rows already there, as
        // a set brings only new columns. The -1 marks rows that never arrived; no frame number is
        // negative.
        if (set.hasData()) {
            m_ringStart = set.ringStart;
            m_range = set.columnRange;
            m_framesPerColumn = set.framesPerColumn;
            m_rows.resize(static_cast<std::size_t>(set.ringSize), -1.0f);
        }
        for (int i = 0; i < set.chunkCount; ++i) {
            const ColumnChunk &chunk = set.chunks[i];
            for (int column = chunk.first; column < chunk.end; ++column)
                row(column) = *chunk.columnData(column);
        }
        m_pitch = set.pitchCurve.pitch;
        return m_store->releaseAfterPainting();
    }

    /// The first visible column whose picture or pitch is wrong, -1 when all are right.
    int wrongColumn()
    {
        for (int column = m_range.start; column < m_range.end; ++column) {
            const auto expected = static_cast<float>(column * m_framesPerColumn);
            if (row(column) != expected || m_pitch[static_cast<std::size_t>(column - m_range.start)] != expected)
                return column;
        }
        return -1;
    }
    const FrameRange &range() const { return m_range; }

private:
    float &row(int column)
    {
        // Scrolling moves the ring start instead of the rows. In a ring of 100 with range 100 to
        // 200 and ring start 0, column 150 is in slot 50. After a scroll to 150 the ring start is
        // 50, so column 150 is still in slot 50, and the new column 200 takes slot (50 + 50) % 100
        // = 0, where column 100 was.
        return m_rows[static_cast<std::size_t>((column - m_range.start + m_ringStart) %
                                               static_cast<int>(m_rows.size()))];
    }

    SpectrogramBitmapStore *m_store;
    std::vector<float> m_rows;
    std::vector<double> m_pitch;
    FrameRange m_range;
    int m_ringStart = 0;
    int m_framesPerColumn = 1;
};

/// One window: its model, its input, its thread. Repaint requests are counted as a view would queue them.
struct Window : FreqViewSpectrogramUpdateThread::Owner {
    Window(WaveViewModelDataSource *source, Analyzer *analyzer, int framesPerColumn = 64)
    {
        model.setAnalyzer(analyzer);
        model.setStreamFilterCache(source);
        model.setPitchOptions(layoutOf(kColumns), true, true, false);
        input.setDisplayMode(2, 0);
        input.setWindow(kWindow, kBins);
        input.setFramesPerColumn(framesPerColumn);
        input.setColumnCount(kColumns);
        input.setColorMapRange(-20.0, 60.0);
        input.setLength(source->getNumFrames());
        input.resetVisibleRange();
    }

    void onSpectrogramColumnsUpdated(const FrameRange &) override { ++repaints; }

    /// What the coordinator does after every change.
    void commit()
    {
        // The requested range becomes the visible one first, so that the thread is asked for the
        // new view. The pending level is cleared last because the request is decided by it and
        // takes it along.
        input.applyColumnRange();
        if (input.pendingUpdateLevel <= FreqViewModelInput::UpdateSelection)
            thread.requestUpdate(input);
        input.clearPendingUpdates();
    }
    void scrollTo(int column)
    {
        input.setColumnRange({column, column + kColumns});
        commit();
    }
    /// What the view does: paints on request, and again while the store asks for it.
    void paintPending()
    {
        // The counter is set to zero before painting, so a request that comes in meanwhile is kept
        // for the next call. Several requests are served by one paint.
        if (repaints.exchange(0) > 0 || paintAgain)
            paintAgain = painter.paint();
    }
    bool showsAll(int firstColumn)
    {
        paintPending();
        // wrongColumn() looks only at the range the painter has, so without comparing the range an
        // old but consistent picture would pass.
        return painter.range() == FrameRange(firstColumn, firstColumn + kColumns) && painter.wrongColumn() < 0;
    }

    FreqViewModelInput input;
    FreqViewModelSpectrogram model;
    StandInPainter painter{model.store()};
    std::atomic<int> repaints{0};
    bool paintAgain = false;
    // Declared last and therefore destroyed first, while the model and the counters that it uses
    // still exist.
    FreqViewSpectrogramUpdateThread thread{this, &model};
};

} // namespace

class SpectrogramUpdateTest : public QObject
{
    Q_OBJECT

private slots:
    void exchangeLosesNothing();
    void findsInvalidRanges_data();
    void findsInvalidRanges();
    void scrollAnalysesNewColumnsOnly_data();
    void scrollAnalysesNewColumnsOnly();
    void recordingAddsColumns();
    void columnsArriveAfterBlockedGui();
    void everyColumnLandsInPlace_data();
    void everyColumnLandsInPlace();
    void scaleChangeStartsAnew();
    void windowsShareAnAnalyzer();
};

/// The writer counts up in whatever buffer it is given; the reader must see every number, in order.
void SpectrogramUpdateTest::exchangeLosesNothing()
{
    constexpr int kNumbers = 20000;
    ColumnExchange exchange;
    std::vector<int> buffers[3];
    std::thread writer([&] {
        for (int number = 0; number < kNumbers; ++number) {
            // The vectors have no lock of their own: between beginWriting() and endWriting() the
            // buffer must belong to the writer alone, and between acquire() and release() to the
            // reader.
            buffers[exchange.beginWriting()].push_back(number);
            exchange.endWriting(true);
        }
    });
    int expected = 0;
    bool inOrder = true;
    while (expected < kNumbers && inOrder) {
        std::vector<int> &buffer = buffers[exchange.acquire()];
        for (const int number : buffer)
            inOrder = inOrder && number == expected++;
        // The writer appends to the buffer when it gets it back, so numbers left in it would be
        // read a second time.
        buffer.clear();
        exchange.release();
    }
    // Joined before the check, because QVERIFY returns on failure and destroying a thread that is
    // still joinable ends the program.
    writer.join();
    QVERIFY(inOrder);
}

// The old state is range 100 to 200 of a file of 1000 columns, in a ring of 100. Moving to 150
// keeps columns 150 to 200, and the shift is 100 - 150 = -50. Columns behind the end are not asked
// for: 950 to 1050 leaves 950 to 1000. A grown file keeps its old columns, while a shrunk one
// starts anew even though the range has not moved.
void SpectrogramUpdateTest::findsInvalidRanges_data()
{
    QTest::addColumn<FrameRange>("range");
    QTest::addColumn<FrameRange>("extent");
    QTest::addColumn<FrameRange>("kept");
    QTest::addColumn<int>("shift");
    QTest::addColumn<FrameRange>("first");
    QTest::addColumn<FrameRange>("second");
    QTest::addColumn<int>("ringStart");
    const FrameRange none;
    const FrameRange file(0, 1000);
    QTest::newRow("forward") << FrameRange(150, 250) << file << FrameRange(150, 200) << -50 << FrameRange(200, 250)
                             << none << 50;
    QTest::newRow("backward") << FrameRange(50, 150) << file << FrameRange(100, 150) << 50 << FrameRange(50, 100)
                              << none << 50;
    QTest::newRow("elsewhere") << FrameRange(500, 600) << file << none << 0 << FrameRange(500, 600) << none << 0;
    QTest::newRow("past the end") << FrameRange(950, 1050) << file << none << 0 << FrameRange(950, 1000) << none << 0;
    QTest::newRow("grown file") << FrameRange(150, 250) << FrameRange(0, 1100) << FrameRange(150, 200) << -50
                                << FrameRange(200, 250) << none << 50;
    QTest::newRow("shrunk file") << FrameRange(100, 200) << FrameRange(0, 150) << none << 0 << FrameRange(100, 150)
                                 << none << 0;
}

void SpectrogramUpdateTest::findsInvalidRanges()
{
    QFETCH(FrameRange, range);
    QFETCH(FrameRange, extent);
    RangeModel model;
    model.resetInvalidRanges();
    model.setRingSize(100);
    model.range = range;
    model.limit = model.extent = extent;
    model.computeInvalidRanges({100, 200}, {0, 1000}, false);
    QTEST(model.oldValidRange(), "kept");
    QTEST(model.shift(), "shift");
    QTEST(model.invalidRange(0), "first");
    QTEST(model.invalidRange(1), "second");
    QTEST(model.ringStart, "ringStart");
}

void SpectrogramUpdateTest::scrollAnalysesNewColumnsOnly_data()
{
    // The window is 128 frames long, so windows 64 frames apart share samples, while at 1000 there
    // are gaps between them that need not be read.
    QTest::addColumn<int>("framesPerColumn");
    QTest::newRow("overlapping windows") << 64;
    QTest::newRow("single windows") << 1000;
}

void SpectrogramUpdateTest::scrollAnalysesNewColumnsOnly()
{
    QFETCH(int, framesPerColumn);
    TestSignals::Source source(frameNumbers(1000 * framesPerColumn));
    FrameNumberAnalyzer analyzer;
    Window window(&source, &analyzer, framesPerColumn);
    window.thread.setSynchronous(true);
    window.commit();
    QCOMPARE(analyzer.columns, kColumns);
    QVERIFY(window.showsAll(0));

    analyzer.columns = 0;
    source.framesRead = 0;
    window.scrollTo(30);
    QCOMPARE(analyzer.columns, 30);
    QVERIFY(source.framesRead <= 30 * std::max(framesPerColumn, kWindow));
    window.scrollTo(20);
    QCOMPARE(analyzer.columns, 40);
    // Two scrolls came without a paint between them, and one paint may deliver only part of the
    // columns. Each call paints at most once, so a second one is allowed.
    QVERIFY(window.showsAll(20) || window.showsAll(20));
}

/// New sound costs only its own columns, and the finished take is shown up to its last frame.
void SpectrogramUpdateTest::recordingAddsColumns()
{
    constexpr int kFrames = 16; // of a column, a fraction of the window
    TestSignals::Source source(frameNumbers(50 * kFrames));
    FrameNumberAnalyzer analyzer;
    Window window(&source, &analyzer, kFrames);
    window.thread.setSynchronous(true);
    const auto columnsAfter = [&](int frames, bool grows) {
        // The samples can be exchanged here without stopping the thread only because it works
        // synchronously and is idle between commits.
        source.samples = frameNumbers(frames);
        window.input.setLength(frames, grows);
        const int before = analyzer.columns;
        window.commit();
        while (window.repaints > 0 || window.paintAgain)
            window.paintPending();
        return analyzer.columns - before;
    };
    const int atFirst = columnsAfter(50 * kFrames, true);
    // While the take grows, the last columns are held back until the frames around their centres
    // exist, so 50 columns of sound give fewer than 50.
    QVERIFY(atFirst < 50);
    QCOMPARE(columnsAfter(60 * kFrames, true), 10);
    QCOMPARE(window.painter.wrongColumn(), -1);
    QCOMPARE(window.painter.range(), FrameRange(0, atFirst + 10));
    columnsAfter(60 * kFrames, false);
    QCOMPARE(window.painter.range(), FrameRange(0, 60));
    // What was padded with silence at the end is analysed again when the take goes on.
    QCOMPARE(columnsAfter(61 * kFrames, true), atFirst + 11);
}

/// The GUI thread sends changes but paints nothing for a while, and then gets no further input.
void SpectrogramUpdateTest::columnsArriveAfterBlockedGui()
{
    TestSignals::Source source(frameNumbers(2000 * 64));
    FrameNumberAnalyzer analyzer;
    Window window(&source, &analyzer);
    window.thread.setSynchronous(true);
    window.commit();
    // Fifty scrolls by 10 columns go well beyond the 200 visible ones, so nothing of the first
    // picture is still in view when painting begins.
    for (int column = 10; column <= 500; column += 10)
        window.scrollTo(column);
    while (window.repaints > 0 || window.paintAgain)
        window.paintPending();
    QVERIFY(window.showsAll(500));
}

void SpectrogramUpdateTest::everyColumnLandsInPlace_data()
{
    QTest::addColumn<unsigned>("seed");
    for (unsigned seed = 1; seed <= 8; ++seed)
        QTest::addRow("run %u", seed) << seed;
}

/// Scrolls, jumps and zooms at random while painting now and then.
void SpectrogramUpdateTest::everyColumnLandsInPlace()
{
    QFETCH(unsigned, seed);
    constexpr int kFrames = 100000;
    TestSignals::Source source(frameNumbers(kFrames));
    FrameNumberAnalyzer analyzer;
    Window window(&source, &analyzer);
    window.commit();
    std::mt19937 random(seed);
    int column = 0;
    for (int step = 0; step < 300; ++step) {
        const int action = static_cast<int>(random() % 10);
        if (action < 6)
            column += static_cast<int>(random() % 80) - 40;
        else if (action == 6)
            column = static_cast<int>(random() % 1000);
        else if (action == 7)
            window.input.setFramesPerColumn(60 + static_cast<int>(random() % 100));
        // The view must lie wholly within the file, or its range would be cut at the end and
        // showsAll() could not match. At the widest zoom, 159 frames per column, the limit is 628
        // - 200 = 428.
        column = std::clamp(column, 0, kFrames / window.input.framesPerColumn - kColumns);
        window.scrollTo(column);
        if (random() % 3 == 0)
            window.paintPending();
    }
    // Each try also paints, so waiting here is what fetches the remaining columns once the thread
    // has finished them.
    QTRY_VERIFY(window.showsAll(column));
}

void SpectrogramUpdateTest::scaleChangeStartsAnew()
{
    TestSignals::Source source(frameNumbers(1000 * 64));
    FrameNumberAnalyzer analyzer;
    Window window(&source, &analyzer);
    window.commit();
    QTRY_VERIFY(window.showsAll(0));
    analyzer.columns = 0;
    LinLogConverter scale = layoutOf(kColumns).scale;
    scale.setRange(100.0, 400.0, false);
    window.model.store()->setFrequencyScale(scale);
    // The level asks only for new colours, yet all 200 columns must be analysed again, because
    // those in the store were made for the old scale.
    window.input.invalidate(FreqViewModelInput::UpdateColours);
    window.commit();
    QTRY_COMPARE(analyzer.columns, kColumns);
    QTRY_VERIFY(window.showsAll(0));
}

/// Settings change, the sound is exchanged and one window closes, each time with both threads stopped.
void SpectrogramUpdateTest::windowsShareAnAnalyzer()
{
    constexpr int kRate = 44100;
    TestSignals::Source plain(TestSignals::sine(kRate * 5, kRate, 440.0));
    TestSignals::Source filtered(TestSignals::sine(kRate * 5, kRate, 880.0));
    pitch::NsdfDetector detector(64, kRate, 0.85);
    FrequencyAndPitchAnalyzer analyzer;
    analyzer.setPitchFilter(&detector);
    analyzer.init(2 * kBins, kWindow, 6, kRate, 0.0);

    Window first(&plain, &analyzer);
    auto second = std::make_unique<Window>(&plain, &analyzer);
    const auto stopAll = [&] {
        first.thread.stop();
        if (second)
            second->thread.stop();
    };
    for (int step = 0; step < 60; ++step) {
        first.scrollTo(step * 7);
        if (second)
            second->scrollTo(step * 3);
        first.paintPending();
        if (step % 10 == 5) {
            stopAll();
            // Both windows use this analyzer, so both threads are stopped before init() changes
            // it, and the lock is held for as long as it takes.
            const std::lock_guard<std::mutex> lock(analyzer.mutex);
            analyzer.init(2 * kBins, kWindow, step % 7, kRate, 0.0);
        }
        if (step % 10 == 9) {
            stopAll();
            first.model.setStreamFilterCache(step % 20 == 9 ? &filtered : &plain);
            first.input.invalidate(FreqViewModelInput::UpdateAll);
        }
        if (step == 40)
            second.reset();
    }
    // The last request may have been stopped before it began.
    first.thread.resume();
    // Only the start, 59 * 7 = 413, is compared, since a sine holds no frame numbers to check
    // columns by.
    QTRY_VERIFY((first.paintPending(), first.painter.range().start == 59 * 7));
}

QTEST_GUILESS_MAIN(SpectrogramUpdateTest)
#include "SpectrogramUpdateTest.moc"
