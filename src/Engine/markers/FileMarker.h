#pragma once

#include "markers/FileMarkerRecord.h"
#include "ranges/FrameRange.h"

#include <QMetaType>

/// Labels a range or a point of a sound file. GUI thread only.
class FileMarker
{
public:
    enum Kind : std::uint8_t { RangeKind = 0, Automatic = 1, Description = 2, ThumbUp = 3, ThumbDown = 4, Point = 5 };

    /// Colour words that stand for a kind by themselves. All others hold the kind in the top byte and the colour,
    /// red lowest, in the rest.
    static constexpr std::int32_t kDescriptionWord = -2;
    static constexpr std::int32_t kThumbUpWord = -3;
    static constexpr std::int32_t kThumbDownWord = -4;

    struct KindAndColor {
        std::uint8_t kind;
        std::uint32_t color;

        bool operator==(const KindAndColor &other) const { return kind == other.kind && color == other.color; }
    };
    static KindAndColor decodeColor(std::int32_t word, bool emptyRange);

    FileMarker() = default;
    explicit FileMarker(const FrameRange &range);
    FileMarker(std::int64_t markerId, const FrameRange &range, std::int32_t word, bool isSelected);
    FileMarker(const void *document, std::int64_t markerId, const FrameRange &range, const std::string &newText,
               std::int32_t word, bool isSelected);
    FileMarker(const void *document, std::int64_t markerId, const FrameRange &range, const std::string &newText,
               std::int32_t color, std::uint8_t kind, bool isSelected);
    explicit FileMarker(const FileMarkerRecord &record);
    FileMarker(const FileMarker &other, const void *document);

    void setFrameRange(const FrameRange &range) { m_range = range; }
    const FrameRange &getFrameRange() const { return m_range; }

    /// Also finds the label and, for the marker of a recording take, its number.
    void setText(const std::string &newText);
    const std::string &text() const { return m_text; }
    /// The text up to its first tab or line end.
    const std::string &label() const { return m_label; }
    /// Digits; empty unless the marker belongs to a take.
    const std::string &takeNumber() const { return m_takeNumber; }

    /// A negative colour is a colour word by itself.
    void setColor(std::int32_t color, std::uint8_t kind);
    void setColorWord(std::int32_t word) { m_colorWord = word; }
    std::int32_t colorWord() const { return m_colorWord; }
    std::uint32_t getRGB() const { return kindAndColor().color; }
    KindAndColor kindAndColor() const { return decodeColor(m_colorWord, m_range.isEmpty()); }

    /// Covers the other marker too and takes its text as a further line.
    void merge(const FileMarker &other);
    bool equals(const FileMarker &other) const;
    bool matches(const std::string &otherText, std::uint32_t color, std::uint8_t kind) const;
    bool hasDefaultDescription() const;

    FileMarkerRecord toRecord() const { return {id, owner, m_text, m_range, m_colorWord, selected, compare}; }
    void assignRecord(const FileMarkerRecord &record);

    const void *owner = nullptr;
    std::int64_t id = 0;
    bool selected = false;
    bool compare = false;
    bool visible = true;

private:
    void setDefaultDescription();

    std::string m_text;
    std::string m_label;
    std::string m_takeNumber;
    FrameRange m_range;
    std::int32_t m_colorWord = 0;
};

Q_DECLARE_METATYPE(FileMarker)
