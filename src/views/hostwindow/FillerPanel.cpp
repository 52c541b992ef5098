/*
 * Paints a picture stretched over the whole panel, or answers that the scale background colour is
 * to be used while there is none.
 */
#include "hostwindow/FillerPanel.h"

#include "colours/ColorTable.h"
#include "hostwindow/MultiOpenGLWindow.h"

#include <QPainter>

void FillerPanel::setImage(const QImage &picture)
{
    m_picture = picture;
    page()->invalidateLayout();
}

bool FillerPanel::getBackgroundColor(quint32 &colour) const
{
    colour = ColorTable::getColor(ColorTable::ScaleBackground);
    return m_picture.isNull();
}

void FillerPanel::paintBitmap(QImage &image)
{
    QPainter(&image).drawImage(localRect(), m_picture);
}
