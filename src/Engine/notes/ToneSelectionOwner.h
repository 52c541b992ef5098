#pragma once

#include "notes/TonePlayer.h"

#include <QMetaType>

#include <array>

class ToneDispatcher;

/// Holds a selection of tones that the dispatcher can play and show: usually a document.
class ToneSelectionOwner
{
public:
    virtual ~ToneSelectionOwner() = default;
    /// Makes this the dispatcher's current owner. Answers whether tones are selected.
    virtual bool updateToneSelection(ToneDispatcher *dispatcher);

    /// By group: 0 keyboards and MIDI input, 1 overtone sliders, 2 tracked pitch.
    std::array<TonePlayer::ToneGroup, 3> toneGroups;
};

Q_DECLARE_METATYPE(ToneSelectionOwner)
Q_DECLARE_METATYPE(ToneSelectionOwner *)
