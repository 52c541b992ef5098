/*
 * Fills a colour table from sliders that can be edited, or from a generator formula.
 * renderColorTable sorts the sliders, makes a segment of each pair of neighbours, fills the table,
 * then applies gamma and fades in the first entries. The segments stay in m_segments, where
 * colorAt looks up the colour for a new slider, so its answers follow the last rendering. Editing
 * works through selected, a pointer into the slider list, which relies on list nodes keeping their
 * addresses. Dragging expects end points at exactly 0 and 1.
 */
#include "colours/ColorGradientModel.h"

#include "colours/ColorHelpers.h"
#include "colours/ColorLookupTable.h"
#include "colours/PitchColors.h"
#include "foundation/Rounding.h"

#include <QPoint>

#include <algorithm>
#include <cmath>
#include <cstdlib>

namespace
{
constexpr quint32 kColorMask = 0xFFFFFF;
constexpr quint32 kOpaque = 0xFF000000;
constexpr quint32 kBlack = 0;
constexpr quint32 kWhite = 0xFFFFFF;
/// A click farther from the centre of a handle than this doesn't hit it.
constexpr int kMaxHitDistance = 1000;

int lastSliderId = 0;

bool isEndPoint(const ColorGradientModel::Slider &slider)
{
    return slider.pos == 0.0 || slider.pos == 1.0;
}

/// Channels between two packed colours, t in 0..1; alpha 0.
quint32 blend(quint32 from, quint32 to, double t)
{
    quint32 color = 0;
    for (int shift = 0; shift < 24; shift += 8) {
        const int a = from >> shift & 0xFF;
        const int b = to >> shift & 0xFF;
        // Adding 0.5 before cutting off rounds to the nearest value: halfway from 0 to 255 gives
        // 128. A t above 1 could overflow into the next channel.
        color |= quint32(t * (b - a) + a + 0.5) << shift;
    }
    return color;
}

/// Leading entries that fade in from the background.
void renderBackgroundRamp(ColorLookupTable &table, quint32 background, quint32 color)
{
    for (int i = 0; i < table.rampCount; ++i) {
        // i stays below rampCount, so the ramp stops one step short of the full colour, which
        // comes with the entry after it. With 4 entries, the second has t 0.25 and alpha 64.
        const double t = double(i) / table.rampCount;
        table.entries[i] = blend(background, color, t) | quint32(roundHalfUp(t * 255)) << 24;
    }
}
} // namespace

ColorGradientModel::Slider::Slider(double position, quint32 packedColor)
    : id(++lastSliderId)
    , pos(position)
    , color(packedColor & kColorMask)
{
}

ColorGradientModel::ColorGradientModel(bool loadDefault)
{
    if (loadDefault)
        loadBuiltInDefault();
}

ColorGradientModel::ColorGradientModel(const ColorGradientModel &other)
    : LoadableFromXML(other)
{
    *this = other;
}

ColorGradientModel &ColorGradientModel::operator=(const ColorGradientModel &other)
{
    if (this == &other)
        return *this;
    // The selection points into the old list, which is about to go. That of the other model isn't
    // copied, as it points into a list this model doesn't own.
    clearEditState();
    sliders = other.sliders;
    m_segments = other.m_segments;
    m_interpolation = other.m_interpolation;
    readOnly = other.readOnly;
    isDefault = other.isDefault;
    linkedColors = other.linkedColors;
    useGenerator = other.useGenerator;
    generator = other.generator;
    gamma = other.gamma;
    offset = other.offset;
    range = other.range;
    return *this;
}

// The assignment also drops the edit state, through operator=. The constructor's default argument
// must be false, or this would call itself without end.
void ColorGradientModel::loadBuiltInDefault()
{
    *this = ColorGradientModel();
    readOnly = true;
    isDefault = true;
    // Each band of colour covers one doubling of the value.
    sliders.emplace_back(0.0, kBlack);
    sliders.emplace_back(0.03125, kBlack);
    sliders.emplace_back(0.0625, 0xFF0000);
    sliders.emplace_back(0.125, 0x00FF00);
    sliders.emplace_back(0.25, 0x00FFFF);
    sliders.emplace_back(0.5, 0x0080FF);
    sliders.emplace_back(1.0, 0x0000FF);
}

