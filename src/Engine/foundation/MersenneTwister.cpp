/*
 * Produces pseudo-random numbers from 624 state words. Seeding fills the words and reload()
 * replaces them all at once; randInt() then hands them out one by one, scrambled, until m_left
 * reaches 0 and the next reload is due. The bounded, fractional and normal draws all build on
 * randInt(), so each of them advances the same sequence. Saving and reading carry the words
 * together with m_left, the position in the batch.
 */
#include "foundation/MersenneTwister.h"

#include <QRandomGenerator>

#include <algorithm>
#include <atomic>
#include <cmath>
#include <ctime>
#include <istream>
#include <ostream>

namespace
{
constexpr int kMiddle = 397;

/// Each byte of the value as a digit, the lowest first.
std::uint64_t hashBytes(std::uint64_t value)
{
    // Unsigned arithmetic wraps on overflow, which does no harm in a hash. Base 257 lets the
    // position of a byte count, not just its value.
    std::uint64_t result = 0;
    for (int i = 0; i < 8; ++i, value >>= 8)
        result = result * 257 + (value & 0xFF);
    return result;
}
} // namespace

MersenneTwister::MersenneTwister(const State &state)
    : m_state(state)
{
    // The given words are only a starting point: they are mixed once before any number is handed
    // out.
    reload();
}

void MersenneTwister::seed(std::uint32_t value)
{
    for (std::uint32_t &word : m_state) {
        // Upper half from the running value, lower half from the top of its product with 69069.
        // Seed 1 gives 0 and 69069 >> 16 = 1, so the first word is 1; the value then moves on to
        // 475628535.
        const std::uint32_t next = 69069u * value;
        word = (value & 0xFFFF0000u) | (next >> 16);
        value = 69069u * (next + 1u) + 1u;
    }
    // A normal value left from the old sequence must not appear in the new one.
    m_hasCachedNormal = false;
    reload();
}

void MersenneTwister::reload()
{
    // Works in place, so the order matters: up to k = 226 the word 397 places on is still old,
    // from 227 on the index wraps to words already renewed.
    for (int k = 0; k < kStateSize; ++k) {
        const std::uint32_t following = m_state[(k + 1) % kStateSize];
        const std::uint32_t y = (m_state[k] & 0x80000000u) | (following & 0x7FFFFFFFu);
        m_state[k] = m_state[(k + kMiddle) % kStateSize] ^ (y >> 1) ^ ((following & 1u) ? 0x9908B0DFu : 0u);
    }
    m_left = kStateSize;
}

std::uint32_t MersenneTwister::randInt()
{
    if (m_left == 0)
        reload();
    // With 624 left this reads word 0, with 1 left word 623.
    std::uint32_t y = m_state[kStateSize - m_left--];
    y ^= y >> 11;
    y ^= (y << 7) & 0x9D2C5680u;
    y ^= (y << 15) & 0xEFC60000u;
    return y ^ (y >> 18);
}

std::uint32_t MersenneTwister::randInt(std::uint32_t max)
{
    // Fills all bits below the highest one of max: 5 (101) becomes 7 (111). Draws of 6 and 7 are
    // then thrown away, which keeps 0 to 5 equally likely where a remainder would favour some.
    // More than half of the masked values fit, so few rounds are needed.
    std::uint32_t mask = max;
    for (int shift = 1; shift < 32; shift *= 2)
        mask |= mask >> shift;
    std::uint32_t value;
    do
        value = randInt() & mask;
    while (value > max);
    return value;
}

double MersenneTwister::randNorm()
{
    // Polar method: a point inside the unit circle yields two independent normal values, and the
    // second waits here for the next call.
    if (m_hasCachedNormal) {
        m_hasCachedNormal = false;
        return m_cachedNormal;
    }
    double x, y, r;
    // Points outside the circle would spoil the distribution; r = 0 would divide by zero below.
    do {
        x = 2.0 * rand() - 1.0;
        y = 2.0 * rand() - 1.0;
        r = x * x + y * y;
    } while (r >= 1.0 || r == 0.0);
    const double scale = std::sqrt(-2.0 * std::log(r) / r);
    m_cachedNormal = y * scale;
    m_hasCachedNormal = true;
    return x * scale;
}

void MersenneTwister::save(Saved &saved) const
{
    std::copy(m_state.begin(), m_state.end(), saved.begin());
    saved.back() = static_cast<std::uint32_t>(m_left);
}

void MersenneTwister::load(const Saved &saved)
{
    std::copy(saved.begin(), saved.end() - 1, m_state.begin());
    // A larger count would make the index in randInt() negative. A count of 0 is fine and leads to
    // a reload at the next draw.
    m_left = static_cast<int>(std::min<std::uint32_t>(saved.back(), kStateSize));
}

std::uint32_t MersenneTwister::timeSeed()
{
    return hash(std::time(nullptr), std::clock());
}

std::uint32_t MersenneTwister::hash(std::int64_t calendarTime, std::int64_t processorClock)
{
    // Sets apart the seeds of one clock tick.
    static std::atomic<std::uint64_t> counter{0};
    return static_cast<std::uint32_t>((hashBytes(calendarTime) + counter++) ^ hashBytes(processorClock));
}

std::ostream &writeGeneratorState(std::ostream &stream, const MersenneTwister &generator)
{
    MersenneTwister::Saved saved;
    generator.save(saved);
    for (int i = 0; i < MersenneTwister::kStateSize; ++i)
        stream << saved[i] << '\t';
    return stream << saved.back();
}

std::istream &readGeneratorState(std::istream &stream, MersenneTwister &generator)
{
    // Read into a local copy first, so that a failure halfway does not touch the generator.
    MersenneTwister::Saved saved;
    for (std::uint32_t &word : saved)
        stream >> word;
    if (stream && saved.back() > MersenneTwister::kStateSize)
        stream.setstate(std::ios::failbit);
    if (stream)
        generator.load(saved);
    return stream;
}

MersenneTwister &globalRandom()
{
    static MersenneTwister generator;
    return generator;
}

std::uint32_t systemRandom()
{
    return QRandomGenerator::system()->generate();
}
