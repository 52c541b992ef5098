#pragma once

#include <functional>

// JACK's library does not survive the end of its server: whoever closes a client afterwards waits for minutes or
// crashes. So this process stays away from JACK from then on and leaves the dead clients alone. A server that does not
// answer for some seconds is treated as one that has ended.

/// GUI thread. To be asked before JACK is used; false also after the server was lost. The first call that finds a
/// server keeps an eye on it until the program ends.
bool isJackServerRunning();
/// GUI thread. Asks the server for a sign of life. When false, clients and what they use must stay as they are.
bool canCloseJackClients();
/// GUI thread. For calls that wait for the server's next block of sound, which may take minutes when its sound card is
/// gone or another program holds it up. Returns `ifLost` when the call is given up: it goes on in a thread of its own,
/// and what it uses must stay as it is.
int callJackServer(const std::function<int()> &call, int ifLost);
/// Any thread. The server that this process used has ended or does not answer.
bool isJackServerLost() noexcept;
