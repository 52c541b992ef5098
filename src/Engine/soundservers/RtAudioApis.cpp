#include "soundservers/RtAudioApis.h"

#include <rtaudio/RtAudio.h>

#include <algorithm>
#include <iterator>

namespace
{
struct ApiPrefix {
    int api;
    const char *prefix;
};

/// The sound server of the desktop comes first. Nothing may be connected to JACK, and it plays one rate only.
constexpr ApiPrefix kPrefixes[] = {
    {RtAudio::LINUX_PULSE, "Pulse: "},
    {RtAudio::LINUX_ALSA, "ALSA: "},
    {RtAudio::UNIX_JACK, "JACK: "},
};

constexpr const char *kErrorNames[] = {"WARNING",        "DEBUG_WARNING", "UNSPECIFIED",       "NO_DEVICES_FOUND",
                                       "INVALID_DEVICE", "MEMORY_ERROR",  "INVALID_PARAMETER", "INVALID_USE",
                                       "DRIVER_ERROR",   "SYSTEM_ERROR",  "THREAD_ERROR"};
} // namespace

const std::vector<int> &probedRtAudioApis()
{
    static const std::vector<int> apis = [] {
        std::vector<int> result;
        for (const ApiPrefix &entry : kPrefixes)
            result.push_back(entry.api);
        return result;
    }();
    return apis;
}

const char *rtAudioApiPrefix(int api)
{
    const auto entry = std::find_if(std::begin(kPrefixes), std::end(kPrefixes),
                                    [api](const ApiPrefix &candidate) { return candidate.api == api; });
    return entry != std::end(kPrefixes) ? entry->prefix : "";
}

const char *rtAudioErrorName(int type)
{
    return type >= 0 && type < static_cast<int>(std::size(kErrorNames)) ? kErrorNames[type] : "UNKNOWN";
}
