/*
 * Keeps an XML settings document beside a table of live objects and moves settings between the
 * two. Reading fills the document, the header texts and the presence flags; applyToParts then
 * hands each element to its object, and captureParts lets the objects write theirs back. Objects
 * have to be registered before applying or capturing, as entries without one are skipped. On
 * output the header members are written over the document's own attributes, so the members count,
 * not what was read.
 */
#include "schemas/Profile.h"

#include "foundation/StringUtils.h"
#include "foundation/Version.h"
#include "schemas/SettingsSchema.h"
#include "texts/TranslateText.h"
#include "xml/NumberLocaleGuard.h"
#include "xml/XmlParser.h"

#include <cstdlib>
#include <cstring>

using AdvXMLParser::Document;
using AdvXMLParser::Element;

namespace
{

void setOrRemove(Element &element, const char *name, const std::string &value)
{
    // Removing matters because the kept document may still carry the attribute from its last
    // reading.
    if (value.empty())
        element.removeAttribute(name);
    else
        element.makeAttribute(name).setValue(value);
}

} // namespace

Profile::Profile(const Profile &other, bool copyDocument)
    : LoadableFromXML(other)
    , name(other.name)
    , category(other.category)
    , description(other.description)
    , tag(other.tag)
    , included(other.included)
    , contentDescriptions(other.contentDescriptions)
    , m_parts(other.m_parts)
{
    // Even without the document the presence flags are copied, so isPartIncluded goes on answering
    // for the other's document.
    if (copyDocument && other.m_document)
        m_document = std::make_unique<Document>(*other.m_document);
}

Profile &Profile::operator=(const Profile &other)
{
    if (this == &other)
        return *this;
    name = other.name;
    category = other.category;
    description = other.description;
    tag = other.tag;
    included = other.included;
    contentDescriptions = other.contentDescriptions;
    // Both profiles now refer to the same live objects, while the document below is duplicated.
    m_parts = other.m_parts;
    m_document = other.m_document ? std::make_unique<Document>(*other.m_document) : nullptr;
    return *this;
}

void Profile::registerPart(LoadableFromXML &part)
{
    const std::string partName = part.elementName();
    // Only the object is set: an entry that reading has already made keeps its presence flag, so
    // parts may also be registered after the document was read.
    if (!partName.empty())
        m_parts[partName].object = &part;
}

void Profile::unregisterParts()
{
    // The entries stay, and with them the answers of isPartIncluded.
    for (auto &part : m_parts)
        part.second.object = nullptr;
}

bool Profile::isPartIncluded(const std::string &elementName) const
{
    const auto found = m_parts.find(elementName);
    return found != m_parts.end() && found->second.present;
}

const Element &Profile::root() const
{
    static const Document noDocument;
    return m_document ? std::as_const(*m_document).root() : noDocument.root();
}

Element &Profile::root()
{
    // Without a document this is one element shared by all profiles, so the methods here check for
    // a document or make one before they write through it.
    static Document noDocument;
    return m_document ? m_document->root() : noDocument.root();
}

Element &Profile::makeRoot(const std::string &rootName)
{
    // Destroys the former document; references to its elements are invalid from here on.
    m_document = std::make_unique<Document>(rootName);
    return m_document->root();
}

void Profile::setMissingReleaseVersion(int version)
{
    if (!root().isNull() && !root().hasAttribute("releaseVersion"))
        setAttributeValue(root(), "releaseVersion", version);
}

bool Profile::loadFromString(const char *text, const char *, std::size_t length)
{
    const NumberLocaleGuard guard;
    // Length 0 means a null-terminated text. A null or empty one answers false and leaves the
    // document as it was.
    if (length == 0)
        length = text ? std::strlen(text) : 0;
    if (length == 0)
        return false;
    m_document = AdvXMLParser::Parser().parse(text, length);
    const Element &element = root();
    checkReleaseVersion(element);
    // The second parameter is ignored: the root has to bear the profile's own element name or
    // "Profile", the name under which an image job nests its settings.
    if (element.name() != elementName() && element.name() != "Profile")
        throw InvalidXMLException(XmlError::UnexpectedElement, element);
    readFromElement(element, false);
    return true;
}

