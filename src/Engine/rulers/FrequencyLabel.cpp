/*
 * Builds label texts in a fixed buffer and turns them into a QString only at the end.
 * formatFrequencyLabel() looks up the real note and cents, widestFrequencyLabel() puts in wide
 * ones, and both leave order, spacing and punctuation to writeLabel(), so that measured and drawn
 * labels share one layout. shorterFrequencyLabels() works on the parts alone and writes no text.
 */
#include "rulers/FrequencyLabel.h"

#include "foundation/Rounding.h"
#include "notes/FrequencyConverter.h"
#include "schemas/AmbitusData.h"

#include <algorithm>
#include <charconv>
#include <cmath>
#include <cstdlib>
#include <string_view>

namespace
{

/// Longer labels are cut.
constexpr std::size_t kLabelSize = 150;

/// A text of limited length without allocations: sliders make thousands of labels at once.
class LabelWriter
{
public:
    // copy() returns how many bytes fitted, so m_length cannot pass kLabelSize. text() passes the
    // length on, so no terminating null is needed.
    void add(std::string_view text) { m_length += text.copy(m_text + m_length, kLabelSize - m_length); }
    void add(int number) { addNumber(number); }
    void addSigned(int number)
    {
        if (number >= 0)
            add("+");
        add(number);
    }
    /// To the nearest whole number.
    void addRounded(double number) { addNumber(number, std::chars_format::fixed, 0); }
    QString text() const { return QString::fromUtf8(m_text, static_cast<int>(m_length)); }

private:
    template <typename... Number>
    void addNumber(Number... number)
    {
        m_length =
            static_cast<std::size_t>(std::to_chars(m_text + m_length, m_text + kLabelSize, number...).ptr - m_text);
    }

    char m_text[kLabelSize];
    std::size_t m_length = 0;
};

void addPartialNumber(LabelWriter &writer, int lineId)
{
    // Id 2 gives "3", id 0 gives "1" and id -2 gives "1/3".
    if (lineId < 0)
        writer.add("1/");
    writer.add(std::abs(lineId) + 1);
}

QString writeLabel(const FrequencyLabelParts &parts, const char *note, double cents, double frequency, int lineId,
                   int voiceRange, double voiceRangeCents)
{
    LabelWriter writer;
    if (!parts.noteName && !parts.frequency) {
        if (parts.partialNumber)
            addPartialNumber(writer, lineId);
    } else {
        writer.add(" ");
        if (parts.partialNumber) {
            addPartialNumber(writer, lineId);
            writer.add(": ");
        }
        if (parts.noteName) {
            writer.add(note);
            if (parts.cents && std::abs(cents) >= 1) {
                writer.addSigned(roundHalfUp(cents));
                writer.add("ct");
            }
        }
        if (parts.frequency) {
            writer.add(parts.noteName ? " (" : "");
            writer.addRounded(frequency);
            writer.add(parts.noteName ? "Hz)" : "Hz");
        }
        writer.add(" ");
    }
    const auto &ranges = currentAmbitusData.ranges;
    // An index of -1, or one beyond the current ranges, adds nothing. The range follows the
    // closing space of the note, as in " 3: A4 - Bass+5ct  ".
    if (parts.partialNumber && parts.voiceRange && voiceRange >= 0 && voiceRange < static_cast<int>(ranges.size())) {
        const Options::AmbitusData::Range &range = ranges[static_cast<std::size_t>(voiceRange)];
        const std::string &name = range.translatedName.empty() ? range.name : range.translatedName;
        writer.add("- ");
        writer.add(name);
        writer.addSigned(roundHalfUp(voiceRangeCents));
        writer.add("ct  ");
    }
    return writer.text();
}

} // namespace

QString formatFrequencyLabel(const FrequencyLabelParts &parts, double frequency, int lineId, int voiceRange,
                             double voiceRangeCents)
{
    const char *note = "";
    double cents = 0;
    // Zero, negative values and NaN have no note: the name stays empty and the cents 0.
    if (parts.noteName && frequency > 0) {
        const FrequencyConverter &converter = FrequencyConverter::instance();
        const int semitone = converter.semitoneIndex(frequency);
        note = converter.noteName(semitone).c_str();
        // 442 Hz against a semitone at 440 Hz gives 7.85 cents, written as "+8ct".
        cents = 1200 * std::log2(frequency / converter.semitoneFrequencies[static_cast<std::size_t>(semitone)]);
    }
    return writeLabel(parts, note, cents, frequency, lineId, voiceRange, voiceRangeCents);
}

std::vector<FrequencyLabelParts> shorterFrequencyLabels(FrequencyLabelParts parts)
{
    std::vector<FrequencyLabelParts> labels{parts};
    // Removals add up in parts, a copy of the caller's, and each one appends a further label. A
    // part that is not shown adds no duplicate, and the last one that carries text is kept.
    const auto leaveOut = [&](bool FrequencyLabelParts::*part, bool isLast) {
        if (parts.*part && !isLast) {
            parts.*part = false;
            labels.push_back(parts);
        }
    };
    // The voice range can always go, since writeLabel() shows it only next to a partial number.
    // With all parts on, five labels result and the last is the bare note; with no note but a
    // frequency, the frequency stays.
    leaveOut(&FrequencyLabelParts::voiceRange, false);
    leaveOut(&FrequencyLabelParts::frequency, !parts.noteName);
    leaveOut(&FrequencyLabelParts::cents, !parts.noteName);
    leaveOut(&FrequencyLabelParts::partialNumber, !parts.noteName && !parts.frequency);
    return labels;
}

QString widestFrequencyLabel(const FrequencyLabelParts &parts, double frequency, int lineId)
{
    constexpr int kSemitonesPerOctave = 12;
    constexpr int kSharpG = 8;
    const FrequencyConverter &converter = FrequencyConverter::instance();
    // Some notations write high and low octaves longer.
    const int octave = frequency > 0 ? converter.semitoneIndex(frequency) / kSemitonesPerOctave : 0;
    // Index 69 lies in octave 5 and gives 5 * 12 + 8 = 68. The minimum keeps an incomplete top
    // octave within the table.
    const int semitone = std::min(octave * kSemitonesPerOctave + kSharpG, FrequencyConverter::kSemitoneCount - 1);
    return writeLabel(parts, converter.noteName(semitone).c_str(), 99, frequency, lineId, -1, 0);
}
