/*
 * Checks the envelope of block maxima, minima and RMS values kept over a sound held in memory.
 * Edits change the samples first and tell the envelope afterwards; a second envelope rebuilt from
 * the same samples then serves as the reference, so incremental updates must end where a full
 * rebuild does. Peak queries, the peak file, cancelling and the display output built on the
 * envelope are checked against values taken directly from the samples. The random numbers come
 * from fixed seeds, so a failure repeats.
 */
#include "blocks/WaveformEnvelope.h"
#include "audio/WaveViewModelDataSource.h"
#include "interfaces/WaveViewLoadListener.h"
#include "timeruler/WaveViewModelInput.h"
#include "timeruler/WaveViewModelOutput.h"

#include <QFile>
#include <QTemporaryDir>
#include <QTest>

#include <cmath>
#include <numeric>
#include <random>

namespace
{

// Samples stay within ±0.9, so a test can write 0.95 and be sure that it becomes the new peak. The
// vector is public because the tests edit it directly; the envelope learns of that only through
// its on... calls or a rebuild.
class MemorySource : public WaveViewModelDataSource
{
public:
    explicit MemorySource(int frames, unsigned seed = 1)
    {
        std::mt19937 random(seed);
        std::uniform_real_distribution<float> value(-0.9f, 0.9f);
        for (int i = 0; i < frames; ++i)
            samples.push_back(value(random));
    }
    int getNumFrames() const override { return static_cast<int>(samples.size()); }
    // Frames past the end read as silence, so a request that overlaps the end still fills the
    // whole output buffer.
    void readFrames(float *output, int start, int count, bool, bool) override
    {
        for (int i = 0; i < count; ++i)
            output[i] = start + i < getNumFrames() ? samples[static_cast<std::size_t>(start + i)] : 0.0f;
    }
    std::vector<float> samples;
};

// Cancels after a set number of progress reports. With reports = 1 the first report returns true
// and leaves 0, the second returns false and leaves -1, and from then on isCancelled() is true.
// With the default 0 the first report already cancels.
struct Cancel : WaveViewLoadListener {
    void setActionTextById(int) override {}
    void setActionText(const QString &, bool) override {}
    bool reportProgress(int) override { return reports-- > 0; }
    bool isCancelled() override { return reports < 0; }
    void completed(bool) override {}

    int reports = 0; ///< before the cancel
};

/// A description of the first difference; empty when the envelopes agree.
QString difference(const WaveformEnvelope &a, const WaveformEnvelope &b)
{
    // Extremes and the peak must agree exactly because they are copies of single samples. RMS
    // values are sums, whose rounding may depend on how the blocks were put together, so those get
    // a tolerance of 1e-5.
    if (a.frameCount() != b.frameCount() || std::abs(a.peakAmplitude() - b.peakAmplitude()) > 0)
        return QStringLiteral("length or peak");
    for (int i = 0; i < WaveformEnvelope::kLevels; ++i) {
        if (a.level(i).maxima != b.level(i).maxima || a.level(i).minima != b.level(i).minima)
            return QStringLiteral("extremes of level %1").arg(i);
        for (std::size_t k = 0; k < a.level(i).rms.size(); ++k)
            if (std::abs(a.level(i).rms[k] - b.level(i).rms[k]) > 1e-5f)
                return QStringLiteral("rms %1 of level %2").arg(k).arg(i);
    }
    return {};
}

} // namespace

class WaveformEnvelopeTest : public QObject
{
    Q_OBJECT

private slots:
    void describesEveryBlock();
    void followsEdits_data();
    void followsEdits();
    void recordingContinuesTheTail();
    void findsExactPeaks();
    void peakFileSurvivesOnlyWhenWhole();
    void cancelLeavesNothingHalfDone();
    void displayScrollsAndZooms_data();
    void displayScrollsAndZooms();
};

