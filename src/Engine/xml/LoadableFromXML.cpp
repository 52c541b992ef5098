/*
 * Moves objects between XML text and memory. Loading parses the text, checks the root's release
 * and then hands the element to loadFromElement; saving builds a document, lets saveToElement fill
 * it and turns it into text. Both ways end in the object's visitAttributes unless a class
 * overrides them. The file functions wrap the string functions, and loadFromFile turns parser
 * errors into messages with path and line.
 */
#include "xml/LoadableFromXML.h"

#include "foundation/Files.h"
#include "xml/NumberLocaleGuard.h"
#include "xml/TextFiles.h"
#include "xml/XmlParser.h"

#include <QFileInfo>

#include <cstdio>
#include <cstring>

using AdvXMLParser::ParsingException;

namespace
{

std::string describe(const ParsingException &error, const char *path, const std::string &text)
{
    return xmlErrorContext("XML Parsing Error", path, error.line(), error.position(), error.offset(), text) +
           ParsingException::messageOf(error.code());
}

} // namespace

bool LoadableFromXML::loadFromString(const char *text, const char *elementName, std::size_t length)
{
    const NumberLocaleGuard guard;
    if (length == 0)
        length = text ? std::strlen(text) : 0;
    if (length == 0)
        return false;

    const auto document = AdvXMLParser::Parser().parse(text, length);
    const AdvXMLParser::Element &root = document->root();
    // Comes before any loading, so that a text from a newer release is refused while the object is
    // still unchanged.
    checkReleaseVersion(root);
    if (!elementName)
        loadFromElement(root);
    else if (const AdvXMLParser::Element &child = root.child(elementName))
        loadFromElement(child);
    // Also true when the root has no child of the wanted name; nothing is loaded then.
    return true;
}

bool LoadableFromXML::loadFromFile(const char *path, const char *elementName)
{
    std::string text;
    // Twice the length: the file may be UTF-16.
    if (QFileInfo(QString::fromUtf8(path)).size() > qint64(2 * AdvXMLParser::Parser::kMaxLength))
        throw InvalidXMLException(describe(ParsingException(ParsingException::Code::TooLarge, 1, 0, 0), path, text));
    // The result can be ignored: without a file the text stays empty, and loadFromString returns
    // false for that.
    readTextFile(path, text);
    try {
        return loadFromString(text.c_str(), elementName, 0);
    } catch (const ParsingException &error) {
        // The handler below does not see this new exception, so the file context is not added
        // twice.
        throw InvalidXMLException(describe(error, path, text));
    } catch (InvalidXMLException &error) {
        error.addFileContext(path, text);
        throw;
    }
}

bool LoadableFromXML::loadFromFileOrFallback(const char *path, const char *fallbackPath)
{
    try {
        try {
            loadFromFile(path, nullptr);
        } catch (const IOException &) {
            if (!fallbackPath)
                return false;
            loadFromFile(fallbackPath, nullptr);
            return true;
        }
    } catch (const NMException &error) {
        std::printf("%s\n", error.what());
        std::fflush(stdout);
    }
    return false;
}

void LoadableFromXML::loadFromElement(const AdvXMLParser::Element &element)
{
    visitAttributes(StoredAttributes::readFrom(element));
}

void LoadableFromXML::saveToElement(AdvXMLParser::Element &element) const
{
    // visitAttributes is not const because it also reads; the cast relies on it changing nothing
    // when it writes.
    const_cast<LoadableFromXML *>(this)->visitAttributes(StoredAttributes::writeTo(element));
}

void LoadableFromXML::saveToString(std::string &out, bool writeReleaseVersion, const char *rootName,
                                   const char *nameAttribute) const
{
    const NumberLocaleGuard guard;
    AdvXMLParser::Document document(rootName ? rootName : elementName());
    AdvXMLParser::Element &root = document.root();
    AdvXMLParser::Element &element = rootName ? root.appendChild(elementName()) : root;
    if (nameAttribute)
        setAttributeValue(element, "name", nameAttribute);
    saveToElement(element);
    if (writeReleaseVersion)
        setAttributeValue(root, "releaseVersion", kReleaseVersion);
    out = document.toString();
}

void LoadableFromXML::saveToFile(const char *path, const char *rootName, const char *nameAttribute) const
{
    createFolderForFile(path);
    std::string text;
    // The text is complete before the file is touched, so an error while building it leaves the
    // old file alone.
    saveToString(text, true, rootName, nameAttribute);
    writeTextFile(path, text);
}

bool LoadableFromXML::tryLoadFromString(const std::string &text)
{
    try {
        loadFromString(text.c_str(), nullptr, 0);
        return true;
    } catch (...) {
        return false;
    }
}

void checkReleaseVersion(const AdvXMLParser::Element &root)
{
    // A root without the attribute counts as the current release. With kReleaseVersion 7, an 8
    // throws and leaves currentReleaseVersion as it was, while a 6 is stored there.
    int version = kReleaseVersion;
    readAttribute(version, root, "releaseVersion");
    if (version > kReleaseVersion)
        throw NewerReleaseException(XmlError::NewerRelease, root);
    currentReleaseVersion = version;
}
