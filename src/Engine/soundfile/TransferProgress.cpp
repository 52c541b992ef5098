/*
 * Turns counts of copied frames into percentages for a listener and hands its answer back to the
 * copying code.
 */
#include "soundfile/TransferProgress.h"

#include "interfaces/WaveViewLoadListener.h"
#include "texts/StringTable.h"

#include <algorithm>

TransferProgress::TransferProgress(WaveViewLoadListener *listener, long long totalFrames)
    : m_listener(listener)
    , m_total(std::max(totalFrames, 1LL))
{
    if (m_listener)
        m_listener->setActionTextById(StringTable::WritingFileContents);
}

bool TransferProgress::add(int frames)
{
    m_done += frames;
    // More frames than announced still give 100: 150 of 100 count as 100.
    return !m_listener || m_listener->reportProgress(static_cast<int>(std::min(m_done, m_total) * 100 / m_total));
}