void ColorGradientModel::clearEditState()
{
    selected = nullptr;
    m_savedEndColor.reset();
}

void ColorGradientModel::renderColorTable(ColorLookupTable &table, quint32 background, float alphaFraction)
{
    background &= kColorMask;
    if (useGenerator) {
        renderGenerator(table, background);
    } else {
        sortSliders();
        renderGradient(table, background);
    }
    if (gamma != 1.0)
        table.applyGamma(gamma);

    // Replaces the alpha of the leading entries, the background ramp's included, and keeps their
    // colour. With 256 entries and a fraction of 0.25, 64 entries fade; entry 32 gets 127.5,
    // rounded to 128.
    const int fading = std::min(roundHalfUp(float(table.entries.size()) * alphaFraction), int(table.entries.size()));
    for (int i = 0; i < fading; ++i) {
        const float alpha = float(i) / float(fading) * 255.0f;
        // Rounded like this, the compiler takes several entries at once.
        table.entries[i] = (table.entries[i] & kColorMask) | quint32(int(double(alpha) + 0.5)) << 24;
    }
}

void ColorGradientModel::renderGradient(ColorLookupTable &table, quint32 background)
{
    // Emptied before the early return, so that with fewer than two sliders the table is 0
    // throughout and colorAt finds no segment.
    m_segments.clear();
    table.entries.assign(table.count, 0);
    if (sliders.size() < 2)
        return;
    for (auto from = sliders.begin(), to = std::next(from); to != sliders.end(); ++from, ++to)
        m_segments.emplace_back(from->color, to->color, from->pos, to->pos);

    const int steps = table.count - table.rampCount;
    int begin = 0;
    for (std::size_t i = 0; i < m_segments.size(); ++i) {
        int end = steps;
        if (i + 1 < m_segments.size()) {
            const double next = m_segments[i + 1].start();
            // Starts one entry early; the loop then finds the exact limit with the division that
            // rendering uses. For 256 steps and a next start of 0.5 it goes from 127 to 129, so
            // entry 128, exactly on the slider, belongs to the earlier segment, as in colorAt.
            // Clamping to begin leaves a segment between two sliders at one position empty.
            end = static_cast<int>(std::clamp<double>(next * steps - 1, begin, steps));
            while (end < steps && double(end) / steps <= next)
                ++end;
        }
        renderSegment(m_segments[i], begin, end, steps, table.entries.data() + table.rampCount);
        begin = end;
    }

    if (m_interpolation == None)
        renderBackgroundRamp(table, background, sliders.front().color);
    else
        std::fill_n(table.entries.begin(), table.rampCount, background | kOpaque);
}

/// The segment is a copy, so that the compiler sees that no entry changes it, and takes several entries at once.
void ColorGradientModel::renderSegment(LinearColorRamp segment, int begin, int end, int steps, quint32 *entries) const
{
    if (m_interpolation == Linear) {
        for (int i = begin; i < end; ++i)
            entries[i] = segment.colorAt(double(i) / steps) | kOpaque;
    } else {
        for (int i = begin; i < end; ++i)
            entries[i] = colorIn(segment, double(i) / steps) | kOpaque;
    }
}

void ColorGradientModel::renderGenerator(ColorLookupTable &table, quint32 background) const
{
    table.entries.resize(table.count);
    const int steps = table.count - table.rampCount;
    if (generator == 0 && steps > 1) {
        const double last = steps - 1;
        for (int i = 0; i < steps; ++i) {
            // The terms add up to offset + i * range / last, so the first entry lies at offset and
            // the last at offset + range. With 0.25 and 0.5, the middle entry gets 0.5.
            const double h = offset + (i - last / 2) * (range / last) + range / 2;
            // Positions wrap around: 1.25 becomes 0.25, and -0.25 becomes 0.75.
            const double phase = std::fmod(h < 0 ? h + 1 : h, 1.0);
            table.entries[table.rampCount + i] = packColor(sinebowColor(phase));
        }
    }
    if (table.rampCount > 0 && steps > 0)
        renderBackgroundRamp(table, background, table.entries[table.rampCount]);
}

