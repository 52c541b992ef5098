/*
 * Keeps the rulers sorted by value, which lets hitTest() stop early. addRuler() inserts in place
 * and loading sorts at the end, but setRulerAt() may break the order, so sort() has to follow a
 * move. The hovered ruler is held as an index, which is why the methods that insert, remove or
 * reorder lines reset it.
 */
#include "rulers/RulerData.h"

#include <algorithm>
#include <cmath>

void RulerData::clear()
{
    m_lines.clear();
    m_hovered = -1;
}

Line *RulerData::addRuler(float value)
{
    if (!std::isfinite(value))
        return nullptr;
    m_hovered = -1;
    // An equal value goes behind those already there. The returned pointer holds only until the
    // vector changes again.
    const auto next =
        std::find_if(m_lines.begin(), m_lines.end(), [&](const Line &line) { return line.frequency > value; });
    return &*m_lines.emplace(next, value);
}

void RulerData::removeRuler(int index)
{
    if (index < 0 || index >= static_cast<int>(m_lines.size()))
        return;
    m_lines.erase(m_lines.begin() + index);
    m_hovered = -1;
}

void RulerData::setRulerAt(int index, int viewIndex, int pixel, float value)
{
    if (index < 0 || index >= static_cast<int>(m_lines.size()) || !std::isfinite(value))
        return;
    Line &line = m_lines[static_cast<std::size_t>(index)];
    const unsigned choice = line.choice;
    // A new Line brings semitone and cents in step with the value, but also resets selection and
    // label; only the choice is carried over.
    line = Line(value);
    line.choice = choice;
    line.pixel[static_cast<std::size_t>(viewIndex)] = pixel;
}

void RulerData::sort()
{
    m_hovered = -1;
    std::sort(m_lines.begin(), m_lines.end(), [](const Line &a, const Line &b) { return a.frequency < b.frequency; });
}

RulerData::Hit RulerData::hitTest(int pixel, int viewIndex, double tolerance) const
{
    Hit hit;
    for (std::size_t i = 0; i < m_lines.size(); ++i) {
        // Distances fall up to the nearest ruler and then grow. With rulers at 90 and 110 and the
        // mouse at 100, both are 10 away and the second replaces the first, because only a greater
        // distance ends the loop.
        const double distance = std::abs(m_lines[i].pixel[static_cast<std::size_t>(viewIndex)] - pixel);
        if (distance > hit.distance)
            break; // they are sorted
        hit = {static_cast<int>(i), distance};
    }
    if (hit.distance > tolerance)
        hit.index = -1;
    return hit;
}

const Line *RulerData::hovered() const
{
    return m_hovered >= 0 && m_hovered < static_cast<int>(m_lines.size()) ? &m_lines[m_hovered] : nullptr;
}

int RulerData::find(unsigned choice) const
{
    const auto ruler =
        std::find_if(m_lines.begin(), m_lines.end(), [choice](const Line &line) { return line.choice == choice; });
    return ruler == m_lines.end() ? -1 : static_cast<int>(ruler - m_lines.begin());
}

void RulerData::setValuesInDb(bool on)
{
    // Converting twice would take dB for linear values.
    if (on == m_decibels)
        return;
    for (Line &line : m_lines) {
        const double value = line.frequency;
        // 0.5 becomes about -6.02 dB, and 10 to the power of -6.02 * 0.05 is 0.5 again. Zero gives
        // minus infinity and is left alone.
        const double converted = on ? 20 * std::log10(value) : std::pow(10, value * 0.05);
        if (std::isfinite(converted))
            line.frequency = static_cast<float>(converted);
    }
    m_decibels = on;
}

void RulerData::loadFromElement(const AdvXMLParser::Element &element)
{
    clear();
    for (const AdvXMLParser::Element *child : element.children("Ruler")) {
        float value = std::numeric_limits<float>::quiet_NaN();
        readAttribute(value, *child, "f");
        if (std::isfinite(value) && value >= m_smallestValue)
            m_lines.emplace_back(value);
    }
    sort();
}

void RulerData::saveToElement(AdvXMLParser::Element &element) const
{
    for (const Line &line : m_lines)
        setAttributeValue(element.appendChild("Ruler"), "f", line.frequency);
}
