#include "vowelchart/GraphWidget.h"

#include "core/AppEngine.h"
#include "system/CDPI.h"
#include "tones/ToneGeneratorOptions.h"

#include <QPainter>

GraphWidget::GraphWidget(QWidget *parent)
    : QWidget(parent)
{
    setMouseTracking(true);
}

Options::ToneGeneratorOptions &GraphWidget::settings()
{
    return AppEngine::instance()->getToneGeneratorOptions();
}

bool GraphWidget::hasNodes() const
{
    return !settings().nodes.empty();
}

void GraphWidget::onActivateTool()
{
    m_isToolActive = !m_isToolActive;
    if (m_isToolActive)
        setCursor(Qt::CrossCursor);
    else
        unsetCursor();
}

void GraphWidget::onDeleteItem()
{
    if (!settings().selectedNode())
        return;
    settings().nodes.erase(settings().nodes.begin() + settings().selectedNodeIndex);
    selectNode(-1);
}

void GraphWidget::selectNode(int index)
{
    settings().selectedNodeIndex = index;
    emit selectedNodeChanged();
    update();
}

double GraphWidget::nodeRadius()
{
    return CDPI::getInstance().scaledXF(5);
}

void GraphWidget::drawNode(QPainter &painter, const QPointF &place, const QColor &colour, bool selected)
{
    painter.setPen(QPen(selected ? QColor(Qt::white) : colour.darker(170), selected ? 2.5 : 1));
    painter.setBrush(colour);
    painter.drawEllipse(place, nodeRadius(), nodeRadius());
}
