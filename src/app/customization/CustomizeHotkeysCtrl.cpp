#include "customization/CustomizeHotkeysCtrl.h"

#include "commands/HotkeySchema.h"
#include "dialogs/Messages.h"
#include "schemas/SchemaManager.h"
#include "schemas/SettingsSchema.h"
#include "texts/StringTable.h"

using HotkeyTable::kKeysPerSlot;

namespace
{
/// Ids of rows lie behind those of groups, which are their slots.
constexpr int kFirstRow = 1000;
constexpr int kProfilesGroup = HotkeyTable::kFirstProfileSlot - 1;

constexpr int rowId(int slot, int position)
{
    return kFirstRow + slot * kKeysPerSlot + position;
}
constexpr int slotOf(int id)
{
    return (id - kFirstRow) / kKeysPerSlot;
}
constexpr int positionOf(int id)
{
    return (id - kFirstRow) % kKeysPerSlot;
}

/// Slots of what the program does not offer. A hidden heading hides its commands.
bool isSlotHidden(int slot)
{
    constexpr int kFirstOfTessaline = 161;
    constexpr int kLastOfTessaline = 175;
    constexpr int kHidden[] = {10, 12, 24, 25, 47, 49, 50, 66, 67, 106, 111, 118, 119, 120, 122, 137, 145, 146, 176};
    return (slot >= kFirstOfTessaline && slot <= kLastOfTessaline) ||
           std::find(std::begin(kHidden), std::end(kHidden), slot) != std::end(kHidden);
}

/// Profiles get their slots here, in the order of their names.
void registerProfiles(HotkeyTable::HotkeyTableInstance &table)
{
    for (const auto &profile : settingsSchemas().schemas())
        table.registerProfileName(profile.first);
}
} // namespace

void CustomizeHotkeysCtrl::build(const HotkeySchema &schema)
{
    HotkeyTable::HotkeyTableInstance table = schema.table;
    registerProfiles(table);
    rebuild([&] {
        int group = kNone;
        const auto addRows = [&](int slot) {
            for (int position = 0; position < kKeysPerSlot; ++position) {
                if (position == 0 || !table.key(slot, position).isEmpty())
                    addKeyRow(slot, position, table, group);
            }
        };
        for (int slot = 0; slot <= kProfilesGroup; ++slot) {
            if (HotkeyTable::isCategorySlot(slot)) {
                group = isSlotHidden(slot) ? kNone : slot;
                if (group != kNone)
                    addGroup(group, StringTable::instance()->getString(StringTable::FirstHotkeyName + slot));
            } else if (group != kNone && !isSlotHidden(slot)) {
                addRows(slot);
            }
        }
        for (const auto &profile : settingsSchemas().schemas()) {
            const int slot = table.profileSlot(profile.first);
            if (slot != HotkeyTable::kNoProfileSlot)
                addRows(slot);
        }
    });
}

void CustomizeHotkeysCtrl::addKeyRow(int slot, int position, const HotkeyTable::HotkeyTableInstance &table, int group,
                                     int after)
{
    const QString name = slot < HotkeyTable::kFirstProfileSlot
                             ? StringTable::instance()->getString(StringTable::FirstHotkeyName + slot)
                             : QString::fromStdString(settingsSchemas().displayName(table.profileNameForSlot(slot)));
    addItem(rowId(slot, position), name, QVariant::fromValue(table.key(slot, position)), group, after);
}

int CustomizeHotkeysCtrl::rowOf(const QKeySequence &keys, const HotkeyTable::HotkeyTableInstance &table,
                                int except) const
{
    for (int id = kFirstRow; id < rowId(HotkeyTable::kSlotCount, 0); ++id) {
        if (id != except && contains(id) && table.key(slotOf(id), positionOf(id)) == keys)
            return id;
    }
    return kNone;
}

int CustomizeHotkeysCtrl::emptyRowOf(int slot, int except) const
{
    for (int id = rowId(slot, 0); id < rowId(slot + 1, 0); ++id) {
        if (id != except && contains(id) && value(id).value<QKeySequence>().isEmpty())
            return id;
    }
    return kNone;
}

bool CustomizeHotkeysCtrl::store(int id, HotkeySchema &schema)
{
    HotkeyTable::HotkeyTableInstance &table = schema.table;
    registerProfiles(table);
    const auto keys = value(id).value<QKeySequence>();
    if (!keys.isEmpty()) {
        const int other = rowOf(keys, table, id);
        if (other != kNone) {
            const std::string keyText = keys.toString(QKeySequence::NativeText).toStdString();
            std::string question;
            StringTable::instance()->formatString(StringTable::HotkeyAlreadyUsed, question, keyText,
                                                  name(other).toStdString(), name(id).toStdString());
            PlainMessageBox box(QMessageBox::Question, {}, QString::fromStdString(question),
                                QMessageBox::Yes | QMessageBox::No, window());
            if (box.exec() != QMessageBox::Yes) {
                setValue(id, QVariant::fromValue(table.key(slotOf(id), positionOf(id))));
                return false;
            }
            setValue(other, QVariant::fromValue(QKeySequence()));
        }
        // Also from commands without a row, such as those of deleted profiles.
        table.removeKeySequence(keys);
    }
    table.setKey(slotOf(id), positionOf(id), keys);
    return true;
}

void CustomizeHotkeysCtrl::addKeyToSelected(const HotkeySchema &schema)
{
    const int id = currentId();
    if (id < kFirstRow || emptyRowOf(slotOf(id)) != kNone)
        return;
    const int slot = slotOf(id);
    const int position = schema.table.firstFreeKeyIndex(slot);
    if (position < 0)
        return;
    HotkeyTable::HotkeyTableInstance table = schema.table;
    registerProfiles(table);
    addKeyRow(slot, position, table, parentOf(id), id);
}

bool CustomizeHotkeysCtrl::clearSelectedKey(HotkeySchema &schema)
{
    const int id = currentId();
    if (id < kFirstRow)
        return false;
    const int slot = slotOf(id);
    const bool hadKeys = !value(id).value<QKeySequence>().isEmpty();
    setValue(id, QVariant::fromValue(QKeySequence()));
    registerProfiles(schema.table);
    schema.table.setKey(slot, positionOf(id), {});
    // One empty row to type into is enough; the first stays.
    const int empty = emptyRowOf(slot, id);
    if (empty != kNone) {
        select(std::min(id, empty));
        removeItem(std::max(id, empty));
    }
    return hadKeys;
}
