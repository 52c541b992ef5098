#pragma once

#include "audio/FadeController.h"
#include "audio/PlaybackControllerListener.h"
#include "audio/PlaybackDataSource.h"
#include "tones/FormantPlayerBase.h"

#include <QMutex>

#include <limits>
#include <memory>

class DeviceOptionsManager;

/// What both kinds of live players share: an output that is faded in and out, and whose volume changes smoothly.
/// GUI thread, except renderSound(). The derived class calls closeOutput() in its destructor.
class LivePlayer : public FormantPlayerBase, private PlaybackDataSource, private PlaybackControllerListener
{
public:
    PlayerBase *player() final { return m_output.get(); }
    void setOutputFormat(int sampleRate, int latencyMs) override;
    void setVolume(float volume) final;
    /// Fades out; the stream ends by itself.
    void stopPlayback() override;
    bool isStarted() final;
    void halt() final { stopPlayback(); }

protected:
    explicit LivePlayer(DeviceOptionsManager &deviceOptions);
    ~LivePlayer() override;

    int sampleRate() const { return static_cast<int>(m_controller.format().sampleRate); }
    QMutex &lock() { return m_lock; }
    /// Heard, and not about to end.
    bool isSounding() { return isStreamOpen() && isStarted(); }
    /// Begins anew, or goes on when the sound is still fading out.
    void startOutput(int fadeMs, float volume);
    void closeOutput();

    /// Before the first sample of a new start, under the lock.
    virtual void beginSound() {}
    /// Audio thread, under the lock.
    virtual void renderSound(float *buffer, int count) = 0;
    /// The stream has ended.
    virtual void endSound() {}

private:
    /// Tells the end of the stream, which comes on the GUI thread, from the end of a fade-out.
    class Controller final : public FadeController
    {
    public:
        explicit Controller(LivePlayer &player)
            : FadeController(&player)
            , m_player(player)
        {
        }
        void onStreamFinished(int) override { m_player.endSound(); }

    private:
        LivePlayer &m_player;
    };

    bool isStreamOpen();

    int getNumFrames() const override { return std::numeric_limits<int>::max(); }
    void readFrames(float *, int, int, bool, bool) override {}
    bool readPlaybackFrames(float *buffer, int sampleCount, int &position) override;
    void applyFadeRamp(float *output, int frameCount, int rampFrame, const FadeRampBuffer &ramp) override;

    void onStopPlayback() override {}
    void onFadeOutFinished() override {}
    void onLoopRestart() override {}
    void onOutputStopped(int reason) override;
    bool switchPlaybackSource(const WaveFormat &) override { return false; }

    QMutex m_lock;
    Controller m_controller{*this};
    std::unique_ptr<PlayerBase> m_output;
    float m_volume = 1;
    float m_wantedVolume = 1;
    /// A start came during the fade-out.
    bool m_goesOn = false;
    bool m_ending = false;
};
