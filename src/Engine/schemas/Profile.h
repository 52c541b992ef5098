#pragma once

#include "xml/LoadableFromXML.h"

#include <cstdint>
#include <map>
#include <memory>
#include <string>
#include <vector>

/// A settings document made of parts: live objects registered under their element names.
///
/// The document that was read last is kept: it can be applied to the parts, and the parts can be captured into it.
/// Elements that belong to no part stay in it. Registered parts are not owned and must live as long as the profile is
/// applied or captured. GUI thread.
class Profile : public LoadableFromXML
{
public:
    Profile() = default;
    Profile(const Profile &other)
        : Profile(other, true)
    {
    }
    /// The copy keeps the registered parts.
    Profile(const Profile &other, bool copyDocument);
    Profile &operator=(const Profile &other);
    ~Profile() override = default;

    /// Later objects of the same element name replace earlier ones; one without a name is left out.
    void registerPart(LoadableFromXML &part);
    /// Forgets the objects, not the document. For copies that outlive them.
    void unregisterParts();
    /// Whether the document read last holds that element.
    bool isPartIncluded(const std::string &elementName) const;

    /// Replaces the document; the parts follow with applyToParts. Throws ParsingException and InvalidXMLException.
    bool loadFromString(const char *text, const char *elementName = nullptr, std::size_t length = 0) override;
    void loadFromElement(const AdvXMLParser::Element &element) override { readFromElement(element, false); }
    void readFromElement(const AdvXMLParser::Element &element, bool applyNow);
    /// Lets the parts read their elements: all, or those that the document read last holds.
    void applyToParts(bool all);

    /// Lets the parts write their elements, into the kept document or a fresh one.
    void captureParts(bool all, bool freshDocument);
    /// Nothing without a document.
    void writeToString(std::string &out, bool withVersion);
    /// The document with the texts below, or nothing without one.
    void saveToElement(AdvXMLParser::Element &element) const override;
    std::string elementName() const override { return "Quintarion"; }

    /// Copies the element at a path like "Options.AnalyzerInput". False when the other document lacks it.
    bool copyElementPath(const Profile &other, const std::string &path);

    bool hasDocument() const { return m_document != nullptr; }
    /// The null element without a document.
    const AdvXMLParser::Element &root() const;
    AdvXMLParser::Element &root();
    /// Marks a document that lacks a release with one, so that its parts are not taken for older ones.
    void setMissingReleaseVersion(int version);

    std::string name;
    std::string displayName; ///< translated when read
    std::string category;
    std::string description;   ///< hides the base's summary, which stays empty
    std::string tag;           ///< identifies the content
    std::int64_t included = 0; ///< bit n: part n of a settings schema
    std::vector<std::string> contentDescriptions;

private:
    struct Part {
        LoadableFromXML *object = nullptr;
        bool present = false; ///< in the document read last
    };

    AdvXMLParser::Element &makeRoot(const std::string &rootName);
    void writeHeader(AdvXMLParser::Element &element) const;

    std::unique_ptr<AdvXMLParser::Document> m_document;
    std::map<std::string, Part> m_parts;
};

/// Deep copy of attributes and children; texts lose blanks at both ends. The target keeps its name, or with asNewChild
/// gets a child of the source's name that receives the copy.
void copyXmlElement(const AdvXMLParser::Element &source, AdvXMLParser::Element &target, bool asNewChild);
