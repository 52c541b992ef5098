#pragma once

#include "propertytree/PropertyTree.h"
#include "schemas/AmbitusData.h"

/// The voice ranges of a schema and how the staff view draws them. Which items there are depends on the schema's type
/// of ranges and on their types of colour.
class CustomizeAmbitusDataCtrl : public PropertyTree
{
    Q_OBJECT

public:
    using PropertyTree::PropertyTree;

    /// Without the name of the schema, which setSchemaName shows.
    void build(const Options::AmbitusData &schema);
    /// Puts the value of one item into the schema and computes what depends on it. True when other items have other
    /// values now, or are others: the tree is to be built again.
    bool store(int id, Options::AmbitusData &schema);
    void setSchemaName(const QString &name);

    /// The range whose group is selected, or -1.
    int selectedRange() const;
    void selectRange(int range);
    void selectNameOf(int range);

private:
    void addRange(const Options::AmbitusData &schema, int range);

    /// Ranges with a period are sorted: the edited value, and where it is found after that. kNone: nowhere else.
    int m_movedFrom = kNone;
    int m_movedTo = kNone;
};
