#pragma once

class WaveViewLoadListener;

/// Counts copied frames and tells the user about them.
class TransferProgress
{
public:
    /// Without a listener nobody can cancel.
    TransferProgress(WaveViewLoadListener *listener, long long totalFrames);

    /// False when the user cancelled.
    bool add(int frames);

private:
    WaveViewLoadListener *m_listener;
    long long m_done = 0;
    long long m_total;
};
