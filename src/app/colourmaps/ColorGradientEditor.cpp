#include "colourmaps/ColorGradientEditor.h"

#include "colours/ColorHelpers.h"
#include "foundation/NumberText.h"
#include "foundation/Rounding.h"
#include "system/CDPI.h"

#include <QColorDialog>
#include <QKeyEvent>
#include <QMenu>
#include <QMouseEvent>
#include <QPainter>

#include <cmath>

namespace
{
constexpr int kWidth = 120;
constexpr int kMarkerHalfHeight = 7;
constexpr int kLevelTextSize = 11;
/// Pixels that the pointer moves before a marker follows it.
constexpr int kDeadZone = 4;
/// Of a marker's way in the pointer's, while Shift is held.
constexpr double kFineMovement = 0.1;
constexpr int kLargestTable = 4096;

bool isDark(quint32 packed)
{
    const QColor colour = unpackColor(packed);
    return 299 * colour.red() + 587 * colour.green() + 114 * colour.blue() < 128 * 1000;
}
} // namespace

ColorGradientEditor::ColorGradientEditor(QWidget *parent)
    : QWidget(parent)
    , m_table(kLargestTable)
    , m_axis(m_levelMapping)
    , m_markerHeight(CDPI::getInstance().scaledY(kMarkerHalfHeight))
{
    m_axis.setAxisType(AxisPainter::Decibels);
    setMouseTracking(true);
    setFocusPolicy(Qt::StrongFocus);
    setFixedWidth(CDPI::getInstance().scaledX(kWidth));
    updateStyle();
}

void ColorGradientEditor::setLevels(double top, double range)
{
    m_top = top;
    m_range = range;
    update();
}

void ColorGradientEditor::updateStyle()
{
    m_axis.updateStyle();
    updateLayout();
    update();
}

void ColorGradientEditor::updateLayout()
{
    const int scale = m_axis.labelExtent(AxisPainter::Decibels);
    m_bar = rect().adjusted(scale + 1, m_markerHeight + 1, -1, -m_markerHeight - 1);
}

int ColorGradientEditor::rowAt(double position) const
{
    return m_bar.bottom() - roundHalfUp(position * (m_bar.height() - 1));
}

// Painting

void ColorGradientEditor::paintEvent(QPaintEvent *)
{
    QPainter painter(this);
    painter.fillRect(rect(), ColorTable::getQColor(ColorTable::ScaleBackground));
    if (m_bar.height() < 2)
        return;
    drawGradient(painter);

    m_levelMapping.width = m_range;
    m_levelMapping.centre = m_top - m_range / 2;
    m_levelMapping.scale = -(m_bar.height() - 1) / m_range;
    m_levelMapping.inverseScale = 1 / m_levelMapping.scale;
    m_levelMapping.targetCentre = (m_bar.top() + m_bar.bottom()) / 2.0;
    m_axis.drawVerticalAxis(painter, 0, m_bar.left() - 1, m_bar.top(), m_bar.bottom() + 1, m_top - m_range, m_top, true,
                            false);

    if (m_map.useGenerator)
        return;
    QFont font = painter.font();
    font.setPixelSize(CDPI::getInstance().scaledY(kLevelTextSize));
    painter.setFont(font);
    for (ColorGradientModel::Slider &slider : m_map.sliders)
        drawMarker(painter, slider);
}

void ColorGradientEditor::drawGradient(QPainter &painter)
{
    m_table.setSize(roundHalfUp(m_bar.height() * devicePixelRatioF()), 0);
    m_map.renderColorTable(m_table, ColorTable::getColor(ColorTable::Background), 0);
    const QImage column(reinterpret_cast<const uchar *>(m_table.entries.data()), 1, m_table.count, sizeof(quint32),
                        QImage::Format_RGBX8888);
    painter.drawImage(m_bar, column.mirrored());
}

