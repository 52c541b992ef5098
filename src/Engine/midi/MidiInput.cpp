/*
 * Turns note messages from a MIDI input port into tones added to or removed from the dispatcher.
 * open() registers a callback that the library runs on its own thread; there the bytes are parsed
 * and the key change is queued, so that apply() reaches the dispatcher on the thread this object
 * lives in. m_open tells close() whether there is a port and a callback to undo.
 */
#include "midi/MidiInput.h"

#include "foundation/Logger.h"
#include "notes/ToneDispatcher.h"
#include "soundservers/RtMidiClients.h"

#include <rtmidi/RtMidi.h>

#include <algorithm>

namespace
{
constexpr unsigned char kNoteOff = 0x80;
constexpr unsigned char kNoteOn = 0x90;
/// MIDI note of C0.
constexpr int kLowestNote = 12;

/// Any thread but those of the audio callbacks.
void logMidiError(RtMidiError::Type type, const std::string &text, void *)
{
    logPrintf(Logger::Message, "RtMidi %i: %s", static_cast<int>(type), text.c_str());
}
} // namespace

MidiInput::MidiInput(ToneDispatcher &dispatcher)
    : m_dispatcher(dispatcher)
{
}

void MidiInput::open(unsigned port)
{
    close();
    RtMidiIn *const client = getRtMidiIn();
    if (!client)
        return;
    client->setErrorCallback(&logMidiError, nullptr);
    client->setCallback(&MidiInput::onMessage, this);
    // Set before the port is opened, so that close() takes the callback back even if opening
    // fails.
    m_open = true;
    client->openPort(port, "RtMidi Input");
}

void MidiInput::close()
{
    if (!m_open)
        return;
    m_open = false;
    if (RtMidiIn *client = getRtMidiIn()) {
        // In this order: the library's thread, which ends with the port, may be about to call.
        client->closePort();
        client->cancelCallback();
    }
}

bool MidiInput::parse(const std::vector<unsigned char> &message, KeyChange &change)
{
    if (message.size() < 3 || (message[0] != kNoteOn && message[0] != kNoteOff))
        return false;
    // Note 69 gives 57, the concert A; notes below 12 all end up on semitone 0.
    change.semitone = std::max(0, message[1] - kLowestNote);
    // A note-on with velocity 0 counts as a release, as is usual in MIDI.
    change.pressed = message[0] == kNoteOn && message[2] > 0;
    return true;
}

void MidiInput::onMessage(double, std::vector<unsigned char> *message, void *userData)
{
    KeyChange change;
    if (!message || !parse(*message, change))
        return;
    auto *const input = static_cast<MidiInput *>(userData);
    // With input as the context object, Qt drops a queued change if the object is destroyed before
    // its turn.
    QMetaObject::invokeMethod(
        input, [input, change] { input->apply(change); }, Qt::QueuedConnection);
}

void MidiInput::apply(const KeyChange &change)
{
    TonePlayer::Tone tone;
    tone.setNote(change.semitone, change.semitone);
    if (change.pressed)
        m_dispatcher.addTone(nullptr, ToneDispatcher::KeyboardTones, tone, true);
    else
        m_dispatcher.removeTone(nullptr, ToneDispatcher::KeyboardTones, tone, true);
}
