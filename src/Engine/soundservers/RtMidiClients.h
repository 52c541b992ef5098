#pragma once

#include <string>
#include <vector>

class RtMidiIn;
class RtMidiOut;

// The program's two clients of the platform's MIDI service, made on first use. GUI thread only.

/// Null when there is no MIDI service. Fetch them anew for every use: listing the ports may replace a client
/// that has no open port.
RtMidiOut *getRtMidiOut();
RtMidiIn *getRtMidiIn();
bool hasRtMidiOut();
void releaseRtMidiOut();
void releaseRtMidiIn();

/// UTF-8 names in port order.
std::vector<std::string> midiOutputPortNames();
std::vector<std::string> midiInputPortNames();
/// Without the client and port numbers at the end, which change between starts.
std::string midiPortBaseName(const std::string &name);
