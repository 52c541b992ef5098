#pragma once

#include "commands/ToolbarTable.h"

/// A named toolbar layout.
class ToolbarSchema : public LoadableFromXML
{
public:
    void clear() { table.clear(); }

    void loadFromElement(const AdvXMLParser::Element &element) override;
    void saveToElement(AdvXMLParser::Element &element) const override;
    std::string elementName() const override { return "ToolbarSchema"; }

    ToolbarTable::ToolbarTableInstance table;
    bool readOnly = false;
    bool isDefault = false;
};
