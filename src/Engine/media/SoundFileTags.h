#pragma once

#include <QString>

class FrameMap;

/// What a sound file carries besides its sound and this program's settings: tags, pictures, chapters, cue points,
/// broadcast texts and whatever other programs have put there.
namespace SoundFileTags
{
/// Gives it to a newly encoded file without tags, as far as its format can hold it. The places in the sound follow the
/// map; what has lost its place goes. False: the new file is of no use, since not all could be written.
bool transfer(const QString &source, const QString &target, const FrameMap &frames, int sampleRate);
} // namespace SoundFileTags
