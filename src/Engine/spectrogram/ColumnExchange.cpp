/*
 * Moves buffer indices between writer and reader by swapping them under one mutex, so no buffer
 * contents are copied here. An index travels from write to ready to front, and the full flag of
 * each place tells whether the buffer there holds data.
 */
#include "spectrogram/ColumnExchange.h"

#include <utility>

int ColumnExchange::beginWriting()
{
    const std::lock_guard<std::mutex> lock(m_mutex);
    m_writing = true;
    return m_write;
}

bool ColumnExchange::endWriting(bool hasData)
{
    const std::lock_guard<std::mutex> lock(m_mutex);
    // Cleared before offerWritten runs, which refuses to hand over a buffer that is still being
    // written.
    m_writing = false;
    m_writeFull = hasData;
    return !offerWritten() && m_writeFull;
}

bool ColumnExchange::offerWritten()
{
    if (m_writing || !m_writeFull || m_readyFull)
        return false;
    std::swap(m_write, m_ready);
    m_readyFull = true;
    m_writeFull = false;
    return true;
}

int ColumnExchange::acquire()
{
    const std::lock_guard<std::mutex> lock(m_mutex);
    if (!m_frontFull && m_readyFull) {
        std::swap(m_front, m_ready);
        m_frontFull = true;
        m_readyFull = false;
    }
    return m_front;
}

bool ColumnExchange::release()
{
    const std::lock_guard<std::mutex> lock(m_mutex);
    m_frontFull = false;
    // The writer rests while the reader is late: only here can its last buffer move on.
    if (!m_readyFull)
        offerWritten();
    return m_readyFull;
}

void ColumnExchange::clear()
{
    const std::lock_guard<std::mutex> lock(m_mutex);
    m_writeFull = m_readyFull = m_frontFull = false;
}
