/*
 * Holds a marker's range, text and colour word, and converts between that word and a pair of kind
 * and colour. decodeColor() unpacks the word and setColor() packs it. Label and take number are
 * derived in setText(), which looks at the range and the colour word, so both have to be set
 * before the text. Records carry the same data in and out.
 */
#include "markers/FileMarker.h"

#include "texts/StringTable.h"

namespace
{

// Red is the lowest byte: 0x83 red, 0xAB green, 0x61 blue.
constexpr std::uint32_t kThumbUpColor = 0x61AB83;
constexpr std::uint32_t kThumbDownColor = 0x1818CC;
constexpr std::int32_t kColorMask = 0xFFFFFF;

// Empty as long as there is no string table.
std::string defaultDescription()
{
    std::string text;
    if (const StringTable *texts = StringTable::instance())
        texts->getString(StringTable::FileDescription, text);
    return text;
}

} // namespace

FileMarker::KindAndColor FileMarker::decodeColor(std::int32_t word, bool emptyRange)
{
    const auto color = static_cast<std::uint32_t>(word & kColorMask);
    const auto kind = static_cast<std::uint8_t>(static_cast<std::uint32_t>(word) >> 24);
    // The negative words -2, -3 and -4 have 0xFF on top, which sets them apart from packed ones.
    // 0x010000FF is Automatic in pure red, but on an empty range any packed kind becomes Point.
    if (kind != 0xFF)
        return {emptyRange ? std::uint8_t(Point) : kind, color};
    if (word == kThumbUpWord)
        return {ThumbUp, kThumbUpColor};
    if (word == kThumbDownWord)
        return {ThumbDown, kThumbDownColor};
    // Besides kDescriptionWord this catches every other word with 0xFF on top.
    return {Description, color};
}

FileMarker::FileMarker(const FrameRange &range)
    : m_range(range)
{
}

FileMarker::FileMarker(std::int64_t markerId, const FrameRange &range, std::int32_t word, bool isSelected)
    : FileMarker(nullptr, markerId, range, {}, word, isSelected)
{
}

FileMarker::FileMarker(const void *document, std::int64_t markerId, const FrameRange &range, const std::string &newText,
                       std::int32_t word, bool isSelected)
    : owner(document)
    , id(markerId)
    , selected(isSelected)
    , m_range(range)
    , m_colorWord(word)
{
    setText(newText);
    setDefaultDescription();
}

FileMarker::FileMarker(const void *document, std::int64_t markerId, const FrameRange &range, const std::string &newText,
                       std::int32_t color, std::uint8_t kind, bool isSelected)
    : owner(document)
    , id(markerId)
    , selected(isSelected)
    , m_range(range)
{
    // The colour goes first because setText() reads the kind from it.
    setColor(color, kind);
    setText(newText);
    setDefaultDescription();
}

FileMarker::FileMarker(const FileMarkerRecord &record)
{
    assignRecord(record);
    setDefaultDescription();
}

FileMarker::FileMarker(const FileMarker &other, const void *document)
    : FileMarker(other)
{
    // Everything else is copied, the id and the selection included.
    owner = document;
}

void FileMarker::setDefaultDescription()
{
    // A description without text gets the default one; a text that is there stays.
    if (m_colorWord == kDescriptionWord && m_text.empty())
        setText(defaultDescription());
}

void FileMarker::setText(const std::string &newText)
{
    m_text = newText;
    m_label = m_text.substr(0, m_text.find_first_of("\t\n\r"));
    m_takeNumber.clear();
    // Only a take on a range that is not empty has a number. Later changes of colour or range do
    // not renew it; the next setText() does.
    if (static_cast<std::uint32_t>(m_colorWord) >> 24 != Automatic || m_range.isEmpty())
        return;
    const std::size_t start = m_label.find_first_of("0123456789");
    // "take 12 b" gives "12". When the digits end the label, the search returns npos and substr()
    // stops at the end by itself.
    if (start != std::string::npos)
        m_takeNumber = m_label.substr(start, m_label.find_first_not_of("0123456789", start) - start);
}

void FileMarker::setColor(std::int32_t color, std::uint8_t kind)
{
    // A description gives up its colour. For other kinds a negative colour is stored as it is and
    // the kind is ignored.
    if (kind == Description)
        m_colorWord = kDescriptionWord;
    else if (color >= 0)
        m_colorWord = static_cast<std::int32_t>(static_cast<std::uint32_t>(kind) << 24 |
                                                static_cast<std::uint32_t>(color & kColorMask));
    else
        m_colorWord = color;
}

void FileMarker::merge(const FileMarker &other)
{
    m_range.unite(other.m_range);
    // The label stays right without setText(), because the text up to its first line end is the
    // same as before.
    m_text += "\r\n" + other.m_text;
    // The range may no longer be empty, so the kind is chosen anew. An automatic marker becomes an
    // ordinary one; the negative words stay.
    if (m_colorWord >= 0)
        setColor(m_colorWord, m_range.isEmpty() ? Point : RangeKind);
}

bool FileMarker::equals(const FileMarker &other) const
{
    // Ids, owners, selection and the compare flag do not count. Kinds are compared decoded, so
    // different words with the same meaning are equal.
    return m_range == other.m_range && m_text == other.m_text && kindAndColor() == other.kindAndColor();
}

bool FileMarker::matches(const std::string &otherText, std::uint32_t color, std::uint8_t kind) const
{
    return m_text == otherText && kindAndColor() == KindAndColor{kind, color};
}

bool FileMarker::hasDefaultDescription() const
{
    return m_colorWord == kDescriptionWord && (m_text.empty() || m_text == defaultDescription());
}

void FileMarker::assignRecord(const FileMarkerRecord &record)
{
    id = record.id;
    owner = record.owner;
    m_range = record.range;
    m_colorWord = record.colorWord;
    selected = record.selected;
    compare = record.compare;
    // Comes last, since it needs the range and the colour word. The visible flag is not part of a
    // record and stays as it was.
    setText(record.text);
}

void remapRecords(std::vector<FileMarkerRecord> &records, const std::map<std::int64_t, std::int64_t> &ids,
                  const void *owner)
{
    for (FileMarkerRecord &record : records) {
        record.owner = owner;
        const auto mapped = ids.find(record.id);
        // Only negative ids are replaced; those without an entry in the map stay. The owner
        // changes for all records.
        if (record.id < 0 && mapped != ids.end())
            record.id = mapped->second;
    }
}
