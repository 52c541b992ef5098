/*
 * Keeps the interface's fonts in a table indexed by id, each entry holding face, size and weight,
 * and reads and writes them as XML. Built-in defaults fill a table when it is made and before each
 * load, so that the XML need only name what differs. Entries become QFont objects on request, with
 * the stored size times a scale as point size.
 */
#include "colours/FontTable.h"

#include <QFont>
#include <QFontMetrics>

#include <algorithm>

int fontHeight(const QFont &font)
{
    return QFontMetrics(font).height();
}

namespace FontTable
{

namespace
{
struct DefaultEntry {
    const char *name;
    const char *face;
    int points;
    bool bold;
};

// Id is the row index, so the order must match the enum. Sizes here are nominal points; FontEntry
// turns 9 into 12.
constexpr DefaultEntry defaults[kCount] = {
    {"SliderLabel", "Tessaline Accidentals", 9, false},
    {"Scales", "Arial", 8, false},
    {"Piano", "Arial", 8, false},
    {"StaffView", "Verdana", 18, false},
    {"Markers", "Arial", 8, false},
    {"PitchDisplay", "Tessaline Accidentals", 20, true},
    {"Vowel Chart", "Doulos SIL", 16, false},
    {"Harmonic Vowels", "Arial", 10, false},
    {"Analysis View", "Tahoma", 9, false},
    {"EGG Display", "Arial", 9, false},
};

/// Marks sizes that need no conversion from nominal points.
constexpr const char *kScaledSizeMark = "osx";
} // namespace

void FontEntry::applyTo(QFont &font, double scale) const
{
    font = QFont();
    font.setFamily(QString::fromStdString(face));
    font.setPointSizeF(scale * size);
    font.setWeight(bold ? QFont::Bold : QFont::Normal);
}

QFont FontEntry::toQFont() const
{
    QFont font;
    applyTo(font, 1.0);
    return font;
}

int FontEntry::fontHeight() const
{
    return ::fontHeight(toQFont());
}

void FontEntry::fitToHeight(QFont &font, double height) const
{
    font = QFont();
    font.setFamily(QString::fromStdString(face));
    font.setPointSizeF(height);
    // Goes down in whole points, 20, 19, 18 and so on for a height of 20, and ends at 1 point even
    // if that is still too high. The :: is needed because the member fontHeight hides the free
    // function.
    for (int points = int(height); ::fontHeight(font) > height && points >= 2;)
        font.setPointSizeF(--points);
}

// Medium still counts as normal; DemiBold and above become bold. The size is taken over
// unconverted, matching toQFont, which uses scale 1.
void FontEntry::setFromQFont(const QFont &font)
{
    set(font.family().toStdString(), font.weight() > QFont::Medium, font.pointSizeF());
}

void FontEntry::set(const std::string &family, bool isBold, double newSize)
{
    face = family;
    bold = isBold;
    size = newSize;
}

void FontEntry::readFromElement(const AdvXMLParser::Element &element)
{
    if (element.hasAttribute("face"))
        face = element.attribute("face").value();
    readAttribute(size, element, "size");
    readAttribute(bold, element, "bold");
    // Without the mark the stored number is in points, so 9 becomes 12. writeToElement sets the
    // mark, which keeps the size from growing with each save and load.
    if (element.attribute("os").value() != kScaledSizeMark)
        size = pointsToPixels(size);
}

void FontEntry::writeToElement(AdvXMLParser::Element &element) const
{
    setAttributeValue(element, "face", face);
    setAttributeValue(element, "size", size);
    setAttributeValue(element, "bold", bold);
    setAttributeValue(element, "os", kScaledSizeMark);
}

void FontTableInstance::resetToDefaults()
{
    for (int id = 0; id < kCount; ++id)
        m_entries[id] = FontEntry(defaults[id].face, defaults[id].bold, defaults[id].points);
}

void FontTableInstance::loadFromElement(const AdvXMLParser::Element &element)
{
    resetToDefaults();
    std::string name;
    for (const AdvXMLParser::Element *child : element.children("Font")) {
        if (child->hasAttribute("name"))
            name = child->attribute("name").value();
        const auto found = std::find_if(std::begin(defaults), std::end(defaults),
                                        [&name](const DefaultEntry &entry) { return name == entry.name; });
        // The position in defaults is the id. Unknown names are ignored.
        if (found != std::end(defaults))
            m_entries[found - defaults].readFromElement(*child);
    }
}

void FontTableInstance::saveToElement(AdvXMLParser::Element &element) const
{
    for (int id = 0; id < kCount; ++id) {
        AdvXMLParser::Element &child = element.appendChild("Font");
        setAttributeValue(child, "name", defaults[id].name);
        m_entries[id].writeToElement(child);
    }
}

FontTableInstance &current()
{
    static FontTableInstance table;
    return table;
}

} // namespace FontTable
