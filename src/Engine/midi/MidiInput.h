#pragma once

#include <QObject>

#include <vector>

class ToneDispatcher;

/// Lets the keys of a MIDI keyboard sound and show as tones of group 0. The messages arrive on a thread of the MIDI
/// library and are carried out on the GUI thread; everything else belongs to the GUI thread.
class MidiInput : public QObject
{
public:
    explicit MidiInput(ToneDispatcher &dispatcher);
    ~MidiInput() override { close(); }

    /// Throws what the MIDI library throws.
    void open(unsigned port);
    void close();

    struct KeyChange {
        int semitone = 0; ///< 0 = C0
        bool pressed = false;
    };
    /// Only notes of channel 0 change a key; false for any other message.
    static bool parse(const std::vector<unsigned char> &message, KeyChange &change);

private:
    static void onMessage(double seconds, std::vector<unsigned char> *message, void *userData);

    void apply(const KeyChange &change);

    ToneDispatcher &m_dispatcher;
    bool m_open = false;
};
