#pragma once

/// Arms the collector and, when a server for them is configured, offers the report of an earlier crash to be sent,
/// once. onlyPending: for the program that the collector started, which ends afterwards.
void enableCrashReporter(bool onlyPending);
