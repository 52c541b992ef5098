#include "sliders/SliderDisplayOptions.h"

#include "rulers/SliderMetrics.h"

#include <array>

namespace
{

constexpr std::array<bool SliderLabelFormat::*, 6> kLockedSwitches{
    &SliderLabelFormat::labels,           &SliderLabelFormat::noteName,       &SliderLabelFormat::frequency,
    &SliderLabelFormat::hideMiddleLabels, &SliderLabelFormat::partialNumbers, &SliderLabelFormat::undertoneOctavesOnly};

} // namespace

quint32 SliderLabelFormat::toLockBits() const
{
    quint32 bits = 0;
    for (std::size_t i = 0; i < kLockedSwitches.size(); ++i)
        bits |= (this->*kLockedSwitches[i] ? 3u : 1u) << (2 * i);
    return bits;
}

SliderLabelFormat SliderLabelFormat::lockedBy(quint32 bits) const
{
    SliderLabelFormat format = *this;
    for (const auto member : kLockedSwitches) {
        if (bits & 1)
            format.*member = (bits & 2) != 0;
        bits >>= 2;
    }
    return format;
}

void SliderDisplayOptions::visitAttributes(const StoredAttributes &stored)
{
    stored.value("allLabelsSameWidth", allLabelsSameWidth);
    stored.value("showNoteName", showNoteName);
    stored.value("showFrequency", showFrequency);
    stored.value("hideMiddleLabels", hideMiddleLabels);
    stored.value("highlightNoteBoundaries", highlightNoteBoundaries);
    stored.value("playTopLabels", playTopLabels);
    stored.value("playBottomLabels", playBottomLabels);
    stored.value("playbackPlay", playbackPlay);
    stored.value("showSliders", showSliders);
    stored.value("drawOnlyUndertoneOctaves", drawOnlyUndertoneOctaves);
    stored.value("hitTolerancePx", hitTolerancePx);
    stored.value("highlightMatchingLines", highlightMatchingLines);
    stored.value("highlightToleranceHz", highlightToleranceHz);
    stored.value("dataPointOutputFile", dataPointOutputFile);
}

void SliderDisplayOptions::loadFromElement(const AdvXMLParser::Element &element)
{
    LoadableFromXML::loadFromElement(element);
    SliderMetrics::setHitTolerance(hitTolerancePx);
    SliderMetrics::setMatchTolerance(highlightToleranceHz);
}

SliderLabelFormat SliderDisplayOptions::labelFormat() const
{
    SliderLabelFormat format;
    format.noteName = showNoteName;
    format.frequency = showFrequency;
    format.hideMiddleLabels = hideMiddleLabels;
    format.undertoneOctavesOnly = drawOnlyUndertoneOctaves;
    return format;
}
