#pragma once

#include "framework/RangedViewStates.h"
#include "frequency/FrequencyView.h"

/// How the mouse changes the overtone sliders and frequency filters of a frequency view. Where it finds neither, it
/// moves the cursor and selects time as in the other views.
namespace FreqViewStates
{

enum Id {
    PlayFocusFrequencyId = RangedViewStates::FirstOwnId,
    MoveLineId,
    ResizeSliderId,
    RepositionSliderId,
    MoveOvertoneLimitId,
    MoveUndertoneLimitId,
    MoveFilterId,
    TranscribeId
};

/// Registers all states with the view's controller and enters the first.
void install(FrequencyView &view);
/// Part of install.
void addSliderDrags(FrequencyView &view);

class State : public ViewState<FrequencyView>
{
public:
    using ViewState::ViewState;

protected:
    FrequencyView &view() const { return *ViewState::view(); }
    SliderData &sliders() const { return view().sliders(); }
    const DeviceContext &context() const { return view().renderer().context(); }
    /// Ends a click as one beside all sliders does.
    bool placeCursor(Qt::KeyboardModifiers modifiers, const QPoint &point) const;
    /// What sounds of the sliders has changed.
    void updateTones() const;
    void stopFocusTone() const;
    /// After a change that is not finished yet.
    void showChange(const QPoint &point) const;
};

} // namespace FreqViewStates
