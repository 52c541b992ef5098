#pragma once

#include <QString>

#include <functional>

class QWidget;

/// Runs what writes a file. When it throws, the user is told why, and the answer is false.
bool saveOrReport(const QString &path, QWidget *parent, const std::function<void()> &save);
/// The same for what reads settings from a file. It may also answer false when there are none.
bool loadOrReport(const QString &path, QWidget *parent, const std::function<bool()> &load);
