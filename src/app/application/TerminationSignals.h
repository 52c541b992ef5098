#pragma once

#include <QObject>

#include <functional>

/// At a shutdown, or when its terminal closes, the program is ended by a signal and leaves without a question. One of
/// these lets it store something first, in the event loop. Files stay as they are: a take that was never saved can
/// still be found in the folder for temporary files. Lives as long as the process.
class TerminationSignals : public QObject
{
public:
    explicit TerminationSignals(std::function<void()> beforeEnd, QObject *parent = nullptr);

private:
    void end();

    std::function<void()> m_beforeEnd;
};
