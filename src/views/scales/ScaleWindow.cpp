/*
 * Paints what the scales have in common, the background and the shared label options, and leaves
 * the axis itself to drawAxis of the derived class.
 */
#include "scales/ScaleWindow.h"

#include "colours/ColorTable.h"
#include "options/SorvaneGraphOptions.h"
#include "scales/AxisPainter.h"
#include "session/FileSession.h"

#include <QPainter>

ScaleWindow::ScaleWindow(FileSession *session, MultiOpenGLWindow *page, int id)
    : OpenGLBitmapChildWindow(page, id)
    , m_session(session)
{
}

void ScaleWindow::setHighlighted(bool on)
{
    // The waiting mouse state calls this on every move, so without the test each move would
    // repaint the scale.
    if (on == m_highlighted)
        return;
    m_highlighted = on;
    update();
}

void ScaleWindow::applyOptions(AxisPainter &axis) const
{
    const Options::WindowLayout &layout = m_session->getOptions()->windowLayout;
    axis.setTurnedLabels(layout.useVerticalScaleText);
    axis.setTitle(layout.hideScaleLabels ? AxisPainter::Title::Unit : AxisPainter::Title::Full);
}

void ScaleWindow::paintBitmap(QImage &image)
{
    // The background covers the whole image, so it has to come before drawAxis.
    image.fill(
        ColorTable::getQColor(m_highlighted ? ColorTable::SelectedScaleBackground : ColorTable::ScaleBackground));
    QPainter painter(&image);
    painter.setRenderHint(QPainter::TextAntialiasing);
    drawAxis(painter);
}
