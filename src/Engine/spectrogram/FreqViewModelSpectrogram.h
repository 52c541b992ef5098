#pragma once

#include "analysis/RangeModel.h"
#include "spectrogram/FreqViewModelBase.h"
#include "spectrogram/SpectrogramBitmapStore.h"

#include <vector>

class Analyzer;
class FreqViewModelInput;
class WaveViewModelDataSource;

/// Computes the columns of a window's spectrogram, and only those that a change requires.
/// `update` runs on the update thread under the analyzer's lock; everything else on the GUI thread while that
/// thread is stopped.
class FreqViewModelSpectrogram : public RangeModel, public FreqViewModelBase
{
public:
    /// Neither is owned.
    void setAnalyzer(Analyzer *analyzer) { m_analyzer = analyzer; }
    void setStreamFilterCache(WaveViewModelDataSource *source) { m_source = source; }
    /// Columns are analysed only when one of the three is wanted; the pitch curve is kept for the last two.
    void setPitchOptions(const FreqViewLayout &layout, bool showPitch, bool showPitchCurve, bool analyseCurve);

    /// resetRequest forgets the invalid ranges at the end.
    void update(const FreqViewModelInput &input, bool resetRequest);

    Analyzer *analyzer() const { return m_analyzer; }
    SpectrogramBitmapStore *store() { return &m_store; }

private:
    bool takeInput(const FreqViewModelInput &input);
    void computeColumns(SpectrogramColumnSet &set, const FrameRange &columns);
    int firstFrameOf(int column) const { return column * framesPerColumn - windowLength / 2; }
    double &pitchOf(int column);
    void writePitchCurve(SpectrogramColumnSet &set);

    WaveViewModelDataSource *m_source = nullptr;
    Analyzer *m_analyzer = nullptr;
    SpectrogramBitmapStore m_store;
    std::vector<float> m_samples;    ///< mono, of neighbouring columns
    std::vector<double> m_pitchRing; ///< Hz per column, in step with the painter's ring
    bool m_computeColumns = true;
    bool m_trackPitchCurve = true;
    int m_storeGeneration = -1;
};
