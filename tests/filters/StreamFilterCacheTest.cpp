/*
 * Checks that a StreamFilterCache gives the same filtered sound however it is read, leaves frames
 * outside its range alone, and reports fitting lengths and channels. The cache takes frames from a
 * NoiseSource and sends them through a SpectralFilter, and both are members shared by the tests.
 * Each test builds its own cache, and those that read sound first set the bands and, where needed,
 * the range.
 */
#include "filters/StreamFilterCache.h"
#include "devices/AudioStreamFormat.h"
#include "filters/FrequencyFilterData.h"
#include "filters/SpectralFilter.h"

#include <QTest>

#include <cmath>
#include <random>

namespace
{

constexpr int kBlock = 4096;
constexpr int kHalf = kBlock / 2;
constexpr int kFrames = 50000;

class NoiseSource : public PlaybackDataSource
{
public:
    NoiseSource()
    {
        // The fixed seed gives the same noise in each run, so a failure can be repeated.
        std::mt19937 random(5);
        std::uniform_real_distribution<float> value(-0.5f, 0.5f);
        for (float &sample : samples)
            sample = value(random);
    }
    int getNumFrames() const override { return kFrames; }
    int getNumChannels() const override { return 2; }
    int getChannelType() const override { return channelType; }
    // Writes one value per frame, from the first channel, or two interleaved ones.
    void readFrames(float *output, int start, int count, bool oneValue, bool) override
    {
        for (int frame = start; frame < start + count; ++frame) {
            for (int channel = 0; channel < (oneValue ? 1 : 2); ++channel)
                *output++ = at(frame, channel);
        }
    }
    float at(int frame, int channel) const
    {
        // Frames before the start and after the end are silence, so a reader may ask beyond both.
        // The test also keeps a negative frame from becoming a huge index.
        return frame >= 0 && frame < kFrames ? samples[static_cast<std::size_t>(2 * frame + channel)] : 0.0f;
    }
    bool readPlaybackFrames(float *, int, int &) override { return false; }
    void applyFadeRamp(float *, int, int, const FadeRampBuffer &) override {}

    std::vector<float> samples = std::vector<float>(2 * kFrames);
    int channelType = ChannelFormat::Stereo;
};

} // namespace

class StreamFilterCacheTest : public QObject
{
    Q_OBJECT

private slots:
    void anyOrderOfReadsGivesTheSameSound();
    void passesEverythingWithoutFilters();
    void filtersOnlyItsRange();
    void reportsChannelsAndLengths();

private:
    NoiseSource m_source;
    SpectralFilter m_filter{44100, kBlock};
};

void StreamFilterCacheTest::anyOrderOfReadsGivesTheSameSound()
{
    FrequencyFilterData bands;
    bands.filters = {{300, 3000, 1}};
    // Reads the whole sound in one go, as the reference for the pieces below.
    StreamFilterCache whole(&m_source, &m_filter, 60000);
    whole.setFilters(bands, {});
    std::vector<float> expected(2 * kFrames);
    whole.readFrames(expected.data(), 0, kFrames, false);

    // A small cache, read in jumps, steps back and pieces larger than it can hold.
    StreamFilterCache small(&m_source, &m_filter, 16384);
    std::mt19937 random(9);
    for (int i = 0; i < 200; ++i) {
        // Every third read moves forward by 600 frames, the others jump anywhere. Every tenth asks
        // for 30000 frames, cut at the end of the sound.
        const int start = i % 3 ? static_cast<int>(random() % kFrames) : i * 200;
        const int count = std::min<int>(kFrames - start, i % 10 ? random() % 3000 : 30000);
        std::vector<float> part(2 * static_cast<std::size_t>(count));
        small.readFrames(part.data(), start, count, false);
        // The values must be equal to the last bit, so the result may not depend on where a read
        // starts.
        QVERIFY2(std::equal(part.begin(), part.end(), expected.begin() + 2 * start), qPrintable(QString::number(i)));
        std::vector<float> left(static_cast<std::size_t>(count));
        // With one value per frame the cache gives the first channel, which is every second value
        // of the pair.
        small.readFrames(left.data(), start, count, true);
        for (std::size_t k = 0; k < left.size(); ++k)
            QCOMPARE(left[k], part[2 * k]);
    }
    std::vector<float> early(600);
    // The first 100 frames lie before the sound. With two channels they are 200 zeros, and value
    // 200 is the first real one.
    small.readFrames(early.data(), -100, 300, false);
    QVERIFY(std::all_of(early.begin(), early.begin() + 200, [](float value) { return value == 0; }));
    QCOMPARE(early[200], expected[0]);
}

