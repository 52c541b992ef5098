#include "document/UnsavedRecordings.h"

#include <QFileInfo>
#include <QSettings>

#include <algorithm>

namespace
{
constexpr char kKey[] = "mainwindow/unsavedRecordings";

void store(const QStringList &paths)
{
    QSettings settings;
    if (settings.value(kKey).toStringList() == paths)
        return;
    settings.setValue(kKey, paths);
    settings.sync();
}
} // namespace

namespace UnsavedRecordings
{

QStringList list()
{
    QSettings settings;
    settings.sync(); // other copies of the program write, too
    QStringList paths = settings.value(kKey).toStringList();
    paths.erase(
        std::remove_if(paths.begin(), paths.end(), [](const QString &path) { return !QFileInfo::exists(path); }),
        paths.end());
    return paths;
}

void remember(const QString &path)
{
    QStringList paths = list();
    if (!path.isEmpty() && !paths.contains(path))
        paths.append(path);
    store(paths);
}

void forget(const QString &path)
{
    QStringList paths = list();
    paths.removeAll(path);
    store(paths);
}

} // namespace UnsavedRecordings
