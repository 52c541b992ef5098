/*
 * Runs the spectrum analysis and then lets an optional pitch filter work on the same samples. The
 * filter scores harmonics on the level view that the transform has just filled, so the spectrum
 * must be computed before the pitch.
 */
#include "analysis/FrequencyAndPitchAnalyzer.h"

#include "pitch/PitchFilterBase.h"

void FrequencyAndPitchAnalyzer::init(int points, int framesPerBuffer, int windowType, double sampleRate,
                                     double dbOffset)
{
    FrequencyAnalyzer::init(points, framesPerBuffer, windowType, sampleRate, dbOffset);
    // Without a filter the offset stays 0, and so does the margin. With a window of 1024 and a
    // filter buffer of 2048 it becomes 512 - 1024 = -512: the caller must then provide 512 samples
    // before `samples`.
    m_pitchFrameOffset = 0;
    if (!m_pitchFilter)
        return;
    m_pitchFilter->setHarmonicScorer(&spectrumLevelView(), windowLength());
    // The pitch is that of the middle of the buffer.
    m_pitchFrameOffset = windowLength() / 2 - m_pitchFilter->bufferSize() / 2;
}

void FrequencyAndPitchAnalyzer::analyzeColumn(const float *samples, float *column, const BinColumnMap &map,
                                              double *pitch, float previousPitch)
{
    FrequencyAnalyzer::analyzeColumn(samples, column, map, pitch, previousPitch);
    detectPitch(samples, pitch, previousPitch);
}

void FrequencyAndPitchAnalyzer::computePowerAndPitch(const float *samples, double *pitch, float previousPitch)
{
    computePowerInPlace(samples);
    detectPitch(samples, pitch, previousPitch);
}

void FrequencyAndPitchAnalyzer::detectPitch(const float *samples, double *pitch, float previousPitch)
{
    if (pitch && m_pitchFilter)
        m_pitchFilter->detectPitch(samples + m_pitchFrameOffset, pitch, previousPitch);
}
