/*
 * Builds the texts of the program's errors. The constructors pass a finished message to
 * NMException; for XML errors it comes from a template that can name the element.
 * InvalidXMLException also copies the place where the element stood, so that code further up,
 * which knows the file's path and text, can put the faulty line in front of the message with
 * addFileContext.
 */
#include "xml/Exceptions.h"

#include "foundation/StringUtils.h"
#include "xml/XmlElement.h"

#include <algorithm>

namespace
{

/// A damaged file may be one endless line.
constexpr std::size_t kMaxShownLine = 1000;

std::string buildMessage(XmlError error, const std::string &elementName)
{
    std::string message = xmlErrorTemplate(error);
    replaceAll(message, "%e", elementName, false);
    return message;
}

} // namespace

// The text is kept twice, since that of std::runtime_error cannot be changed later; what() returns
// the own copy.
NMException::NMException(const std::string &message)
    : std::runtime_error(message)
    , m_message(message)
{
}

NotFoundException::NotFoundException(const std::string &typeName, const std::string &key)
    : NMException(typeName + " with the name '" + key + "' could not be found.")
{
}

DuplicateNameException::DuplicateNameException(const std::string &typeName, const std::string &key)
    : NMException(typeName + " with the name '" + key + "' already exists.")
{
}

const char *xmlErrorTemplate(XmlError error)
{
    if (error == XmlError::UnexpectedElement)
        return "<%e> is unexpected in this context";
    return "The file you are trying to load was created with a version of the program that is more recent than yours.";
}

InvalidXMLException::InvalidXMLException(XmlError error, const AdvXMLParser::Element &element)
    : NMException(buildMessage(error, element.name()))
    , m_line(element.line())
    , m_position(element.position())
    , m_offset(element.offset())
{
}

std::string xmlErrorContext(const char *heading, const std::string &path, int line, int position, int offset,
                            const std::string &text)
{
    // offset - position is where the line starts: offset 25 and position 5 give 20. It is kept
    // within the text, which may be empty.
    const std::size_t start = std::min<std::size_t>(std::max(0, offset - position), text.size());
    std::size_t length = std::min(text.find('\n', start), text.size()) - start;
    const bool cut = length > kMaxShownLine;
    if (cut) {
        length = kMaxShownLine;
        // Bytes of the form 10xxxxxx continue a UTF-8 character, so this moves the cut back to
        // where one begins.
        while (length > 0 && (text[start + length] & 0xC0) == 0x80)
            --length;
    }
    return std::string(heading) + " in file '" + path + "' at line " + std::to_string(line) + ", position " +
           std::to_string(position) + ":\n" + text.substr(start, length) + (cut ? "…" : "") + "\n";
}

void InvalidXMLException::addFileContext(const std::string &path, const std::string &text)
{
    setMessage(xmlErrorContext("Error", path, m_line, m_position, m_offset, text) + message());
}
