#pragma once

#include "soundservers/CaptureDeviceWatcher.h"
#include "system/Platform.h"

#include <QTimer>

#include <memory>

class MainWindow;

/// Brings news of the system's sound devices to the engine, and starts the take that waited for the microphone.
/// onMicrophoneAccess may come from any thread.
class DeviceEvents final : public QObject, public SystemMonitor::Client, public DeviceAccessChecker::Listener
{
public:
    explicit DeviceEvents(MainWindow &window);
    ~DeviceEvents() override;

    void onDevicesChanged() override;
    void onMicrophoneAccess(bool granted) override;

private:
    MainWindow &m_window;
    std::unique_ptr<CaptureDeviceWatcher> m_captureDeviceWatcher;
    QTimer m_deviceChangeTimer;
};
