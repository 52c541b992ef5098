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
