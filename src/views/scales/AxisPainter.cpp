/*
 * Places and paints the ticks, labels, title and reference values of an axis. A drawing operation
 * gets its marks from AxisTicks, paints the ticks, has the texts laid out by verticalTexts or
 * horizontalTexts and hands them to drawTexts. The scale enters only as distances from the first
 * value, so rising and falling mappings serve alike. Labels yield to the title and to reference
 * values drawn earlier, which is why drawRulerLabel has to run before the axis. Titles are shared
 * by all painters, while fonts, colours and sizes are kept in each one until updateStyle.
 */
#include "scales/AxisPainter.h"

#include "colours/ColorTable.h"
#include "colours/FontTable.h"
#include "foundation/Rounding.h"
#include "gl/PainterHelpers.h"
#include "notes/LinLogConverter.h"
#include "ranges/LinearMapping.h"
#include "system/CDPI.h"

#include <QCoreApplication>
#include <QFontMetricsF>
#include <QPainter>

#include <algorithm>
#include <array>
#include <cmath>

namespace
{
struct Kind {
    const char *title;
    const char *widestLabel;
    AxisTicks::Format format = AxisTicks::Format::Number;
};

// Indexed by AxisPainter::Type, so the order has to be that of the enumeration. The second text is
// a sample that is measured to reserve the label column and is not drawn.
constexpr std::array<Kind, AxisPainter::TypeCount> kKinds{{
    {QT_TRANSLATE_NOOP("AxisPainter", "Time (s)"), "00.00"},
    {QT_TRANSLATE_NOOP("AxisPainter", "Time (m:s)"), "00:00.0", AxisTicks::Format::MinutesSeconds},
    {QT_TRANSLATE_NOOP("AxisPainter", "Time (h:m:s)"), "0:00:00", AxisTicks::Format::HoursMinutesSeconds},
    {QT_TRANSLATE_NOOP("AxisPainter", "Frequency (Hz)"), "00000"},
    {QT_TRANSLATE_NOOP("AxisPainter", "Intensity (dB)"), "-000"},
    {QT_TRANSLATE_NOOP("AxisPainter", "dB"), "-000"},
    {QT_TRANSLATE_NOOP("AxisPainter", "Amplitude"), "-0.00"},
    {QT_TRANSLATE_NOOP("AxisPainter", "First Resonance Frequency"), "0000"},
    {QT_TRANSLATE_NOOP("AxisPainter", "Second Resonance Frequency"), "0000"},
    {QT_TRANSLATE_NOOP("AxisPainter", "Time (ms)"), "0000"},
    {QT_TRANSLATE_NOOP("AxisPainter", "Contact Quotient"), "0.00"},
    {QT_TRANSLATE_NOOP("AxisPainter", "intra-cycle time"), "0.00"},
    {QT_TRANSLATE_NOOP("AxisPainter", "Vibrato Rate (Hz)"), "00.0"},
    {QT_TRANSLATE_NOOP("AxisPainter", "Vibrato Extent (ct)"), "0000"},
}};

std::array<QString, AxisPainter::TypeCount> &titles()
{
    // English until reloadAxisTexts replaces them. As they are shared, a reload reaches existing
    // painters at their next drawing.
    static std::array<QString, AxisPainter::TypeCount> texts = [] {
        std::array<QString, AxisPainter::TypeCount> english;
        std::transform(kKinds.begin(), kKinds.end(), english.begin(),
                       [](const Kind &kind) { return QString::fromLatin1(kind.title); });
        return english;
    }();
    return texts;
}

const Kind &kindOf(int type)
{
    // Numbers outside the table are taken to its ends: -1 gives the first kind, 99 the last.
    return kKinds[static_cast<std::size_t>(std::clamp(type, 0, AxisPainter::TypeCount - 1))];
}

constexpr double kTickLength = 5; ///< pixels at 96 dpi, as the next two
constexpr double kShortTickLength = 3;
constexpr double kGap = 3;
constexpr int kTickAlpha = 170;
constexpr int kShortTickAlpha = 90;
constexpr int kTitleAlpha = 170;
/// A title may take this share of the axis from the labels.
constexpr double kTitleShare = 0.2;

/// Where a text of a length begins that stands centred at a position, but within the axis; nothing when it is too long.
bool placeWithin(double centre, double length, double low, double high, double &start)
{
    // The inner maximum keeps the bounds of the clamp in order when the text is longer than the
    // axis. A text of length 8 centred at 2 on an axis from 0 to 100 would begin at -2 and is
    // moved to 0.
    start = std::clamp(centre - length / 2, low, std::max(high - length, low));
    return length <= high - low;
}
} // namespace

