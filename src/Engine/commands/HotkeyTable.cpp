/*
 * Keeps the keys of all slots in a fixed array and, beside it, a map that gives the last slots to
 * settings profiles by name. Loading and saving go by name as well, so slot numbers don't appear
 * in the XML. A profile must be registered before its slot is known, which is why loading
 * registers first and then asks for the slot. Profiles get slots in the order of the file: two
 * that were saved from slots 187 and 189 come back in 187 and 188.
 */
#include "commands/HotkeyTable.h"

#include <algorithm>

namespace HotkeyTable
{

namespace
{
// Rank 0 gives "value", rank 3 gives "value3".
std::string keyAttributeName(int rank)
{
    return rank == 0 ? "value" : "value" + std::to_string(rank);
}
} // namespace

int HotkeyTableInstance::firstFreeKeyIndex(int slot) const
{
    const auto &keys = m_keys[slot];
    const auto found = std::find_if(keys.begin(), keys.end(), [](const QKeySequence &key) { return key.isEmpty(); });
    return found == keys.end() ? -1 : int(found - keys.begin());
}

// Searches the profile slots too. The other keys keep their positions, so a gap may remain, which
// firstFreeKeyIndex offers first.
void HotkeyTableInstance::removeKeySequence(const QKeySequence &keys)
{
    for (auto &slot : m_keys)
        std::replace(slot.begin(), slot.end(), keys, QKeySequence());
}

void HotkeyTableInstance::registerProfileName(const std::string &name)
{
    const int slot = firstFreeProfileSlot();
    if (slot != kNoProfileSlot && profileSlot(name) == kNoProfileSlot)
        m_profileNames[slot] = name;
}

// An unknown name yields kNoProfileSlot, which is no key of the map, so nothing is erased.
void HotkeyTableInstance::removeProfileName(const std::string &name)
{
    m_profileNames.erase(profileSlot(name));
}

int HotkeyTableInstance::profileSlot(const std::string &name) const
{
    const auto found = std::find_if(m_profileNames.begin(), m_profileNames.end(),
                                    [&name](const auto &profile) { return profile.second == name; });
    return found == m_profileNames.end() ? kNoProfileSlot : found->first;
}

// Slots 187 to 229 can be given out, which makes room for 43 profiles.
int HotkeyTableInstance::firstFreeProfileSlot() const
{
    for (int slot = kFirstProfileSlot; slot < kSlotCount; ++slot) {
        if (!m_profileNames.count(slot))
            return slot;
    }
    return kNoProfileSlot;
}

std::string HotkeyTableInstance::profileNameForSlot(int slot) const
{
    const auto found = m_profileNames.find(slot);
    return found == m_profileNames.end() ? std::string() : found->second;
}

// Null has two causes: the slot has no name, or no settings profile of that name is found.
const SettingsSchema *HotkeyTableInstance::profileForSlot(int slot) const
{
    const auto found = m_profileNames.find(slot);
    return found == m_profileNames.end() ? nullptr : findSettingsProfile(found->second);
}

void HotkeyTableInstance::loadFromElement(const AdvXMLParser::Element &element)
{
    clear();
    std::string name;
    // The name is declared outside the loop, so a child without a name attribute goes to the slot
    // name of the one before.
    for (const AdvXMLParser::Element *child : element.children()) {
        if (child->hasAttribute("name"))
            name = child->attribute("name").value();
        int slot = -1;
        if (child->name() == "Hotkey") {
            slot = slotFromName(name);
        } else if (child->name() == "Profile") {
            registerProfileName(name);
            slot = profileSlot(name);
        }
        // Catches unknown elements and unknown hotkey names, both -1, and profiles that found no
        // free slot: kNoProfileSlot is 231 and lies beyond the array.
        if (slot < 0 || slot >= kSlotCount)
            continue;

        // Counts the keys taken, not the numbers in the attribute names: "value1" and "value4"
        // alone fill positions 0 and 1.
        int position = 0;
        const auto &attributes = child->attributes();
        // The first attribute is the name.
        for (auto it = attributes.begin(); it != attributes.end() && position < kKeysPerSlot; ++it) {
            if (it == attributes.begin() || it->name().compare(0, 5, "value") != 0 || it->value().empty())
                continue;
            // The portable form is the same on all platforms and has to match the one in
            // saveToElement.
            m_keys[slot][position++] =
                QKeySequence::fromString(QString::fromStdString(it->rawValue()), QKeySequence::PortableText);
        }
    }
}

bool HotkeyTableInstance::isStored(int slot) const
{
    const auto &keys = m_keys[slot];
    if (isCategorySlot(slot) ||
        std::all_of(keys.begin(), keys.end(), [](const QKeySequence &key) { return key.isEmpty(); }))
        return false;
    // Keys of deleted profiles are not kept.
    return slot < kFirstProfileSlot || profileForSlot(slot);
}

void HotkeyTableInstance::saveToElement(AdvXMLParser::Element &element) const
{
    for (int slot = 0; slot < kSlotCount; ++slot) {
        if (!isStored(slot))
            continue;
        const bool isProfile = slot >= kFirstProfileSlot;
        AdvXMLParser::Element &child = element.appendChild(isProfile ? "Profile" : "Hotkey");
        setAttributeValue(child, "name", isProfile ? profileNameForSlot(slot) : std::string(slotName(slot)));
        // The rank counts the keys written. Keys at positions 0, 2 and 5 become value, value1 and
        // value2; if position 0 is empty, the numbering begins at value1.
        int rank = m_keys[slot][0].isEmpty() ? 1 : 0;
        for (const QKeySequence &key : m_keys[slot]) {
            if (!key.isEmpty())
                setAttributeValue(child, keyAttributeName(rank++), key.toString(QKeySequence::PortableText));
        }
    }
}

HotkeyTableInstance &current()
{
    static HotkeyTableInstance table;
    return table;
}

QKeySequence getKeySequence(int slot)
{
    return slot >= 0 && slot < kSlotCount ? current().key(slot, 0) : QKeySequence();
}

// Native text is for display only, as its form depends on the platform.
std::string getKeySequenceText(int slot)
{
    return getKeySequence(slot).toString(QKeySequence::NativeText).toStdString();
}

} // namespace HotkeyTable
