#pragma once

#include "propertytree/PropertyTree.h"

class FontAndColorSchema;

/// The fonts, colours and line widths of a schema.
class CustomizeFontsAndColorsCtrl : public PropertyTree
{
    Q_OBJECT

public:
    using PropertyTree::PropertyTree;

    void build(const FontAndColorSchema &schema);
    /// Puts the value of one item into the schema.
    void store(int id, FontAndColorSchema &schema) const;
};
