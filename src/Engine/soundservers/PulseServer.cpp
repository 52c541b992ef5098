#include "soundservers/PulseServer.h"

#include <QRegularExpression>
#include <QStringList>

#include <pulse/pulseaudio.h>

#include <dlfcn.h>

#include <memory>
#include <utility>

namespace
{
constexpr char kClientName[] = "Tessaline Video";
constexpr int kRetryIntervalMs = 2000;
/// Between the parts of a name for RtAudio.
constexpr char kSeparator = '\n';

struct ServerInfoRequest {
    pa_server_info_cb_t callback;
    void *userData;
};

struct SourceListRequest {
    pa_source_info_cb_t callback;
    void *userData;
};

std::string nameForRtAudio(const pa_source_info &source)
{
    const char *const port = pa_proplist_gets(source.proplist, PA_PROP_DEVICE_BUS_PATH);
    return std::string(source.name) + kSeparator + (port ? port : "") + kSeparator + source.description;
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
    pa_operation *const operation = original(
        context,
        [](pa_context *answering, const pa_source_info *info, int end, void *data) {
            auto *const asked = static_cast<SourceListRequest *>(data);
            if (end != 0) {
                const std::unique_ptr<SourceListRequest> answered(asked);
                answered->callback(answering, info, end, answered->userData);
                return;
            }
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
            if ((event & PA_SUBSCRIPTION_EVENT_TYPE_MASK) != PA_SUBSCRIPTION_EVENT_CHANGE)
                QMetaObject::invokeMethod(self, self->m_onChange, Qt::QueuedConnection);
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
    if (running) {
        const auto devices =
            static_cast<pa_subscription_mask_t>(PA_SUBSCRIPTION_MASK_SINK | PA_SUBSCRIPTION_MASK_SOURCE);
        pa_operation_unref(pa_context_subscribe(m_context, devices, nullptr, nullptr));
    }
    QMetaObject::invokeMethod(
        this, [this, running] { onConnection(running); }, Qt::QueuedConnection);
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
