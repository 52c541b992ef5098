#pragma once

#include "foundation/Rounding.h"
#include "xml/LoadableFromXML.h"

#include <cmath>

/// Maps a value range (frequency, level, time) onto an interval of output steps or pixels, linearly or on a
/// base-2 logarithmic scale, and back. A plain value: owners that share one between threads copy it under their lock.
///
/// The derived fields are public because drawing code computes the inverse mapping from them in bulk;
/// only inverted and orderBounds are meant to be written from outside.
class LinLogConverter : public LoadableFromXML
{
public:
    enum ScaleMode { Linear = 0, Logarithmic = 1 };

    int scaleMode = Logarithmic;
    double requiredMin = 16.0; ///< requested bounds, before they are widened to piano keys
    double requiredMax = 4186.0;
    double scaledMin = 0.0; ///< bounds on the scaled axis: octaves above reference, or the values themselves
    double scaledMax = 8.03135659625571;
    double outputSize = 100.0;
    double outputFrom = 0.0;
    double outputTo = 100.0;
    double scaledSpan = 8.03135659625571;
    double outputCentre = 50.0; ///< output position of scaledCentre; a zoom can move it off the middle
    double scaledCentre = 4.015678298127855;
    double scaledPerOutput = 0.0803135659625571;
    double outputPerScaled = 12.451196606887171;
    double reference = 16.0; ///< effective lower bound
    double referenceInverse = 0.0625;
    bool changed = true; ///< raised with every new mapping, lowered by the owner
    bool adjustPianoKeys = false;
    bool inverted = false; ///< valueToPixel counts from the other end
    bool orderBounds = true;

    /// Recomputing widens the range to piano keys.
    void setScaleMode(int mode, bool recompute);
    /// Output interval [0, steps], at least one step.
    void setSteps(int steps);
    void setOutputRange(double from, double to);
    /// With adjustPianoKeys the range grows to the borders of the piano keys that hold its ends.
    void setRange(double min, double max, bool adjustPianoKeys);
    /// Takes the other's range and mode; the own step count and direction stay.
    void assignKeepingSteps(const LinLogConverter &other);

    /// Rounded output position; not clamped to the output interval.
    int valueToPixel(double value) const
    {
        const int position = roundHalfUp(valueToStep(value));
        return inverted ? static_cast<int>(outputTo - position + outputFrom) : position;
    }
    /// The same unrounded, and never inverted.
    double valueToStep(double value) const
    {
        return (valueToScaled(value) - scaledCentre) * outputPerScaled + outputCentre;
    }
    double stepToValue(double step) const
    {
        return scaledToValue((step - outputCentre) * scaledPerOutput + scaledCentre);
    }
    double valueToScaled(double value) const
    {
        if (scaleMode == Linear)
            return value;
        return value > 0.0 ? std::log(value * referenceInverse) * 1.4426950408889634 : 0.0;
    }
    double scaledToValue(double scaled) const { return scaleMode == Linear ? scaled : reference * std::exp2(scaled); }

    /// Pans by delta output steps, stopping at the limits of the axis. Always true.
    bool scrollBy(double delta);
    /// A factor above 1 narrows the range around the pixel. A keepValue other than 0 stays at that pixel.
    /// False, with nothing changed, when the result would leave the limits or fall to 300 cents or less.
    bool zoomAt(int pixel, double factor, double keepValue, bool clampAtLimit);

    /// Positions of the requested bounds in the lists of the note choosers, -1 when absent.
    int minNoteIndex() const;
    int maxNoteIndex() const;

    std::string elementName() const override { return "LinLog"; }
    std::string description() const override;
    void visitAttributes(const StoredAttributes &stored) override;
    void loadFromElement(const AdvXMLParser::Element &element) override;

private:
    void updateFactors();
    void centreOutput() { outputCentre = outputFrom + outputSize * 0.5; }
};
