#include "foundation/Logger.h"

#include "foundation/Files.h"

#include <cerrno>
#include <cstdarg>

#include <sys/file.h>
#include <unistd.h>

std::time_t programStartTime = 0;

namespace
{

constexpr std::size_t kMaxLine = 65535;

std::atomic<Logger::AppBase *> s_appBase{nullptr};

const char *levelPrefix(int level)
{
    static constexpr const char *kPrefixes[] = {"(NoLogging) ", "(Error)   ", "(Warning) ",
                                                "(Message) ",   ",Event,",    "(Debug)   "};
    return level >= 0 && level < int(std::size(kPrefixes)) ? kPrefixes[level] : "";
}

std::string timeText()
{
    const std::time_t now = std::time(nullptr);
    std::tm local{};
    localtime_r(&now, &local);
    char buffer[64];
    return std::string(buffer, std::strftime(buffer, sizeof buffer, "%m/%d:%y %H:%M:%S: ", &local));
}

/// Whoever writes into the log holds a shared lock on it: the log of a running program is not emptied.
void shareFile(int file, bool truncate)
{
    const bool isShared = ::flock(file, LOCK_EX | LOCK_NB) != 0 && errno == EWOULDBLOCK;
    if (truncate && !isShared) {
        // Devices have no length.
        [[maybe_unused]] const int result = ::ftruncate(file, 0);
    }
    ::flock(file, LOCK_SH);
}

void writeFormatted(int level, const char *format, std::va_list arguments)
{
    thread_local std::unique_ptr<char[]> buffer(new char[kMaxLine]);
    if (std::vsnprintf(buffer.get(), kMaxLine, format, arguments) >= 0)
        Logger::instance().write(level, buffer.get());
}

} // namespace

Logger::Logger() = default;
Logger::~Logger() = default;

Logger &Logger::instance()
{
    static Logger *const logger = new Logger;
    return *logger;
}

void Logger::setAppBase(AppBase *app)
{
    s_appBase = app;
}

Logger::AppBase *Logger::appBase()
{
    return s_appBase;
}

void Logger::open(const char *path, int level, bool truncate)
{
    programStartTime = std::time(nullptr);
    {
        const std::lock_guard lock(m_mutex);
        m_path = path;
        logLevel = level;
        if (level <= NoLogging)
            return;
        createFolderForFile(path);
        m_file.reset();
        m_file.reset(std::fopen(path, "abe"));
        if (m_file)
            shareFile(::fileno(m_file.get()), truncate);
    }
    write(Message, "Program started");
}

void Logger::write(int level, const char *text)
{
    const int maximum = logLevel;
    if (level > maximum || !text)
        return;
    const std::string time = timeText();

    const std::lock_guard lock(m_mutex);
    if (m_lastLine == text)
        return;
    m_lastLine = text;
    const std::string line = time + levelPrefix(level) + text + '\n';
    const auto writeTo = [&line](std::FILE *file) {
        std::fwrite(line.data(), 1, line.size(), file);
        std::fflush(file);
    };
    if (maximum == Debug)
        writeTo(stdout);
    if (m_file)
        writeTo(m_file.get());
}

void Logger::flush()
{
    const std::lock_guard lock(m_mutex);
    if (m_file)
        std::fflush(m_file.get());
}

std::string Logger::path() const
{
    const std::lock_guard lock(m_mutex);
    return m_path;
}

void logPrintf(int level, const char *format, ...)
{
    if (level > Logger::instance().logLevel)
        return;
    std::va_list arguments;
    va_start(arguments, format);
    writeFormatted(level, format, arguments);
    va_end(arguments);
}

void logErrorf(const char *format, ...)
{
    std::va_list arguments;
    va_start(arguments, format);
    writeFormatted(Logger::Error, format, arguments);
    va_end(arguments);
}

void logError(const char *text)
{
    Logger::instance().write(Logger::Error, text);
}

void logError(const std::string &text)
{
    logError(text.c_str());
}

void logError(const QString &text)
{
    logError(text.toUtf8().constData());
}

void logWarning(const char *text)
{
    Logger::instance().write(Logger::Warning, text);
}

void logWarning(const std::string &text)
{
    logWarning(text.c_str());
}

void logWarning(const QString &text)
{
    logWarning(text.toUtf8().constData());
}

void logMessage(const char *text)
{
    Logger::instance().write(Logger::Message, text);
}

void logMessage(const std::string &text)
{
    logMessage(text.c_str());
}

void logMessage(const QString &text)
{
    logMessage(text.toUtf8().constData());
}

void logDebug(const char *text)
{
    Logger::instance().write(Logger::Debug, text);
}

void logDebug(const std::string &text)
{
    logDebug(text.c_str());
}

void logFileError(const char *message, const char *fileName, const char *reason)
{
    logError(std::string(message) + " '" + fileName + "'  Reason: " + (reason ? reason : ""));
}

void flushLog()
{
    Logger::instance().flush();
}
