/*
 * Formats log lines and appends them to one file that other processes may write to as well. The
 * printf-style functions format into a buffer of their thread and hand the text to Logger::write,
 * which filters by level, drops a repeat and adds time and prefix. One mutex guards path, last
 * line and file; the level is atomic, so it can be tested without the mutex. An flock on the file
 * tells other processes that the log is in use.
 */
#include "foundation/Logger.h"

#include "foundation/Files.h"

#include <cerrno>
#include <cstdarg>

#include <sys/file.h>
#include <unistd.h>

namespace
{

constexpr std::size_t kMaxLine = 65535;

const char *levelPrefix(int level)
{
    static constexpr const char *kPrefixes[] = {"(NoLogging) ", "(Error)   ", "(Warning) ",
                                                "(Message) ",   ",Event,",    "(Debug)   "};
    // A level outside the table gets no prefix instead of reading past its end.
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
    // Tries for the exclusive lock without waiting: EWOULDBLOCK means that another open file holds
    // a lock, so the log is in use and keeps its lines. Either way the lock ends up shared and
    // stays until the file is closed.
    const bool isShared = ::flock(file, LOCK_EX | LOCK_NB) != 0 && errno == EWOULDBLOCK;
    if (truncate && !isShared) {
        // Devices have no length.
        [[maybe_unused]] const int result = ::ftruncate(file, 0);
    }
    ::flock(file, LOCK_SH);
}

void writeFormatted(int level, const char *format, std::va_list arguments)
{
    // One buffer per thread, so formatting needs no lock and a line of 64 KB does not burden the
    // stack.
    thread_local std::unique_ptr<char[]> buffer(new char[kMaxLine]);
    if (std::vsnprintf(buffer.get(), kMaxLine, format, arguments) >= 0)
        Logger::instance().write(level, buffer.get());
}

} // namespace

Logger &Logger::instance()
{
    static Logger *const logger = new Logger;
    return *logger;
}

void Logger::open(const char *path, int level, bool truncate)
{
    programStartTime = std::time(nullptr);
    {
        const std::lock_guard lock(m_mutex);
        m_path = path;
        logLevel = level;
        // Leaves the whole function, so no file is opened and no start line written.
        if (level <= NoLogging)
            return;
        createFolderForFile(path);
        // The old file must be closed first: its shared lock would make a reopened log look in use
        // by others, and truncation would be skipped.
        m_file.reset();
        // "a" puts every write at the current end, also after truncation; "e" keeps child
        // processes from inheriting the file.
        m_file.reset(std::fopen(path, "abe"));
        if (m_file)
            shareFile(::fileno(m_file.get()), truncate);
    }
    // Outside the block above, because write() locks the same mutex, which is not recursive.
    write(Message, "Program started");
}

void Logger::write(int level, const char *text)
{
    const int maximum = logLevel;
    if (level > maximum || !text)
        return;
    const std::string time = timeText();

    const std::lock_guard lock(m_mutex);
    // Compares the bare text, before time and prefix are added; otherwise a repeat a second later
    // would count as new.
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
    // Spares the formatting of lines that write() would drop.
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

void logFileError(const char *message, const char *fileName, const char *reason)
{
    // Only the reason may be null; the other two go straight into string operations.
    logError(std::string(message) + " '" + fileName + "'  Reason: " + (reason ? reason : ""));
}

void flushLog()
{
    Logger::instance().flush();
}
