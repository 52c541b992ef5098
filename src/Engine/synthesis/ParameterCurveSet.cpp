/*
 * Moves resonance frequencies along the nodes of a formant path. build() makes one segment for
 * each node, from its frequencies to those of the next, and valuesAt() finds the segment for a
 * time and writes the interpolated frequencies into a shared list. Without nodes, that list keeps
 * the default resonances. The search expects nodes in ascending order of time.
 */
#include "synthesis/ParameterCurveSet.h"

#include "tones/ToneGeneratorOptions.h"

#include <algorithm>
#include <cmath>

namespace
{
constexpr double kLowestHz = 1;

/// The movement ends before the sound does, and the last vowel can be heard.
double pathDuration(const std::vector<FormantPathNode> &nodes)
{
    if (nodes.size() == 2 && nodes[0].smoothness >= 100)
        return 1 / 1.1;
    // Two nodes finish at 1 / 1.8, about 0.56 of the sound, five at 1 / 1.2, about 0.83. The lower
    // limit of 1 covers paths with fewer than two nodes.
    return 1 / (1 + 0.8 / std::max<double>(static_cast<double>(nodes.size()) - 1, 1));
}
} // namespace

void ParameterCurveSet::build(const Options::ToneGeneratorOptions &settings)
{
    m_segments.clear();
    m_values = settings.defaultNode.filters;
    for (ResonanceFilter &value : m_values)
        value.bandwidth = 0;
    const std::vector<FormantPathNode> &nodes = settings.nodes;
    const double scale = pathDuration(nodes);
    const auto frequencies = [&settings](const FormantPathNode &node) {
        std::vector<double> result;
        for (std::size_t i = 0; i < settings.defaultNode.filters.size(); ++i) {
            // A node with too few resonances borrows the rest from the default node, so both ends
            // of a segment have the same length. The lower limit allows the division in
            // valuesAt().
            const auto &filters = i < node.filters.size() ? node.filters : settings.defaultNode.filters;
            result.push_back(std::max(filters[i].frequency, kLowestHz));
        }
        return result;
    };
    for (std::size_t i = 0; i < nodes.size(); ++i) {
        const bool isLast = i + 1 == nodes.size();
        const FormantPathNode &next = isLast ? nodes[i] : nodes[i + 1];
        const TransitionControl transition = transitionControl(nodes[i].smoothness, 0.2, 1);
        Segment segment;
        // The last node gets a segment without length whose two ends are equal, which holds its
        // vowel to the end of the sound.
        segment.start = scale * (isLast ? 1 : nodes[i].timeFraction);
        segment.end = isLast ? segment.start : scale * next.timeFraction;
        // The frequencies rest first and move in the last part of the segment.
        segment.transitionStart = segment.end - transition.fraction * (segment.end - segment.start);
        segment.easing = EasedTransition(transition.control);
        segment.from = frequencies(nodes[i]);
        segment.to = frequencies(next);
        m_segments.push_back(std::move(segment));
    }
}

const std::vector<ResonanceFilter> &ParameterCurveSet::valuesAt(double time)
{
    if (m_segments.empty())
        return m_values;
    const auto later = std::find_if(m_segments.begin() + 1, m_segments.end(),
                                    [time](const Segment &segment) { return segment.start >= time; });
    const Segment &segment = *(later - 1);
    const double length = segment.end - segment.transitionStart;
    // Without a transition the frequencies jump at the end of the segment, and nothing is divided
    // by 0.
    const double progress =
        length > 0 ? segment.easing.at((time - segment.transitionStart) / length) : double(time >= segment.end);
    for (std::size_t i = 0; i < m_values.size(); ++i) {
        // Equal progress means equal musical intervals: halfway from 400 to 1600 Hz lies 800, not
        // 1000.
        if (m_values[i].enabled)
            m_values[i].frequency = segment.from[i] * std::pow(segment.to[i] / segment.from[i], progress);
    }
    return m_values;
}
