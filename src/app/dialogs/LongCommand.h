#pragma once

#include <QString>

#include <functional>

class WaveViewLoadListener;

enum class LongCommandResult { Done, Cancelled, Failed };

/// Runs a command that may take long, on the GUI thread, while a dialog shows its progress and lets the user cancel it:
/// opening, saving, exporting, generating. The work reports to the listener and answers whether it succeeded; an
/// exception goes to the log and counts as a failure. The subject, such as the name of a file, stands in the dialog at
/// first.
///
/// Edits of a document's sound use the same dialog: the engine opens it, through MainAppWindow::editFile.
LongCommandResult runLongCommand(const QString &title, const QString &subject,
                                 const std::function<bool(WaveViewLoadListener &)> &work);
