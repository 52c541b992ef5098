#pragma once

#include "xml/LoadableFromXML.h"

/// How a document's channels are shown and played; stored with its sliders in the saved file.
class FileFormatData : public LoadableFromXML
{
public:
    static constexpr int kNotSet = 7;

    void setChannelType(int value) { channelType = value; }

    void loadFromElement(const AdvXMLParser::Element &element) override;
    void saveToElement(AdvXMLParser::Element &element) const override;

    /// A ChannelFormat value or kNotSet.
    int channelType = kNotSet;
};
