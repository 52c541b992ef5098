/*
 * Empty bodies for the channel messages, which subclasses must still override, and a detune sent
 * as a pitch bend of the channel.
 */
#include "midi/MidiOutDevice.h"

#include "notes/TonePlayer.h"

void MidiOutDevice::programChange(int, int) {}
void MidiOutDevice::noteOn(int, int, int) {}
void MidiOutDevice::noteOff(int, int) {}
void MidiOutDevice::allNotesOff(int) {}
void MidiOutDevice::pitchBend(int, int) {}

void MidiOutDevice::setDetune(int channel, float cents)
{
    pitchBend(channel, pitchBendFromCents(cents));
}
