/*
 * Collects update requests under a short lock and runs the model on their merged sum, on the
 * worker or, when synchronous, in the caller. Each pass then hands the columns to the store and
 * notifies the owner.
 */
#include "spectrogram/FreqViewSpectrogramUpdateThread.h"

#include "analysis/Analyzer.h"
#include "spectrogram/FreqViewModelSpectrogram.h"

FreqViewSpectrogramUpdateThread::FreqViewSpectrogramUpdateThread(Owner *owner, FreqViewModelSpectrogram *model)
    : m_owner(owner)
    , m_model(model)
    , m_loop([this] { computePending(); })
{
}

void FreqViewSpectrogramUpdateThread::requestUpdate(const FreqViewModelInput &input)
{
    {
        const std::lock_guard<std::mutex> lock(m_mutex);
        m_pending.mergeFrom(input);
    }
    if (m_synchronous)
        computePending();
    else
        m_loop.request();
}

void FreqViewSpectrogramUpdateThread::computePending()
{
    {
        const std::lock_guard<std::mutex> lock(m_mutex);
        m_working.mergeFrom(m_pending);
        m_pending.clearPendingUpdates();
    }
    // Without an analyzer the merged request stays in m_working, so a later pass still covers it.
    if (!m_model->analyzer())
        return;
    {
        const std::lock_guard<std::mutex> lock(m_model->analyzer()->mutex);
        m_model->update(m_working, true);
    }
    // Cleared only after the update has used it; the analyzer's lock is already released before
    // the owner is called.
    m_working.clearPendingUpdates();
    m_model->store()->swapAfterUpdate();
    m_owner->onSpectrogramColumnsUpdated(m_working.visibleFrames());
}