quint32 ColorGradientModel::colorIn(const LinearColorRamp &segment, double x) const
{
    switch (m_interpolation) {
    case None:
        return segment.stepColorAt(x);
    case Smooth:
        return segment.smoothColorAt(x);
    default:
        return segment.colorAt(x);
    }
}

quint32 ColorGradientModel::colorAt(double x) const
{
    // Left of the first slider, or with no segments, the answer is 0. Right of the last slider the
    // last segment still answers.
    if (m_segments.empty() || x < m_segments.front().start())
        return 0;
    std::size_t segment = 0;
    while (segment + 1 < m_segments.size() && x > m_segments[segment + 1].start())
        ++segment;
    return colorIn(m_segments[segment], x);
}

ColorGradientModel::Slider *ColorGradientModel::sliderAt(const QPoint &p)
{
    if (useGenerator)
        return nullptr;
    Slider *best = nullptr;
    int bestDistance = kMaxHitDistance;
    for (Slider &slider : sliders) {
        const bool inside =
            p.x() >= slider.left && p.x() <= slider.right && p.y() >= slider.top && p.y() <= slider.bottom;
        // Handles can overlap; the one whose centre is vertically nearest wins, and on a tie the
        // earlier one in the list.
        const int distance = std::abs(p.y() - slider.center);
        if (inside && distance < bestDistance) {
            best = &slider;
            bestDistance = distance;
        }
    }
    return best;
}

ColorGradientModel::Slider *ColorGradientModel::sliderAtOrAdd(const QPoint &p, double x)
{
    if (useGenerator)
        return nullptr;
    if (Slider *found = sliderAt(p))
        return found;
    // colorAt is asked before the list changes, so the new slider takes the colour the gradient
    // had here when last rendered.
    sliders.emplace_back(x, colorAt(x));
    selected = &sliders.back();
    return selected;
}

// An inner slider dragged to 0, 1 or beyond merges into that end point, and dragging the end back
// inside undoes this. Say a slider of colour A leaves at the left, where the end has B: the end
// becomes A and B is saved. Pulled back to 0.2, a new slider gets A and the end has B again.
void ColorGradientModel::dragSelectedSlider(double x)
{
    if (!selected)
        return;
    const bool outside = x <= 0 || x >= 1;
    if (isEndPoint(*selected)) {
        if (outside)
            return;
        // The end point stays; its colour leaves with a new slider.
        sliders.emplace_back(x, selected->color);
        selected->color = m_savedEndColor.value_or(selected->color);
        m_savedEndColor.reset();
        selected = &sliders.back();
        return;
    }
    if (!outside) {
        selected->pos = x;
        return;
    }

    // Copied before selected moves on to the end point; remove_if finds the slider by this number
    // afterwards.
    const int draggedId = selected->id;
    const quint32 draggedColor = selected->color;
    sortSliders();
    // Needs both end points in the list. Otherwise front or back could be the dragged slider
    // itself, which is removed below while selected points to it.
    selected = x <= 0 ? &sliders.front() : &sliders.back();
    if (!m_savedEndColor)
        m_savedEndColor = selected->color;
    selected->color = draggedColor;
    sliders.remove_if([draggedId](const Slider &slider) { return slider.id == draggedId; });
}

void ColorGradientModel::removeSelectedSlider()
{
    if (!selected || isEndPoint(*selected))
        return;
    // Erasing takes an iterator, so the list is searched for the node that selected points to. The
    // slider behind it becomes the selection.
    auto next = sliders.begin();
    while (next != sliders.end() && &*next != selected)
        ++next;
    if (next != sliders.end())
        next = sliders.erase(next);
    selected = next == sliders.end() ? nullptr : &*next;
}

void ColorGradientModel::spaceEvenly()
{
    if (sliders.size() < 2)
        return;
    sortSliders();
    const double distance = 1.0 / double(sliders.size() - 1);
    double pos = 0;
    for (Slider &slider : sliders) {
        // End points are left alone, since the running sum can miss 1 by a rounding error and
        // isEndPoint compares exactly. Five sliders get 0, 0.25, 0.5, 0.75 and 1.
        if (!isEndPoint(slider))
            slider.pos = pos;
        pos += distance;
    }
}

