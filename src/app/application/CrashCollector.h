#pragma once

#include <QString>

/// Writes a report when a fault ends the program, and keeps it until it was offered. Only the fault signals are taken;
/// recordings are left as they are, for the next start to find.
namespace CrashCollector
{
/// From now on a fault writes a report into the folder, which only the user can read. With relaunch it then starts the
/// program again with "--crash". The program ends by the signal in either case. Once in a process.
bool arm(const QString &folder, bool relaunch);
/// Saves the pending reports under dated names and answers the path of the newest; empty when there is none. They are
/// not pending afterwards.
QString takePending(const QString &folder);
} // namespace CrashCollector
