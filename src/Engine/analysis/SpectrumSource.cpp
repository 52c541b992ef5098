/*
 * Reads windows of sound, has the analyzer transform them and adds pitch and peak amplitude. A
 * single spectrum takes one window; an averaged one covers blocks that end at multiples of the
 * hop. SpectrumAverage calls back into SpectrumSource for each block it adds or removes, and keeps
 * the running sum between calls. Pitch and peak refer to the window last read, so they must be
 * asked for before the next one is read. The analyzer has to be initialised before setup, which
 * sizes the sums by its bin count.
 */
#include "analysis/SpectrumSource.h"

#include "analysis/FrequencyAnalyzer.h"
#include "audio/WaveViewModelDataSource.h"
#include "pitch/PitchFilterBase.h"
#include "signal/VectorMath.h"

#include <algorithm>
#include <cmath>
#include <iterator>
#include <numeric>

namespace
{

/// Moves the loudest bin to 0 dB, unless there is only silence.
template <typename Sample>
void normalizeLevels(std::vector<Sample> &levels)
{
    constexpr Sample kSilenceDb = -150;
    const Sample highest = *std::max_element(levels.begin(), levels.end());
    if (highest > kSilenceDb)
        vectormath::add(levels.data(), levels.data(), static_cast<int>(levels.size()), -highest);
}

} // namespace

void SpectrumAverage::reset(int binCount)
{
    const auto bins = static_cast<std::size_t>(binCount);
    // An empty range shares nothing with the next one, so the next update counts all its blocks
    // afresh.
    m_blocks = {};
    m_sum.assign(bins, 0.0);
    m_mean.assign(bins, 0.0);
    m_power.assign(bins, 0.0f);
    m_blockPitch.clear();
    m_blockPeak.clear();
    m_averagePitch = 0.0;
    m_maxPeak = 0.0f;
}

void SpectrumAverage::update(SpectrumSource &source, const FrameRange &blocks, std::vector<float> &output)
{
    const FrameRange kept = m_blocks.intersection(blocks);
    // Starting again is no dearer once as many blocks leave as the new range holds. From [10, 30)
    // to [12, 32) two leave and two enter: four analyses instead of twenty.
    if (kept.isEmpty() || m_blocks.length() - kept.length() >= blocks.length()) {
        reset(static_cast<int>(m_sum.size()));
        m_blockPitch.assign(blocks.length(), 0.0);
        m_blockPeak.assign(blocks.length(), 0.0f);
        m_blocks = blocks;
        count(source, blocks, 1);
    } else {
        // Blocks that leave are analysed again and subtracted. This cancels out only if they give
        // the same power as when they were added, so the sound, hop and window must not change
        // without a `clear`.
        count(source, {m_blocks.start, kept.start}, -1);
        count(source, {kept.end, m_blocks.end}, -1);
        // Cuts the tail first, while the indices still count from the old start. From [10, 20) to
        // [8, 15) it keeps the first 5 values, puts 2 zeros before them and ends with 7.
        const auto shiftBlocks = [&](auto &values) {
            values.erase(values.begin() + (kept.end - m_blocks.start), values.end());
            values.erase(values.begin(), values.begin() + (kept.start - m_blocks.start));
            values.insert(values.begin(), static_cast<std::size_t>(kept.start - blocks.start), 0);
            values.resize(blocks.length());
        };
        shiftBlocks(m_blockPitch);
        shiftBlocks(m_blockPeak);
        // Must come before the additions, because `count` finds the slot of a block relative to
        // this start.
        m_blocks = blocks;
        count(source, {blocks.start, kept.start}, 1);
        count(source, {kept.end, blocks.end}, 1);
    }
    finish(source, output);
}

void SpectrumAverage::count(SpectrumSource &source, const FrameRange &blocks, int sign)
{
    for (int block = blocks.start; block < blocks.end; ++block) {
        source.computeBlock(block, m_power.data());
        for (std::size_t bin = 0; bin < m_sum.size(); ++bin)
            m_sum[bin] += sign * m_power[bin];
        // A block that leaves has no slot in the lists per block; only its power matters.
        if (sign < 0)
            continue;
        m_blockPitch[block - m_blocks.start] = source.detectPitch();
        m_blockPeak[block - m_blocks.start] = source.windowPeak();
    }
}

void SpectrumAverage::finish(const SpectrumSource &source, std::vector<float> &output)
{
    // The mean is taken of the power and only then converted to dB. The range must hold at least
    // one block.
    vectormath::multiply(m_sum.data(), m_mean.data(), static_cast<int>(m_sum.size()), 1.0 / m_blocks.length());
    source.analyzer()->powerToDb(m_mean.data());
    if (source.normalizes())
        normalizeLevels(m_mean);
    vectormath::convert(m_mean.data(), output.data(), static_cast<int>(m_mean.size()));

    m_averagePitch = centralPitch();
    m_maxPeak = *std::max_element(m_blockPeak.begin(), m_blockPeak.end());
}

/// The mean calms a vibrato. Only pitches near the middle one count: between two notes, or with a slip to another
/// octave, the mean of all would be a pitch that nobody sang.
double SpectrumAverage::centralPitch()
{
    // 150 cents, a factor of about 1.09. For 218, 220 and 440 Hz the middle is 220, the band
    // reaches from about 202 to 240, and the result is 219.
    static const double kReach = std::exp2(150.0 / 1200.0);
    m_voiced.clear();
    std::copy_if(m_blockPitch.begin(), m_blockPitch.end(), std::back_inserter(m_voiced),
                 [](double pitch) { return pitch > 0.0; });
    if (m_voiced.empty())
        return 0.0;
    const auto middle = m_voiced.begin() + static_cast<std::ptrdiff_t>(m_voiced.size() / 2);
    std::nth_element(m_voiced.begin(), middle, m_voiced.end());
    // The median is copied because partition moves the elements. It lies within its own band, so
    // at least one pitch remains and the division is never by zero.
    const auto end = std::partition(m_voiced.begin(), m_voiced.end(), [median = *middle](double pitch) {
        return pitch < median * kReach && pitch > median / kReach;
    });
    return std::accumulate(m_voiced.begin(), end, 0.0) / static_cast<double>(end - m_voiced.begin());
}

