#pragma once

#include "application/CSorvaneGraphApp.h"
#include "application/CommandLine.h"
#include "core/AppEngine.h"
#include "core/AppEngineState.h"
#include "devices/DeviceOptionsManager.h"
#include "document/OvertoneGraphView.h"
#include "filemanager/RecordingDestination.h"
#include "hostwindow/MultiOpenGLMdiParentWindow.h"
#include "hostwindow/OpenGLChildWindow.h"
#include "mainwindow/MainWindow.h"
#include "options/SorvaneGraphOptions.h"
#include "session/FileSession.h"

#include <QSettings>
#include <QTemporaryDir>
#include <QWheelEvent>
#include <QtTest>

#include <sndfile.h>

#include <cmath>

/// Settings and files of the program in a folder that goes with the test. Made before the application object.
struct PrivateHome {
    PrivateHome()
    {
        for (const char *variable : {"HOME", "XDG_CONFIG_HOME", "XDG_DATA_HOME", "XDG_CACHE_HOME"})
            qputenv(variable, folder.path().toUtf8());
    }
    QTemporaryDir folder;
};

/// While it exists, the desktop's opener can be started, but finds nothing to show a page or a folder with.
class BareDesktop
{
public:
    BareDesktop()
    {
        QFile opener(m_folder.filePath("xdg-open"));
        opener.open(QIODevice::WriteOnly);
        opener.write("#!/bin/sh\nexit 3\n");
        opener.setPermissions(QFile::ReadOwner | QFile::ExeOwner);
        qputenv("PATH", m_folder.path().toUtf8() + ':' + m_path);
    }
    ~BareDesktop() { qputenv("PATH", m_path); }
    BareDesktop(const BareDesktop &) = delete;
    BareDesktop &operator=(const BareDesktop &) = delete;

private:
    const QTemporaryDir m_folder;
    const QByteArray m_path = qgetenv("PATH");
};

/// The whole program with its window, driven by mouse and keyboard.
class TestProgram
{
public:
    TestProgram(int &argc, char **argv)
        : engine(false)
        , application(argc, argv)
    {
        // Neither questions nor downloads of a first run.
        QSettings().setValue("Settings/Install", 0);
        application.initInstance(CommandLine());
        engine.getOptions().loopSelection = false;
        // A busy machine makes no gaps then, about which a message box would tell.
        engine.getDeviceOptionsManager().outputLatency = 400;
    }
    ~TestProgram() { engine.shutdown(); }

    void show()
    {
        window = std::make_unique<MainWindow>();
        application.setMainWindow(window.get());
        window->init();
        window->setWindowState(Qt::WindowNoState);
        window->resize(1200, 800);
        // Pictures of the screen must not show other windows.
        window->setWindowFlag(Qt::WindowStaysOnTopHint);
        window->show();
        // The last step of the start connects the commands.
        QTRY_VERIFY_WITH_TIMEOUT(host() && engine.hasActiveFileSession(), 30000);
        QTRY_VERIFY_WITH_TIMEOUT(view() && view()->getMultiOpenGLWindow(), 30000);
    }
    /// Only an active window hears keys. Dialogs that close faster than a user can look leave the window manager
    /// without one.
    bool activate()
    {
        window->activateWindow();
        return QTest::qWaitForWindowActive(window.get());
    }
    void close()
    {
        application.setMainWindow(nullptr);
        window.reset();
    }

    MultiOpenGLMdiParentWindow *host()
    {
        return qobject_cast<MultiOpenGLMdiParentWindow *>(static_cast<QObject *>(window->glWindow()));
    }
    OvertoneGraphView *view() { return window->activeDocumentView(); }
    FileSession &session() { return *engine.getActiveFileSession(); }
    /// Null before the first layout.
    OpenGLChildWindow *child(int viewId)
    {
        MultiOpenGLWindow *page = view() ? view()->getMultiOpenGLWindow() : nullptr;
        return page ? page->findChildWindow(viewId) : nullptr;
    }
    QRect place(int viewId) { return child(viewId) ? child(viewId)->geometry() : QRect(); }
    int length() { return session().getFileManager()->getNumFrames(); }
    void trigger(int commandId) { window->action(commandId)->trigger(); }

    // The mouse. Points are those of a child view.
    void move(int viewId, const QPoint &point) { QTest::mouseMove(host(), place(viewId).topLeft() + point); }
    void click(int viewId, const QPoint &point, Qt::KeyboardModifiers keys = {},
               Qt::MouseButton button = Qt::LeftButton)
    {
        move(viewId, point);
        QTest::mouseClick(host(), button, keys, place(viewId).topLeft() + point);
    }
    void drag(int viewId, const QPoint &from, const QPoint &to, Qt::KeyboardModifiers keys = {})
    {
        const QPoint origin = place(viewId).topLeft();
        QTest::mouseMove(host(), origin + from);
        QTest::mousePress(host(), Qt::LeftButton, keys, origin + from);
        QTest::mouseMove(host(), origin + (from + to) / 2);
        QTest::mouseMove(host(), origin + to);
        QTest::mouseRelease(host(), Qt::LeftButton, keys, origin + to);
    }
    void wheel(int viewId, const QPoint &point, int notches, Qt::KeyboardModifiers keys = {})
    {
        const QPoint position = place(viewId).topLeft() + point;
        QWheelEvent event(position, host()->mapToGlobal(position), QPoint(), QPoint(0, 120 * notches), Qt::NoButton,
                          keys, Qt::NoScrollPhase, false);
        QCoreApplication::sendEvent(host(), &event);
    }

    AppEngine engine;
    CSorvaneGraphApp application;
    std::unique_ptr<MainWindow> window;
};

/// The main function of a test that drives the program through a pointer of its own file.
template <typename Test>
int runProgramTest(int argc, char **argv, TestProgram *&program)
{
    const PrivateHome home;
    TestProgram theProgram(argc, argv);
    program = &theProgram;
    Test test;
    return QTest::qExec(&test, argc, argv);
}

/// Sines of half amplitude, one after the other.
inline void writeSines(const QString &path, double secondsOfEach, const std::vector<double> &hertz,
                       int sampleRate = 44100)
{
    SF_INFO info{};
    info.samplerate = sampleRate;
    info.channels = 1;
    info.format = SF_FORMAT_WAV | SF_FORMAT_PCM_16;
    std::vector<float> samples;
    for (const double hz : hertz) {
        for (long i = 0; i < std::lrint(secondsOfEach * sampleRate); ++i)
            samples.push_back(static_cast<float>(0.5 * std::sin(2 * M_PI * hz * double(i) / sampleRate)));
    }
    SNDFILE *file = sf_open(path.toUtf8().constData(), SFM_WRITE, &info);
    sf_write_float(file, samples.data(), sf_count_t(samples.size()));
    sf_close(file);
}

inline void writeSine(const QString &path, double seconds, double hz, int sampleRate = 44100)
{
    writeSines(path, seconds, {hz}, sampleRate);
}
