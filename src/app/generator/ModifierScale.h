#pragma once

#include "tones/ModifierTree.h"
#include "valueeditors/NumericEditSpinBox.h"

/// How the page "Modulation" writes the size of an irregularity or a sine wave: as it is measured in the sound. Pitch
/// and rates go up and down by cents, the volume by decibels. The amplitude of a sine wave grows by a percentage and
/// shrinks by the same ratio.
class ModifierScale
{
public:
    ModifierScale(Options::ModifierKind kind, Options::NoiseTarget target);

    double shown(double stored) const;
    double stored(double shown) const;

    // Of the field.
    NumericEditSpinBox::Unit unit;
    int decimals;
    double highest;
    double step;

private:
    double m_storedCents; ///< for a stored 1
};
