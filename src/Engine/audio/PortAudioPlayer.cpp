#include "audio/PortAudioPlayer.h"

#include "audio/PlayerListener.h"
#include "audio/PlayerSource.h"
#include "devices/AudioStreamFormat.h"
#include "devices/DeviceInfo.h"
#include "devices/DeviceOptionsManagerBase.h"
#include "foundation/Logger.h"
#include "foundation/Rounding.h"
#include "soundservers/JackServer.h"
#include "soundservers/PortAudioInstance.h"
#include "texts/StringTable.h"

#include <QMutex>
#include <QSocketNotifier>

#include <portaudio.h>

#include <sys/eventfd.h>
#include <unistd.h>

#include <algorithm>

namespace
{
/// What a sound server may hold beyond the latency that PortAudio knows.
constexpr double kServerLatencySeconds = 0.05;
/// So many blocks fill the device's buffer. It may run empty meanwhile, while the sound is still fading in.
constexpr int kFillingBlocks = 2;
} // namespace

/// What the callbacks of one stream see. Lives until the stream is closed.
struct PortAudioPlayer::Stream {
    PaStream *handle = nullptr;
    int hostApiType = 0;
    PortAudioPlayer *player = nullptr;
    int channels = 0;
    int fillingBlocks = kFillingBlocks;
    /// Frames of silence after the sound's end. The library throws away what the device has not played when a
    /// stream completes, which would cut the last tenth of a second.
    int tailFrames = 0;
    std::atomic<bool> inTail{false};
    /// The callback has asked for the end, or the player has.
    std::atomic<bool> endWanted{false};
    std::atomic<bool> ended{false};

    static int play(const void *input, void *output, unsigned long frames, const PaStreamCallbackTimeInfo *time,
                    PaStreamCallbackFlags flags, void *stream);
    static void finished(void *stream);
};

int PortAudioPlayer::Stream::play(const void *, void *output, unsigned long frames, const PaStreamCallbackTimeInfo *,
                                  PaStreamCallbackFlags flags, void *userData)
{
    auto *stream = static_cast<Stream *>(userData);
    PortAudioPlayer &player = *stream->player;
    auto *buffer = static_cast<float *>(output);
    const int frameCount = static_cast<int>(frames);
    const int sampleCount = frameCount * stream->channels;
    if (stream->fillingBlocks > 0)
        --stream->fillingBlocks;
    else if (flags & paOutputUnderflow)
        player.m_health.countLateBlock();

    if (stream->inTail) {
        std::fill_n(buffer, sampleCount, 0.0f);
        stream->tailFrames -= frameCount;
    } else {
        const QMutexLocker locker(player.m_lock);
        PlayerSource *source = player.m_source;
        if (source)
            stream->inTail = !source->render(buffer, sampleCount, frameCount);
        else
            std::fill_n(buffer, sampleCount, 0.0f);
        if (player.m_listener)
            player.m_listener->onBufferPlayed(&player, buffer, sampleCount, frameCount);
    }
    player.m_health.blockDone();
    if (!stream->inTail || stream->tailFrames > 0)
        return paContinue;
    player.m_moreData = false;
    stream->endWanted = true;
    return paComplete;
}

void PortAudioPlayer::Stream::finished(void *userData)
{
    auto *stream = static_cast<Stream *>(userData);
    if (!stream->endWanted) {
        stream->player->m_health.markFailed();
        stream->player->m_moreData = false;
    }
    stream->ended = true;
    const std::uint64_t one = 1;
    // Wakes the GUI thread. It can only fail when the counter is full, and then a wake-up is on its way.
    const ssize_t written = ::write(stream->player->m_endEvent, &one, sizeof one);
    (void)written;
}

PortAudioPlayer::PortAudioPlayer(DeviceOptionsManagerBase &deviceOptions, QMutex *lock, int playerNumber,
                                 int outputChoice)
    : PlayerBase(deviceOptions, lock, playerNumber, outputChoice)
    , m_endEvent(::eventfd(0, EFD_NONBLOCK | EFD_CLOEXEC))
{
}

PortAudioPlayer::~PortAudioPlayer()
{
    // The source may be half destroyed already: it hears nothing more.
    setEndReason(kStoppedByEngine);
    stop(true);
    m_endNotifier.reset();
    ::close(m_endEvent);
}

void PortAudioPlayer::start()
{
    finishEndedStream();
    {
        // A callback that still renders the end of an earlier source says so before it returns the lock.
        const QMutexLocker locker(m_lock);
        if (isPlaying(false) && !m_stream->inTail)
            return;
    }
    closeStream(true);
    m_moreData = true;
    setEndReason(kEndedByItself);
    if (!openStream())
        m_moreData = false;
}

