#pragma once

class QDropEvent;
class QObject;

/// Files that another program drags onto a window of this one.
namespace DroppedFiles
{
/// For drag-enter and drag-move events: accepts files, except while a dialog waits for an answer.
void accept(QDropEvent &drag);
/// Opens them in the main window, sorted, as soon as the other program has its answer; unless the context is deleted
/// before.
void open(QDropEvent &drop, QObject *context);
} // namespace DroppedFiles
