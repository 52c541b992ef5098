#include "soundservers/PulseServer.h"

#include "soundservers/InputWaitLimit.h"

#include <QDir>
#include <QRegularExpression>
#include <QStringList>

#include <pulse/pulseaudio.h>

#include <dlfcn.h>
#include <sys/socket.h>
#include <sys/un.h>

#include <atomic>
#include <memory>
#include <utility>

namespace
{
constexpr char kClientName[] = "Tessaline Video";
constexpr int kRetryIntervalMs = 2000;
/// A server hangs when so many checks in a row find no answer.
constexpr int kSilentCheckLimit = 3;
constexpr pa_usec_t kCheckInterval = 2 * PA_USEC_PER_SEC;
/// While it hangs.
constexpr pa_usec_t kCutInterval = PA_USEC_PER_SEC / 4;
/// Of a recording that somebody may wait for.
constexpr pa_usec_t kSilenceCheckInterval = PA_USEC_PER_SEC / 10;
/// Between the parts of a name for RtAudio.
constexpr char kSeparator = '\n';

template <typename Callback>
struct Request {
    Callback callback;
    void *userData;
};
using ServerInfoRequest = Request<pa_server_info_cb_t>;
using SourceListRequest = Request<pa_source_info_cb_t>;

std::string nameForRtAudio(const pa_source_info &source)
{
    const char *const port = pa_proplist_gets(source.proplist, PA_PROP_DEVICE_BUS_PATH);
    return std::string(source.name) + kSeparator + (port ? port : "") + kSeparator + source.description;
}

std::atomic<bool> s_hasMicrophone{false};
/// There is a sound card, or the default device was a microphone once. Otherwise all devices are made by hand.
std::atomic<bool> s_expectsMicrophone{false};

void noteSource(const pa_source_info &source)
{
    const bool isPluggedIn = !source.active_port || source.active_port->available != PA_PORT_AVAILABLE_NO;
    if (isPluggedIn && !isPulseMonitor(source.name))
        s_hasMicrophone = true;
    if (source.card != PA_INVALID_INDEX)
        s_expectsMicrophone = true;
}

/// On the thread of the recording's connection, which serves nothing else.
void endSilentRecording(pa_mainloop_api *, pa_time_event *check, const timeval *, void *data)
{
    auto *const recording = static_cast<pa_stream *>(data);
    const pa_stream_state_t state = pa_stream_get_state(recording);
    if (!PA_STREAM_IS_GOOD(state))
        return;
    pa_context *const connection = pa_stream_get_context(recording);
    if (!InputWaitLimit::isOver())
        pa_context_rttime_restart(connection, check, pa_rtclock_now() + kSilenceCheckInterval);
    else if (state == PA_STREAM_READY)
        pa_stream_disconnect(recording);
    else
        pa_context_disconnect(connection);
}
} // namespace

/// Takes the place of the library's function for the whole process. A server that has just lost its last device
/// names no default ones, and RtAudio would end the program: it makes strings of the missing names.
extern "C" pa_operation *pa_context_get_server_info(pa_context *context, pa_server_info_cb_t callback, void *userData)
{
    static const auto original =
        reinterpret_cast<decltype(&pa_context_get_server_info)>(dlsym(RTLD_NEXT, "pa_context_get_server_info"));
    auto request = std::make_unique<ServerInfoRequest>(ServerInfoRequest{callback, userData});
    pa_operation *const operation = original(
        context,
        [](pa_context *answering, const pa_server_info *info, void *data) {
            const std::unique_ptr<ServerInfoRequest> answered(static_cast<ServerInfoRequest *>(data));
            if (!info) {
                answered->callback(answering, info, answered->userData);
                return;
            }
            pa_server_info named = *info;
            for (const char **name : {&named.default_sink_name, &named.default_source_name})
                *name = *name ? *name : "";
            // PipeWire has "@DEFAULT_SOURCE@" where it knows of none.
            const std::string source = named.default_source_name;
            if (!source.empty() && source[0] != '@' && !isPulseMonitor(source))
                s_expectsMicrophone = true;
            answered->callback(answering, &named, answered->userData);
        },
        request.get());
    if (operation)
        (void)request.release(); // the answer frees it
    return operation;
}

