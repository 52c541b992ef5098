#include "soundservers/PortAudioInstance.h"

#include "foundation/Logger.h"
#include "soundservers/JackServer.h"

#include <alsa/asoundlib.h>
#include <portaudio.h>

#include <dlfcn.h>

namespace
{
__attribute__((format(printf, 5, 6))) void ignoreAlsaMessage(const char *, int, const char *, int, const char *, ...) {}

/// The server behind the device that this thread plays to or records from has ended.
thread_local bool hasLostDevice = false;
} // namespace

// Being defined here, these stand before those of ALSA's library, also for PortAudio. The thread of its stream goes
// round for ever and can't be stopped when one of the first two fails, as they do once a PipeWire server has ended.
// When the third one fails, the stream ends.

extern "C" int snd_pcm_poll_descriptors_revents(snd_pcm_t *device, pollfd *files, unsigned count,
                                                unsigned short *events)
{
    static const auto original = reinterpret_cast<decltype(&snd_pcm_poll_descriptors_revents)>(
        dlsym(RTLD_NEXT, "snd_pcm_poll_descriptors_revents"));
    if (original(device, files, count, events) < 0) {
        hasLostDevice = true;
        *events = POLLIN | POLLOUT;
    }
    return 0;
}

extern "C" int snd_pcm_start(snd_pcm_t *device)
{
    static const auto original = reinterpret_cast<decltype(&snd_pcm_start)>(dlsym(RTLD_NEXT, "snd_pcm_start"));
    if (original(device) < 0)
        hasLostDevice = true;
    return 0;
}

extern "C" snd_pcm_sframes_t snd_pcm_avail_update(snd_pcm_t *device)
{
    static const auto original =
        reinterpret_cast<decltype(&snd_pcm_avail_update)>(dlsym(RTLD_NEXT, "snd_pcm_avail_update"));
    return hasLostDevice ? -ENODEV : original(device);
}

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
