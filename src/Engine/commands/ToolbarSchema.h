/*
 * Bundles toolbar rows with two flags, so that they are loaded and stored as one named layout.
 */
#pragma once

#include "commands/ToolbarTable.h"

/// A named toolbar layout.
class ToolbarSchema : public LoadableFromXML
{
public:
    // Drops the rows; readOnly and isDefault keep their values.
    void clear() { table.clear(); }

    void visitAttributes(const StoredAttributes &stored) override
    {
        stored.record("Toolbars", table);
        stored.value("readOnly", readOnly);
        stored.value("isDefault", isDefault);
    }
    std::string elementName() const override { return "ToolbarSchema"; }

    ToolbarTable::ToolbarTableInstance table;
    bool readOnly = false;
    bool isDefault = false;
};
