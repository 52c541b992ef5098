/*
 * Stores the shortcuts under "Hotkeys2", along with the two flags.
 */
#include "commands/HotkeySchema.h"

void HotkeySchema::visitAttributes(const StoredAttributes &stored)
{
    stored.record("Hotkeys2", table);
    stored.value("readOnly", readOnly);
    stored.value("isDefault", isDefault);
}
