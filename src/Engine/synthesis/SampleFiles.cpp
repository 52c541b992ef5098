/*
 * Synthesises practice sounds in memory and stores them as 16-bit FLAC files at 44100 Hz. The
 * entry point ties each file name to a channel count and a function that makes the samples, and
 * calls that function only when the file has to be written. The makers return doubles, interleaved
 * where there are two channels, and the writer derives the frame count from their number.
 */
#include "synthesis/SampleFiles.h"

#include "foundation/Files.h"
#include "foundation/Logger.h"
#include "foundation/Paths.h"
#include "foundation/Rounding.h"
#include "notes/FrequencyConverter.h"
#include "signal/VectorMath.h"

#include <QFileInfo>

#include <sndfile.h>

#include <cmath>
#include <cstdio>
#include <functional>
#include <vector>

namespace
{
constexpr double kTwoPi = 6.283185307179586;
constexpr double kLevel = 0.9;
constexpr int kSampleRate = 44100;
constexpr double kClickTrackSeconds = 30;
constexpr int kClicksPerSecond = 4;
constexpr double kCrossingSeconds = 60;

double temperedHz(int hz)
{
    return FrequencyConverter::standardInstance().temperedFrequency(hz);
}

// Clicks start every 11025 samples, and the first of each four takes the accent's pitch. The
// buffer begins as zeros, so whatever a click leaves unwritten is silence.
std::vector<double> makeClickTrack(double clickSeconds)
{
    std::vector<double> samples(static_cast<std::size_t>(kClickTrackSeconds * kSampleRate));
    const std::size_t distance = kSampleRate / kClicksPerSecond;
    // The least length of a click: 0.01 s gives 441 samples, after which the loop below runs on to
    // the next change of sign.
    const auto length = static_cast<std::size_t>(roundHalfUp(clickSeconds * kSampleRate));
    const double accent = kTwoPi * temperedHz(1246) / kSampleRate;
    const double beat = kTwoPi * temperedHz(831) / kSampleRate;
    for (std::size_t start = 0, click = 0; start < samples.size(); start += distance, ++click) {
        const double step = click % kClicksPerSecond == 0 ? accent : beat;
        for (std::size_t i = 0; start + i < samples.size(); ++i) {
            const double value = kLevel * std::sin(step * static_cast<double>(i));
            // The click ends where its sine wave next changes its sign.
            if (i >= length && samples[start + i - 1] * value < 0)
                break;
            samples[start + i] = value;
        }
    }
    return samples;
}

/// Left the steady tone, right the gliding one.
std::vector<double> makeCrossingFrequencies(double steadyHz, double startHz, double endHz)
{
    const auto frames = static_cast<std::size_t>(kCrossingSeconds * kSampleRate);
    std::vector<double> steady(frames);
    double steadyPhase = 0;
    vectormath::tone(steady.data(), static_cast<int>(frames), kLevel, steadyHz / kSampleRate, steadyPhase);
    std::vector<double> samples;
    samples.reserve(2 * frames);
    double phase = 0;
    for (std::size_t i = 0; i < frames; ++i) {
        samples.push_back(steady[i]);
        samples.push_back(kLevel * std::sin(phase));
        const double place = static_cast<double>(i) / static_cast<double>(frames);
        // Adding up the phase keeps the wave continuous while its frequency moves. Half-way from
        // 415 to 466 Hz the step is that of 440.5 Hz. The sine of the current frequency times the
        // elapsed time would glide twice as far.
        phase += kTwoPi / kSampleRate * (startHz + (endHz - startHz) * place);
    }
    return samples;
}

bool writeFlac16(const std::string &path, const std::vector<double> &samples, int channels)
{
    // The user's copy can be protected against writing.
    std::remove(path.c_str());
    SF_INFO info{};
    info.samplerate = kSampleRate;
    info.channels = channels;
    info.format = SF_FORMAT_FLAC | SF_FORMAT_PCM_16;
    // The library counts frames, not values: 60 s in stereo are 5292000 values but 2646000 frames.
    const sf_count_t frames = static_cast<sf_count_t>(samples.size()) / channels;
    SNDFILE *const file = sf_open(path.c_str(), SFM_WRITE, &info);
    bool written = file && sf_writef_double(file, samples.data(), frames) == frames;
    // The file is closed even after a short write, and a failing close makes the result false as
    // well.
    written = file && sf_close(file) == 0 && written;
    if (!written)
        logErrorf("The sample file '%s' could not be written", path.c_str());
    return written;
}
} // namespace

bool writeSampleFiles(const std::string &folder, bool replace)
{
    const std::string path = withTrailingSlash(folder);
    createFolderForFile(path + "dummy.txt");
    bool complete = true;
    const auto write = [&](const char *name, int channels, const std::function<std::vector<double>()> &make) {
        // A failure does not keep the later files from being written, because &= evaluates its
        // right side even when complete is already false.
        if (replace || !QFileInfo::exists(QString::fromStdString(path + name)))
            complete &= writeFlac16(path + name, make(), channels);
    };
    write("04a_clickTrack10.flac", 1, [] { return makeClickTrack(0.01); });
    write("04b_clickTrack20.flac", 1, [] { return makeClickTrack(0.02); });
    write("05c_crossingFrequenciesMerged.flac", 2,
          [] { return makeCrossingFrequencies(temperedHz(440), temperedHz(415), temperedHz(466)); });
    return complete;
}
