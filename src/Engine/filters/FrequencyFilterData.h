#pragma once

#include "xml/LoadableFromXML.h"

#include <utility>
#include <vector>

class LinLogConverter;
class QPoint;
struct FrequencyFilterView;

/// One frequency band of a filter. Every operation keeps the lower edge below the upper one.
class FrequencyFilter : public LoadableFromXML
{
public:
    FrequencyFilter() = default;
    FrequencyFilter(float lowerHz, float upperHz, float bandStrength) { set(lowerHz, upperHz, bandStrength); }

    void set(float lowerHz, float upperHz, float bandStrength);
    /// Exchanges the edges when needed and answers them.
    std::pair<float, float> orderedRange();
    /// Moves the band around a frequency; it becomes at least 100 Hz wide.
    void centreAt(float hz);

    void visitAttributes(const StoredAttributes &stored) override;
    void loadFromElement(const AdvXMLParser::Element &element) override;
    std::string elementName() const override { return "Filter"; }

    float lowerFrequency = 0; ///< Hz
    float upperFrequency = 0; ///< Hz
    float strength = 1;       ///< linear gain, 0 to about 18.3
    bool enabled = true;
    unsigned choice = 0; ///< see SliderData::setFocus; not stored
};

/// The frequency filters of a document. GUI thread only; sound is filtered with a copy of the gains.
class FrequencyFilterData : public LoadableFromXML
{
public:
    FrequencyFilterData() = default;
    /// Copies carry the focus, but nothing of what the mouse does.
    FrequencyFilterData(const FrequencyFilterData &other);
    FrequencyFilterData &operator=(const FrequencyFilterData &other);

    void clear();
    /// Adds a band around a frequency, as wide as suits the scale; outside the scale it lies above the last band.
    FrequencyFilter *addFilterAt(const LinLogConverter &scale, double hz);
    /// Keeps what the bands cover (true) or mutes it, each band at full effect.
    void setInclusive(bool keep);
    void disableAll();
    /// For after a change of edges. Ends the interaction.
    void sort();
    /// Whole-hertz edges of the enabled bands.
    std::vector<std::pair<int, int>> enabledBands() const;
    /// Centres the first two bands, which are made when missing.
    void centreFirstTwo(float firstHz, float secondHz);

    /// The band under interaction: an index into filters, or -1. A part is a hit code of the frequency views.
    void setSelection(int index, int part, bool dragged);
    FrequencyFilter *selectedFilter();
    int selectedIndex() const { return m_selectedIndex; }
    void removeSelected() { erase(m_selectedIndex); }
    /// The band with that choice; -1 for none.
    int find(unsigned choice) const;
    /// The one that "Delete" removes.
    int focus() const { return find(chosenItem); }
    /// Does nothing for a band that does not exist.
    void erase(int index);

    /// Frames on a frequency view; with controls also their handles, buttons and strength sliders.
    void drawFilters(const FrequencyFilterView &view, bool controls) const;
    /// Answers a FilterHit and the band's index, -1 when none is near.
    int hitTest(const QPoint &point, const FrequencyFilterView &view, int &index) const;

    void visitAttributes(const StoredAttributes &stored) override;
    void loadFromElement(const AdvXMLParser::Element &element) override;
    void saveToElement(AdvXMLParser::Element &element) const override;
    std::string elementName() const override { return "FrequencyFilter"; }

    /// By lower edge, then widest first.
    std::vector<FrequencyFilter> filters;
    bool inclusive = true;   ///< bands keep what they cover; otherwise they remove it
    bool active = true;      ///< playback is filtered
    bool useCurve = false;   ///< the gain of a band follows a Hann window
    unsigned chosenItem = 1; ///< of the whole document, also when no filter has it: see SliderData::setFocus
    int selectedPart = 0;
    bool dragging = false;

private:
    void clearSelection();

    int m_selectedIndex = -1;
};
