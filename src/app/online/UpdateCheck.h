#pragma once

class QWidget;

/// Asks the update server for the latest release and offers it to the user.
namespace UpdateCheck
{
/// Whether the release is offered. A search by itself offers each build once, and again after a month; one that the
/// user asked for offers every newer build.
bool isOffered(int latestBuild, bool askedFor, int lastSeenBuild, int daysSinceLastCheck);

bool isConfigured();
/// The user's command: says also when there is nothing new.
void run(QWidget &mainWindow);
/// At the start, when the options allow it: says nothing unless there is a new release.
void runAtStart(QWidget &mainWindow);
} // namespace UpdateCheck
