#pragma once

#include "midi/MidiInput.h"
#include "midi/MidiTonePlayer2.h"
#include "midi/PianoMidiPlayer.h"
#include "notes/ToneDispatcher.h"

#include <QMutex>

#include <array>
#include <memory>

class DeviceOptionsManager;
class FormantPlayerBase;
class MidiOutDevice;
class PlayerBase;
class PlayerListener;
class WavePlayerAdapter;

namespace Options
{
class SorvaneGraphOptions;
class ToneGeneratorOptions;
} // namespace Options

/// Makes tones audible: the MIDI devices, the sine players and the live tone generator, as the device options choose
/// them, and what of it the tone-generator input records. GUI thread only.
class ToneOutputs final : public ToneDispatcher::Observer
{
public:
    /// What the recorder of the tone generator listens to.
    enum ToneSource { kSoundGenerator = 5, kKeyboardTones = 6, kSliderTones = 7 };

    /// Nothing is owned.
    ToneOutputs(ToneDispatcher &dispatcher, DeviceOptionsManager &devices, const Options::SorvaneGraphOptions &options,
                Options::ToneGeneratorOptions &generatorOptions);
    ~ToneOutputs();
    ToneOutputs(const ToneOutputs &) = delete;
    ToneOutputs &operator=(const ToneOutputs &) = delete;

    /// After a change of the audio interface.
    void recreatePlayers();
    /// Opens the chosen MIDI devices and gives each tone group its player. With force the output is made anew. Errors
    /// are logged; what cannot be opened is silent. Live tones go on.
    void openMidi(bool force);
    void closeMidiOutput();
    /// Closes every stream: needed before the devices are listed again or changed. What sounds goes on with openMidi().
    void stopStreams();
    /// At the end of the program.
    void deletePlayers();
    /// Also releases the program's MIDI clients.
    void closeMidi();

    /// Of the tone-generator input; null for any other recorder.
    void setRecorder(PlayerListener *recorder);
    void setRecorderToneSource(int source);
    void onToneAdded(int group) override;

    /// Adapts the MIDI instruments to the concert pitch.
    void updateTuningOffset();
    void applyVolume();

    // The live tone generator
    void setSoundGeneratorType(int type);
    /// Fundamental in Hz.
    void startSoundGenerator(double fundamental);
    void refreshSoundGenerator(bool glide);
    void releaseSoundGenerator();
    void deleteSoundGenerator();
    /// Null before the first start.
    FormantPlayerBase *soundGenerator() const { return m_soundGenerator.get(); }
    bool isSoundGeneratorPlaying() const;

    MidiOutDevice *midiOutDevice() const { return m_midiOut.get(); }
    WavePlayerAdapter *sineTones() const { return m_sliderTones.get(); }

private:
    void openMidiOutDevice();
    void connectInstruments();
    void connectSineTones();
    PlayerBase *synthesizerOutput() const;
    void attachRecorder();
    void resumeTones();

    ToneDispatcher &m_dispatcher;
    DeviceOptionsManager &m_devices;
    const Options::SorvaneGraphOptions &m_options;
    Options::ToneGeneratorOptions &m_generatorOptions;

    QMutex m_sliderLock;
    QMutex m_keyboardLock;
    std::unique_ptr<PlayerBase> m_sliderPlayer;
    std::unique_ptr<PlayerBase> m_keyboardPlayer;
    std::unique_ptr<WavePlayerAdapter> m_sliderTones;
    std::unique_ptr<WavePlayerAdapter> m_keyboardTones; ///< only while no MIDI instrument is chosen
    std::unique_ptr<MidiOutDevice> m_midiOut;
    bool m_midiOutIsSynthesizer = false;
    PianoMidiPlayer m_pianoPlayer;
    MidiTonePlayer2 m_midiTonePlayer;
    MidiInput m_midiInput;

    PlayerListener *m_recorder = nullptr;
    /// Players that sound tone groups 0 and 1.
    std::array<PlayerBase *, 2> m_recorderSources{};

    bool m_useToneGenerator = false;
    std::unique_ptr<FormantPlayerBase> m_soundGenerator;
    double m_fundamental = 0;
    bool m_resumesGenerator = false; ///< when the streams are opened again
};
