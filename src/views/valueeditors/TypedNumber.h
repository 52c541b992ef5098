#pragma once

class QKeyEvent;
class QWidget;

/// What a command does concerns the number that has been typed so far, and the document in which it was typed. A window
/// from which commands are called hands on each "ShortcutOverride" that its fields have left to it.
void takeTypedNumber(const QWidget &window, const QKeyEvent &key);
