#pragma once

#include "spectrogram/ColumnExchange.h"
#include "spectrogram/FreqViewLayout.h"
#include "spectrogram/SpectrogramColumnSet.h"

#include <array>
#include <mutex>

/// Hands new spectrogram columns and the pitch curve from the update thread to the painter.
class SpectrogramBitmapStore
{
public:
    // Update thread
    /// The set to write to until swapAfterUpdate, laid out anew after a change of size or scale.
    SpectrogramColumnSet &writeSet();
    /// True when the columns wait in the write set because the painter is late. Its next release takes them.
    bool swapAfterUpdate() { return m_exchange.endWriting(m_sets[m_writeIndex].hasData()); }

    // GUI thread
    /// While the update thread is stopped. Drops all columns.
    void setLayout(const FreqViewLayout &layout, bool trackPitchCurve, bool analyseCurve);
    /// At any time; takes effect with the next update.
    void setFrequencyScale(const LinLogConverter &scale);
    const FreqViewLayout &layout() const { return m_layout; }
    int columnCount() const { return m_layout.columnCount; }

    // Painter
    SpectrogramColumnSet &acquireForPainting() { return m_sets[m_exchange.acquire()]; }
    /// True when more columns wait: request another frame.
    bool releaseAfterPainting();
    const PitchCurve &frontPitchCurve() const { return m_sets[m_exchange.front()].pitchCurve; }

    /// The ring and columns in the painter's texture. Kept here by the painter.
    int paintedRingSize = 0;
    int paintedRingStart = 0;
    FrameRange paintedRange;

private:
    ColumnExchange m_exchange;
    std::array<SpectrogramColumnSet, 3> m_sets;
    int m_writeIndex = 0; ///< update thread only

    std::mutex m_layoutMutex; ///< guards the next two; only the GUI thread writes them
    FreqViewLayout m_layout;
    int m_generation = 0;
};
