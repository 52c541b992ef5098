#pragma once

#include "notes/TonePlayer.h"

class MidiOutDevice;

/// Plays tones as plain notes on MIDI channel 0: the piano keyboard. GUI thread only.
class PianoMidiPlayer : public TonePlayer
{
public:
    explicit PianoMidiPlayer(MidiOutDevice *device = nullptr)
        : m_device(device)
    {
    }

    /// Not owned, may be null. The old device need not be silenced.
    void setDevice(MidiOutDevice *device);
    /// Whole semitones by which the concert pitch differs from 440 Hz; the rest is the device's detune.
    /// Sounding notes keep their pitch.
    void setTuningOffset(int semitones) { m_tuningOffset = semitones; }
    void setInstrument(int program);

    void setTones(const ToneGroup &group) override;
    void stopAllTones(bool now) override;
    void retriggerTone(const Tone &tone) override;

private:
    struct Sounding {
        int id;
        int note;
    };

    int noteOf(const Tone &tone) const { return tone.semitoneIndex + 12 + m_tuningOffset; }

    MidiOutDevice *m_device;
    int m_tuningOffset = 0;
    std::vector<Sounding> m_sounding; ///< sorted by id
};
