#pragma once

/// Told when a recording begins and ends.
/// Registered with the engine from construction to destruction; not when there is no engine yet.
class RecordingStatusListener
{
public:
    RecordingStatusListener();
    virtual ~RecordingStatusListener();
    RecordingStatusListener(const RecordingStatusListener &) = delete;
    RecordingStatusListener &operator=(const RecordingStatusListener &) = delete;

    virtual void recordingStatusChanged(bool recording) = 0;
};
