#pragma once

#include "ranges/FrameRange.h"

#include <vector>

class PitchFilterBase;
class WaveViewModelDataSource;

/// Mean pitch of a stretch of sound that ends at a given frame. While the stretch moves, only the blocks that enter
/// or leave it are analysed; no results of single blocks are kept.
/// Shares the detector with the spectrum analyzer and is used under that analyzer's lock.
class RangePitchTracker
{
public:
    /// Source and detector are not owned; without either the tracker is inactive. A hop of 0 takes averagingFrames.
    void setup(WaveViewModelDataSource *source, PitchFilterBase *detector, int hop, int averagingFrames);
    void setSource(WaveViewModelDataSource *source);
    void reset();

    /// Moves the stretch to end at min(position, limit). keepStatistics false analyses it anew.
    void update(int position, int limit, bool keepStatistics);
    /// Hz, 0 when no block has a pitch.
    double result() const { return m_result; }
    /// Block b is the detector's buffer that ends at frame b x hop.
    bool pitchOfBlock(int block, double *pitch);

private:
    void moveTo(const FrameRange &blocks);
    void count(const FrameRange &blocks, int sign);
    void clearStatistics();

    WaveViewModelDataSource *m_source = nullptr;
    PitchFilterBase *m_detector = nullptr;
    double m_result = 0.0;
    int m_bufferSize = 0;
    int m_hop = 0;
    int m_averagingFrames = 0;
    std::vector<float> m_samples;

    int m_count = 0;
    double m_sum = 0.0;
    FrameRange m_blocks; ///< the blocks now counted
};
