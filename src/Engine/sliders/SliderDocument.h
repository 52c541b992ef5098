#pragma once

class SliderData;

/// The document whose sliders an undoable slider command changes. It outlives its commands. GUI thread only.
class SliderDocument
{
public:
    virtual SliderData &sliders() = 0;
    virtual double secondsPerFrame() const = 0;
    /// After every change: marks the document modified and lets the views of all its windows draw the sliders again.
    virtual void onSlidersRestored() = 0;
    /// Besides: the frequency filters, or the reference lines, are others too.
    virtual void onFiltersRestored() {}
    virtual void onRulersRestored() {}

protected:
    ~SliderDocument() = default;
};
