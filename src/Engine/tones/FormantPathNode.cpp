/*
 * Edits, loads and saves the resonance filters of a node. A filter is known by its place in the
 * list, so setFrequencies and assignPadded set values in place and append at the end, but do not
 * reorder. Setting a frequency also resets the bandwidth, whereas read fills both fields directly
 * and so keeps a stored bandwidth.
 */
#include "tones/FormantPathNode.h"

#include "xml/XmlElement.h"
#include "xml/XmlValues.h"

#include <algorithm>
#include <cmath>

namespace
{
constexpr double kDefaultFrequencies[kPaddedFilterCount] = {800, 1200, 2500, 2700, 2900, 3500};

/// "nan" in a file would upset whoever compares the number.
void readFinite(double &target, const AdvXMLParser::Element &element, const char *name)
{
    const double old = target;
    readAttribute(target, element, name);
    // A NaN would also break the ordering that the sorts by frequency and by time rely on.
    if (!std::isfinite(target))
        target = old;
}
} // namespace

void FormantPathNode::assignPadded(const FormantPathNode &source, double f1, double f2)
{
    copyFilters(source);
    for (std::size_t i = filters.size(); i < kPaddedFilterCount; ++i) {
        ResonanceFilter filter;
        filter.setFrequency(kDefaultFrequencies[i]);
        // A filter added here is on in places 0 to 4 and off in place 5, the one at 3500 Hz.
        filter.enabled = i + 1 < kPaddedFilterCount;
        filters.push_back(filter);
    }
    if (f1 > 0)
        filters[0].setFrequency(f1);
    if (f2 > 0)
        filters[1].setFrequency(f2);
}

void FormantPathNode::setFrequencies(std::vector<double> frequencies)
{
    std::sort(frequencies.begin(), frequencies.end());
    // Grows but does not shrink: filters beyond the number of frequencies keep their values. This
    // must come before the pointers are taken, as a resize may move the filters.
    if (filters.size() < frequencies.size())
        filters.resize(frequencies.size());
    std::vector<ResonanceFilter *> ascending;
    for (std::size_t i = 0; i < frequencies.size(); ++i)
        ascending.push_back(&filters[i]);
    // Those that were never set come last.
    std::stable_sort(ascending.begin(), ascending.end(), [](const ResonanceFilter *a, const ResonanceFilter *b) {
        return a->frequency > 0 && (b->frequency <= 0 || a->frequency < b->frequency);
    });
    // Filters at 1200 and 800 Hz that get 700 and 900 become 900 and 700: the lower one stays in
    // second place.
    for (std::size_t i = 0; i < frequencies.size(); ++i)
        ascending[i]->setFrequency(frequencies[i]);
}

std::pair<double, double> FormantPathNode::firstTwoFormants() const
{
    // Goes by place, not by height, so the first value may be the higher one.
    return filters.size() < 2 ? std::pair(0.0, 0.0) : std::pair(filters[0].frequency, filters[1].frequency);
}

void FormantPathNode::read(const AdvXMLParser::Element &element)
{
    readFinite(timeFraction, element, "timeFraction");
    readAttribute(smoothness, element, "smoothness");
    readAttribute(color, element, "color");
    filters.clear();
    for (const AdvXMLParser::Element *child : element.child("Filters").children("Filter")) {
        ResonanceFilter filter;
        readAttribute(filter.enabled, *child, "enabled");
        readFinite(filter.frequency, *child, "frequency");
        readAttribute(filter.bandwidth, *child, "bandwidth");
        filters.push_back(filter);
    }
}

void FormantPathNode::write(AdvXMLParser::Element &element) const
{
    setAttributeValue(element, "timeFraction", timeFraction);
    setAttributeValue(element, "smoothness", smoothness);
    setAttributeValue(element, "color", color);
    if (filters.empty())
        return;
    AdvXMLParser::Element &list = element.makeChild("Filters");
    for (const ResonanceFilter &filter : filters) {
        AdvXMLParser::Element &child = list.appendChild("Filter");
        setAttributeValue(child, "enabled", filter.enabled);
        setAttributeValue(child, "frequency", filter.frequency);
        setAttributeValue(child, "bandwidth", filter.bandwidth);
    }
}
