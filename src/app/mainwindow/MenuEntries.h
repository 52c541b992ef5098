#pragma once

class QLabel;
class QMenu;

/// False for the commands of the table's menus that a user reaches by keys or toolbars only.
bool isShownInMenus(int commandId);

/// A bold title at the top of a context menu; the text comes later.
QLabel *addMenuTitle(QMenu &menu);
