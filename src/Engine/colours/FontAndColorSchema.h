#pragma once

#include "colours/ColorTable.h"
#include "colours/FontTable.h"

/// A named set of all interface colours and fonts.
class FontAndColorSchema : public LoadableFromXML
{
public:
    void resetToDefaults();

    void visitAttributes(const StoredAttributes &stored) override;
    void loadFromElement(const AdvXMLParser::Element &element) override;
    std::string elementName() const override { return "FontAndColorSchema"; }

    ColorTable::ColorTableInstance colors;
    FontTable::FontTableInstance fonts;
    /// Reading such a schema makes its colours those that every full colour table resets to.
    bool isStandard = false;
    bool readOnly = false;
    bool isDefault = false;
};
