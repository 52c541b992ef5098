#pragma once

#include "synthesis/EasedTransition.h"
#include "tones/FormantPathNode.h"

#include <vector>

namespace Options
{
class ToneGeneratorOptions;
}

/// The way of the resonances along the formant path. Immutable after build(), except the values it answers.
class ParameterCurveSet
{
public:
    /// From the default node, which says what resonances there are, and the nodes of the path.
    void build(const Options::ToneGeneratorOptions &settings);
    /// Whether the resonances move at all.
    bool isEmpty() const { return m_segments.empty(); }
    /// At a fraction of the sound's length. Bandwidths are 0: the default ones. Valid until the next call.
    const std::vector<ResonanceFilter> &valuesAt(double time);

private:
    struct Segment {
        double start = 0;
        double transitionStart = 0;
        double end = 0;
        EasedTransition easing{1};
        /// Hz, for each resonance of the default node.
        std::vector<double> from, to;
    };
    std::vector<Segment> m_segments;
    std::vector<ResonanceFilter> m_values;
};