AxisPainter::AxisPainter(const LinearMapping &scale)
    : m_toPixel([&scale](double value) { return scale.toTarget(value); })
    , m_isLogarithmic([] { return false; })
{
    updateStyle();
}

AxisPainter::AxisPainter(const LinLogConverter &scale)
    : m_toPixel([&scale](double value) { return scale.valueToStep(value); })
    , m_isLogarithmic([&scale] { return scale.scaleMode == LinLogConverter::Logarithmic; })
{
    updateStyle();
}

void AxisPainter::updateStyle()
{
    CDPI &screen = CDPI::getInstance();
    const QFont scaled = screenFont(FontTable::Scales);
    m_widths.setFont(scaled);
    const QFontMetricsF metrics(scaled);
    m_textHeight = std::ceil(metrics.capHeight());
    m_descent = std::ceil(metrics.descent());
    m_textColour = ColorTable::getQColor(ColorTable::ScaleFont);
    m_tickColour = ColorTable::getQColor(ColorTable::ScaleTicks);
    m_tickLength = roundHalfUp(screen.scaledXF(kTickLength));
    m_shortTickLength = roundHalfUp(screen.scaledXF(kShortTickLength));
    m_gap = roundHalfUp(screen.scaledXF(kGap));
}

// Texts

void AxisPainter::reloadAxisTexts(bool translated)
{
    // The table keeps the English texts as keys, so the language can be changed any number of
    // times.
    for (std::size_t i = 0; i < kKinds.size(); ++i)
        titles()[i] = translated ? QCoreApplication::translate("AxisPainter", kKinds[i].title)
                                 : QString::fromLatin1(kKinds[i].title);
}

QString AxisPainter::titleText(int type, Title title)
{
    const QString &text = titles()[static_cast<std::size_t>(std::clamp(type, 0, TypeCount - 1))];
    if (title == Title::Full || type == Decibels)
        return text;
    // "Frequency (Hz)" has its brackets at 10 and 13, which gives the two characters from 11 on,
    // "Hz". A title without brackets, such as "Amplitude", has no unit and gives an empty text,
    // which the layout leaves out.
    const int begin = text.lastIndexOf(QLatin1Char('('));
    const int end = text.lastIndexOf(QLatin1Char(')'));
    return begin < 0 || end < begin ? QString() : text.mid(begin + 1, end - begin - 1);
}

// Sizes

double AxisPainter::textWidth(const QString &text) const
{
    return std::ceil(m_widths(text));
}

int AxisPainter::labelExtent(int type) const
{
    // Turned labels need only the height of their letters, whatever the text. Otherwise, at 96
    // dpi, a sample 30 pixels wide leads to 5 + 2 * 3 + 30 = 41.
    const double text = m_turnedLabels ? m_textHeight : textWidth(QString::fromLatin1(kindOf(type).widestLabel));
    return m_tickLength + 2 * m_gap + static_cast<int>(text);
}

int AxisPainter::titledExtent(int type) const
{
    // A unit alone stands between the labels.
    const bool hasOwnColumn = !m_turnedLabels && m_title == Title::Full && type != Decibels;
    return labelExtent(type) + (hasOwnColumn ? static_cast<int>(m_textHeight + m_descent) + m_gap : 0);
}

AxisTicks AxisPainter::ticks(double from, double to, bool alongText) const
{
    AxisTicks::Request request;
    request.from = from;
    request.to = to;
    request.logarithmic = m_isLogarithmic();
    request.format = kindOf(m_type).format;
    // AxisTicks knows neither scale nor font and asks through these two: how far apart two values
    // lie in pixels, and how much room a text takes along the axis. That is its width when it runs
    // along the axis, else its height.
    request.distance = [this](double a, double b) { return distance(a, b); };
    request.extent = [this, alongText](const QString &text) {
        return alongText ? textWidth(text) + m_gap : m_textHeight + m_descent;
    };
    return AxisTicks::compute(request);
}

