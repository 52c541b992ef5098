#pragma once

#include "synthesis/ModifierChains.h"

#include <vector>

/// A glide from a former pitch, so that a sound can change while it is heard.
struct PitchGlide {
    double centsAt(std::int64_t frame, double sampleRate) const;
    bool isOver(std::int64_t frame, double sampleRate) const;

    double cents = 0;            ///< distance of the former pitch
    std::int64_t firstFrame = 0; ///< may lie before the sound
};

/// The fundamental of a sound, frame by frame.
class PitchCourse
{
public:
    PitchCourse(const SoundCourse &course, const PitchGlide &glide);

    /// Cycles per frame, finite and never negative.
    void render(double *block, int count);

private:
    SoundGeneratorPolicies::Renderer m_fundamental;
    SoundGeneratorPolicies::Modifier m_modifier;
    PitchGlide m_glide;
    double m_sampleRate;
    std::int64_t m_frame = 0;
};

/// Remembers phase and frequency of a fundamental at a few of its frames.
class PitchTrack
{
public:
    struct Point {
        double cycles = 0; ///< since the tone began
        double cyclesPerFrame = 0;
    };
    static constexpr int kSpacing = 256;

    void add(const Point &point) { m_points.push_back(point); }
    Point at(int frame) const;

private:
    std::vector<Point> m_points;
};
