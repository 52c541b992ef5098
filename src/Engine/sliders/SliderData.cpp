#include "sliders/SliderData.h"

#include <algorithm>
#include <numeric>

namespace
{
constexpr float kStandardHighestFrequency = 24000; // Hz

void restoreList(std::vector<SliderRecord> &sliders, const std::vector<SliderRecordState> &states)
{
    sliders.resize(states.size());
    for (std::size_t i = 0; i < states.size(); ++i)
        sliders[i].restore(states[i]);
}
} // namespace

SliderData::SliderData()
    : m_highestFrequency(kStandardHighestFrequency)
{
    noteChange();
}

SliderData::SliderData(const AdvXMLParser::Element &element)
    : SliderData()
{
    SliderData::loadFromElement(element);
}

void SliderData::noteChange()
{
    // Never the same number for two sets: one may be assigned to the other.
    static unsigned changes = 0;
    m_changeCount = ++changes;
}

void SliderData::markAllChanged()
{
    for (SliderRecord &slider : m_sliders)
        slider.changed = true;
    m_matchesOutdated = true;
    noteChange();
}

void SliderData::changeOne(SliderRecord &slider)
{
    slider.changed = true;
    m_matchesOutdated = true;
    noteChange();
}

void SliderData::setSampleRate(int hz)
{
    const float highest = hz > 0 ? static_cast<float>(hz) / 2 : kStandardHighestFrequency;
    if (highest == m_highestFrequency)
        return;
    m_highestFrequency = highest;
    markAllChanged();
}

void SliderData::setWindowMapping(double start, double end)
{
    const double width = end > start ? end - start : 1;
    m_windowMapping = {width, start + width / 2, 1 / width, width, 0.5};
}

void SliderData::setCount(int count)
{
    const int size = static_cast<int>(m_sliders.size());
    m_numSliders = m_temporal ? size : std::clamp(count, 0, size);
    m_firstVisible = 0;
    m_endVisible = m_numSliders;
    if (m_focusSlider >= m_numSliders)
        m_focusSlider = -1;
    if (m_hoveredSlider >= m_numSliders)
        m_hoveredSlider = -1;
}

void SliderData::setNumSliders(int count, bool force)
{
    if (!force && (m_temporal || count == m_numSliders))
        return;
    count = std::clamp(count, 0, m_maximumSliders);
    while (static_cast<int>(m_sliders.size()) < count) {
        // Places are numbered, unless the sliders were notes before: then the new ones are as wide as the others.
        const auto place = static_cast<float>(m_sliders.size());
        SliderRecord slider;
        slider.rangeBegin = place;
        slider.rangeEnd = place + 1;
        if (!m_sliders.empty() && m_sliders.back().rangeEnd > place) {
            slider.rangeBegin = m_sliders.back().rangeEnd;
            slider.rangeEnd = slider.rangeBegin + (slider.rangeBegin - m_sliders.front().rangeBegin) / place;
        }
        m_sliders.push_back(slider);
    }
    setCount(count);
    if (!m_temporal && m_numSliders > 0) {
        // They may overlap.
        const auto last = std::max_element(m_sliders.begin(), m_sliders.begin() + m_numSliders,
                                           [](const auto &a, const auto &b) { return a.rangeEnd < b.rangeEnd; });
        setWindowMapping(m_sliders.front().rangeBegin, last->rangeEnd);
    }
    refreshLayout();
}

