/*
 * Shows a short message and reports with ended when it is over. Both ways out, the timer and a
 * click on the tray message, lead to end, which hides the tray icon again.
 */
#include "toolbars/ProfileNotice.h"

#include <QApplication>
#include <QMainWindow>
#include <QStatusBar>

namespace
{
constexpr int kNoticeMs = 2000;
} // namespace

ProfileNotice::ProfileNotice(QMainWindow &window)
    : m_window(window)
    , m_trayIcon(QApplication::windowIcon())
{
    m_timer.setInterval(kNoticeMs);
    m_timer.setSingleShot(true);
    connect(&m_timer, &QTimer::timeout, this, &ProfileNotice::end);
    connect(&m_trayIcon, &QSystemTrayIcon::messageClicked, this, &ProfileNotice::end);
}

void ProfileNotice::show(const QString &profile)
{
    const QString text = tr("The profile '%1' was applied.").arg(profile);
    if (QSystemTrayIcon::isSystemTrayAvailable()) {
        // Qt shows a message only for a visible tray icon.
        m_trayIcon.show();
        m_trayIcon.showMessage(tr("%1 applied.").arg(profile), text, QSystemTrayIcon::Information, kNoticeMs);
    } else if (auto *statusBar = m_window.findChild<QStatusBar *>(QString(), Qt::FindDirectChildrenOnly)) {
        statusBar->showMessage(text, kNoticeMs);
    }
    // Runs even when no message could be shown, so ended still follows. A second profile within
    // the time starts it anew.
    m_timer.start();
}

void ProfileNotice::end()
{
    // After a click the timer would otherwise emit ended a second time.
    m_timer.stop();
    m_trayIcon.hide();
    emit ended();
}