// Compares each level with values computed straight from the samples, so the other tests may use a
// rebuilt envelope as their reference.
void WaveformEnvelopeTest::describesEveryBlock()
{
    MemorySource source(140000);
    WaveformEnvelope envelope(&source);
    QVERIFY(envelope.rebuild(nullptr));
    for (int i = 0; i < WaveformEnvelope::kLevels; ++i) {
        const WaveformEnvelope::Level &level = envelope.level(i);
        const int size = WaveformEnvelope::kBlockSizes[static_cast<std::size_t>(i)];
        // Integer division: only whole blocks have an entry, and frames after the last whole block
        // are not in the level.
        QCOMPARE(level.count(), envelope.frameCount() / size);
        for (int block = 0; block < level.count(); ++block) {
            const auto from = source.samples.begin() + block * size;
            const auto k = static_cast<std::size_t>(block);
            QCOMPARE(level.maxima[k], *std::max_element(from, from + size));
            QCOMPARE(level.minima[k], *std::min_element(from, from + size));
            // The start value 0.0 makes the sum run in double; a float sum over a long block could
            // drift past the tolerance.
            const double squares = std::inner_product(from, from + size, from, 0.0);
            QVERIFY(std::abs(level.rms[k] - std::sqrt(squares / size)) < 1e-5);
        }
    }
}

// Each row gives the edit as a start, a number of frames taken out there and a number put in. The
// rows pair multiples of 256 with odd numbers, so blocks after the edit either move as a whole or
// have to be computed again from shifted samples.
void WaveformEnvelopeTest::followsEdits_data()
{
    QTest::addColumn<int>("start");
    QTest::addColumn<int>("removed");
    QTest::addColumn<int>("inserted");
    QTest::newRow("whole blocks removed") << 512 << 2560 << 0;
    QTest::newRow("odd range removed") << 500 << 501 << 0;
    QTest::newRow("whole blocks inserted") << 256 * 300 << 0 << 1024;
    QTest::newRow("odd range inserted") << 1 << 0 << 255;
    QTest::newRow("whole blocks replaced") << 1024 << 256 << 512;
    QTest::newRow("odd range replaced") << 70000 << 300 << 301;
    // 99840 + 160 = 100000, so this range ends exactly with the sound.
    QTest::newRow("up to the end") << 99840 << 160 << 0;
    QTest::newRow("at the end") << 100000 << 0 << 256;
    QTest::newRow("everything") << 0 << 100000 << 0;
}

void WaveformEnvelopeTest::followsEdits()
{
    QFETCH(int, start);
    QFETCH(int, removed);
    QFETCH(int, inserted);
    MemorySource source(100000);
    WaveformEnvelope envelope(&source);
    QVERIFY(envelope.rebuild(nullptr));

    const MemorySource other(inserted, 2);
    const auto from = source.samples.begin() + start;
    // erase() returns the position after the removed frames, and the new ones go in there. The
    // samples must be changed before the envelope is told, since it can only read the new state
    // from the source.
    source.samples.insert(source.samples.erase(from, from + removed), other.samples.begin(), other.samples.end());
    // A removed or replaced range is given in frames of the old sound, an inserted range in frames
    // of the new one. A replacement carries the new length separately: 300 frames out and 301 in
    // at 70000 is {70000, 70300} with 301.
    if (inserted == 0)
        envelope.onFramesRemoved({start, start + removed});
    else if (removed == 0)
        envelope.onFramesInserted({start, start + inserted});
    else
        envelope.onFramesReplaced({start, start + removed}, inserted);

    WaveformEnvelope expected(&source);
    expected.rebuild(nullptr);
    QCOMPARE(difference(envelope, expected), QString());

    // The crop below needs up to 1999 + 2999 = 4998 frames. The row that removes everything has
    // none left and stops here.
    if (source.samples.size() < 5000)
        return;
    // The start is folded into the first 2000 frames, so the rows crop at different offsets: 76800
    // gives 800 to 3799. The end is exclusive, which leaves 2999 frames.
    const FrameRange kept(start % 2000, start % 2000 + 2999);
    source.samples = {source.samples.begin() + kept.start, source.samples.begin() + kept.end};
    envelope.onFramesCropped(kept);
    expected.rebuild(nullptr);
    QCOMPARE(difference(envelope, expected), QString());

    // 0.95 lies above everything the generator makes, so a one-frame change must also raise the
    // overall peak.
    source.samples[1100] = 0.95f;
    envelope.onFramesModified({1100, 1101});
    expected.rebuild(nullptr);
    QCOMPARE(difference(envelope, expected), QString());
    QCOMPARE(envelope.peakAmplitude(), 0.95f);
}

