/*
 * Logs the text at once and leaves showing it to a timer that fires in the event loop.
 */
#include "system/UserNotice.h"

#include "foundation/Logger.h"

#include <QCoreApplication>
#include <QTimer>

void notifyUser(const QString &text)
{
    logError(text);
    QTimer::singleShot(0, QCoreApplication::instance(), [text] {
        if (Logger::AppBase *app = Logger::appBase())
            app->showApplicationMessage(text.toStdString(), 0);
    });
}
