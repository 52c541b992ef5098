#pragma once

#include "midi/MidiOutDevice.h"

#include <initializer_list>
#include <vector>

/// Sends to a port of the platform's MIDI service. Errors are logged; nothing is sent while closed.
class RtMidiOutDevice : public MidiOutDevice
{
public:
    ~RtMidiOutDevice() override { RtMidiOutDevice::close(); }

    bool isAvailable() override;
    void open(unsigned port) override;
    void close() override;
    void programChange(int channel, int program) override { send({0xC0 | channel, program}); }
    void noteOn(int channel, int note, int velocity) override;
    void noteOff(int channel, int note) override;
    void allNotesOff(int channel) override;
    void pitchBend(int channel, int value) override;

private:
    void send(std::initializer_list<int> bytes);

    std::vector<unsigned char> m_message;
};
