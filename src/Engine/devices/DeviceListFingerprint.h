#pragma once

#include <string>
#include <vector>

/// Tells by two short texts whether the machine's audio devices changed. 40 hexadecimal digits each.
struct DeviceListFingerprint {
    /// Asks PortAudio.
    DeviceListFingerprint();
    explicit DeviceListFingerprint(std::vector<std::string> deviceLines);

    std::string deviceOrderDigest;
    /// Does not depend on the order of the devices.
    std::string sortedDigest;
};
