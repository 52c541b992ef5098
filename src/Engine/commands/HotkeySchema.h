/*
 * Bundles a shortcut table with two flags, so that they are loaded and stored as one named set.
 */
#pragma once

#include "commands/HotkeyTable.h"

/// A named set of keyboard shortcuts.
class HotkeySchema : public LoadableFromXML
{
public:
    // Empties the keys and profile names; readOnly and isDefault keep their values.
    void clear() { table.clear(); }

    void visitAttributes(const StoredAttributes &stored) override
    {
        stored.record("Hotkeys2", table);
        stored.value("readOnly", readOnly);
        stored.value("isDefault", isDefault);
    }
    std::string elementName() const override { return "HotkeySchema"; }

    HotkeyTable::HotkeyTableInstance table;
    bool readOnly = false;
    bool isDefault = false;
};
