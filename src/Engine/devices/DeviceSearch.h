#pragma once

#include "devices/DeviceOptionsManager.h"

#include <QObject>

#include <functional>
#include <thread>

/// Lists the devices in a thread of its own while the program starts, since sound servers may take seconds to answer.
/// Until the search is over nobody else may use a sound or MIDI library. GUI thread only.
class DeviceSearch
{
public:
    /// `onFinished` is called from the event loop unless the search was destroyed.
    DeviceSearch(const DeviceOptionsManager &options, bool log, std::function<void()> onFinished);
    /// Waits for the end.
    ~DeviceSearch();
    DeviceSearch(const DeviceSearch &) = delete;
    DeviceSearch &operator=(const DeviceSearch &) = delete;

    /// Waits for the end, moves the lists into the options and finds the chosen devices in them.
    void takeInto(DeviceOptionsManager &options);

private:
    DeviceOptionsManager m_found; ///< the thread's own while it runs
    QObject m_receiver;
    std::thread m_thread;
};
