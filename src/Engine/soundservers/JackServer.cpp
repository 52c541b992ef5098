#include "soundservers/JackServer.h"

#include "soundservers/CaptureDeviceWatcher.h"

#include <QCoreApplication>

#include <dlfcn.h>
#include <jack/jack.h>

#include <atomic>
#include <chrono>
#include <csignal>
#include <cstdarg>
#include <cstdio>
#include <cstdlib>
#include <future>
#include <map>
#include <string>
#include <thread>
#include <utility>

namespace
{
constexpr std::chrono::seconds kAnswerLimit(10);

std::atomic<bool> serverLost{false};
/// It had not ended, and may do so later.
std::atomic<bool> serverGivenUp{false};
jack_client_t *watcher = nullptr;

/// Its devices leave the lists.
void loseServer()
{
    serverLost = true;
    if (QCoreApplication *application = QCoreApplication::instance())
        QMetaObject::invokeMethod(application, &CaptureDeviceWatcher::notifyClient, Qt::QueuedConnection);
}

/// The library waits for the server's answers without any limit. So a thread of its own asks, which may hang for ever:
/// `request` holds copies of all that it needs. A server that does not answer counts as lost.
template <typename Result, typename Request>
Result ask(Request request, Result ifLost)
{
    if (serverLost)
        return ifLost;
    std::packaged_task<Result()> task([request = std::move(request)] {
        // The library writes to the server's socket, which may be closed by now.
        sigset_t blocked;
        sigemptyset(&blocked);
        sigaddset(&blocked, SIGPIPE);
        pthread_sigmask(SIG_BLOCK, &blocked, nullptr);
        return request();
    });
    std::future<Result> answer = task.get_future();
    std::thread(std::move(task)).detach();
    if (answer.wait_for(kAnswerLimit) == std::future_status::ready)
        return answer.get();
    serverGivenUp = true;
    // When it goes on, the library ends its threads wherever they are. What they had locked stays so, and the handlers
    // at the program's end would wait for it.
    ::on_exit(
        [](int status, void *) {
            std::fflush(nullptr);
            std::_Exit(status);
        },
        nullptr);
    loseServer();
    return ifLost;
}

template <typename Function>
Function *original(Function *, const char *name)
{
    return reinterpret_cast<Function *>(dlsym(RTLD_NEXT, name));
}

template <typename Callback>
using Call = std::pair<Callback, void *>;

/// What a client wants to be called with. A client at the same address as an earlier one replaces it.
template <typename Callback>
Call<Callback> *keepCall(jack_client_t *client, Callback callback, void *argument)
{
    // Never destroyed: the server's calls may outlast it.
    static auto *const calls = new std::map<jack_client_t *, Call<Callback>>;
    Call<Callback> &call = (*calls)[client] = {callback, argument};
    return &call;
}
} // namespace

// Being defined here, these stand before those of JACK's library, also for PortAudio, RtAudio and RtMidi.

extern "C" jack_client_t *jack_client_open(const char *name, jack_options_t options, jack_status_t *status, ...)
{
    static const auto open = original(&jack_client_open, "jack_client_open");
    std::string server;
    if (options & JackServerName) {
        va_list arguments;
        va_start(arguments, status);
        if (const char *given = va_arg(arguments, const char *))
            server = given;
        va_end(arguments);
    }
    using Opened = std::pair<jack_client_t *, jack_status_t>;
    const auto request = [name = std::string(name), options, server] {
        Opened opened{};
        opened.first = open(name.c_str(), options, &opened.second, server.empty() ? nullptr : server.c_str());
        return opened;
    };
    const Opened opened = ask(request, Opened(nullptr, static_cast<jack_status_t>(JackFailure | JackServerFailed)));
    if (status)
        *status = opened.second;
    return opened.first;
}

extern "C" int jack_activate(jack_client_t *client)
{
    static const auto activate = original(&jack_activate, "jack_activate");
    return ask([client] { return activate(client); }, -1);
}

