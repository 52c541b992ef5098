#pragma once

#include "xml/LoadableFromXML.h"

/// How a document's channels are shown and played; stored with its sliders in the saved file.
class FileFormatData : public LoadableFromXML
{
public:
    static constexpr int kNotSet = 7;

    void setChannelType(int value) { channelType = value; }

    void visitAttributes(const StoredAttributes &stored) override;

    /// A ChannelFormat value or kNotSet.
    int channelType = kNotSet;
};
