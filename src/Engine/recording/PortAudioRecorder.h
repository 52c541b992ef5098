#pragma once

#include "recording/AudioRecorderBase.h"

#include <memory>

/// Records through a PortAudio input stream.
class PortAudioRecorder : public AudioRecorderBase
{
public:
    explicit PortAudioRecorder(DeviceOptionsManager &deviceOptions);
    ~PortAudioRecorder() override;

    bool isFormatSupported(const ProbeFormat &format) override;
    /// PortAudio's error code; 0 when the input takes the format.
    int probeFormat(int sampleRate, int channelFormat, int bitDepthType);
    bool startRecording() override;
    void stop(bool restart) override;

private:
    struct Stream;

    bool openStream();
    void closeStream();

    std::unique_ptr<Stream> m_stream;
};
