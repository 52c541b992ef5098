#pragma once

#include "hostwindow/OpenGLBitmapChildWindow.h"

/// Covers an area that no other view uses, with a colour or a stretched picture.
class FillerPanel final : public OpenGLBitmapChildWindow
{
    Q_OBJECT

public:
    using OpenGLBitmapChildWindow::OpenGLBitmapChildWindow;

    /// Shown with the next frame; the caller asks for one.
    void setImage(const QImage &picture);

    bool getBackgroundColor(quint32 &colour) const override;
    bool hasBitmapContent() const override { return !m_picture.isNull(); }

protected:
    void paintBitmap(QImage &image) override;

private:
    QImage m_picture;
};