void SliderData::setTemporal(bool on)
{
    if (on == m_temporal)
        return;
    const bool makeNotes = on && m_inactiveSliders.empty();
    if (on)
        setWindowMapping(m_windowStart, m_windowEnd);
    if (makeNotes) {
        m_inactiveSliders.assign(m_sliders.begin(), m_sliders.begin() + m_numSliders);
        for (SliderRecord &note : m_inactiveSliders)
            note.spanToRange(m_windowMapping);
    }
    m_sliders.swap(m_inactiveSliders);
    m_temporal = on;
    m_focusSlider = m_hoveredSlider = -1;
    if (!on && m_windowEnd > m_windowStart) {
        // The notes that begin on the screen stay there. Without a screen, the sliders fixed last come back.
        m_sliders.clear();
        std::copy_if(m_inactiveSliders.begin(), m_inactiveSliders.end(), std::back_inserter(m_sliders),
                     [this](const SliderRecord &note) {
                         return note.rangeBegin >= static_cast<float>(m_windowStart) &&
                                note.rangeBegin < static_cast<float>(m_windowEnd);
                     });
        setWindowMapping(m_windowStart, m_windowEnd);
    } else if (!on && !m_sliders.empty()) {
        setWindowMapping(m_sliders.front().rangeBegin, m_sliders.back().rangeEnd);
    }
    if (!on)
        m_maximumSliders = std::max(static_cast<int>(m_sliders.size()), kMostFixedSliders);
    sortAndRefresh();
}

bool SliderData::setVisibleRange(double start, double end, const FrameRange *frames, bool force)
{
    m_windowStart = start;
    m_windowEnd = end;
    if (!force && (!m_temporal || (frames && *frames == m_windowFrames)))
        return false;
    m_windowFrames = frames ? *frames : FrameRange();
    setWindowMapping(start, end);
    m_firstVisible = 0;
    m_endVisible = m_numSliders;
    if (m_temporal) {
        const auto from = static_cast<float>(start);
        const auto to = static_cast<float>(end);
        const auto first = std::find_if(m_sliders.begin(), m_sliders.end(),
                                        [from](const SliderRecord &note) { return note.rangeEnd > from; });
        const auto behind =
            std::find_if(first, m_sliders.end(), [to](const SliderRecord &note) { return note.rangeBegin >= to; });
        m_firstVisible = static_cast<int>(first - m_sliders.begin());
        m_endVisible = static_cast<int>(behind - m_sliders.begin());
    }
    updateVisibleSpans();
    m_matchesOutdated = true;
    return true;
}

void SliderData::updateVisibleSpans()
{
    for (int i = m_firstVisible; i < m_endVisible; ++i)
        m_sliders[i].rangeToSpan(m_windowMapping);
}

void SliderData::sortByTime()
{
    const auto isEarlier = [](const SliderRecord &a, const SliderRecord &b) { return a.rangeBegin < b.rangeBegin; };
    if (!m_temporal)
        std::stable_sort(m_inactiveSliders.begin(), m_inactiveSliders.end(), isEarlier);
    // Hidden sliders stay behind the others.
    const auto end = m_sliders.begin() + m_numSliders;
    if (std::is_sorted(m_sliders.begin(), end, isEarlier))
        return;

    // Focus and hover stay with their sliders.
    std::vector<int> order(static_cast<std::size_t>(m_numSliders));
    std::iota(order.begin(), order.end(), 0);
    std::stable_sort(order.begin(), order.end(), [&](int a, int b) { return isEarlier(m_sliders[a], m_sliders[b]); });
    std::vector<SliderRecord> sorted;
    sorted.reserve(m_sliders.size());
    for (const int index : order)
        sorted.push_back(std::move(m_sliders[index]));
    std::move(end, m_sliders.end(), std::back_inserter(sorted));
    m_sliders.swap(sorted);
    for (int *index : {&m_focusSlider, &m_hoveredSlider}) {
        const auto place = std::find(order.begin(), order.end(), *index);
        *index = place != order.end() ? static_cast<int>(place - order.begin()) : -1;
    }
}

void SliderData::rebuildSelection()
{
    m_selectedSliders.clear();
    m_selectedRatios.clear();
    for (std::size_t i = 0; i < m_sliders.size(); ++i) {
        if (!m_sliders[i].selected)
            continue;
        m_selectedSliders.push_back(static_cast<int>(i));
        m_selectedRatios.push_back(static_cast<double>(m_sliders[i].fundamental) /
                                   m_sliders[m_selectedSliders.front()].fundamental);
    }
}

void SliderData::refreshLayout()
{
    setCount(m_numSliders);
    sortByTime();
    rebuildSelection();
    if (m_temporal)
        setVisibleRange(m_windowStart, m_windowEnd);
    else
        updateVisibleSpans();
    markAllChanged();
}

