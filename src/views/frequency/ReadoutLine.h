#pragma once

#include <QString>

#include <vector>

/// A line of text about a pitch, the most important part first.
struct ReadoutLine {
    struct Part {
        QString text;
        /// The longest text that other pitches give. It decides on the layout, so that nothing jumps while one sings.
        QString longest;
    };

    QString caption;
    std::vector<Part> parts;
};

inline bool operator==(const ReadoutLine::Part &a, const ReadoutLine::Part &b)
{
    return a.text == b.text && a.longest == b.longest;
}

inline bool operator==(const ReadoutLine &a, const ReadoutLine &b)
{
    return a.caption == b.caption && a.parts == b.parts;
}
