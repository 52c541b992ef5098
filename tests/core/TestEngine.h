/*
 * Sets up an engine for tests and collects what it would tell the user. TestMessages and
 * TestStatusbar register themselves as global receivers when constructed and unregister when
 * destroyed, so only one of each can be in use at a time. TestEngine holds a TestMessages, while a
 * test that wants notices creates its own TestStatusbar. open() writes samples to disk and loads
 * them into a session, and samples() reads the active session back.
 */
#pragma once

#include "core/AppEngine.h"
#include "core/AppEngineImplementation.h"
#include "filemanager/RecordingDestination.h"
#include "foundation/Logger.h"
#include "interfaces/StatusbarHost.h"
#include "session/FileSession.h"
#include "timeruler/TimeRulerModel.h"

#include <QCoreApplication>
#include <QTemporaryDir>

#include <sndfile.h>

#include <functional>
#include <string>
#include <vector>

/// Keeps what the user is told.
struct TestMessages : Logger::AppBase {
    TestMessages() { Logger::setAppBase(this); }
    ~TestMessages() override
    {
        // Nothing of it is told to the next test.
        QCoreApplication::processEvents();
        Logger::setAppBase(nullptr);
    }
    std::string loadString(int) override { return {}; }
    void showApplicationMessage(const std::string &text, int) override { texts.push_back(text); }

    std::vector<std::string> texts;
};

/// Keeps the sentence that it shows.
struct TestStatusbar : StatusbarHost {
    TestStatusbar() { setInstance(this); }
    ~TestStatusbar() override { setInstance(nullptr); }
    void clearCursorInfo(bool) override {}
    void showCursorReadout(StatusbarSource *, int) override {}
    void showNotice(const QString &text) override { notice = text; }
    QString notice;
};

/// An engine without any window, whose files lie in a folder of their own.
struct TestEngine {
    explicit TestEngine(const std::function<void(DeviceOptionsManager &)> &chooseDevices = {})
        : engine(false)
    {
        engine.createImplementation(false);
        DeviceOptionsManager &devices = engine.getDeviceOptionsManager();
        devices.recordingTempFolder = (folder.path() + "/").toStdString();
        // Sine tones need no sound font.
        devices.midiOutInstrument = devices.tonePlayerInstrument = -1;
        // A given function replaces the enumeration, so it has to set up the devices itself. It
        // runs after the folder and instruments are set and may override them.
        if (chooseDevices)
            chooseDevices(devices);
        else
            devices.enumerateDevices(false);
        engine.getOptions().loopSelection = false;
        engine.getOptions().insertSilenceAfterTake = 0;
        engine.applyOptions();
        engine.initialize();
    }

    AppEngineImplementation &implementation() { return *engine.implementation(); }
    FileSession *session() { return engine.getActiveFileSession(); }
    RecordingDestination &sound() { return *session()->getFileManager(); }
    bool isWaiting() { return engine.getCurrentState()->isWaiting(); }

    /// One value for each frame and channel.
    std::vector<float> samples()
    {
        std::vector<float> result(static_cast<std::size_t>(sound().getNumFrames() * sound().getNumChannels()));
        sound().readFrames(result.data(), 0, sound().getNumFrames(), false, false);
        return result;
    }

    /// A 16-bit WAV file of interleaved samples, opened in a new session.
    bool open(const std::vector<float> &content, int channels, int sampleRate)
    {
        // Counting up gives sound1.wav, sound2.wav and so on, so a later call does not overwrite
        // the file of an earlier session.
        const QString path = folder.filePath(QStringLiteral("sound%1.wav").arg(++files));
        SF_INFO info{};
        info.samplerate = sampleRate;
        info.channels = channels;
        info.format = SF_FORMAT_WAV | SF_FORMAT_PCM_16;
        SNDFILE *file = sf_open(path.toUtf8().constData(), SFM_WRITE, &info);
        // The count is in samples, not frames, and must be a multiple of channels: 200 values with
        // 2 channels make 100 frames.
        sf_write_float(file, content.data(), static_cast<sf_count_t>(content.size()));
        // Closing completes the WAV header, so it must come before openFile.
        sf_close(file);
        engine.createFileSession(true, nullptr);
        return session()->openFile(path, nullptr);
    }

    // Members are destroyed from last to first: the engine ends while messages can still receive,
    // and before its folder is deleted.
    QTemporaryDir folder;
    TestMessages messages;
    AppEngine engine;
    int files = 0;
};
