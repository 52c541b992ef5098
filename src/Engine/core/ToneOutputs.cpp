#include "core/ToneOutputs.h"

#include "audio/AudioFactories.h"
#include "audio/PlayerBase.h"
#include "audio/PlayerListener.h"
#include "audio/WavePlayerAdapter.h"
#include "devices/DeviceOptionsManager.h"
#include "foundation/Logger.h"
#include "foundation/Rounding.h"
#include "midi/FSMidiOutDevice.h"
#include "midi/RtMidiOutDevice.h"
#include "midi/TuningOffset.h"
#include "notes/FrequencyConverter.h"
#include "options/SorvaneGraphOptions.h"
#include "soundservers/RtMidiClients.h"
#include "tones/FormantPlayerBase.h"
#include "tones/ToneGeneratorFactory.h"
#include "tones/ToneGeneratorOptions.h"

#include <algorithm>
#include <exception>
#include <utility>

namespace
{
constexpr int kPlayerNumber = 1;
constexpr int kOutputDevice = 0;
constexpr int kSineRate = 44100;
constexpr int kPianoChannel = 0;
constexpr int kLoudestVelocity = 127;
/// Instruments are quieter than sine waves.
constexpr float kInstrumentGain = 4.0f;

// Entries of the MIDI output list.
constexpr int kNoDevice = 0;
constexpr int kSynthesizer = 1;
constexpr int kFirstPort = 2;

constexpr int kGeneratorLatencyMs = 100;
constexpr double kTestSignalDuty = 0.5;
constexpr double kTestSignalAmplitude = 0.05;
} // namespace

ToneOutputs::ToneOutputs(ToneDispatcher &dispatcher, DeviceOptionsManager &devices,
                         const Options::SorvaneGraphOptions &options, Options::ToneGeneratorOptions &generatorOptions)
    : m_dispatcher(dispatcher)
    , m_devices(devices)
    , m_options(options)
    , m_generatorOptions(generatorOptions)
    , m_midiInput(dispatcher)
{
}

ToneOutputs::~ToneOutputs()
{
    m_dispatcher.setObserver(nullptr);
    m_dispatcher.detachPlayers();
    closeMidiOutput();
}

void ToneOutputs::recreatePlayers()
{
    m_dispatcher.detachPlayers();
    m_recorderSources = {};
    m_sliderTones.reset();
    m_sliderPlayer.reset();
    deleteSoundGenerator();

    m_sliderPlayer = createPlayer(m_devices, &m_sliderLock, kPlayerNumber, kOutputDevice);
    m_sliderTones = std::make_unique<WavePlayerAdapter>(m_sliderPlayer.get(), &m_sliderLock, kSineRate);
    m_dispatcher.setPlayer(ToneDispatcher::KeyboardTones, &m_pianoPlayer);
    m_dispatcher.setPlayer(ToneDispatcher::SliderTones, m_sliderTones.get());
    m_dispatcher.setObserver(this);
    attachRecorder();
}

// MIDI

void ToneOutputs::openMidi(bool force)
{
    if (!m_sliderTones)
        recreatePlayers();
    try {
        if (force)
            closeMidiOutput();
        const bool sounds = m_dispatcher.isActive();
        if (sounds)
            m_dispatcher.pause();
        else
            m_dispatcher.silenceAll(true);
        m_recorderSources = {};
        openMidiOutDevice();
        m_sliderTones->configure(m_devices.waveGeneratorSamplingRate2, m_devices.waveGeneratorLatency,
                                 m_options.playSlidersInStereo ? 2 : 1);
        // Without its sound font the synthesizer is silent: sine tones stand in for the instruments.
        const bool silent = m_midiOut && m_midiOutIsSynthesizer && !m_midiOut->isOpen;
        if (!silent && (m_devices.midiOutInstrument >= 0 || m_devices.tonePlayerInstrument >= 0))
            connectInstruments();
        else
            connectSineTones();
        updateTuningOffset();
        attachRecorder();
        applyVolume();
        if (sounds)
            resumeTones();
        m_midiInput.close();
        if (m_devices.midiInDeviceIndex > kNoDevice)
            m_midiInput.open(static_cast<unsigned>(m_devices.midiInDeviceIndex - 1));
    } catch (const std::exception &error) {
        logErrorf("openMidi: %s", error.what());
    }
    if (std::exchange(m_resumesGenerator, false))
        startSoundGenerator(m_fundamental);
}

void ToneOutputs::resumeTones()
{
    for (const int group : {ToneDispatcher::KeyboardTones, ToneDispatcher::SliderTones}) {
        if (!m_dispatcher.tonesOf(nullptr, group).empty())
            onToneAdded(group);
    }
    m_dispatcher.replay(nullptr);
}

