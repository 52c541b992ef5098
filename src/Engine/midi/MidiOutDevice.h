#pragma once

#include "notes/TonePlayer.h"

class PlayerListener;

/// Sounds notes on 16 MIDI channels, 0..15. GUI thread only.
class MidiOutDevice
{
public:
    MidiOutDevice() = default;
    virtual ~MidiOutDevice() = default;
    MidiOutDevice(const MidiOutDevice &) = delete;
    MidiOutDevice &operator=(const MidiOutDevice &) = delete;

    virtual bool isAvailable() { return true; }
    virtual void open(unsigned) { isOpen = true; }
    virtual void close() { isOpen = false; }
    /// Hears what the device plays, when it makes the sound itself.
    virtual void setPlayerListener(PlayerListener *listener) { (void)listener; }
    virtual void programChange(int channel, int program) = 0;
    /// A negative velocity stands for the default one. Notes above 127 are ignored.
    virtual void noteOn(int channel, int note, int velocity) = 0;
    virtual void noteOff(int channel, int note) = 0;
    virtual void allNotesOff(int channel) = 0;
    /// -8192..8191, 0 = no bend; receivers bend by two semitones up and down.
    virtual void pitchBend(int channel, int value) = 0;
    /// At most 200 cents up or down.
    virtual void setDetune(int channel, float cents) { pitchBend(channel, pitchBendFromCents(cents)); }

    bool isOpen = false;
    int defaultVelocity = 127;
};
