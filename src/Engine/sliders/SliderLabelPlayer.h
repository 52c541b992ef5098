#pragma once

#include "notes/TonePlayer.h"

class SliderData;
class ToneDispatcher;

/// Lets the notes of a document sound while it is played, and marks their labels. Lives as long as one playback, and
/// not longer than the objects it was given. GUI thread only.
class SliderLabelPlayer
{
public:
    SliderLabelPlayer(ToneDispatcher &dispatcher, SliderData &sliders);
    ~SliderLabelPlayer();
    SliderLabelPlayer(const SliderLabelPlayer &) = delete;
    SliderLabelPlayer &operator=(const SliderLabelPlayer &) = delete;

    /// To be called with every tick of the playback.
    void update(double seconds);

private:
    ToneDispatcher &m_dispatcher;
    SliderData &m_sliders;
    /// What sounds; id 0: nothing.
    TonePlayer::Tone m_first;
    TonePlayer::Tone m_second;
};
