#pragma once

#include <cstdint>
#include <string>
#include <vector>

/// Collects events and writes them as a Standard MIDI File of format 1. Times are ticks from the start.
class MidiFileWriter
{
public:
    /// What goes first at the same tick: an end of an earlier note may not silence a new one.
    enum Order { kMeta = 0, kNoteOff = 1, kBend = 2, kNoteOn = 3 };

    explicit MidiFileWriter(int ticksPerQuarter)
        : m_ticksPerQuarter(ticksPerQuarter)
    {
    }

    /// Answers the number of the new track.
    int addTrack();
    void addText(int track, int type, const std::string &text);
    /// The denominator is a power of two.
    void addTimeSignature(int track, int numerator, int denominatorPower, int clocksPerClick, int thirtySeconds);
    void addTempo(int track, int microsecondsPerQuarter);
    /// Notes outside 0..127 and notes without length are left out; false then.
    bool addNote(int track, int channel, int startTick, int endTick, int note, int onVelocity, int offVelocity);
    /// 0..16383, 8192 = no bend. Concerns all notes of the channel, whatever their track.
    void addPitchBend(int track, int channel, int tick, int value);

    std::vector<std::uint8_t> fileData() const;
    /// Throws IOException; a file that was there before stays as it was then.
    void writeFile(const std::string &path) const;

private:
    struct Event {
        int tick;
        Order order;
        std::vector<std::uint8_t> bytes;
    };

    void addMeta(int track, int type, std::vector<std::uint8_t> data);

    int m_ticksPerQuarter;
    std::vector<std::vector<Event>> m_tracks;
};