void SliderData::sortAndRefresh()
{
    setCount(static_cast<int>(m_sliders.size()));
    refreshLayout();
}

void SliderData::trimToCount()
{
    m_sliders.resize(m_numSliders);
    rebuildSelection();
}

double SliderData::notesEndTime() const
{
    const std::vector<SliderRecord> &notes = !m_temporal && !m_inactiveSliders.empty() ? m_inactiveSliders : m_sliders;
    return notes.empty() ? 0 : notes.back().rangeEnd;
}

TimeRange SliderData::timeRangeOf(const SliderRecord &slider) const
{
    if (m_temporal)
        return {slider.rangeBegin, slider.rangeEnd};
    const double width = m_windowEnd - m_windowStart;
    return {m_windowStart + width * slider.viewLeft, m_windowStart + width * slider.viewRight};
}

const SliderRecord *SliderData::getSlider(int index) const
{
    return index >= 0 && index < m_numSliders ? &m_sliders[index] : nullptr;
}

int SliderData::indexOf(const SliderRecord *slider) const
{
    for (int i = 0; i < m_numSliders; ++i) {
        if (&m_sliders[i] == slider)
            return i;
    }
    return -1;
}

int SliderData::findSliderAt(float fraction) const
{
    for (int i = m_firstVisible; i < m_endVisible; ++i) {
        const SliderRecord &slider = m_sliders[i];
        if (slider.viewLeft <= fraction && fraction <= slider.viewRight)
            return i;
    }
    return -1;
}

void SliderData::saveState(SliderDataSnapshot &snapshot) const
{
    snapshot.clear();
    snapshot.numSliders = m_numSliders;
    snapshot.temporal = m_temporal;
    snapshot.focusSlider = m_focusSlider;
    snapshot.focusLineId = m_focusLineId;
    snapshot.focusChoice = m_focusChoice;
    snapshot.isFocusNew = m_isFocusNew;
    snapshot.chosenItem = chosenItem();
    if (!m_temporal) {
        double start = 0;
        double end = 0;
        m_windowMapping.sourceRange(start, end);
        snapshot.windowStart = static_cast<float>(start);
        snapshot.windowEnd = static_cast<float>(end);
    }
    snapshot.records.assign(m_sliders.begin(), m_sliders.end());
    snapshot.inactiveRecords.assign(m_inactiveSliders.begin(), m_inactiveSliders.end());
    for (std::size_t i = 0; i < m_sliders.size(); ++i) {
        if (m_sliders[i].selected)
            snapshot.selectedSliders.push_back(static_cast<int>(i));
    }
}

void SliderData::restoreState(const SliderDataSnapshot &snapshot)
{
    if (snapshot.temporal != m_temporal)
        m_sliders.swap(m_inactiveSliders);
    m_temporal = snapshot.temporal;
    restoreList(m_sliders, snapshot.records);
    restoreList(m_inactiveSliders, snapshot.inactiveRecords);
    for (const int index : snapshot.selectedSliders)
        m_sliders[index].selected = true;
    if (!m_temporal) {
        m_maximumSliders = std::max(m_maximumSliders, snapshot.numSliders);
        setWindowMapping(snapshot.windowStart, snapshot.windowEnd);
    }
    // "Delete" acts on the outlined one: also on one that comes back, but not on one that was clicked long before.
    const bool hadFocus = snapshot.focusSlider >= 0 && snapshot.focusChoice == snapshot.chosenItem;
    if (isFocusLineChosen() || (hadFocus && snapshot.numSliders > m_numSliders))
        filters.chosenItem = snapshot.chosenItem;
    m_focusChoice = snapshot.focusChoice;
    m_isFocusNew = snapshot.isFocusNew;
    m_focusSlider = snapshot.focusSlider;
    m_focusLineId = snapshot.focusLineId;
    setCount(snapshot.numSliders);
    refreshLayout();
}

void SliderData::restoreNotes(const SliderDataSnapshot &snapshot)
{
    if (m_temporal || snapshot.temporal)
        restoreState(snapshot);
    else
        restoreList(m_inactiveSliders, snapshot.inactiveRecords);
}
