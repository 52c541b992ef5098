#pragma once

#include "spectrogram/FreqViewModelInput.h"
#include "spectrogram/UpdateLoop.h"

#include <mutex>

class FreqViewModelSpectrogram;

/// Computes a window's spectrogram away from the GUI thread. Requests that arrive meanwhile are merged.
/// Lock order: this thread's own lock is never held while computing; the analyzer's lock comes before those inside
/// the models and sound sources.
class FreqViewSpectrogramUpdateThread
{
public:
    class Owner
    {
    public:
        /// Frames now shown. Called on the worker thread, without a lock; must not wait for the GUI thread.
        virtual void onSpectrogramColumnsUpdated(const FrameRange &frames) = 0;

    protected:
        ~Owner() = default;
    };

    /// Neither is owned.
    FreqViewSpectrogramUpdateThread(Owner *owner, FreqViewModelSpectrogram *model);

    // GUI thread
    void requestUpdate(const FreqViewModelInput &input);
    /// Joins the worker. The next request starts it again.
    void stop() { m_loop.stop(); }
    /// Serves a request that a stop came before.
    void resume() { m_loop.resume(); }
    /// While held, the worker does not run and requests wait.
    void setHeld(bool held) { m_loop.setHeld(held); }
    bool isRunning() const { return m_loop.isRunning(); }
    /// Requests are computed at once by the caller. Set while the worker is stopped.
    void setSynchronous(bool synchronous) { m_synchronous = synchronous; }

private:
    void computePending();

    Owner *m_owner;
    FreqViewModelSpectrogram *m_model;
    bool m_synchronous = false;
    FreqViewModelInput m_working; ///< of the computing thread
    std::mutex m_mutex;           ///< guards m_pending
    FreqViewModelInput m_pending; ///< all requests not yet taken
    UpdateLoop m_loop;            ///< last: ends before what it uses
};
