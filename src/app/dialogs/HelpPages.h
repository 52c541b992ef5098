#pragma once

#include <QString>

/// Opens a page of the help, such as "main_navigation.html#selection", in the web browser. Says so when that fails.
bool showHelpPage(const QString &page);
/// The page about a dialog without a help button, by the dialog's object name.
QString helpPageOf(const QString &dialog);
