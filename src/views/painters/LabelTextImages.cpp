/*
 * Keeps a picture of each label text and copies it into place instead of laying out the text
 * again. paint builds a key from all that changes the picture, labelOf finds or makes it, and
 * makeLabel renders it. beginFrame has to run before the labels of a frame: it drops the pictures
 * that the frame before did not use, so the cache stays about as large as what is shown.
 */
#include "painters/LabelTextImages.h"

#include "colours/ColorHelpers.h"
#include "colours/ColorTable.h"
#include "foundation/Rounding.h"

#include <QFontMetrics>
#include <QPainter>

#include <algorithm>
#include <cmath>
#include <utility>

namespace
{

// In logical pixels; paint multiplies it by the device pixel ratio.
constexpr int kMargin = 4;

/// As much of the text as fits without cutting a number, which would be a wrong one.
QString wholeParts(QString text, const QFont &font, int width)
{
    const QFontMetrics metrics(font);
    while (!text.isEmpty() && metrics.horizontalAdvance(text) > width) {
        // The separator goes together with what follows it: "A4 +12" becomes "A4 " and, if still
        // too wide, "A4". Without a separator nothing is left. Each pass removes at least one
        // character, so the loop ends.
        int last = text.size() - 1;
        while (last > 0 && !QStringView(u" +-(").contains(text[last]))
            --last;
        text.truncate(last);
    }
    return text;
}

QColor readableColour(const QColor &text, const QColor &background)
{
    constexpr int kDark = 110; ///< of 255
    const bool areDark = qGray(text.rgb()) < kDark && qGray(background.rgb()) < kDark;
    return areDark ? QColor(Qt::white) : text;
}

} // namespace

void LabelTextImages::beginFrame()
{
    // The text colour is part of the pictures but not of their keys, so a new colour has to empty
    // the cache.
    const quint32 colour = ColorTable::getColor(ColorTable::LabelText);
    if (std::exchange(m_colour, colour) != colour)
        clear();
    for (auto label = m_labels.begin(); label != m_labels.end();) {
        // Reads the mark of the last frame and resets it for the coming one in a single step.
        if (std::exchange(label->isPainted, false))
            ++label;
        else
            label = m_labels.erase(label);
    }
}

void LabelTextImages::paint(QPainter &painter, const QRect &place, const QString &text, const QFont &font,
                            bool downward, const QColor &background)
{
    const double ratio = painter.device()->devicePixelRatioF();
    // The text is followed by five characters, and by a sixth for a shortened label. A ratio of
    // 1.25 is stored as 125, and the 32 bits of the background are split into two halves. Of the
    // font only the weight is included: after any other change of it, clear is needed.
    QString key;
    key.reserve(text.size() + 6);
    key += text;
    for (const int part : {font.bold() ? 1 : 2, downward ? 1 : 2, static_cast<int>(ratio * 100),
                           static_cast<int>(background.rgb() >> 16), static_cast<int>(background.rgb())})
        key += QChar(static_cast<ushort>(part));
    const Label *label = &labelOf(key, [&] { return makeLabel(text, font, downward, ratio, background); });
    // A shortened text is stored under a second key that holds the width. The full picture is
    // still marked as painted and stays, so later frames need not measure the text again. The
    // second labelOf may insert into the hash, so the first pointer is replaced and not used after
    // it.
    if (!downward && label->image.width() > std::ceil(place.width() * ratio)) {
        key += QChar(static_cast<ushort>(place.width()));
        label = &labelOf(
            key, [&] { return makeLabel(wholeParts(text, font, place.width()), font, false, ratio, background); });
    }
    const QImage &image = label->image;

    // In device pixels, or the picture would be scaled.
    const QPoint topLeft(roundHalfUp(place.x() * ratio), roundHalfUp(place.y() * ratio));
    // The difference of rounded edges, not a rounded length, so neighbouring places meet without
    // gap or overlap. At ratio 1.5, x = 1 with width 1 covers device pixel 2, and the place from x
    // = 2 on begins at 3.
    const QSize room(roundHalfUp((place.x() + place.width()) * ratio) - topLeft.x(),
                     roundHalfUp((place.y() + place.height()) * ratio) - topLeft.y());
    const QSize size = image.size().boundedTo(room);
    const int missing = downward ? image.width() - size.width() : image.height() - size.height();
    // Of a low label the rows above the letters go first: below them "g" has its tail.
    const int above = std::max(0, std::min(missing - label->below, label->above));
    // With 4 empty rows above the letters and 3 below, 5 missing rows are taken as 2 at the top
    // and 3 at the bottom. In a downward label the top of the letters is at the right, so the same
    // rows are counted from the other side.
    const QPoint visible = downward ? QPoint(missing - above, 0) : QPoint(0, above);
    const int indent = downward ? room.width() - size.width() : 0;
    // Full labels begin with a space.
    const int free = downward ? room.height() - size.height() : room.width() - size.width();
    // Never more than half of the free room, so a label that just fits is not pushed out of its
    // place: with 5 free pixels the margin is 2.
    const int margin = text.startsWith(' ') ? 0 : std::min(free / 2, roundHalfUp(kMargin * ratio));
    const QPoint offset = downward ? QPoint(indent, margin) : QPoint(margin, 0);
    if (ratio == 1) {
        painter.drawImage(topLeft + offset, image, QRect(visible, size));
        return;
    }
    const QTransform before = painter.transform();
    // Cancels the painter's scaling, so that positions and sizes count device pixels and the
    // picture is copied one to one.
    painter.scale(1 / ratio, 1 / ratio);
    painter.drawImage(topLeft + offset, image, QRect(visible, size));
    painter.setTransform(before);
}

template <typename Make>
const LabelTextImages::Label &LabelTextImages::labelOf(const QString &key, Make make)
{
    // The mark is set for found and new labels alike, or beginFrame would drop a label still in
    // use. The reference holds until the hash changes.
    auto label = m_labels.find(key);
    if (label == m_labels.end())
        label = m_labels.insert(key, make());
    label->isPainted = true;
    return *label;
}

LabelTextImages::Label LabelTextImages::makeLabel(const QString &text, const QFont &font, bool downward, double ratio,
                                                  const QColor &background) const
{
    const QFontMetrics metrics(font);
    // An empty text, which wholeParts may return, still gets one pixel: a QPainter cannot paint on
    // an empty image.
    const QSize size = metrics.size(Qt::TextSingleLine, text).expandedTo({1, 1});
    QImage image(static_cast<int>(std::ceil(size.width() * ratio)), static_cast<int>(std::ceil(size.height() * ratio)),
                 QImage::Format_ARGB32_Premultiplied);
    // Set while painting, so that the font is drawn at its logical size with all device pixels. It
    // goes back to 1 afterwards, because paint counts the picture in device pixels.
    image.setDevicePixelRatio(ratio);
    image.fill(background);
    QPainter painter(&image);
    painter.setFont(font);
    painter.setPen(readableColour(unpackColor(m_colour), background));
    painter.drawText(QRect(QPoint(), size), Qt::TextSingleLine, text);
    painter.end();
    image.setDevicePixelRatio(1);
    // Copied faster.
    image = image.convertToFormat(QImage::Format_RGB32);
    // The rectangle is relative to the baseline, with a negative top: ascent 12 and top -9 leave 3
    // empty rows above the letters.
    const QRect letters = metrics.tightBoundingRect("dg");
    return {downward ? image.transformed(QTransform().rotate(90)) : image,
            roundHalfUp((metrics.ascent() + letters.top()) * ratio),
            std::max(0, roundHalfUp((metrics.descent() - letters.bottom()) * ratio)), false};
}
