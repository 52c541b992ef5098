#pragma once

#include <QObject>
#include <QTimer>

#include <functional>

struct pa_context;
struct pa_threaded_mainloop;

/// GUI thread. RtAudio goes on listing the devices of a PulseAudio server that has ended: ask this before.
bool isPulseServerRunning();

/// Tells when the PulseAudio server gets or loses a device, ends or comes back. The device folder of the system says
/// nothing of that, as with headsets that are connected by radio. GUI thread.
class PulseServerWatch : public QObject
{
public:
    explicit PulseServerWatch(std::function<void()> onChange);
    ~PulseServerWatch() override;

private:
    void connectToServer();
    void dropConnection();
    void onConnection(bool running);
    /// On the server's thread.
    void onContextState();

    std::function<void()> m_onChange;
    pa_threaded_mainloop *m_loop;
    pa_context *m_context = nullptr;
    QTimer m_retryTimer;
    bool m_running = false;
    bool m_firstLook = true;
};
