#pragma once

class FrameMap;
class QIODevice;
class TagStream;

/// The blocks of a FLAC file that the tag library does not hand out: data of other programs and the cue sheet.
namespace FlacBlocks
{
/// Gives them to a newly encoded FLAC file. The tracks of the cue sheet follow the map; those without a place go.
void transfer(QIODevice &source, TagStream &target, const FrameMap &frames);
} // namespace FlacBlocks
