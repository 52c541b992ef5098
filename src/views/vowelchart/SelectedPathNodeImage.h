#pragma once

#include <QColor>
#include <QWidget>

/// The symbol of a node of the resonance path.
class SelectedPathNodeImage final : public QWidget
{
    Q_OBJECT

public:
    explicit SelectedPathNodeImage(QWidget *parent);

    QSize sizeHint() const override;

    /// Call update after a change.
    QColor color;

protected:
    void paintEvent(QPaintEvent *event) override;
};