/// The same for the list of recording devices: each is described by a name of its own.
extern "C" pa_operation *pa_context_get_source_info_list(pa_context *context, pa_source_info_cb_t callback,
                                                         void *userData)
{
    static const auto original = reinterpret_cast<decltype(&pa_context_get_source_info_list)>(
        dlsym(RTLD_NEXT, "pa_context_get_source_info_list"));
    auto request = std::make_unique<SourceListRequest>(SourceListRequest{callback, userData});
    s_hasMicrophone = false;
    pa_operation *const operation = original(
        context,
        [](pa_context *answering, const pa_source_info *info, int end, void *data) {
            auto *const asked = static_cast<SourceListRequest *>(data);
            if (end != 0) {
                const std::unique_ptr<SourceListRequest> answered(asked);
                answered->callback(answering, info, end, answered->userData);
                return;
            }
            noteSource(*info);
            pa_source_info named = *info;
            named.proplist = pa_proplist_copy(info->proplist);
            pa_proplist_sets(named.proplist, PA_PROP_DEVICE_DESCRIPTION, nameForRtAudio(*info).c_str());
            asked->callback(answering, &named, end, asked->userData);
            pa_proplist_free(named.proplist);
        },
        request.get());
    if (operation)
        (void)request.release(); // the end of the list frees it
    return operation;
}

/// The same for each recording: it stays with the device that was chosen. Otherwise the server moves it to a headset
/// that is plugged in meanwhile.
extern "C" int pa_stream_connect_record(pa_stream *stream, const char *device, const pa_buffer_attr *buffer,
                                        pa_stream_flags_t flags)
{
    static const auto original =
        reinterpret_cast<decltype(&pa_stream_connect_record)>(dlsym(RTLD_NEXT, "pa_stream_connect_record"));
    // Not for ALSA, which asks otherwise: its connections outlast their recordings.
    if (flags & PA_STREAM_ADJUST_LATENCY)
        pa_context_rttime_new(pa_stream_get_context(stream), pa_rtclock_now() + kSilenceCheckInterval,
                              &endSilentRecording, stream);
    return original(stream, device, buffer,
                    device ? static_cast<pa_stream_flags_t>(flags | PA_STREAM_DONT_MOVE) : flags);
}

/// The same for each stream: where a stereo device is recorded as mono, PipeWire takes the mean of its channels only
/// when told so. Otherwise the take is 3 dB louder, and loud voices are clipped.
extern "C" pa_stream *pa_stream_new(pa_context *context, const char *name, const pa_sample_spec *format,
                                    const pa_channel_map *channels)
{
    pa_proplist *const properties = pa_proplist_new();
    pa_proplist_sets(properties, "channelmix.normalize", "true");
    pa_stream *const stream = pa_stream_new_with_proplist(context, name, format, channels, properties);
    pa_proplist_free(properties);
    return stream;
}

PulseSource::PulseSource(const std::string &rtAudioName)
{
    const QStringList parts = QString::fromStdString(rtAudioName).split(QLatin1Char(kSeparator));
    const QString port = parts.value(1);
    name = parts.first().toStdString();
    description = parts.last();
    uid = name;
    // Devices without a serial number are numbered by the server in the order in which they were plugged in.
    if (!port.isEmpty()) {
        static const QRegularExpression number(QStringLiteral("\\.\\d+(?=\\.|$)"));
        uid = (QString(parts.first()).remove(number) + '@' + port).toStdString();
    }
}

bool isPulseMonitor(const std::string &uid)
{
    return QString::fromStdString(uid).section(QLatin1Char('@'), 0, 0).endsWith(QLatin1String(".monitor"));
}

bool isMicrophoneMissing(const std::string &chosenUid)
{
    return !s_hasMicrophone && (s_expectsMicrophone || !chosenUid.empty()) && !isPulseMonitor(chosenUid);
}

bool isPulseServerRunning()
{
    pa_mainloop *const loop = pa_mainloop_new();
    pa_context *const context = pa_context_new(pa_mainloop_get_api(loop), kClientName);
    pa_context_state_t state = PA_CONTEXT_FAILED;
    if (pa_context_connect(context, nullptr, PA_CONTEXT_NOFLAGS, nullptr) >= 0) {
        do {
            state = pa_context_get_state(context);
        } while (state != PA_CONTEXT_READY && PA_CONTEXT_IS_GOOD(state) && pa_mainloop_iterate(loop, 1, nullptr) >= 0);
        pa_context_disconnect(context);
    }
    pa_context_unref(context);
    pa_mainloop_free(loop);
    return state == PA_CONTEXT_READY;
}

PulseServerWatch::PulseServerWatch(std::function<void()> onChange)
    : m_onChange(std::move(onChange))
    , m_loop(pa_threaded_mainloop_new())
{
    m_retryTimer.setSingleShot(true);
    m_retryTimer.setInterval(kRetryIntervalMs);
    connect(&m_retryTimer, &QTimer::timeout, this, &PulseServerWatch::connectToServer);
    pa_threaded_mainloop_start(m_loop);
    connectToServer();
}

PulseServerWatch::~PulseServerWatch()
{
    dropConnection();
    pa_threaded_mainloop_stop(m_loop);
    pa_threaded_mainloop_free(m_loop);
}

