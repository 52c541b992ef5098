#pragma once

#include "xml/LoadableFromXML.h"

#include <vector>

/// A record of scroll positions over time.
class ScrollHistory : public LoadableFromXML
{
public:
    struct Tick {
        int pos = 0;
        double time = 0; ///< seconds
    };

    void addTick(int pos, double time) { ticks.push_back({pos, time}); }
    void clear() { ticks.clear(); }
    /// Writes "pos;time" lines; a file that can't be written is left alone.
    void writeText(const std::string &path) const;

    void visitAttributes(const StoredAttributes &stored) override;
    std::string elementName() const override { return "ScrollHistory"; }

    std::vector<Tick> ticks;
};
