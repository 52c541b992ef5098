/*
 * Derives a line's note, label and colours from its frequency and state. Note and cents are
 * computed in the constructor, so a later change of frequency alone leaves them as they were,
 * while the colours are worked out at each call.
 */
#include "rulers/Line.h"

#include "colours/ColorTable.h"
#include "notes/FrequencyConverter.h"

#include <cmath>

Line::Line(float value)
    : frequency(value)
    , semitone(0)
    , cents(0)
{
    // Written this way to catch NaN as well; such values have no logarithm and keep semitone and
    // cents at 0.
    if (!(value > 0))
        return;
    const FrequencyConverter &converter = FrequencyConverter::standardInstance();
    semitone = converter.semitoneIndex(value);
    cents = static_cast<float>(1200 * std::log2(value / converter.semitoneFrequencies[std::size_t(semitone)]));
}

Line::Line(int lineId, float hz, quint32 lineRgb, quint32 labelRgb, int range, float rangeCents)
    : Line(hz)
{
    id = lineId;
    lineColor = lineRgb;
    labelColor = labelRgb;
    voiceRange = range;
    voiceRangeCents = rangeCents;
    labelShown = true;
}

void Line::makeLabel(const FrequencyLabelParts &parts)
{
    label = formatFrequencyLabel(parts, frequency, id, voiceRange, voiceRangeCents);
}

void Line::copySelectionFrom(const Line &other)
{
    if (id != other.id)
        return;
    selected = other.selected;
    matching = other.matching;
}

quint32 Line::getLabelColor() const
{
    // Sounding wins over selected. A new line has mark 0 while the counter starts at 1, so it does
    // not count as sounding.
    if ((selected && playSelectedHighlight) || (focus && playFocusHighlight) || playMark == labelPlayCounter)
        return ColorTable::getColor(ColorTable::Playing);
    return selected ? ColorTable::getColor(ColorTable::Selected) : labelColor;
}

quint32 Line::getLineColor() const
{
    return matching ? ColorTable::getColor(ColorTable::MatchingLine) : lineColor;
}