// Starts from 70123 frames, which is not a multiple of 256, so the first appended samples have to
// complete a block that was begun by the rebuild.
void WaveformEnvelopeTest::recordingContinuesTheTail()
{
    MemorySource source(70123);
    WaveformEnvelope envelope(&source);
    envelope.rebuild(nullptr);
    // In pieces of any size, whether or not the source has them already.
    const MemorySource take(150000, 3);
    // Piece sizes run 1, 3, 9 up to 2187, then 6561 % 4001 = 2560 and so on. 4001 is prime, so the
    // size never becomes 0 and the loop cannot stall; min() trims the last piece to what is left.
    for (std::size_t done = 0, piece = 1; done < take.samples.size(); done += piece, piece = piece * 3 % 4001) {
        piece = std::min(piece, take.samples.size() - done);
        source.samples.insert(source.samples.end(), &take.samples[done], &take.samples[done] + piece);
        envelope.appendSamples(&take.samples[done], static_cast<int>(piece));
    }
    WaveformEnvelope expected(&source);
    expected.rebuild(nullptr);
    QCOMPARE(difference(envelope, expected), QString());
}

void WaveformEnvelopeTest::findsExactPeaks()
{
    MemorySource source(2000);
    std::fill(source.samples.begin(), source.samples.end(), 0.0f);
    WaveformEnvelope envelope(&source);
    envelope.rebuild(nullptr);
    // Silence has no finite level in dB; -150 is the floor that is reported instead.
    QCOMPARE(envelope.peakDb(), -150.0f);
    source.samples[150] = -0.5f;
    source.samples[700] = 0.25f;
    source.samples[1999] = 0.75f;
    envelope.rebuild(nullptr);
    // The sample is -0.5, so the answer is a magnitude. The next range starts at 151 and ends
    // before 1999, leaving out the larger samples on both sides by one frame; an answer taken from
    // whole blocks would include them.
    QCOMPARE(envelope.getPeakAmplitude({100, 200}), 0.5f);
    QCOMPARE(envelope.getPeakAmplitude({151, 1999}), 0.25f);
    QCOMPARE(envelope.getPeakAmplitude({0, 2000}), 0.75f);
    // An empty range has the peak 0, which differs from the negative result of a cancelled search.
    QCOMPARE(envelope.getPeakAmplitude({10, 10}), 0.0f);
    // Cancelled at either edge, it must not answer with the peak of the rest.
    for (const int reports : {0, 1}) {
        Cancel cancel;
        cancel.reports = reports;
        QVERIFY(envelope.getPeakAmplitude({151, 1999}, &cancel) < 0);
    }
    float peak = 0;
    // getBlockPeak() may decline: it does so for 600 to 700, and for 512 to 1024 it finds the 0.25
    // at frame 700.
    QVERIFY(!envelope.getBlockPeak({600, 700}, peak));
    QVERIFY(envelope.getBlockPeak({512, 1024}, peak));
    QCOMPARE(peak, 0.25f);
}

