/*
 * Keeps the list of recent files in QSettings, which is read anew for each change and each
 * refresh, and passes it to the numbered actions.
 */
#include "mainwindow/RecentFiles.h"

#include <QFileInfo>
#include <QSettings>

namespace
{
constexpr char kRecentFiles[] = "recentFileList";
}

void RecentFiles::addTo(QMenu *menu, const std::function<void(const QString &)> &open)
{
    m_actions.addTo(menu, [open](const QVariant &path) { open(path.toString()); });
    refresh();
}

void RecentFiles::add(const QString &path)
{
    QSettings settings;
    QStringList files = settings.value(kRecentFiles).toStringList();
    // Removing the path first moves a known file to the front instead of listing it twice; an
    // eleventh file pushes out the oldest.
    files.removeAll(path);
    files.prepend(path);
    settings.setValue(kRecentFiles, QStringList(files.mid(0, NumberedActions::kLength)));
    refresh();
}

void RecentFiles::refresh()
{
    std::vector<NumberedActions::Entry> entries;
    for (const QString &path : QSettings().value(kRecentFiles).toStringList())
        entries.push_back({QFileInfo(path).fileName(), path, path});
    m_actions.setEntries(entries);
}
