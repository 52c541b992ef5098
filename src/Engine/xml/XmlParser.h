#pragma once

#include "xml/Exceptions.h"
#include "xml/XmlDocument.h"

#include <cstddef>
#include <memory>
#include <string_view>

namespace AdvXMLParser
{

/// A text is no well-formed document, or passes one of the parser's limits.
class ParsingException : public NMException
{
public:
    enum class Code {
        UnexpectedEnd,
        MissingRoot,
        TextOutsideRoot,
        InvalidName,
        InvalidTag,
        MismatchedEndTag,
        MissingValue,
        UnquotedValue,
        InvalidCharacterInValue,
        DuplicateAttribute,
        UnknownReference,
        InvalidReference,
        InvalidDeclaration,
        UnsupportedEncoding,
        TooDeep,
        TooLarge
    };

    ParsingException(Code code, int line, int position, int offset);

    Code code() const noexcept { return m_code; }
    /// From 1.
    int line() const noexcept { return m_line; }
    /// Bytes from the start of the line.
    int position() const noexcept { return m_position; }
    /// Bytes from the start of the text.
    int offset() const noexcept { return m_offset; }

    static const char *messageOf(Code code);

private:
    Code m_code;
    int m_line;
    int m_position;
    int m_offset;
};

/// Reads a document. Unlike the toolkit's readers it keeps the order of attributes, line breaks in their values and
/// control characters. Document types are skipped and define nothing, so that no entity can grow the text; depth,
/// length and number of nodes are limited.
class Parser
{
public:
    static constexpr int kMaxDepth = 200;
    static constexpr std::size_t kMaxLength = std::size_t(128) << 20;
    static constexpr std::size_t kMaxNodes = 1'000'000;

    /// UTF-8, or UTF-16 with a byte-order mark (places then count in the UTF-8 form).
    /// Throws ParsingException.
    std::unique_ptr<Document> parse(const char *text, std::size_t length) const;
    std::unique_ptr<Document> parse(std::string_view text) const { return parse(text.data(), text.size()); }
};

} // namespace AdvXMLParser
