#pragma once

#include "xml/LoadableFromXML.h"

#include <memory>
#include <vector>

class SliderData;

/// Slider layouts by name, kept in the user's settings. GUI thread only.
class SliderDataCache : public LoadableFromXML
{
public:
    SliderDataCache();
    ~SliderDataCache() override;

    /// Stores a copy. Only the newest layouts are kept. An empty name does nothing.
    void remember(const std::string &name, const SliderData &sliders);
    /// Null when there is none of that name.
    const SliderData *find(const std::string &name) const;
    /// Oldest first.
    const std::vector<std::unique_ptr<SliderData>> &entries() const { return m_entries; }

    /// Adds to what there is.
    void loadFromElement(const AdvXMLParser::Element &element) override;
    void saveToElement(AdvXMLParser::Element &element) const override;
    std::string elementName() const override { return "SliderDataCache"; }

private:
    std::vector<std::unique_ptr<SliderData>> m_entries;
};