void ToneOutputs::openMidiOutDevice()
{
    const int device = m_devices.midiOutDeviceIndex;
    if (device <= kNoDevice) {
        closeMidiOutput();
        return;
    }
    const bool wantsSynthesizer = device == kSynthesizer;
    if (m_midiOut && m_midiOutIsSynthesizer != wantsSynthesizer)
        closeMidiOutput();
    if (!m_midiOut) {
        if (wantsSynthesizer)
            m_midiOut = std::make_unique<FSMidiOutDevice>(m_devices);
        else
            m_midiOut = std::make_unique<RtMidiOutDevice>();
        m_midiOutIsSynthesizer = wantsSynthesizer;
        m_pianoPlayer.setDevice(m_midiOut.get());
        m_midiTonePlayer.setDevice(m_midiOut.get());
    }
    if (m_midiOut->isAvailable()) {
        m_midiOut->open(static_cast<unsigned>(wantsSynthesizer ? 1 : device - kFirstPort));
        if (m_midiOut->isOpen)
            logMessage("Opened midiOutDevice");
    }
}

void ToneOutputs::closeMidiOutput()
{
    m_pianoPlayer.setDevice(nullptr);
    m_midiTonePlayer.setDevice(nullptr);
    if (m_midiOut)
        m_recorderSources = {};
    m_midiOut.reset();
}

void ToneOutputs::closeMidi()
{
    closeMidiOutput();
    m_midiInput.close();
    releaseRtMidiOut();
    releaseRtMidiIn();
}

PlayerBase *ToneOutputs::synthesizerOutput() const
{
    return m_midiOut && m_midiOutIsSynthesizer ? static_cast<FSMidiOutDevice &>(*m_midiOut).player() : nullptr;
}

void ToneOutputs::connectInstruments()
{
    if (m_devices.midiOutInstrument >= 0) {
        m_pianoPlayer.setInstrument(m_devices.midiOutInstrument);
        m_dispatcher.setPlayer(ToneDispatcher::KeyboardTones, &m_pianoPlayer);
        m_recorderSources[ToneDispatcher::KeyboardTones] = synthesizerOutput();
    } else {
        m_sliderTones->configure(m_devices.waveGeneratorSamplingRate2, m_devices.waveGeneratorLatency, 1);
        m_dispatcher.setPlayer(ToneDispatcher::KeyboardTones, m_sliderTones.get());
        m_recorderSources[ToneDispatcher::KeyboardTones] = m_sliderPlayer.get();
    }
    if (m_devices.tonePlayerInstrument >= 0) {
        m_midiTonePlayer.setInstrument(m_devices.tonePlayerInstrument);
        m_dispatcher.setPlayer(ToneDispatcher::SliderTones, &m_midiTonePlayer);
        m_recorderSources[ToneDispatcher::SliderTones] = synthesizerOutput();
    } else {
        m_dispatcher.setPlayer(ToneDispatcher::SliderTones, m_sliderTones.get());
        m_recorderSources[ToneDispatcher::SliderTones] = m_sliderPlayer.get();
    }
    m_keyboardTones.reset();
    m_keyboardPlayer.reset();
}

void ToneOutputs::connectSineTones()
{
    if (!m_keyboardTones) {
        m_keyboardPlayer = createPlayer(m_devices, &m_keyboardLock, kPlayerNumber, kOutputDevice);
        m_keyboardTones = std::make_unique<WavePlayerAdapter>(m_keyboardPlayer.get(), &m_keyboardLock, kSineRate);
    }
    m_keyboardTones->configure(m_devices.waveGeneratorSamplingRate2, m_devices.waveGeneratorLatency, 1);
    m_dispatcher.setPlayer(ToneDispatcher::KeyboardTones, m_keyboardTones.get());
    m_dispatcher.setPlayer(ToneDispatcher::SliderTones, m_sliderTones.get());
    m_recorderSources = {m_keyboardPlayer.get(), m_sliderPlayer.get()};
}

void ToneOutputs::updateTuningOffset()
{
    const TuningOffset offset(FrequencyConverter::instance().a1Freq, FrequencyConverter::standardInstance().a1Freq);
    m_pianoPlayer.setTuningOffset(offset.semitones);
    // The tone player bends every tone to its frequency by itself.
    if (m_midiOut)
        m_midiOut->setDetune(kPianoChannel, offset.cents);
}

void ToneOutputs::applyVolume()
{
    const float volume = m_devices.getMidiVelocityFactor() * m_devices.playbackVolume;
    for (WavePlayerAdapter *tones : {m_sliderTones.get(), m_keyboardTones.get()}) {
        if (tones)
            tones->setVolume(volume);
    }
    if (m_midiOut)
        m_midiOut->defaultVelocity =
            std::min(roundHalfUp(volume * kInstrumentGain * kLoudestVelocity), kLoudestVelocity);
    if (m_soundGenerator)
        m_soundGenerator->setVolume(m_devices.getPlaybackGain());
}

