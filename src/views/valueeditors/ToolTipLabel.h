#pragma once

#include <QLabel>

/// Looks like a tool tip, but stays as long as its owner wants. A window of its own.
class ToolTipLabel : public QLabel
{
    Q_OBJECT

public:
    explicit ToolTipLabel(QWidget *parent = nullptr);

    void setTipText(const QString &text);
    /// Moves the upper left corner to the global point, or near it where the label would leave the screen.
    void placeTip(const QPoint &point);
    static QPoint tipCorner(QPoint point, const QSize &size, const QRect &screen);

protected:
    void paintEvent(QPaintEvent *event) override;
    void resizeEvent(QResizeEvent *event) override;
};
