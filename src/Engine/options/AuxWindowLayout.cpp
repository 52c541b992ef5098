#include "options/AuxWindowLayout.h"

namespace Options
{

void AuxWindowData::readFromElement(const AdvXMLParser::Element &element)
{
    const AdvXMLParser::Element &rect = element.child("Rect");
    readAttribute(l, rect, "l");
    readAttribute(t, rect, "t");
    readAttribute(r, rect, "r");
    readAttribute(b, rect, "b");
    readAttribute(isTabified, element, "isTabified");
    readAttribute(isFloating, element, "isFloating");
    readAttribute(isVisible, element, "isVisible");
    readAttribute(dockArea, element, "dockArea");
    readAttribute(relPosX, element, "relPosX");
    readAttribute(relPosY, element, "relPosY");
    readAttribute(relWidth, element, "relWidth");
    readAttribute(relHeight, element, "relHeight");
    readAttribute(zIndex, element, "zIndex");
}

void AuxWindowData::writeToElement(AdvXMLParser::Element &element) const
{
    AdvXMLParser::Element &rect = element.makeChild("Rect");
    setAttributeValue(rect, "l", l);
    setAttributeValue(rect, "t", t);
    setAttributeValue(rect, "r", r);
    setAttributeValue(rect, "b", b);
    setAttributeValue(element, "isTabified", isTabified);
    setAttributeValue(element, "isFloating", isFloating);
    setAttributeValue(element, "isVisible", isVisible);
    setAttributeValue(element, "dockArea", dockArea);
    setAttributeValue(element, "relPosX", relPosX);
    setAttributeValue(element, "relPosY", relPosY);
    setAttributeValue(element, "relWidth", relWidth);
    setAttributeValue(element, "relHeight", relHeight);
    setAttributeValue(element, "zIndex", zIndex);
}

const AuxWindowData &AuxWindowLayout::windowData(const std::string &name) const
{
    static const AuxWindowData defaults;
    const auto found = m_windows.find(name);
    return found == m_windows.end() ? defaults : found->second;
}

void AuxWindowLayout::loadFromElement(const AdvXMLParser::Element &element)
{
    m_windows.clear();
    for (const AdvXMLParser::Element *child : element.children())
        m_windows[child->attribute("name").value()].readFromElement(*child);
}

void AuxWindowLayout::saveToElement(AdvXMLParser::Element &element) const
{
    for (const auto &[name, window] : m_windows) {
        AdvXMLParser::Element &child = element.appendChild("AuxWindowData");
        child.makeAttribute("name").setValue(name);
        window.writeToElement(child);
    }
}

} // namespace Options
