#pragma once

#include "devices/InputFormatProbe.h"
#include "devices/StreamHealth.h"

#include <atomic>

class RecorderClient;

/// Hands the input of a device to its client. Created by createRecorder. GUI thread only.
class RecorderBase : public InputFormatProbe
{
public:
    RecorderBase() = default;
    virtual ~RecorderBase() = default;
    RecorderBase(const RecorderBase &) = delete;
    RecorderBase &operator=(const RecorderBase &) = delete;

    /// Opens the input in the client's present format; true also when it runs already.
    virtual bool startRecording() = 0;
    /// Every block that the device had delivered has reached the client on return.
    /// With `restart` the recorder starts instead.
    virtual void stop(bool restart) = 0;
    /// False when the sound server has lost the chosen device: it then goes on with another one, without a word.
    virtual bool isDeviceListed() { return true; }

    /// Not owned. Set it before the start.
    void setClient(RecorderClient *client) { m_client = client; }
    RecorderClient *client() const { return m_client; }
    /// A quiet recorder neither logs its start nor reports a missing device.
    void setQuiet(bool quiet) { m_quiet = quiet; }
    bool isQuiet() const { return m_quiet; }

    /// Lost blocks and loss of the device, for the GUI tick.
    StreamHealth &health() { return m_health; }

    /// A missing input device is shown once; after this it is shown again.
    static void resetMissingDeviceWarning() { s_missingDeviceShown = false; }

protected:
    /// Tells the user once that there is no input device, unless the recorder is quiet.
    void warnMissingDevice();

    std::atomic<RecorderClient *> m_client{nullptr};
    bool m_quiet = false;
    StreamHealth m_health;

private:
    static inline bool s_missingDeviceShown = false;
};