std::vector<double> AxisPainter::labelledValues(double from, double to, bool lying) const
{
    std::vector<double> values;
    // Labels that would find no room when drawn are listed too, since no texts are placed here.
    for (const AxisTicks::Label &label : ticks(from, to, lying || m_turnedLabels).labels)
        values.push_back(label.value);
    return values;
}

bool AxisPainter::touchesRulerLabel(const QRectF &place) const
{
    return std::any_of(m_rulerLabels.begin(), m_rulerLabels.end(),
                       [&place](const RulerLabel &label) { return label.place.intersects(place); });
}

void AxisPainter::addLabel(std::vector<PlacedText> &texts, const PlacedText &label, double gap) const
{
    // The room is widened on all sides, so neighbours keep at least the gap; rectangles that
    // merely share an edge do not intersect. Texts already in the list win, and the title is put
    // there first.
    const QRectF room = label.place.adjusted(-gap, -gap, gap, gap);
    const bool isFree = !touchesRulerLabel(room) && std::none_of(texts.begin(), texts.end(), [&](const auto &other) {
        return other.place.intersects(room);
    });
    if (isFree)
        texts.push_back(label);
}

// Upright axes

std::vector<AxisPainter::PlacedText> AxisPainter::verticalTexts(int left, int right, int top, int bottom,
                                                                double bottomValue, double topValue, bool ticksAtRight,
                                                                bool title) const
{
    // The overload below takes finished labels, which lets drawVerticalAxis compute the marks once
    // for both ticks and texts.
    return verticalTexts(ticks(bottomValue, topValue, m_turnedLabels).labels, left, right, top, bottom, bottomValue,
                         ticksAtRight, title);
}

std::vector<AxisPainter::PlacedText> AxisPainter::verticalTexts(const std::vector<AxisTicks::Label> &labels, int left,
                                                                int right, int top, int bottom, double bottomValue,
                                                                bool ticksAtRight, bool title) const
{
    std::vector<PlacedText> texts;
    const double length = bottom - top;
    const double column = m_turnedLabels ? m_textHeight : 0;
    // The side of the texts that faces the ticks; they extend from here away from them.
    const double near = ticksAtRight ? right - m_tickLength - m_gap : left + m_tickLength + m_gap;
    const double turnedLeft = ticksAtRight ? near - column : near;

    if (title) {
        // Only where titledExtent reserves a column may the title use the whole length of the
        // axis. Among the labels it gets a fifth, 40 pixels of 200. A full title that is too long
        // is replaced by its unit, and there is no title when the unit is missing or does not fit
        // either.
        const bool hasOwnColumn = titledExtent(m_type) > labelExtent(m_type);
        QString text = titleText(m_type, m_title);
        if (textWidth(text) > length * (hasOwnColumn ? 1 : kTitleShare))
            text = titleText(m_type, Title::Unit);
        const double width = textWidth(text);
        if (!text.isEmpty() && hasOwnColumn && width <= length) {
            const double extent = m_textHeight + m_descent;
            // Beside the labels, also where the axis has more room than it needs.
            const int used = std::min(right - left, titledExtent(m_type));
            // On the far side of the labels, one pixel inside. With the ticks at the right, right
            // at 60 and 45 pixels used, it begins at 16.
            const double x = ticksAtRight ? right - used + 1 : left + used - 1 - extent;
            texts.push_back({{x, top + std::floor((length - width) / 2), extent, width}, text, true, true});
        } else if (!text.isEmpty() && m_turnedLabels && width <= length * kTitleShare) {
            texts.push_back({{turnedLeft, top + 1.0, column, width}, text, true, true});
        } else if (!text.isEmpty() && !m_turnedLabels && m_textHeight <= length * kTitleShare) {
            texts.push_back({{ticksAtRight ? near - width : near, top + 2.0, width, m_textHeight}, text, false, true});
        }
    }

    for (const AxisTicks::Label &label : labels) {
        const double y = bottom - distance(bottomValue, label.value);
        const double width = textWidth(label.text);
        PlacedText text{{}, label.text, m_turnedLabels, false};
        double start = 0;
        // Near an end the label is moved inside rather than cut, so it may stand off the centre of
        // its tick.
        if (!placeWithin(y, m_turnedLabels ? width : m_textHeight, top, bottom, start))
            continue;
        if (m_turnedLabels)
            text.place = {turnedLeft, start, column, width};
        else
            text.place = {ticksAtRight ? near - width : near, start, width, m_textHeight};
        // A label wider than the strip is left out, while its tick remains.
        if (text.place.left() >= left && text.place.right() <= right)
            addLabel(texts, text, 1);
    }
    return texts;
}

