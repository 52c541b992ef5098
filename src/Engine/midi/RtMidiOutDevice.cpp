/*
 * Encodes channel messages as MIDI bytes and sends them through the shared output client, which is
 * fetched for each use and not stored. The messages all pass through send(), which does nothing
 * unless open() has succeeded, and logs a failure instead of passing it on to the caller.
 */
#include "midi/RtMidiOutDevice.h"

#include "foundation/Logger.h"
#include "soundservers/RtMidiClients.h"

#include <rtmidi/RtMidi.h>

#include <algorithm>

namespace
{
constexpr int kNoteCount = 128;
constexpr int kAllSoundOff = 120;
} // namespace

bool RtMidiOutDevice::isAvailable()
{
    return !midiOutputPortNames().empty();
}

void RtMidiOutDevice::open(unsigned port)
{
    close();
    RtMidiOut *client = getRtMidiOut();
    if (!client)
        return;
    // If opening throws, isOpen is still false, because close() ran first.
    try {
        client->openPort(port, "RtMidi Output");
        isOpen = client->isPortOpen();
    } catch (const RtMidiError &error) {
        logError(error.getMessage());
    }
}

void RtMidiOutDevice::close()
{
    if (!isOpen)
        return;
    isOpen = false;
    // At the program's end the client may have gone before the device.
    if (hasRtMidiOut())
        getRtMidiOut()->closePort();
}

void RtMidiOutDevice::noteOn(int channel, int note, int velocity)
{
    // Data bytes have 7 bits; a larger one would read as a status byte, so such notes are dropped.
    if (note >= 0 && note < kNoteCount)
        send({0x90 | channel, note, velocity < 0 ? defaultVelocity : velocity});
}

void RtMidiOutDevice::noteOff(int channel, int note)
{
    if (note >= 0 && note < kNoteCount)
        send({0x80 | channel, note, 0});
}

void RtMidiOutDevice::allNotesOff(int channel)
{
    // All Sound Off cuts the notes at once, without waiting for their release.
    send({0xB0 | channel, kAllSoundOff, 0});
}

void RtMidiOutDevice::pitchBend(int channel, int value)
{
    // Shifts the range to 0..16383 and sends it as two 7-bit halves, the lower first. No bend
    // becomes 8192, sent as 0x00 and 0x40.
    const int bend = value + 8192;
    send({0xE0 | channel, bend & 0x7F, (bend >> 7) & 0x7F});
}

void RtMidiOutDevice::send(std::initializer_list<int> bytes)
{
    RtMidiOut *client = isOpen ? getRtMidiOut() : nullptr;
    if (!client)
        return;
    m_message.resize(bytes.size());
    std::transform(bytes.begin(), bytes.end(), m_message.begin(),
                   [](int byte) { return static_cast<unsigned char>(byte); });
    try {
        client->sendMessage(&m_message);
    } catch (const RtMidiError &error) {
        logError(error.getMessage());
    }
}
