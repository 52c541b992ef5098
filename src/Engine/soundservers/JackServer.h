#pragma once

// JACK's library does not survive the end of its server: whoever closes a client afterwards waits for minutes or
// crashes. So this process stays away from JACK from then on and leaves the dead clients alone.

/// GUI thread. To be asked before JACK is used; false also after the server was lost. The first call that finds a
/// server keeps an eye on it until the program ends.
bool isJackServerRunning();
/// Any thread. The server that this process used has ended.
bool isJackServerLost() noexcept;
