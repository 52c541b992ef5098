/*
 * Keeps devices with equal names apart and finds a stored choice in a newly read list. Numbering
 * sorts by uid, makes equal uids distinct and then extends repeated names. The search rates every
 * entry by its likeness to the stored name and uid and takes the best.
 */
#include "devices/DeviceNames.h"

#include <QSet>

#include <algorithm>

namespace
{
/// PortAudio puts the number of the sound card behind the name: "… (hw:1,0)".
QString withoutCard(const QString &name)
{
    return name.section(QStringLiteral(" (hw:"), 0, 0);
}

std::string withoutPort(const std::string &uid)
{
    return uid.substr(0, uid.find('@'));
}

// 3 is the same uid, 2 the same thing at another port, 1 the name alone. Without a stored uid, or
// when the names differ beyond the card number, only an exactly equal shown name gives 1.
int likeness(const DeviceInfo &device, const QString &plainName, const std::string &uid)
{
    if (uid.empty() || withoutCard(device.plainName()) != withoutCard(plainName))
        return device.name == plainName ? 1 : 0;
    return device.deviceUid == uid ? 3 : withoutPort(device.deviceUid) == withoutPort(uid) ? 2 : 1;
}
} // namespace

void numberEqualNames(DeviceList &devices)
{
    std::vector<DeviceInfo *> ordered;
    for (const auto &device : devices)
        ordered.push_back(device.get());
    std::stable_sort(ordered.begin(), ordered.end(),
                     [](const DeviceInfo *a, const DeviceInfo *b) { return a->deviceUid < b->deviceUid; });
    // Two inputs of one card may be told apart by nothing but their order.
    for (std::size_t i = 1; i < ordered.size(); ++i) {
        const std::string &previous = ordered[i - 1]->deviceUid;
        std::string &uid = ordered[i]->deviceUid;
        // The previous uid may already have grown, hence the comparison of its beginning only:
        // "a", "a", "a" become "a", "a+", "a++".
        if (!uid.empty() && previous.compare(0, uid.size(), uid) == 0)
            uid = previous + '+';
    }
    QSet<QString> names;
    std::vector<DeviceInfo *> others;
    for (DeviceInfo *device : ordered) {
        if (names.contains(device->name))
            others.push_back(device);
        names.insert(device->name);
    }
    for (DeviceInfo *device : others) {
        const QString plainName = device->name;
        // All original names are in the set by now, so "Mic", "Mic", "Mic (2)" turns the second
        // into "Mic (3)".
        for (int number = 2; names.contains(device->name); ++number) {
            device->number = QStringLiteral(" (%1)").arg(number);
            device->name = plainName + device->number;
        }
        names.insert(device->name);
    }
}

int positionOfChoice(const DeviceList &devices, const QString &plainName, const std::string &uid)
{
    const auto isLessAlike = [&](const auto &a, const auto &b) {
        return likeness(*a, plainName, uid) < likeness(*b, plainName, uid);
    };
    // The first of equally good entries wins, so no likeness at all gives 0, as does an empty
    // list.
    const auto best = std::max_element(devices.begin(), devices.end(), isLessAlike);
    return static_cast<int>(best - devices.begin());
}
