#pragma once

#include "hostwindow/OpenGLChildWindow.h"

#include <QImage>

/// A view that paints itself into an image, and only when something changed.
class OpenGLBitmapChildWindow : public OpenGLChildWindow
{
    Q_OBJECT

public:
    using OpenGLChildWindow::OpenGLChildWindow;

    /// Drops the image.
    void setGeometry(const QRect &rectangle) override;
    /// The image will be painted anew.
    void update() override;

    bool hasGLContent() const override { return false; }
    bool hasBitmapContent() const override { return true; }
    void paintGL() override {}

    /// The same without asking for a repaint.
    void invalidateBitmap() { m_valid = false; }
    /// Brings the image up to date. Answers whether it was painted.
    bool renderBitmap();
    /// In device pixels, 32 bits each; null before renderBitmap.
    const QImage &image() const { return m_image; }

protected:
    /// A painter on the image counts in logical pixels.
    virtual void paintBitmap(QImage &image) = 0;

private:
    QImage m_image;
    bool m_valid = false;
};
