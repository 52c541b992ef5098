/*
 * Builds tones from a semitone or from a frequency and keeps groups of them sorted by id. A
 * semitone takes its frequency from the current tuning and has no bend; a frequency is split into
 * the nearest semitone of the standard tuning and a bend for the rest. The group methods share one
 * binary search, which depends on insertTone being the way in.
 */
#include "notes/TonePlayer.h"

#include "foundation/Rounding.h"
#include "notes/FrequencyConverter.h"

#include <algorithm>
#include <cmath>

namespace
{
constexpr double kSemitoneRatio = 1.0594630943592953;
constexpr int kMaxBend = 8191;

double referenceFrequency(const FrequencyConverter &converter, int index)
{
    if (index >= 0 && index < FrequencyConverter::kSemitoneCount)
        return converter.semitoneFrequencies[index];
    // Outside the table the frequency is extrapolated in equal temperament from a1: 12 semitones
    // further up doubles it.
    return converter.a1Freq * std::pow(kSemitoneRatio, index - FrequencyConverter::kConcertA);
}
} // namespace

int pitchBendFromCents(float cents)
{
    // NaN would pass through the clamp and has no integer value; infinities also give no bend.
    if (!std::isfinite(cents))
        return 0;
    // 50 cents give 0.25 * 8191 = 2047.75, rounded to 2048; 200 cents or more give 8191.
    return std::clamp(roundHalfUp(std::clamp(cents, -200.0f, 200.0f) / 200.0 * kMaxBend), -kMaxBend, kMaxBend);
}

void TonePlayer::Tone::setNote(int newId, int index)
{
    init(newId, index, 0, static_cast<float>(referenceFrequency(FrequencyConverter::instance(), index)), 0.0f);
}

void TonePlayer::Tone::setFrequency(int newId, float newFrequency)
{
    id = newId;
    channel = -1;
    tag = 0;
    setFrequencyOnly(newFrequency);
}

void TonePlayer::Tone::setFrequencyOnly(float newFrequency)
{
    const FrequencyConverter &standard = FrequencyConverter::standardInstance();
    frequency = newFrequency;
    semitoneIndex = static_cast<short>(standard.semitoneIndex(newFrequency));
    const double reference = referenceFrequency(standard, semitoneIndex);
    // Zero and negative frequencies have no logarithm and get a bend of 0.
    const double cents = newFrequency > 0 ? intervalInCents(newFrequency / reference) : 0;
    pitchBend = static_cast<short>(pitchBendFromCents(static_cast<float>(cents)));
}

void TonePlayer::Tone::init(int newId, int index, int newTag, float newFrequency, float cents)
{
    id = newId;
    frequency = newFrequency;
    semitoneIndex = static_cast<short>(index);
    pitchBend = static_cast<short>(pitchBendFromCents(cents));
    channel = -1;
    tag = newTag;
}

// Finds the first tone whose id is not smaller: the match if there is one, else the place to
// insert. With ids 3 and 7, looking for 5 yields the place of 7.
TonePlayer::ToneGroup::const_iterator TonePlayer::ToneGroup::positionOf(int id) const
{
    return std::lower_bound(begin(), end(), id, [](const Tone &tone, int wanted) { return tone.id < wanted; });
}

const TonePlayer::Tone *TonePlayer::ToneGroup::findTone(int id) const
{
    const auto position = positionOf(id);
    return position != end() && position->id == id ? &*position : nullptr;
}

bool TonePlayer::ToneGroup::insertTone(const Tone &tone)
{
    const auto position = positionOf(tone.id);
    if (position != end() && position->id == tone.id)
        return false;
    insert(position, tone);
    return true;
}

bool TonePlayer::ToneGroup::removeTone(int id)
{
    const auto position = positionOf(id);
    if (position == end() || position->id != id)
        return false;
    erase(position);
    return true;
}