void AxisPainter::drawVerticalAxis(QPainter &painter, int left, int right, int top, int bottom, double bottomValue,
                                   double topValue, bool ticksAtRight, bool title) const
{
    painter.save();
    const AxisTicks marks = ticks(bottomValue, topValue, m_turnedLabels);
    const auto drawTick = [&](double value, int tickLength, int alpha) {
        const int y = bottom - roundHalfUp(distance(bottomValue, value));
        const int x = ticksAtRight ? right - tickLength : left;
        // The bottom value falls on the row `bottom`, which is exclusive. The clamp puts its tick
        // into the last row inside.
        const QRect tick(x, std::clamp(y, top, bottom - 1), tickLength, 1);
        if (!touchesRulerLabel(tick))
            painter.fillRect(tick, withAlpha(m_tickColour, alpha));
    };
    for (const double value : marks.shortTicks)
        drawTick(value, m_shortTickLength, kShortTickAlpha);
    for (const AxisTicks::Label &label : marks.labels)
        drawTick(label.value, m_tickLength, kTickAlpha);
    drawTexts(painter, verticalTexts(marks.labels, left, right, top, bottom, bottomValue, ticksAtRight, title));
    painter.restore();
}

// Lying axes

std::vector<AxisPainter::PlacedText> AxisPainter::horizontalTexts(int left, int right, int y, bool labelsAbove,
                                                                  double from, double to, bool title) const
{
    return horizontalTexts(ticks(from, to, true).labels, left, right, y, labelsAbove, from, title);
}

std::vector<AxisPainter::PlacedText> AxisPainter::horizontalTexts(const std::vector<AxisTicks::Label> &labels, int left,
                                                                  int right, int y, bool labelsAbove, double from,
                                                                  bool title) const
{
    std::vector<PlacedText> texts;
    const double length = right - left;
    // Title and labels share this row. The title takes the right end first, and labels that would
    // touch it are left out.
    const double top = labelsAbove ? y - m_tickLength - m_gap - m_textHeight : y + m_tickLength + m_gap;
    if (title) {
        QString text = titleText(m_type, m_title);
        if (textWidth(text) > length * kTitleShare)
            text = titleText(m_type, Title::Unit);
        const double width = textWidth(text);
        if (!text.isEmpty() && width <= length * kTitleShare)
            texts.push_back({{right - width - m_gap, top, width, m_textHeight}, text, false, true});
    }
    for (const AxisTicks::Label &label : labels) {
        const double width = textWidth(label.text);
        double start = 0;
        if (placeWithin(left + distance(from, label.value), width, left, right, start))
            addLabel(texts, {{start, top, width, m_textHeight}, label.text, false, false}, m_gap);
    }
    return texts;
}

void AxisPainter::drawHorizontalAxis(QPainter &painter, int left, int right, int y, bool labelsAbove, double from,
                                     double to, bool title) const
{
    painter.save();
    const AxisTicks marks = ticks(from, to, true);
    const auto drawTick = [&](double value, int tickLength, int alpha) {
        const int x = left + roundHalfUp(distance(from, value));
        // As on upright axes, the tick at the exclusive end is moved one pixel inside.
        const QRect tick(std::clamp(x, left, right - 1), labelsAbove ? y - tickLength : y, 1, tickLength);
        if (!touchesRulerLabel(tick))
            painter.fillRect(tick, withAlpha(m_tickColour, alpha));
    };
    for (const double value : marks.shortTicks)
        drawTick(value, m_shortTickLength, kShortTickAlpha);
    for (const AxisTicks::Label &label : marks.labels)
        drawTick(label.value, m_tickLength, kTickAlpha);
    drawTexts(painter, horizontalTexts(marks.labels, left, right, y, labelsAbove, from, title));
    painter.restore();
}

