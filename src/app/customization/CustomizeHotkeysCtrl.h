#pragma once

#include "propertytree/PropertyTree.h"

class HotkeySchema;
namespace HotkeyTable
{
class HotkeyTableInstance;
}

/// The commands with their keys: a row for each key, and at least one for each command. Settings profiles are chosen by
/// keys of their own.
class CustomizeHotkeysCtrl : public PropertyTree
{
    Q_OBJECT

public:
    using PropertyTree::PropertyTree;

    void build(const HotkeySchema &schema);
    /// Puts the keys of one row into the schema and takes them from every other command, which the user is asked about.
    /// False when he refuses: the row shows its earlier keys again.
    bool store(int id, HotkeySchema &schema);
    /// A further, empty row for the selected command, unless it has one.
    void addKeyToSelected(const HotkeySchema &schema);
    /// False when there is nothing to clear.
    bool clearSelectedKey(HotkeySchema &schema);

private:
    void addKeyRow(int slot, int position, const HotkeyTable::HotkeyTableInstance &table, int group, int after = kNone);
    int rowOf(const QKeySequence &keys, const HotkeyTable::HotkeyTableInstance &table, int except) const;
    int emptyRowOf(int slot, int except = kNone) const;
};
