/*
 * Keeps two sets of tones apart: the selection stored in the current owner, and m_groups, the
 * tones handed to the players, which can also hold tones that no owner selected. While active,
 * changes of the selection are carried over into m_groups; otherwise they only reach the views. A
 * change usually runs through the same steps: alter m_groups, pass the whole group to its player
 * with play, then tell the views except the one that caused it. Group arguments index arrays, so
 * kAllGroups is only fit for notifications.
 */
#include "notes/ToneDispatcher.h"

#include "notes/MidiInputSource.h"
#include "notes/ToneSelectionOwner.h"

#include <algorithm>
#include <utility>

// Clearing the pointers keeps the destructors of these views from calling removeSource on a
// dispatcher that is gone.
ToneDispatcher::~ToneDispatcher()
{
    // Views may outlive the engine for a moment while the program ends.
    for (MidiInputSource *source : m_sources)
        source->m_toneDispatcher = nullptr;
}

void ToneDispatcher::addSource(MidiInputSource *source)
{
    if (std::find(m_sources.begin(), m_sources.end(), source) == m_sources.end())
        m_sources.push_back(source);
}

void ToneDispatcher::removeSource(MidiInputSource *source)
{
    m_sources.erase(std::remove(m_sources.begin(), m_sources.end(), source), m_sources.end());
}

// Only the pointer is dropped; the tones in m_groups go on.
void ToneDispatcher::releaseOwner(const ToneSelectionOwner *owner)
{
    if (m_owner == owner)
        m_owner = nullptr;
}

const TonePlayer::ToneGroup &ToneDispatcher::tonesOf(const ToneSelectionOwner *owner, int group) const
{
    // Static, because the caller gets a reference that must outlive the call.
    static const TonePlayer::ToneGroup noTones;
    return !owner || owner == m_owner ? m_groups[group] : noTones;
}

void ToneDispatcher::play(int group)
{
    if (TonePlayer *player = m_players[group])
        player->setTones(m_groups[group]);
}

void ToneDispatcher::stopGroup(int group, bool now)
{
    m_groups[group].clear();
    if (TonePlayer *player = m_players[group])
        player->stopAllTones(now);
}

void ToneDispatcher::notifySources(const MidiInputSource *except, int group)
{
    // A view may register or vanish while it is told.
    const std::vector<MidiInputSource *> sources = m_sources;
    for (MidiInputSource *source : sources) {
        // The copied list can hold views that were destroyed during the loop, so each address is
        // looked up in the live list before it is used. Views added meanwhile are not told in this
        // round.
        if (source != except && std::find(m_sources.begin(), m_sources.end(), source) != m_sources.end())
            source->onToneSelectionChanged(m_owner, group);
    }
}

void ToneDispatcher::addTone(MidiInputSource *source, int group, const TonePlayer::Tone &tone, bool notify)
{
    if (m_observer)
        m_observer->onToneAdded(group);
    // For an id that is already there the stored tone stays as it is; the player strikes the new
    // one and the views hear nothing.
    if (!m_groups[group].insertTone(tone)) {
        if (TonePlayer *player = m_players[group])
            player->retriggerTone(tone);
        return;
    }
    if (notify) {
        play(group);
        notifySources(source, group);
    }
}

void ToneDispatcher::removeTone(MidiInputSource *source, int group, const TonePlayer::Tone &tone, bool notify)
{
    // Releasing a MIDI key must not end a tone that the document has selected as well.
    if (m_active && m_owner && m_owner->toneGroups[group].findTone(tone.id))
        return;
    if (m_groups[group].removeTone(tone.id) && notify) {
        play(group);
        notifySources(source, group);
    }
}

void ToneDispatcher::setTone(MidiInputSource *source, int group, const TonePlayer::Tone &tone, bool select,
                             bool exclusive)
{
    if (!m_owner)
        return;
    // deselectAll uses m_owner unchecked and relies on the test above. It also removes the tone
    // itself if it was selected, so the insertion below succeeds and the tone is played again.
    if (select && exclusive)
        deselectAll(source);
    TonePlayer::ToneGroup &selected = m_owner->toneGroups[group];
    // The selection has to change before removeTone is called, which refuses to end a tone that
    // the owner still has selected.
    const bool changed = select ? selected.insertTone(tone) : selected.removeTone(tone.id);
    if (!changed)
        return;
    if (!m_active)
        notifySources(source, group);
    else if (select)
        addTone(source, group, tone, true);
    else
        removeTone(source, group, tone, true);
}

