#include "audio/JackServer.h"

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
        watcher = jack_client_open("Tessaline Video watch", JackNoStartServer, nullptr);
        if (!watcher)
            return false;
        const auto onShutdown = [](void *) { serverLost = true; };
        jack_on_shutdown(watcher, onShutdown, nullptr);
        jack_activate(watcher);
    }
    return !serverLost;
}

bool isJackServerLost() noexcept
{
    return serverLost;
}
