#pragma once

#include "analysis/SpectrumSource.h"
#include "pitch/RangePitchTracker.h"
#include "signal/BinColumnMap.h"
#include "spectrogram/FreqViewLayout.h"
#include "spectrogram/ResultExchange.h"

#include <array>
#include <atomic>
#include <memory>
#include <vector>

/// The spectrum that a window shows: of one analysis window, or the average over a span, of one or two sources.
/// The update thread computes and publishes; the GUI thread does everything else. Neither waits for the other.
class FreqViewModelSpectrum
{
public:
    class Result
    {
    public:
        /// Resamples the spectrum for the view, once per map.
        void toColumns(const BinColumnMap &map);
        /// False without a second spectrum.
        bool secondToColumns(const BinColumnMap &map);

        FrameRange range;
        std::vector<float> spectrum; ///< dB per bin
        std::vector<float> secondSpectrum;
        std::vector<float> columns; ///< per sample of the map
        std::vector<float> secondColumns;
        float minimum = 0.0f; ///< of `spectrum`; equal to the maximum while there is no result
        float maximum = 0.0f;
        int minimumIndex = 0;
        int maximumIndex = 0;
        double pitch = 0.0; ///< Hz, 0 when none
        double peak = 0.0;  ///< largest absolute sample

    private:
        friend class FreqViewModelSpectrum;
        unsigned m_columnsMap = 0; ///< build of the map that `columns` fit; 0 when none
    };

    // GUI thread, update thread stopped
    /// Nothing is owned. longTermSeconds is the span of the average pitch.
    void setup(WaveViewModelDataSource *frameSource, FrequencyAnalyzer *analyzer, PitchFilterBase *pitchFilter,
               bool normalize, double updatesPerSecond, double averagingSeconds, double longTermSeconds);
    /// Takes the analyzer's lock. The second source, the unfiltered sound, may be null.
    void setSources(WaveViewModelDataSource *frameSource, WaveViewModelDataSource *secondFrameSource);
    /// Takes the analyzer's lock. Forgets all averages, as after an edit.
    void reset();

    // GUI thread, at any time
    void setColumnLayout(const FreqViewLayout &layout);
    void setFrequencyScale(const LinLogConverter &scale);
    const BinColumnMap &map() const { return m_map; }
    const FreqViewLayout &layout() const { return m_layout; }
    /// The newest result.
    Result &acquireResult() { return m_results[m_exchange.acquire()]; }
    /// The result last acquired.
    Result &currentResult() { return m_results[m_exchange.front()]; }
    const Result &currentResult() const { return m_results[m_exchange.front()]; }
    /// The second source exists and holds a result.
    bool hasSecondResult() const { return m_secondary && m_secondary->hasResult(); }
    const FrequencyAnalyzer *analyzer() const { return m_primary.analyzer(); }

    // Update thread
    bool hasColumns() const { return m_pixelCount > 0; }
    /// Takes the analyzer's lock. False without a set-up.
    bool compute(int endFrame, int fileLength, bool averaged);
    void publishResult();

private:
    void setSecondSource(WaveViewModelDataSource *source);

    int m_averagingFrames = 0;
    SpectrumSource m_primary;
    RangePitchTracker m_pitchTracker;
    std::unique_ptr<SpectrumSource> m_secondary;
    BinColumnMap m_map;
    FreqViewLayout m_layout;
    std::atomic<int> m_pixelCount{0};
    ResultExchange m_exchange;
    std::array<Result, 3> m_results;
};
