#include "midi/FSMidiOutDevice.h"

#include "audio/AudioFactories.h"
#include "audio/PlayerBase.h"
#include "devices/DeviceOptionsManager.h"
#include "devices/SoundFont.h"
#include "foundation/Logger.h"

#include <QFile>
#include <QFileInfo>

#include <fluidsynth.h>

namespace
{
constexpr int kPlayerNumber = 3;
constexpr int kNoteCount = 128;
constexpr int kAllSoundOff = 120;
constexpr int kBendCentre = 8192;
/// The library's own 64 frames would wake the audio thread 700 times a second.
constexpr int kPeriodFrames = 256;

/// The devices are opened several times at the start: one line says it.
void reportMissingFont(const QString &path)
{
    static QString reported;
    if (path != reported)
        logError(QStringLiteral("Cannot open sound font file '%1'. MIDI and piano playback unavailable.").arg(path));
    reported = path;
}
} // namespace

void FSMidiOutDevice::Deleter::operator()(fluid_settings_t *settings) const
{
    delete_fluid_settings(settings);
}

void FSMidiOutDevice::Deleter::operator()(fluid_synth_t *synth) const
{
    delete_fluid_synth(synth);
}

FSMidiOutDevice::FSMidiOutDevice(DeviceOptionsManager &deviceOptions)
    : m_sampleRate(deviceOptions.waveGeneratorSamplingRate2)
    , m_driver(deviceOptions.waveGeneratorLatency)
    , m_player(createPlayer(deviceOptions, &m_driver.lock(), kPlayerNumber, 0))
{
    m_player->setSource(&m_driver);
}

FSMidiOutDevice::~FSMidiOutDevice()
{
    release();
    m_player.reset();
}

void FSMidiOutDevice::open(unsigned)
{
    if (!QFileInfo::exists(soundFontPath)) {
        reportMissingFont(soundFontPath);
        return;
    }
    logMessage(QStringLiteral("Opening sound font '%1'").arg(soundFontPath));
    if (isOpen)
        return;

    m_settings.reset(new_fluid_settings());
    fluid_settings_setnum(m_settings.get(), "synth.sample-rate", m_sampleRate);
    fluid_settings_setstr(m_settings.get(), "audio.sample-format", "float");
    fluid_settings_setint(m_settings.get(), "audio.period-size", kPeriodFrames);
    // Reads only the instruments that are chosen: the whole font takes 150 MB and more than a second.
    fluid_settings_setint(m_settings.get(), "synth.dynamic-sample-loading", 1);
    m_synth.reset(new_fluid_synth(m_settings.get()));
    m_driver.configure(m_settings.get());
    const QByteArray path = QFile::encodeName(soundFontPath);
    // Loading takes a while and locks the synthesizer: the audio thread gets it afterwards.
    m_soundFontId = m_synth ? fluid_synth_sfload(m_synth.get(), path.constData(), 1) : FLUID_FAILED;
    if (m_soundFontId == FLUID_FAILED) {
        logErrorf("Cannot open sound font file %s. MIDI and piano playback unavailable.", path.constData());
        release();
        return;
    }
    m_driver.setSynth(m_synth.get());
    m_player->start();
    MidiOutDevice::open(0);
}

void FSMidiOutDevice::close()
{
    if (m_soundFontId == FLUID_FAILED)
        return;
    MidiOutDevice::close();
    release();
}

void FSMidiOutDevice::release()
{
    m_driver.setSynth(nullptr);
    m_player->stop(true);
    if (m_soundFontId != FLUID_FAILED)
        fluid_synth_sfunload(m_synth.get(), m_soundFontId, 0);
    m_soundFontId = FLUID_FAILED;
    m_synth.reset();
    m_settings.reset();
}

void FSMidiOutDevice::setPlayerListener(PlayerListener *listener)
{
    m_player->setPlayerListener(listener);
}

void FSMidiOutDevice::programChange(int channel, int program)
{
    if (isOpen)
        fluid_synth_program_change(m_synth.get(), channel, program);
}

void FSMidiOutDevice::noteOn(int channel, int note, int velocity)
{
    if (isOpen && note >= 0 && note < kNoteCount)
        fluid_synth_noteon(m_synth.get(), channel, note, velocity < 0 ? defaultVelocity : velocity);
}

void FSMidiOutDevice::noteOff(int channel, int note)
{
    if (isOpen && note >= 0 && note < kNoteCount)
        fluid_synth_noteoff(m_synth.get(), channel, note);
}

void FSMidiOutDevice::allNotesOff(int channel)
{
    if (isOpen)
        fluid_synth_cc(m_synth.get(), channel, kAllSoundOff, 0);
}

void FSMidiOutDevice::pitchBend(int channel, int value)
{
    if (isOpen)
        fluid_synth_pitch_bend(m_synth.get(), channel, value + kBendCentre);
}
