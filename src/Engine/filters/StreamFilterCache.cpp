/*
 * Serves sound that is filtered inside a range, faded into the plain sound at its edges and plain
 * beyond. readFrames splits a request into these parts; readFiltered copies from a window of
 * finished samples and, when a frame is missing, lets extend append a half block, after beginAt
 * has started afresh if the frame lies elsewhere. Mono and stereo reads have a window each but
 * share the filter, the work buffers and one mutex, which readFrames holds while the private
 * helpers run.
 */
#include "filters/StreamFilterCache.h"

#include "devices/AudioStreamFormat.h"
#include "filters/SpectralFilter.h"
#include "signal/VectorMath.h"

#include <algorithm>

StreamFilterCache::Window::Window(int channelCount, int halfBlock, int capacity)
    : channels(channelCount)
    , samples(static_cast<std::size_t>(capacity) * static_cast<std::size_t>(channelCount))
{
    for (int channel = 0; channel < channels; ++channel) {
        input[channel].resize(halfBlock);
        overlap[channel].resize(2 * static_cast<std::size_t>(halfBlock));
    }
}

// The capacity is rounded down to whole half blocks, but to no less than two: 10000 with half
// blocks of 2048 becomes 8192. m_halfBlock and m_capacity must stay declared before the buffers
// that are sized from them.
StreamFilterCache::StreamFilterCache(PlaybackDataSource *source, SpectralFilter *filter, int capacity,
                                     Channels channels)
    : m_source(source)
    , m_filter(filter)
    , m_channels(channels)
    , m_halfBlock(filter->blockSize() / 2)
    , m_capacity(std::max(capacity / m_halfBlock, 2) * m_halfBlock)
    , m_mono(1, m_halfBlock, m_capacity)
    , m_stereo(2, m_halfBlock, m_capacity)
    , m_frames(2 * static_cast<std::size_t>(m_halfBlock))
{
    for (std::vector<float> &half : m_next)
        half.resize(m_halfBlock);
}

bool StreamFilterCache::isStereo() const
{
    return m_source->getNumChannels() == 2 &&
           (m_channels == kAllChannels || m_source->getChannelType() == ChannelFormat::Stereo);
}

int StreamFilterCache::getNumFrames() const
{
    const int frames = m_source->getNumFrames();
    return m_alignedLength ? mapRange(frames) : frames;
}

// With half blocks of 2048, 10000 frames give 10000 - 1808 - 2048 = 6144. Sounds shorter than two
// half blocks give 0.
int StreamFilterCache::mapRange(int frameCount) const
{
    return std::max(frameCount - frameCount % m_halfBlock - m_halfBlock, 0);
}

void StreamFilterCache::readFrames(float *output, int startFrame, int frameCount, bool oneValuePerFrame, bool)
{
    Window &window = isStereo() && !oneValuePerFrame ? m_stereo : m_mono;
    const int channels = window.channels;
    // Frames before the sound are silence: a read of 300 frames from -100 gives 100 zeros, then
    // frames 0 to 199.
    if (startFrame < 0) {
        const int before = std::min(frameCount, -startFrame);
        output = std::fill_n(output, before * channels, 0.0f);
        startFrame += before;
        frameCount -= before;
    }
    if (frameCount <= 0)
        return;

    const QMutexLocker lock(&m_mutex);
    const int endFrame = startFrame + frameCount;
    if (m_filterRange.isEmpty()) {
        readFiltered(window, output, startFrame, endFrame);
        return;
    }
    const auto at = [&](int frame) { return output + (frame - startFrame) * channels; };
    // With a range of 1000 to 5000, a read of 4000 to 6000 is filtered up to 5000 and plain behind
    // it. The second clamp begins at filteredStart, so a read wholly outside the range gets an
    // empty filtered part.
    const int filteredStart = std::clamp(m_filterRange.start, startFrame, endFrame);
    const int filteredEnd = std::clamp(m_filterRange.end, filteredStart, endFrame);
    if (startFrame < filteredStart) {
        m_source->readFrames(output, startFrame, filteredStart - startFrame, channels == 1);
        crossfade(window, output, {startFrame, filteredStart}, m_filterRange.start - m_fade.length());
    }
    if (filteredStart < filteredEnd)
        readFiltered(window, at(filteredStart), filteredStart, filteredEnd);
    if (filteredEnd < endFrame) {
        m_source->readFrames(at(filteredEnd), filteredEnd, endFrame - filteredEnd, channels == 1);
        crossfade(window, at(filteredEnd), {filteredEnd, endFrame}, m_filterRange.end);
    }
}

void StreamFilterCache::crossfade(Window &window, float *output, const FrameRange &range, int fadeStart)
{
    const FrameRange faded = range.intersection({fadeStart, fadeStart + m_fade.length()});
    if (faded.isEmpty())
        return;
    const int channels = window.channels;
    float *const filtered = m_faded.data();
    readFiltered(window, filtered, faded.start, faded.end);
    // The unfiltered sound falls before the range and rises behind it.
    const int firstGain = faded.start - fadeStart + (fadeStart < m_filterRange.start ? 0 : m_fade.length());
    const float *const gains = (channels == 2 ? m_fade.stereo() : m_fade.mono()).data() + firstGain * channels;
    float *const mixed = output + (faded.start - range.start) * channels;
    // A gain of 1 keeps the plain sound, 0 the filtered one: at 0.25, plain 0.8 and filtered 0.4
    // give 0.5.
    for (int i = 0; i < faded.length() * channels; ++i)
        mixed[i] = filtered[i] + gains[i] * (mixed[i] - filtered[i]);
}

