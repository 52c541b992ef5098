/*
 * Turns the sound up to a given frame into a dB spectrum with its pitch and peak, and hands it to
 * the view through three rotating buffers. setup must come first: it supplies the analyzer, whose
 * mutex guards the sources, and compute returns false without one. compute fills the back buffer
 * under that lock, then publishResult adds the extremes and swaps the buffer out. The GUI thread
 * resamples an acquired result with its own map, so a new scale or width needs no new analysis.
 */
#include "spectrogram/FreqViewModelSpectrum.h"

#include "analysis/FrequencyAnalyzer.h"
#include "foundation/Rounding.h"
#include "signal/VectorMath.h"

#include <algorithm>

namespace
{

void toSamples(const BinColumnMap &map, const std::vector<float> &spectrum, std::vector<float> &columns)
{
    // Sized first because resample and extrapolateEdges write through a bare pointer.
    columns.resize(map.sampleCount());
    map.resample(spectrum.data(), columns.data());
    map.extrapolateEdges(columns.data());
}

} // namespace

void FreqViewModelSpectrum::Result::toColumns(const BinColumnMap &map)
{
    // A spectrum whose bin count differs from the map's, as after a change of layout, leaves the
    // old columns in place.
    if (m_columnsMap == map.buildId() || spectrum.size() != map.binPixel.size())
        return;
    toSamples(map, spectrum, columns);
    m_columnsMap = map.buildId();
}

bool FreqViewModelSpectrum::Result::secondToColumns(const BinColumnMap &map)
{
    // Unlike toColumns this keeps no record of the map, so each successful call resamples again.
    if (secondSpectrum.empty() || secondSpectrum.size() != map.binPixel.size())
        return false;
    toSamples(map, secondSpectrum, secondColumns);
    return true;
}

void FreqViewModelSpectrum::setup(WaveViewModelDataSource *frameSource, FrequencyAnalyzer *analyzer,
                                  PitchFilterBase *pitchFilter, bool normalize, double updatesPerSecond,
                                  double averagingSeconds, double longTermSeconds)
{
    const int window = analyzer->windowLength();
    const double sampleRate = analyzer->sampleRate();
    m_primary.setup(frameSource, analyzer, pitchFilter, window, normalize);
    // Each pitch is that of the middle of a window: it takes a window more for pitches from the whole span.
    m_averagingFrames = window + roundHalfUp(averagingSeconds * sampleRate);
    // At 44100 Hz, 20 updates per second give a hop of 2205 frames. Below one update per second
    // the hop is 0 and the primary source is not given one.
    const int hop = updatesPerSecond >= 1.0 ? roundHalfUp(sampleRate / updatesPerSecond) : 0;
    if (hop > 0)
        m_primary.setHop(hop);
    m_pitchTracker.setup(frameSource, pitchFilter, hop, roundHalfUp(sampleRate * longTermSeconds));
    for (Result &result : m_results) {
        result = Result();
        result.spectrum.assign(analyzer->binCount, 0.0f);
    }
    // Comes last, since it copies window, normalization and hop from the primary source and sizes
    // its buffers by the spectra assigned above.
    setSecondSource(m_secondary ? m_secondary->frameSource() : nullptr);
}

void FreqViewModelSpectrum::setSources(WaveViewModelDataSource *frameSource, WaveViewModelDataSource *secondFrameSource)
{
    // Before setup there is no analyzer and so no mutex to lock.
    if (!m_primary.analyzer())
        return;
    const std::lock_guard<std::mutex> lock(m_primary.analyzer()->mutex);
    m_primary.clear();
    m_primary.setFrameSource(frameSource);
    m_pitchTracker.setSource(frameSource);
    setSecondSource(secondFrameSource);
}

void FreqViewModelSpectrum::setSecondSource(WaveViewModelDataSource *source)
{
    if (!source) {
        m_secondary.reset();
    } else {
        if (!m_secondary)
            m_secondary = std::make_unique<SpectrumSource>();
        // No pitch filter here: pitch and peak come from the primary source alone. The shared
        // window, normalization and hop keep the two spectra comparable.
        m_secondary->setup(source, m_primary.analyzer(), nullptr, m_primary.windowLength(), m_primary.normalizes());
        m_secondary->setHop(m_primary.hop());
    }
    // Without a second source the size becomes 0, which is what makes secondToColumns return
    // false.
    for (Result &result : m_results)
        result.secondSpectrum.assign(m_secondary ? result.spectrum.size() : 0, 0.0f);
}

void FreqViewModelSpectrum::reset()
{
    if (!m_primary.analyzer())
        return;
    const std::lock_guard<std::mutex> lock(m_primary.analyzer()->mutex);
    m_primary.clear();
    m_pitchTracker.reset();
    if (m_secondary)
        m_secondary->clear();
}

void FreqViewModelSpectrum::setColumnLayout(const FreqViewLayout &layout)
{
    m_layout = layout;
    m_map.build(layout.pixelCount, layout.binCount, static_cast<int>(layout.sampleRate), false, layout.scale);
    // Atomic because the update thread reads it through hasColumns; the map and layout stay with
    // the GUI thread.
    m_pixelCount = layout.pixelCount;
}

void FreqViewModelSpectrum::setFrequencyScale(const LinLogConverter &scale)
{
    if (m_layout.pixelCount == 0)
        return;
    m_layout.scale = scale;
    // Passes a copy, as setColumnLayout assigns its argument to m_layout.
    setColumnLayout(FreqViewLayout(m_layout));
}

bool FreqViewModelSpectrum::compute(int endFrame, int fileLength, bool averaged)
{
    if (!m_primary.analyzer())
        return false;
    const std::lock_guard<std::mutex> lock(m_primary.analyzer()->mutex);
    const auto computeSource = [&](SpectrumSource &source, std::vector<float> &output) {
        if (averaged)
            source.computeAveraged({endFrame - m_averagingFrames, endFrame}, fileLength, output);
        else
            source.computeSingle(endFrame, fileLength, output);
        // The views do not draw a flat spectrum.
        if (!source.hasResult())
            std::fill(output.begin(), output.end(), 0.0f);
    };
    // The back buffer belongs to the writer until publish, so the GUI thread can go on reading its
    // own result without the analyzer's lock.
    Result &result = m_results[m_exchange.back()];
    computeSource(m_primary, result.spectrum);
    if (m_secondary)
        computeSource(*m_secondary, result.secondSpectrum);
    result.range = m_primary.range();
    result.pitch = m_primary.hasResult() ? m_primary.pitch() : 0.0;
    result.peak = m_primary.hasResult() ? m_primary.peak() : 0.0;
    // The buffer is reused and may hold columns of an older spectrum for the same map; 0 makes
    // toColumns resample.
    result.m_columnsMap = 0;
    return true;
}

void FreqViewModelSpectrum::publishResult()
{
    Result &result = m_results[m_exchange.back()];
    const int bins = static_cast<int>(result.spectrum.size());
    // Must precede publish, which gives this buffer away and makes another one the back. A
    // spectrum filled with zeros gets equal extremes.
    vectormath::findExtremePositions(result.spectrum.data(), bins, result.minimumIndex, result.maximumIndex);
    if (bins > 0) {
        result.minimum = result.spectrum[result.minimumIndex];
        result.maximum = result.spectrum[result.maximumIndex];
    }
    m_exchange.publish();
}
