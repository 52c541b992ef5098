#pragma once

#include <array>
#include <cstdint>
#include <iosfwd>

/// Pseudo-random numbers (MT19937 recurrence with a seeding of its own, so the sequences differ from std::mt19937).
/// One thread at a time.
class MersenneTwister
{
public:
    static constexpr int kStateSize = 624;
    using State = std::array<std::uint32_t, kStateSize>;
    /// The state words, then the count of words still to hand out.
    using Saved = std::array<std::uint32_t, kStateSize + 1>;

    /// Seeded from the clock; two generators never get the same seed.
    MersenneTwister() { seed(); }
    explicit MersenneTwister(std::uint32_t seedValue) { seed(seedValue); }
    explicit MersenneTwister(const State &state);

    void seed() { seed(timeSeed()); }
    void seed(std::uint32_t value);
    void reload();

    std::uint32_t randInt();
    /// 0 to max inclusive, uniform.
    std::uint32_t randInt(std::uint32_t max);
    /// 0 to 1 inclusive.
    double rand() { return randInt() * (1.0 / 4294967295.0); }
    /// Mean 0, deviation 1.
    double randNorm();

    void save(Saved &saved) const;
    void load(const Saved &saved);

    static std::uint32_t timeSeed();
    static std::uint32_t hash(std::int64_t calendarTime, std::int64_t processorClock);

private:
    State m_state;
    int m_left = 0;
    double m_cachedNormal = 0.0;
    bool m_hasCachedNormal = false;
};

/// The saved form as decimal text: each state word followed by a tab, then the count.
std::ostream &writeGeneratorState(std::ostream &stream, const MersenneTwister &generator);
/// A generator stays as it was when the text is incomplete or no valid state.
std::istream &readGeneratorState(std::istream &stream, MersenneTwister &generator);

/// Shared generator of the GUI thread.
MersenneTwister &globalRandom();
/// One value of the operating system's random source. Any thread.
std::uint32_t systemRandom();
