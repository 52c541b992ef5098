#pragma once

#include <QString>

class QWidget;

/// Opens a page of the help, such as "main_navigation.html#selection", in the web browser. Says so when that fails.
bool showHelpPage(const QString &page);
/// The help of a dialog: that of its help button, else the page about it, else the help of the dialog behind it.
void showHelpOf(const QWidget &dialog);
