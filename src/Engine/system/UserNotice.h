#pragma once

#include <QString>

/// Logs a failure and shows it to the user as soon as the event loop runs: no dialog opens in the middle of a change.
/// GUI thread only.
void notifyUser(const QString &text);
