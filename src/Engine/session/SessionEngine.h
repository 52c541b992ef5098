#pragma once

#include "ranges/FrameRange.h"

class AppEngine;
class AppEngineListener;
class AppEngineState;
class DeviceOptionsManager;
class FileConverterCache;
class FileSession;
class LinLogConverter;
class PeakFileCache;
class SliderData;
class ToneDispatcher;

namespace Options
{
class SorvaneGraphOptions;
class ToneGeneratorOptions;
} // namespace Options

/// What the file sessions need of the engine, which implements it. The operations are described there.
/// GUI thread only.
class SessionEngine
{
public:
    /// The engine itself, for those who get it from a session.
    virtual AppEngine *facade() = 0;

    virtual Options::SorvaneGraphOptions &getOptions() const = 0;
    virtual DeviceOptionsManager &getDeviceOptionsManager() const = 0;
    virtual Options::ToneGeneratorOptions &getToneGeneratorOptions() const = 0;
    virtual SliderData &getGlobalSliderData() const = 0;
    virtual LinLogConverter &getFrequencyScale() const = 0;
    virtual FileConverterCache &getFileConverterCache() const = 0;
    virtual PeakFileCache &getPeakFileCache() const = 0;
    virtual ToneDispatcher &getToneDispatcher() const = 0;

    virtual FileSession *getActiveFileSession() const = 0;
    virtual bool hasActiveFileSession() const = 0;
    virtual void setSelection(const FrameRange &range, int scrollMode, int scrollOffset, bool notify) = 0;
    virtual void resetSelection(bool notify) = 0;
    virtual void setCursorPosition(int frame, bool resetSelection, bool follow) = 0;
    virtual bool canMoveCursor() const = 0;
    virtual void onCursorPlaced() = 0;
    /// What the rulers have to do with the resonances of the sound generator.
    enum class Resonances { Apart, FollowRulers, MoveRulers };
    /// The sender (may be null) is not told.
    virtual void notifyRulersChanged(AppEngineListener *sender, Resonances resonances) = 0;
    virtual void updateViews() = 0;

    virtual AppEngineState *getCurrentState() const = 0;
    virtual void restoreState(AppEngineState *state) = 0;
    virtual void startPlayback(int mode) = 0;
    virtual void refreshPlayback() = 0;
    virtual void stop(bool restartMonitoring, bool fadeOut) = 0;
    virtual void stopDocument(FileSession *session) = 0;
    virtual void stopForChangeOf(const FileSession *session) = 0;
    virtual bool isRecordingBeside(const FileSession *session) const = 0;

protected:
    ~SessionEngine() = default;
};
