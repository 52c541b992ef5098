#pragma once

#include <QtGlobal>

class QColor;
class QFont;
class QPainter;
class QPen;

// Small things that views and dialogs paint. Colours are packed 0x00BBGGRR.

/// Styles of makeQPen; with any other the pen stays as it is.
constexpr int kSolidPen = 0;
constexpr int kDottedPen = -2147483647 - 1;
void makeQPen(QPen &pen, quint32 colour, int width, int style);

/// The symbol of a file marker or of a colour map's slider. Kinds: 0 range, 1 point, 5 arrow; others draw nothing.
void drawGradientMarker(quint32 colour, int kind, bool emphasised, QPainter *painter, int x, int y);
/// Whether markers of this kind are drawn as icons instead.
bool markerKindUsesIcon(int kind);
QColor withAlpha(QColor colour, int alpha);
/// A font of the table (FontTable::Id), with its size in pixels of the screen.
QFont screenFont(int id);
/// Nominal points.
void setArialFont(QFont &font, int size);