void PulseServerWatch::connectToServer()
{
    dropConnection();
    pa_threaded_mainloop_lock(m_loop);
    m_context = pa_context_new(pa_threaded_mainloop_get_api(m_loop), kClientName);
    pa_context_set_state_callback(
        m_context, [](pa_context *, void *self) { static_cast<PulseServerWatch *>(self)->onContextState(); }, this);
    pa_context_set_subscribe_callback(
        m_context,
        [](pa_context *, pa_subscription_event_type_t event, std::uint32_t, void *data) {
            auto *const self = static_cast<PulseServerWatch *>(data);
            // The server itself changes when the user chooses another default device.
            if ((event & PA_SUBSCRIPTION_EVENT_FACILITY_MASK) == PA_SUBSCRIPTION_EVENT_SERVER ||
                (event & PA_SUBSCRIPTION_EVENT_TYPE_MASK) != PA_SUBSCRIPTION_EVENT_CHANGE)
                QMetaObject::invokeMethod(self, self->m_onChange, Qt::QueuedConnection);
        },
        this);
    m_nextCheck = pa_context_rttime_new(
        m_context, pa_rtclock_now() + kCheckInterval,
        [](pa_mainloop_api *, pa_time_event *, const timeval *, void *self) {
            static_cast<PulseServerWatch *>(self)->checkAnswers();
        },
        this);
    // A server that the user has ended is not started again.
    if (pa_context_connect(m_context, nullptr, PA_CONTEXT_NOAUTOSPAWN, nullptr) < 0)
        m_retryTimer.start();
    pa_threaded_mainloop_unlock(m_loop);
}

void PulseServerWatch::dropConnection()
{
    if (!m_context)
        return;
    pa_threaded_mainloop_lock(m_loop);
    pa_context_set_state_callback(m_context, nullptr, nullptr);
    pa_context_set_subscribe_callback(m_context, nullptr, nullptr);
    pa_threaded_mainloop_get_api(m_loop)->time_free(m_nextCheck);
    pa_context_disconnect(m_context);
    pa_context_unref(std::exchange(m_context, nullptr));
    pa_threaded_mainloop_unlock(m_loop);
}

void PulseServerWatch::onContextState()
{
    const pa_context_state_t state = pa_context_get_state(m_context);
    const bool running = state == PA_CONTEXT_READY;
    if (!running && PA_CONTEXT_IS_GOOD(state))
        return;
    if (running || pa_context_errno(m_context) == PA_ERR_CONNECTIONREFUSED)
        m_silentChecks = 0;
    if (running) {
        m_hasAnswered = true;
        const auto devices = static_cast<pa_subscription_mask_t>(
            PA_SUBSCRIPTION_MASK_SINK | PA_SUBSCRIPTION_MASK_SOURCE | PA_SUBSCRIPTION_MASK_SERVER);
        pa_operation_unref(pa_context_subscribe(m_context, devices, nullptr, nullptr));
    }
    QMetaObject::invokeMethod(
        this, [this, running] { onConnection(running); }, Qt::QueuedConnection);
}

void PulseServerWatch::checkAnswers()
{
    if (m_hasAnswered && pa_context_get_state(m_context) == PA_CONTEXT_READY) {
        m_hasAnswered = false;
        m_silentChecks = 0;
        // Any request would do that changes nothing.
        const auto onAnswer = [](pa_context *, const pa_stat_info *, void *self) {
            static_cast<PulseServerWatch *>(self)->m_hasAnswered = true;
        };
        pa_operation_unref(pa_context_stat(m_context, onAnswer, this));
    } else if (PA_CONTEXT_IS_GOOD(pa_context_get_state(m_context))) {
        ++m_silentChecks;
    }
    const bool hangs = m_silentChecks >= kSilentCheckLimit;
    if (hangs)
        cutConnections();
    pa_context_rttime_restart(m_context, m_nextCheck, pa_rtclock_now() + (hangs ? kCutInterval : kCheckInterval));
}

void PulseServerWatch::cutConnections() const
{
    QByteArray path = pa_context_get_server(m_context);
    if (path.startsWith("unix:"))
        path.remove(0, 5);
    if (path.isEmpty())
        return;
    const QStringList files = QDir(QStringLiteral("/proc/self/fd")).entryList(QDir::Files | QDir::System);
    for (const QString &file : files) {
        sockaddr_un server{};
        socklen_t size = sizeof server - 1;
        if (::getpeername(file.toInt(), reinterpret_cast<sockaddr *>(&server), &size) == 0 &&
            server.sun_family == AF_UNIX && path == server.sun_path)
            ::shutdown(file.toInt(), SHUT_RDWR);
    }
}

void PulseServerWatch::onConnection(bool running)
{
    const bool changed = running != m_running && !m_firstLook;
    m_running = running;
    m_firstLook = false;
    if (!running)
        m_retryTimer.start();
    if (changed)
        m_onChange();
}
