/*
 * Paints the keys with their names and tells which semitone lies under a point. The painting takes
 * its geometry from keyRect, which returns a null rectangle for a key that is not to be drawn, so
 * callers test for emptiness. White keys come first, then names, then black keys, because each
 * layer covers parts of the one before. An upright keyboard has the black keys at its left edge
 * and its axis along y; a lying one has them at the top and its axis along x.
 */
#include "music/KeyboardView.h"

#include "colours/ColorTable.h"
#include "colours/FontTable.h"
#include "gl/PainterHelpers.h"
#include "hostwindow/MultiOpenGLWindow.h"
#include "notes/FrequencyConverter.h"
#include "options/SorvaneGraphOptions.h"
#include "session/FileSession.h"

#include <QPainter>

namespace
{
constexpr double kBlackKeyShare = 0.6; ///< of the white ones' length
constexpr double kSmallestKey = 1;     ///< pixels of the screen
constexpr double kSmallestBorderedKey = 3;
constexpr int kSemitonesPerOctave = 12;
constexpr double kNameMargin = 3;
/// Names may reach over the neighbours, whose ends are empty.
constexpr double kNameOverlap = 5;

bool isBlackKey(int semitone)
{
    // Black keys have a negative ordinal. The index is not checked, so a negative semitone would
    // become a huge one.
    return FrequencyConverter::instance().whiteKeyOrdinals[static_cast<std::size_t>(semitone)] < 0;
}

bool isDark(const QColor &colour)
{
    // qGray weighs the channels by brightness: pure blue gives 39 and is dark, pure yellow gives
    // 215 and is not.
    return qGray(colour.rgb()) < 128;
}
} // namespace

double KeyboardView::blackKeyLength() const
{
    // Whole pixels, shared by hit test and drawing: a key length of 52 gives 31.2, thus 31.
    return std::round(keyLength() * kBlackKeyShare);
}

int KeyboardView::semitoneAt(const QPoint &point) const
{
    // Black keys begin at the left edge, or at the top.
    const int across = isUpright() ? point.x() : point.y();
    return keyAt(axisPixel(point) + 0.5, across < blackKeyLength());
}

QRectF KeyboardView::keyRect(int semitone) const
{
    const bool black = isBlackKey(semitone);
    const int unit = FrequencyConverter::instance().keyboardUnits[static_cast<std::size_t>(semitone)];
    // Neighbours share a border, which lies on a pixel of the screen.
    const double ratio = page()->devicePixelRatio();
    // Rounding happens in pixels of the screen, then goes back to logical ones: at ratio 1.5,
    // place 10.3 becomes 15.45, 15 and finally 10. Keys that meet at the same unit thus get the
    // same edge, without gap or overlap.
    const double exactFrom = keyboardUnitPlace(unit) * ratio;
    const double exactTo = keyboardUnitPlace(unit + (black ? 2 : 4)) * ratio;
    double from = std::round(exactFrom) / ratio;
    double to = std::round(exactTo) / ratio;
    // Where places fall as units rise, the ends arrive reversed. A negative size would count as
    // empty and the key would vanish.
    if (from > to)
        std::swap(from, to);
    if (to <= 0 || from >= axisLength())
        return {};
    // The exact size decides, since 0.8 pixels may round to 1 or to 0, depending on where the key
    // lies.
    if (session()->getOptions()->hideKeysThatDontFit && std::abs(exactTo - exactFrom) < kSmallestKey)
        return {};
    const double length = black ? blackKeyLength() : keyLength();
    return isUpright() ? QRectF(0, from, length, to - from) : QRectF(from, 0, to - from, length);
}

QColor KeyboardView::keyColour(int semitone, int colourId) const
{
    // Playing wins over selected when a key is both.
    return ColorTable::getQColor(isPlaying(semitone)    ? ColorTable::Playing
                                 : isSelected(semitone) ? ColorTable::Selected
                                                        : colourId);
}

