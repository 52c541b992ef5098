#pragma once

/// The difference between a concert pitch and the pitch that MIDI instruments are tuned to, split for them:
/// PianoMidiPlayer::setTuningOffset takes the semitones, MidiOutDevice::setDetune the rest.
struct TuningOffset {
    /// Both 0 when the pitches are equal. Concert pitches in Hz.
    TuningOffset(double concertPitch, double instrumentPitch);

    int semitones = 0;
    float cents = 0; ///< between -100 and 100
};