void AxisPainter::drawRulerLabel(QPainter &painter, const QSize &scale, bool vertical, int position,
                                 const QString &text)
{
    constexpr int kMargin = 2;
    // Half the line's width is added so that the label clears a thick line: 2 pixels for a line of
    // 1, 4 for a line of 5.
    const int distance = kMargin + ColorTable::getScaledLineWidth(ColorTable::RulerLine) / 2;
    QSizeF size(textWidth(text) + 2 * kMargin, m_textHeight + 2 * kMargin);
    // A turned text runs upward, so the strip's width has to hold only the height of its letters.
    const bool turned = vertical && size.width() > scale.width();
    if (turned)
        size.transpose();
    const double extent = vertical ? size.height() : size.width();
    const int length = vertical ? scale.height() : scale.width();
    const auto placeAt = [&](double begin) {
        return QRectF(vertical ? QPointF(scale.width() - size.width(), begin)
                               : QPointF(begin, scale.height() - size.height()),
                      size);
    };
    // Labels stand in the order of their lines.
    const auto isFree = [&](double begin) {
        return begin >= 0 && begin + extent <= length &&
               std::all_of(m_rulerLabels.begin(), m_rulerLabels.end(), [&](const RulerLabel &other) {
                   const double otherBegin = vertical ? other.place.top() : other.place.left();
                   const double otherEnd = vertical ? other.place.bottom() : other.place.right();
                   // With boxes 12 high and a thin line at 100, the label covers 86 to 98. For a
                   // line at 105 the place before it would begin at 91, so the label goes behind,
                   // to 107. A line at 92 fits on neither side, as its label would end at 90 or
                   // 106, past 86, and it gets none.
                   return position < other.position ? begin + extent <= otherBegin : begin >= otherEnd;
               });
    };
    // Before the line, or behind it where there is no room
    double begin = position - distance - extent;
    if (!isFree(begin))
        begin = position + distance;
    if (!isFree(begin))
        return;
    const QRectF place = placeAt(begin);
    // Kept for the painter's life, so a painter with ruler labels is meant for one painting.
    // AmplitudeScaleWindow::drawAxis makes a new one each time.
    m_rulerLabels.push_back({place, position});
    painter.save();
    const QColor background = ColorTable::getQColor(ColorTable::RulerLine);
    painter.fillRect(place, background);
    painter.setFont(m_widths.font());
    painter.setPen(qGray(background.rgb()) < 128 ? Qt::white : Qt::black);
    // The origin becomes the start of the base line: at the bottom left for level text, at the
    // bottom right for text that runs upward. The translation has to come first, as the rotation
    // turns about the new origin.
    painter.translate(turned ? place.bottomRight() + QPointF(-kMargin, -kMargin)
                             : place.bottomLeft() + QPointF(kMargin, -kMargin));
    painter.rotate(turned ? -90 : 0);
    painter.drawText(QPointF(), text);
    painter.restore();
}

void AxisPainter::drawTexts(QPainter &painter, const std::vector<PlacedText> &texts) const
{
    painter.setFont(m_widths.font());
    for (const PlacedText &text : texts) {
        painter.setPen(text.isTitle ? withAlpha(m_textColour, kTitleAlpha) : m_textColour);
        if (!text.turned) {
            painter.drawText(QPointF(text.place.left(), std::round(text.place.bottom())), text.text);
            continue;
        }
        // The base line runs upward, to the right of the letters.
        const double descent = text.place.width() - m_textHeight;
        painter.save();
        // A title in its own column has a box m_descent wider than the letters are high, so its
        // base line keeps that distance from the right edge. Turned texts in the label column have
        // no such margin and stand on the edge.
        painter.translate(std::round(text.place.right() - descent), std::round(text.place.bottom()));
        painter.rotate(-90);
        painter.drawText(QPointF(), text.text);
        painter.restore();
    }
}
