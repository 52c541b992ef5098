/*
 * Reads toolbar layouts from XML and holds the one in use; the rows of all toolbars end up in a
 * single list, in file order.
 */
#include "commands/ToolbarTable.h"

namespace ToolbarTable
{

void ToolbarTableInstance::loadFromElement(const AdvXMLParser::Element &element)
{
    clear();
    for (const AdvXMLParser::Element *toolbar : element.children("Toolbar")) {
        for (const AdvXMLParser::Element *rowElement : toolbar->children()) {
            // A prefix is enough, so "Row1" and "Row2" count as rows too.
            if (rowElement->name().compare(0, 3, "Row") != 0)
                continue;
            Row row;
            for (const AdvXMLParser::Element *entry : rowElement->children()) {
                // Each child adds an entry, even one of an unknown kind, which keeps the defaults.
                row.emplace_back();
                row.back().loadFromElement(*entry);
            }
            rows.push_back(row);
        }
    }
}

ToolbarTableInstance &current()
{
    static ToolbarTableInstance table;
    return table;
}

} // namespace ToolbarTable
