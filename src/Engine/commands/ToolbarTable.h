#pragma once

#include "commands/ToolbarElement.h"

#include <vector>

/// The rows of tools above the document. Layouts come with the program: they are read but never written.
namespace ToolbarTable
{

class ToolbarTableInstance : public LoadableFromXML
{
public:
    using Row = std::vector<ToolbarElement>;

    void clear() { rows.clear(); }

    void loadFromElement(const AdvXMLParser::Element &element) override;
    std::string elementName() const override { return "ToolbarTable"; }

    std::vector<Row> rows;
};

/// The layout in use; assign a schema's table to it.
ToolbarTableInstance &current();

} // namespace ToolbarTable
