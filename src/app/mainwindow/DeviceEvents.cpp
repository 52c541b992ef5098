#include "mainwindow/DeviceEvents.h"

#include "core/AppEngine.h"
#include "foundation/Logger.h"
#include "mainwindow/MainWindow.h"

namespace
{
/// A device that is plugged in reports itself several times.
constexpr int kDeviceChangeDelayMs = 1500;
} // namespace

DeviceEvents::DeviceEvents(MainWindow &window)
    : m_window(window)
{
    m_deviceChangeTimer.setInterval(kDeviceChangeDelayMs);
    m_deviceChangeTimer.setSingleShot(true);
    connect(&m_deviceChangeTimer, &QTimer::timeout, this, [this] {
        logMessage(" processing device change");
        m_window.engine().processDeviceChange();
    });
    SystemMonitor::setClient(this);
    startCaptureDeviceWatcher(m_captureDeviceWatcher);
}

DeviceEvents::~DeviceEvents()
{
    SystemMonitor::setClient(nullptr);
    DeviceAccessChecker::setListener(nullptr);
}

void DeviceEvents::onDevicesChanged()
{
    logMessage(" starting device change timer");
    m_deviceChangeTimer.start();
}

void DeviceEvents::onMicrophoneAccess(bool granted)
{
    if (granted)
        QMetaObject::invokeMethod(
            this, [this] { m_window.record(); }, Qt::QueuedConnection);
}
