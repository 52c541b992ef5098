#pragma once

#include "xml/LoadableFromXML.h"

class SliderData;

/// Reads the settings of other sliders into a set without replacing it: the display options and whether the sliders are
/// bound to time; when they are not, and if wanted, also sliders, rulers and filters.
class LoadSettingsProxy : public LoadableFromXML
{
public:
    LoadSettingsProxy(SliderData &target, bool loadSliders)
        : m_target(target)
        , m_loadSliders(loadSliders)
    {
    }

    void loadFromElement(const AdvXMLParser::Element &element) override;
    std::string elementName() const override { return "SliderData"; }

private:
    SliderData &m_target;
    bool m_loadSliders;
};
