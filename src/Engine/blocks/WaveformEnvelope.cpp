/*
 * Reduces sound to maxima, minima and root mean squares of blocks in five sizes, each four times
 * the one before. computeBlocks measures the finest level from the source, and buildLevels derives
 * the coarser levels and the peak from it without reading sound again. After an edit the handlers
 * first mend the finest level, then call buildLevels. Recording takes another path: appendSamples
 * fills one accumulator for each level and passes full blocks upwards. buildLevels, clear and
 * readFile reset m_accumulating, so that the next append starts from the new end of the sound.
 */
#include "blocks/WaveformEnvelope.h"

#include "audio/WaveViewModelDataSource.h"
#include "foundation/Files.h"
#include "interfaces/WaveViewLoadListener.h"
#include "texts/StringTable.h"

#include <QFile>
#include <QSaveFile>

#include <algorithm>
#include <cmath>
#include <cstdint>

namespace
{

constexpr int kBlock = WaveformEnvelope::kBlockSizes[0];
/// Blocks read from the source at once.
constexpr int kChunkBlocks = 256;
constexpr float kSilenceDb = -150.0f;

struct Statistics {
    float maximum = 0;
    float minimum = 0;
    float squares = 0;
};

/// In lanes, so that the compiler can use vector instructions without reordering a single sum.
Statistics measure(const float *samples, int count)
{
    constexpr int kLanes = 8;
    Statistics result;
    int i = 0;
    // The lanes start from real samples rather than 0, so that a block wholly above or below zero
    // keeps its true extremes. With 20 samples the lanes take 16 and the last loop takes 4.
    if (count >= kLanes) {
        float maxima[kLanes];
        float minima[kLanes];
        float squares[kLanes] = {};
        std::copy_n(samples, kLanes, maxima);
        std::copy_n(samples, kLanes, minima);
        for (; i + kLanes <= count; i += kLanes) {
            // Unrolled first, the lanes no longer become vectors.
#pragma GCC unroll 1
            for (int lane = 0; lane < kLanes; ++lane) {
                const float value = samples[i + lane];
                maxima[lane] = value > maxima[lane] ? value : maxima[lane];
                minima[lane] = value < minima[lane] ? value : minima[lane];
                squares[lane] += value * value;
            }
        }
        result.maximum = *std::max_element(maxima, maxima + kLanes);
        result.minimum = *std::min_element(minima, minima + kLanes);
        for (const float square : squares)
            result.squares += square;
    } else if (count > 0) {
        result.maximum = result.minimum = samples[0];
    }
    for (; i < count; ++i) {
        result.maximum = std::max(result.maximum, samples[i]);
        result.minimum = std::min(result.minimum, samples[i]);
        result.squares += samples[i] * samples[i];
    }
    return result;
}

/// Broken float files hold anything; a display and a peak file need numbers.
float finite(float value)
{
    return std::isfinite(value) ? value : 0.0f;
}

float largest(float maximum, float minimum)
{
    // The larger swing can be the negative one: 0.3 and -0.8 give 0.8.
    return std::max(std::abs(maximum), std::abs(minimum));
}

float largestOfBlocks(const WaveformEnvelope::Level &level, int first, int end)
{
    // max_element on an empty range returns its end, which must not be read.
    if (first >= end)
        return 0;
    return largest(*std::max_element(level.maxima.begin() + first, level.maxima.begin() + end),
                   *std::min_element(level.minima.begin() + first, level.minima.begin() + end));
}

} // namespace

void WaveformEnvelope::Accumulator::add(const float *samples, int frames)
{
    const Statistics part = measure(samples, frames);
    add({part.maximum, part.minimum, part.squares, frames});
}

void WaveformEnvelope::Accumulator::add(const Accumulator &other)
{
    // An empty accumulator holds zeros that are no samples. Skipping it here, and overwriting when
    // this one is empty, keeps 0 from becoming the maximum of a block from -0.6 to -0.2.
    if (other.count == 0)
        return;
    maximum = count == 0 ? other.maximum : std::max(maximum, other.maximum);
    minimum = count == 0 ? other.minimum : std::min(minimum, other.minimum);
    squares += other.squares;
    count += other.count;
}

