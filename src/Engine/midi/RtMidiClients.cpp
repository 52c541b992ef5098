/*
 * Holds one MIDI output client and one input client, each made on first request and kept until
 * released. createClient() tries ALSA before JACK and passes over a service that is not running.
 * If neither works, the getter returns null and the next call tries again. Listing the ports also
 * refreshes the choice: a client with no port names and no open port is dropped and made anew.
 */
#include "midi/RtMidiClients.h"

#include "foundation/Logger.h"

#include <rtaudio/RtAudio.h>
#include <rtmidi/RtMidi.h>

#include <memory>

#include <unistd.h>

namespace
{
constexpr unsigned kInputQueueLimit = 100;

std::unique_ptr<RtMidiOut> midiOut;
std::unique_ptr<RtMidiIn> midiIn;

/// Asked beforehand, since the library reports a missing service on standard error, again and again.
bool isServiceRunning(RtMidi::Api api)
{
    // The ALSA sequencer is reached through this device file, which must be readable and writable.
    if (api == RtMidi::LINUX_ALSA)
        return ::access("/dev/snd/seq", R_OK | W_OK) == 0;
    // JACK is probed through the audio library: no audio devices counts as no server.
    RtAudio jack(RtAudio::UNIX_JACK);
    return jack.getDeviceCount() > 0;
}

/// The first interface with ports, else the first that works at all.
template <typename Client, typename Create>
std::unique_ptr<Client> createClient(Create create)
{
    std::unique_ptr<Client> firstWorking;
    for (const RtMidi::Api api : {RtMidi::LINUX_ALSA, RtMidi::UNIX_JACK}) {
        // Inside the loop, so that a failure of one interface still leaves the other its turn.
        try {
            if (!isServiceRunning(api))
                continue;
            std::unique_ptr<Client> client = create(api);
            if (client->getPortCount() > 0)
                return client;
            // Kept in reserve only: if ALSA has no ports and JACK has two, the JACK client is
            // returned; if neither has ports, the ALSA one.
            if (!firstWorking)
                firstWorking = std::move(client);
        } catch (const RtMidiError &error) {
            logError(error.getMessage());
        }
    }
    return firstWorking;
}

template <typename Client>
std::vector<std::string> portNames(Client *client)
{
    std::vector<std::string> names;
    if (!client)
        return names;
    try {
        const unsigned count = client->getPortCount();
        for (unsigned port = 0; port < count; ++port)
            names.push_back(client->getPortName(port));
    } catch (const RtMidiError &error) {
        // The names gathered before the error are still returned.
        logError(error.getMessage());
    }
    return names;
}
} // namespace

RtMidiOut *getRtMidiOut()
{
    if (!midiOut) {
        midiOut = createClient<RtMidiOut>(
            [](RtMidi::Api api) { return std::make_unique<RtMidiOut>(api, "RtMidi Output Client"); });
    }
    return midiOut.get();
}

RtMidiIn *getRtMidiIn()
{
    if (!midiIn) {
        midiIn = createClient<RtMidiIn>(
            [](RtMidi::Api api) { return std::make_unique<RtMidiIn>(api, "RtMidi Input Client", kInputQueueLimit); });
    }
    return midiIn.get();
}

// Looks without creating a client, unlike getRtMidiOut().
bool hasRtMidiOut()
{
    return midiOut != nullptr;
}

void releaseRtMidiOut()
{
    // Destroys the client, so pointers obtained from getRtMidiOut() earlier must no longer be
    // used.
    midiOut.reset();
}

void releaseRtMidiIn()
{
    midiIn.reset();
}

std::vector<std::string> midiOutputPortNames()
{
    std::vector<std::string> names = portNames(getRtMidiOut());
    // The other interface may have got ports since the client was made.
    if (names.empty() && midiOut && !midiOut->isPortOpen()) {
        releaseRtMidiOut();
        names = portNames(getRtMidiOut());
    }
    return names;
}

std::vector<std::string> midiInputPortNames()
{
    std::vector<std::string> names = portNames(getRtMidiIn());
    if (names.empty() && midiIn && !midiIn->isPortOpen()) {
        releaseRtMidiIn();
        names = portNames(getRtMidiIn());
    }
    return names;
}

std::string midiPortBaseName(const std::string &name)
{
    // Finds the last character that is neither digit nor colon. In "Synth 20:0" that is the space
    // at index 5, which leaves "Synth"; a name made of digits and colons alone is returned whole.
    const std::size_t end = name.find_last_not_of("0123456789:");
    // "Synth 20:0" loses its tail; "Port 1" keeps the number that is part of its name.
    const bool hasTail = end != std::string::npos && name[end] == ' ' && name.find(':', end) != std::string::npos;
    return hasTail ? name.substr(0, end) : name;
}
