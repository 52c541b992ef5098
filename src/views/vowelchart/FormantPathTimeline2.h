#pragma once

#include "colours/CustomUIListener.h"
#include "vowelchart/GraphWidget.h"

/// The resonance path of the tone generator over the length of its sound: the course of the first two resonances, and
/// the nodes, which the mouse selects and moves to other times.
class FormantPathTimeline2 final : public GraphWidget, public CustomUIListener
{
    Q_OBJECT

public:
    explicit FormantPathTimeline2(QWidget *parent);

    /// After a change of the font or of the sound's duration.
    void updateLayout();

    void onCustomUIChanged() override { updateLayout(); }

protected:
    void paintEvent(QPaintEvent *event) override;
    void mousePressEvent(QMouseEvent *event) override;
    void mouseMoveEvent(QMouseEvent *event) override;
    void mouseReleaseEvent(QMouseEvent *event) override;

private:
    double placeOf(double timeFraction) const;
    /// A fraction of the sound's length, not limited to it.
    double timeAt(double x) const;
    int nodeAt(double x) const;

    bool m_isDragging = false;
    double m_dragOffset = 0; ///< pixels from the mouse to the node
};
