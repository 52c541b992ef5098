#include "soundservers/RtMidiClients.h"

#include "foundation/Logger.h"
#include "soundservers/JackServer.h"

#include <rtmidi/RtMidi.h>

#include <memory>

#include <unistd.h>

namespace
{
/// Asked beforehand, since the library reports a missing service on standard error, again and again.
bool isServiceRunning(RtMidi::Api api)
{
    return api == RtMidi::UNIX_JACK ? isJackServerRunning() : ::access("/dev/snd/seq", R_OK | W_OK) == 0;
}

/// The first interface with ports, else the first that works at all.
template <typename Client>
std::unique_ptr<Client> createClient()
{
    std::unique_ptr<Client> firstWorking;
    for (const RtMidi::Api api : {RtMidi::LINUX_ALSA, RtMidi::UNIX_JACK}) {
        try {
            if (!isServiceRunning(api))
                continue;
            auto client = std::make_unique<Client>(api);
            if (client->getPortCount() > 0)
                return client;
            if (!firstWorking)
                firstWorking = std::move(client);
        } catch (const RtMidiError &error) {
            logError(error.getMessage());
        }
    }
    return firstWorking;
}

/// Keeps a client from its first use until it is released or the program ends.
template <typename Client>
class ClientHolder
{
public:
    ~ClientHolder() { release(); }

    Client *get()
    {
        if (isJackClient() && isJackServerLost())
            release();
        if (!m_client)
            m_client = createClient<Client>();
        return m_client.get();
    }

    void release()
    {
        // Destroying it would crash. It stays known, since nobody may take it for a leak.
        static auto *const deadClients = new std::vector<Client *>;
        if (isJackClient() && !canCloseJackClients())
            deadClients->push_back(m_client.release());
        m_client.reset();
    }

    bool exists() const { return m_client != nullptr; }

    std::vector<std::string> portNames()
    {
        std::vector<std::string> names = listPorts();
        // The other interface may have got ports since the client was made.
        if (names.empty() && m_client && !m_client->isPortOpen()) {
            release();
            names = listPorts();
        }
        return names;
    }

private:
    bool isJackClient() const { return m_client && m_client->getCurrentApi() == RtMidi::UNIX_JACK; }

    std::vector<std::string> listPorts()
    {
        std::vector<std::string> names;
        Client *client = get();
        try {
            const unsigned count = client ? client->getPortCount() : 0;
            for (unsigned port = 0; port < count; ++port)
                names.push_back(client->getPortName(port));
        } catch (const RtMidiError &error) {
            logError(error.getMessage());
        }
        return names;
    }

    std::unique_ptr<Client> m_client;
};

ClientHolder<RtMidiOut> midiOut;
ClientHolder<RtMidiIn> midiIn;
} // namespace

RtMidiOut *getRtMidiOut()
{
    return midiOut.get();
}

RtMidiIn *getRtMidiIn()
{
    return midiIn.get();
}

bool hasRtMidiOut()
{
    return midiOut.exists();
}

void releaseRtMidiOut()
{
    midiOut.release();
}

void releaseRtMidiIn()
{
    midiIn.release();
}

std::vector<std::string> midiOutputPortNames()
{
    return midiOut.portNames();
}

std::vector<std::string> midiInputPortNames()
{
    return midiIn.portNames();
}

std::string midiPortBaseName(const std::string &name)
{
    const std::size_t end = name.find_last_not_of("0123456789:");
    // "Synth 20:0" loses its tail; "Port 1" keeps the number that is part of its name.
    const bool hasTail = end != std::string::npos && name[end] == ' ' && name.find(':', end) != std::string::npos;
    return hasTail ? name.substr(0, end) : name;
}
