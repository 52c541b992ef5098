#include "sliders/LoadSettingsProxy.h"

#include "sliders/SliderData.h"

void LoadSettingsProxy::loadFromElement(const AdvXMLParser::Element &element)
{
    bool temporal = m_target.isTemporal();
    m_target.loadDisplayOptions(element, true, temporal);
    m_target.setTemporal(temporal);
    if (temporal || !m_loadSliders)
        return;
    // Notes belong to the sound that they were made for.
    const std::vector<SliderRecord> notes = m_target.notes();
    m_target.loadContent(element, false, true, true);
    m_target.notes() = notes;
}
