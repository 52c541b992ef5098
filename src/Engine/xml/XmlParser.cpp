/*
 * Turns XML text into a Document in one forward pass, or throws a ParsingException with the place
 * of the fault. Parser::parse checks the length, converts UTF-16 to UTF-8 and hands the text to a
 * Reader, which serves for one text only. Its read loop picks a method by what stands at m_at, and
 * that method moves m_at behind what it has read. Start tags put elements on m_open and end tags
 * take them off; the last one there receives new nodes. Lines are counted only when a place is
 * needed, so countLinesTo must be asked for places in rising order.
 */
#include "xml/XmlParser.h"

#include <QString>
#include <QTextCodec>

#include <algorithm>
#include <unordered_set>
#include <utility>

namespace AdvXMLParser
{

namespace
{

using Code = ParsingException::Code;

constexpr std::string_view kBlanks = " \t\r\n";
constexpr std::string_view kUtf8Mark = "\xEF\xBB\xBF";
/// Below this number comparing names is faster than a table of them.
constexpr std::size_t kFewAttributes = 16;

bool isBlank(char c)
{
    return c == ' ' || c == '\t' || c == '\r' || c == '\n';
}

bool isNameStart(char c)
{
    // Bytes from 0x80 up belong to UTF-8 sequences of several bytes. They are accepted without
    // decoding, so names may hold letters outside ASCII.
    return (c >= 'A' && c <= 'Z') || (c >= 'a' && c <= 'z') || c == '_' || c == ':' || (c & 0x80);
}

bool isNameChar(char c)
{
    return isNameStart(c) || (c >= '0' && c <= '9') || c == '-' || c == '.';
}

// A QChar holds 16 bits, so codes above 0xFFFF need a surrogate pair: 0x1F600 becomes 0xD83D and
// 0xDE00, which together give four bytes of UTF-8. The caller has ruled out lone surrogates.
std::string toUtf8(uint code)
{
    QString text = QChar(code);
    if (QChar::requiresSurrogates(code))
        text = QString(QChar(QChar::highSurrogate(code))) + QChar(QChar::lowSurrogate(code));
    return text.toStdString();
}

/// One pass over one text. Open elements stand on a list of their own, so that depth costs no call stack.
class Reader
{
public:
    explicit Reader(std::string_view text)
        : m_text(text)
    {
    }

    std::unique_ptr<Document> read();

private:
    [[noreturn]] void fail(Code code, std::size_t at);
    /// At the present place, or "unexpected end" when the text is over.
    [[noreturn]] void fail(Code code);

    bool atEnd() const { return m_at >= m_text.size(); }
    // Near the end the shorter rest simply compares unequal. m_at may equal the text's size but
    // not exceed it, or compare throws std::out_of_range.
    bool startsWith(std::string_view mark) const { return m_text.compare(m_at, mark.size(), mark) == 0; }
    void skipBlanks();
    /// What stands between an opening mark, from here on, and the closing one. Goes behind both.
    std::string_view readEnclosed(std::string_view open, std::string_view close);
    std::string_view readName();
    std::string readResolved(std::size_t end);
    void readReference(std::string &out, std::size_t end);

    void readMarkup();
    void readDeclaration();
    void skipDocumentType();
    void readStartTag();
    void readAttributes(Element &element);
    void readEndTag();
    void readText();

    void addNode(std::unique_ptr<Node> node);
    void countNode();
    void countLinesTo(std::size_t end);

    std::string_view m_text;
    std::size_t m_at = 0;
    std::size_t m_nodeCount = 0;
    /// Lines are counted up to here, each piece of text once.
    std::size_t m_countedTo = 0;
    // Offset of the first byte of the line that m_line numbers; positions are measured from it.
    std::size_t m_lineStart = 0;
    int m_line = 1;

