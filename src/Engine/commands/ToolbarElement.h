#pragma once

#include "commands/CommandIds.h"
#include "xml/LoadableFromXML.h"

/// One entry of a toolbar row: a command or a separator.
class ToolbarElement : public LoadableFromXML
{
public:
    ToolbarElement() = default;
    explicit ToolbarElement(int command)
        : commandId(command)
    {
    }

    void loadFromElement(const AdvXMLParser::Element &element) override;

    bool separator = false;
    bool showIcon = true;
    float width = 0; ///< of a separator, pixels
    int commandId = kNoCommand;
};
