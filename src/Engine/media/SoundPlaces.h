#pragma once

#include <QString>

#include <vector>

class FrameMap;

/// A place in the sound that a file names: a chapter, a region or a cue point.
struct SoundPlace {
    long long start = 0; ///< in frames
    long long end = 0;   ///< behind the last one; a cue point ends where it starts
    QString name = {};

    /// Lets it follow its sound, as much as is left of that. False when nothing is.
    bool follow(const FrameMap &frames);
};

/// The places that a sound or media file has in whatever form, in the order of the document that was made of it.
std::vector<SoundPlace> readPlaces(const QString &path, int sampleRate, const FrameMap &frames);
