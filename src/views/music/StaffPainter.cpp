#include "music/StaffPainter.h"

#include "gl/PainterHelpers.h"

#include <QPainter>

#include <algorithm>
#include <cmath>

namespace
{
// In units of the space between two lines
constexpr double kLineThickness = 0.11;
constexpr double kLedgerThickness = 0.16;
constexpr double kLedgerOverhang = 0.35; ///< at either side of the head
constexpr double kShortOverhang = 0.2;   ///< beside an accidental
constexpr double kStemThickness = 0.12;
constexpr double kClefLeft = 0.2;
constexpr double kClefGap = 0.15;
constexpr double kAccidentalGap = 0.35;
constexpr double kRightMargin = 0.4;
constexpr int kLineAlphaBeyond = 70;
/// Pixels between two lines for which a clef is still readable. Where there is little room, signs are smaller than the
/// staff.
constexpr double kSmallestClef = 6;
/// What the staff needs with clefs, an accidental and a head.
constexpr double kSmallestWidth = kClefLeft + MusicGlyphs::kClefWidth + kClefGap + MusicGlyphs::kAccidentalWidth +
                                  kAccidentalGap + MusicGlyphs::kHeadWidth + kRightMargin;
} // namespace

StaffPainter::StaffPainter(QPainter &painter, const Frame &frame)
    : m_painter(painter)
    , m_frame(frame)
    , m_space(std::abs(frame.stepPlace(StaffNotation::kTrebleClefStep) -
                       frame.stepPlace(StaffNotation::kTrebleClefStep + 2)))
    , m_noteSize(std::min(m_space, frame.notesWidth / kSmallestWidth))
    , m_hasClefs(m_noteSize >= std::min(m_space, kSmallestClef))
{
}

double StaffPainter::notesLeft() const
{
    return m_hasClefs ? (kClefLeft + MusicGlyphs::kClefWidth + kClefGap) * m_noteSize : 0;
}

double StaffPainter::nameOffset() const
{
    return headWidth() / 2 + kLedgerOverhang * m_noteSize;
}

void StaffPainter::drawLine(double left, double right, double y, double thickness, const QColor &ink)
{
    const double ratio = m_frame.pixelRatio;
    const double pixels = std::max(1.0, std::round(thickness * ratio));
    const double top = std::round(y * ratio - pixels / 2) / ratio;
    m_painter.fillRect(QRectF(left, top, right - left, pixels / ratio), ink);
}

void StaffPainter::drawLines(const QColor &ink)
{
    const QColor pale = withAlpha(ink, kLineAlphaBeyond);
    for (const int step : StaffNotation::lineSteps()) {
        const double y = m_frame.stepPlace(step);
        drawLine(0, m_frame.notesWidth, y, kLineThickness * m_noteSize, ink);
        drawLine(m_frame.notesWidth, m_frame.width, y, kLineThickness * m_noteSize, pale);
    }
}

void StaffPainter::drawClefs(const QColor &ink)
{
    if (!m_hasClefs)
        return;
    const double left = kClefLeft * m_noteSize;
    drawGlyph(MusicGlyphs::trebleClef(), {left, m_frame.stepPlace(StaffNotation::kTrebleClefStep)}, m_noteSize, ink);
    drawGlyph(MusicGlyphs::bassClef(), {left, m_frame.stepPlace(StaffNotation::kBassClefStep)}, m_noteSize, ink);
}

void StaffPainter::drawGlyph(const QPainterPath &glyph, const QPointF &place, double size, const QColor &ink)
{
    m_painter.save();
    m_painter.translate(place);
    m_painter.scale(size, size);
    m_painter.fillPath(glyph, ink);
    m_painter.restore();
}

