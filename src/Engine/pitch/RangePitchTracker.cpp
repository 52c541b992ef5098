/*
 * Averages the pitch over a moving stretch by keeping a running sum and count for a range of
 * blocks. update() turns frame positions into that range, moveTo() adds the blocks that enter and
 * subtracts those that leave, and pitchOfBlock() reads and analyses a single one. setup() has to
 * come first, as it sizes the sample buffer after the detector.
 */
#include "pitch/RangePitchTracker.h"

#include "audio/WaveViewModelDataSource.h"
#include "pitch/PitchFilterBase.h"

#include <algorithm>

void RangePitchTracker::setup(WaveViewModelDataSource *source, PitchFilterBase *detector, int hop, int averagingFrames)
{
    m_source = source;
    m_detector = detector;
    m_hop = std::max(hop > 0 ? hop : averagingFrames, 1);
    m_averagingFrames = averagingFrames;
    // Read once, so a detector whose buffer size changes needs a new setup().
    m_bufferSize = detector ? detector->bufferSize() : 0;
    m_samples.assign(m_bufferSize, 0.0f);
    reset();
}

void RangePitchTracker::setSource(WaveViewModelDataSource *source)
{
    m_source = source;
    reset();
}

void RangePitchTracker::reset()
{
    clearStatistics();
    m_result = 0.0;
}

void RangePitchTracker::clearStatistics()
{
    m_blocks = {};
    m_count = 0;
    m_sum = 0.0;
}

void RangePitchTracker::update(int position, int limit, bool keepStatistics)
{
    const int end = std::min(position, limit);
    const int start = std::max(position - m_averagingFrames, m_hop - m_bufferSize);
    if (!m_source || !m_detector || end < m_hop || start >= end) {
        reset();
        return;
    }
    // The blocks that lie wholly within the stretch, at least one.
    const int last = end / m_hop;
    // Block b reads from b x hop - buffer size, hence the rounding up: with hop 100, buffer 256,
    // start 500 and end 1000 the blocks are 8 to 10, and block 8 begins at 544.
    const int first = std::min(std::max((start + m_bufferSize + m_hop - 1) / m_hop, 1), last);
    if (first == last) {
        double pitch = 0.0;
        if (pitchOfBlock(first, &pitch))
            m_result = pitch;
        return;
    }
    if (!keepStatistics)
        clearStatistics();
    moveTo({first, last + 1});
    m_result = m_count > 0 ? m_sum / m_count : 0.0;
}

void RangePitchTracker::moveTo(const FrameRange &blocks)
{
    const FrameRange kept = m_blocks.intersection(blocks);
    // Subtracting a block costs an analysis too, so starting anew costs no more once as many
    // blocks leave as the new range holds.
    if (kept.isEmpty() || m_blocks.length() - kept.length() >= blocks.length()) {
        clearStatistics();
        count(blocks, 1);
    } else {
        // From {8, 11} to {9, 12}, block 8 is subtracted and block 11 added; the other two spans
        // are empty.
        count({m_blocks.start, kept.start}, -1);
        count({kept.end, m_blocks.end}, -1);
        count({blocks.start, kept.start}, 1);
        count({kept.end, blocks.end}, 1);
    }
    m_blocks = blocks;
}

void RangePitchTracker::count(const FrameRange &blocks, int sign)
{
    for (int block = blocks.start; block < blocks.end; ++block) {
        double pitch = 0.0;
        if (pitchOfBlock(block, &pitch)) {
            m_sum += sign * pitch;
            m_count += sign;
        }
    }
}

bool RangePitchTracker::pitchOfBlock(int block, double *pitch)
{
    if (block < 0 || !m_source || !m_detector)
        return false;
    m_source->readFrames(m_samples.data(), block * m_hop - m_bufferSize, m_bufferSize, true);
    // No earlier pitch is passed in, since a block that leaves has to subtract the same value that
    // it added, whatever was analysed in between.
    return m_detector->detectPitch(m_samples.data(), pitch, 0.0f);
}
