/*
 * Stores the place and state of each dock window under its name. Saving writes one child element
 * per map entry and lets the entry fill it; loading drops the old entries and then lets each child
 * fill the entry of its name. Reading an unknown name through windowData() adds no entry.
 */
#include "options/AuxWindowLayout.h"

namespace Options
{

void AuxWindowData::visitAttributes(const StoredAttributes &stored)
{
    // The four edges sit in a child element, the other values on the element itself.
    const StoredAttributes rect = stored.child("Rect");
    rect.value("l", l);
    rect.value("t", t);
    rect.value("r", r);
    rect.value("b", b);
    stored.value("isTabified", isTabified);
    stored.value("isFloating", isFloating);
    stored.value("isVisible", isVisible);
    stored.value("dockArea", dockArea);
    stored.value("relPosX", relPosX);
    stored.value("relPosY", relPosY);
    stored.value("relWidth", relWidth);
    stored.value("relHeight", relHeight);
    stored.value("zIndex", zIndex);
}

const AuxWindowData &AuxWindowLayout::windowData(const std::string &name) const
{
    // Static, because the function returns a reference that has to outlive the call.
    static const AuxWindowData defaults;
    const auto found = m_windows.find(name);
    return found == m_windows.end() ? defaults : found->second;
}

void AuxWindowLayout::loadFromElement(const AdvXMLParser::Element &element)
{
    m_windows.clear();
    for (const AdvXMLParser::Element *child : element.children())
        m_windows[child->attribute("name").value()].loadFromElement(*child);
}

void AuxWindowLayout::saveToElement(AdvXMLParser::Element &element) const
{
    for (const auto &[name, window] : m_windows) {
        AdvXMLParser::Element &child = element.appendChild("AuxWindowData");
        child.makeAttribute("name").setValue(name);
        window.saveToElement(child);
    }
}

} // namespace Options
