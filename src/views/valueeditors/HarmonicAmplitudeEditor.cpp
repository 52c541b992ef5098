/*
 * Draws a horizontal axis numbered 1 to 12 on grey, fitted anew to the width at each painting, and
 * opens the context menu on a right click, which also takes the keyboard focus.
 */
#include "valueeditors/HarmonicAmplitudeEditor.h"

#include <QMenu>
#include <QMouseEvent>
#include <QPainter>

HarmonicAmplitudeEditor::HarmonicAmplitudeEditor(QWidget *parent)
    : QWidget(parent)
    , m_axis(m_mapping)
{
    setMouseTracking(true);
    m_axis.setAxisType(AxisPainter::Amplitude);
}

void HarmonicAmplitudeEditor::paintEvent(QPaintEvent *)
{
    constexpr int kHarmonics = 12;
    constexpr int kMargin = 10;
    QPainter painter(this);
    painter.fillRect(rect(), Qt::gray);
    const int length = width() - 2 * kMargin;
    // Otherwise the scale could be 0, and its inverse a division by zero.
    if (length <= 0)
        return;
    m_mapping.centre = 1;
    m_mapping.targetCentre = 0;
    // Twelve harmonics have eleven gaps: a width of 240 leaves 220 pixels, 20 for each gap.
    m_mapping.scale = static_cast<double>(length) / (kHarmonics - 1);
    m_mapping.inverseScale = 1 / m_mapping.scale;
    m_axis.drawHorizontalAxis(painter, kMargin, width() - kMargin, height(), true, 1, kHarmonics);
}

void HarmonicAmplitudeEditor::mousePressEvent(QMouseEvent *event)
{
    if (event->button() != Qt::RightButton) {
        QWidget::mousePressEvent(event);
        return;
    }
    setFocus();
    if (m_contextMenu)
        m_contextMenu->popup(event->globalPos());
}
