/*
 * Sounds one fixed tone through either a MIDI device or the sine wave player, so that an
 * instrument can be tried out. The flag m_playing pairs each play with one stop, and the MIDI
 * player holds a device just from play to stop.
 */
#include "optionpages/InstrumentPreview.h"

#include "audio/WavePlayerAdapter.h"
#include "core/AppEngine.h"
#include "midi/MidiOutDevice.h"
#include "notes/FrequencyConverter.h"

namespace
{
constexpr std::size_t kSemitone = 53;
} // namespace

void InstrumentPreview::play(int program)
{
    stop();
    m_playing = true;
    AppEngine &engine = *AppEngine::instance();
    TonePlayer::ToneGroup tones(1);
    tones.front().setFrequency(1, static_cast<float>(FrequencyConverter::instance().semitoneFrequencies[kSemitone]));
    MidiOutDevice *const device = engine.getMidiOutDevice();
    // Program 40 goes to an open MIDI device. If that device exists but is closed, the sine tone
    // sounds instead, and without a device nothing does.
    if (program >= 0 && device && device->isOpen) {
        m_midiPlayer.setDevice(device);
        m_midiPlayer.setInstrument(program);
        m_midiPlayer.setTones(tones);
    } else if (WavePlayerAdapter *const sine = engine.getWavePlayerAdapter(); sine && (program < 0 || device)) {
        sine->setTones(tones);
    }
}

void InstrumentPreview::stop()
{
    // A repeated stop, or one without a play before it, ends here and leaves the MIDI output
    // alone.
    if (!std::exchange(m_playing, false))
        return;
    // The device may have been closed meanwhile, and its notes with it.
    AppEngine &engine = *AppEngine::instance();
    m_midiPlayer.setDevice(engine.getMidiOutDevice());
    m_midiPlayer.stopAllTones(false);
    m_midiPlayer.setDevice(nullptr);
    if (WavePlayerAdapter *const sine = engine.getWavePlayerAdapter())
        sine->stopAllTones(false);
    engine.refreshMidi();
}
