#include "dialogs/Messages.h"

#include "foundation/Logger.h"
#include "interfaces/FileSessionManager.h"

#include <QApplication>
#include <QGridLayout>

namespace
{
bool s_silent = false;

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
    // Leaves room for the whole title beside the buttons of the title bar.
    if (auto *grid = qobject_cast<QGridLayout *>(layout())) {
        const int width = fontMetrics().horizontalAdvance(title) * 2;
        grid->addItem(new QSpacerItem(width, 0), grid->rowCount(), 0, 1, grid->columnCount());
    }
}

void silenceMessages()
{
    s_silent = true;
}

QMessageBox::StandardButton showMessage(QMessageBox::Icon icon, const QString &title, const QString &text,
                                        QMessageBox::StandardButtons buttons, QMessageBox::StandardButton defaultButton)
{
    if (s_silent) {
        logError(title + ": " + text);
        return defaultButton;
    }
    PlainMessageBox box(icon, title, text, buttons);
    box.setDefaultButton(defaultButton);
    return static_cast<QMessageBox::StandardButton>(box.exec());
}
