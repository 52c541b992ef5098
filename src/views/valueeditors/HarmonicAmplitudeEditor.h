#pragma once

#include "ranges/LinearMapping.h"
#include "scales/AxisPainter.h"

#include <QPointer>
#include <QWidget>

class QMenu;

/// The panel of the amplitudes of a tone's first twelve harmonics: a numbered axis and a context menu.
class HarmonicAmplitudeEditor : public QWidget
{
    Q_OBJECT

public:
    explicit HarmonicAmplitudeEditor(QWidget *parent);

    /// Not owned; may be null.
    void setContextMenu(QMenu *menu) { m_contextMenu = menu; }

protected:
    void paintEvent(QPaintEvent *event) override;
    void mousePressEvent(QMouseEvent *event) override;
    // Taken, so that they don't reach the dialog.
    void mouseMoveEvent(QMouseEvent *) override {}
    void mouseDoubleClickEvent(QMouseEvent *) override {}
    void keyPressEvent(QKeyEvent *) override {}

private:
    QPointer<QMenu> m_contextMenu;
    LinearMapping m_mapping; ///< from harmonics to pixels
    AxisPainter m_axis;
};