WaveformEnvelope::WaveformEnvelope(WaveViewModelDataSource *source)
    : m_source(source)
{
}

void WaveformEnvelope::clear()
{
    m_frameCount = 0;
    m_peakAmplitude = 1.0f;
    m_levels = {};
    m_accumulating = false;
}

bool WaveformEnvelope::rebuild(WaveViewLoadListener *progress)
{
    clear();
    m_frameCount = m_source->getNumFrames();
    // Rounds down: 1000 frames give 3 blocks, and the last 232 frames stay out until more sound
    // completes their block.
    const int blocks = m_frameCount / kBlock;
    m_levels[0].resize(blocks);
    if (!computeBlocks(0, blocks, progress)) {
        clear();
        return false;
    }
    buildLevels(0);
    return true;
}

// Expects the finest level to be sized to at least end already, and overwrites the blocks from
// first up to, not including, end.
bool WaveformEnvelope::computeBlocks(int first, int end, WaveViewLoadListener *progress)
{
    Level &level = m_levels[0];
    std::vector<float> samples(static_cast<std::size_t>(std::min(kChunkBlocks, std::max(0, end - first)) * kBlock));
    int reported = -1;
    if (progress && end > first)
        progress->setActionTextById(StringTable::LoadingPeakData);
    for (int chunk = first; chunk < end; chunk += kChunkBlocks) {
        const int count = std::min(kChunkBlocks, end - chunk);
        m_source->readFrames(samples.data(), chunk * kBlock, count * kBlock, true);
        for (int i = 0; i < count; ++i) {
            const Statistics block = measure(samples.data() + i * kBlock, kBlock);
            const auto k = static_cast<std::size_t>(chunk + i);
            level.maxima[k] = finite(block.maximum);
            level.minima[k] = finite(block.minimum);
            // Squares of very large samples, 1e30 for example, overflow a float to infinity. The
            // block then gets 0 here but keeps its finite maximum.
            level.rms[k] = finite(std::sqrt(block.squares / kBlock));
        }
        const int percent = static_cast<int>((chunk - first) * 100LL / (end - first));
        if (progress && percent != reported && !progress->reportProgress(percent))
            return false;
        reported = percent;
    }
    return true;
}

// Needs the finest level sized to m_frameCount. Rounding down in steps of four gives the same as
// rounding down once, so the four finer blocks of each coarse block exist.
void WaveformEnvelope::buildLevels(int firstBlock)
{
    for (std::size_t i = 1; i < kLevels; ++i) {
        const Level &fine = m_levels[i - 1];
        Level &coarse = m_levels[i];
        coarse.resize(m_frameCount / kBlockSizes[i]);
        // A changed block alters the coarse block around it: 21 becomes 5, 1, 0 and 0. From there
        // to the end everything is computed anew, because an edit may have shifted what follows.
        firstBlock /= 4;
        for (auto block = static_cast<std::size_t>(firstBlock); block < coarse.maxima.size(); ++block) {
            const std::size_t from = 4 * block;
            coarse.maxima[block] = *std::max_element(&fine.maxima[from], &fine.maxima[from] + 4);
            coarse.minima[block] = *std::min_element(&fine.minima[from], &fine.minima[from] + 4);
            // Squares can be averaged, as the four blocks have equal length; the roots can't. 0.1,
            // 0.1, 0.1 and 0.7 give the root of 0.13, about 0.36, not their mean of 0.25.
            float squares = 0;
            for (std::size_t k = from; k < from + 4; ++k)
                squares += fine.rms[k] * fine.rms[k];
            coarse.rms[block] = std::sqrt(squares / 4);
        }
    }
    // Searched again over the whole level, because the edit may have removed or quietened the
    // loudest block.
    m_peakAmplitude = m_levels[0].count() > 0 ? largestOfBlocks(m_levels[0], 0, m_levels[0].count()) : 1.0f;
    m_accumulating = false;
}