void StreamFilterCacheTest::passesEverythingWithoutFilters()
{
    StreamFilterCache cache(&m_source, &m_filter, 16384);
    cache.setFilters({}, {});
    std::vector<float> out(2 * kFrames);
    cache.readFrames(out.data(), 0, kFrames, false);
    for (int frame = 0; frame < kFrames; ++frame)
        QVERIFY2(std::abs(out[static_cast<std::size_t>(2 * frame)] - m_source.at(frame, 0)) < 1e-3f,
                 qPrintable(QString::number(frame)));

    cache.setAlignedLength(false);
    int position = kFrames - 100;
    // The buffer starts with ones, so the zero at its end shows that the call clears what it
    // cannot fill. The position stops at the end of the sound.
    std::vector<float> last(400, 1.0f);
    QVERIFY(!cache.readPlaybackFrames(last.data(), 400, position));
    QCOMPARE(position, kFrames);
    QCOMPARE(last.back(), 0.0f);
}

void StreamFilterCacheTest::filtersOnlyItsRange()
{
    FrequencyFilterData mute;
    // 22050 Hz is half the sample rate, so this band mutes everything.
    mute.filters = {{0, 22050, 0}};
    mute.inclusive = false;
    StreamFilterCache cache(&m_source, &m_filter, 16384);
    cache.setFilters(mute, {10000, 20000});
    // Setting the range it already has is reported as no change.
    QVERIFY(!cache.setRange({10000, 20000}));
    cache.setFadeLength(100);
    std::vector<float> out(30000);
    cache.readFrames(out.data(), 0, 30000, true);
    // The fade lies outside the range, from 9900 to 10000 and from 20000 to 20100. Frame 9899 is
    // therefore still the exact source, frame 9999 is almost silent, and 20100 is exact again.
    QCOMPARE(out[9899], m_source.at(9899, 0));
    QVERIFY(std::abs(out[9999]) < 0.02f && std::abs(out[15000]) < 0.02f);
    QCOMPARE(out[20100], m_source.at(20100, 0));

    // What passes the filter is heard on both sides of an edge.
    cache.setFilters({}, {10000, 20000});
    cache.readFrames(out.data(), 0, 30000, true);
    // This includes the fades, where filtered and plain sound must add up to the full level.
    for (int frame = 0; frame < 30000; ++frame)
        QVERIFY2(std::abs(out[static_cast<std::size_t>(frame)] - m_source.at(frame, 0)) < 1e-3f,
                 qPrintable(QString::number(frame)));
}

void StreamFilterCacheTest::reportsChannelsAndLengths()
{
    StreamFilterCache cache(&m_source, &m_filter, 16384);
    QCOMPARE(cache.getNumChannels(), 2);
    // 10000 frames hold four whole half blocks of 2048, and one less can be finished: 3 * 2048 =
    // 6144. 4095 frames hold only one, which leaves none.
    QCOMPARE(cache.mapRange(10000), 6144);
    QCOMPARE(cache.mapRange(4095), 0);
    QCOMPARE(cache.getNumFrames(), cache.mapRange(kFrames));
    m_source.channelType = ChannelFormat::StereoLeft;
    QCOMPARE(cache.getNumChannels(), 1);
    // With kAllChannels the cache ignores that the source plays one side only.
    QCOMPARE(StreamFilterCache(&m_source, &m_filter, 1, StreamFilterCache::kAllChannels).getNumChannels(), 2);
    // The source outlives this test, so its channel type is put back.
    m_source.channelType = ChannelFormat::Stereo;
}

QTEST_GUILESS_MAIN(StreamFilterCacheTest)
#include "StreamFilterCacheTest.moc"
