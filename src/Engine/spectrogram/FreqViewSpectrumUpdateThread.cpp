/*
 * Keeps one request that newer ones overwrite, and has the worker compute, publish and announce a
 * spectrum for it. When nothing can be computed, the owner is not called.
 */
#include "spectrogram/FreqViewSpectrumUpdateThread.h"

#include "spectrogram/FreqViewModelSpectrum.h"

FreqViewSpectrumUpdateThread::FreqViewSpectrumUpdateThread(Owner *owner, FreqViewModelSpectrum *model)
    : m_owner(owner)
    , m_model(model)
    , m_loop([this] { computePending(); })
{
}

void FreqViewSpectrumUpdateThread::requestUpdate(int endFrame, int fileLength, bool averaged)
{
    {
        const std::lock_guard<std::mutex> lock(m_mutex);
        m_request = {endFrame, fileLength, averaged};
    }
    m_loop.request();
}

void FreqViewSpectrumUpdateThread::computePending()
{
    Request request;
    {
        // The copy lets requestUpdate replace the request during a long computation; the loop then
        // runs another pass.
        const std::lock_guard<std::mutex> lock(m_mutex);
        request = m_request;
    }
    // A view without pixels has nothing to show yet; its layout asks again.
    if (!m_model->hasColumns() || !m_model->compute(request.endFrame, request.fileLength, request.averaged))
        return;
    m_model->publishResult();
    m_owner->onSpectrumUpdated();
}