void Profile::readFromElement(const Element &element, bool applyNow)
{
    // The own root is not copied, since makeRoot would destroy it before it could be read. For the
    // same reason the element must not be a deeper one of the kept document.
    if (&element != &std::as_const(*this).root())
        copyXmlElement(element, makeRoot(element.name()), false);
    const Element &source = root();

    name = source.attribute("name").value();
    displayName = translateText(name);
    tag = source.attribute("tag").value();
    category = translateText(source.attribute("category").value());
    description = translateText(source.attribute("description").value());
    // Without a mask the earlier value stays.
    const std::string mask = source.attribute("included").value();
    if (!mask.empty())
        included = std::strtoll(mask.c_str(), nullptr, 10);
    contentDescriptions = readContentDescriptions(source);

    // Entries are also made for elements that have no object, so that isPartIncluded knows them;
    // hence all flags are reset first.
    for (auto &part : m_parts)
        part.second.present = false;
    for (const Element *child : source.children()) {
        Part &part = m_parts[child->name()];
        part.present = true;
        if (applyNow && part.object)
            part.object->loadFromElement(*child);
    }
}

void Profile::applyToParts(bool all)
{
    if (!m_document)
        return;
    const NumberLocaleGuard guard;
    // Has to be set before the parts read, because loaders such as SchemaManager::readSchemas
    // decide by it how to treat older files.
    currentReleaseVersion = readReleaseVersion(*m_document);
    for (auto &[partName, part] : m_parts) {
        if (!part.object || !(all || part.present))
            continue;
        const Element &child = std::as_const(*this).root().child(partName);
        // Even with all set, a part whose element is missing keeps its present state.
        if (!child.isNull())
            part.object->loadFromElement(child);
    }
}

void Profile::captureParts(bool all, bool freshDocument)
{
    const NumberLocaleGuard guard;
    if (!m_document || freshDocument)
        makeRoot(elementName());
    Element &target = root();
    for (auto &[partName, part] : m_parts) {
        // A part that needs no saving leaves its earlier element in the document untouched.
        if (!part.object || !(all || part.present) || !part.object->needsSaving())
            continue;
        // A second element of that name would be read instead of the new one.
        while (target.removeChild(partName)) {
        }
        part.object->saveToElement(target.appendChild(partName));
    }
}

void Profile::writeHeader(Element &element) const
{
    setOrRemove(element, "name", name);
    setOrRemove(element, "tag", tag);
    setOrRemove(element, "category", category);
    setOrRemove(element, "description", description);
    setOrRemove(element, "included", included == 0 ? std::string() : std::to_string(included));
    writeContentDescriptions(element, contentDescriptions);
}

void Profile::writeToString(std::string &out, bool withVersion)
{
    if (!m_document)
        return;
    const NumberLocaleGuard guard;
    if (withVersion) {
        setAttributeValue(root(), "releaseVersion", kReleaseVersion);
        root().makeAttribute("build").setValue(kProgramVersion);
    }
    writeHeader(root());
    out = m_document->toString();
}

void Profile::saveToElement(Element &element) const
{
    // An element that already has children is left alone, as the copy would be appended behind
    // them.
    if (!m_document || &element == &root() || element.hasChildren())
        return;
    copyXmlElement(root(), element, false);
    // Comes after the copy, so that the current texts replace the attributes just copied and empty
    // ones disappear.
    writeHeader(element);
}

bool Profile::copyElementPath(const Profile &other, const std::string &path)
{
    if (!other.m_document)
        return false;
    if (!m_document)
        makeRoot(other.root().name());
    TokenList names;
    if (splitString(path, ".", names) == 0)
        return false;
    // "Options.AnalyzerInput" gives the step "Options" and the last name "AnalyzerInput".
    const std::string last = names.back();
    names.pop_back();

    const Element *source = &other.root();
    Element *target = &root();
    // Walks down both documents in step; levels that the target lacks are made on the way.
    for (const std::string &step : names) {
        source = &source->child(step);
        target = &target->makeChild(step);
    }
    const Element &copied = source->child(last);
    if (copied.isNull())
        return false;
    // Without this the copy would be appended beside the old element instead of replacing it.
    target->removeChild(last);
    copyXmlElement(copied, *target, true);
    return true;
}

void copyXmlElement(const Element &source, Element &target, bool asNewChild)
{
    Element &copy = asNewChild ? target.appendChild(source.name()) : target;
    for (const AdvXMLParser::Attribute &attribute : source.attributes())
        copy.makeAttribute(attribute.name()).setValue(attribute.rawValue());
    for (const auto &node : source.nodes()) {
        using Kind = AdvXMLParser::Node::Kind;
        // Child elements are copied recursively, and nodes other than text are cloned. CData ends
        // up as ordinary text, and text of nothing but blanks, such as indentation, is dropped.
        if (const Element *child = node->toElement())
            copyXmlElement(*child, copy, true);
        else if (node->kind() != Kind::Text && node->kind() != Kind::CData)
            copy.appendNode(node->clone());
        else if (const std::string text = trim(node->content()); !text.empty())
            copy.appendText(text);
    }
}
