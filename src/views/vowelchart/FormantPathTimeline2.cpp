#include "vowelchart/FormantPathTimeline2.h"

#include "colours/ColorHelpers.h"
#include "colours/ColorTable.h"
#include "core/AppEngine.h"
#include "gl/PainterHelpers.h"
#include "options/SorvaneGraphOptions.h"
#include "ranges/LinearMapping.h"
#include "scales/AxisPainter.h"
#include "synthesis/ParameterCurveSet.h"
#include "tones/ToneGeneratorOptions.h"

#include <QMouseEvent>
#include <QPainter>

FormantPathTimeline2::FormantPathTimeline2(QWidget *parent)
    : GraphWidget(parent)
{
    updateLayout();
}

void FormantPathTimeline2::updateLayout()
{
    constexpr double kLines = 2.25; ///< of text, in the height
    setFixedHeight(static_cast<int>(std::ceil(kLines * fontMetrics().height())));
    update();
}

// Time

double FormantPathTimeline2::placeOf(double timeFraction) const
{
    // The first and the last node are wholly visible.
    const double margin = nodeRadius() + 2;
    return margin + timeFraction * (width() - 2 * margin);
}

double FormantPathTimeline2::timeAt(double x) const
{
    const double margin = nodeRadius() + 2;
    return (x - margin) / std::max(1.0, width() - 2 * margin);
}

int FormantPathTimeline2::nodeAt(double x) const
{
    int found = -1;
    double nearest = nodeRadius() + 3;
    for (std::size_t i = 0; i < settings().nodes.size(); ++i) {
        const double distance = std::abs(placeOf(settings().nodes[i].timeFraction) - x);
        // Of two at the same place the upper one
        if (distance <= nearest) {
            nearest = distance;
            found = static_cast<int>(i);
        }
    }
    return found;
}

// The mouse

void FormantPathTimeline2::mousePressEvent(QMouseEvent *event)
{
    const int node = event->button() == Qt::LeftButton ? nodeAt(event->localPos().x()) : -1;
    if (node < 0)
        return;
    m_isDragging = true;
    m_dragOffset = placeOf(settings().nodes[static_cast<std::size_t>(node)].timeFraction) - event->localPos().x();
    selectNode(node);
}

void FormantPathTimeline2::mouseMoveEvent(QMouseEvent *event)
{
    FormantPathNode *node = m_isDragging ? settings().selectedNode() : nullptr;
    if (!node)
        return;
    node->setTimeFraction(timeAt(event->localPos().x() + m_dragOffset));
    selectNode(settings().selectedNodeIndex);
}

void FormantPathTimeline2::mouseReleaseEvent(QMouseEvent *event)
{
    if (event->button() != Qt::LeftButton || !std::exchange(m_isDragging, false) || !settings().selectedNode())
        return;
    // The selection stays on its node.
    std::vector<FormantPathNode> &nodes = settings().nodes;
    std::vector<int> order(nodes.size());
    for (std::size_t i = 0; i < order.size(); ++i)
        order[i] = static_cast<int>(i);
    std::stable_sort(order.begin(), order.end(), [&nodes](int a, int b) {
        return nodes[static_cast<std::size_t>(a)].timeFraction < nodes[static_cast<std::size_t>(b)].timeFraction;
    });
    std::vector<FormantPathNode> sorted;
    for (const int index : order)
        sorted.push_back(nodes[static_cast<std::size_t>(index)]);
    const auto selected = std::find(order.begin(), order.end(), settings().selectedNodeIndex);
    nodes = std::move(sorted);
    selectNode(static_cast<int>(selected - order.begin()));
}

// Painting

void FormantPathTimeline2::paintEvent(QPaintEvent *)
{
    QPainter painter(this);
    painter.setRenderHints(QPainter::Antialiasing | QPainter::TextAntialiasing);
    painter.fillRect(rect(), ColorTable::getQColor(ColorTable::VowelChartBackground));

    const double length = std::max(placeOf(1) - placeOf(0), 1.0);
    const double duration = std::max(settings().duration, 0.001);
    const LinearMapping seconds{duration, duration / 2, length / duration, duration / length, length / 2};
    AxisPainter axis(seconds);
    axis.setAxisType(AxisPainter::TimeSeconds);
    const int axisTop = height() - axis.lyingExtent();
    axis.drawHorizontalAxis(painter, static_cast<int>(placeOf(0)), static_cast<int>(placeOf(1)) + 1, axisTop, false, 0,
                            duration);

    // Frequencies as on the chart, but upward
    const Options::SorvaneGraphOptions &options = AppEngine::instance()->getOptions();
    const double lowest = std::log(std::max(1, options.vowelChartF1Min));
    const double highest = std::log(std::max(options.vowelChartF1Min + 1, options.vowelChartF2Max));
    const auto heightOf = [&](double hz) {
        return axisTop - (std::log(std::max(hz, 1.0)) - lowest) / (highest - lowest) * axisTop;
    };
    ParameterCurveSet curves;
    curves.build(settings());
    if (!curves.isEmpty()) {
        QPolygonF first, second;
        for (int x = static_cast<int>(placeOf(0)); x <= static_cast<int>(placeOf(1)); ++x) {
            const std::vector<ResonanceFilter> &values = curves.valuesAt(std::clamp(timeAt(x), 0.0, 1.0));
            if (values.size() < 2)
                break;
            first.append({static_cast<double>(x), heightOf(values[0].frequency)});
            second.append({static_cast<double>(x), heightOf(values[1].frequency)});
        }
        painter.setPen(QPen(ColorTable::getQColor(ColorTable::BackgroundLine).lighter(140), 1.5));
        painter.drawPolyline(first);
        painter.drawPolyline(second);
    }

    constexpr int kGridAlpha = 60;
    const QColor line = withAlpha(ColorTable::getQColor(ColorTable::CursorLine), kGridAlpha);
    for (std::size_t i = 0; i < settings().nodes.size(); ++i) {
        const FormantPathNode &node = settings().nodes[i];
        const double x = placeOf(node.timeFraction);
        painter.fillRect(QRectF(x - 0.5, 0, 1, axisTop), line);
        drawNode(painter, {x, axisTop / 2.0}, unpackColor(node.color),
                 static_cast<int>(i) == settings().selectedNodeIndex);
    }
}
