#pragma once

#include "notes/LinLogConverter.h"

/// Where the controls of a frequency filter lie, in pixels perpendicular to the frequency axis.
struct FilterStrengthSliderGeometry {
    /// `length` is the view's size perpendicular to the frequency axis.
    void update(int length, bool verticalAxis);
    bool hasSlider() const { return sliderStart != 0; }
    /// Linear gain at a slider position, 0 to about 18.35, and back.
    double strengthAt(int position) const;
    double strengthPosition(float strength) const;

    double start = 0, end = 0;
    double keepStart = 0, keepEnd = 0;
    double muteStart = 0, muteEnd = 0;
    double linkStart = 0, linkEnd = 0;
    double enableStart = 0, enableEnd = 0;
    double deleteStart = 0, deleteEnd = 0;
    int sliderStart = 0, sliderEnd = 0; ///< sliderStart 0: no room for a slider
    double unityPosition = 0;           ///< of strength 1
    LinLogConverter scale;
};
