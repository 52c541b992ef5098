#pragma once

#include "music/MusicGlyphs.h"
#include "music/StaffNotation.h"

#include <QColor>
#include <QPointF>

#include <functional>

class QPainter;

/// Engraves notes on a grand staff that stands upright: high notes at the top, the clefs at the left edge.
class StaffPainter
{
public:
    struct Frame {
        double width = 0;                        ///< pixels of the staff
        double notesWidth = 0;                   ///< pixels of it for clefs and notes
        double pixelRatio = 1;                   ///< of the screen
        std::function<double(double)> stepPlace; ///< y of a step
    };

    StaffPainter(QPainter &painter, const Frame &frame);

    /// Pixels between two lines.
    double space() const { return m_space; }
    /// Where the clefs end.
    double notesLeft() const;

    /// Beyond the notes they go on palely, to what they lead to.
    void drawLines(const QColor &ink);
    void drawClefs(const QColor &ink);
    /// All that sound together stand in one column. Before anything else that concerns a chord.
    void makeRoomFor(const std::vector<StaffNotation::Chord> &chords);
    void drawLedgerLines(const StaffNotation::Chord &chord, const QColor &ink);
    /// Accidentals, stem and heads.
    void drawChord(const StaffNotation::Chord &chord, const QColor &ink);
    /// The middle of a note's head.
    QPointF headPlace(const StaffNotation::Chord &chord, const StaffNotation::Note &note) const;
    /// Y of the stem's free end.
    double stemEnd(const StaffNotation::Chord &chord) const;
    /// From the middle of a head to where text may stand beside it.
    double nameOffset() const;
    double headHeight() const { return MusicGlyphs::kHeadHeight * m_noteSize; }

private:
    double headWidth() const { return MusicGlyphs::kHeadWidth * m_noteSize; }
    void drawGlyph(const QPainterPath &glyph, const QPointF &place, double size, const QColor &ink);
    /// A lying line that covers whole pixels of the screen.
    void drawLine(double left, double right, double y, double thickness, const QColor &ink);

    QPainter &m_painter;
    Frame m_frame;
    double m_space;
    double m_noteSize; ///< the space for which signs are drawn; smaller than the real one in a narrow view
    bool m_hasClefs;
    double m_column = 0; ///< middle of the heads that are not displaced
};