    std::unique_ptr<Document> m_document = std::make_unique<Document>();
    // The open elements, innermost last. The pointers do not own: the elements belong to the tree
    // in m_document, which is built at the same time.
    std::vector<Element *> m_open;
};

void Reader::fail(Code code, std::size_t at)
{
    // Counting has gone no further than the last start tag's beginning, and failures lie there or
    // behind it, so the difference below cannot become negative.
    countLinesTo(at);
    throw ParsingException(code, m_line, int(at - m_lineStart), int(at));
}

void Reader::fail(Code code)
{
    // At the end of the text any code turns into UnexpectedEnd, so callers can test for a wrong
    // character and for a missing one in a single condition.
    fail(atEnd() ? Code::UnexpectedEnd : code, std::min(m_at, m_text.size()));
}

std::unique_ptr<Document> Reader::read()
{
    // Offsets still count the mark: a root directly behind it has offset and position 3.
    if (startsWith(kUtf8Mark))
        m_at = kUtf8Mark.size();
    // The blank tells the declaration from a processing instruction whose name only begins with
    // these letters, such as xml-stylesheet. The declaration is checked but not kept in the tree.
    if (startsWith("<?xml") && m_at + 5 < m_text.size() && isBlank(m_text[m_at + 5]))
        readDeclaration();
    while (!atEnd()) {
        if (m_text[m_at] == '<')
            readMarkup();
        else
            readText();
    }
    // Tested before the root, since an unclosed root already counts as present.
    if (!m_open.empty())
        fail(Code::UnexpectedEnd);
    if (m_document->root().isNull())
        fail(Code::MissingRoot, m_text.size());
    // The document is moved out, which leaves this reader without one.
    return std::move(m_document);
}

void Reader::skipBlanks()
{
    while (!atEnd() && isBlank(m_text[m_at]))
        ++m_at;
}

std::string_view Reader::readEnclosed(std::string_view open, std::string_view close)
{
    const std::size_t start = m_at + open.size();
    const std::size_t end = m_text.find(close, start);
    // m_at has not moved yet, so the error points to the opening mark and not to the end of the
    // text.
    if (end == std::string_view::npos)
        fail(Code::UnexpectedEnd, m_at);
    m_at = end + close.size();
    return m_text.substr(start, end - start);
}

std::string_view Reader::readName()
{
    const std::size_t start = m_at;
    if (atEnd() || !isNameStart(m_text[m_at]))
        fail(Code::InvalidName);
    while (!atEnd() && isNameChar(m_text[m_at]))
        ++m_at;
    return m_text.substr(start, m_at - start);
}

// Copies the text from m_at to end and replaces references on the way. Plain stretches are copied
// whole, from one ampersand to the next. Afterwards m_at stands at end, as a reference must have
// its semicolon before it.
std::string Reader::readResolved(std::size_t end)
{
    std::string out;
    while (m_at < end) {
        const std::size_t next = std::min(m_text.substr(0, end).find('&', m_at), end);
        out.append(m_text, m_at, next - m_at);
        m_at = next;
        if (m_at < end)
            readReference(out, end);
    }
    return out;
}

void Reader::readReference(std::string &out, std::size_t end)
{
    static constexpr std::pair<std::string_view, char> kEntities[] = {
        {"lt", '<'}, {"gt", '>'}, {"amp", '&'}, {"apos", '\''}, {"quot", '"'}};
    constexpr std::size_t kLongestReference = 32;

    const std::size_t start = m_at + 1;
    // The search stops at end, so a semicolon behind the closing quote or the next tag is not
    // taken, and after 32 characters, so a stray ampersand does not cause a long scan. For #x41;
    // behind the ampersand the length is 4, the digits are 41 and the result is "A".
    const std::size_t length = m_text.substr(start, std::min(end - start, kLongestReference)).find(';');
    if (length == std::string_view::npos || length == 0)
        fail(Code::InvalidReference, m_at);
    const std::string name(m_text.substr(start, length));
    if (name[0] == '#') {
        const bool hexadecimal = name.size() > 1 && name[1] == 'x';
        const std::string digits = name.substr(hexadecimal ? 2 : 1);
        const char *allowed = hexadecimal ? "0123456789abcdefABCDEF" : "0123456789";
        // Needed before strtoul, which would accept signs and leading blanks and stop quietly at a
        // wrong character.
        if (digits.empty() || digits.find_first_not_of(allowed) != std::string::npos)
            fail(Code::InvalidReference, m_at);
        const unsigned long code = std::strtoul(digits.c_str(), nullptr, hexadecimal ? 16 : 10);
        // Refuses zero, codes beyond Unicode's last one and surrogates, which are no characters. A
        // number too large for strtoul comes back as the greatest unsigned long and is refused
        // here as well.
        if (code == 0 || code > 0x10FFFF || (code >= 0xD800 && code < 0xE000))
            fail(Code::InvalidReference, m_at);
        out += toUtf8(uint(code));
    } else {
        const auto entity = std::find_if(std::begin(kEntities), std::end(kEntities),
                                         [&name](const auto &entry) { return entry.first == name; });
        if (entity == std::end(kEntities))
            fail(Code::UnknownReference, m_at);
        out += entity->second;
    }
    m_at = start + length + 1;
}

void Reader::readMarkup()
{
    // The longer marks are tested first, because anything left over is read as a start tag. A
    // document type inside the root ends up there too and fails, since "!" begins no name; behind
    // the root it counts as content outside.
    if (startsWith("<!--")) {
        addNode(std::make_unique<Node>(Node::Kind::Comment, std::string(readEnclosed("<!--", "-->"))));
    } else if (startsWith("<![CDATA[")) {
        if (m_open.empty())
            fail(Code::TextOutsideRoot);
        addNode(std::make_unique<Node>(Node::Kind::CData, std::string(readEnclosed("<![CDATA[", "]]>"))));
    } else if (startsWith("<?")) {
        addNode(std::make_unique<Node>(Node::Kind::ProcessingInstruction, std::string(readEnclosed("<?", "?>"))));
    } else if (startsWith("<!DOCTYPE") && m_open.empty() && m_document->root().isNull()) {
        skipDocumentType();
    } else if (startsWith("</")) {
        readEndTag();
    } else {
        readStartTag();
    }
}

void Reader::readDeclaration()
{
    const std::size_t start = m_at;
    const std::string_view declaration = readEnclosed("<?", "?>");
    const std::size_t at = declaration.find("encoding");
    // Without an encoding the text is taken as UTF-8.
    if (at == std::string_view::npos)
        return;
    const std::size_t quote = declaration.find_first_of("\"'", at);
    // The value ends at the same kind of quote that opened it. When there is no opening quote, end
    // becomes npos as well, and one test covers both cases.
    const std::size_t end = quote == std::string_view::npos ? quote : declaration.find(declaration[quote], quote + 1);
    if (end == std::string_view::npos)
        fail(Code::InvalidDeclaration, start);
    // UTF-16 texts were turned into UTF-8 before; their declaration may still name it.
    const std::string name(declaration.substr(quote + 1, end - quote - 1));
    for (const char *known : {"UTF-8", "UTF-16", "US-ASCII"}) {
        if (qstricmp(name.c_str(), known) == 0)
            return;
    }
    fail(Code::UnsupportedEncoding, start);
}

// Finds the end by counting angle brackets: the opening one makes the depth 1, a declaration
// inside raises it to 2, and the bracket that brings it back to 0 ends the skipping. Brackets in
// quotes do not count. Nothing is kept, so a reference to an entity declared here is still unknown
// later.
void Reader::skipDocumentType()
{
    const std::size_t start = m_at;
    int depth = 0;
    char quote = 0;
    for (; !atEnd(); ++m_at) {
        const char c = m_text[m_at];
        if (quote) {
            if (c == quote)
                quote = 0;
        } else if (c == '"' || c == '\'') {
            quote = c;
        } else if (c == '<' && startsWith("<!--")) {
            // Comments are passed over whole, since an apostrophe in one would otherwise open a
            // quote. The step back makes up for the loop's own increment.
            readEnclosed("<!--", "-->");
            --m_at;
        } else if (c == '<') {
            ++depth;
        } else if (c == '>' && --depth == 0) {
            ++m_at;
            return;
        }
    }
    fail(Code::UnexpectedEnd, start);
}

void Reader::readStartTag()
{
    const std::size_t start = m_at++;
    // A root that is already closed allows no second one.
    if (m_open.empty() && !m_document->root().isNull())
        fail(Code::TextOutsideRoot, start);
    if (m_open.size() >= std::size_t(Parser::kMaxDepth))
        fail(Code::TooDeep, start);

    auto element = std::make_unique<Element>(std::string(readName()));
    countLinesTo(start);
    // The place is that of the opening bracket, although the name has been read already.
    element->setPlace(m_line, int(start - m_lineStart), int(start));
    readAttributes(*element);

    // readAttributes stops at a slash, a closing bracket or the end. A slash without the bracket
    // right behind it is a fault.
    const bool empty = startsWith("/>");
    if (!empty && (atEnd() || m_text[m_at] != '>'))
        fail(Code::InvalidTag);
    m_at += empty ? 2 : 1;

    // Taken before ownership moves into the tree; the element stays where it is in memory.
    Element *const added = element.get();
    if (m_open.empty()) {
        // addNode counts its node itself, but the root does not go through it: with no element
        // open, addNode would put it among the nodes before the root.
        countNode();
        m_document->setRoot(std::move(element));
    } else {
        addNode(std::move(element));
    }
    if (!empty)
        m_open.push_back(added);
}

void Reader::readAttributes(Element &element)
{
    // Stays empty up to 16 attributes, then holds all their names, so that a tag with very many
    // does not take quadratic time. The views point into the attributes' own strings, which do not
    // move because the element keeps them in a std::list.
    std::unordered_set<std::string_view> names;
    for (;;) {
        const std::size_t blanksAt = m_at;
        skipBlanks();
        if (atEnd() || m_text[m_at] == '>' || m_text[m_at] == '/')
            return;
        // Attributes need a blank between them; without this test a name directly behind the last
        // closing quote would pass.
        if (m_at == blanksAt)
            fail(Code::InvalidTag);

        const std::size_t nameAt = m_at;
        const std::string_view name = readName();
        const std::size_t count = element.attributes().size();
        if (count >= kFewAttributes && names.empty()) {
            for (const Attribute &attribute : element.attributes())
                names.insert(attribute.name());
        }
        if (count < kFewAttributes ? element.hasAttribute(name) : names.count(name) != 0)
            fail(Code::DuplicateAttribute, nameAt);

        skipBlanks();
        if (atEnd() || m_text[m_at] != '=')
            fail(Code::MissingValue);
        ++m_at;
        skipBlanks();
        if (atEnd() || (m_text[m_at] != '"' && m_text[m_at] != '\''))
            fail(Code::UnquotedValue);
        const std::size_t valueAt = ++m_at;
        // Looks for the same quote that opened the value, so the other kind may stand inside it.
        const std::size_t end = m_text.find(m_text[valueAt - 1], valueAt);
        // A missing quote shows itself by the next tag, which is nearer to the fault than the next quote.
        const std::size_t bracket = m_text.substr(0, end).find('<', valueAt);
        if (bracket != std::string_view::npos)
            fail(Code::InvalidCharacterInValue, bracket);
        if (end == std::string_view::npos)
            fail(Code::UnexpectedEnd, valueAt - 1);

        countNode();
        // readResolved starts at m_at, which is the value's first byte here, and stops at the
        // closing quote, which is then stepped over.
        element.appendAttribute(Attribute(std::string(name), readResolved(end)));
        if (!names.empty())
            names.insert(element.attributes().back().name());
        m_at = end + 1;
    }
}

void Reader::readEndTag()
{
    const std::size_t start = m_at;
    m_at += 2;
    const std::string_view name = readName();
    skipBlanks();
    if (atEnd() || m_text[m_at] != '>')
        fail(Code::InvalidTag);
    // Only the innermost open element can be closed, so overlapping elements are refused. The
    // error points to the start of the end tag.
    if (m_open.empty() || m_open.back()->name() != name)
        fail(Code::MismatchedEndTag, start);
    ++m_at;
    m_open.pop_back();
}

void Reader::readText()
{
    const std::size_t end = std::min(m_text.find('<', m_at), m_text.size());
    const std::string_view piece = m_text.substr(m_at, end - m_at);
    // Tested before references are resolved: a blank written as a reference is visible here and is
    // kept. A piece with anything visible keeps its outer blanks too.
    const std::size_t firstVisible = piece.find_first_not_of(kBlanks);
    if (firstVisible == std::string_view::npos) { // The indentation between elements.
        m_at = end;
        return;
    }
    if (m_open.empty())
        fail(Code::TextOutsideRoot, m_at + firstVisible);
    addNode(std::make_unique<Node>(Node::Kind::Text, readResolved(end)));
}

// With no element open, the root decides the side: it is null until its start tag has been read,
// so nodes before that go in front of it and later ones behind.
void Reader::addNode(std::unique_ptr<Node> node)
{
    countNode();
    if (!m_open.empty())
        m_open.back()->appendNode(std::move(node));
    else if (m_document->root().isNull())
        m_document->appendBeforeRoot(std::move(node));
    else
        m_document->appendAfterRoot(std::move(node));
}

// Attributes count as well as nodes, so the limit bounds both together.
void Reader::countNode()
{
    if (++m_nodeCount > Parser::kMaxNodes)
        fail(Code::TooLarge, m_at);
}

void Reader::countLinesTo(std::size_t end)
{
    // Only line feeds count, so a carriage return with a line feed is one line end. Each byte is
    // looked at once, however often a place is asked for.
    for (; m_countedTo < end; ++m_countedTo) {
        if (m_text[m_countedTo] == '\n') {
            ++m_line;
            m_lineStart = m_countedTo + 1;
        }
    }
}

bool hasUtf16Mark(std::string_view text)
{
    return text.substr(0, 2) == "\xFF\xFE" || text.substr(0, 2) == "\xFE\xFF";
}

} // namespace

ParsingException::ParsingException(Code code, int line, int position, int offset)
    : NMException(std::string(messageOf(code)) + " Line " + std::to_string(line) + ", position " +
                  std::to_string(position) + ".")
    , m_code(code)
    , m_line(line)
    , m_position(position)
    , m_offset(offset)
{
}

const char *ParsingException::messageOf(Code code)
{
    // In the order of the codes.
    static constexpr const char *kMessages[] = {
        "The text ends in the middle of an element.",
        "The text holds no element.",
        "There is content outside the outermost element.",
        "A name is expected here.",
        "The tag is not closed properly.",
        "The end tag does not belong to the element that is open here.",
        "An equals sign is expected after the attribute's name.",
        "The attribute's value must stand in quotes.",
        "An attribute's value holds \"<\"; perhaps its closing quote is missing.",
        "The element has two attributes of this name.",
        "The entity is unknown.",
        "The character \"&\" begins no valid reference.",
        "The XML declaration is damaged.",
        "The text's encoding is not supported.",
        "The elements are nested too deeply.",
        "The document is too large.",
    };
    // The code is the index, so a new code needs its message at the same position in the table.
    return kMessages[int(code)];
}

std::unique_ptr<Document> Parser::parse(const char *text, std::size_t length) const
{
    const std::string_view view(text, length);
    // Comes before any reading. Offsets and the length are cast to int later, so kMaxLength must
    // fit into one.
    if (length > kMaxLength)
        throw ParsingException(Code::TooLarge, 1, 0, 0);
    if (!hasUtf16Mark(view))
        return Reader(view).read();
    // The reader only views this string, so it must live until read returns; the tree holds
    // copies. Places of elements and errors then refer to the converted UTF-8 bytes, not to the
    // caller's text.
    const std::string converted = QTextCodec::codecForName("UTF-16")->toUnicode(text, int(length)).toStdString();
    return Reader(converted).read();
}

} // namespace AdvXMLParser
