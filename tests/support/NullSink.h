#pragma once

#include <QProcess>
#include <QString>
#include <QStringList>

inline QByteArray outputOf(const QString &program, const QStringList &arguments)
{
    QProcess process;
    process.start(program, arguments);
    process.waitForFinished();
    return process.readAllStandardOutput();
}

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

    QString m_name;
    QByteArray m_module;
};
