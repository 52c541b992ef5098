#pragma once

#include <QString>

#include <atomic>
#include <cstdio>
#include <ctime>
#include <memory>
#include <mutex>
#include <string>

/// The program's log file. Lines may come from any thread except audio callbacks; each is flushed at once, and a line
/// that repeats the one before it is dropped.
class Logger
{
public:
    enum Level { NoLogging = 0, Error = 1, Warning = 2, Message = 3, Event = 4, Debug = 5 };

    /// What the log needs of the application to show an error to the user.
    class AppBase
    {
    public:
        virtual ~AppBase() = default;
        virtual std::string loadString(int id) = 0;
        virtual void showApplicationMessage(const std::string &text, int titleId) = 0;
    };

    /// Never destroyed. Until it is opened its level is 0, so that lines are dropped.
    static Logger &instance();
    static void ensureInstance() { instance(); }
    /// Not owned. The application sets it at its start and clears it at its end.
    static void setAppBase(AppBase *app) { s_appBase = app; }
    static AppBase *appBase() { return s_appBase; }

    /// Creates the folder and writes the start line. Lines are added to an older log without truncation, and while
    /// another program writes there. A file that cannot be opened is no error: nothing is written then.
    void open(const char *path, int level, bool truncate);
    void write(int level, const char *text);
    void write(int level, const std::string &text) { write(level, text.c_str()); }
    void write(int level, const QString &text) { write(level, text.toUtf8().constData()); }
    void flush();
    std::string path() const;

    /// Lines of a higher level are dropped.
    std::atomic<int> logLevel{NoLogging};

private:
    struct FileCloser {
        void operator()(std::FILE *file) const { std::fclose(file); }
    };

    static inline std::atomic<AppBase *> s_appBase{nullptr};

    mutable std::mutex m_mutex;
    std::string m_path;
    std::string m_lastLine;
    std::unique_ptr<std::FILE, FileCloser> m_file;
};

/// When the log was opened, in seconds since 1970.
inline std::time_t programStartTime = 0;

/// Texts from files, users and libraries are arguments of "%s", never the format. Cut to 65534 bytes.
void logPrintf(int level, const char *format, ...) __attribute__((format(printf, 2, 3)));
/// At the error level.
void logErrorf(const char *format, ...) __attribute__((format(printf, 1, 2)));

/// Texts may be C strings, std::string or QString.
template <typename Text>
void logError(const Text &text)
{
    Logger::instance().write(Logger::Error, text);
}
template <typename Text>
void logWarning(const Text &text)
{
    Logger::instance().write(Logger::Warning, text);
}
template <typename Text>
void logMessage(const Text &text)
{
    Logger::instance().write(Logger::Message, text);
}
template <typename Text>
void logDebug(const Text &text)
{
    Logger::instance().write(Logger::Debug, text);
}

/// The reason may be null.
void logFileError(const char *message, const char *fileName, const char *reason);
/// Logs a text of the catalogue (a StringTable::StringID) and shows it to the user. Does nothing without an
/// application. GUI thread. Defined beside the catalogue.
void logErrorMessage(int textId);
void flushLog();
