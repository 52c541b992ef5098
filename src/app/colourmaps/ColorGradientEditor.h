#pragma once

#include "colours/ColorGradientModel.h"
#include "colours/ColorLookupTable.h"
#include "ranges/LinearMapping.h"
#include "scales/AxisPainter.h"

#include <QWidget>

#include <algorithm>

/// A colour map as an upright bar beside its levels. Markers stand for the control points: they are dragged, added with
/// a double click, coloured through their context menu and removed with the Delete key.
class ColorGradientEditor : public QWidget
{
    Q_OBJECT

public:
    explicit ColorGradientEditor(QWidget *parent);

    /// What is edited. Whoever changes it from outside calls update.
    ColorGradientModel &map() { return m_map; }
    /// Decibels at the top of the bar, and from there to the bottom.
    void setLevels(double top, double range);
    /// After a change of the interface's fonts and colours.
    void updateStyle();

signals:
    /// The user has changed the map.
    void gradientChanged();

protected:
    void resizeEvent(QResizeEvent *) override { updateLayout(); }
    void paintEvent(QPaintEvent *event) override;
    void mousePressEvent(QMouseEvent *event) override;
    void mouseMoveEvent(QMouseEvent *event) override;
    void mouseReleaseEvent(QMouseEvent *event) override;
    void mouseDoubleClickEvent(QMouseEvent *event) override;
    void keyPressEvent(QKeyEvent *event) override;

private:
    void updateLayout();
    void drawGradient(QPainter &painter);
    void drawMarker(QPainter &painter, ColorGradientModel::Slider &slider);
    /// Position within the map of a row of pixels.
    double positionAt(int y) const { return double(m_bar.bottom() - y) / std::max(m_bar.height() - 1, 1); }
    int rowAt(double position) const;
    void dragTo(double position);
    void showMarkerMenu(const QPoint &globalPosition);
    void pickColour();
    void removeSelected();
    void changed();

    ColorGradientModel m_map;
    ColorLookupTable m_table;
    double m_top = 0;
    double m_range = 90;
    LinearMapping m_levelMapping; ///< decibels to rows
    AxisPainter m_axis;
    QRect m_bar;
    int m_markerHeight; ///< from its centre, as the room above and below the bar
    int m_pressY = 0;
    double m_lastPosition = 0; ///< of the pointer
    bool m_dragging = false;   ///< the pointer has moved far enough since the button went down
};
