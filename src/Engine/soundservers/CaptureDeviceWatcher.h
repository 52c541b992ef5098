#pragma once

#include "soundservers/PulseServer.h"

#include <QFileSystemWatcher>
#include <QObject>
#include <QStringList>

#include <memory>

namespace SystemMonitor
{
/// Who wants to know about capture devices that come and go.
class Client
{
public:
    virtual void onDevicesChanged() = 0;

protected:
    ~Client() = default;
};

/// The one client of the process; null when it goes away. Not owned.
void setClient(Client *client);
} // namespace SystemMonitor

/// Tells the client when a sound or video capture device or a MIDI device is plugged in or removed, or the devices of
/// the sound server change. GUI thread.
class CaptureDeviceWatcher : public QObject
{
    Q_OBJECT
public:
    explicit CaptureDeviceWatcher(const QString &deviceFolder = QStringLiteral("/dev"));

    void logDevices() const;
    static void notifyClient();

private:
    QStringList findDevices() const;
    void checkDevices();
    void watchFolders();

    QString m_folder;
    QFileSystemWatcher m_watcher;
    QStringList m_devices;
    PulseServerWatch m_soundServer{&CaptureDeviceWatcher::notifyClient};
};

/// Puts a new watcher into its owner's slot.
void startCaptureDeviceWatcher(std::unique_ptr<CaptureDeviceWatcher> &holder);
void releaseCaptureDeviceWatcher(std::unique_ptr<CaptureDeviceWatcher> &holder);
