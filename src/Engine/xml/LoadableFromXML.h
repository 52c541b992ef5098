#pragma once

#include "xml/Exceptions.h"
#include "xml/StoredAttributes.h"

#include <cstddef>
#include <string>

/// The release that documents are written in. Newer ones are refused.
constexpr int kReleaseVersion = 7;

/// The release of the document read last. Readers of older layouts ask it. GUI thread.
inline int currentReleaseVersion = kReleaseVersion;

/// Base of every object that is kept in a file or text: it reads itself from an XML element and writes itself into one.
/// Names and paths are UTF-8; a null name means none. Loading and saving belong to the GUI thread.
class LoadableFromXML
{
public:
    virtual ~LoadableFromXML() = default;

    /// Names what is stored, for reading and for writing. Records whose two ways differ override the functions below,
    /// which call this one.
    virtual void visitAttributes(const StoredAttributes &) {}
    /// The element lives only during the call.
    virtual void loadFromElement(const AdvXMLParser::Element &element);
    /// Loads from the root, or from the root's first child of the given name when there is one. Length 0: up to the
    /// first NUL. False for an empty text. Throws ParsingException and InvalidXMLException.
    virtual bool loadFromString(const char *text, const char *elementName = nullptr, std::size_t length = 0);
    /// False when the file is missing or empty. Throws InvalidXMLException, whose message names file, line and
    /// position.
    virtual bool loadFromFile(const char *path, const char *elementName = nullptr);
    virtual bool loadFromFile(const std::string &path) { return loadFromFile(path.c_str(), nullptr); }
    /// True only when the first file raised an IOException and the fallback was loaded. Throws nothing of the
    /// NMException family.
    virtual bool loadFromFileOrFallback(const char *path, const char *fallbackPath);

    virtual void saveToElement(AdvXMLParser::Element &element) const;
    /// With a root name, the object becomes a child of such a root. The name attribute becomes the object's first one.
    virtual void saveToString(std::string &out, bool writeReleaseVersion = true, const char *rootName = nullptr,
                              const char *nameAttribute = nullptr) const;
    /// Creates the folder. Throws IOException; the old file then stays as it was.
    virtual void saveToFile(const char *path, const char *rootName = nullptr,
                            const char *nameAttribute = nullptr) const;

    /// False when the content need not be stored, as for a built-in default.
    virtual bool needsSaving() const { return true; }
    virtual std::string elementName() const { return "Element"; }
    /// A short summary of the content for the user.
    virtual std::string description() const { return {}; }

    /// False when the text is refused; the reason is lost.
    bool tryLoadFromString(const std::string &text);
    /// Also for std::string paths.
    void saveToFile(const std::string &path) const { saveToFile(path.c_str()); }

protected:
    LoadableFromXML() = default;
    LoadableFromXML(const LoadableFromXML &) = default;
    LoadableFromXML &operator=(const LoadableFromXML &) = default;
};

/// Sets currentReleaseVersion from a root that was just parsed. Throws NewerReleaseException for a newer one.
void checkReleaseVersion(const AdvXMLParser::Element &root);
