#pragma once

/// Brackets the use of PortAudio. Only GUI-thread code creates and destroys it, while no stream is open.
class PortAudioInstance
{
public:
    PortAudioInstance();
    ~PortAudioInstance();
    PortAudioInstance(const PortAudioInstance &) = delete;
    PortAudioInstance &operator=(const PortAudioInstance &) = delete;

    /// False when the library is a client of a lost JACK server, which it would wait for.
    bool canEnd() const;

private:
    bool m_initialized = false;
};
