#include "devices/DeviceSearch.h"

#include <utility>

DeviceSearch::DeviceSearch(const DeviceOptionsManager &options, bool log, std::function<void()> onFinished)
    : m_found(options)
    , m_thread([this, log, onFinished = std::move(onFinished)] {
        m_found.enumerateDevices(false);
        if (log)
            m_found.logDeviceList();
        QMetaObject::invokeMethod(&m_receiver, onFinished, Qt::QueuedConnection);
    })
{
}

DeviceSearch::~DeviceSearch()
{
    if (m_thread.joinable())
        m_thread.join();
}

void DeviceSearch::takeInto(DeviceOptionsManager &options)
{
    if (m_thread.joinable())
        m_thread.join();
    options.takeDevices(m_found);
}
