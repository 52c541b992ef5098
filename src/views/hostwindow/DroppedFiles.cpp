#include "hostwindow/DroppedFiles.h"

#include "interfaces/FileSessionManager.h"

#include <QApplication>
#include <QDropEvent>
#include <QMimeData>
#include <QUrl>

#include <algorithm>
#include <functional>

namespace DroppedFiles
{

void accept(QDropEvent &drag)
{
    const QList<QUrl> urls = drag.mimeData()->urls();
    // The toolkit asks also while a dialog has to be answered first.
    if (std::none_of(urls.begin(), urls.end(), std::mem_fn(&QUrl::isLocalFile)) || QApplication::activeModalWidget())
        return;
    // A program that hears "moved" deletes its files.
    drag.setDropAction(Qt::CopyAction);
    drag.accept();
}

void open(QDropEvent &drop, QObject *context)
{
    accept(drop);
    QStringList paths;
    for (const QUrl &url : drop.mimeData()->urls()) {
        if (url.isLocalFile())
            paths.append(url.toLocalFile());
    }
    paths.sort();
    // Later, since opening shows dialogs, and the program that the files come from waits for an answer.
    QMetaObject::invokeMethod(
        context,
        [paths] {
            if (FileSessionManager::MainAppWindow *mainWindow = FileSessionManager::mainAppWindow())
                mainWindow->openDocuments(paths);
        },
        Qt::QueuedConnection);
}

} // namespace DroppedFiles
