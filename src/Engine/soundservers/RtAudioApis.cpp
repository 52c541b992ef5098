#include "soundservers/RtAudioApis.h"

#include <rtaudio/RtAudio.h>

#include <iterator>

namespace
{
constexpr const char *kErrorNames[] = {"WARNING",        "DEBUG_WARNING", "UNSPECIFIED",       "NO_DEVICES_FOUND",
                                       "INVALID_DEVICE", "MEMORY_ERROR",  "INVALID_PARAMETER", "INVALID_USE",
                                       "DRIVER_ERROR",   "SYSTEM_ERROR",  "THREAD_ERROR"};
} // namespace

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

const char *rtAudioErrorName(int type)
{
    return type >= 0 && type < static_cast<int>(std::size(kErrorNames)) ? kErrorNames[type] : "UNKNOWN";
}
