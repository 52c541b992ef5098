#pragma once

#include "audio/PlayerBase.h"

#include <memory>

class QSocketNotifier;

/// Plays through a PortAudio output stream.
///
/// The callbacks never touch the stream pointer: the end of a stream is an atomic flag and an event that wakes
/// the GUI thread, which closes the stream and tells the source.
class PortAudioPlayer : public PlayerBase
{
public:
    PortAudioPlayer(DeviceOptionsManagerBase &deviceOptions, QMutex *lock, int playerNumber, int outputChoice);
    ~PortAudioPlayer() override;

    void start() override;
    void stop(bool abort) override;
    bool isPlaying(bool lock) override;

private:
    struct Stream;

    bool openStream();
    void closeStream(bool abort);
    /// Closes a stream that has ended by itself and tells the source once.
    void finishEndedStream();

    std::unique_ptr<Stream> m_stream;
    /// The GUI thread's end of the wake-up; made with the first stream.
    std::unique_ptr<QSocketNotifier> m_endNotifier;
    int m_endEvent = -1;
};
