#pragma once

#include <functional>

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

/// Opens, starts, stops or closes a stream. `paTimedOut` when the JACK server is lost meanwhile: then the stream and
/// all that the call uses must stay, as the library still knows them.
int callPortAudio(int hostApiType, const std::function<int()> &call);
/// Whether the stop of a recording does not wait for the block that is under way.
bool losesLastBlock(int hostApiType);
