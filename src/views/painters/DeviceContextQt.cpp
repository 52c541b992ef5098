#include "painters/DeviceContextQt.h"

#include "colours/ColorHelpers.h"
#include "colours/FontTable.h"
#include "foundation/Rounding.h"
#include "gl/LineSink.h"
#include "gl/PainterHelpers.h"
#include "system/CDPI.h"

#include <QFontMetrics>
#include <QPainter>

#include <algorithm>

namespace
{
constexpr int kHandleHalfSize = 8;
} // namespace

DeviceContextQt::DeviceContextQt(const LinLogConverter *frequencyConverter)
    : DeviceContext(frequencyConverter)
{
    makeQPen(m_framePen, 0, 1, kDottedPen);
}

void DeviceContextQt::setFontsFromTable()
{
    normalFont = FontTable::getFont(FontTable::SliderLabel).toQFont();
    boldFont = normalFont;
    boldFont.setWeight(QFont::Bold);
    m_texts.clear();
}

void DeviceContextQt::drawTimeLine(int, quint32, float timeFraction)
{
    if (!painter)
        return;
    if (frequencyAxisVertical) {
        const int x = roundHalfUp(width * timeFraction);
        painter->drawLine(x, 0, x, height);
    } else {
        const int y = roundHalfUp(height * (flipTime ? 1.0 - timeFraction : timeFraction));
        painter->drawLine(0, y, width, y);
    }
}

int DeviceContextQt::addTimeSegment(int, quint32 colour, float timeFraction, float span, float frequency)
{
    if (lineSink) {
        const QPoint from = valueToPixel(timeFraction, frequency);
        const QPoint to = valueToPixel(timeFraction + span, frequency);
        lineSink->addPixelLine(from.x(), from.y(), to.x(), to.y(), colour | kOpaqueColour);
    }
    return frequencyToPixel(frequency);
}

void DeviceContextQt::clearSegments()
{
    if (lineSink)
        lineSink->clear();
}

void DeviceContextQt::drawFrame(QPainter *framePainter, const QRect &rect)
{
    framePainter->setPen(m_framePen);
    framePainter->setClipRect(rect);
    // At ratio 1 the line on the right and at the bottom would lie outside.
    const bool isUnscaled = framePainter->device()->devicePixelRatioF() == 1.0;
    framePainter->setBrush(Qt::NoBrush);
    framePainter->drawRect(isUnscaled ? rect.adjusted(0, 0, -1, -1) : rect);
    framePainter->setClipping(false);
}

QRect DeviceContextQt::handleRect(int offset, int, quint32, quint32, float timeFraction, float frequency) const
{
    const QPoint centre =
        valueToPixel(timeFraction, frequency) + (frequencyAxisVertical ? QPoint(0, -offset) : QPoint(offset, 0));
    const int half = CDPI::getInstance().scaledX(kHandleHalfSize);
    return QRect(centre - QPoint(half, half), centre + QPoint(half, half));
}

QRect DeviceContextQt::edgeHandleRect(int offset, int state, quint32 fill, quint32 frame, bool, float timeFraction,
                                      float frequency) const
{
    return DeviceContextQt::handleRect(offset, state, fill, frame, timeFraction, frequency);
}

QSize DeviceContextQt::textSize(const QString &text, bool bold) const
{
    return QFontMetrics(bold ? boldFont : normalFont).size(Qt::TextSingleLine, text);
}

void DeviceContextQt::resetLabelFlow()
{
    m_flowX = m_flowY = m_rowHeight = 0;
    labelUnion = QRect();
    m_texts.beginFrame();
}

int DeviceContextQt::placeLabel(const QRect &box, QPoint *placed, const QString &text, quint32 colour, bool frame,
                                bool fill, bool bold)
{
    // Boxes are given by their corners.
    const int boxWidth = box.right() - box.left();
    const int boxHeight = box.bottom() - box.top();
    m_rowHeight = std::max(m_rowHeight, boxHeight);
    if (m_flowX + boxWidth > width) {
        m_flowX = 0;
        m_flowY += m_rowHeight;
        m_rowHeight = boxHeight;
    }
    const QRect place(m_flowX, m_flowY, boxWidth, boxHeight);
    *placed = place.topLeft();
    m_flowX += boxWidth;
    labelUnion |= place;

    if (painter) {
        const QColor background = unpackColor(colour);
        if (fill)
            painter->fillRect(place, background);
        m_texts.paint(*painter, place, text, bold ? boldFont : normalFont, !frequencyAxisVertical && !labelsUpright,
                      background);
        if (frame)
            drawFrame(painter, place);
    }
    return frequencyAxisVertical ? place.left() : place.top();
}

void DeviceContextQt::clipColumns(int from, int to)
{
    if (painter)
        painter->setClipRect(QRect(QPoint(from, 0), QPoint(to, height)));
}

void DeviceContextQt::clearClip()
{
    if (painter)
        painter->setClipping(false);
}
