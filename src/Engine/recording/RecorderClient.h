#pragma once

struct AudioStreamFormat;

/// Receives recorded input.
class RecorderClient
{
public:
    /// One block in the format of the stream. Audio thread: no allocation, file, log, signal or exception.
    virtual void onRecordedData(const void *bytes, unsigned byteCount) = 0;
    /// The format that the input is opened with. GUI thread.
    virtual AudioStreamFormat *getRecordingFormat() = 0;

protected:
    ~RecorderClient() = default;
};
