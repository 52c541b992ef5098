#include "dialogs/Messages.h"

#include "interfaces/FileSessionManager.h"

#include <QApplication>

namespace
{
QWidget *windowInFront()
{
    for (QWidget *window : {QApplication::activeModalWidget(), QApplication::activeWindow()}) {
        if (window && window->isVisible())
            return window;
    }
    return FileSessionManager::mainWindowWidget();
}
} // namespace

PlainMessageBox::PlainMessageBox(Icon icon, const QString &title, const QString &text, StandardButtons buttons,
                                 QWidget *parent)
    : QMessageBox(icon, title, text, buttons, parent ? parent : windowInFront())
{
    setTextFormat(Qt::PlainText);
}

QMessageBox::StandardButton showMessage(QMessageBox::Icon icon, const QString &title, const QString &text,
                                        QMessageBox::StandardButtons buttons, QMessageBox::StandardButton defaultButton)
{
    PlainMessageBox box(icon, title, text, buttons);
    box.setDefaultButton(defaultButton);
    return static_cast<QMessageBox::StandardButton>(box.exec());
}
