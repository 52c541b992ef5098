#pragma once

#include <algorithm>
#include <cstddef>
#include <cstdint>
#include <utility>
#include <vector>

namespace AdvXMLParser
{
class Element;
}

constexpr std::size_t kPaddedFilterCount = 6;

/// Default bandwidth of a resonance, Hz.
constexpr double formantBandwidth(double hz)
{
    return hz * hz / 240000.0 + hz / 61.0 + 42.0;
}

struct ResonanceFilter {
    /// Also sets the default bandwidth of that frequency.
    void setFrequency(double hz)
    {
        frequency = hz;
        bandwidth = formantBandwidth(hz);
    }

    bool enabled = false;
    double frequency = 0; ///< Hz
    double bandwidth = 0; ///< Hz
};

/// The resonances at one moment of a generated sound.
class FormantPathNode
{
public:
    void clear() { *this = FormantPathNode(); }
    /// Kept within 0..1.
    void setTimeFraction(double t) { timeFraction = std::clamp(t, 0.0, 1.0); }

    /// Takes the filters of another node, fills them up to six and sets the first two where f1 and f2 are above 0.
    void assignPadded(const FormantPathNode &source, double f1, double f2);
    /// Up to nine filters follow the frequency rulers (objects with a frequency in Hz), which lie in ascending order.
    template <typename Line>
    void setFromRulers(const std::vector<Line> &lines)
    {
        constexpr std::size_t kMaxRulers = 9;
        std::vector<double> frequencies;
        for (std::size_t i = 0; i < std::min(lines.size(), kMaxRulers); ++i)
            frequencies.push_back(lines[i].frequency);
        setFrequencies(std::move(frequencies));
    }
    /// The lowest one for the lowest filter, and so on. The filters keep their places, which the nodes of a path share.
    void setFrequencies(std::vector<double> frequencies);
    /// Zeros when there are fewer than two filters.
    std::pair<double, double> firstTwoFormants() const;
    void copyFilters(const FormantPathNode &other) { filters = other.filters; }

    void read(const AdvXMLParser::Element &element);
    void write(AdvXMLParser::Element &element) const;

    double timeFraction = 0.0; ///< place within the sound, 0..1
    double smoothness = 20.0;
    std::uint32_t color = 0;
    std::vector<ResonanceFilter> filters;
};
