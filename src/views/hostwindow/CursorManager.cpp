/*
 * Turns cursor numbers into the one override cursor of the application. Both setCursor and the
 * wait cursor pass through show, which keeps no more than one cursor of its own on Qt's stack. A
 * shared count of open wait cursors makes setCursor do nothing until the outermost one has ended.
 */
#include "hostwindow/CursorManager.h"

#include "foundation/Logger.h"

#include <QCursor>
#include <QGuiApplication>
#include <QPixmap>

#include <optional>

namespace
{
int waitCursors = 0;

std::optional<QCursor> cursorOfType(int type)
{
    switch (type) {
    case 1:
        return Qt::SizeVerCursor;
    case 2:
        return Qt::SizeHorCursor;
    case 3:
    case 11:
        return Qt::SizeAllCursor;
    case 4:
        return Qt::SplitVCursor;
    case 5:
        return Qt::SplitHCursor;
    case 6:
    case 7:
        return Qt::OpenHandCursor;
    case 8:
    case 9:
    case 13:
        return Qt::ClosedHandCursor;
    case 10:
        return Qt::PointingHandCursor;
    case 12: {
        // Made at the first use, since a pixmap needs the running GUI application. The hot spot is
        // the top left corner.
        static const QCursor transcribe(QPixmap(":/images/transcribecursor32.png"), 0, 0);
        return transcribe;
    }
    case 14:
        return Qt::ForbiddenCursor;
    case 15:
        return Qt::WaitCursor;
    default:
        return std::nullopt;
    }
}

void show(const std::optional<QCursor> &cursor)
{
    const QCursor *shown = QGuiApplication::overrideCursor();
    if (!cursor) {
        if (shown)
            QGuiApplication::restoreOverrideCursor();
    } else if (!shown) {
        QGuiApplication::setOverrideCursor(*cursor);
    } else if (shown->shape() != cursor->shape() || cursor->shape() == Qt::BitmapCursor) {
        // Changing replaces the top of the stack instead of adding to it, so a single restore is
        // enough. Bitmap cursors all have the same shape value and are therefore set each time.
        QGuiApplication::changeOverrideCursor(*cursor);
    }
}
} // namespace

void CursorManager::setCursor(int type)
{
    if (waitCursors > 0)
        return;
    const std::optional<QCursor> cursor = cursorOfType(type);
    if (!cursor && type != Normal)
        logDebug("CursorManager::setCursor(): Unknown Cursor type passed in");
    show(cursor);
}

void CursorManager::beginWaitCursor()
{
    if (waitCursors++ > 0)
        return;
    logDebug("activating wait cursor");
    show(cursorOfType(Wait));
    // The cursor appears at once; what the user does meanwhile waits.
    if (QCoreApplication::instance())
        QCoreApplication::processEvents(QEventLoop::ExcludeUserInputEvents);
}

void CursorManager::endWaitCursor()
{
    // Of two nested calls the first end lowers the count from 2 to 1 and the cursor stays.
    if (waitCursors > 1) {
        --waitCursors;
        return;
    }
    logDebug("removing wait cursor");
    waitCursors = 0;
    show(std::nullopt);
}
