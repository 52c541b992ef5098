#pragma once

#include <QPainterPath>

/// Outlines of engraved signs. The unit is the distance of two staff lines, y grows downward. GUI thread only.
namespace MusicGlyphs
{

/// The left edge is at 0, the line of the clef's note at y 0: G4 for the treble clef, F3 for the bass clef.
const QPainterPath &trebleClef();
const QPainterPath &bassClef();
/// The right edge is at 0, the note's place at y 0.
const QPainterPath &sharp();
const QPainterPath &flat();
/// Of a short note; the middle is at 0, 0.
const QPainterPath &noteHead();

constexpr double kClefWidth = 2.65; ///< of the wider one
constexpr double kAccidentalWidth = 1.08;
constexpr double kHeadWidth = 1.28;
constexpr double kHeadHeight = 1.06;
/// Where a stem leaves the middle of the head: to the right and upward, or to the left and downward.
constexpr double kStemStart = 0.15;

} // namespace MusicGlyphs
