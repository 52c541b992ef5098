#include "timeruler/WaveViewModelOutput.h"

#include "blocks/WaveformEnvelope.h"
#include "foundation/Rounding.h"
#include "timeruler/WaveViewModelInput.h"

#include <algorithm>
#include <cmath>
#include <numeric>

namespace
{

/// Up to here the display shows the samples themselves.
constexpr double kMostSamplesPerPixel = 12;
constexpr float kSilenceDb = -150.0f;

float toDb(float maximum, float minimum)
{
    const float peak = std::max(std::abs(maximum), std::abs(minimum));
    return peak > 0 ? std::clamp(20 * std::log10(peak), kSilenceDb, 0.0f) : kSilenceDb;
}

} // namespace

WaveViewModelOutput::WaveViewModelOutput(const WaveformEnvelope *envelope)
    : m_envelope(envelope)
{
}

std::size_t WaveViewModelOutput::slot(int column) const
{
    const int offset = (column - range.start + ringStart) % ringSize;
    return static_cast<std::size_t>(offset < 0 ? offset + ringSize : offset);
}

void WaveViewModelOutput::update(const WaveViewModelInput &input, std::optional<int> recordedFrames)
{
    spectrogramShown = input.spectrogramShown;
    bool everything = input.level <= WaveViewModelInput::Everything;
    if (static_cast<int>(pixels.size()) != input.availableWidth) {
        pixels.assign(static_cast<std::size_t>(std::max(0, input.availableWidth)), {});
        setRingSize(static_cast<int>(pixels.size()));
        everything = true;
    }
    if (margins != input.margins) {
        margins = input.margins;
        everything = true;
    }

    const FrameRange oldRange = range;
    const FrameRange oldExtent = extent;
    const double oldFramesPerPixel = framesPerPixel;
    const double frames = input.usedWidth > 0 ? static_cast<double>(input.range.length()) / input.usedWidth : 0;
    blockMode = frames > kMostSamplesPerPixel;
    framesPerPixel = blockMode || input.alignedToColumns ? std::ceil(frames) : frames;
    if (!(framesPerPixel > 0)) {
        range = limit = visibleData = {};
        return;
    }

    const int count = static_cast<int>(input.range.length() / framesPerPixel);
    const int first = static_cast<int>(input.range.start / framesPerPixel);
    range = {first, first + count};
    pixelCount = count;
    limit = {0, static_cast<int>(m_envelope->frameCount() / framesPerPixel)};
    if (count <= 0)
        return;

    fullRecompute = everything;
    invalid = invalid || everything || oldRange.length() != count || oldFramesPerPixel != framesPerPixel;
    extent = recordedFrames ? FrameRange(0, static_cast<int>(*recordedFrames / framesPerPixel)) : limit;
    computeInvalidRanges(oldRange, oldExtent, invalid);
    visibleData = range.intersection(limit);

    const int startFrame = roundHalfUp(range.start * framesPerPixel);
    const int endFrame = roundHalfUp(range.end * framesPerPixel);
    const int left = margins ? WaveViewModelInput::leftMargin() : 0;
    mapping.width = endFrame - startFrame;
    mapping.centre = (static_cast<double>(startFrame) + endFrame) / 2;
    mapping.targetCentre = left + pixelCount / 2.0;
    mapping.scale = pixelCount / mapping.width;
    mapping.inverseScale = mapping.width / pixelCount;
}

void WaveViewModelOutput::updatePendingRanges()
{
    if (m_envelope->frameCount() == 0 || pixelCount <= 0 || range.isEmpty())
        return;
    if (!blockMode) {
        m_envelope->readSamples({roundHalfUp(range.start * framesPerPixel), roundHalfUp(range.end * framesPerPixel)},
                                samples);
        return;
    }
    const int frames = static_cast<int>(framesPerPixel);
    for (int i = 0; i < 4; ++i) {
        const FrameRange columns = invalidRange(i).intersection(range);
        if (columns.isEmpty() || ringSize <= 0)
            continue;
        if (frames <= WaveformEnvelope::kBlockSizes[0])
            fillFromSamples(columns, frames);
        else
            fillFromEnvelope(columns, frames);
    }
}

void WaveViewModelOutput::fillFromSamples(const FrameRange &columns, int frames)
{
    // Several columns at once: getting at a file takes longer than reading some hundred frames.
    constexpr int kFramesAtOnce = 16384;
    const int columnsAtOnce = kFramesAtOnce / frames;
    const int end = std::min(columns.end, columns.start + ringSize);
    int unread = columns.start;
    auto sample = m_buffer.cbegin();
    for (int column = columns.start; column < end; ++column) {
        const int first = column * frames;
        if (first >= m_envelope->frameCount())
            return;
        if (column == unread) {
            unread = std::min(end, column + columnsAtOnce);
            m_envelope->readSamples({first, unread * frames}, m_buffer);
            sample = m_buffer.cbegin();
        }
        const auto next = sample + frames;
        const auto [minimum, maximum] = std::minmax_element(sample, next);
        const double squares = std::accumulate(sample, next, 0.0, [](double sum, float value) {
            return sum + static_cast<double>(value) * static_cast<double>(value);
        });
        sample = next;
        pixels[slot(column)] = {
            *maximum, *minimum,      static_cast<float>(std::sqrt(squares / frames)), toDb(*maximum, *minimum),
            first,    first + frames};
    }
}

void WaveViewModelOutput::fillFromEnvelope(const FrameRange &columns, int frames)
{
    int index = 0;
    while (index + 1 < WaveformEnvelope::kLevels &&
           WaveformEnvelope::kBlockSizes[static_cast<std::size_t>(index + 1)] < frames)
        ++index;
    const WaveformEnvelope::Level &level = m_envelope->level(index);
    const int blockSize = WaveformEnvelope::kBlockSizes[static_cast<std::size_t>(index)];
    const int end = std::min(columns.end, columns.start + ringSize);
    for (int column = columns.start; column < end; ++column) {
        const qint64 first = static_cast<qint64>(column) * frames;
        const int from = static_cast<int>(first / blockSize);
        const int to = static_cast<int>(std::min<qint64>((first + frames + blockSize - 1) / blockSize, level.count()));
        if (to <= from)
            return;
        const float maximum = *std::max_element(level.maxima.begin() + from, level.maxima.begin() + to);
        const float minimum = *std::min_element(level.minima.begin() + from, level.minima.begin() + to);
        const float rms = *std::max_element(level.rms.begin() + from, level.rms.begin() + to);
        pixels[slot(column)] = {
            maximum, minimum, rms, toDb(maximum, minimum), static_cast<int>(first), static_cast<int>(first + frames)};
    }
}

void WaveViewModelOutput::invalidateAll()
{
    std::fill(pixels.begin(), pixels.end(), Pixel());
    fullRecompute = true;
    invalidate();
}
