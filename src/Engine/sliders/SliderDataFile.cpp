// How a SliderData is stored.

#include "sliders/SliderData.h"

#include <algorithm>
#include <cmath>

namespace
{

constexpr char kProfileRoot[] = "Quintarion";
constexpr char kSliders[] = "Sliders";
constexpr char kNotes[] = "Notes";
constexpr char kNote[] = "Note";
constexpr char kSlider[] = "Slider"; // in old files
constexpr float kSameTime = 1e-6f;

bool isEarlier(const SliderRecord &a, const SliderRecord &b)
{
    return a.rangeBegin < b.rangeBegin;
}

/// Sliders without times lie side by side in the order of the file.
std::vector<SliderRecord> readList(const AdvXMLParser::Element &element)
{
    std::vector<SliderRecord> sliders;
    const std::vector<const AdvXMLParser::Element *> children = element.children();
    for (std::size_t i = 0; i < children.size(); ++i) {
        if (children[i]->name() != kNote && children[i]->name() != kSlider)
            continue;
        SliderRecord &slider = sliders.emplace_back();
        slider.readXml(*children[i]);
        if (std::isnan(slider.rangeBegin))
            slider.rangeBegin = static_cast<float>(i);
    }
    std::stable_sort(sliders.begin(), sliders.end(), isEarlier);
    for (std::size_t i = 0; i < sliders.size(); ++i) {
        if (std::isnan(sliders[i].rangeEnd))
            sliders[i].rangeEnd =
                i + 1 < sliders.size() ? sliders[i + 1].rangeBegin : static_cast<float>(sliders.size());
    }
    sliders.erase(std::remove_if(sliders.begin(), sliders.end(),
                                 [](const SliderRecord &slider) { return slider.rangeBegin >= slider.rangeEnd; }),
                  sliders.end());
    return sliders;
}

void writeList(AdvXMLParser::Element &parent, const char *name, const std::vector<SliderRecord> &sliders)
{
    if (sliders.empty())
        return;
    AdvXMLParser::Element &list = parent.makeChild(name);
    // The reader takes a missing end from the slider that follows in time.
    const bool mayOmitEnds = std::is_sorted(sliders.begin(), sliders.end(), isEarlier);
    for (std::size_t i = 0; i < sliders.size(); ++i) {
        const bool omitEnd = mayOmitEnds && i + 1 < sliders.size() &&
                             std::abs(sliders[i].rangeEnd - sliders[i + 1].rangeBegin) < kSameTime;
        sliders[i].writeXml(list.appendChild(kNote), omitEnd);
    }
}

void readPart(LoadableFromXML &part, const AdvXMLParser::Element &element)
{
    if (!element.isNull())
        part.loadFromElement(element);
}

} // namespace

void SliderData::loadFromElement(const AdvXMLParser::Element &element)
{
    unsigned long time = timestamp;
    readAttribute(time, element, "timestamp");
    timestamp = time;
    loadContent(element, true, true, true);
}

void SliderData::saveToElement(AdvXMLParser::Element &element) const
{
    setAttributeValue(element, "timestamp", timestamp);
    saveContent(element, true, true, true);
}

void SliderData::loadDisplayOptions(const AdvXMLParser::Element &element, bool withOptions, bool &temporal)
{
    if (withOptions) {
        options.loadFromElement(element);
        markAllChanged();
    }
    readAttribute(temporal, element, "temporal");
}

void SliderData::saveDisplayOptions(AdvXMLParser::Element &element, bool withOptions) const
{
    if (withOptions)
        options.saveToElement(element);
    setAttributeValue(element, "temporal", m_temporal);
}

void SliderData::loadContent(const AdvXMLParser::Element &element, bool withDisplayOptions, bool withSliders,
                             bool withRulersAndFilters)
{
    if (element.name() == kProfileRoot) {
        readPart(*this, element.child("SliderData"));
        return;
    }
    if (withSliders) {
        readAttribute(name, element, "name");
        bool temporal = m_temporal;
        loadDisplayOptions(element, withDisplayOptions, temporal);
        if (temporal != m_temporal) {
            // What is there belongs to the other layout.
            m_sliders.swap(m_inactiveSliders);
            m_temporal = temporal;
        }
        m_focusSlider = m_hoveredSlider = -1;
        if (temporal)
            readNotes(element);
        else
            readFixedSliders(element);
    }
    if (withRulersAndFilters) {
        readPart(rulers, element.child("Rulers"));
        readPart(amplitudeRulers, element.child("AmplitudeRulers"));
        readPart(filters, element.child(filters.elementName()));
        readPart(fileFormat, element.child("FileFormat"));
    }
    markAllChanged();
}

void SliderData::readNotes(const AdvXMLParser::Element &element)
{
    if (!element.child(kSliders).isNull())
        m_inactiveSliders = readList(element.child(kSliders));
    // An empty list is not written, but its length is.
    if (!element.child(kNotes).isNull() || element.hasAttribute("numSliders"))
        m_sliders = readList(element.child(kNotes));
    sortAndRefresh();
}

void SliderData::readFixedSliders(const AdvXMLParser::Element &element)
{
    if (!element.child(kNotes).isNull())
        m_inactiveSliders = readList(element.child(kNotes));
    m_maximumSliders = kMostFixedSliders;
    int count = m_numSliders;
    if (!element.child(kSliders).isNull()) {
        m_sliders = readList(element.child(kSliders));
        count = static_cast<int>(m_sliders.size());
    }
    readAttribute(count, element, "numSliders");
    setNumSliders(count, true);

    // The view's width stands for the places of all sliders in use, whether they fill them or not.
    const auto isOutside = [this](const SliderRecord &slider) {
        return slider.rangeEnd <= 0 || slider.rangeBegin >= static_cast<float>(m_numSliders);
    };
    if (std::none_of(m_sliders.begin(), m_sliders.begin() + m_numSliders, isOutside))
        setVisibleRange(0, m_numSliders, nullptr, true);
}

std::vector<SliderRecord> SliderData::slidersInSlots() const
{
    std::vector<SliderRecord> sliders = m_sliders;
    double start = 0;
    double end = 0;
    m_windowMapping.sourceRange(start, end);
    if (m_numSliders == 0 || (start == 0 && end == m_numSliders))
        return sliders;
    const auto toPlace = [&](float value) {
        return static_cast<float>((value - start) / (end - start) * m_numSliders);
    };
    for (SliderRecord &slider : sliders) {
        slider.rangeBegin = toPlace(slider.rangeBegin);
        slider.rangeEnd = toPlace(slider.rangeEnd);
    }
    return sliders;
}

void SliderData::saveContent(AdvXMLParser::Element &element, bool withDisplayOptions, bool withSliders,
                             bool withRulersAndFilters) const
{
    if (withSliders) {
        saveDisplayOptions(element, withDisplayOptions);
        setAttributeValue(element, "name", name);
        setAttributeValue(element, "numSliders", m_numSliders);
        if (m_temporal) {
            writeList(element, kNotes, m_sliders);
        } else {
            writeList(element, kNotes, m_inactiveSliders);
            writeList(element, kSliders, slidersInSlots());
        }
    }
    if (withRulersAndFilters) {
        if (!rulers.isEmpty())
            rulers.saveToElement(element.makeChild("Rulers"));
        if (!amplitudeRulers.isEmpty())
            amplitudeRulers.saveToElement(element.makeChild("AmplitudeRulers"));
        if (!filters.filters.empty())
            filters.saveToElement(element.makeChild(filters.elementName()));
        fileFormat.saveToElement(element.makeChild("FileFormat"));
    }
}
