/*
 * Runs a private PulseAudio server and gives it sound cards and microphones by way of the pactl
 * program. OwnPulseServer::start() has to come first: it sets PULSE_SERVER, through which pactl
 * finds the server. The other classes load modules when built, keep the indexes that pactl prints
 * and unload by them when destroyed, so they should be gone before the server ends.
 */
#pragma once

#include <QProcess>
#include <QString>
#include <QStringList>
#include <QTemporaryDir>
#include <QThread>

#include <csignal>

inline QByteArray outputOf(const QString &program, const QStringList &arguments)
{
    // A program that cannot start gives an empty array; waiting ends after 30 seconds, the default
    // of QProcess.
    QProcess process;
    process.start(program, arguments);
    process.waitForFinished();
    return process.readAllStandardOutput();
}

/// The test's own sound server, with one null sink. Nothing that happens there is noticed by other tests.
class OwnPulseServer
{
public:
    bool start()
    {
        const QString socket = m_folder.filePath("socket");
        qputenv("PULSE_SERVER", "unix:" + socket.toLocal8Bit());
        m_process.start("pulseaudio",
                        {"-n", "--daemonize=no", "--use-pid-file=no", "--exit-idle-time=-1", "--high-priority=no",
                         "--realtime=no", "-L", "module-native-protocol-unix auth-anonymous=1 socket=" + socket, "-L",
                         "module-null-sink sink_name=output rate=48000 format=float32le norewinds=1"});
        // The command succeeds once the server answers and its sink "output" exists. Up to 100
        // tries with pauses of 50 ms give it at least 5 seconds.
        for (int i = 0; i < 100; ++i) {
            if (QProcess::execute("pactl", {"set-default-source", "output.monitor"}) == 0)
                return true;
            QThread::msleep(50);
        }
        return false;
    }
    bool end()
    {
        m_process.terminate();
        return m_process.waitForFinished();
    }
    /// Between the two it answers nobody.
    void halt() { send(SIGSTOP); }
    void goOn() { send(SIGCONT); }
    ~OwnPulseServer()
    {
        // A stopped process does not act on SIGTERM until it continues, so ending it while halted
        // would wait in vain.
        goOn();
        end();
    }

private:
    void send(int signal)
    {
        // Without a running process the id is 0, and kill() would signal the test's whole process
        // group.
        if (m_process.state() == QProcess::Running)
            ::kill(static_cast<pid_t>(m_process.processId()), signal);
    }

    QTemporaryDir m_folder;
    QProcess m_process;
};

/// A sound card of its own rate, which the "default" device leads to while it exists.
class NullSink
{
public:
    explicit NullSink(int sampleRate)
        : m_name(QStringLiteral("rate%1").arg(sampleRate))
        , m_module(outputOf("pactl", {"load-module", "module-null-sink", "sink_name=" + m_name,
                                      QStringLiteral("rate=%1").arg(sampleRate), "channels=2", "format=float32le",
                                      "norewinds=1", "sink_properties=device.description=" + m_name})
                       .trimmed())
    {
        setDefault(m_name);
    }
    ~NullSink() { remove(); }
    NullSink(const NullSink &) = delete;
    NullSink &operator=(const NullSink &) = delete;

    void remove()
    {
        // Empty when pactl printed no index or the sink is already removed, so a test may call
        // remove() before the destructor does.
        if (m_module.isEmpty())
            return;
        setDefault("output");
        outputOf("pactl", {"unload-module", m_module});
        m_module.clear();
    }

private:
    static void setDefault(const QString &name)
    {
        outputOf("pactl", {"set-default-sink", name});
        outputOf("pactl", {"set-default-source", name + ".monitor"});
    }

    // Declared before m_module, whose initializer uses it.
    QString m_name;
    QByteArray m_module;
};

/// A microphone that hears a tone of its own. All are called "Microphone".
class HummingMicrophone
{
public:
    HummingMicrophone(const QString &name, int frequencyHz, const QString &port = {})
    {
        // 440 Hz gives "room440", so microphones that exist together need different frequencies to
        // keep their rooms apart.
        const QString room = QStringLiteral("room%1").arg(frequencyHz);
        load({"module-null-sink", "sink_name=" + room, "rate=48000", "channels=1", "format=float32le", "norewinds=1"});
        load({"module-sine", "sink=" + room, QStringLiteral("frequency=%1").arg(frequencyHz)});
        load({"module-remap-source", "master=" + room + ".monitor", "source_name=" + name,
              "source_properties=\"device.description=Microphone device.bus_path='" + port + "'\""});
    }
    ~HummingMicrophone()
    {
        // Last loaded first: the source reads the room's monitor and the tone plays into the room,
        // so the room goes last.
        for (auto module = m_modules.rbegin(); module != m_modules.rend(); ++module)
            outputOf("pactl", {"unload-module", *module});
    }
    HummingMicrophone(const HummingMicrophone &) = delete;
    HummingMicrophone &operator=(const HummingMicrophone &) = delete;

private:
    void load(const QStringList &module)
    {
        m_modules += QString::fromLatin1(outputOf("pactl", QStringList("load-module") + module).trimmed());
    }

    QStringList m_modules;
};
