/*
 * Keeps, for each option page, a scroll position and a list of item states. Saving gives each
 * state an attribute named "n" plus its index, and loading parses the index back out of that name.
 * Both loading and direct changes go through setValue(), which bounds the index and fills gaps, so
 * the list never grows past kMaxIndex + 1 entries that way.
 */
#include "options/ExpansionState.h"

#include <cstdlib>

namespace Options
{

namespace
{

/// Far beyond any page; a damaged file must not make the list grow without end.
constexpr int kMaxIndex = 65535;

} // namespace

int ExpansionState::Node::value(int index) const
{
    // -1 keeps an item that was never recorded apart from a closed one, which is 0.
    return index >= 0 && index < int(values.size()) ? values[index] : -1;
}

void ExpansionState::Node::setValue(int index, int value)
{
    if (index < 0 || index > kMaxIndex)
        return;
    // Gaps are filled with 1: on an empty list, setValue(3, 0) gives 1, 1, 1, 0.
    if (index >= int(values.size()))
        values.resize(index + 1, 1);
    values[index] = value;
}

void ExpansionState::Node::loadFromElement(const AdvXMLParser::Element &element)
{
    values.clear();
    readAttribute(scrollPos, element, "scrollPos");
    for (const AdvXMLParser::Attribute &attribute : element.child("Nodes").attributes()) {
        // A name needs one character before the index and at least one after it.
        if (attribute.name().size() < 2)
            continue;
        // Skips the first character, so "n12" gives 12. The range is checked while the number is
        // still a long, before it is narrowed to int. Base 0 also accepts "0x" and reads a leading
        // zero as octal; saved names have neither.
        const long index = std::strtol(attribute.name().c_str() + 1, nullptr, 0);
        if (index >= 0 && index <= kMaxIndex)
            setValue(int(index), std::atoi(attribute.value().c_str()));
    }
}

void ExpansionState::Node::saveToElement(AdvXMLParser::Element &element) const
{
    setAttributeValue(element, "scrollPos", scrollPos);
    AdvXMLParser::Element &nodes = element.makeChild("Nodes");
    // From the last one down, so that a reader makes the list in one piece.
    for (int index = int(values.size()) - 1; index >= 0; --index)
        setAttributeValue(nodes.makeAttribute('n' + std::to_string(index)), values[index]);
}

const ExpansionState::Node &ExpansionState::findNode(const std::string &pageName) const
{
    // Shared by all unknown names, and static so that the returned reference stays valid.
    static const Node empty;
    const auto found = m_nodes.find(pageName);
    return found == m_nodes.end() ? empty : found->second;
}

void ExpansionState::loadFromElement(const AdvXMLParser::Element &element)
{
    m_nodes.clear();
    for (const AdvXMLParser::Element *child : element.children())
        m_nodes[child->attribute("name").value()].loadFromElement(*child);
}

void ExpansionState::saveToElement(AdvXMLParser::Element &element) const
{
    for (const auto &[name, node] : m_nodes) {
        AdvXMLParser::Element &child = element.appendChild("Node");
        child.makeAttribute("name").setValue(name);
        node.saveToElement(child);
    }
}

} // namespace Options
