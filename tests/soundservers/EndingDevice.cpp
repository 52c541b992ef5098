// A playback device of ALSA, loaded by EndedServerTest, whose sound server ends while it plays. From then on it fails
// as PipeWire's does.

#include <sys/timerfd.h>
#include <unistd.h>

#include <alsa/asoundlib.h>
#include <alsa/pcm_external.h>

#include <cstdint>
#include <cstring>

namespace
{
// The end comes with tick 51, since hasEnded asks for more than 50: after about 255 ms at 5 ms a
// tick.
constexpr int kTicksUntilEnd = 50;
constexpr long kTickNs = 5'000'000;
// 240 frames every 5 ms make 48000 a second, the one rate the device offers.
constexpr unsigned kFramesPerTick = 240;

struct EndingDevice {
    snd_pcm_ioplug_t plug{};
    /// Whether it fails when it is waited for; otherwise it reports a gap and can't be started again.
    bool failsWaiting = false;
    int ticks = 0;
    // Frames played since the device was opened. It keeps growing, and findPosition folds it into
    // the buffer.
    snd_pcm_uframes_t position = 0;

    bool hasEnded() const { return ticks > kTicksUntilEnd; }
};

EndingDevice &deviceOf(snd_pcm_ioplug_t *plug)
{
    return *static_cast<EndingDevice *>(plug->private_data);
}

// After the end a restart fails as well, so a player that answers a gap by starting again gets
// nowhere.
int start(snd_pcm_ioplug_t *plug)
{
    return deviceOf(plug).hasEnded() ? -EPIPE : 0;
}

int stop(snd_pcm_ioplug_t *)
{
    return 0;
}

// ALSA expects a position within the buffer, hence the remainder: with a buffer of 1024 frames,
// 1200 played frames give 176. The error stands for a gap.
snd_pcm_sframes_t findPosition(snd_pcm_ioplug_t *plug)
{
    const EndingDevice &device = deviceOf(plug);
    return device.hasEnded() ? -EPIPE : static_cast<snd_pcm_sframes_t>(device.position % plug->buffer_size);
}

int checkPoll(snd_pcm_ioplug_t *plug, pollfd *, unsigned, unsigned short *events)
{
    EndingDevice &device = deviceOf(plug);
    std::uint64_t ticks = 0;
    // Reading empties the timer; otherwise it would stay readable and each wait would return at
    // once. It does not block, so a call between two ticks counts nothing.
    if (::read(plug->poll_fd, &ticks, sizeof ticks) == sizeof ticks) {
        ++device.ticks;
        device.position += kFramesPerTick;
    }
    *events = POLLOUT;
    return device.hasEnded() && device.failsWaiting ? -EPIPE : 0;
}

// The plug is a part of the device, so its descriptor is closed first and nothing may touch the
// plug after the delete.
int close(snd_pcm_ioplug_t *plug)
{
    ::close(plug->poll_fd);
    delete &deviceOf(plug);
    return 0;
}

const snd_pcm_ioplug_callback_t *callbacks()
{
    // Static, because the plug keeps a pointer to the table for as long as it is open.
    static const snd_pcm_ioplug_callback_t made = [] {
        snd_pcm_ioplug_callback_t all{};
        all.start = &start;
        all.stop = &stop;
        all.pointer = &findPosition;
        all.poll_revents = &checkPoll;
        all.close = &close;
        return all;
    }();
    return &made;
}
} // namespace

extern "C" SND_PCM_PLUGIN_DEFINE_FUNC(ending)
{
    (void)root;
    (void)conf;
    if (stream != SND_PCM_STREAM_PLAYBACK)
        return -EINVAL;
    // Belongs to the open device from here on and is freed by close.
    auto *device = new EndingDevice;
    // The name from the configuration chooses the way of failing.
    device->failsWaiting = std::strcmp(name, "ends waiting") == 0;
    snd_pcm_ioplug_t &plug = device->plug;
    plug.version = SND_PCM_IOPLUG_VERSION;
    plug.name = "Ending device";
    plug.callback = callbacks();
    plug.private_data = device;
    plug.mmap_rw = 1;
    plug.poll_fd = ::timerfd_create(CLOCK_MONOTONIC, TFD_NONBLOCK | TFD_CLOEXEC);
    // A timer becomes readable even though the device plays; checkPoll turns that into the POLLOUT
    // a player waits for.
    plug.poll_events = POLLIN;
    const itimerspec every{{0, kTickNs}, {0, kTickNs}};
    ::timerfd_settime(plug.poll_fd, 0, &every, nullptr);
    // The limits below can be set only after this call has made the PCM.
    const int error = snd_pcm_ioplug_create(&plug, name, stream, mode);
    if (error < 0)
        return error;
    const unsigned access = SND_PCM_ACCESS_MMAP_INTERLEAVED;
    const unsigned format = SND_PCM_FORMAT_FLOAT_LE;
    // With one access, one format, two channels and one rate, the format is fixed, and a frame has
    // 8 bytes. A period is thus 128 to 8192 frames.
    snd_pcm_ioplug_set_param_list(&plug, SND_PCM_IOPLUG_HW_ACCESS, 1, &access);
    snd_pcm_ioplug_set_param_list(&plug, SND_PCM_IOPLUG_HW_FORMAT, 1, &format);
    snd_pcm_ioplug_set_param_minmax(&plug, SND_PCM_IOPLUG_HW_CHANNELS, 2, 2);
    snd_pcm_ioplug_set_param_minmax(&plug, SND_PCM_IOPLUG_HW_RATE, 48000, 48000);
    snd_pcm_ioplug_set_param_minmax(&plug, SND_PCM_IOPLUG_HW_PERIOD_BYTES, 1024, 65536);
    snd_pcm_ioplug_set_param_minmax(&plug, SND_PCM_IOPLUG_HW_PERIODS, 2, 64);
    *pcmp = plug.pcm;
    return 0;
}

SND_PCM_PLUGIN_SYMBOL(ending);
