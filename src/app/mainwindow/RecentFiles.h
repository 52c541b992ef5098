#pragma once

#include "mainwindow/NumberedActions.h"

/// The files opened or saved last, newest first, kept in the settings and shown in the File menu.
class RecentFiles
{
public:
    void addTo(QMenu *menu, const std::function<void(const QString &path)> &open);
    void add(const QString &path);

private:
    void refresh();

    NumberedActions m_actions;
};
