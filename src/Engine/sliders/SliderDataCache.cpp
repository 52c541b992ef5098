#include "sliders/SliderDataCache.h"

#include "sliders/SliderData.h"

#include <QDateTime>

#include <algorithm>

SliderDataCache::SliderDataCache() = default;
SliderDataCache::~SliderDataCache() = default;

void SliderDataCache::remember(const std::string &name, const SliderData &sliders)
{
    constexpr std::size_t kMostEntries = 6;
    if (name.empty())
        return;
    auto entry = std::make_unique<SliderData>(sliders);
    entry->name = name;
    entry->timestamp = static_cast<quint64>(QDateTime::currentMSecsSinceEpoch());
    m_entries.erase(std::remove_if(m_entries.begin(), m_entries.end(),
                                   [&](const std::unique_ptr<SliderData> &other) { return other->name == name; }),
                    m_entries.end());
    while (m_entries.size() >= kMostEntries)
        m_entries.erase(m_entries.begin());
    m_entries.push_back(std::move(entry));
}

const SliderData *SliderDataCache::find(const std::string &name) const
{
    const auto entry = std::find_if(m_entries.rbegin(), m_entries.rend(),
                                    [&](const std::unique_ptr<SliderData> &other) { return other->name == name; });
    return entry != m_entries.rend() ? entry->get() : nullptr;
}

void SliderDataCache::loadFromElement(const AdvXMLParser::Element &element)
{
    for (const AdvXMLParser::Element *child : element.children("SliderData"))
        m_entries.push_back(std::make_unique<SliderData>(*child));
}

void SliderDataCache::saveToElement(AdvXMLParser::Element &element) const
{
    for (const std::unique_ptr<SliderData> &entry : m_entries)
        entry->saveToElement(element.appendChild(entry->elementName()));
}
