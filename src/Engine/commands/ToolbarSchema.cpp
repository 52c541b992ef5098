/*
 * Stores the toolbar rows under "Toolbars", along with the two flags.
 */
#include "commands/ToolbarSchema.h"

void ToolbarSchema::visitAttributes(const StoredAttributes &stored)
{
    stored.record("Toolbars", table);
    stored.value("readOnly", readOnly);
    stored.value("isDefault", isDefault);
}