bool WaveformEnvelope::onFramesRemoved(const FrameRange &removed, WaveViewLoadListener *progress)
{
    return onFramesReplaced(removed, 0, progress);
}

bool WaveformEnvelope::onFramesInserted(const FrameRange &inserted, WaveViewLoadListener *progress)
{
    return onFramesReplaced({inserted.start, inserted.start}, inserted.length(), progress);
}

bool WaveformEnvelope::onFramesModified(const FrameRange &modified, WaveViewLoadListener *progress)
{
    if (modified.isEmpty())
        return true;
    // The length is unchanged, so blocks outside the range stay valid. For frames 300 to 600,
    // first is 1 and the end is 599 / 256 + 1 = 3, so blocks 1 and 2 are measured.
    const int first = modified.start / kBlock;
    if (!computeBlocks(first, std::min((modified.end - 1) / kBlock + 1, m_levels[0].count()), progress))
        return false;
    buildLevels(first);
    return true;
}

bool WaveformEnvelope::onFramesCropped(const FrameRange &kept, WaveViewLoadListener *progress)
{
    m_frameCount = m_source->getNumFrames();
    const int blocks = m_frameCount / kBlock;
    const int first = kept.start / kBlock;
    // With the start on a block boundary, new block k is old block first + k, and nothing has to
    // be read. Keeping 512 to 2000 gives first 2 and 5 blocks: old blocks 2 to 6 stay, and the
    // resize drops what follows.
    if (kept.start % kBlock == 0 && first + blocks <= m_levels[0].count()) {
        for (std::vector<float> *values : {&m_levels[0].maxima, &m_levels[0].minima, &m_levels[0].rms})
            values->erase(values->begin(), values->begin() + first);
        m_levels[0].resize(blocks);
    } else {
        m_levels[0].resize(blocks);
        if (!computeBlocks(0, blocks, progress))
            return false;
    }
    buildLevels(0);
    return true;
}

bool WaveformEnvelope::onFramesReplaced(const FrameRange &replaced, int newFrames, WaveViewLoadListener *progress)
{
    m_frameCount = m_source->getNumFrames();
    const int blocks = m_frameCount / kBlock;
    int first = replaced.start / kBlock;
    const int removedBlocks = replaced.length() / kBlock;
    const int newBlocks = newFrames / kBlock;
    const bool aligned = replaced.start % kBlock == 0 && replaced.length() % kBlock == 0 && newFrames % kBlock == 0;
    // When whole blocks replace whole blocks, the ones behind just move and keep their values. The
    // last test compares the count after the splice with the source; an envelope out of step with
    // it takes the other path.
    if (aligned && first + removedBlocks <= m_levels[0].count() &&
        m_levels[0].count() - removedBlocks + newBlocks == blocks) {
        for (std::vector<float> *values : {&m_levels[0].maxima, &m_levels[0].minima, &m_levels[0].rms}) {
            values->erase(values->begin() + first, values->begin() + first + removedBlocks);
            values->insert(values->begin() + first, static_cast<std::size_t>(newBlocks), 0.0f);
        }
        if (!computeBlocks(first, first + newBlocks, progress))
            return false;
    } else {
        // Blocks behind the change now start at other frames, so they are measured again. The
        // minimum also covers blocks that the envelope lacked before.
        first = std::min({first, m_levels[0].count(), blocks});
        m_levels[0].resize(blocks);
        if (!computeBlocks(first, blocks, progress))
            return false;
    }
    buildLevels(first);
    return true;
}

