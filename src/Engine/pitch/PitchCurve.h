#pragma once

#include <optional>
#include <vector>

/// The pitch of all visible columns, in display order.
struct PitchCurve {
    /// Findings along the curve, at fractional columns.
    struct Analysis {
        std::vector<float> positions;
    };

    void resize(int columns);
    /// Derives floatPitch and cents from pitch.
    void update();

    std::vector<double> pitch;     ///< Hz, 0 where there is none
    std::vector<float> floatPitch; ///< at least 0.1 Hz
    std::vector<float> cents;      ///< interval to the column before; entry 0 is 0
    std::optional<Analysis> analysis;
};