void SpectrumSource::setup(WaveViewModelDataSource *frameSource, FrequencyAnalyzer *analyzer,
                           PitchFilterBase *pitchFilter, int windowLength, bool normalize)
{
    m_frameSource = frameSource;
    m_analyzer = analyzer;
    m_pitchFilter = pitchFilter;
    m_windowLength = windowLength;
    // Half a window by default. computeAveraged divides by the hop, so a value given to setHop
    // must be above 0 too.
    m_hop = std::max(1, windowLength / 2);
    m_normalize = normalize;
    m_samples.assign(windowLength, 0.0f);
    m_pitchSamples.assign(pitchFilter ? pitchFilter->bufferSize() : 0, 0.0f);
    clear();
}

void SpectrumSource::clear()
{
    m_hasResult = false;
    m_range = {};
    m_pitch = 0.0;
    m_peak = 0.0f;
    m_average.reset(m_analyzer ? m_analyzer->binCount : 0);
}

void SpectrumSource::computeSingle(int endFrame, int fileLength, std::vector<float> &output)
{
    m_hasResult = false;
    m_fileLength = fileLength;
    if (fileLength <= 0 || m_windowLength <= 0 || !m_frameSource)
        return;
    // Near the ends of the sound, the nearest window that is full of it. A shorter sound lies in the middle.
    const int last = std::max(fileLength, (fileLength + m_windowLength) / 2);
    // With a window of 4096 and a file of 10000, the end stays within 4096 to 10000. A file of
    // 1000 gives 2548, so the window runs from -1548 to 2548 with 1548 frames on either side of
    // the sound.
    const int end = std::min(std::max(endFrame, m_windowLength), last);
    m_range = {end - m_windowLength, end};
    readWindow(end);
    m_analyzer->computeDbSpectrum(m_samples.data(), output.data());
    if (m_normalize)
        normalizeLevels(output);
    m_pitch = detectPitch();
    m_peak = windowPeak();
    m_hasResult = true;
}

void SpectrumSource::computeAveraged(FrameRange frames, int fileLength, std::vector<float> &output)
{
    m_hasResult = false;
    m_fileLength = fileLength;
    // Keeps the sum in `first` positive: at this limit it gives block 1, the earliest one used for
    // an average.
    frames.start = std::max(frames.start, m_hop - m_windowLength);
    frames.end = std::min(frames.end, fileLength);
    if (frames.isEmpty() || m_windowLength <= 0 || !m_frameSource) {
        clear();
        return;
    }
    // Only blocks whose whole window lies in the frames count. With window 1000, hop 500 and
    // frames 1200 to 4800, `first` is 5, whose window is 1500 to 2500, and `last` is 9, whose
    // window is 3500 to 4500.
    const int last = std::max(0, frames.end / m_hop);
    const int first = std::min(last, std::max(1, (m_windowLength + frames.start + m_hop - 1) / m_hop));
    // Frames no longer than a window get a single spectrum. `first` is below 1 only if the frames
    // end before the first hop is full.
    if (frames.length() <= m_windowLength || first < 1) {
        computeSingle(first < 1 ? frames.end : first * m_hop, fileLength, output);
        return;
    }
    m_range = {first, last + 1};
    m_average.update(*this, m_range, output);
    m_pitch = m_average.averagePitch();
    m_peak = m_average.maxPeak();
    m_hasResult = true;
}

void SpectrumSource::computeBlock(int block, float *power)
{
    readWindow(block * m_hop);
    m_analyzer->computePowerSpectrum(m_samples.data(), power);
}

void SpectrumSource::readWindow(int endFrame)
{
    m_windowStart = endFrame - m_windowLength;
    m_frameSource->readFrames(m_samples.data(), m_windowStart, m_windowLength, true);
}

/// In the middle of the window last read, whose spectrum the analyzer still holds.
double SpectrumSource::detectPitch()
{
    if (!m_pitchFilter)
        return 0.0;
    const int length = m_pitchFilter->bufferSize();
    // Below 0 when the filter needs more than the window: 1024 and 2048 give -512, and the samples
    // are read separately. Otherwise the filter reads from the middle of the window already in
    // memory.
    const int offset = (m_windowLength - length) / 2;
    const float *samples = m_samples.data() + std::max(offset, 0);
    if (offset < 0) {
        // Near the ends of the sound, the nearest samples that are full of it, as for the window.
        const int last = m_fileLength - length;
        const int first = last < 0 ? last / 2 : std::clamp(m_windowStart + offset, 0, last);
        m_frameSource->readFrames(m_pitchSamples.data(), first, length, true);
        samples = m_pitchSamples.data();
    }
    double pitch = 0.0;
    m_pitchFilter->detectPitch(samples, &pitch, 0.0f);
    return pitch;
}

float SpectrumSource::windowPeak() const
{
    const auto extremes = vectormath::findExtremes(m_samples.data(), m_windowLength);
    // The larger excursion of the two signs: -0.8 and 0.5 give 0.8.
    return std::max(-extremes.min, extremes.max);
}
