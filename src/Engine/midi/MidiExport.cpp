#include "midi/MidiExport.h"

#include "foundation/Rounding.h"
#include "midi/MidiFileWriter.h"
#include "notes/TonePlayer.h"
#include "sliders/SliderData.h"

namespace
{
constexpr int kCopyrightText = 2;
constexpr int kInstrumentName = 4;
constexpr int kTicksPerSecond = 100;
constexpr int kMicrosecondsPerQuarter = 1000000;
constexpr int kOnVelocity = 127;
constexpr int kOffVelocity = 64;
constexpr int kBendCentre = 8192;

int toTick(double seconds)
{
    return roundHalfUp(seconds * kTicksPerSecond);
}

/// Sliders fixed on the screen sound where they lie on it. Without a screen they follow each other by the second.
TimeRange timeOf(const SliderData &sliders, const SliderRecord &slider)
{
    const TimeRange shown = sliders.timeRangeOf(slider);
    return shown.duration() > 0 ? shown : TimeRange{slider.rangeBegin, slider.rangeEnd};
}
} // namespace

void exportMidiFile(const SliderData &sliders, const char *path, bool withPitchBend, bool withOvertones)
{
    MidiFileWriter writer(kTicksPerSecond); // a quarter note lasts a second
    const int control = writer.addTrack();
    writer.addText(control, kInstrumentName, "control track");
    writer.addText(control, kCopyrightText, "Quintarion");
    writer.addTimeSignature(control, 4, 2, 18, 8);
    writer.addTempo(control, kMicrosecondsPerQuarter);
    int overtones = -1;
    if (withOvertones) {
        overtones = writer.addTrack();
        writer.addText(overtones, kInstrumentName, "overtones");
    }
    const int fundamentals = writer.addTrack();
    writer.addText(fundamentals, kInstrumentName, "fundamental");

    const auto addPartial = [&writer, &sliders, withPitchBend](int track, const SliderRecord &slider, int lineId) {
        TonePlayer::Tone tone;
        tone.setFrequencyOnly(slider.lineFrequency(lineId));
        const TimeRange time = timeOf(sliders, slider);
        const int start = toTick(time.start);
        const int end = toTick(time.end);
        if (writer.addNote(track, start, end, tone.semitoneIndex + 12, kOnVelocity, kOffVelocity) && withPitchBend)
            writer.addPitchBend(track, start, tone.pitchBend + kBendCentre);
    };
    for (int i = 0; i < sliders.numSliders(); ++i) {
        const SliderRecord &slider = *sliders.getSlider(i);
        addPartial(fundamentals, slider, 0);
        if (withOvertones && slider.numOvertones > 0)
            addPartial(overtones, slider, slider.numOvertones);
    }
    writer.writeFile(path);
}