void ToneOutputs::stopStreams()
{
    m_resumesGenerator |= m_soundGenerator && m_soundGenerator->isStarted();
    deleteSoundGenerator();
    if (m_midiOutIsSynthesizer)
        closeMidiOutput();
    for (PlayerBase *player : {m_sliderPlayer.get(), m_keyboardPlayer.get()}) {
        if (player)
            player->stop(true);
    }
}

void ToneOutputs::deletePlayers()
{
    stopStreams();
    m_dispatcher.setObserver(nullptr);
    m_dispatcher.detachPlayers();
    m_recorderSources = {};
    m_sliderTones.reset();
    m_sliderPlayer.reset();
    m_keyboardTones.reset();
    m_keyboardPlayer.reset();
}

// Recording of the tones

void ToneOutputs::setRecorder(PlayerListener *recorder)
{
    m_recorder = recorder;
    attachRecorder();
}

void ToneOutputs::attachRecorder()
{
    for (PlayerBase *player : {m_sliderPlayer.get(), m_keyboardPlayer.get()}) {
        if (player)
            player->setPlayerListener(m_recorder);
    }
    if (m_midiOut)
        m_midiOut->setPlayerListener(m_recorder);
    if (m_soundGenerator)
        m_soundGenerator->player()->setPlayerListener(m_recorder);
}

void ToneOutputs::setRecorderToneSource(int source)
{
    if (!m_recorder || (m_soundGenerator && m_soundGenerator->usesToneGenerator() && source != kSoundGenerator))
        return;
    if (source == kKeyboardTones)
        m_recorder->setSourcePlayer(m_recorderSources[ToneDispatcher::KeyboardTones]);
    else if (source == kSliderTones)
        m_recorder->setSourcePlayer(m_recorderSources[ToneDispatcher::SliderTones]);
    else if (source == kSoundGenerator && m_soundGenerator)
        m_recorder->setSourcePlayer(m_soundGenerator->player());
}

void ToneOutputs::onToneAdded(int group)
{
    if (group == ToneDispatcher::KeyboardTones)
        setRecorderToneSource(kKeyboardTones);
    else if (group == ToneDispatcher::SliderTones)
        setRecorderToneSource(kSliderTones);
}

// Live tone generator

void ToneOutputs::setSoundGeneratorType(int type)
{
    const bool useToneGenerator = type != 0;
    if (useToneGenerator != m_useToneGenerator) {
        if (isSoundGeneratorPlaying()) {
            m_soundGenerator->stopPlayback();
            m_soundGenerator->player()->waitUntilStopped(PlayerBase::kStopLimitMs);
        }
        deleteSoundGenerator();
    }
    m_useToneGenerator = useToneGenerator;
}

void ToneOutputs::deleteSoundGenerator()
{
    if (m_soundGenerator && m_recorder)
        m_recorder->setSourcePlayer(nullptr);
    m_soundGenerator.reset();
}

void ToneOutputs::startSoundGenerator(double fundamental)
{
    ToneGeneratorFactory *const factory = ToneGeneratorFactory::instance();
    if (!factory)
        return;
    m_fundamental = fundamental;
    if (!m_soundGenerator)
        m_soundGenerator = factory->createPlayer(m_devices, m_generatorOptions, m_useToneGenerator);
    m_soundGenerator->setOutputFormat(m_devices.waveGeneratorSamplingRate2, kGeneratorLatencyMs);
    m_soundGenerator->setSourceSignal(fundamental, kTestSignalDuty, kTestSignalAmplitude);
    setRecorderToneSource(kSoundGenerator);
    m_soundGenerator->player()->setPlayerListener(m_recorder);
    m_soundGenerator->startPlayback(m_devices.outputLatency, m_options.fadeInOutTimeMs2,
                                    m_generatorOptions.currentNodeFilters(), m_devices.getPlaybackGain());
}

bool ToneOutputs::isSoundGeneratorPlaying() const
{
    return m_soundGenerator && m_soundGenerator->player()->isPlaying(true);
}

void ToneOutputs::refreshSoundGenerator(bool glide)
{
    if (!isSoundGeneratorPlaying())
        return;
    if (glide)
        m_soundGenerator->applySettings();
    else
        m_soundGenerator->setFormants(m_generatorOptions.currentNodeFilters());
}

void ToneOutputs::releaseSoundGenerator()
{
    if (m_soundGenerator)
        m_soundGenerator->setRelease(true);
}
