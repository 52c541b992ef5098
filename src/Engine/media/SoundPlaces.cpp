#include "media/SoundPlaces.h"

#include "blocks/FrameMap.h"
#include "media/MediaProbe.h"
#include "media/SoundFileComment.h"
#include "media/WavChunks.h"
#include "media/WavPlaces.h"
#include "soundfile/SoundFile.h"

#include <QFile>

#include <algorithm>

namespace
{
std::vector<SoundPlace> readAiffMarkers(const QString &path)
{
    std::vector<SoundPlace> places;
    SoundFile file;
    quint32 count = 0;
    if (!file.open(path, SoundFile::Mode::Read) ||
        sf_command(file.handle(), SFC_GET_CUE_COUNT, &count, sizeof(count)) != SF_TRUE)
        return places;
    // A record has room for 100 points, and goes on behind its end.
    std::vector<SF_CUES> cues(1 + count / 100);
    sf_command(file.handle(), SFC_GET_CUE, cues.data(), static_cast<int>(cues.size() * sizeof(SF_CUES)));
    const SF_CUE_POINT *const points = cues.front().cue_points;
    for (quint32 i = 0; i < std::min(count, cues.front().cue_count); ++i) {
        const QByteArray name(points[i].name, static_cast<int>(qstrnlen(points[i].name, sizeof(points[i].name))));
        places.push_back({points[i].sample_offset, points[i].sample_offset, SoundFileComment::toUtf8(name)});
    }
    return places;
}
} // namespace

bool SoundPlace::follow(const FrameMap &frames)
{
    if (end <= start) {
        start = end = frames.map(start);
        return start >= 0;
    }
    const FrameRange left = frames.map(start, end);
    start = left.start;
    end = left.end;
    return !left.isEmpty();
}

std::vector<SoundPlace> readPlaces(const QString &path, int sampleRate, const FrameMap &frames)
{
    std::vector<SoundPlace> places;
    QFile file(path);
    if (file.open(QIODevice::ReadOnly) && file.peek(4) == "FORM")
        places = readAiffMarkers(path);
    else if (WavChunks::isWav(file))
        places = WavPlaces::read(file);
    MediaProbe probe;
    if (places.empty() && probe.open(path))
        places = probe.chapters(sampleRate);
    places.erase(std::remove_if(places.begin(), places.end(), [&](SoundPlace &place) { return !place.follow(frames); }),
                 places.end());
    std::stable_sort(places.begin(), places.end(),
                     [](const SoundPlace &a, const SoundPlace &b) { return a.start < b.start; });
    return places;
}
