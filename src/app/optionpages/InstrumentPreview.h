#pragma once

#include "midi/MidiTonePlayer2.h"

/// Lets an instrument be heard before it is chosen.
class InstrumentPreview
{
public:
    ~InstrumentPreview() { stop(); }

    /// The F above middle C, until stop. A negative program is a sine tone, which also stands in for a synthesizer
    /// without sounds.
    void play(int program);
    /// Gives the output its chosen instruments back.
    void stop();

private:
    MidiTonePlayer2 m_midiPlayer;
    bool m_playing = false;
};
