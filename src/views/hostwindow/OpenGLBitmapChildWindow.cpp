/*
 * Keeps a view's image together with a flag that says whether it still matches; changes clear the
 * flag, and renderBitmap paints while it is clear.
 */
#include "hostwindow/OpenGLBitmapChildWindow.h"

#include "hostwindow/MultiOpenGLWindow.h"

void OpenGLBitmapChildWindow::setGeometry(const QRect &rectangle)
{
    m_image = QImage();
    m_valid = false;
    OpenGLChildWindow::setGeometry(rectangle);
}

void OpenGLBitmapChildWindow::update()
{
    m_valid = false;
    OpenGLChildWindow::update();
}

bool OpenGLBitmapChildWindow::renderBitmap()
{
    if (m_valid || deviceGeometry().isEmpty())
        return false;
    // The image outlives an update, so paintBitmap then receives the pixels of its last call.
    if (m_image.isNull()) {
        m_image = QImage(deviceGeometry().size(), QImage::Format_RGB32);
        m_image.setDevicePixelRatio(page()->devicePixelRatio());
        m_image.fill(Qt::transparent);
    }
    // Set first: painting may find out that it has to be done again.
    m_valid = true;
    paintBitmap(m_image);
    return true;
}