void ColorGradientEditor::drawMarker(QPainter &painter, ColorGradientModel::Slider &slider)
{
    const int y = rowAt(slider.pos);
    const int inset = m_bar.width() / 5;
    const QRect handle(QPoint(m_bar.left() + inset, y - m_markerHeight), QPoint(m_bar.right(), y + m_markerHeight - 1));
    slider.left = handle.left();
    slider.top = handle.top();
    slider.right = handle.right();
    slider.bottom = handle.bottom();
    slider.center = y;

    const bool isSelected = &slider == m_map.selected;
    const QColor text = isDark(slider.color) ? Qt::white : Qt::black;
    painter.setPen(QPen(isSelected ? QColor(Qt::red) : text, isSelected ? 2 : 1));
    painter.setBrush(unpackColor(slider.color));
    painter.drawLine(m_bar.left(), y, handle.left(), y);
    painter.drawRect(handle.adjusted(0, 0, -1, 0));
    painter.setPen(text);
    painter.drawText(handle, Qt::AlignCenter, numberText(m_top - m_range * (1 - slider.pos), 1));
}

// Mouse and keyboard

void ColorGradientEditor::mousePressEvent(QMouseEvent *event)
{
    ColorGradientModel::Slider *const marker = m_map.sliderAt(event->pos());
    if (event->button() == Qt::LeftButton) {
        m_map.selected = marker;
        m_map.endDrag();
        m_pressY = event->y();
        m_lastPosition = positionAt(event->y());
        m_dragging = false;
        update();
    } else if (event->button() == Qt::RightButton && marker) {
        m_map.selected = marker;
        update();
        showMarkerMenu(event->globalPos());
    }
}

void ColorGradientEditor::mouseMoveEvent(QMouseEvent *event)
{
    if (!(event->buttons() & Qt::LeftButton)) {
        setCursor(m_map.sliderAt(event->pos()) ? Qt::PointingHandCursor : Qt::ArrowCursor);
        return;
    }
    if (!m_map.selected || (!m_dragging && std::abs(event->y() - m_pressY) < kDeadZone))
        return;
    m_dragging = true;
    const double position = positionAt(event->y());
    const double way = position - std::exchange(m_lastPosition, position);
    dragTo(event->modifiers() & Qt::ShiftModifier ? m_map.selected->pos + kFineMovement * way : position);
}

void ColorGradientEditor::mouseReleaseEvent(QMouseEvent *event)
{
    if (event->button() == Qt::LeftButton)
        m_dragging = false;
}

void ColorGradientEditor::mouseDoubleClickEvent(QMouseEvent *event)
{
    if (event->button() != Qt::LeftButton || event->y() < m_bar.top() || event->y() > m_bar.bottom())
        return;
    const std::size_t count = m_map.sliders.size();
    ColorGradientModel::Slider *const marker = m_map.sliderAtOrAdd(event->pos(), positionAt(event->y()));
    if (!marker)
        return;
    m_map.selected = marker;
    if (m_map.sliders.size() != count)
        changed();
    pickColour();
}

void ColorGradientEditor::keyPressEvent(QKeyEvent *event)
{
    if (event->key() == Qt::Key_Delete || event->key() == Qt::Key_Backspace)
        removeSelected();
    else
        QWidget::keyPressEvent(event);
}

void ColorGradientEditor::dragTo(double position)
{
    const ColorGradientModel::Slider *const before = m_map.selected;
    const double positionBefore = before->pos;
    m_map.dragSelectedSlider(position);
    // The ends of the map stay where they are.
    if (m_map.selected != before || before->pos != positionBefore)
        changed();
}

void ColorGradientEditor::showMarkerMenu(const QPoint &globalPosition)
{
    QMenu menu(this);
    const QAction *const setColour = menu.addAction(tr("Set Color"));
    const QAction *const remove = menu.addAction(tr("Delete"));
    const QAction *const chosen = menu.exec(globalPosition);
    if (chosen == setColour)
        pickColour();
    else if (chosen == remove)
        removeSelected();
}

void ColorGradientEditor::pickColour()
{
    if (!m_map.selected)
        return;
    const QColor colour = QColorDialog::getColor(unpackColor(m_map.selected->color), this);
    if (!colour.isValid() || packColor(colour) == m_map.selected->color)
        return;
    m_map.selected->color = packColor(colour);
    changed();
}

void ColorGradientEditor::removeSelected()
{
    const std::size_t count = m_map.sliders.size();
    m_map.removeSelectedSlider();
    if (m_map.sliders.size() != count)
        changed();
}

void ColorGradientEditor::changed()
{
    update();
    emit gradientChanged();
}