extern "C" jack_port_t *jack_port_register(jack_client_t *client, const char *name, const char *type,
                                           unsigned long flags, unsigned long bufferSize)
{
    static const auto add = original(&jack_port_register, "jack_port_register");
    const auto request = [client, name = std::string(name), type = std::string(type), flags, bufferSize] {
        return add(client, name.c_str(), type.c_str(), flags, bufferSize);
    };
    return ask(request, static_cast<jack_port_t *>(nullptr));
}

extern "C" int jack_port_unregister(jack_client_t *client, jack_port_t *port)
{
    static const auto remove = original(&jack_port_unregister, "jack_port_unregister");
    return ask([client, port] { return remove(client, port); }, -1);
}

extern "C" int jack_connect(jack_client_t *client, const char *source, const char *destination)
{
    static const auto connect = original(&jack_connect, "jack_connect");
    const auto request = [client, source = std::string(source), destination = std::string(destination)] {
        return connect(client, source.c_str(), destination.c_str());
    };
    return ask(request, -1);
}

// PortAudio asserts that these two succeed, but a busy server may refuse them: the whole program would end, and with it
// a document that was never saved.

extern "C" int jack_deactivate(jack_client_t *client)
{
    static const auto deactivate = original(&jack_deactivate, "jack_deactivate");
    ask([client] { return deactivate(client); }, 0);
    return 0;
}

extern "C" int jack_client_close(jack_client_t *client)
{
    static const auto close = original(&jack_client_close, "jack_client_close");
    ask([client] { return close(client); }, 0);
    return 0;
}

// A server that answers again after it was given up would go on to call for streams that are long gone.

extern "C" int jack_set_process_callback(jack_client_t *client, JackProcessCallback process, void *argument)
{
    static const auto set = original(&jack_set_process_callback, "jack_set_process_callback");
    const auto callUnlessLost = [](jack_nframes_t frames, void *data) {
        const auto &[made, madeWith] = *static_cast<Call<JackProcessCallback> *>(data);
        return serverLost ? -1 : made(frames, madeWith); // an error ends the client
    };
    return set(client, callUnlessLost, keepCall(client, process, argument));
}

extern "C" int jack_set_xrun_callback(jack_client_t *client, JackXRunCallback report, void *argument)
{
    static const auto set = original(&jack_set_xrun_callback, "jack_set_xrun_callback");
    const auto callUnlessLost = [](void *data) {
        const auto &[made, madeWith] = *static_cast<Call<JackXRunCallback> *>(data);
        return serverLost ? 0 : made(madeWith);
    };
    return set(client, callUnlessLost, keepCall(client, report, argument));
}

extern "C" void jack_on_shutdown(jack_client_t *client, JackShutdownCallback report, void *argument)
{
    static const auto set = original(&jack_on_shutdown, "jack_on_shutdown");
    const auto callUnlessGivenUp = [](void *data) {
        const auto &[made, madeWith] = *static_cast<Call<JackShutdownCallback> *>(data);
        if (!serverGivenUp)
            made(madeWith);
    };
    set(client, callUnlessGivenUp, keepCall(client, report, argument));
}

bool isJackServerRunning()
{
    if (!watcher && !serverLost) {
        // Most machines have no server; the library would tell so on standard error every time.
        jack_set_error_function([](const char *) {});
        jack_set_info_function([](const char *) {});
        watcher = jack_client_open("Tessaline Video watch", JackNoStartServer, nullptr);
        if (!watcher)
            return false;
        jack_on_shutdown(
            watcher, [](void *) { loseServer(); }, nullptr);
        jack_activate(watcher);
    }
    return !serverLost;
}

bool canCloseJackClients()
{
    if (watcher) {
        // Any request would do that changes nothing.
        const auto request = [client = watcher] {
            jack_free(jack_get_uuid_for_client_name(client, "Tessaline Video watch"));
            return 0;
        };
        ask(request, 0);
    }
    return !serverLost;
}

int callJackServer(const std::function<int()> &call, int ifLost)
{
    return ask(call, ifLost);
}

bool isJackServerLost() noexcept
{
    return serverLost;
}
