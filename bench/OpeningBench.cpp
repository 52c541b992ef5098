#include "../tests/support/TestDocument.h"
#include "Harness.h"

#include "blocks/WaveformEnvelope.h"

#include <memory>

namespace
{
constexpr int kRate = 44100;

/// An hour of mono sound, its peak file, and an empty document.
struct Hour {
    Hour()
    {
        SoundFile file;
        file.info.samplerate = kRate;
        file.info.channels = 1;
        file.info.format = SF_FORMAT_WAV | SF_FORMAT_PCM_16;
        file.open(path, SoundFile::Mode::Write);
        const std::vector<short> minute = testSamples(60 * kRate);
        for (int i = 0; i < 60; ++i)
            file.writef_short(minute.data(), 60 * kRate);
        file.close();
        openFirst();
        envelope.writeFile(peakPath);
    }
    void readBare() const
    {
        SF_INFO info{};
        SNDFILE *file = sf_open(path.toUtf8(), SFM_READ, &info);
        std::vector<float> samples(65536);
        while (sf_readf_float(file, samples.data(), 65536) > 0)
            bench::keep(samples.data());
        sf_close(file);
    }
    void openFirst()
    {
        document.files.openFile(path, true, nullptr, nullptr, nullptr);
        envelope.rebuild(nullptr);
    }
    void openAgain()
    {
        document.files.openFile(path, true, nullptr, nullptr, nullptr);
        envelope.clear();
        if (!envelope.readFile(peakPath))
            std::abort();
    }

    TestDocument document;
    WaveformEnvelope envelope{&document.files};
    QString path = document.path("hour.wav");
    std::string peakPath = document.path("hour.peaks").toStdString();
};

bench::Contest against(void (Hour::*opening)())
{
    const auto hour = std::make_shared<Hour>();
    return {[hour] { hour->readBare(); }, [hour, opening] { (hour.get()->*opening)(); }};
}

const bench::Entry first("open-hour-first", 2.0, [] { return against(&Hour::openFirst); });
const bench::Entry again("open-hour-again", 0.1, [] { return against(&Hour::openAgain); });
} // namespace
