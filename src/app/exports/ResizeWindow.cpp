#include "exports/ResizeWindow.h"

#include "document/OvertoneGraphView.h"
#include "hostwindow/MultiOpenGLMdiParentWindow.h"

#include <QEventLoop>
#include <QScreen>
#include <QTimer>
#include <QWidget>

namespace
{
/// The window has been resized: until the views are laid out, which the next picture of them does.
void waitForLayout()
{
    constexpr int kLongestMs = 1000;
    QEventLoop wait;
    QTimer::singleShot(kLongestMs, &wait, &QEventLoop::quit);
    bool isLaidOut = false;
    if (const auto *host = OvertoneGraphView::host()) {
        QObject::connect(host, &MultiOpenGLMdiParentWindow::resized, &wait, [&isLaidOut] { isLaidOut = true; });
        QObject::connect(host, &QOpenGLWindow::frameSwapped, &wait, [&] {
            if (isLaidOut)
                wait.quit();
        });
    }
    wait.exec(QEventLoop::ExcludeUserInputEvents);
}
} // namespace

void leaveMaximized(QWidget &mainWindow)
{
    if (!mainWindow.isMaximized())
        return;
    mainWindow.setWindowState(mainWindow.windowState() & ~Qt::WindowMaximized);
    waitForLayout();
}

void resizeForPicture(QWidget &mainWindow, const std::function<QSize()> &measure, const QSize &wanted)
{
    // A view takes a share of what the window grows, which shows only afterwards. What is larger than the screen could
    // not be taken.
    constexpr int kRounds = 12;
    const QRect screen = mainWindow.screen()->virtualGeometry();
    const QSize largest = screen.size() - (mainWindow.frameGeometry().size() - mainWindow.size());
    QSizeF windowPerArea(1, 1);
    QSize window = mainWindow.size();
    QSize area = measure();
    for (int round = 0; round < kRounds && area != wanted; ++round) {
        const QSize missing = wanted - area;
        const QSize growth(qRound(missing.width() * windowPerArea.width()),
                           qRound(missing.height() * windowPerArea.height()));
        const QSize next = (window + growth).boundedTo(largest);
        if (next == window)
            break;
        mainWindow.resize(next);
        waitForLayout();
        const QSize grown = mainWindow.size() - window;
        const QSize gained = measure() - area;
        if (gained.width() != 0)
            windowPerArea.setWidth(std::max(1.0, double(grown.width()) / gained.width()));
        if (gained.height() != 0)
            windowPerArea.setHeight(std::max(1.0, double(grown.height()) / gained.height()));
        window += grown;
        area += gained;
    }
    if (!screen.contains(mainWindow.frameGeometry()))
        mainWindow.move(screen.topLeft());
}
