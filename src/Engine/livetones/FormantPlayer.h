#pragma once

#include "livetones/LivePlayer.h"
#include "livetones/SignalGenerator.h"
#include "synthesis/ResonatorBank.h"

#include <array>

/// Plays a sawtooth through resonances that can move while it sounds.
class FormantPlayer final : public LivePlayer
{
public:
    explicit FormantPlayer(DeviceOptionsManager &deviceOptions);
    ~FormantPlayer() override { closeOutput(); }

    void setSourceSignal(double frequency, double duty, double amplitude) override;
    void setFormants(const std::vector<ResonanceFilter> &filters) override;
    void startPlayback(int latencyMs, int fadeMs, const std::vector<ResonanceFilter> &filters, float volume) override;
    void setRelease(bool release) override;

private:
    void beginSound() override;
    void renderSound(float *buffer, int count) override;
    void renderPiece();

    SignalGenerator m_signal;
    ResonatorBank m_resonators;
    std::vector<ResonanceFilter> m_filters;

    /// Rendered one piece ahead, so that the gain is low enough before a loud piece begins.
    static constexpr int kPieceLength = 512;
    using Piece = std::array<double, kPieceLength>;
    Piece m_piece{}, m_nextPiece{};
    int m_played = kPieceLength; ///< of the piece
    double m_peak = 0;           ///< since the start
    double m_gain = 1;
    double m_nextGain = 1;
};
