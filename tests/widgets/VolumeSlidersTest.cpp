/*
 * Drives the level meter and the volume sliders with an engine and, in the tests that need
 * devices, with the system's own audio source, which is changed from outside through pactl. Each
 * test sets up its engine, and mostly a window, before the slider, because the slider is given
 * nothing but a parent and finds the rest by itself. What arrives through the event loop is
 * awaited with the QTRY macros, while direct calls are checked at once.
 */
#include "core/TestEngine.h"
#include "devices/PortMixerInputVolumeControl.h"
#include "options/SorvaneGraphOptions.h"
#include "support/NullSink.h"
#include "toolbars/LevelMeterSlider.h"
#include "toolbars/OutputVolumeSlider.h"

#include <QContextMenuEvent>
#include <QMenu>
#include <QtTest>

namespace
{
/// The level meter's delay is over at once.
struct TestWindow : FileSessionManager::MainAppWindow {
    // The window is registered for the whole program, so only one can exist at a time, and the
    // destructor clears the pointer before the object leaves the stack.
    TestWindow() { FileSessionManager::setMainAppWindow(this); }
    ~TestWindow() override { FileSessionManager::setMainAppWindow(nullptr); }
    void inputVolumeHasChanged() override {}
    void outputVolumeHasChanged() override {}
    void startUpdateTimer() override { timer.start(0); }
    void stopUpdateTimer() override { timer.stop(); }
    void requestActionUpdate(bool) override {}
    QMenu *tabContextMenu() override { return nullptr; }
    QWidget *asWidget() override { return nullptr; }

    QTimer timer;
};

// Leaves the device options as they are, for tests that set levels or volumes by hand.
void withoutDevices(DeviceOptionsManager &) {}

struct CountingMeter : LevelMeterSlider {
    using LevelMeterSlider::LevelMeterSlider;
    // Counts before passing the level on, so calls that lead to no repaint are counted too.
    void inputLevelChanged(float mean, float peak) override
    {
        ++levels;
        LevelMeterSlider::inputLevelChanged(mean, peak);
    }
    void paintEvent(QPaintEvent *event) override
    {
        ++paints;
        LevelMeterSlider::paintEvent(event);
    }
    int levels = 0;
    int paints = 0;
};
} // namespace

class VolumeSlidersTest : public QObject
{
    Q_OBJECT

private slots:
    void cleanup();
    void meterThatAppearsLateShowsTheInput();
    void meterContinuesAfterAnInterruption();
    void meterPaintsOnlyWhatChanges();
    void inputVolumeFollowsTheMixer();
    void outputVolumeFollowsPlayback();
    void menuChoosesTheDevice();
};

/// Later tests compare what they record with what they play.
void VolumeSlidersTest::cleanup()
{
    // Qt Test runs this slot after each test function, even a failed one. Volume and mute are
    // separate settings, so both are put back.
    outputOf("pactl", {"set-source-volume", "@DEFAULT_SOURCE@", "100%"});
    outputOf("pactl", {"set-source-mute", "@DEFAULT_SOURCE@", "0"});
}

void VolumeSlidersTest::meterThatAppearsLateShowsTheInput()
{
    TestEngine engine;
    TestWindow window;
    // A repeating timer of zero would fire on each pass of the event loop and start the meter
    // again and again.
    window.timer.setSingleShot(true);
    connect(&window.timer, &QTimer::timeout, this, [&] { engine.engine.startLevelMeter(); });
    engine.engine.startInputMonitoring();
    // A pending single shot turns inactive when it fires, so the meter below is created with no
    // start still waiting.
    QTRY_VERIFY(!window.timer.isActive());
    CountingMeter meter(nullptr);
    QTRY_VERIFY(meter.levels > 3);
}

void VolumeSlidersTest::meterContinuesAfterAnInterruption()
{
    TestEngine engine;
    TestWindow window;
    window.timer.setSingleShot(true);
    connect(&window.timer, &QTimer::timeout, this, [&] { engine.engine.startLevelMeter(); });
    CountingMeter meter(nullptr);
    engine.engine.startInputMonitoring();
    QTRY_VERIFY(meter.levels > 3);
    // As a new frequency filter does.
    AppEngineState *state = engine.engine.getCurrentState();
    engine.engine.stop(false, false);
    engine.engine.restoreState(state);
    // Levels from before the interruption would otherwise satisfy the check below.
    meter.levels = 0;
    QTRY_VERIFY(meter.levels > 3);
}

void VolumeSlidersTest::meterPaintsOnlyWhatChanges()
{
    TestEngine engine(withoutDevices);
    CountingMeter meter(nullptr);
    meter.resize(160, 24);
    meter.show();
    QVERIFY(QTest::qWaitForWindowExposed(&meter));
    QTRY_VERIFY(meter.paints > 0);
    meter.inputLevelChanged(0.5f, 0.5f);
    QTRY_VERIFY(meter.paints > 1);
    // Handles repaints that are still waiting, so they are not blamed on the loop below.
    QCoreApplication::processEvents();

    const int paints = meter.paints;
    for (int i = 0; i < 100; ++i) {
        meter.inputLevelChanged(0.5f, 0.5f);
        QCoreApplication::processEvents();
    }
    QCOMPARE(meter.paints, paints);

    // What arrives within a pause is shown after it, and a meter without input falls back to nothing.
    meter.inputLevelChanged(0.1f, 0.1f);
    meter.inputLevelChanged(1.0f, 1.0f);
    // At x 150 of 160 only a level above roughly 90 percent colours the pixel. Blue below 50 means
    // the bar reaches it, above 200 that it has fallen back.
    const auto right = [&] { return meter.grab().toImage().pixelColor(150, 12); };
    QTRY_VERIFY(right().blue() < 50);
    QTRY_VERIFY(right().blue() > 200);
}

