/*
 * Produces the fundamental in cycles per frame and looks up phase and frequency between remembered
 * points. render() passes each part of a block through the sweep, the pitch modifiers, a glide
 * from a former pitch and finally the limits. It keeps its own frame count, so blocks have to be
 * requested in order.
 */
#include "synthesis/PitchCourse.h"

#include "synthesis/EasedTransition.h"

#include <algorithm>
#include <cmath>

namespace
{
constexpr double kGlideSeconds = 0.25;
/// Far above every partial's limit, and small enough that phases stay exact.
constexpr double kMostCyclesPerFrame = 100;
} // namespace

bool PitchGlide::isOver(std::int64_t frame, double sampleRate) const
{
    return cents == 0 || static_cast<double>(frame - firstFrame) >= kGlideSeconds * sampleRate;
}

double PitchGlide::centsAt(std::int64_t frame, double sampleRate) const
{
    static const EasedTransition shape(0.5);
    const double progress = static_cast<double>(frame - firstFrame) / (kGlideSeconds * sampleRate);
    // The distance shrinks from its full value to 0 within a quarter of a second, 12000 frames at
    // 48000 Hz.
    return cents * (1 - shape.at(progress));
}

PitchCourse::PitchCourse(const SoundCourse &course, const PitchGlide &glide)
    : m_fundamental(makeFundamental(course))
    , m_modifier(makePitchModifier(course))
    , m_glide(glide)
    , m_sampleRate(course.sampleRate)
{
}

void PitchCourse::render(double *block, int count)
{
    using SoundGeneratorPolicies::kMostValues;
    for (; count > 0; block += kMostValues, count -= kMostValues) {
        const int part = std::min(count, kMostValues);
        m_fundamental->render(block, part);
        m_modifier.apply(block, part);
        if (!m_glide.isOver(m_frame, m_sampleRate)) {
            for (int i = 0; i < part; ++i)
                block[i] *= std::exp2(m_glide.centsAt(m_frame + i, m_sampleRate) / 1200);
        }
        // Written so that "not a number" becomes 0.
        for (int i = 0; i < part; ++i)
            block[i] = block[i] > 0 ? std::min(block[i], kMostCyclesPerFrame) : 0;
        // Must come after the glide, which counts from the first frame of the part.
        m_frame += part;
    }
}

PitchTrack::Point PitchTrack::at(int frame) const
{
    if (m_points.empty())
        return {};
    // The points carry no frame numbers, so they must have been added in order, one every 256
    // frames from frame 0.
    const std::size_t index = std::min(static_cast<std::size_t>(std::max(frame, 0)) / kSpacing, m_points.size() - 1);
    const Point &before = m_points[index];
    const double frames = frame - static_cast<double>(index) * kSpacing;
    double slope = 0;
    if (index + 1 < m_points.size())
        slope = (m_points[index + 1].cyclesPerFrame - before.cyclesPerFrame) / kSpacing;
    // The phase is the integral of a frequency that changes linearly. From 0.01 to 0.02 cycles per
    // frame, frame 128 has 0.015 and 128 * 0.0125 = 1.6 cycles more. Behind the last point the
    // frequency stays constant.
    return {before.cycles + frames * (before.cyclesPerFrame + frames * slope / 2),
            before.cyclesPerFrame + frames * slope};
}
