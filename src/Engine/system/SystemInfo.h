#pragma once

#include <QString>
#include <QStringList>

/// Writes what support needs to know about this machine into the log. GUI thread.
class SystemInfo
{
public:
    static SystemInfo &instance();

    void logSystemInfo();
    /// About the current OpenGL context.
    void logOpenGLInfo();
    /// Hardware address of the first network device that is up, wireless before wired before any other;
    /// "no-mac-addr" when there is none.
    QString macAddress();
    /// Standard output of a program. False when it does not start or end within 5 s each; the output is then as it was.
    static bool runProcessOutput(const QString &program, const QStringList &arguments, QString &output);

private:
    SystemInfo() = default;

    QString m_macAddress;
};