void VolumeSlidersTest::inputVolumeFollowsTheMixer()
{
    TestWindow window;
    TestEngine engine;
    LevelMeterSlider slider(nullptr);
    slider.resize(160, 24);
    const auto *mixer = engine.engine.getInputVolumeControl();
    QVERIFY(mixer && mixer->isOpen());
    slider.setValue(40);
    // One step of tolerance allows for rounding between percent and the mixer's own scale.
    QTRY_VERIFY(std::abs(mixer->getVolume() - 40) <= 1);
    outputOf("pactl", {"set-source-volume", "@DEFAULT_SOURCE@", "70%"});
    QTRY_VERIFY(std::abs(slider.value() - 70) <= 1);

    // It records silence while the system has muted it, and only the user's move unmutes it.
    const auto setMuted = [](const char *muted) { outputOf("pactl", {"set-source-mute", "@DEFAULT_SOURCE@", muted}); };
    setMuted("1");
    QTRY_COMPARE(slider.value(), 0);
    // Setting zero while muted must neither unmute nor replace the stored volume: after the system
    // unmutes, the slider returns to 70, not to 0.
    engine.engine.getInputVolumeControl()->setVolume(0);
    QVERIFY(mixer->isMuted());
    setMuted("0");
    QTRY_VERIFY(std::abs(slider.value() - 70) <= 1);
    setMuted("1");
    QTRY_COMPARE(slider.value(), 0);
    // x 130 of 160 is about 81 percent of the width. The exact value depends on the slider's
    // geometry, so only more than 70 is asked for.
    QTest::mouseClick(&slider, Qt::LeftButton, {}, QPoint(130, 12));
    QTRY_VERIFY(outputOf("pactl", {"get-source-mute", "@DEFAULT_SOURCE@"}).contains("no"));
    QVERIFY(mixer->getVolume() > 70);

    engine.engine.getInputVolumeControl()->closeMixer();
    // Has to follow closeMixer, as this call makes the slider look at the mixer again.
    slider.deviceChanged();
    QVERIFY(!slider.isEnabled());
    QCOMPARE(slider.value(), 0);
    QVERIFY(slider.toolTip().contains("system"));
}

void VolumeSlidersTest::outputVolumeFollowsPlayback()
{
    TestWindow window;
    TestEngine engine(withoutDevices);
    OutputVolumeSlider slider(nullptr);
    // The slider has 500 steps for full volume: 250 / 500 gives 0.5, and 0.3 from the engine comes
    // back as 150.
    slider.setValue(250);
    QCOMPARE(engine.engine.getDeviceOptionsManager().playbackVolume, 0.5f);
    QVERIFY(slider.toolTip().endsWith("50%"));
    engine.engine.setPlaybackVolume(0.3f);
    QCOMPARE(slider.value(), 150);
}

void VolumeSlidersTest::menuChoosesTheDevice()
{
    TestWindow window;
    TestEngine engine;
    LevelMeterSlider slider(nullptr);
    // Also without a mixer.
    slider.setEnabled(false);
    const DeviceOptionsManager &devices = engine.engine.getDeviceOptionsManager();
    QVERIFY(devices.inputDevices.size() > 1);
    const auto choose = [&](int entry) {
        // Queued before the event is sent, because sendEvent returns only when the menu has
        // closed. The zero timer fires while the menu is open and picks the entry.
        QTimer::singleShot(0, this, [entry] {
            auto *menu = qobject_cast<QMenu *>(QApplication::activePopupWidget());
            QVERIFY(menu);
            menu->setActiveAction(menu->actions().at(entry));
            QTest::keyClick(menu, Qt::Key_Return);
        });
        QContextMenuEvent event(QContextMenuEvent::Mouse, QPoint());
        QCoreApplication::sendEvent(&slider, &event);
    };
    // An index that is not the current one, valid because there are at least two devices. Choosing
    // it a second time must not change it.
    const int other = devices.inputDeviceIndex == 0 ? 1 : 0;
    choose(other);
    QCOMPARE(devices.inputDeviceIndex, other);
    choose(other);
    QCOMPARE(devices.inputDeviceIndex, other);
    // Devices fill the first entries in index order. With three devices these are 0 to 2, and
    // entry 4 switches the level meter off.
    choose(int(devices.inputDevices.size()) + 1);
    QVERIFY(!engine.engine.getOptions().enableLevelMeter);
}

QTEST_MAIN(VolumeSlidersTest)
#include "VolumeSlidersTest.moc"