void ToneDispatcher::deselectAll(MidiInputSource *source)
{
    for (int group = 0; group < kGroupCount; ++group) {
        // Empties the selection but keeps the old tones at hand, since their ids are needed to
        // take them out of m_groups.
        const TonePlayer::ToneGroup deselected = std::exchange(m_owner->toneGroups[group], {});
        if (!m_active || deselected.empty())
            continue;
        // Tones that came from elsewhere, such as a held MIDI key, go on.
        for (const TonePlayer::Tone &tone : deselected)
            m_groups[group].removeTone(tone.id);
        play(group);
        notifySources(source, group);
    }
}

void ToneDispatcher::setGroupTones(MidiInputSource *source, int group, ToneSelectionOwner *owner)
{
    if (!owner || owner != m_owner)
        return;
    TonePlayer::ToneGroup &selected = owner->toneGroups[group];
    // Iterates over a copy, as a view may change the list in its answer. The first view that takes
    // the group ends the search, and it may have altered the selection that is read below.
    for (MidiInputSource *taker : std::vector<MidiInputSource *>(m_sources)) {
        if (taker->applyToneGroup(group, selected, owner))
            break;
    }
    // The tones of another document go on as long as this one has none.
    if (m_active && !isHeard(owner) && selected.empty())
        return;
    m_heardOwner = owner;
    m_groups[group] = selected;
    play(group);
    notifySources(source, group);
}

// Ends what sounds; the owner's selection is left alone.
void ToneDispatcher::clearGroup(int group, bool notify)
{
    stopGroup(group, true);
    if (notify)
        notifySources(nullptr, kAllGroups);
}

// Neither m_groups nor m_active changes and no view is told, so replay can resume from the same
// tones.
void ToneDispatcher::pause()
{
    for (TonePlayer *player : m_players) {
        if (player)
            player->stopAllTones(true);
    }
}

void ToneDispatcher::replay(MidiInputSource *source)
{
    play(KeyboardTones);
    play(SliderTones);
    notifySources(source, kAllGroups);
}

// Clears only the selection. Tones already copied to m_groups sound on.
void ToneDispatcher::resetOwnerGroups(bool notify)
{
    if (!m_owner)
        return;
    for (TonePlayer::ToneGroup &selected : m_owner->toneGroups)
        selected.clear();
    if (notify)
        notifySources(nullptr, kAllGroups);
}

// While active, a new owner without tones leaves the former tones sounding and only the views are
// told; any other owner, or null, goes to activate. While inactive, leftover tones are ended.
void ToneDispatcher::setOwner(ToneSelectionOwner *owner)
{
    m_owner = owner;
    if (m_active) {
        // One may want to sing to the tones in a document without any.
        const auto isEmpty = [](const TonePlayer::ToneGroup &tones) { return tones.empty(); };
        if (owner && !isHeard(owner) && std::all_of(owner->toneGroups.begin(), owner->toneGroups.end(), isEmpty))
            notifySources(nullptr, kAllGroups);
        else
            activate();
        return;
    }
    silenceAll(false);
}

void ToneDispatcher::activate()
{
    m_active = true;
    m_heardOwner = m_owner;
    if (m_owner) {
        // Keys that were chosen before another concert pitch.
        for (TonePlayer::Tone &tone : m_owner->toneGroups[KeyboardTones])
            tone.setNote(tone.id, tone.semitoneIndex);
        for (int group = 0; group < kGroupCount; ++group) {
            m_groups[group] = m_owner->toneGroups[group];
            play(group);
        }
    }
    notifySources(nullptr, kAllGroups);
}

void ToneDispatcher::silenceAll(bool now)
{
    // Lowered first, so that views asking isActive during the notification get the new state.
    m_active = false;
    for (int group = 0; group < kGroupCount; ++group)
        stopGroup(group, now);
    notifySources(nullptr, kAllGroups);
}
