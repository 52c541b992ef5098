#pragma once

#include <QKeySequence>

#include <string>

/// The keyboard shortcuts that apply settings profiles. Changes reach the hotkey table in force and the user's hotkey
/// schema; the window's actions follow when the options are announced. Profiles are known by their stored names.
namespace ProfileKeys
{

QKeySequence keyOf(const std::string &profile);
/// Takes the keys from the command that has them, if the user agrees; empty keys remove the shortcut. False when
/// nothing changed.
bool assign(const std::string &profile, const QKeySequence &keys);
/// The profile is deleted.
void remove(const std::string &profile);
void rename(const std::string &oldName, const std::string &newName);

} // namespace ProfileKeys
