#pragma once

#include "colours/ColorTable.h"
#include "colours/LinearColorRamp.h"

#include <list>
#include <optional>
#include <vector>

class ColorLookupTable;
class QPoint;

/// A colour map: control points ("sliders") with a colour each, or a generator function.
/// It also carries the state of its editor. GUI thread.
class ColorGradientModel : public LoadableFromXML
{
public:
    enum Interpolation { None, Linear, Smooth };

    struct Slider {
        /// Each new slider gets an id that is unique within this run.
        Slider(double position, quint32 packedColor);

        int id;
        double pos;    ///< 0..1
        quint32 color; ///< 0x00BBGGRR
        /// Where the editor painted the handle, bounds inclusive.
        int left = 0, top = 0, right = 0, bottom = 0;
        int center = 0; ///< pixel along the gradient (vertical)
    };

    explicit ColorGradientModel(bool loadDefault = false);
    /// A copy starts without selection and drag state.
    ColorGradientModel(const ColorGradientModel &other);
    ColorGradientModel &operator=(const ColorGradientModel &other);

    void loadBuiltInDefault();

    /// Fills the table. Of the background the low three bytes count; over the first alphaFraction (0..1) of all
    /// entries the alpha byte rises from 0 to 255.
    void renderColorTable(ColorLookupTable &table, quint32 background, float alphaFraction);
    /// Packed colour at x (0..1) as of the last render of a gradient.
    quint32 colorAt(double x) const;

    // Editing.
    Slider *sliderAt(const QPoint &p);
    /// Adds a slider at x when there is none at p. Null while a generator is used.
    Slider *sliderAtOrAdd(const QPoint &p, double x);
    /// Moves the selected slider. Dragged past an end, it gives its colour to the end point, until endDrag.
    void dragSelectedSlider(double x);
    void endDrag() { m_savedEndColor.reset(); }
    void removeSelectedSlider();
    void spaceEvenly();
    void reverseColors();
    void clearSliders();
    /// Replaces the sliders by n samples of a rendered table.
    void slidersFromTable(const ColorLookupTable &table, int n);
    /// Ignores values that are no Interpolation.
    void setInterpolation(int mode);
    int interpolation() const { return m_interpolation; }
    void sortSliders();

    void loadFromElement(const AdvXMLParser::Element &element) override;
    void saveToElement(AdvXMLParser::Element &element) const override;
    bool needsSaving() const override { return !isDefault; }
    std::string elementName() const override { return "ColorGradient"; }

    std::list<Slider> sliders;
    Slider *selected = nullptr; ///< one of sliders
    bool readOnly = false;
    bool isDefault = false;
    /// Interface colours that replace the current ones while this colour map is in use.
    ColorTable::ColorTableInstance linkedColors{true};
    bool useGenerator = false;
    int generator = 0; ///< 0 "Sinebow"
    double gamma = 1.0;
    double offset = 0.92; ///< phase at which the generator starts
    double range = 1.0;

private:
    void readSliders(const AdvXMLParser::Element &element);
    void renderGradient(ColorLookupTable &table, quint32 background);
    void renderSegment(LinearColorRamp segment, int begin, int end, int steps, quint32 *entries) const;
    void renderGenerator(ColorLookupTable &table, quint32 background) const;
    quint32 colorIn(const LinearColorRamp &segment, double x) const;
    void clearEditState();

    std::vector<LinearColorRamp> m_segments;
    int m_interpolation = Linear;
    std::optional<quint32> m_savedEndColor; ///< of the end point that a dragged slider gives its colour
};
