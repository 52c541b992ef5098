#pragma once

/// Shows the input level. GUI thread.
class InputLevelListener
{
public:
    virtual ~InputLevelListener() = default;
    /// Linear amplitudes, 1.0 = full scale: the mean of the last block peaks and the held peak.
    virtual void inputLevelChanged(float mean, float peak) = 0;
};
