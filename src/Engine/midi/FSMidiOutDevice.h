#pragma once

#include "midi/FluidSynthPortAudioDriver.h"
#include "midi/MidiOutDevice.h"

#include <memory>

class DeviceOptionsManager;
class PlayerBase;

/// The internal software synthesizer: plays a General MIDI sound font on the output device.
/// Without the sound font every note is ignored.
class FSMidiOutDevice : public MidiOutDevice
{
public:
    explicit FSMidiOutDevice(DeviceOptionsManager &deviceOptions);
    ~FSMidiOutDevice() override;

    static const char *getSoundFontFileName() { return "FluidR3_GM2-2.SF2"; }

    /// The port plays no part.
    void open(unsigned port) override;
    void close() override;
    void setPlayerListener(PlayerListener *listener) override;
    void programChange(int channel, int program) override;
    void noteOn(int channel, int note, int velocity) override;
    void noteOff(int channel, int note) override;
    void allNotesOff(int channel) override;
    void pitchBend(int channel, int value) override;

    /// What the recorder of the tone generator listens to.
    PlayerBase *player() const { return m_player.get(); }
    FluidSynthPortAudioDriver &driver() { return m_driver; }

private:
    struct Deleter {
        void operator()(fluid_settings_t *settings) const;
        void operator()(fluid_synth_t *synth) const;
    };

    void release();

    int m_sampleRate;
    FluidSynthPortAudioDriver m_driver;
    std::unique_ptr<PlayerBase> m_player;
    // The synthesizer refers to its settings and must go first.
    std::unique_ptr<fluid_settings_t, Deleter> m_settings;
    std::unique_ptr<fluid_synth_t, Deleter> m_synth;
    int m_soundFontId = -1;
};
