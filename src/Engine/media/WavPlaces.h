#pragma once

#include <QByteArray>

#include <vector>

class FrameMap;
class QIODevice;
struct SoundPlace;

/// Places in the sound that the chunks of a WAV file name: cue points, loops, the time of a broadcast.
namespace WavPlaces
{
/// The content of the broadcast chunk for the moved sound; empty when there is none. Its readers expect it before the
/// samples, so it has to be there before they are written.
QByteArray broadcastChunk(QIODevice &source, const FrameMap &frames);
/// Gives a newly written WAV file all chunks of another one that don't describe its samples, with their places moved,
/// except a broadcast chunk when it has one already.
/// What has lost its place goes. False when not all could be written.
bool transferChunks(QIODevice &source, QIODevice &target, const FrameMap &frames);

/// Cue points, and regions where they have a length.
std::vector<SoundPlace> read(QIODevice &device);
/// Adds them to a newly written WAV file without any. False when not all could be written.
bool write(QIODevice &device, const std::vector<SoundPlace> &places);
} // namespace WavPlaces
