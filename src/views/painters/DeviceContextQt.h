#pragma once

#include "interfaces/DeviceContext.h"
#include "painters/LabelTextImages.h"

#include <QFont>
#include <QPen>

class LineSink;

/// Draws overtone sliders for a frequency view: labels with a painter into a label image, lines into a batch for the
/// graphics card. What is not attached is not drawn.
///
/// The view owns one for its whole life and sets width and height. GUI thread only.
class DeviceContextQt final : public DeviceContext
{
public:
    explicit DeviceContextQt(const LinLogConverter *converter);

    /// After every change of the font table.
    void setFontsFromTable();

    void drawTimeLine(int style, quint32 colour, float timeFraction) override;
    int addTimeSegment(int style, quint32 colour, float timeFraction, float span, float frequency) override;
    void clearSegments() override;
    void drawFrame(QPainter *framePainter, const QRect &rect) override;
    QRect handleRect(int offset, int state, quint32 fill, quint32 frame, float timeFraction,
                     float frequency) const override;
    QRect edgeHandleRect(int offset, int state, quint32 fill, quint32 frame, bool flip, float timeFraction,
                         float frequency) const override;
    QSize textSize(const QString &text, bool bold) const override;
    void resetLabelFlow() override;
    int placeLabel(const QRect &box, QPoint *placed, const QString &text, quint32 colour, bool frame, bool fill,
                   bool bold) override;
    void clipColumns(int from, int to) override;
    void clearClip() override;

    // Neither is owned.
    QPainter *painter = nullptr;
    LineSink *lineSink = nullptr; ///< set only while a GL painter draws the sliders
    QFont normalFont;
    QFont boldFont;
    /// The part of the label image that labels cover since the last resetLabelFlow. It may reach beyond the image.
    QRect labelUnion;

private:
    QPen m_framePen;
    LabelTextImages m_texts;
    int m_flowX = 0; ///< place of the next label
    int m_flowY = 0;
    int m_rowHeight = 0;
};
