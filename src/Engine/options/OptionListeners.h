#pragma once

namespace Options
{

// Listeners add themselves to the lists of the program options and leave them before they are destroyed.

class OutputZoomListener
{
public:
    /// Top or range of the spectrum's colour map changed.
    virtual void onOutputZoomChanged() = 0;
    /// The committed frequency range changed.
    virtual void onFrequencyZoomChanged() {}
    virtual void onNormalizedRangeChanged() {}

protected:
    ~OutputZoomListener() = default;
};

class OptionsChangeListener
{
public:
    virtual void onOptionsChanged() = 0;

protected:
    ~OptionsChangeListener() = default;
};

class AmplitudeChangeListener
{
public:
    virtual void onAmplitudeChanged() = 0;

protected:
    ~AmplitudeChangeListener() = default;
};

} // namespace Options
