#include "audio/ReadAheadSource.h"

#include "audio/FadeRampBuffer.h"

#include <algorithm>
#include <chrono>

namespace
{
/// The callback moves the playing position without waking anybody; far less than the sound kept ahead.
constexpr std::chrono::milliseconds kLookAgain{20};
} // namespace

/// The mutex for everybody but the reading thread, which takes it again at once after every block.
class ReadAheadSource::CallerLock
{
public:
    explicit CallerLock(ReadAheadSource &source)
        : m_source(source)
    {
        ++m_source.m_waitingCallers;
        lock = std::unique_lock<std::mutex>(m_source.m_mutex);
        --m_source.m_waitingCallers;
    }
    ~CallerLock()
    {
        lock.unlock();
        m_source.m_wake.notify_all();
    }
    CallerLock(const CallerLock &) = delete;
    CallerLock &operator=(const CallerLock &) = delete;

    std::unique_lock<std::mutex> lock;

private:
    ReadAheadSource &m_source;
};

ReadAheadSource::~ReadAheadSource()
{
    {
        const CallerLock lock(*this);
        m_source = nullptr;
        m_quit = true;
    }
    if (m_thread.joinable())
        m_thread.join();
}

void ReadAheadSource::setSource(PlaybackDataSource *source, int channels)
{
    const int length = source ? source->getNumFrames() : 0;
    {
        const CallerLock lock(*this);
        m_source = source;
        m_channels = std::max(channels, 1);
        m_length = length;
        m_playFrame = -1;
        m_targetFrame = -1;
        m_loopFrame = -1;
        const std::size_t blockSamples = static_cast<std::size_t>(kBlockFrames) * static_cast<std::size_t>(m_channels);
        for (Block &block : m_blocks) {
            block.state = kEmpty;
            block.index = -1;
            if (source)
                block.samples.resize(blockSamples);
        }
    }
    if (source && !m_thread.joinable())
        m_thread = std::thread(&ReadAheadSource::run, this);
}

bool ReadAheadSource::prepare(int frame, int timeLimitMs)
{
    CallerLock caller(*this);
    if (!m_source || frame < 0 || frame >= m_length)
        return true;
    m_targetFrame = frame;
    if (m_playFrame < 0)
        m_playFrame = frame;
    m_wake.notify_all();
    const int first = frame / kBlockFrames;
    const int last = std::min(first + 1, (m_length - 1) / kBlockFrames);
    return m_loaded.wait_for(caller.lock, std::chrono::milliseconds(timeLimitMs),
                             [this, first, last] { return isLoaded(first) && isLoaded(last); });
}

void ReadAheadSource::setLoopStart(int frame)
{
    m_loopFrame = frame;
    m_wake.notify_all();
}

void ReadAheadSource::refresh()
{
    ++m_generation;
    m_wake.notify_all();
}

bool ReadAheadSource::readPlaybackFrames(float *buffer, int sampleCount, int &position)
{
    const int channels = m_channels.load(std::memory_order_relaxed);
    const int length = m_length.load(std::memory_order_relaxed);
    int wanted = std::clamp(length - position, 0, sampleCount / channels);
    float *const end = buffer + sampleCount;
    m_playFrame.store(position, std::memory_order_relaxed);
    while (wanted > 0) {
        const int offset = position % kBlockFrames;
        const int count = std::min(wanted, kBlockFrames - offset);
        const auto copy = [&] { return copyFrames(buffer, position / kBlockFrames, offset, count); };
        // The second look finds what has just been read anew.
        if (!copy() && !copy()) {
            std::fill_n(buffer, count * channels, 0.0f);
            m_missedFrames.fetch_add(count, std::memory_order_relaxed);
        }
        buffer += count * channels;
        position += count;
        wanted -= count;
    }
    std::fill(buffer, end, 0.0f);
    return position < length;
}

bool ReadAheadSource::copyFrames(float *buffer, int index, int offset, int frameCount)
{
    const int channels = m_channels.load(std::memory_order_relaxed);
    for (Block &block : m_blocks) {
        if (block.index.load(std::memory_order_acquire) != index)
            continue;
        int expected = kReady;
        if (!block.state.compare_exchange_strong(expected, kReading, std::memory_order_acquire))
            continue;
        // It may have been filled anew between the two looks.
        const bool found = block.index.load(std::memory_order_relaxed) == index;
        if (found)
            std::copy_n(block.samples.data() + offset * channels, frameCount * channels, buffer);
        block.state.store(kReady, std::memory_order_release);
        if (found)
            return true;
    }
    return false;
}

