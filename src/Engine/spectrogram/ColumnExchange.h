#pragma once

#include <mutex>

/// Passes three buffers around between one writer and one reader, neither of which ever waits for the other.
/// Nothing written is lost: while the reader is late, the writer keeps adding to the same buffer, and the reader's
/// next release takes it over. The buffers themselves belong to the user of this class, who addresses them by the
/// indices 0 to 2 given here and touches only the one that is his.
class ColumnExchange
{
public:
    /// Writer: the buffer to write to until endWriting.
    int beginWriting();
    /// Writer: offers the buffer when it holds data. True when it stays, since the reader has not taken the one before.
    bool endWriting(bool hasData);

    /// Reader: the buffer to read until release; the last one again when nothing new has come.
    int acquire();
    /// Reader: gives the buffer back emptied. True when another one waits: acquire again soon.
    bool release();
    /// Reader: the buffer last acquired.
    int front() const { return m_front; }

    /// Both sides at rest: forgets what was written.
    void clear();

private:
    bool offerWritten();

    std::mutex m_mutex;
    int m_write = 0;
    int m_ready = 1;
    int m_front = 2; ///< changed by the reader only
    bool m_writing = false;
    bool m_writeFull = false;
    bool m_readyFull = false;
    bool m_frontFull = false;
};
