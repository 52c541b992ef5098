#include "xml/Exceptions.h"

#include "xml/XmlElement.h"

#include <algorithm>

namespace
{

/// A damaged file may be one endless line.
constexpr std::size_t kMaxShownLine = 1000;

std::string buildMessage(XmlError error, const std::string &elementName, const std::string &text)
{
    std::string message = xmlErrorTemplate(error);
    // The later one first: what is put in may hold such marks itself.
    if (const std::size_t at = message.find("%s"); at != std::string::npos)
        message.replace(at, 2, text);
    if (const std::size_t at = message.find("%e"); at != std::string::npos)
        message.replace(at, 2, elementName);
    return message;
}

} // namespace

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
    switch (error) {
    case XmlError::UnexpectedElement:
        return "<%e> is unexpected in this context%s";
    case XmlError::NewerRelease:
        break;
    }
    return "The file you are trying to load was created with a version of the program that is more recent than yours.";
}

InvalidXMLException::InvalidXMLException(const std::string &message)
    : NMException(message)
{
}

InvalidXMLException::InvalidXMLException(XmlError error, const AdvXMLParser::Element &element, const std::string &text)
    : NMException(buildMessage(error, element.name(), text))
    , m_line(element.line())
    , m_position(element.position())
    , m_offset(element.offset())
{
}

std::string xmlErrorContext(const char *heading, const std::string &path, int line, int position, int offset,
                            const std::string &text)
{
    const std::size_t start = std::min<std::size_t>(std::max(0, offset - position), text.size());
    std::size_t length = std::min(text.find('\n', start), text.size()) - start;
    const bool cut = length > kMaxShownLine;
    if (cut) {
        length = kMaxShownLine;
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
