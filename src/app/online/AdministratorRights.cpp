#include "online/AdministratorRights.h"

#include "foundation/Logger.h"

#include <QCoreApplication>
#include <QEventLoop>
#include <QProcess>

namespace
{
// Of pkexec itself.
constexpr int kDismissed = 126;
constexpr int kNotAuthorized = 127;

struct Texts {
    Q_DECLARE_TR_FUNCTIONS(AdministratorRights)
};

QString explain(const QProcess &process, const QString &output)
{
    if (process.error() == QProcess::FailedToStart)
        return Texts::tr("The program pkexec, which asks for the administrator's password, is not installed.");
    if (process.exitStatus() == QProcess::NormalExit && process.exitCode() == kDismissed)
        return Texts::tr("The administrator's password was not given.");
    if (process.exitStatus() == QProcess::NormalExit && process.exitCode() == kNotAuthorized && output.isEmpty())
        return Texts::tr("The system did not give administrator rights.");
    return output.isEmpty() ? process.errorString() : output;
}
} // namespace

bool runAsAdministrator(const QString &program, const QStringList &arguments, QString &problem)
{
    QProcess process;
    process.setProcessChannelMode(QProcess::MergedChannels);
    QEventLoop loop;
    QObject::connect(&process, QOverload<int, QProcess::ExitStatus>::of(&QProcess::finished), &loop, &QEventLoop::quit);
    QObject::connect(&process, &QProcess::errorOccurred, &loop, &QEventLoop::quit);
    process.start("pkexec", QStringList(program) + arguments);
    if (process.state() != QProcess::NotRunning)
        loop.exec(QEventLoop::ExcludeUserInputEvents);
    const bool started = process.error() != QProcess::FailedToStart;
    if (started && process.exitStatus() == QProcess::NormalExit && process.exitCode() == 0)
        return true;
    problem = explain(process, QString::fromLocal8Bit(process.readAll()).trimmed());
    logError(QString("Authorization Result Code: %1 %2").arg(process.exitCode()).arg(problem));
    return false;
}
