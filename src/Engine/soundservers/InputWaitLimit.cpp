#include "soundservers/InputWaitLimit.h"

#include <alsa/asoundlib.h>
#include <dlfcn.h>
#include <poll.h>

#include <atomic>
#include <cerrno>
#include <chrono>
#include <thread>

namespace
{
using Clock = std::chrono::steady_clock;

constexpr int kCheckIntervalMs = 100;
constexpr unsigned kMostDescriptors = 16;
/// Sound comes in longer blocks, unless the latency is very short.
constexpr std::chrono::microseconds kShortestLook(500);
/// Sound comes more often.
constexpr std::chrono::milliseconds kSilence(100);
/// A part of the shortest buffer.
constexpr std::chrono::milliseconds kPause(1);

std::atomic<Clock::time_point> end{Clock::time_point::max()};

/// When this thread has last read some.
thread_local Clock::time_point lastSound;

/// The function of ALSA's library, before which the one of the same name stands here.
template <typename Function>
Function *original(Function *, const char *name)
{
    return reinterpret_cast<Function *>(dlsym(RTLD_NEXT, name));
}

void waitForSound(snd_pcm_t *input)
{
    pollfd descriptors[kMostDescriptors];
    const int count = snd_pcm_poll_descriptors(input, descriptors, kMostDescriptors);
    unsigned short events = 0;
    if (count > 0 && ::poll(descriptors, static_cast<nfds_t>(count), kCheckIntervalMs) > 0)
        snd_pcm_poll_descriptors_revents(input, descriptors, static_cast<unsigned>(count), &events);
}
} // namespace

/// For RtAudio, which would wait inside the library.
extern "C" snd_pcm_sframes_t snd_pcm_readi(snd_pcm_t *input, void *buffer, snd_pcm_uframes_t frames)
{
    static const auto read = original(&snd_pcm_readi, "snd_pcm_readi");
    snd_pcm_nonblock(input, 1);
    auto *target = static_cast<char *>(buffer);
    snd_pcm_uframes_t missing = frames;
    while (missing > 0) {
        const snd_pcm_sframes_t count = read(input, target, missing);
        if (count >= 0) {
            lastSound = Clock::now();
            target += snd_pcm_frames_to_bytes(input, count);
            missing -= static_cast<snd_pcm_uframes_t>(count);
        } else if (count != -EAGAIN) {
            return count;
        } else if (InputWaitLimit::isOver()) {
            return -EIO;
        } else {
            waitForSound(input);
        }
    }
    return static_cast<snd_pcm_sframes_t>(frames);
}

/// PortAudio reads from most devices in this way.
extern "C" int snd_pcm_mmap_begin(snd_pcm_t *stream, const snd_pcm_channel_area_t **areas, snd_pcm_uframes_t *offset,
                                  snd_pcm_uframes_t *frames)
{
    static const auto begin = original(&snd_pcm_mmap_begin, "snd_pcm_mmap_begin");
    lastSound = Clock::now();
    return begin(stream, areas, offset, frames);
}

/// Whoever waits for an input asks before each look at it. PortAudio takes this error for a gap, and then sees that it
/// is to stop.
extern "C" int snd_pcm_poll_descriptors(snd_pcm_t *stream, pollfd *descriptors, unsigned count)
{
    static const auto get = original(&snd_pcm_poll_descriptors, "snd_pcm_poll_descriptors");
    thread_local Clock::time_point lastLook;
    if (snd_pcm_stream(stream) == SND_PCM_STREAM_CAPTURE) {
        if (InputWaitLimit::isOver())
            return -EPIPE;
        // An input of PulseAudio that has given nothing yet always shows something to look at.
        const Clock::time_point now = Clock::now();
        if (now - lastLook < kShortestLook && now - lastSound > kSilence)
            std::this_thread::sleep_for(kPause);
    }
    const int found = get(stream, descriptors, count);
    // Afterwards, since devices that convert sound ask those behind them in the same way.
    lastLook = Clock::now();
    return found;
}

InputWaitLimit::InputWaitLimit(int milliseconds)
{
    end = Clock::now() + std::chrono::milliseconds(milliseconds);
}

InputWaitLimit::~InputWaitLimit()
{
    end = Clock::time_point::max();
}

bool InputWaitLimit::isOver() noexcept
{
    return Clock::now() >= end.load();
}
