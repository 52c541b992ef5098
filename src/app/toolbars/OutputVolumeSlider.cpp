/*
 * Connects a slider to the engine's playback volume. Moving the handle sends its fraction to the
 * engine at once; volume changes from elsewhere come in through outputVolumeHasChanged, which sets
 * the handle with signals blocked so that nothing is sent back. The context menu lists the output
 * devices and switches only when a different one was clicked.
 */
#include "toolbars/OutputVolumeSlider.h"

#include "core/AppEngine.h"
#include "toolbars/DeviceMenu.h"

#include <QContextMenuEvent>
#include <QSignalBlocker>

namespace
{
// One step is 0.2 %, so an arrow key moves the volume by 5 steps or 1 %, and a page by 50 steps or
// 10 %.
constexpr int kSteps = 500;
} // namespace

OutputVolumeSlider::OutputVolumeSlider(QWidget *parent)
    : QNSlider(parent)
{
    setRange(0, kSteps);
    setSingleStep(kSteps / 100);
    setPageStep(kSteps / 10);
    connect(this, &QNSlider::updateLabel, this, &OutputVolumeSlider::onUpdateSliderLabel);
    connect(this, &QSlider::valueChanged, this,
            [this] { AppEngine::instance()->setPlaybackVolume(sliderFraction(this)); });
    if (FileSessionManager::MainAppWindow *window = FileSessionManager::mainAppWindow())
        window->volumeListeners.add(this);
    // Takes the handle and the label from the engine, now that the range is set.
    outputVolumeHasChanged();
}

OutputVolumeSlider::~OutputVolumeSlider()
{
    if (FileSessionManager::MainAppWindow *window = FileSessionManager::mainAppWindow())
        window->volumeListeners.remove(this);
}

void OutputVolumeSlider::outputVolumeHasChanged()
{
    const QSignalBlocker blocker(this);
    setSliderFraction(this, AppEngine::instance()->getDeviceOptionsManager().playbackVolume);
    // The blocker also holds back updateLabel, so the label is renewed by hand.
    onUpdateSliderLabel();
}

void OutputVolumeSlider::onUpdateSliderLabel()
{
    const QString percent = QString::number(100.0 * value() / maximum(), 'f', 0);
    const QString text = tr("Master Volume for all audio playback: %1%").arg(percent);
    setToolTip(text);
    setLabelText(text);
}

void OutputVolumeSlider::contextMenuEvent(QContextMenuEvent *event)
{
    event->accept();
    AppEngine &engine = *AppEngine::instance();
    engine.waitForDevices();
    const DeviceOptionsManager &devices = engine.getDeviceOptionsManager();
    DeviceMenu menu(devices.outputDevices, devices.outputDeviceIndex, this);
    // The list is passed by reference and searched after the menu has closed, so the position is
    // valid for the devices present then.
    const int device = menu.newDevice(menu.exec(event->globalPos()), devices.outputDevices);
    if (device >= 0)
        chooseOutputDevice(device);
}
