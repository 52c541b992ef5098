#pragma once

#include <array>
#include <cstddef>

/// A course from 0 to 1 with a gentle start and end: the cubic Bezier curve with the control points (1 - control, 0)
/// and (control, 1). A control value of 1 gives a straight line.
class EasedTransition
{
public:
    explicit EasedTransition(double control);

    /// Progress from 0 to 1.
    double at(double progress) const;

private:
    static constexpr std::size_t kSteps = 4096;
    std::array<float, kSteps + 1> m_values;
};

/// What the smoothness of a transition (percent) means: up to two thirds it gets longer, above that gentler.
struct TransitionControl {
    double fraction; ///< share of its segment that the transition takes
    double control;  ///< of its Bezier curve
};
TransitionControl transitionControl(double smoothness, double low, double high);
