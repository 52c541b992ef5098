/*
 * Keeps an element's attributes and child nodes and does the searching, adding and removing. The
 * element owns its children, and appendNode is where a child gets its parent and its place in the
 * list; the other adding methods go through it. Lookups that fail return a shared null object, so
 * the methods that would write test for null first and leave it unchanged. The variants for
 * changing reuse the constant ones and cast the result back.
 */
#include "xml/XmlElement.h"

#include "foundation/StringUtils.h"

#include <algorithm>
#include <utility>

namespace AdvXMLParser
{

namespace
{

/// Never changed: every operation on a null element returns before it would write.
Element &nullElement()
{
    static Element element;
    return element;
}

bool isText(const Node &node)
{
    return node.kind() == Node::Kind::Text || node.kind() == Node::Kind::CData;
}

/// What a change to a null element's attribute goes to; it ignores the change itself.
Attribute &nullAttribute()
{
    static Attribute attribute;
    return attribute;
}

} // namespace

Element::Element()
    : Node(Kind::Element)
{
}

Element::Element(std::string name)
    : Node(Kind::Element, std::move(name))
{
}

// Deep copy. The base class has copied the name by now, which appendNode needs, as it ignores
// nodes for a nameless element. It also makes this copy the parent of the cloned children; the
// copy itself has no parent.
Element::Element(const Element &other)
    : Node(other)
    , m_attributes(other.m_attributes)
    , m_line(other.m_line)
    , m_position(other.m_position)
    , m_offset(other.m_offset)
{
    m_nodes.reserve(other.m_nodes.size());
    for (const auto &node : other.m_nodes)
        appendNode(node->clone());
}

const Attribute &Element::attribute(std::string_view name) const
{
    for (const Attribute &attribute : m_attributes) {
        if (attribute.name() == name)
            return attribute;
    }
    return nullAttribute();
}

Attribute &Element::makeAttribute(std::string_view name)
{
    if (isNull() || name.empty())
        return nullAttribute();
    // The cast is allowed because a found attribute lies in this element's own list, and the
    // element is not constant here.
    if (const Attribute &found = attribute(name); !found.isNull())
        return const_cast<Attribute &>(found);
    // The new attribute has a name but no value: hasValue stays false until setValue is called.
    return m_attributes.emplace_back(std::string(name));
}

void Element::appendAttribute(Attribute attribute)
{
    if (!isNull() && !attribute.isNull())
        m_attributes.push_back(std::move(attribute));
}

void Element::removeAttribute(std::string_view name)
{
    m_attributes.remove_if([name](const Attribute &attribute) { return attribute.name() == name; });
}

std::vector<const Element *> Element::children(std::string_view name) const
{
    std::vector<const Element *> found;
    for (const auto &node : m_nodes) {
        const Element *element = node->toElement();
        if (element && (name.empty() || element->name() == name))
            found.push_back(element);
    }
    return found;
}

std::vector<Element *> Element::children(std::string_view name)
{
    std::vector<Element *> found;
    for (const Element *element : std::as_const(*this).children(name))
        found.push_back(const_cast<Element *>(element));
    return found;
}

const Element &Element::child(std::string_view name, int index) const
{
    for (const auto &node : m_nodes) {
        const Element *element = node->toElement();
        // The index counts down only at elements of the right name. For children A, B, A and index
        // 1, the first A lowers it to 0, B is passed over, and the second A is returned. A
        // negative index finds nothing.
        if (element && element->name() == name && index-- == 0)
            return *element;
    }
    return nullElement();
}

Element &Element::child(std::string_view name, int index)
{
    return const_cast<Element &>(std::as_const(*this).child(name, index));
}

Element &Element::makeChild(std::string_view name, int index)
{
    if (isNull() || name.empty() || index < 0)
        return nullElement();
    // Each turn adds one child, so the loop ends: with one A present and index 2, two more are
    // appended and the last is returned.
    for (;;) {
        if (Element &found = child(name, index))
            return found;
        appendChild(name);
    }
}

Element &Element::appendChild(std::string_view name)
{
    if (isNull() || name.empty())
        return nullElement();
    auto element = std::make_unique<Element>(std::string(name));
    // Taken before ownership moves on. It stays valid when the list grows, since the list holds
    // pointers and the element itself does not move.
    Element &added = *element;
    appendNode(std::move(element));
    return added;
}

void Element::appendNode(std::unique_ptr<Node> node)
{
    if (isNull() || !node)
        return;
    node->m_parent = this;
    m_nodes.push_back(std::move(node));
}

bool Element::removeChild(std::string_view name, int index)
{
    const Element &element = child(name, index);
    return !element.isNull() && removeNode(element);
}

bool Element::removeNode(const Node &node)
{
    // Compares addresses, not contents, so a sibling that looks the same is left alone. After the
    // erase the caller's reference is dangling.
    const auto found =
        std::find_if(m_nodes.begin(), m_nodes.end(), [&node](const auto &entry) { return entry.get() == &node; });
    if (found == m_nodes.end())
        return false;
    m_nodes.erase(found);
    return true;
}

std::string Element::text() const
{
    // Trimming comes after joining, so blanks between pieces survive: "a " and "b " give "a b".
    std::string all;
    for (const auto &node : m_nodes) {
        if (isText(*node))
            all += node->content();
    }
    return trim(all);
}

void Element::setText(std::string text)
{
    // The other children keep their order. The new text goes behind them, wherever the old text
    // stood, and an empty text only removes.
    m_nodes.erase(std::remove_if(m_nodes.begin(), m_nodes.end(), [](const auto &node) { return isText(*node); }),
                  m_nodes.end());
    appendText(std::move(text));
}

void Element::appendText(std::string text)
{
    if (!text.empty())
        appendNode(std::make_unique<Node>(Kind::Text, std::move(text)));
}

void Element::setPlace(int line, int position, int offset)
{
    if (isNull())
        return;
    m_line = line;
    m_position = position;
    m_offset = offset;
}

} // namespace AdvXMLParser
