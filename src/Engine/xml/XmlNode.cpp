/*
 * Copies nodes and converts them to elements by their kind, without a dynamic cast; this holds
 * only while nodes of kind Element are created as Element objects.
 */
#include "xml/XmlNode.h"

#include "xml/XmlElement.h"

namespace AdvXMLParser
{

Node::Node(Kind kind, std::string text)
    : m_content(std::move(text))
    , m_kind(kind)
{
}

// The parent is left null.
Node::Node(const Node &other)
    : m_content(other.m_content)
    , m_kind(other.m_kind)
{
}

const Element *Node::toElement() const noexcept
{
    return isElement() ? static_cast<const Element *>(this) : nullptr;
}

Element *Node::toElement() noexcept
{
    return isElement() ? static_cast<Element *>(this) : nullptr;
}

std::unique_ptr<Node> Node::clone() const
{
    return std::unique_ptr<Node>(new Node(*this));
}

} // namespace AdvXMLParser
