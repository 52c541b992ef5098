#pragma once

#include <QWidget>

/// Outlines the area that an export will show. It floats over the window, but not over the dialog that it belongs to,
/// and lets the mouse through.
class CaptureFrame : public QWidget
{
    Q_OBJECT

public:
    explicit CaptureFrame(QWidget *parent);

    /// Global coordinates.
    void showAround(const QRect &area);
    /// To be called when the dialog has moved, too.
    void updateOutline();

protected:
    void paintEvent(QPaintEvent *event) override;
};
