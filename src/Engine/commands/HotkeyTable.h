#pragma once

#include "xml/LoadableFromXML.h"

#include <QKeySequence>

#include <array>
#include <map>

class SettingsSchema;

/// Keyboard shortcuts: fixed slots, one for each command and group heading, with up to ten keys each.
/// The last slots belong to settings profiles, by name. GUI thread.
namespace HotkeyTable
{

constexpr int kSlotCount = 230;
constexpr int kKeysPerSlot = 10;
constexpr int kFirstProfileSlot = 187;
constexpr int kNoProfileSlot = 231;
constexpr int kScreenshotSlot = 11;

/// The stored settings profile of that name, or null. Defined with the profiles, which build upon the commands.
const SettingsSchema *findSettingsProfile(const std::string &name);

class HotkeyTableInstance : public LoadableFromXML
{
public:
    void clear() { *this = HotkeyTableInstance(); }

    const QKeySequence &key(int slot, int position) const { return m_keys[slot][position]; }
    void setKey(int slot, int position, const QKeySequence &keys) { m_keys[slot][position] = keys; }
    /// Lowest empty position, or -1.
    int firstFreeKeyIndex(int slot) const;
    /// Empties every position that holds these keys.
    void removeKeySequence(const QKeySequence &keys);

    /// Gives the name the lowest free profile slot, unless it has one or all are taken.
    void registerProfileName(const std::string &name);
    /// Frees the slot; its keys stay for the next owner.
    void removeProfileName(const std::string &name);
    /// kNoProfileSlot for a name without a slot.
    int profileSlot(const std::string &name) const;
    int firstFreeProfileSlot() const;
    std::string profileNameForSlot(int slot) const;
    /// The settings profile that the slot activates, or null.
    const SettingsSchema *profileForSlot(int slot) const;

    void loadFromElement(const AdvXMLParser::Element &element) override;
    void saveToElement(AdvXMLParser::Element &element) const override;
    std::string elementName() const override { return "HotkeyTable2"; }

private:
    bool isStored(int slot) const;

    std::array<std::array<QKeySequence, kKeysPerSlot>, kSlotCount> m_keys;
    std::map<int, std::string> m_profileNames; ///< by slot
};

/// The shortcuts in force.
HotkeyTableInstance &current();
/// First key of the slot; empty for a slot that doesn't exist.
QKeySequence getKeySequence(int slot);
/// As the platform shows it, UTF-8.
std::string getKeySequenceText(int slot);

/// The name in settings files, which is also the English text on screen.
const char *slotName(int slot);
/// -1 for an unknown name.
int slotFromName(const std::string &name);
/// Command that the keys trigger, or kNoCommand.
int commandIdForSlot(int slot);
bool isCategorySlot(int slot);

} // namespace HotkeyTable
