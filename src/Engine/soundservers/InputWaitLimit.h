#pragma once

/// The libraries wait for the next sound of an input without any limit, also to open or stop it. While one of these
/// exists, inputs of PulseAudio and ALSA that are still waited for when the time is up fail instead. GUI thread, one at
/// a time.
class InputWaitLimit
{
public:
    explicit InputWaitLimit(int milliseconds);
    ~InputWaitLimit();
    InputWaitLimit(const InputWaitLimit &) = delete;
    InputWaitLimit &operator=(const InputWaitLimit &) = delete;

    /// Any thread. False when there is no limit.
    static bool isOver() noexcept;
};
