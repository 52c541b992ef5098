#pragma once

#include <QStringList>

/// Runs a program with the rights of an administrator, for whose password the system asks, and waits for it while
/// windows go on being painted. True when it ended well; otherwise problem says why.
bool runAsAdministrator(const QString &program, const QStringList &arguments, QString &problem);
