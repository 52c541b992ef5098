#pragma once

#include "notes/ToneDispatcher.h"

#include <QMetaType>

#include <array>

/// Holds a selection of tones that the dispatcher can play and show: usually a document.
class ToneSelectionOwner
{
public:
    virtual ~ToneSelectionOwner() = default;
    /// Makes this the dispatcher's current owner. Answers whether tones are selected.
    virtual bool updateToneSelection(ToneDispatcher *dispatcher)
    {
        dispatcher->setOwner(this);
        return true;
    }

    /// By ToneDispatcher::Group.
    std::array<TonePlayer::ToneGroup, ToneDispatcher::kGroupCount> toneGroups;
};

Q_DECLARE_METATYPE(ToneSelectionOwner)
Q_DECLARE_METATYPE(ToneSelectionOwner *)