void StreamFilterCache::readFiltered(Window &window, float *output, int start, int end)
{
    while (start < end) {
        if (window.range.start <= start && start < window.range.end) {
            const int count = std::min(end, window.range.end) - start;
            const float *from = window.samples.data() + (start - window.range.start) * window.channels;
            output = std::copy_n(from, count * window.channels, output);
            start += count;
            continue;
        }
        // A start right at the window's end goes on from the stored overlap. Any other jump begins
        // at the half-block border before it, for example 5000 at 4096 with half blocks of 2048,
        // so block borders do not depend on where reads start.
        if (window.range.isEmpty() || start != window.range.end)
            beginAt(window, start - start % m_halfBlock);
        extend(window);
    }
}

void StreamFilterCache::beginAt(Window &window, int start)
{
    // Each frame lies in two blocks. The first block only prepares the overlap; before frame 0 there are zeros.
    for (std::vector<float> &overlap : window.overlap)
        std::fill(overlap.begin(), overlap.end(), 0.0f);
    readHalfBlock(window, start - m_halfBlock, window.input);
    // This block spans a half block on either side of start. Only its second half is of use, as
    // the tail that extend completes.
    filterHalfBlock(window, start);
    window.range = {start, start};
}

void StreamFilterCache::extend(Window &window)
{
    if (window.range.length() + m_halfBlock > m_capacity) {
        constexpr int kKeptHalfBlocks = 16; // for readers that step back a little each time
        // With room for 100 half blocks 16 are kept, with room for 10 only 5, so at least half the
        // buffer becomes free.
        const int kept = std::min(kKeptHalfBlocks * m_halfBlock, m_capacity / m_halfBlock / 2 * m_halfBlock);
        const auto end = window.samples.begin() + window.range.length() * window.channels;
        std::copy(end - kept * window.channels, end, window.samples.begin());
        window.range.start = window.range.end - kept;
    }
    // The new block begins at the window's end and needs input a half block beyond the frames it
    // finishes.
    filterHalfBlock(window, window.range.end + m_halfBlock);
    float *target = window.samples.data() + window.range.length() * window.channels;
    if (window.channels == 2)
        vectormath::interleave(window.overlap[0].data(), window.overlap[1].data(), target, m_halfBlock);
    else
        std::copy_n(window.overlap[0].data(), m_halfBlock, target);
    window.range.end += m_halfBlock;
}

void StreamFilterCache::filterHalfBlock(Window &window, int nextStart)
{
    readHalfBlock(window, nextStart, m_next);
    for (int channel = 0; channel < window.channels; ++channel) {
        std::vector<float> &overlap = window.overlap[channel];
        // The old tail moves to the front, where processBlock adds the first half of the new block
        // to it.
        std::copy(overlap.begin() + m_halfBlock, overlap.end(), overlap.begin());
        m_filter->processBlock(window.input[channel].data(), m_next[channel].data(), overlap.data());
        // The second half of this block's input is the first half of the next. Swapping saves a
        // copy; m_next is refilled before its next use.
        window.input[channel].swap(m_next[channel]);
    }
}

void StreamFilterCache::readHalfBlock(const Window &window, int start, std::vector<float> (&halves)[2])
{
    if (window.channels == 1) {
        m_source->readFrames(halves[0].data(), start, m_halfBlock, true);
        return;
    }
    m_source->readFrames(m_frames.data(), start, m_halfBlock, false);
    vectormath::deinterleave(m_frames.data(), halves[0].data(), halves[1].data(), m_halfBlock);
}

// At frame 900 of 1000, a buffer of 512 stereo samples gets 100 frames and 312 zeros. The position
// then stops at 1000, and false tells that the end is reached.
bool StreamFilterCache::readPlaybackFrames(float *buffer, int sampleCount, int &position)
{
    const int channels = getNumChannels();
    const int wanted = sampleCount / channels;
    const int frames = std::clamp(getNumFrames() - position, 0, wanted);
    readFrames(buffer, position, frames, channels == 1);
    std::fill(buffer + frames * channels, buffer + sampleCount, 0.0f);
    position += frames;
    return position < getNumFrames();
}

void StreamFilterCache::applyFadeRamp(float *output, int frameCount, int rampFrame, const FadeRampBuffer &ramp)
{
    m_source->applyFadeRamp(output, frameCount, rampFrame, ramp);
}

bool StreamFilterCache::setRange(const FrameRange &range)
{
    const QMutexLocker lock(&m_mutex);
    if (range == m_filterRange)
        return false;
    m_filterRange = range;
    dropWindows();
    return true;
}

void StreamFilterCache::setFilters(const FrequencyFilterData &data, const FrameRange &range)
{
    // Gains and windows change under one lock, so no reader gets samples made with the old gains
    // once the new ones are set.
    const QMutexLocker lock(&m_mutex);
    m_filter->setFilters(data);
    m_filterRange = range;
    dropWindows();
}

void StreamFilterCache::invalidate()
{
    const QMutexLocker lock(&m_mutex);
    dropWindows();
}

void StreamFilterCache::setFadeLength(int frames)
{
    const QMutexLocker lock(&m_mutex);
    m_fade.setLength(frames);
    // Made large enough for stereo here, so that crossfade need not allocate while reading.
    m_faded.resize(m_fade.stereo().size());
}
