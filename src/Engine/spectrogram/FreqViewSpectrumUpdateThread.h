#pragma once

#include "spectrogram/UpdateLoop.h"

#include <mutex>

class FreqViewModelSpectrum;

/// Computes a window's spectrum away from the GUI thread. Only the latest request counts.
class FreqViewSpectrumUpdateThread
{
public:
    class Owner
    {
    public:
        /// Called on the worker thread, without a lock; must not wait for the GUI thread.
        virtual void onSpectrumUpdated() = 0;

    protected:
        ~Owner() = default;
    };

    /// Neither is owned.
    FreqViewSpectrumUpdateThread(Owner *owner, FreqViewModelSpectrum *model);

    // GUI thread
    /// The spectrum that ends at the frame, or the average over a span that ends there.
    void requestUpdate(int endFrame, int fileLength, bool averaged);
    /// Joins the worker. The next request starts it again.
    void stop() { m_loop.stop(); }
    /// Serves a request that a stop came before.
    void resume() { m_loop.resume(); }
    /// While held, the worker does not run and requests wait.
    void setHeld(bool held) { m_loop.setHeld(held); }
    bool isRunning() const { return m_loop.isRunning(); }

private:
    struct Request {
        int endFrame = -1;
        int fileLength = 0;
        bool averaged = false;
    };
    void computePending();

    Owner *m_owner;
    FreqViewModelSpectrum *m_model;
    std::mutex m_mutex; ///< guards m_request
    Request m_request;
    UpdateLoop m_loop; ///< last: ends before what it uses
};
