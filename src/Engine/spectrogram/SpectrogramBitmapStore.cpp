/*
 * Versions the layout with a generation number, so that column sets can be laid out anew when they
 * are next written to. A change of scale can thus come while another thread uses a set.
 */
#include "spectrogram/SpectrogramBitmapStore.h"

SpectrogramColumnSet &SpectrogramBitmapStore::writeSet()
{
    m_writeIndex = m_exchange.beginWriting();
    SpectrogramColumnSet &set = m_sets[m_writeIndex];
    const std::lock_guard<std::mutex> lock(m_layoutMutex);
    if (set.layoutGeneration != m_generation)
        set.layOut(m_layout, m_generation);
    return set;
}

void SpectrogramBitmapStore::setLayout(const FreqViewLayout &layout, bool trackPitchCurve, bool analyseCurve)
{
    const std::lock_guard<std::mutex> lock(m_layoutMutex);
    m_layout = layout;
    ++m_generation;
    m_exchange.clear();
    for (SpectrogramColumnSet &set : m_sets) {
        // All sets can be changed at once because the update thread is stopped. layOut leaves the
        // pitch curve alone, so it is sized here.
        set.layOut(layout, m_generation);
        set.pitchCurve.resize(trackPitchCurve ? layout.columnCount : 0);
        set.pitchCurve.analysis.reset();
        if (trackPitchCurve && analyseCurve)
            set.pitchCurve.analysis.emplace();
    }
}

void SpectrogramBitmapStore::setFrequencyScale(const LinLogConverter &scale)
{
    const std::lock_guard<std::mutex> lock(m_layoutMutex);
    m_layout.scale = scale;
    ++m_generation;
}

bool SpectrogramBitmapStore::releaseAfterPainting()
{
    // Emptied before release, after which front may name another set.
    m_sets[m_exchange.front()].clear();
    return m_exchange.release();
}
