#include "soundservers/RtAudioApis.h"

#include <rtaudio/RtAudio.h>

const std::vector<int> &probedRtAudioApis()
{
    // The sound server of the desktop comes first. Nothing may be connected to JACK, and it plays one rate only.
    static const std::vector<int> apis{RtAudio::LINUX_PULSE, RtAudio::LINUX_ALSA, RtAudio::UNIX_JACK};
    return apis;
}

const char *rtAudioApiPrefix(int api)
{
    switch (api) {
    case RtAudio::LINUX_PULSE:
        return "Pulse: ";
    case RtAudio::LINUX_ALSA:
        return "ALSA: ";
    case RtAudio::UNIX_JACK:
        return "JACK: ";
    default:
        return "";
    }
}
