#pragma once

#include <cstdint>
#include <memory>
#include <string>

namespace AdvXMLParser
{

class Element;

/// What an element holds between its tags: elements, text, comments and the like. A node belongs to its parent.
class Node
{
public:
    enum class Kind : std::uint8_t { Element, Text, CData, Comment, ProcessingInstruction };

    /// Text is UTF-8 with references resolved; of a processing instruction, everything between "<?" and "?>".
    explicit Node(Kind kind, std::string text = {});
    virtual ~Node() = default;
    Node &operator=(const Node &) = delete;

    Kind kind() const noexcept { return m_kind; }
    bool isElement() const noexcept { return m_kind == Kind::Element; }
    /// Null for every other kind.
    const Element *toElement() const noexcept;
    Element *toElement() noexcept;

    /// As written, blanks included. Empty for an element: see Element::text.
    const std::string &content() const noexcept { return m_content; }
    Element *parent() const noexcept { return m_parent; }

    /// A deep copy without a parent.
    virtual std::unique_ptr<Node> clone() const;

protected:
    Node(const Node &other);

    /// An element keeps its name here.
    std::string m_content;

private:
    friend class Element;

    Element *m_parent = nullptr;
    Kind m_kind;
};

} // namespace AdvXMLParser
