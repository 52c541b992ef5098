#pragma once

class QKeyEvent;
class QWidget;

/// The commands of the image export. Without an open document they do nothing. GUI thread only.
namespace Screenshots
{

/// Lets the user choose area, folder and name, and exports at once when that is wanted.
void showExportDialog(QWidget &mainWindow);

/// Takes a picture when the key is the one for screenshots: of the dialog in front, else as the export dialog was left.
/// Answers whether it was that key. While it is held, it takes no other one.
bool handleKey(QWidget &mainWindow, const QKeyEvent &event, bool held);

} // namespace Screenshots