void ReadAheadSource::applyFadeRamp(float *output, int frameCount, int rampFrame, const FadeRampBuffer &ramp)
{
    ramp.apply(output, frameCount, rampFrame, m_channels.load(std::memory_order_relaxed));
}

void ReadAheadSource::readFrames(float *output, int startFrame, int frameCount, bool oneValuePerFrame,
                                 bool otherChannel)
{
    const CallerLock lock(*this);
    if (m_source)
        m_source->readFrames(output, startFrame, frameCount, oneValuePerFrame, otherChannel);
    else
        std::fill_n(output, oneValuePerFrame ? frameCount : frameCount * m_channels, 0.0f);
}

void ReadAheadSource::run()
{
    std::unique_lock<std::mutex> lock(m_mutex);
    while (!m_quit) {
        const int index = m_source ? nextWantedBlock() : -1;
        if (index >= 0) {
            load(index);
            m_loaded.notify_all();
            m_wake.wait(lock, [this] { return m_waitingCallers == 0; });
        } else if (m_source) {
            m_wake.wait_for(lock, kLookAgain);
        } else {
            m_wake.wait(lock);
        }
    }
}

int ReadAheadSource::nextWantedBlock() const
{
    const int blocks = (m_length + kBlockFrames - 1) / kBlockFrames;
    const auto firstMissing = [this, blocks](int frame, int count) {
        if (frame < 0)
            return -1;
        const int first = frame / kBlockFrames;
        for (int index = first; index < std::min(first + count, blocks); ++index) {
            if (!isLoaded(index))
                return index;
        }
        return -1;
    };
    // What sounds next comes first, then the places to jump to, then the reserve.
    int index = firstMissing(m_playFrame, kBlocksAtTarget);
    if (index < 0)
        index = firstMissing(m_targetFrame, kBlocksAtTarget);
    if (index < 0)
        index = firstMissing(m_loopFrame, kBlocksAtTarget);
    if (index < 0 && m_loopFrame >= 0)
        index = firstMissing(0, kBlocksAtTarget);
    if (index < 0)
        index = firstMissing(m_playFrame, kBlocksAhead);
    return index;
}

bool ReadAheadSource::isLoaded(int index) const
{
    return std::any_of(m_blocks.begin(), m_blocks.end(), [this, index](const Block &block) {
        return block.index == index && block.generation == m_generation &&
               (block.state == kReady || block.state == kReading);
    });
}

bool ReadAheadSource::isWanted(int index) const
{
    const auto within = [index](int frame, int count) {
        return frame >= 0 && index >= frame / kBlockFrames && index < frame / kBlockFrames + count;
    };
    return within(m_playFrame, kBlocksAhead) || within(m_targetFrame, kBlocksAtTarget) ||
           within(m_loopFrame, kBlocksAtTarget) || (m_loopFrame >= 0 && index < kBlocksAtTarget);
}

ReadAheadSource::Block *ReadAheadSource::takeSpareBlock()
{
    for (Block &block : m_blocks) {
        if (block.state == kEmpty)
            return &block;
    }
    for (Block &block : m_blocks) {
        const bool outdated = block.generation != m_generation && isLoaded(block.index);
        int expected = kReady;
        if ((outdated || !isWanted(block.index)) && block.state.compare_exchange_strong(expected, kFilling))
            return &block;
    }
    return nullptr;
}

void ReadAheadSource::load(int index)
{
    Block *block = takeSpareBlock();
    if (!block)
        return;
    block->state = kFilling;
    block->index = -1;
    const int generation = m_generation;
    std::fill(block->samples.begin(), block->samples.end(), 0.0f);
    int position = index * kBlockFrames;
    const int frames = std::min(kBlockFrames, m_length - position);
    m_source->readPlaybackFrames(block->samples.data(), frames * m_channels, position);
    block->generation = generation;
    block->index = index;
    block->state.store(kReady, std::memory_order_release);

    // The copy from before a refresh has served, unless the callback still takes the last frames from it. Without its
    // number, the callback does not come back to it.
    for (Block &old : m_blocks) {
        if (&old == block || old.index != index)
            continue;
        old.index = -1;
        for (int expected = kReady; !old.state.compare_exchange_weak(expected, kEmpty); expected = kReady)
            std::this_thread::yield();
    }
}
