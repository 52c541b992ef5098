/*
 * A ring of the last values that also knows the index of their maximum, which push() keeps valid
 * while overwriting the oldest value.
 */
#include "recording/SlidingMaxBuffer.h"

#include <algorithm>

void SlidingMaxBuffer::reset(int size)
{
    m_values.assign(static_cast<std::size_t>(std::max(size, 1)), 0.0f);
    m_writeIndex = 0;
    m_maxIndex = 0;
}

void SlidingMaxBuffer::push(float value)
{
    // The store below may overwrite the maximum itself.
    const float maximum = m_values[m_maxIndex];
    m_values[m_writeIndex] = value;
    // An equal value takes over, as it stays in the ring longer.
    if (value >= maximum)
        m_maxIndex = m_writeIndex;
    else if (m_writeIndex == m_maxIndex)
        m_maxIndex = static_cast<std::size_t>(std::max_element(m_values.begin(), m_values.end()) - m_values.begin());
    m_writeIndex = (m_writeIndex + 1) % m_values.size();
}