void KeyboardView::paintBitmap(QImage &image)
{
    const QColor white = ColorTable::getQColor(ColorTable::WhiteKeys);
    image.fill(white);
    QPainter painter(&image);
    painter.setRenderHints(QPainter::Antialiasing | QPainter::TextAntialiasing);

    const QColor border = withAlpha(ColorTable::getQColor(ColorTable::BlackKeys), 110);
    // One pixel of the screen in logical units, 0.5 at a ratio of 2.
    const double line = 1 / image.devicePixelRatio();
    for (int semitone = 0; semitone < FrequencyConverter::kSemitoneCount; ++semitone) {
        const QRectF key = isBlackKey(semitone) ? QRectF() : keyRect(semitone);
        if (key.isEmpty())
            continue;
        painter.fillRect(key, keyColour(semitone, ColorTable::WhiteKeys));
        const int unit = FrequencyConverter::instance().keyboardUnits[static_cast<std::size_t>(semitone)];
        // Below three pixels of the screen the borders would take up much of the keys, so these
        // keep just their fill.
        if (std::abs(keyboardUnitPlace(unit + 4) - keyboardUnitPlace(unit)) < kSmallestBorderedKey * line)
            continue;
        if (isUpright())
            painter.fillRect(QRectF(key.left(), key.top(), key.width(), line), border);
        else
            painter.fillRect(QRectF(key.right() - line, key.top(), line, key.height()), border);
    }
    // Names may spill over neighbouring keys, so the white keys have to be filled before the first
    // name is drawn.
    for (int semitone = 0; semitone < FrequencyConverter::kSemitoneCount; semitone += kSemitonesPerOctave) {
        if (const QRectF key = keyRect(semitone); !key.isEmpty())
            drawName(painter, semitone, key);
    }
    painter.setPen(Qt::NoPen);
    for (int semitone = 0; semitone < FrequencyConverter::kSemitoneCount; ++semitone) {
        const QRectF key = isBlackKey(semitone) ? keyRect(semitone) : QRectF();
        if (key.isEmpty())
            continue;
        // Only the end that the player sees is round.
        const double radius = std::min({2.0, key.width() / 4, key.height() / 4});
        // The shape is pushed out of the image by the radius, which hides the round corners at
        // that end. An upright key of 30 by 6 gets radius 1.5 and starts at x -1.5.
        const QRectF shape = isUpright() ? key.adjusted(-radius, 0, 0, 0) : key.adjusted(0, -radius, 0, 0);
        painter.setBrush(keyColour(semitone, ColorTable::BlackKeys));
        painter.drawRoundedRect(shape, radius, radius);
    }
}

void KeyboardView::drawName(QPainter &painter, int semitone, const QRectF &key) const
{
    const QFont font = screenFont(FontTable::Piano);
    const QFontMetricsF metrics(font);
    const QString name = QString::fromStdString(FrequencyConverter::instance().noteName(semitone));
    const double textWidth = metrics.horizontalAdvance(name);
    const double textHeight = metrics.capHeight();
    // Names have to stay clear of the black keys: with keys of 60 and black ones of 36, 21 remain.
    const double free = keyLength() - blackKeyLength() - kNameMargin;
    // On a lying keyboard it reads from bottom to top when the key is narrower than the name.
    const bool turned = !isUpright() && key.width() < textWidth + 2;
    const double centre = isUpright() ? key.center().y() : key.center().x();
    const double half = (isUpright() || turned ? textHeight : textWidth) / 2;
    // A name that would be cut off at an end of the view is left out, whatever the options say.
    if (centre - half < 0 || centre + half > axisLength())
        return;
    const bool fits = turned        ? textHeight <= kNameOverlap * key.width() && textWidth <= free
                      : isUpright() ? textHeight <= kNameOverlap * key.height() && textWidth <= free
                                    : textHeight <= free;
    // Without the option, a name is drawn even if it does not fit.
    if (!fits && session()->getOptions()->hideKeysThatDontFit)
        return;
    painter.save();
    painter.setFont(font);
    // A name that reaches over its white neighbours is to be read there, too.
    const bool isWithinKey = textHeight <= (turned ? key.width() : key.height());
    const bool highlighted = isPlaying(semitone) || isSelected(semitone);
    painter.setPen(highlighted && isWithinKey && isDark(keyColour(semitone, ColorTable::WhiteKeys))
                       ? ColorTable::getQColor(ColorTable::WhiteKeys)
                       : ColorTable::getQColor(ColorTable::KeyText));
    if (isUpright()) {
        painter.translate(key.right() - kNameMargin - textWidth, std::round(key.center().y() + textHeight / 2));
    } else if (turned) {
        // After the turn the baseline is vertical and the letters extend to its left, so it lies
        // half a capital's height right of the centre.
        painter.translate(std::round(key.center().x() + textHeight / 2), key.bottom() - kNameMargin);
        painter.rotate(-90);
    } else {
        painter.translate(key.center().x() - textWidth / 2, key.bottom() - kNameMargin);
    }
    painter.drawText(QPointF(), name);
    painter.restore();
}