void WaveformEnvelope::startAccumulators()
{
    m_accumulators = {};
    std::vector<float> tail;
    // For 1300 frames the finest level ends at frame 1280, so the first accumulator gets 20
    // frames. Level 1 has one block of 1024, so its accumulator gets finest block 4, and that of
    // level 2 gets the single block of level 1.
    readSamples({m_levels[0].count() * kBlock, m_frameCount}, tail);
    m_accumulators[0].add(tail.data(), static_cast<int>(tail.size()));
    for (std::size_t i = 1; i < kLevels; ++i) {
        const Level &fine = m_levels[i - 1];
        for (auto k = static_cast<std::size_t>(4 * m_levels[i].count()); k < fine.maxima.size(); ++k) {
            const int frames = kBlockSizes[i - 1];
            // Squaring the root mean square and multiplying by the frames restores the sum of
            // squares that the accumulators add up.
            m_accumulators[i].add(
                {fine.maxima[k], fine.minima[k], static_cast<double>(fine.rms[k]) * fine.rms[k] * frames, frames});
        }
    }
    m_accumulating = true;
}

void WaveformEnvelope::appendSamples(const float *samples, int count)
{
    // Must come before m_frameCount grows, since the tail read from the source ends at the old
    // count. The new samples come from the argument instead.
    if (!m_accumulating)
        startAccumulators();
    m_frameCount += count;
    while (count > 0) {
        // Stops at the block boundary, so that an accumulator reaches its block size exactly and
        // the test for equality below can't be jumped over.
        const int piece = std::min(count, kBlock - m_accumulators[0].count);
        m_accumulators[0].add(samples, piece);
        samples += piece;
        count -= piece;
        // A full block may complete the next level's block in turn: starting from empty, the
        // fourth finest block also finishes the first block of level 1 in the same pass.
        for (std::size_t i = 0; i < kLevels && m_accumulators[i].count == kBlockSizes[i]; ++i) {
            const Accumulator block = std::exchange(m_accumulators[i], {});
            if (i == 0) {
                const float peak = largest(block.maximum, block.minimum);
                // The first block replaces the 1 that stands for an empty envelope, so the count
                // is tested before the block is pushed.
                m_peakAmplitude = m_levels[0].count() == 0 ? peak : std::max(m_peakAmplitude, peak);
            }
            m_levels[i].maxima.push_back(block.maximum);
            m_levels[i].minima.push_back(block.minimum);
            m_levels[i].rms.push_back(static_cast<float>(std::sqrt(block.squares / block.count)));
            if (i + 1 < kLevels)
                m_accumulators[i + 1].add(block);
        }
    }
}

float WaveformEnvelope::getPeakAmplitude(const FrameRange &range, WaveViewLoadListener *progress) const
{
    const FrameRange wanted = range.intersection({0, m_source->getNumFrames()});
    const int channels = std::max(1, m_source->getNumChannels());
    constexpr int kChunk = 44100;
    std::vector<float> samples(static_cast<std::size_t>(std::min(kChunk, wanted.length()) * channels));
    if (progress)
        progress->setActionTextById(StringTable::LoadingPeakData);
    float peak = 0;
    const auto addSamples = [&](int from, int to) {
        for (int frame = from; frame < to; frame += kChunk) {
            if (progress && !progress->reportProgress(static_cast<int>((frame - from) * 100LL / (to - from))))
                return false;
            const int count = std::min(kChunk, to - frame);
            m_source->readFrames(samples.data(), frame, count, channels == 1);
            const Statistics part = measure(samples.data(), count * channels);
            peak = std::max(peak, largest(part.maximum, part.minimum));
        }
        return true;
    };
    // Rounds the start up and the end down, so that the blocks used lie wholly inside the range.
    // Frames 100 to 1000 give blocks 1 and 2; sound is read just for 100 to 256 and 768 to 1000.
    const int first = (wanted.start + kBlock - 1) / kBlock;
    const int end = std::min(wanted.end / kBlock, m_levels[0].count());
    // The blocks hold the mean of several channels, which says nothing about their peaks.
    if (channels > 1 || first >= end)
        return addSamples(wanted.start, wanted.end) ? peak : -1;
    peak = largestOfBlocks(m_levels[0], first, end);
    return addSamples(wanted.start, first * kBlock) && addSamples(end * kBlock, wanted.end) ? peak : -1;
}

