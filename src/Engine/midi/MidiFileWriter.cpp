#include "midi/MidiFileWriter.h"

#include "xml/TextFiles.h"

#include <algorithm>

namespace
{
using Bytes = std::vector<std::uint8_t>;

constexpr int kTempoMeta = 0x51;
constexpr int kTimeSignatureMeta = 0x58;

void appendBigEndian(Bytes &bytes, std::uint32_t value, int size)
{
    for (int shift = 8 * (size - 1); shift >= 0; shift -= 8)
        bytes.push_back(static_cast<std::uint8_t>(value >> shift));
}

/// Seven bits a byte, the highest first; all but the last carry bit 7.
void appendVariableLength(Bytes &bytes, std::uint32_t value)
{
    for (int shift = 28; shift > 0; shift -= 7) {
        if (value >> shift)
            bytes.push_back(static_cast<std::uint8_t>(0x80 | ((value >> shift) & 0x7F)));
    }
    bytes.push_back(static_cast<std::uint8_t>(value & 0x7F));
}

void appendChunk(Bytes &bytes, const char *type, const Bytes &content)
{
    bytes.insert(bytes.end(), type, type + 4);
    appendBigEndian(bytes, static_cast<std::uint32_t>(content.size()), 4);
    bytes.insert(bytes.end(), content.begin(), content.end());
}

std::uint8_t dataByte(int value)
{
    return static_cast<std::uint8_t>(value & 0x7F);
}

std::uint8_t statusByte(int type, int channel)
{
    return static_cast<std::uint8_t>(type | (channel & 0x0F));
}
} // namespace

int MidiFileWriter::addTrack()
{
    m_tracks.emplace_back();
    return static_cast<int>(m_tracks.size()) - 1;
}

void MidiFileWriter::addMeta(int track, int type, std::vector<std::uint8_t> data)
{
    Event event{0, kMeta, {0xFF, static_cast<std::uint8_t>(type)}};
    appendVariableLength(event.bytes, static_cast<std::uint32_t>(data.size()));
    event.bytes.insert(event.bytes.end(), data.begin(), data.end());
    m_tracks[static_cast<std::size_t>(track)].push_back(std::move(event));
}

void MidiFileWriter::addText(int track, int type, const std::string &text)
{
    addMeta(track, type, Bytes(text.begin(), text.end()));
}

void MidiFileWriter::addTimeSignature(int track, int numerator, int denominatorPower, int clocksPerClick,
                                      int thirtySeconds)
{
    addMeta(track, kTimeSignatureMeta,
            {dataByte(numerator), dataByte(denominatorPower), dataByte(clocksPerClick), dataByte(thirtySeconds)});
}

void MidiFileWriter::addTempo(int track, int microsecondsPerQuarter)
{
    Bytes data;
    appendBigEndian(data, static_cast<std::uint32_t>(microsecondsPerQuarter), 3);
    addMeta(track, kTempoMeta, std::move(data));
}

bool MidiFileWriter::addNote(int track, int channel, int startTick, int endTick, int note, int onVelocity,
                             int offVelocity)
{
    if (note < 0 || note > 127 || startTick < 0 || endTick <= startTick)
        return false;
    auto &events = m_tracks[static_cast<std::size_t>(track)];
    events.push_back({startTick, kNoteOn, {statusByte(0x90, channel), dataByte(note), dataByte(onVelocity)}});
    events.push_back({endTick, kNoteOff, {statusByte(0x80, channel), dataByte(note), dataByte(offVelocity)}});
    return true;
}

void MidiFileWriter::addPitchBend(int track, int channel, int tick, int value)
{
    m_tracks[static_cast<std::size_t>(track)].push_back(
        {tick, kBend, {statusByte(0xE0, channel), dataByte(value), dataByte(value >> 7)}});
}

std::vector<std::uint8_t> MidiFileWriter::fileData() const
{
    Bytes header;
    appendBigEndian(header, 1, 2);
    appendBigEndian(header, static_cast<std::uint32_t>(m_tracks.size()), 2);
    appendBigEndian(header, static_cast<std::uint32_t>(m_ticksPerQuarter), 2);
    Bytes file;
    appendChunk(file, "MThd", header);
    for (std::vector<Event> events : m_tracks) {
        std::stable_sort(events.begin(), events.end(), [](const Event &a, const Event &b) {
            return a.tick != b.tick ? a.tick < b.tick : a.order < b.order;
        });
        Bytes track;
        int tick = 0;
        for (const Event &event : events) {
            appendVariableLength(track, static_cast<std::uint32_t>(event.tick - tick));
            track.insert(track.end(), event.bytes.begin(), event.bytes.end());
            tick = event.tick;
        }
        track.insert(track.end(), {0x00, 0xFF, 0x2F, 0x00});
        appendChunk(file, "MTrk", track);
    }
    return file;
}

void MidiFileWriter::writeFile(const std::string &path) const
{
    const Bytes data = fileData();
    replaceFileContent(QString::fromStdString(path),
                       QByteArray(reinterpret_cast<const char *>(data.data()), static_cast<int>(data.size())));
}
