/*
 * Condenses PortAudio's device list into two SHA-1 digests. Each usable device becomes one line of
 * text. The lines are hashed first in PortAudio's order, then sorted and hashed again, so a mere
 * change of order alters only the first digest.
 */
#include "devices/DeviceListFingerprint.h"

#include "soundservers/PortAudioInstance.h"

#include <QCryptographicHash>

#include <portaudio.h>

#include <algorithm>
#include <cstdio>

namespace
{
std::vector<std::string> deviceLines()
{
    const PortAudioInstance instance;
    std::vector<std::string> lines;
    for (int i = 0; i < Pa_GetDeviceCount(); ++i) {
        const PaDeviceInfo *device = Pa_GetDeviceInfo(i);
        const PaHostApiInfo *hostApi = device ? Pa_GetHostApiInfo(device->hostApi) : nullptr;
        if (!hostApi)
            continue;
        char line[256];
        // Longer lines are cut at 255 characters, so a difference further on does not show.
        std::snprintf(line, sizeof line, "api:%s in:%i out:%i name:%s", hostApi->name, device->maxInputChannels,
                      device->maxOutputChannels, device->name);
        lines.emplace_back(line);
    }
    return lines;
}

std::string digest(const std::vector<std::string> &lines)
{
    QCryptographicHash hash(QCryptographicHash::Sha1);
    for (const std::string &line : lines) {
        hash.addData(line.data(), static_cast<int>(line.size()));
        // The separator keeps the line borders in the hash: "ab", "c" differs from "a", "bc".
        hash.addData(";\n", 2);
    }
    return hash.result().toHex().toStdString();
}
} // namespace

DeviceListFingerprint::DeviceListFingerprint()
    : DeviceListFingerprint(deviceLines())
{
}

DeviceListFingerprint::DeviceListFingerprint(std::vector<std::string> lines)
    : deviceOrderDigest(digest(lines))
{
    // Sorting must wait until the initializer above has hashed the original order.
    std::sort(lines.begin(), lines.end());
    sortedDigest = digest(lines);
}
