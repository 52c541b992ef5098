#pragma once

class MainWindow;

/// What the main window remembers from one run to the next: its place on the screen and the open files, besides those
/// of the command line and the takes that a crash left behind.
namespace SessionRestore
{

void restoreGeometry(MainWindow &window);
/// The documents of a new run; at least an empty one.
void openDocuments(MainWindow &window);
/// When the options or the command line ask for it.
void startAutomaticRecording(MainWindow &window);
/// Before the documents are closed.
void save(MainWindow &window);

} // namespace SessionRestore