void StaffPainter::makeRoomFor(const std::vector<StaffNotation::Chord> &chords)
{
    const double head = headWidth();
    double before = 0;
    double after = kLedgerOverhang;
    for (const StaffNotation::Chord &chord : chords) {
        const bool isWide =
            std::any_of(chord.notes.begin(), chord.notes.end(), [](const auto &note) { return note.isDisplaced; });
        const double displaced = isWide ? MusicGlyphs::kHeadWidth : 0;
        if (chord.stemUp)
            after = std::max(after, kLedgerOverhang + displaced);
        for (const StaffNotation::Note &note : chord.notes) {
            if (note.accidental != StaffNotation::None)
                before = std::max(before, (note.accidentalColumn + 1) * MusicGlyphs::kAccidentalWidth + kAccidentalGap +
                                              (chord.stemUp ? 0 : displaced));
        }
    }
    const auto fromClefs = [&](double space) { return notesLeft() + space * m_noteSize + head / 2; };
    const auto toEnd = [&](double end) { return end - after * m_noteSize - head / 2; };
    // In the middle of the free place, where a head stays when it gets an accidental. What has no room reaches beyond
    // the notes' end, not into the clefs.
    const double middle =
        std::max((notesLeft() + m_frame.notesWidth) / 2, fromClefs(MusicGlyphs::kAccidentalWidth + kAccidentalGap));
    m_column = std::min(std::max(std::min(middle, toEnd(m_frame.notesWidth)), fromClefs(before)), toEnd(m_frame.width));
}

QPointF StaffPainter::headPlace(const StaffNotation::Chord &chord, const StaffNotation::Note &note) const
{
    const double side = !note.isDisplaced ? 0 : chord.stemUp ? 1 : -1;
    return {m_column + side * (headWidth() - kStemThickness * m_noteSize), m_frame.stepPlace(note.step)};
}

double StaffPainter::stemEnd(const StaffNotation::Chord &chord) const
{
    // The stem is as long as for notes of this size, also where the lines are farther apart.
    const double shrink = m_noteSize / m_space;
    const double inner = m_frame.stepPlace(chord.stemUp ? chord.notes.back().step : chord.notes.front().step);
    return inner + (m_frame.stepPlace(chord.stemTo) - inner) * shrink;
}

void StaffPainter::drawLedgerLines(const StaffNotation::Chord &chord, const QColor &ink)
{
    const double half = headWidth() / 2;
    const bool hasAccidental = std::any_of(chord.notes.begin(), chord.notes.end(),
                                           [](const auto &note) { return note.accidental != StaffNotation::None; });
    const double before = half + (hasAccidental ? kShortOverhang : kLedgerOverhang) * m_noteSize;
    const double after = half + kLedgerOverhang * m_noteSize;
    for (const StaffNotation::Note &note : chord.notes) {
        const double x = headPlace(chord, note).x();
        for (const int step : note.ledgerSteps)
            drawLine(x - before, x + after, m_frame.stepPlace(step), kLedgerThickness * m_noteSize, ink);
    }
}

void StaffPainter::drawChord(const StaffNotation::Chord &chord, const QColor &ink)
{
    const double half = headWidth() / 2;
    const double stem = std::max(1 / m_frame.pixelRatio, kStemThickness * m_noteSize);
    const double from = m_frame.stepPlace(chord.stemFrom);
    const double to = stemEnd(chord);
    const double start = MusicGlyphs::kStemStart * m_noteSize * (chord.stemUp ? -1 : 1);
    const double stemLeft = m_column + (chord.stemUp ? half - stem : -half);
    m_painter.fillRect(QRectF(QPointF(stemLeft, from + start), QPointF(stemLeft + stem, to)).normalized(), ink);

    double accidentalRight = m_column - half;
    for (const StaffNotation::Note &note : chord.notes)
        accidentalRight = std::min(accidentalRight, headPlace(chord, note).x() - half);
    accidentalRight -= kAccidentalGap * m_noteSize;
    for (const StaffNotation::Note &note : chord.notes) {
        const QPointF head = headPlace(chord, note);
        drawGlyph(MusicGlyphs::noteHead(), head, m_noteSize, ink);
        if (note.accidental == StaffNotation::None)
            continue;
        const double x = accidentalRight - note.accidentalColumn * MusicGlyphs::kAccidentalWidth * m_noteSize;
        drawGlyph(note.accidental == StaffNotation::Sharp ? MusicGlyphs::sharp() : MusicGlyphs::flat(), {x, head.y()},
                  m_noteSize, ink);
    }
}
