#pragma once

#include <QObject>
#include <QTimer>

class Tickable;

/// Drives the engine's ticks until the object it ticks wants no more. GUI thread only.
class Timer : public QObject
{
    Q_OBJECT

public:
    /// The interval (ms) only decides how exact the timer is.
    explicit Timer(int interval);

    /// A running timer keeps its interval; with 0 the last one is used.
    void start(int interval);
    void stop() { m_timer.stop(); }
    void setInterval(int interval) { m_timer.setInterval(interval); }
    int interval() const { return m_timer.interval(); }
    bool isActive() const { return m_timer.isActive(); }

    /// Not owned; null ends the ticks.
    Tickable *tickable = nullptr;

public slots:
    void slotTimeout();

private:
    QTimer m_timer;
};
