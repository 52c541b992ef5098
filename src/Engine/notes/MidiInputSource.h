#pragma once

#include "notes/TonePlayer.h"

class ToneDispatcher;
class ToneSelectionOwner;

/// A view that takes and shows tones. Registered with the dispatcher from construction to destruction.
/// GUI thread only.
class MidiInputSource
{
public:
    /// The owner is the document that the view belongs to, or null.
    MidiInputSource(ToneDispatcher *dispatcher, ToneSelectionOwner *owner);
    virtual ~MidiInputSource();
    MidiInputSource(const MidiInputSource &) = delete;
    MidiInputSource &operator=(const MidiInputSource &) = delete;

    /// Offers a whole new group; true when the view took it over into its own model.
    virtual bool applyToneGroup(int, TonePlayer::ToneGroup &, ToneSelectionOwner *) { return false; }
    /// The tones of a group changed; ToneDispatcher::kAllGroups stands for all.
    virtual void onToneSelectionChanged(ToneSelectionOwner *owner, int group) = 0;

    ToneDispatcher *toneDispatcher() const { return m_toneDispatcher; }
    ToneSelectionOwner *toneOwner() const { return m_toneOwner; }

private:
    friend class ToneDispatcher;

    ToneDispatcher *m_toneDispatcher;
    ToneSelectionOwner *m_toneOwner;
};