// A peak file must be refused when it belongs to a sound of another length, holds an impossible
// count or is cut short.
void WaveformEnvelopeTest::peakFileSurvivesOnlyWhenWhole()
{
    const QTemporaryDir folder;
    const std::string path = folder.filePath("peaks").toStdString();
    MemorySource source(70000);
    WaveformEnvelope envelope(&source);
    envelope.rebuild(nullptr);
    QVERIFY(envelope.writeFile(path));
    QVERIFY(!envelope.writeFile("/nowhere/peaks"));

    WaveformEnvelope loaded(&source);
    QVERIFY(loaded.readFile(path));
    QCOMPARE(difference(loaded, envelope), QString());

    // A single frame more than the file was written for is enough to refuse it.
    MemorySource longer(70001);
    QVERIFY(!WaveformEnvelope(&longer).readFile(path));
    QFile file(QString::fromStdString(path));
    // Overwriting four bytes in place leaves the file length as it was, so the count itself has to
    // be checked before it is used.
    QVERIFY(file.open(QIODevice::ReadWrite));
    file.seek(28);
    file.write("\xff\xff\xff\x7f", 4); // absurd block count
    file.close();
    QVERIFY(!loaded.readFile(path));
    QVERIFY(file.resize(file.size() - 1));
    QVERIFY(!loaded.readFile(path));
    // Both refused reads went to an envelope that was already filled. It must still hold its
    // earlier contents, so nothing may be replaced until a file has been accepted.
    QCOMPARE(difference(loaded, envelope), QString());
}

// The first progress report already cancels. The envelope must then be empty and say so with a
// frame count of 0, instead of offering the blocks done so far.
void WaveformEnvelopeTest::cancelLeavesNothingHalfDone()
{
    MemorySource source(300000);
    WaveformEnvelope envelope(&source);
    Cancel cancel;
    QVERIFY(!envelope.rebuild(&cancel));
    QCOMPARE(envelope.level(0).count(), 0);
    QCOMPARE(envelope.frameCount(), 0);
}

// One row for each way of drawing: 5 frames per pixel shows single samples, while 100 and 1024 are
// above the limit of 12 and show a minimum and maximum per pixel.
void WaveformEnvelopeTest::displayScrollsAndZooms_data()
{
    QTest::addColumn<int>("framesPerPixel");
    QTest::newRow("samples") << 5;
    QTest::newRow("from the sound") << 100;
    QTest::newRow("from blocks") << 1024;
}

void WaveformEnvelopeTest::displayScrollsAndZooms()
{
    QFETCH(int, framesPerPixel);
    constexpr int kWidth = 40;
    MemorySource source(200000);
    WaveformEnvelope envelope(&source);
    envelope.rebuild(nullptr);
    WaveViewModelInput input;
    input.setAvailableWidth(kWidth);
    input.setUsedWidth(kWidth, false, true);
    WaveViewModelOutput output(&envelope);

    // Scrolling forth and back must give what a fresh display shows.
    for (const int firstPixel : {0, 10, 75, 70, 90}) {
        input.setRange({firstPixel * framesPerPixel, (firstPixel + kWidth) * framesPerPixel});
        // update() comes before the pending ranges are filled, and the marks on output and input
        // are cleared last, so the next round starts with only its own scroll as a change.
        output.update(input);
        output.updatePendingRanges();
        output.resetInvalidRanges();
        input.markClean();
        QCOMPARE(output.blockMode, framesPerPixel > 12);
        if (!output.blockMode) {
            QCOMPARE(output.samples.size(), std::size_t(kWidth * framesPerPixel));
            QCOMPARE(output.samples[7], source.samples[static_cast<std::size_t>(firstPixel * framesPerPixel + 7)]);
            continue;
        }
        for (int pixel = firstPixel; pixel < firstPixel + kWidth; ++pixel) {
            const auto begin = source.samples.begin() + pixel * framesPerPixel;
            const auto [minimum, maximum] = std::minmax_element(begin, begin + framesPerPixel);
            // Pixels are addressed by their number counted from the start of the sound, not by
            // their column in the window.
            QCOMPARE(output.pixel(pixel).firstFrame, pixel * framesPerPixel);
            QCOMPARE(output.pixel(pixel).maximum, *maximum);
            QCOMPARE(output.pixel(pixel).minimum, *minimum);
        }
    }
    // A position far to the left of the sound is held at frame 0 and never gives a negative frame.
    QCOMPARE(input.pixelToFrame(-1000), 0);
}

QTEST_MAIN(WaveformEnvelopeTest)
#include "WaveformEnvelopeTest.moc"
