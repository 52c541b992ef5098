#pragma once

#include <QWidget>

/// Outlines the area that an export will show. It floats over the window and lets the mouse through.
class CaptureFrame : public QWidget
{
    Q_OBJECT

public:
    explicit CaptureFrame(QWidget *parent);

    /// Global coordinates.
    void showAround(const QRect &area);

protected:
    void paintEvent(QPaintEvent *event) override;
    void resizeEvent(QResizeEvent *event) override;
};
