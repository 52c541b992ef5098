#include "widgets/ClearFocusController.h"

#include <QApplication>
#include <QMouseEvent>

ClearFocusController::ClearFocusController(QWidget *watched)
    : QObject(watched)
    , m_watched(watched)
{
    qApp->installEventFilter(this);
}

bool ClearFocusController::eventFilter(QObject *, QEvent *event)
{
    // Sees the events of every object: the type comes first.
    if (event->type() == QEvent::MouseButtonPress && m_watched->hasFocus() && m_watched->isVisible() &&
        !QApplication::activeModalWidget() && !QApplication::activePopupWidget()) {
        const QPoint position = static_cast<QMouseEvent *>(event)->globalPos();
        if (!m_watched->rect().contains(m_watched->mapFromGlobal(position)))
            m_watched->clearFocus();
    }
    return false;
}
