/*
 * Renders a sound block by block as float samples and passes progress to a listener at most every
 * 50 ms, counted across blocks.
 */
#include "synthesis/GeneratedSound.h"

#include "foundation/MersenneTwister.h"
#include "interfaces/WaveViewLoadListener.h"

#include <algorithm>

GeneratedSound::GeneratedSound(const Options::ToneGeneratorOptions &settings, int sampleRate)
    : m_generator(settings, sampleRate, systemRandom())
{
    // The elapsed time means nothing until the timer has been started.
    m_sinceReport.start();
}

void GeneratedSound::renderBlock(std::vector<float> &samples, WaveViewLoadListener *progress)
{
    constexpr int kReportIntervalMs = 50;
    const std::vector<double> &block = m_generator.render([this, progress] {
        if (!progress || m_sinceReport.elapsed() < kReportIntervalMs)
            return true;
        m_sinceReport.restart();
        // The 64-bit factor keeps long sounds from overflowing, and an empty one divides by 1.
        return progress->reportProgress(
            static_cast<int>(m_generator.position() * 100LL / std::max(1, m_generator.frameCount())));
    });
    samples.assign(block.begin(), block.end());
}
