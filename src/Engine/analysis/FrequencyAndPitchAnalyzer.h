#pragma once

#include "analysis/FrequencyAnalyzer.h"

#include <algorithm>

class PitchFilterBase;

/// Adds the pitch in the middle of the same buffer. For that it may need more samples than the spectrum: see `margin`.
class FrequencyAndPitchAnalyzer : public FrequencyAnalyzer
{
public:
    /// Not owned; null turns pitch detection off. Set before `init`.
    void setPitchFilter(PitchFilterBase *filter) { m_pitchFilter = filter; }
    PitchFilterBase *pitchFilter() const { return m_pitchFilter; }

    void init(int points, int framesPerBuffer, int windowType, double sampleRate, double dbOffset) override;
    int margin() const override { return std::max(0, -m_pitchFrameOffset); }
    /// Without a pitch filter the pitch output is left as it was.
    void analyzeColumn(const float *samples, float *column, const BinColumnMap &map, double *pitch,
                       float previousPitch) override;
    void computePowerAndPitch(const float *samples, double *pitch, float previousPitch);

private:
    void detectPitch(const float *samples, double *pitch, float previousPitch);

    int m_pitchFrameOffset = 0; ///< below 0 where the pitch needs more samples
    PitchFilterBase *m_pitchFilter = nullptr;
};
