#pragma once

#include <vector>

/// The maximum of the last n values of a stream. push() neither allocates nor locks, and searches the values
/// only when the maximum itself leaves the window.
class SlidingMaxBuffer
{
public:
    /// At least one value is kept.
    explicit SlidingMaxBuffer(int size) { reset(size); }

    void reset(int size);
    void push(float value);
    int size() const { return static_cast<int>(m_values.size()); }
    float max() const { return m_values[m_maxIndex]; }

private:
    std::vector<float> m_values;
    std::size_t m_writeIndex = 0;
    std::size_t m_maxIndex = 0;
};
