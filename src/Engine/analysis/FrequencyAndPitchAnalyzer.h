#pragma once

#include "analysis/FrequencyAnalyzer.h"

class PitchFilterBase;

/// Adds the pitch in the middle of the same buffer.
class FrequencyAndPitchAnalyzer : public FrequencyAnalyzer
{
public:
    /// Not owned; null turns pitch detection off. Set before `init`, which drops a filter that needs a longer buffer.
    void setPitchFilter(PitchFilterBase *filter) { m_pitchFilter = filter; }
    PitchFilterBase *pitchFilter() const { return m_pitchFilter; }

    void init(int points, int framesPerBuffer, int windowType, double sampleRate, double dbOffset) override;
    /// Without a pitch filter the pitch output is left as it was.
    void analyzeColumn(const float *samples, float *column, const BinColumnMap &map, double *pitch,
                       float previousPitch) override;
    void computePowerAndPitch(const float *samples, double *pitch, float previousPitch);

private:
    void detectPitch(const float *samples, double *pitch, float previousPitch);

    int m_pitchFrameOffset = 0;
    PitchFilterBase *m_pitchFilter = nullptr;
};
