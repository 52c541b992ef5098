#include "application/TerminationSignals.h"

#include "foundation/Logger.h"

#include <QSocketNotifier>

#include <cerrno>
#include <csignal>
#include <exception>
#include <utility>

#include <fcntl.h>
#include <unistd.h>

namespace
{

constexpr int kSignals[] = {SIGTERM, SIGHUP, SIGINT};

int pipeEnds[2] = {-1, -1}; ///< read, write

/// Only what a signal handler may do.
void wakeEventLoop(int signal)
{
    const int error = errno;
    const auto number = static_cast<unsigned char>(signal);
    [[maybe_unused]] const ssize_t written = ::write(pipeEnds[1], &number, 1);
    errno = error;
}

} // namespace

TerminationSignals::TerminationSignals(std::function<void()> beforeEnd, QObject *parent)
    : QObject(parent)
    , m_beforeEnd(std::move(beforeEnd))
{
    if (::pipe2(pipeEnds, O_CLOEXEC | O_NONBLOCK) != 0)
        return;
    auto *notifier = new QSocketNotifier(pipeEnds[0], QSocketNotifier::Read, this);
    connect(notifier, &QSocketNotifier::activated, this, &TerminationSignals::end);
    for (const int signal : kSignals) {
        // Whoever started the program may want it to ignore one, as nohup does.
        if (std::signal(signal, wakeEventLoop) == SIG_IGN)
            std::signal(signal, SIG_IGN);
    }
}

void TerminationSignals::end()
{
    unsigned char signal = SIGTERM;
    if (::read(pipeEnds[0], &signal, 1) != 1)
        return;
    // A second signal ends the program at once.
    for (const int each : kSignals)
        std::signal(each, SIG_DFL);
    try {
        m_beforeEnd();
    } catch (const std::exception &error) {
        logErrorf("Not everything was stored at the end: %s", error.what());
    }
    std::raise(signal);
}
