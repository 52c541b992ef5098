#include "soundservers/JackServer.h"

#include "soundservers/CaptureDeviceWatcher.h"

#include <QCoreApplication>

#include <dlfcn.h>
#include <jack/jack.h>

#include <atomic>

namespace
{
std::atomic<bool> serverLost{false};
jack_client_t *watcher = nullptr;
} // namespace

// PortAudio asserts that these two succeed, but a busy server may refuse them: the whole program would end, and with it
// a document that was never saved. Being defined here, they stand before those of JACK's library.

extern "C" int jack_deactivate(jack_client_t *client)
{
    static const auto original = reinterpret_cast<int (*)(jack_client_t *)>(dlsym(RTLD_NEXT, "jack_deactivate"));
    original(client);
    return 0;
}

extern "C" int jack_client_close(jack_client_t *client)
{
    static const auto original = reinterpret_cast<int (*)(jack_client_t *)>(dlsym(RTLD_NEXT, "jack_client_close"));
    original(client);
    return 0;
}

bool isJackServerRunning()
{
    if (!watcher) {
        // Most machines have no server; the library would tell so on standard error every time.
        jack_set_error_function([](const char *) {});
        jack_set_info_function([](const char *) {});
        watcher = jack_client_open("Tessaline Video watch", JackNoStartServer, nullptr);
        if (!watcher)
            return false;
        const auto onShutdown = [](void *) {
            serverLost = true;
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