void ColorGradientModel::reverseColors()
{
    std::vector<quint32> colors;
    for (const Slider &slider : sliders)
        colors.push_back(slider.color);
    auto color = colors.rbegin();
    for (Slider &slider : sliders)
        slider.color = *color++;
}

void ColorGradientModel::clearSliders()
{
    clearEditState();
    sliders.clear();
    m_segments.clear();
    // loadFromElement counts on Linear here: the older value true keeps it.
    m_interpolation = Linear;
}

void ColorGradientModel::slidersFromTable(const ColorLookupTable &table, int n)
{
    clearEditState();
    sliders.clear();
    const double steps = table.count - table.rampCount;
    for (int i = 0; i < n; ++i) {
        // Reduces to i * steps / n: with 256 steps and n of 5, the last slider takes entry 205 and
        // sits at position 1. n must be at least 2, as the position divides by n - 1.
        const int entry = roundHalfUp((i - n / 2.0) * steps / n + steps / 2);
        sliders.emplace_back(double(i) / (n - 1), table.entries[entry]);
    }
}

void ColorGradientModel::setInterpolation(int mode)
{
    if (mode >= None && mode <= Smooth)
        m_interpolation = mode;
}

void ColorGradientModel::sortSliders()
{
    // Sorting a list relinks its nodes, so selected stays valid, and sliders at equal positions
    // keep their order.
    sliders.sort([](const Slider &a, const Slider &b) { return a.pos < b.pos; });
}

void ColorGradientModel::readSliders(const AdvXMLParser::Element &element)
{
    for (const AdvXMLParser::Element *child : element.children("Slider")) {
        double pos = 0;
        int color = 0;
        readAttribute(pos, *child, "pos");
        readAttribute(color, *child, "color");
        // A position that is no number would upset the sorting.
        sliders.emplace_back(std::isfinite(pos) ? pos : 0.0, quint32(color));
    }
    sortSliders();
    // An empty list first gets black at 0, so that back() below has something to return, then
    // white at 1.
    if (sliders.empty() || sliders.front().pos != 0.0)
        sliders.emplace_front(0.0, kBlack);
    if (sliders.back().pos != 1.0)
        sliders.emplace_back(1.0, kWhite);
}

void ColorGradientModel::loadFromElement(const AdvXMLParser::Element &element)
{
    if (element.isNull())
        return;
    clearSliders();
    readSliders(element.child("Sliders"));
    readAttribute(readOnly, element, "readOnly");
    readAttribute(isDefault, element, "isDefault");
    // Older files hold a truth value.
    const AdvXMLParser::Attribute &mode = element.attribute("interpolateColors");
    if (!mode.isNull() && mode.value() != "true")
        m_interpolation = enumAttribute(m_interpolation, mode, 3, Linear);
    readAttribute(useGenerator, element, "useGenerator");
    readEnumAttribute(generator, element, "generator", 2, 0);
    readAttribute(gamma, element, "gamma");
    readAttribute(offset, element, "offset");
    readAttribute(range, element, "range");
    linkedColors.loadFromElement(element.child("LinkedColors"));
}

void ColorGradientModel::saveToElement(AdvXMLParser::Element &element) const
{
    if (!sliders.empty()) {
        AdvXMLParser::Element &list = element.makeChild("Sliders");
        for (const Slider &slider : sliders) {
            AdvXMLParser::Element &child = list.appendChild("Slider");
            setAttributeValue(child, "pos", slider.pos);
            setAttributeValue(child, "color", int(slider.color & kColorMask));
        }
    }
    setAttributeValue(element, "readOnly", readOnly);
    setAttributeValue(element, "isDefault", isDefault);
    setAttributeValue(element, "interpolateColors", m_interpolation);
    linkedColors.saveToElement(element.makeChild("LinkedColors"));
    if (gamma != 1.0)
        setAttributeValue(element, "gamma", gamma);
    // The generator's settings are written only while it is in use; those of an idle one aren't
    // kept in the file.
    if (useGenerator) {
        setAttributeValue(element, "useGenerator", true);
        setAttributeValue(element, "generator", generator);
        setAttributeValue(element, "offset", offset);
        setAttributeValue(element, "range", range);
    }
}