bool WaveformEnvelope::getBlockPeak(const FrameRange &range, float &peak) const
{
    // Both ends round down: frames 300 to 1100 give blocks 1 to 3, which cover 256 to 1024.
    const int first = range.start / kBlock;
    const int end = range.end / kBlock;
    if (first < 0 || first >= end || end > m_levels[0].count())
        return false;
    peak = largestOfBlocks(m_levels[0], first, end);
    return true;
}

void WaveformEnvelope::readSamples(const FrameRange &range, std::vector<float> &samples) const
{
    samples.resize(static_cast<std::size_t>(std::max(0, range.length())));
    if (!samples.empty())
        m_source->readFrames(samples.data(), range.start, range.length(), true);
}

float WaveformEnvelope::peakDb() const
{
    // The logarithm of 0 is minus infinity, so silence is handled apart. An amplitude of 0.5 gives
    // about -6 dB.
    return m_peakAmplitude > 0 ? std::max(kSilenceDb, 20 * std::log10(m_peakAmplitude)) : kSilenceDb;
}

bool WaveformEnvelope::readFile(const std::string &path)
{
    QFile file(QString::fromStdString(path));
    if (!file.open(QIODevice::ReadOnly))
        return false;

    const int frames = m_source->getNumFrames();
    // 28 bytes are the frame count, the peak and five block sizes, 4 each. Each level adds its
    // count and three floats for each block: 1000 frames give 28 + 40 + 4 * 4 = 84 bytes.
    qint64 expected = 28;
    for (const int blockSize : kBlockSizes)
        expected += 4 + 12LL * (frames / blockSize);
    if (file.size() != expected)
        return false;

    const auto take = [&file](void *target, std::size_t size) {
        return file.read(static_cast<char *>(target), static_cast<qint64>(size)) == static_cast<qint64>(size);
    };
    std::int32_t storedFrames;
    float peak;
    std::array<std::int32_t, kLevels> blockSizes;
    if (!take(&storedFrames, 4) || !take(&peak, 4) || !take(blockSizes.data(), sizeof blockSizes) ||
        storedFrames != frames || !std::equal(blockSizes.begin(), blockSizes.end(), kBlockSizes.begin()))
        return false;

    // Filled apart and moved in at the end, because a later level can still fail its checks.
    std::array<Level, kLevels> levels;
    for (std::size_t i = 0; i < kLevels; ++i) {
        std::uint32_t count;
        if (!take(&count, 4) || count != static_cast<std::uint32_t>(frames / kBlockSizes[i]))
            return false;
        for (std::vector<float> *values : {&levels[i].maxima, &levels[i].minima, &levels[i].rms}) {
            values->resize(count);
            if (!take(values->data(), 4 * static_cast<std::size_t>(count)) ||
                !std::all_of(values->begin(), values->end(), [](float value) { return std::isfinite(value); }))
                return false;
        }
    }
    m_levels = std::move(levels);
    m_frameCount = frames;
    m_peakAmplitude = m_levels[0].count() > 0 ? largestOfBlocks(m_levels[0], 0, m_levels[0].count()) : 1.0f;
    m_accumulating = false;
    return true;
}

bool WaveformEnvelope::writeFile(const std::string &path) const
{
    QSaveFile file(QString::fromStdString(path));
    if (!file.open(QIODevice::WriteOnly))
        return false;
    // Results of single writes aren't looked at, since QSaveFile remembers an error and doesn't
    // commit after one.
    const auto put = [&file](const void *source, std::size_t size) {
        file.write(static_cast<const char *>(source), static_cast<qint64>(size));
    };
    const std::int32_t frames = m_frameCount;
    put(&frames, 4);
    put(&m_peakAmplitude, 4);
    put(kBlockSizes.data(), sizeof kBlockSizes);
    for (const Level &level : m_levels) {
        const auto count = static_cast<std::uint32_t>(level.count());
        put(&count, 4);
        for (const std::vector<float> *values : {&level.maxima, &level.minima, &level.rms})
            put(values->data(), 4 * values->size());
    }
    return commitFile(file);
}
