/*
 * Keeps one JACK client open as a probe: opening it shows that a server runs, and its shutdown
 * callback records the loss. The flag is not reset, so isJackServerRunning() stays false after a
 * loss.
 */
#include "audio/JackServer.h"

#include "soundfile/CaptureDeviceWatcher.h"

#include <QCoreApplication>

#include <jack/jack.h>

#include <atomic>

namespace
{
std::atomic<bool> serverLost{false};
jack_client_t *watcher = nullptr;
} // namespace

bool isJackServerRunning()
{
    if (!watcher) {
        // Most machines have no server; the library would tell so on standard error every time.
        jack_set_error_function([](const char *) {});
        jack_set_info_function([](const char *) {});
        watcher = jack_client_open("Tessaline Video watch", JackNoStartServer, nullptr);
        // The pointer stays null, so the next call tries again.
        if (!watcher)
            return false;
        const auto onShutdown = [](void *) {
            serverLost = true;
            // JACK calls this on its own thread, so the notification is queued to the
            // application's thread.
            if (QCoreApplication *application = QCoreApplication::instance())
                QMetaObject::invokeMethod(application, &CaptureDeviceWatcher::notifyClient, Qt::QueuedConnection);
        };
        jack_on_shutdown(watcher, onShutdown, nullptr);
        jack_activate(watcher);
    }
    return !serverLost;
}

bool isJackServerLost() noexcept
{
    return serverLost;
}
