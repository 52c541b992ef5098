#include "sliders/SliderDisplayOptions.h"

#include "rulers/SliderMetrics.h"

#include <array>

namespace
{

constexpr std::array<bool SliderLabelFormat::*, 6> kLockedSwitches{
    &SliderLabelFormat::labels,           &SliderLabelFormat::noteName,       &SliderLabelFormat::frequency,
    &SliderLabelFormat::hideMiddleLabels, &SliderLabelFormat::partialNumbers, &SliderLabelFormat::undertoneOctavesOnly};

struct Switch {
    const char *name;
    bool SliderDisplayOptions::*value;
};
// In the order of the file.
constexpr Switch kSwitches[] = {
    {"allLabelsSameWidth", &SliderDisplayOptions::allLabelsSameWidth},
    {"showNoteName", &SliderDisplayOptions::showNoteName},
    {"showFrequency", &SliderDisplayOptions::showFrequency},
    {"hideMiddleLabels", &SliderDisplayOptions::hideMiddleLabels},
    {"highlightNoteBoundaries", &SliderDisplayOptions::highlightNoteBoundaries},
    {"playTopLabels", &SliderDisplayOptions::playTopLabels},
    {"playBottomLabels", &SliderDisplayOptions::playBottomLabels},
    {"playbackPlay", &SliderDisplayOptions::playbackPlay},
    {"showSliders", &SliderDisplayOptions::showSliders},
    {"drawOnlyUndertoneOctaves", &SliderDisplayOptions::drawOnlyUndertoneOctaves},
};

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

void SliderDisplayOptions::load(const AdvXMLParser::Element &element)
{
    for (const Switch &entry : kSwitches)
        readAttribute(this->*entry.value, element, entry.name);
    readAttribute(hitTolerancePx, element, "hitTolerancePx");
    readAttribute(highlightMatchingLines, element, "highlightMatchingLines");
    readAttribute(highlightToleranceHz, element, "highlightToleranceHz");
    readAttribute(dataPointOutputFile, element, "dataPointOutputFile");
    SliderMetrics::setHitTolerance(hitTolerancePx);
    SliderMetrics::setMatchTolerance(highlightToleranceHz);
}

void SliderDisplayOptions::save(AdvXMLParser::Element &element) const
{
    for (const Switch &entry : kSwitches)
        setAttributeValue(element, entry.name, this->*entry.value);
    setAttributeValue(element, "hitTolerancePx", hitTolerancePx);
    setAttributeValue(element, "highlightMatchingLines", highlightMatchingLines);
    setAttributeValue(element, "highlightToleranceHz", highlightToleranceHz);
    setAttributeValue(element, "dataPointOutputFile", dataPointOutputFile);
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
