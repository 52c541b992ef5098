#pragma once

#include "xml/XmlElement.h"

#include <memory>
#include <string>
#include <vector>

namespace AdvXMLParser
{

/// A document: one root element, with the comments and processing instructions around it. Owns its tree.
class Document
{
public:
    /// Without a root.
    Document() = default;
    explicit Document(const std::string &rootName);
    Document(const Document &other);
    Document(Document &&other) = default;
    Document &operator=(const Document &other) { return *this = Document(other); }
    Document &operator=(Document &&other) = default;

    /// The null element when there is none.
    const Element &root() const noexcept { return const_cast<Document *>(this)->root(); }
    Element &root() noexcept;
    void setRoot(std::unique_ptr<Element> root) { m_root = std::move(root); }

    /// Comments and processing instructions before and after the root.
    void appendBeforeRoot(std::unique_ptr<Node> node) { m_before.push_back(std::move(node)); }
    void appendAfterRoot(std::unique_ptr<Node> node) { m_after.push_back(std::move(node)); }

    /// UTF-8 text: declaration line, one element a line, indented by two blanks a level, no line end at the end.
    std::string toString() const;

private:
    std::unique_ptr<Element> m_root;
    std::vector<std::unique_ptr<Node>> m_before;
    std::vector<std::unique_ptr<Node>> m_after;
};

} // namespace AdvXMLParser
