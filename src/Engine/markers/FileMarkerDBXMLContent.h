#pragma once

#include "xml/LoadableFromXML.h"

class FileMarkerData;

/// Tells who saved a marker list, where and when. It is written into the list's own element.
/// List and header may be destroyed in either order.
class FileMarkerDBXMLContent : public LoadableFromXML
{
public:
    /// Attaches itself to the list. Initialised: with a new tag and the present time.
    FileMarkerDBXMLContent(FileMarkerData *list, bool initialise);
    ~FileMarkerDBXMLContent() override;
    FileMarkerDBXMLContent(const FileMarkerDBXMLContent &) = delete;
    FileMarkerDBXMLContent &operator=(const FileMarkerDBXMLContent &) = delete;

    void loadFromElement(const AdvXMLParser::Element &element) override;
    void saveToElement(AdvXMLParser::Element &element) const override;
    std::string elementName() const override { return "FileMarkers"; }

    /// Local time, as a line of its own.
    std::string saveTimeText() const;

    std::string tag;
    std::string computer;
    std::string user;
    long long saveTime = 0; ///< seconds since 1970

private:
    friend class FileMarkerData;

    FileMarkerData *m_list;
};
