#include "mainwindow/Hotkeys.h"

#include "commands/CommandIds.h"
#include "commands/HotkeyTable.h"
#include "mainwindow/MainWindowBase.h"

#include <QAction>

void applyHotkeys(const MainWindowBase &window)
{
    const HotkeyTable::HotkeyTableInstance &hotkeys = HotkeyTable::current();
    // It has no slot, so its key is the usual one, unless the user needs that for something else.
    QList<QKeySequence> helpKeys = QKeySequence::keyBindings(QKeySequence::HelpContents);
    for (int slot = 0; slot < HotkeyTable::kSlotCount; ++slot) {
        QAction *slotAction = window.action(HotkeyTable::commandIdForSlot(slot));
        if (!slotAction)
            continue;
        const bool forProfile = slot >= HotkeyTable::kFirstProfileSlot;
        QList<QKeySequence> keys;
        if (!forProfile || hotkeys.profileForSlot(slot)) {
            for (int position = 0; position < HotkeyTable::kKeysPerSlot; ++position) {
                if (!hotkeys.key(slot, position).isEmpty())
                    keys.append(hotkeys.key(slot, position));
            }
        }
        slotAction->setShortcuts(keys);
        for (const QKeySequence &key : keys)
            helpKeys.removeAll(key);
    }
    if (QAction *help = window.action(ID_HELP_FINDER))
        help->setShortcuts(helpKeys);
}
