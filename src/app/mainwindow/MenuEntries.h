#pragma once

/// False for the commands of the table's menus that a user reaches by keys or toolbars only.
bool isShownInMenus(int commandId);
