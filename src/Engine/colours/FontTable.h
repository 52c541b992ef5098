#pragma once

#include "texts/StringTable.h"
#include "xml/LoadableFromXML.h"

#include <array>

class QFont;

/// Sizes are nominal points x 4/3 (96 dpi over 72).
constexpr double pointsToPixels(double points)
{
    return points * 4.0 / 3.0;
}
constexpr double pixelsToPoints(double pixels)
{
    return pixels * 0.75;
}
int fontHeight(const QFont &font);

/// The named fonts that the user interface draws text with. GUI thread.
namespace FontTable
{

constexpr int kCount = 10;

enum Id {
    SliderLabel,
    Scales,
    Piano,
    StaffView,
    Markers,
    PitchDisplay,
    VowelChart,
    HarmonicVowels,
    AnalysisView,
    EGGDisplay
};

class FontEntry
{
public:
    FontEntry() = default;
    FontEntry(std::string family, bool isBold, double nominalPoints)
        : face(std::move(family))
        , size(pointsToPixels(nominalPoints))
        , bold(isBold)
    {
    }

    /// Replaces the font; on a screen of d logical dpi the scale is 72 / d.
    void applyTo(QFont &font, double scale) const;
    QFont toQFont() const;
    int fontHeight() const;
    /// Replaces the font by the largest size of this face that is no higher than the given pixels.
    void fitToHeight(QFont &font, double height) const;
    void setFromQFont(const QFont &font);
    void set(const std::string &family, bool isBold, double newSize);

    void readFromElement(const AdvXMLParser::Element &element);
    void writeToElement(AdvXMLParser::Element &element) const;

    std::string face; ///< UTF-8
    double size = 0;
    bool bold = false;
};

class FontTableInstance : public LoadableFromXML
{
public:
    FontTableInstance() { resetToDefaults(); }

    const FontEntry &entry(int id) const { return m_entries[id]; }
    void setFont(int id, const QFont &font) { m_entries[id].setFromQFont(font); }
    void setEntry(int id, const std::string &face, double size, bool bold) { m_entries[id].set(face, bold, size); }
    void resetToDefaults();

    void loadFromElement(const AdvXMLParser::Element &element) override;
    void saveToElement(AdvXMLParser::Element &element) const override;
    std::string elementName() const override { return "FontTable"; }

private:
    std::array<FontEntry, kCount> m_entries;
};

/// The table that views and painters read; assign a schema's table to it.
FontTableInstance &current();
inline const FontEntry &getFont(int id)
{
    return current().entry(id);
}
/// Id of the translated name in the text catalogue.
constexpr int getFontNameTextId(int id)
{
    return StringTable::FirstFontName + id;
}

} // namespace FontTable
