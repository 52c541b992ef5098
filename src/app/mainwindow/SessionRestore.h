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
/// Several copies of the program may run at a time: only what this one has changed is written.
void save(MainWindow &window);
/// The next start opens the stored files, whatever is closed from now on.
void keepFiles();

} // namespace SessionRestore
