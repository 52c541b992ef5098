#pragma once

#include "xml/XmlAttribute.h"
#include "xml/XmlNode.h"

#include <list>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

namespace AdvXMLParser
{

/// An element with its attributes and children, both in document order.
/// A lookup that fails gives the null element: it is empty, ignores changes and may be asked further, so that
/// element.child("A").child("B").attribute("c") needs no test in between. Names are case-sensitive.
class Element final : public Node
{
public:
    /// The null element.
    Element();
    explicit Element(std::string name);

    bool isNull() const noexcept { return m_content.empty(); }
    explicit operator bool() const noexcept { return !isNull(); }
    const std::string &name() const noexcept { return m_content; }

    /// References to attributes stay valid while the attribute exists.
    const std::list<Attribute> &attributes() const noexcept { return m_attributes; }
    const Attribute &attribute(std::string_view name) const;
    bool hasAttribute(std::string_view name) const { return !attribute(name).isNull(); }
    /// Found, or appended as the last one.
    Attribute &makeAttribute(std::string_view name);
    /// For readers that know the name to be new.
    void appendAttribute(Attribute attribute);
    void removeAttribute(std::string_view name);

    /// All children: text, comments and elements.
    const std::vector<std::unique_ptr<Node>> &nodes() const noexcept { return m_nodes; }
    bool hasChildren() const noexcept { return !m_nodes.empty(); }
    /// The child elements, of one name when it is not empty. For loops: child(name, n) searches from the start.
    std::vector<const Element *> children(std::string_view name = {}) const;
    std::vector<Element *> children(std::string_view name = {});
    /// The index-th child element of that name.
    const Element &child(std::string_view name, int index = 0) const;
    Element &child(std::string_view name, int index = 0);
    /// Found, or appended until there is an index-th one.
    Element &makeChild(std::string_view name, int index = 0);
    /// Always a new one, after all others.
    Element &appendChild(std::string_view name);
    void appendNode(std::unique_ptr<Node> node);
    /// Removes and deletes the index-th child element of that name. False when there is none.
    bool removeChild(std::string_view name, int index = 0);
    /// Removes and deletes a child. False when it is none of this element's.
    bool removeNode(const Node &node);

    /// The text and character data directly inside this element, without blanks and line breaks at both ends.
    std::string text() const;
    /// Replaces the text; elements and comments stay.
    void setText(std::string text);
    /// Adds a piece of text after the other children.
    void appendText(std::string text);

    std::unique_ptr<Node> clone() const override { return cloneElement(); }
    std::unique_ptr<Element> cloneElement() const { return std::unique_ptr<Element>(new Element(*this)); }

    /// Where the element begins in the parsed text: line from 1, bytes from the start of the line and of the text.
    int line() const noexcept { return m_line; }
    int position() const noexcept { return m_position; }
    int offset() const noexcept { return m_offset; }
    void setPlace(int line, int position, int offset);

private:
    Element(const Element &other);

    std::list<Attribute> m_attributes;
    std::vector<std::unique_ptr<Node>> m_nodes;
    int m_line = 0;
    int m_position = 0;
    int m_offset = 0;
};

} // namespace AdvXMLParser
