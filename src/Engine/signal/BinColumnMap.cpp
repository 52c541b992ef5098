/*
 * Maps FFT bins to pixels once, so that each spectrum is then reduced with copies and comparisons
 * alone. `build` places the bins, finds those that matter for the axis, and lets `buildRuns` split
 * them into a sparse and a dense part; `buildSamplePositions` then gives each entry of `runs` its
 * place. `resample` and `extrapolateEdges` read these tables, the latter on the values that the
 * former wrote.
 */
#include "signal/BinColumnMap.h"

#include "foundation/Rounding.h"

#include <algorithm>
#include <atomic>

void BinColumnMap::build(int pixels, int bins, int sampleRate, bool invert, const LinLogConverter &frequencyScale)
{
    // Shared by all maps and atomic, so builds in different threads get different numbers.
    // Counting starts at 1, which leaves 0 for a map that was never built.
    static std::atomic<unsigned> builds{0};
    m_buildId = ++builds;

    scale = frequencyScale;
    pixelCount = pixels;
    firstBin = lastBin = 0;
    binPixel.resize(bins);
    binPosition.resize(binPixel.size());
    for (int bin = 0; bin < bins; ++bin) {
        constexpr double kFarAway = 1e8; // keeps positions on odd scales within the range of pixels
        // Bin 0 gets a tiny positive frequency because a logarithmic scale has no value at 0. For
        // the others, 1024 bins at 48000 Hz lie 23.4375 Hz apart.
        const double frequency = bin == 0 ? 1e-12 : bin * static_cast<double>(sampleRate) / (2 * bins);
        const double position = std::clamp(scale.valueToStep(frequency), -kFarAway, kFarAway);
        binPosition[bin] = static_cast<float>(position);
        binPixel[bin] = roundHalfUp(position);
        if (binPixel[bin] <= 0)
            firstBin = bin;
        if (binPixel[bin] < pixelCount)
            lastBin = bin;
    }
    // One bin past the right edge is kept, so that `extrapolateEdges` has a point on either side
    // of it.
    if (lastBin < bins - 1)
        ++lastBin;

    // Must come before the mirroring: the search for gaps and runs relies on pixels that rise with
    // the bin.
    buildRuns();
    if (invert) {
        for (int &pixel : binPixel)
            pixel = pixelCount - pixel;
    }
    buildSamplePositions();
}

void BinColumnMap::buildRuns()
{
    runs.clear();
    tailClipped = false;
    sparseCount = 0;
    denseStartIndex = -1;
    denseStartBin = std::max(lastBin, firstBin);
    denseStartPixel = 0;
    if (binPixel.empty())
        return;

    // The dense part reaches down from the last bin to the first gap of more than one pixel. Bin 0 is never in it.
    const int lowest = std::max(firstBin, 1);
    // Pixels 0, 5, 9, 10, 10, 11 on a longer axis: the walk down from bin 5 stops at bin 2, since
    // 9 - 5 exceeds 1. The sparse entries are 0 and 5, the dense runs 1 and 2. Bin 5, alone on its
    // pixel, starts no run.
    while (denseStartBin > lowest && binPixel[denseStartBin] - binPixel[denseStartBin - 1] <= 1)
        --denseStartBin;
    denseStartPixel = binPixel[denseStartBin];

    const bool isDense = denseStartBin < lastBin;
    // Without a dense part, the last bin is itself a sparse sample and has to be included.
    const int sparseEnd = isDense ? denseStartBin : denseStartBin + 1;
    runs.assign(binPixel.begin() + firstBin, binPixel.begin() + sparseEnd);
    sparseCount = static_cast<int>(runs.size());
    if (!isDense) {
        tailClipped = binPixel[lastBin] >= pixelCount;
        return;
    }
    denseStartIndex = sparseCount;
    for (int bin = denseStartBin; bin < lastBin;) {
        const int start = bin;
        while (bin <= lastBin && binPixel[bin] == binPixel[start])
            ++bin;
        runs.push_back(bin - start);
    }
}

void BinColumnMap::buildSamplePositions()
{
    samplePositions.assign(binPosition.begin() + firstBin, binPosition.begin() + firstBin + sparseCount);
    // Neighbouring dense bins are at most one pixel apart, so no pixel is skipped and each further
    // run lies exactly one pixel on.
    for (int i = sparseCount; i < static_cast<int>(runs.size()); ++i)
        samplePositions.push_back(static_cast<float>(denseStartPixel + i - sparseCount));
}

int BinColumnMap::resample(const float *spectrum, float *out) const
{
    std::copy_n(spectrum + firstBin, sparseCount, out);
    const float *bin = spectrum + denseStartBin;
    const int count = sampleCount();
    // `bin` moves on through all runs and ends each at the start of the next. No run is empty, so
    // its first value can be read before the comparison.
    for (int i = sparseCount; i < count; ++i) {
        const float *const end = bin + runs[i];
        float highest = *bin;
        while (++bin < end)
            highest = std::max(highest, *bin);
        out[i] = highest;
    }
    return count;
}

void BinColumnMap::extrapolateEdges(float *values) const
{
    const int count = sampleCount();
    // A line needs two samples.
    if (count < 2)
        return;
    const auto lineAt = [&](int from, float position) {
        const float slope = (values[from + 1] - values[from]) / (samplePositions[from + 1] - samplePositions[from]);
        return values[from] + slope * (position - samplePositions[from]);
    };
    const auto end = static_cast<float>(pixelCount);
    // Both lines come from the unchanged values.
    const float first = samplePositions.front() < 0.0f ? lineAt(0, 0.0f) : values[0];
    const float last = samplePositions.back() > end ? lineAt(count - 2, end) : values[count - 1];
    values[0] = first;
    values[count - 1] = last;
}
