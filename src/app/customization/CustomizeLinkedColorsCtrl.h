#pragma once

#include "colours/ColorTable.h"
#include "propertytree/PropertyTree.h"

/// The colours of the interface that a colour map brings along. Entries that it leaves alone show the colour below.
class CustomizeLinkedColorsCtrl : public PropertyTree
{
    Q_OBJECT

public:
    using PropertyTree::PropertyTree;

    /// Also to show other values: open groups and the current item stay.
    void build(const ColorTable::ColorTableInstance &base, const ColorTable::ColorTableInstance &linked);
    /// Every colour shown counts as linked from then on.
    void readInto(ColorTable::ColorTableInstance &linked) const;
};
