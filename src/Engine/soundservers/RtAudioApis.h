#pragma once

#include <vector>

/// RtAudio's interfaces that are searched for devices, best first.
const std::vector<int> &probedRtAudioApis();
/// Put before device names, which repeat across interfaces; empty for an unknown one.
const char *rtAudioApiPrefix(int api);
