#include "application/CrashCollector.h"

#include "foundation/Files.h"
#include "foundation/Logger.h"
#include "foundation/Version.h"

#include <QCoreApplication>
#include <QDateTime>
#include <QDir>
#include <QFile>

#include <csignal>
#include <cstring>

#include <execinfo.h>
#include <fcntl.h>
#include <unistd.h>

namespace
{
constexpr char kPendingPrefix[] = "pending-";
constexpr char kSuffix[] = ".txt";

struct Fault {
    int signal;
    const char *name;
};
constexpr Fault kFaults[] = {{SIGSEGV, "Signal: SEGV\n"},
                             {SIGABRT, "Signal: ABRT\n"},
                             {SIGBUS, "Signal: BUS\n"},
                             {SIGFPE, "Signal: FPE\n"},
                             {SIGILL, "Signal: ILL\n"}};

// Prepared beforehand, for the handler must not allocate.
QByteArray reportPath;
QByteArray programPath;
QByteArray header;
bool relaunches = false;

void writeText(int file, const char *text)
{
    [[maybe_unused]] const ssize_t written = ::write(file, text, std::strlen(text));
}

void writeReport(int signal)
{
    const int file = ::open(reportPath.constData(), O_WRONLY | O_CREAT | O_EXCL | O_CLOEXEC, S_IRUSR | S_IWUSR);
    if (file < 0)
        return;
    writeText(file, header.constData());
    for (const Fault &fault : kFaults) {
        if (fault.signal == signal)
            writeText(file, fault.name);
    }
    constexpr int kMaxFrames = 128;
    void *frames[kMaxFrames];
    ::backtrace_symbols_fd(frames, ::backtrace(frames, kMaxFrames), file);
    ::close(file);
}

void startAgain()
{
    // Unlike fork, it runs no handlers and waits for no lock that the fault left behind.
    if (::_Fork() != 0)
        return;
    ::setsid();
    // The fault's signal is blocked here, and would stay so in the new program.
    sigset_t none;
    sigemptyset(&none);
    sigprocmask(SIG_SETMASK, &none, nullptr);
    // Sound devices and locks must end with this process.
    ::close_range(STDERR_FILENO + 1, ~0U, 0);
    char option[] = "--crash";
    char *const arguments[] = {programPath.data(), option, nullptr};
    ::execve(programPath.constData(), arguments, environ);
    ::_exit(1);
}

/// Only what a signal handler may do.
void handleFault(int signal)
{
    // A second fault, here or in another thread, ends the program at once.
    for (const Fault &fault : kFaults)
        std::signal(fault.signal, SIG_DFL);
    // The loader's lock, which the walk through the stack may need, can have been held by the fault.
    constexpr unsigned kSecondsToWrite = 10;
    std::signal(SIGALRM, SIG_DFL);
    ::alarm(kSecondsToWrite);
    writeReport(signal);
    if (relaunches)
        startAgain();
    // Takes effect when this returns: whoever started the program learns how it ended.
    std::raise(signal);
}
} // namespace

bool CrashCollector::arm(const QString &folder, bool relaunch)
{
    constexpr QFile::Permissions kPrivate = QFile::ReadOwner | QFile::WriteOwner | QFile::ExeOwner;
    if (!QDir().mkpath(folder) || !QFile::setPermissions(folder, kPrivate)) {
        logWarning("Could not enable crash reporter: no folder " + folder);
        return false;
    }
    const qint64 now = QDateTime::currentMSecsSinceEpoch();
    const QString name = QString("%1%2-%3%4").arg(kPendingPrefix).arg(now).arg(::getpid()).arg(kSuffix);
    reportPath = QFile::encodeName(QDir(folder).filePath(name));
    programPath = QFile::encodeName(QCoreApplication::applicationFilePath());
    header = QByteArray(kProductTitle) + ' ' + kProgramVersion + '\n';
    relaunches = relaunch;

    // The first call loads a library.
    void *frame = nullptr;
    ::backtrace(&frame, 1);
    // For a fault that has used up the stack of the main thread.
    static char stack[1 << 16];
    stack_t alternative{};
    alternative.ss_sp = stack;
    alternative.ss_size = sizeof stack;
    ::sigaltstack(&alternative, nullptr);

    struct sigaction action {
    };
    action.sa_handler = handleFault;
    action.sa_flags = SA_ONSTACK;
    sigemptyset(&action.sa_mask);
    for (const Fault &fault : kFaults)
        ::sigaction(fault.signal, &action, nullptr);
    return true;
}

QString CrashCollector::takePending(const QString &folder)
{
    const QDir reports(folder);
    QString newest;
    // Their names begin with the time.
    for (const QString &name : reports.entryList({QString(kPendingPrefix) + '*'}, QDir::Files, QDir::Name)) {
        const QString time = QDateTime::currentDateTime().toString("yyyy-MM-dd_hh-mm-ss");
        const QString saved = uniqueFileName(reports.filePath("tsl" + time + kSuffix));
        // Another start may have been faster.
        if (QFile::rename(reports.filePath(name), saved))
            newest = saved;
    }
    return newest;
}
