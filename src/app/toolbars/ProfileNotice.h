#pragma once

#include <QSystemTrayIcon>
#include <QTimer>

class QMainWindow;

/// Tells for a moment that a profile was applied: beside the clock, or in the status bar on desktops that show no
/// messages there.
class ProfileNotice : public QObject
{
    Q_OBJECT

public:
    explicit ProfileNotice(QMainWindow &window);

    void show(const QString &profile);

signals:
    void ended();

private:
    void end();

    QMainWindow &m_window;
    QSystemTrayIcon m_trayIcon;
    QTimer m_timer;
};
