/*
 * Keeps a device in step with a changing group of tones by comparing each new group with the one
 * that sounds. setTones() walks both in order of id and ends, updates or starts tones; those that
 * sound afterwards are gathered in m_merged, which then becomes m_sounding. A sounding tone
 * remembers its channel, and the unused channels wait in m_freeChannels.
 */
#include "midi/MidiTonePlayer2.h"

#include "midi/MidiOutDevice.h"

namespace
{
constexpr int kChannelCount = 16;
constexpr int kDefaultVelocity = -1;

int noteOf(const TonePlayer::Tone &tone)
{
    return tone.semitoneIndex + 12;
}
} // namespace

MidiTonePlayer2::MidiTonePlayer2(MidiOutDevice *device)
    : m_device(device)
{
    resetChannels();
}

void MidiTonePlayer2::setDevice(MidiOutDevice *device)
{
    if (m_device == device)
        return;
    m_device = device;
    m_sounding.clear();
    resetChannels();
}

void MidiTonePlayer2::setInstrument(int program)
{
    for (int channel = 1; m_device && channel < kChannelCount; ++channel)
        m_device->programChange(channel, program);
}

void MidiTonePlayer2::startTone(const Tone &tone)
{
    // With all 14 channels taken the tone stays silent and unrecorded, so the next setTones() that
    // contains it tries again.
    if (m_freeChannels.empty())
        return;
    const int channel = m_freeChannels.back();
    m_freeChannels.pop_back();
    // The bend goes first, so that the note starts at its exact pitch instead of sliding there.
    m_device->pitchBend(channel, tone.pitchBend);
    m_device->noteOn(channel, noteOf(tone), kDefaultVelocity);
    m_merged.push_back(tone);
    m_merged.back().channel = channel;
}

void MidiTonePlayer2::endTone(const Tone &tone)
{
    m_device->noteOff(tone.channel, noteOf(tone));
    m_freeChannels.push_back(tone.channel);
}

void MidiTonePlayer2::updateTone(const Tone &sounding, const Tone &next)
{
    const int channel = sounding.channel;
    // If only the bend differs, the note sounds on without a new attack.
    const bool otherNote = sounding.semitoneIndex != next.semitoneIndex;
    if (otherNote)
        m_device->noteOff(channel, noteOf(sounding));
    m_device->pitchBend(channel, next.pitchBend);
    if (otherNote)
        m_device->noteOn(channel, noteOf(next), kDefaultVelocity);
    m_merged.push_back(next);
    m_merged.back().channel = channel;
}

void MidiTonePlayer2::setTones(const ToneGroup &group)
{
    if (!m_device)
        return;
    m_merged.clear();
    auto sounding = m_sounding.begin();
    // Both groups must ascend by id. If 1 and 3 sound and the new group holds 2 and 3, then 1
    // ends, 2 starts on the channel just freed and 3 is updated.
    for (const Tone &tone : group) {
        for (; sounding != m_sounding.end() && sounding->id < tone.id; ++sounding)
            endTone(*sounding);
        if (sounding != m_sounding.end() && sounding->id == tone.id)
            updateTone(*sounding++, tone);
        else
            startTone(tone);
    }
    for (; sounding != m_sounding.end(); ++sounding)
        endTone(*sounding);
    m_sounding.swap(m_merged);
}

void MidiTonePlayer2::stopAllTones(bool)
{
    for (int channel = 1; m_device && channel < kChannelCount; ++channel)
        m_device->allNotesOff(channel);
    m_sounding.clear();
    resetChannels();
}

void MidiTonePlayer2::retriggerTone(const Tone &tone)
{
    // The recorded tone is used from here on, since it holds the channel and the note that were
    // really started.
    const Tone *sounding = m_device ? m_sounding.findTone(tone.id) : nullptr;
    if (!sounding)
        return;
    m_device->noteOff(sounding->channel, noteOf(*sounding));
    m_device->noteOn(sounding->channel, noteOf(*sounding), kDefaultVelocity);
}
