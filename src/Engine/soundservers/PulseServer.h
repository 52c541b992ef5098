#pragma once

#include <QObject>
#include <QTimer>

#include <functional>
#include <string>

struct pa_context;
struct pa_threaded_mainloop;
struct pa_time_event;

/// GUI thread. RtAudio goes on listing the devices of a PulseAudio server that has ended: ask this before.
bool isPulseServerRunning();

/// A recording device of the server, read from the name that RtAudio has for it. The library takes devices of one
/// description, such as two equal microphones, for one, so this program tells it names that differ.
struct PulseSource {
    explicit PulseSource(const std::string &rtAudioName);

    std::string name;
    QString description;
    std::string uid; ///< as DeviceInfo::deviceUid
};

/// Whether the device records what a playback device plays.
bool isPulseMonitor(const std::string &uid);
/// Whether there was none when RtAudio listed the devices last, although the user chose one or it can be expected. The
/// server's default device is then a monitor.
bool isMicrophoneMissing(const std::string &chosenUid);

/// Tells when the PulseAudio server gets or loses a device, ends or comes back. The device folder of the system says
/// nothing of that, as with headsets that are connected by radio. GUI thread.
///
/// The libraries wait for a server that hangs without any limit, and with them the whole program. So all connections to
/// it are cut as if it had ended, until it answers again.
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
    void checkAnswers();
    void cutConnections() const;

    std::function<void()> m_onChange;
    pa_threaded_mainloop *m_loop;
    pa_context *m_context = nullptr;
    pa_time_event *m_nextCheck = nullptr;
    bool m_hasAnswered = false;
    int m_silentChecks = 0;
    QTimer m_retryTimer;
    bool m_running = false;
    bool m_firstLook = true;
};
