#pragma once

class MainWindowBase;

/// Gives every action exactly the keys of its slot in the current hotkey table.
void applyHotkeys(const MainWindowBase &window);
