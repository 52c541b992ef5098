#pragma once

#include "rulers/Line.h"
#include "xml/LoadableFromXML.h"

#include <limits>
#include <vector>

/// The reference lines that the user placed on a frequency or amplitude axis, in ascending order. GUI thread only.
class RulerData : public LoadableFromXML
{
public:
    struct Hit {
        int index = -1; ///< -1: no ruler within the tolerance
        double distance = 10000;
    };

    /// Smaller values are not read from files: they could not be drawn on a frequency axis.
    explicit RulerData(float smallestValue = std::numeric_limits<float>::lowest())
        : m_smallestValue(smallestValue)
    {
    }

    void clear();
    /// Null for values that are no numbers: they are ignored.
    Line *addRuler(float value);
    void removeRuler(int index);
    /// Moves a ruler, which is now drawn at a pixel. The caller sorts when the move has ended.
    void setRulerAt(int index, int viewIndex, int pixel, float value);
    void sort();
    /// The nearest ruler within the tolerance (pixels); of two at the same distance the upper one.
    Hit hitTest(int pixel, int viewIndex, double tolerance) const;

    /// The ruler under the mouse. Its index is forgotten when the order changes.
    void setHovered(int index) { m_hovered = index; }
    const Line *hovered() const;
    /// The ruler with that choice, as of SliderData::setFocus; -1 for none.
    int find(unsigned choice) const;

    /// Converts amplitudes between linear values and dB. A value without a logarithm stays.
    void setValuesInDb(bool on);
    bool valuesInDb() const { return m_decibels; }

    void loadFromElement(const AdvXMLParser::Element &element) override;
    void saveToElement(AdvXMLParser::Element &element) const override;

    const std::vector<Line> &lines() const { return m_lines; }
    /// For drawing, which stores pixel positions.
    std::vector<Line> &lines() { return m_lines; }
    bool isEmpty() const { return m_lines.empty(); }

private:
    float m_smallestValue;
    std::vector<Line> m_lines;
    int m_hovered = -1;
    bool m_decibels = false;
};
