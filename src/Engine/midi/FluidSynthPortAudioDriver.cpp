#include "midi/FluidSynthPortAudioDriver.h"

#include "foundation/Rounding.h"

#include <fluidsynth.h>

#include <algorithm>

void FluidSynthPortAudioDriver::setSynth(fluid_synth_t *synth)
{
    const QMutexLocker locker(&m_lock);
    m_synth = synth;
}

void FluidSynthPortAudioDriver::configure(fluid_settings_t *settings)
{
    double sampleRate = 0;
    fluid_settings_getnum(settings, "synth.sample-rate", &sampleRate);
    fluid_settings_getint(settings, "audio.period-size", &m_framesPerBuffer);
    m_format = WaveFormat(2, roundHalfUp(sampleRate), 32);
}

bool FluidSynthPortAudioDriver::render(float *buffer, int sampleCount, int frameCount)
{
    if (!m_synth) {
        std::fill_n(buffer, sampleCount, 0.0f);
        return false;
    }
    fluid_synth_write_float(m_synth, frameCount, buffer, 0, 2, buffer, 1, 2);
    return true;
}
