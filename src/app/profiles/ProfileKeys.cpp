/*
 * Keeps the shortcuts of profiles in the hotkey table, where a profile owns a slot under its name.
 * Each change follows one path: copy the table in force, edit the copy, and hand it to
 * putIntoForce. A return before that last step therefore leaves everything as it was, including a
 * name registered in the copy.
 */
#include "profiles/ProfileKeys.h"

#include "commands/HotkeySchema.h"
#include "dialogs/Messages.h"
#include "schemas/SchemaManager.h"
#include "texts/StringTable.h"

#include <QCoreApplication>

namespace
{
using HotkeyTable::HotkeyTableInstance;
using HotkeyTable::kKeysPerSlot;

// Two places hold the table: the one in force and the user's current hotkey schema. The schema is
// copied and only its table replaced, so its other contents stay. Without a current schema, just
// the table in force changes.
void putIntoForce(const HotkeyTableInstance &table)
{
    HotkeyTable::current() = table;
    if (const HotkeySchema *stored = hotkeySchemas().current()) {
        HotkeySchema edited = *stored;
        edited.table = table;
        hotkeySchemas().storeEditedCurrent(edited);
    }
}

/// -1 when no other slot has the keys.
int otherSlotWith(const HotkeyTableInstance &table, const QKeySequence &keys, int except)
{
    // Empty keys would match any unused position, so assign calls this only for real ones.
    for (int slot = 0; slot < HotkeyTable::kSlotCount; ++slot) {
        for (int position = 0; position < kKeysPerSlot; ++position) {
            if (slot != except && table.key(slot, position) == keys)
                return slot;
        }
    }
    return -1;
}

std::string slotText(const HotkeyTableInstance &table, int slot)
{
    // A slot without a profile belongs to a command, whose text is found by offset: slot 3 reads
    // FirstHotkeyName + 3.
    const std::string profile = table.profileNameForSlot(slot);
    return profile.empty() ? StringTable::instance()->getString(StringTable::FirstHotkeyName + slot).toStdString()
                           : profile;
}

bool confirmTaking(const HotkeyTableInstance &table, const QKeySequence &keys, int owner, const std::string &profile)
{
    std::string question;
    StringTable::instance()->formatString(StringTable::HotkeyAlreadyUsed, question,
                                          keys.toString(QKeySequence::NativeText).toStdString().c_str(),
                                          slotText(table, owner).c_str(), profile.c_str());
    return showMessage(QMessageBox::Question, QCoreApplication::translate("ProfileManagerDlg", "Shortcut"),
                       QString::fromStdString(question), QMessageBox::Yes | QMessageBox::No) == QMessageBox::Yes;
}

void clearSlot(HotkeyTableInstance &table, int slot)
{
    for (int position = 0; position < kKeysPerSlot; ++position)
        table.setKey(slot, position, {});
}
} // namespace

QKeySequence ProfileKeys::keyOf(const std::string &profile)
{
    return HotkeyTable::getKeySequence(HotkeyTable::current().profileSlot(profile));
}

bool ProfileKeys::assign(const std::string &profile, const QKeySequence &keys)
{
    if (keys == keyOf(profile))
        return false;
    HotkeyTableInstance table = HotkeyTable::current();
    table.registerProfileName(profile);
    const int slot = table.profileSlot(profile);
    if (slot == HotkeyTable::kNoProfileSlot) {
        showMessage(QMessageBox::Information, QCoreApplication::translate("ProfileManagerDlg", "Shortcut"),
                    QCoreApplication::translate("ProfileManagerDlg", "No more profiles can have a shortcut."));
        return false;
    }
    // Empty keys have no owner to ask about; they go straight to setKey, which blanks the
    // position.
    if (!keys.isEmpty()) {
        const int owner = otherSlotWith(table, keys, slot);
        if (owner >= 0 && !confirmTaking(table, keys, owner, profile))
            return false;
        // Must come before setKey, or the new entry would be removed as well.
        table.removeKeySequence(keys);
    }
    // Only the first position is set; further keys of the slot stay.
    table.setKey(slot, 0, keys);
    putIntoForce(table);
    return true;
}

void ProfileKeys::remove(const std::string &profile)
{
    HotkeyTableInstance table = HotkeyTable::current();
    const int slot = table.profileSlot(profile);
    if (slot == HotkeyTable::kNoProfileSlot)
        return;
    // The next owner of the slot must not inherit them.
    clearSlot(table, slot);
    table.removeProfileName(profile);
    putIntoForce(table);
}

void ProfileKeys::rename(const std::string &oldName, const std::string &newName)
{
    HotkeyTableInstance table = HotkeyTable::current();
    const int oldSlot = table.profileSlot(oldName);
    if (oldSlot == HotkeyTable::kNoProfileSlot)
        return;
    // The new name takes over the slot that becomes free, unless it has one.
    table.removeProfileName(oldName);
    // Registered after the old name is gone, so there is a free slot even in a full table. If "A"
    // had slot 5 and "B" none, "B" can take slot 5 with its keys in place. If "B" already had slot
    // 7, the keys of slot 5 replace those of slot 7, and slot 5 is cleared.
    table.registerProfileName(newName);
    const int newSlot = table.profileSlot(newName);
    if (newSlot != oldSlot) {
        for (int position = 0; position < kKeysPerSlot; ++position)
            table.setKey(newSlot, position, table.key(oldSlot, position));
        clearSlot(table, oldSlot);
    }
    putIntoForce(table);
}
