/*
 * Plays a group of tones on one channel by comparing their ids with those in m_sounding. A new id
 * starts a note, a missing one ends its note, and a tone that stays keeps the note it has until
 * retriggerTone(). Each entry stores the note that was sent, so that its note-off still matches
 * after a change of the tuning offset.
 */
#include "midi/PianoMidiPlayer.h"

#include "midi/MidiOutDevice.h"

#include <algorithm>
#include <utility>

namespace
{
constexpr int kChannel = 0;
constexpr int kDefaultVelocity = -1;
} // namespace

void PianoMidiPlayer::setDevice(MidiOutDevice *device)
{
    if (m_device == device)
        return;
    m_device = device;
    m_sounding.clear();
}

void PianoMidiPlayer::setInstrument(int program)
{
    if (m_device)
        m_device->programChange(kChannel, program);
}

void PianoMidiPlayer::setTones(const ToneGroup &group)
{
    if (!m_device)
        return;
    std::vector<Sounding> next;
    next.reserve(group.size());
    auto sounding = m_sounding.begin();
    // Group and m_sounding must both ascend by id; next takes over the order of the group.
    for (const Tone &tone : group) {
        for (; sounding != m_sounding.end() && sounding->id < tone.id; ++sounding)
            m_device->noteOff(kChannel, sounding->note);
        if (sounding != m_sounding.end() && sounding->id == tone.id) {
            next.push_back(*sounding++);
        } else {
            next.push_back({tone.id, noteOf(tone)});
            m_device->noteOn(kChannel, next.back().note, kDefaultVelocity);
        }
    }
    for (; sounding != m_sounding.end(); ++sounding)
        m_device->noteOff(kChannel, sounding->note);
    m_sounding.swap(next);
}

void PianoMidiPlayer::stopAllTones(bool)
{
    if (!m_device)
        return;
    m_device->allNotesOff(kChannel);
    m_sounding.clear();
}

void PianoMidiPlayer::retriggerTone(const Tone &tone)
{
    if (!m_device)
        return;
    const int note = noteOf(tone);
    const auto sounding =
        std::find_if(m_sounding.begin(), m_sounding.end(), [&tone](const Sounding &s) { return s.id == tone.id; });
    // Releases the note that was started and records the new one: if the entry holds 60 and the
    // tuning offset now leads to 61, 60 ends and 61 is struck.
    m_device->noteOff(kChannel, sounding != m_sounding.end() ? std::exchange(sounding->note, note) : note);
    m_device->noteOn(kChannel, note, kDefaultVelocity);
}
