/*
 * Watches the device folders and tells the one registered client when the list of capture nodes
 * changes. A change in a folder leads to checkDevices(), which compares a fresh list with the kept
 * one and notifies only if they differ. The sound server's watch calls notifyClient() directly,
 * without that comparison.
 */
#include "soundservers/CaptureDeviceWatcher.h"

#include <QDebug>
#include <QDir>

namespace
{
SystemMonitor::Client *s_client = nullptr;
}

void SystemMonitor::setClient(Client *client)
{
    s_client = client;
}

// Devices present at the start are only logged, not reported. findDevices() needs m_folder, which
// is therefore declared before m_devices.
CaptureDeviceWatcher::CaptureDeviceWatcher(const QString &deviceFolder)
    : m_folder(deviceFolder)
    , m_devices(findDevices())
{
    connect(&m_watcher, &QFileSystemWatcher::directoryChanged, this, &CaptureDeviceWatcher::checkDevices);
    watchFolders();
    logDevices();
}

QStringList CaptureDeviceWatcher::findDevices() const
{
    // The kernel makes one node for each capture stream of a sound card, for each MIDI device and for each camera.
    QStringList devices = QDir(m_folder + "/snd").entryList({"pcmC*c", "midiC*"}, QDir::System | QDir::Files);
    return devices + QDir(m_folder).entryList({"video*"}, QDir::System | QDir::Files);
}

void CaptureDeviceWatcher::watchFolders()
{
    // The folder of the sound cards exists only while there is one.
    for (const QString &folder : {m_folder, m_folder + "/snd"}) {
        // Qt stops watching a folder that is deleted, so the one of the sound cards has to be
        // added again when it returns.
        if (QDir(folder).exists() && !m_watcher.directories().contains(folder)) {
            m_watcher.addPath(folder);
        }
    }
}

void CaptureDeviceWatcher::checkDevices()
{
    // Watching comes before listing: a node that appears in between is still noticed.
    watchFolders();
    const QStringList devices = findDevices();
    if (devices == m_devices) {
        return;
    }
    qDebug("%s", devices.size() > m_devices.size() ? "device connected" : "device removed");
    m_devices = devices;
    notifyClient();
}

void CaptureDeviceWatcher::logDevices() const
{
    for (const QString &device : m_devices) {
        qDebug().noquote() << "AvDevice:" << device;
    }
}

void CaptureDeviceWatcher::notifyClient()
{
    if (s_client) {
        s_client->onDevicesChanged();
    }
}

void startCaptureDeviceWatcher(std::unique_ptr<CaptureDeviceWatcher> &holder)
{
    // The new watcher is complete before one already in the slot is destroyed.
    holder = std::make_unique<CaptureDeviceWatcher>();
}

void releaseCaptureDeviceWatcher(std::unique_ptr<CaptureDeviceWatcher> &holder)
{
    holder.reset();
}
