#pragma once

#include "xml/LoadableFromXML.h"

#include <map>
#include <string>
#include <vector>

namespace Options
{

/// How the option pages were left: which items of their trees were open, and where they were scrolled to.
class ExpansionState : public LoadableFromXML
{
public:
    class Node : public LoadableFromXML
    {
    public:
        /// 1 open, 0 closed, -1 not known.
        int value(int index) const;
        /// Items up to this one that are not known yet count as open. Ignores indexes outside 0..65535.
        void setValue(int index, int value);

        void loadFromElement(const AdvXMLParser::Element &element) override;
        void saveToElement(AdvXMLParser::Element &element) const override;

        std::vector<int> values;
        int scrollPos = 0;
    };

    /// Made when missing.
    Node &nodeFor(const std::string &pageName) { return m_nodes[pageName]; }
    /// An empty one for an unknown name.
    const Node &findNode(const std::string &pageName) const;

    void loadFromElement(const AdvXMLParser::Element &element) override;
    void saveToElement(AdvXMLParser::Element &element) const override;
    std::string elementName() const override { return "ExpansionState2"; }

private:
    std::map<std::string, Node> m_nodes;
};

} // namespace Options
