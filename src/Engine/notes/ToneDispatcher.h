#pragma once

#include "notes/TonePlayer.h"

#include <array>
#include <vector>

class MidiInputSource;
class ToneSelectionOwner;

/// The hub of the selected tones: takes changes from the views and the MIDI input, lets the players sound
/// them and tells all other views. Owns none of the objects it connects. GUI thread only.
class ToneDispatcher
{
public:
    enum Group {
        KeyboardTones = 0, ///< and those of the MIDI input
        SliderTones = 1,
        TrackedPitchTones = 2 ///< the note of the tracked pitch; silent
    };
    /// Group number in notifications that concern all groups.
    static constexpr int kAllGroups = 4;
    static constexpr int kGroupCount = 3;

    /// Told before a tone is added.
    class Observer
    {
    public:
        virtual void onToneAdded(int group) = 0;

    protected:
        ~Observer() = default;
    };

    ToneDispatcher() = default;
    ~ToneDispatcher();
    ToneDispatcher(const ToneDispatcher &) = delete;
    ToneDispatcher &operator=(const ToneDispatcher &) = delete;

    /// Null takes a group's player away.
    void setPlayer(int group, TonePlayer *player) { m_players[group] = player; }
    void detachPlayers() { m_players.fill(nullptr); }
    void setObserver(Observer *observer) { m_observer = observer; }

    /// Sources register themselves on construction.
    void addSource(MidiInputSource *source);
    void removeSource(MidiInputSource *source);

    ToneSelectionOwner *getOwner() const { return m_owner; }
    void setOwner(ToneSelectionOwner *owner);
    /// Forgets the owner when it is the current one.
    void releaseOwner(const ToneSelectionOwner *owner);
    /// While active, the owner's selection sounds, or that of an earlier owner while this one has none.
    bool isActive() const { return m_active; }
    /// Whether that selection is the one that sounds.
    bool isHeard(const ToneSelectionOwner *owner) const { return m_active && m_heardOwner == owner; }

    /// The current tones when the owner is null or the current one, else none.
    const TonePlayer::ToneGroup &tonesOf(const ToneSelectionOwner *owner, int group) const;

    /// Adds a tone or, when its id sounds already, strikes it again. Without notify the players and views
    /// learn of it with the next change. The source (may be null) is not told of its own change.
    void addTone(MidiInputSource *source, int group, const TonePlayer::Tone &tone, bool notify);
    /// While active, a tone that the owner has selected goes on.
    void removeTone(MidiInputSource *source, int group, const TonePlayer::Tone &tone, bool notify);
    /// Changes the owner's selection; exclusive: the tone becomes the only one of all groups.
    /// Nothing happens without an owner.
    void setTone(MidiInputSource *source, int group, const TonePlayer::Tone &tone, bool select, bool exclusive);
    /// Plays and shows the owner's whole group. Only for the current owner.
    void setGroupTones(MidiInputSource *source, int group, ToneSelectionOwner *owner);
    void clearGroup(int group, bool notify);
    /// Silences the players and keeps the tones for replay().
    void pause();
    /// Gives the tones of keyboards and sliders to their players again.
    void replay(MidiInputSource *source);
    void resetOwnerGroups(bool notify);

    /// Plays the owner's selection from now on.
    void activate();
    /// Ends all tones; `now` is passed to the players.
    void silenceAll(bool now);

private:
    void play(int group);
    void stopGroup(int group, bool now);
    void deselectAll(MidiInputSource *source);
    void notifySources(const MidiInputSource *except, int group);

    ToneSelectionOwner *m_owner = nullptr;
    const ToneSelectionOwner *m_heardOwner = nullptr;
    std::array<TonePlayer::ToneGroup, kGroupCount> m_groups;
    bool m_active = false;
    std::vector<MidiInputSource *> m_sources;
    std::array<TonePlayer *, kGroupCount> m_players{};
    Observer *m_observer = nullptr;
};