bool PortAudioPlayer::openStream()
{
    if (m_deviceOptions.getOutputDeviceCount() == 0) {
        logErrorMessage(StringTable::NoPlaybackDevice);
        return false;
    }
    int hostApiType = 0;
    const int device = m_deviceOptions.getOutputPortAudioIndex(&hostApiType, m_outputChoice);
    if (device < 0) {
        logError("PaError: No default output device.");
        return false;
    }
    PlayerSource *source = m_source;
    const WaveFormat *format = source ? source->getFormat() : nullptr;
    if (!format || format->channels < 1)
        return false;

    auto stream = std::make_unique<Stream>();
    stream->hostApiType = hostApiType;
    stream->player = this;
    stream->channels = format->channels;
    PaStreamParameters output{};
    output.device = device;
    output.channelCount = format->channels;
    // Sources always render floats, whatever the format says of the file behind them.
    output.sampleFormat = paFloat32;
    output.suggestedLatency = source->getLatencyMs() / 1000.0;
    const auto open = [output, opened = stream.get(), sampleRate = static_cast<double>(format->sampleRate),
                       bufferSize = static_cast<unsigned long>(source->getFramesPerBuffer())] {
        return Pa_OpenStream(&opened->handle, nullptr, &output, sampleRate, bufferSize, paClipOff, &Stream::play,
                             opened);
    };
    PaError error = callPortAudio(hostApiType, open);
    if (error != paNoError) {
        if (error == paTimedOut)
            (void)stream.release();
        const DeviceInfo *info = m_deviceOptions.getOutputDevice();
        logErrorf("Pa_OpenStream returned '%s' while starting playback on '%s' with %i Hz, sampleformat %lu, "
                  "%i channels, latency %.3f",
                  Pa_GetErrorText(error), info ? info->name.toUtf8().constData() : "",
                  static_cast<int>(format->sampleRate), output.sampleFormat, output.channelCount,
                  output.suggestedLatency);
        return false;
    }
    const PaStreamInfo *info = Pa_GetStreamInfo(stream->handle);
    const double latencySeconds = info ? info->outputLatency : output.suggestedLatency;
    stream->tailFrames =
        roundHalfUp((latencySeconds + kServerLatencySeconds) * static_cast<double>(format->sampleRate));
    Pa_SetStreamFinishedCallback(stream->handle, &Stream::finished);
    if (!m_endNotifier) {
        m_endNotifier = std::make_unique<QSocketNotifier>(m_endEvent, QSocketNotifier::Read);
        QObject::connect(m_endNotifier.get(), &QSocketNotifier::activated, m_endNotifier.get(),
                         [this] { finishEndedStream(); });
    }
    m_stream = std::move(stream);
    m_health.streamStarted(hostApiType == paALSA ? StreamHealth::kPulseSilentLimitMs : StreamHealth::kSilentLimitMs);
    error = callPortAudio(hostApiType, [handle = m_stream->handle] { return Pa_StartStream(handle); });
    if (error != paNoError) {
        logErrorf("Pa_StartStream returned %s", Pa_GetErrorText(error));
        closeStream(true);
        return false;
    }
    return true;
}

void PortAudioPlayer::stop(bool abort)
{
    if (!m_stream)
        return;
    closeStream(abort || m_health.isDeviceLost());
    PlayerSource *source = m_source;
    if (source && endReason() != kStoppedByEngine)
        source->onStreamFinished(endReason());
}

void PortAudioPlayer::closeStream(bool abort)
{
    if (!m_stream)
        return;
    // Taken out first: what is called below may start the player again.
    std::unique_ptr<Stream> stream = std::move(m_stream);
    stream->endWanted = true;
    m_health.streamStopped();
    if (stream->hostApiType == paJACK && !canCloseJackClients()) {
        (void)stream.release(); // the library still knows it
        return;
    }
    const auto stop = [abort, handle = stream->handle] {
        return abort ? Pa_AbortStream(handle) : Pa_StopStream(handle);
    };
    PaError error = callPortAudio(stream->hostApiType, stop);
    if (error != paNoError && error != paStreamIsStopped)
        logErrorf(abort ? "Pa_AbortStream (play) returned %s" : "Pa_StopStream (play) returned %s",
                  Pa_GetErrorText(error));
    error = callPortAudio(stream->hostApiType, [handle = stream->handle] { return Pa_CloseStream(handle); });
    if (error != paNoError)
        logErrorf("Pa_CloseStream (play) returned %s", Pa_GetErrorText(error));
    if (error == paTimedOut)
        (void)stream.release();
}

void PortAudioPlayer::finishEndedStream()
{
    std::uint64_t count = 0;
    const ssize_t consumed = ::read(m_endEvent, &count, sizeof count);
    (void)consumed;
    if (m_stream && m_stream->ended)
        stop(false);
}

bool PortAudioPlayer::isPlaying(bool lock)
{
    const QMutexLocker locker(lock ? m_lock : nullptr);
    return m_stream && !m_stream->ended && !m_health.isDeviceLost() && Pa_IsStreamActive(m_stream->handle) == 1;
}
