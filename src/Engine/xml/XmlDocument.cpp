/*
 * Copies a document's tree and writes it as XML text. The text grows in one string that is handed
 * down by reference: toString goes through the nodes before the root, the root and the nodes after
 * it, and writeNode and writeElement call each other for what lies deeper. The level sets the
 * indentation, and a flag handed down with it keeps everything inside an element with text on one
 * line. The call depth grows with the depth of the tree.
 */
#include "xml/XmlDocument.h"

#include <utility>

namespace AdvXMLParser
{

namespace
{

/// Blanks a level.
constexpr std::size_t kIndentation = 2;

void writeEscaped(std::string &out, std::string_view text)
{
    for (const char c : text) {
        switch (c) {
        case '<':
            out += "&lt;";
            break;
        case '>':
            out += "&gt;";
            break;
        case '&':
            out += "&amp;";
            break;
        case '\'':
            out += "&apos;";
            break;
        case '"':
            out += "&quot;";
            break;
        case '\0': // No XML text can hold it, and readers would take it for the end.
            break;
        default:
            out += c;
        }
    }
}

/// Writes the content with a separation inside each mark that would end the node early, behind the mark's first bytes.
void writeGuarded(std::string &out, const std::string &content, std::string_view mark, std::size_t kept,
                  const char *separation)
{
    // The search goes on behind the kept bytes, not behind the whole mark, so overlapping marks
    // are found too. With mark "--", one kept byte and a blank, "a---b" becomes "a- - -b": the
    // hits are at 1 and 2, and the rest from 3 is copied last.
    std::size_t from = 0;
    for (std::size_t at; (at = content.find(mark, from)) != std::string::npos; from = at + kept)
        out.append(content, from, at + kept - from).append(separation);
    out.append(content, from);
}

// Looks at direct children only; writeElement hands the result down, so deeper elements need not
// look upwards.
bool holdsText(const Element &element)
{
    for (const auto &node : element.nodes()) {
        if (node->kind() == Node::Kind::Text || node->kind() == Node::Kind::CData)
            return true;
    }
    return false;
}

void writeNode(std::string &out, const Node &node, std::size_t level, bool inText);

void writeElement(std::string &out, const Element &element, std::size_t level, bool inText)
{
    out += '<';
    out += element.name();
    for (const Attribute &attribute : element.attributes()) {
        out += ' ';
        out += attribute.name();
        out += "=\"";
        writeEscaped(out, attribute.rawValue());
        out += '"';
    }
    if (!element.hasChildren()) {
        out += "/>";
        return;
    }
    out += '>';
    // Line breaks between pieces of text would become part of it.
    const bool onOneLine = inText || holdsText(element);
    // With level 2 this writes a line break and four blanks, or nothing at all when the element
    // stays on one line.
    const auto breakLine = [&out, onOneLine](std::size_t lineLevel) {
        if (!onOneLine)
            out.append(1, '\n').append(lineLevel * kIndentation, ' ');
    };
    for (const auto &node : element.nodes()) {
        breakLine(level + 1);
        writeNode(out, *node, level + 1, onOneLine);
    }
    breakLine(level);
    out += "</";
    out += element.name();
    out += '>';
}

void writeNode(std::string &out, const Node &node, std::size_t level, bool inText)
{
    switch (node.kind()) {
    case Node::Kind::Element:
        writeElement(out, *node.toElement(), level, inText);
        break;
    case Node::Kind::Text:
        writeEscaped(out, node.content());
        break;
    case Node::Kind::CData:
        out += "<![CDATA[";
        // Character data cannot be escaped, so the section is closed after the two brackets and a
        // new one opened before the rest; a reader gets two sections whose joined content is the
        // old one.
        writeGuarded(out, node.content(), "]]>", 2, "]]><![CDATA[");
        out += "]]>";
        break;
    case Node::Kind::Comment:
        out += "<!--";
        writeGuarded(out, node.content(), "--", 1, " ");
        out += "-->";
        break;
    case Node::Kind::ProcessingInstruction:
        out += "<?";
        writeGuarded(out, node.content(), "?>", 1, " ");
        out += "?>";
        break;
    }
}

std::vector<std::unique_ptr<Node>> cloneAll(const std::vector<std::unique_ptr<Node>> &nodes)
{
    std::vector<std::unique_ptr<Node>> copies;
    copies.reserve(nodes.size());
    for (const auto &node : nodes)
        copies.push_back(node->clone());
    return copies;
}

} // namespace

// An empty name gives a document without a root, not one holding a null element.
Document::Document(const std::string &rootName)
    : m_root(rootName.empty() ? nullptr : std::make_unique<Element>(rootName))
{
}

Document::Document(const Document &other)
    : m_root(other.m_root ? other.m_root->cloneElement() : nullptr)
    , m_before(cloneAll(other.m_before))
    , m_after(cloneAll(other.m_after))
{
}

// The null element is one object for all documents without a root. Changes to it are ignored, so a
// new root has to come through setRoot.
Element &Document::root() noexcept
{
    static Element nullElement;
    return m_root ? *m_root : nullElement;
}

std::string Document::toString() const
{
    std::string out = "<?xml version=\"1.0\" encoding=\"UTF-8\"?>";
    const auto writeLine = [&out](const Node &node) {
        out += '\n';
        writeNode(out, node, 0, false);
    };
    for (const auto &node : m_before)
        writeLine(*node);
    if (m_root)
        writeLine(*m_root);
    for (const auto &node : m_after)
        writeLine(*node);
    return out;
}

} // namespace AdvXMLParser
