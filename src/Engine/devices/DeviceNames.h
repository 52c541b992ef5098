#pragma once

#include "devices/DeviceInfo.h"

// Devices with equal names, such as two microphones of one make.

/// Puts numbers behind equal names. As long as the same devices are plugged in, each keeps its number.
void numberEqualNames(DeviceList &devices);
/// Finds a stored choice. An equal device stands in for one that is missing; 0 when there is none.
int positionOfChoice(const DeviceList &devices, const QString &plainName, const std::string &uid);
