#include "soundservers/PortAudioInstance.h"

#include "foundation/Logger.h"
#include "soundservers/JackServer.h"

#include <alsa/asoundlib.h>
#include <portaudio.h>

namespace
{
__attribute__((format(printf, 5, 6))) void ignoreAlsaMessage(const char *, int, const char *, int, const char *, ...) {}
} // namespace

PortAudioInstance::PortAudioInstance()
{
    // The search tries dozens of devices that do not exist, and ALSA would write each to standard error.
    snd_lib_error_set_handler(&ignoreAlsaMessage);
    // Before the library becomes a client of the server, too.
    isJackServerRunning();
    // Where ALSA's configuration is missing altogether, the library would end the program.
    snd_config_t *devices = nullptr;
    if (snd_config_update() >= 0 && snd_config_search(snd_config, "pcm", &devices) < 0) {
        logError("ALSA is not configured on this machine.");
        return;
    }
    const PaError error = Pa_Initialize();
    m_initialized = error == paNoError;
    if (!m_initialized)
        logErrorf("Pa_Initialize returned %s", Pa_GetErrorText(error));
}

PortAudioInstance::~PortAudioInstance()
{
    if (!m_initialized || !canEnd())
        return;
    const PaError error = Pa_Terminate();
    if (error != paNoError)
        logErrorf("Pa_Terminate returned %s", Pa_GetErrorText(error));
}

bool PortAudioInstance::canEnd() const
{
    return Pa_HostApiTypeIdToHostApiIndex(paJACK) < 0 || canCloseJackClients();
}

int callPortAudio(int hostApiType, const std::function<int()> &call)
{
    return hostApiType == paJACK ? callJackServer(call, paTimedOut) : call();
}
