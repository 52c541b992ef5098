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
    float width = 0; ///< of a separator: a gap of that many icon sizes at most, 0 for a line
    int commandId = kNoCommand;
};
