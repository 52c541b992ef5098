#pragma once

/// A format that an input device is asked about; the values are those of AudioStreamFormat.
struct ProbeFormat {
    int sampleRate = 0;
    int channelFormat = 0;
    int bitDepthType = 0;
};

/// Knows which formats the chosen input takes: the recorder.
class InputFormatProbe
{
public:
    virtual bool isFormatSupported(const ProbeFormat &format) = 0;

protected:
    ~InputFormatProbe() = default;
};
