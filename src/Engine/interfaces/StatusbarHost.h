#pragma once

class QString;
class StatusbarSource;

/// The status bar as the engine and the views see it. GUI thread only.
class StatusbarHost
{
public:
    virtual ~StatusbarHost() = default;

    /// Empties the cursor labels; with all set the selection and mode labels too.
    virtual void clearCursorInfo(bool all) = 0;
    /// Shows the texts of a view; argument is passed back to StatusbarSource::getCursorInfo.
    virtual void showCursorReadout(StatusbarSource *source, int argument) = 0;
    /// A sentence that stands there for some seconds.
    virtual void showNotice(const QString &text) = 0;

    /// The program's status bar, or null while there is no main window.
    static StatusbarHost *instance() { return s_instance; }
    static void setInstance(StatusbarHost *host) { s_instance = host; }

private:
    static inline StatusbarHost *s_instance = nullptr;
};
