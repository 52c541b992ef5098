#include "vowelchart/IPAChartView.h"

#include "colours/ColorHelpers.h"
#include "colours/ColorTable.h"
#include "colours/FontTable.h"
#include "commands/ContextMenus.h"
#include "core/AppEngine.h"
#include "gl/PainterHelpers.h"
#include "interfaces/MainApp.h"
#include "options/SorvaneGraphOptions.h"
#include "scales/AxisPainter.h"
#include "schemas/IPAChartData.h"
#include "system/CDPI.h"
#include "tones/ToneGeneratorOptions.h"

#include <QContextMenuEvent>
#include <QPainter>

#include <cmath>

namespace
{
constexpr int kGridAlpha = 40;
constexpr int kSmallestLineDistance = 4; ///< pixels; closer lines would fill the chart
constexpr int kPathSteps = 16;           ///< pieces of a bent line between two nodes
constexpr double kPathWidth = 1.5;
constexpr int kPathAlpha = 150;
constexpr double kVowelReach = 12; ///< from the middle of a symbol, pixels at 96 dpi

AppEngine &engine()
{
    return *AppEngine::instance();
}

QColor faded(int colourId, int alpha)
{
    return withAlpha(ColorTable::getQColor(colourId), alpha);
}

int titleHeight()
{
    return QFontMetrics(screenFont(FontTable::Scales)).height();
}

/// Before the end of a line.
void drawArrowHead(QPainter &painter, const QPolygonF &line, double gap)
{
    constexpr double kSize = 8;
    const QPointF tip = line.last();
    for (int i = line.size() - 2; i >= 0; --i) {
        const double length = std::hypot(tip.x() - line[i].x(), tip.y() - line[i].y());
        if (length < gap + kSize)
            continue;
        const QPointF along = (tip - line[i]) / length;
        const QPointF across(-along.y(), along.x());
        const QPointF end = tip - along * gap;
        const QPointF back = end - along * kSize;
        painter.drawPolygon(QPolygonF({end, back + across * (kSize / 2.5), back - across * (kSize / 2.5)}));
        return;
    }
}
} // namespace

IPAChartView::IPAChartView(QWidget *parent, AppEngineListener *listener)
    : GraphWidget(parent)
    , m_listener(listener)
{
    setAttribute(Qt::WA_OpaquePaintEvent);
    setSizePolicy(QSizePolicy::Expanding, QSizePolicy::Expanding);
    setFocusPolicy(Qt::ClickFocus);
}

QSize IPAChartView::sizeHint() const
{
    return {CDPI::getInstance().scaledX(360), CDPI::getInstance().scaledY(320)};
}

QSize IPAChartView::minimumSizeHint() const
{
    return {CDPI::getInstance().scaledX(240), CDPI::getInstance().scaledY(200)};
}

VowelChartAxes IPAChartView::axes() const
{
    const Options::SorvaneGraphOptions &options = engine().getOptions();
    const LinLogConverter scale;
    const AxisPainter axis(scale);
    const int margin = CDPI::getInstance().scaledX(8);
    const int top = titleHeight() + axis.lyingExtent() + margin / 2;
    return {options, QRectF(margin, top, std::max(1, width() - margin - axis.titledExtent(AxisPainter::FirstResonance)),
                            std::max(1, height() - top - margin))};
}

void IPAChartView::setEditingVowels(bool on)
{
    m_isEditingVowels = on;
    update();
}

// Under the mouse

int IPAChartView::nodeAt(const QPointF &point) const
{
    const VowelChartAxes chart = axes();
    const std::vector<FormantPathNode> &nodes = settings().nodes;
    // The one on top, which was drawn last
    for (int i = static_cast<int>(nodes.size()) - 1; i >= 0; --i) {
        const auto [first, second] = nodes[static_cast<std::size_t>(i)].firstTwoFormants();
        const QPointF distance = chart.toPoint(first, second) - point;
        if (std::hypot(distance.x(), distance.y()) <= nodeRadius() + 2)
            return i;
    }
    return -1;
}

int IPAChartView::vowelAt(const QPointF &point) const
{
    const VowelChartAxes chart = axes();
    const std::vector<IPAChartData::Vowel> &vowels = engine().getIPAChartData().vowels;
    int found = -1;
    double nearest = CDPI::getInstance().scaledXF(kVowelReach);
    for (std::size_t i = 0; i < vowels.size(); ++i) {
        const QPointF distance = chart.toPoint(vowels[i].f1, vowels[i].f2) - point;
        if (std::hypot(distance.x(), distance.y()) < nearest) {
            nearest = std::hypot(distance.x(), distance.y());
            found = static_cast<int>(i);
        }
    }
    return found;
}

void IPAChartView::addNode(double first, double second)
{
    std::vector<FormantPathNode> &nodes = settings().nodes;
    FormantPathNode node;
    node.assignPadded(settings().defaultNode, first, second);
    node.color = makeDistinctColor(static_cast<int>(nodes.size()), 0);
    nodes.push_back(node);
    const double last = std::max<double>(1, static_cast<double>(nodes.size()) - 1);
    for (std::size_t i = 0; i < nodes.size(); ++i)
        nodes[i].setTimeFraction(static_cast<double>(i) / last);
    selectNode(static_cast<int>(nodes.size()) - 1);
}

void IPAChartView::moveResonances(const QPointF &point)
{
    const VowelChartAxes chart = axes();
    settings().setFirstTwoFormants(chart.firstAt(point), chart.secondAt(point));
    moveRulers();
    update();
}

void IPAChartView::moveRulers()
{
    FileSession *const document = engine().getActiveFileSession();
    if (document && !m_rulerEdit)
        m_rulerEdit.emplace(*document, [this] { commitRulers(); });
    engine().notifyRulersChanged(m_listener, AppEngine::Resonances::MoveRulers);
}

void IPAChartView::commitRulers()
{
    if (m_rulerEdit)
        m_rulerEdit->commit(FileManagerCommands::SliderCommand::FollowVowelChart);
    m_rulerEdit.reset();
}

void IPAChartView::deleteNode()
{
    onDeleteItem();
    moveRulers();
    commitRulers();
}

bool IPAChartView::event(QEvent *event)
{
    const bool isKey = event->type() == QEvent::ShortcutOverride || event->type() == QEvent::KeyPress;
    if (!isKey || !settings().selectedNode() || !static_cast<QKeyEvent *>(event)->matches(QKeySequence::Delete))
        return GraphWidget::event(event);
    if (event->type() == QEvent::KeyPress)
        deleteNode();
    event->accept();
    return true;
}

void IPAChartView::mousePressEvent(QMouseEvent *event)
{
    if (event->button() != Qt::LeftButton || m_drag != NoDrag)
        return;
    if (m_isEditingVowels) {
        m_draggedVowel = vowelAt(event->localPos());
        if (m_draggedVowel < 0)
            return;
        const IPAChartData::Vowel &vowel = engine().getIPAChartData().vowels[static_cast<std::size_t>(m_draggedVowel)];
        m_dragOffset = axes().toPoint(vowel.f1, vowel.f2) - event->localPos();
        m_vowelMoved = false;
        m_drag = DragVowel;
        return;
    }

    m_drag = DragResonances;
    m_dragOffset = {};
    const int node = isToolActive() ? -1 : nodeAt(event->localPos());
    if (isToolActive()) {
        addNode(axes().firstAt(event->localPos()), axes().secondAt(event->localPos()));
    } else if (node >= 0) {
        // The node stays where it is until the mouse moves.
        const auto [first, second] = settings().nodes[static_cast<std::size_t>(node)].firstTwoFormants();
        m_dragOffset = axes().toPoint(first, second) - event->localPos();
        selectNode(node);
    } else if (settings().selectedNode()) {
        selectNode(-1);
    }
    moveResonances(event->localPos() + m_dragOffset);
    if (engine().getOptions().vowelChartPlayVowels) {
        // One that sounds already goes on after the release.
        m_isSounding = !engine().isSoundGeneratorStarted();
        engine().startSoundGenerator();
    }
}

void IPAChartView::mouseMoveEvent(QMouseEvent *event)
{
    if (m_drag != NoDrag && !(event->buttons() & Qt::LeftButton)) {
        // A dialog has swallowed the release.
        QMouseEvent release(QEvent::MouseButtonRelease, event->localPos(), Qt::LeftButton, {}, {});
        mouseReleaseEvent(&release);
    }
    const QPointF point = event->localPos() + m_dragOffset;
    if (m_drag == DragResonances) {
        moveResonances(point);
    } else if (m_drag == DragVowel) {
        std::vector<IPAChartData::Vowel> &vowels = engine().getIPAChartData().vowels;
        if (m_draggedVowel >= static_cast<int>(vowels.size()))
            return;
        IPAChartData::Vowel &vowel = vowels[static_cast<std::size_t>(m_draggedVowel)];
        vowel.f1 = static_cast<float>(std::round(axes().firstAt(point)));
        vowel.f2 = static_cast<float>(std::round(axes().secondAt(point)));
        m_vowelMoved = true;
        update();
    } else if (m_isEditingVowels) {
        setCursor(vowelAt(event->localPos()) >= 0 ? Qt::SizeAllCursor : Qt::ArrowCursor);
    } else {
        setCursor(isToolActive()                   ? Qt::CrossCursor
                  : nodeAt(event->localPos()) >= 0 ? Qt::PointingHandCursor
                                                   : Qt::ArrowCursor);
    }
}

void IPAChartView::mouseReleaseEvent(QMouseEvent *event)
{
    if (event->button() != Qt::LeftButton)
        return;
    const Drag drag = std::exchange(m_drag, NoDrag);
    if (std::exchange(m_isSounding, false))
        engine().releaseSoundGenerator();
    commitRulers();
    if (drag == DragVowel && m_vowelMoved)
        emit vowelMoved();
}

void IPAChartView::contextMenuEvent(QContextMenuEvent *event)
{
    if (MainApp *app = engine().getMainApp())
        app->showContextMenu(ContextMenus::VowelChart, event->pos(), static_cast<QWidget *>(this), false, 0);
}

// Painting

void IPAChartView::paintEvent(QPaintEvent *)
{
    QPainter painter(this);
    painter.setRenderHints(QPainter::Antialiasing | QPainter::TextAntialiasing);
    const VowelChartAxes chart = axes();
    painter.fillRect(rect(), ColorTable::getQColor(ColorTable::VowelChartBackground));
    drawScales(painter, chart);
    painter.setClipRect(chart.place());
    drawGround(painter, chart);
    if (engine().getOptions().vowelChartShowResonanceMatrix)
        drawOvertones(painter, chart);
    if (engine().getOptions().vowelChartHarmonicVowels)
        drawHarmonicVowels(painter, chart);
    drawVowels(painter, chart);
    drawResonances(painter, chart);
    drawPath(painter, chart);
}

void IPAChartView::drawScales(QPainter &painter, const VowelChartAxes &chart) const
{
    const QRect place = chart.place().toRect();
    AxisPainter first(chart.first());
    first.setAxisType(AxisPainter::FirstResonance);
    first.drawVerticalAxis(painter, place.right() + 1, width(), place.top(), place.bottom() + 1, chart.highestFirst(),
                           chart.lowestFirst(), false, true);
    AxisPainter second(chart.second());
    second.setAxisType(AxisPainter::SecondResonance);
    second.drawHorizontalAxis(painter, place.left(), place.right() + 1, place.top(), true, chart.highestSecond(),
                              chart.lowestSecond());
    painter.setFont(screenFont(FontTable::Scales));
    painter.setPen(faded(ColorTable::ScaleFont, 170));
    painter.drawText(QRect(place.left(), 2, place.width(), titleHeight()), Qt::AlignCenter,
                     AxisPainter::titleText(AxisPainter::SecondResonance, AxisPainter::Title::Full));

    const QColor grid = faded(ColorTable::ScaleTicks, kGridAlpha);
    for (const double value : first.labelledValues(chart.lowestFirst(), chart.highestFirst(), false)) {
        const double y = std::round(chart.toPoint(value, chart.lowestSecond()).y());
        painter.fillRect(QRectF(place.left(), y, place.width(), 1), grid);
    }
    for (const double value : second.labelledValues(chart.lowestSecond(), chart.highestSecond(), true)) {
        const double x = std::round(chart.toPoint(chart.lowestFirst(), value).x());
        painter.fillRect(QRectF(x, place.top(), 1, place.height()), grid);
    }
}

void IPAChartView::drawGround(QPainter &painter, const VowelChartAxes &chart) const
{
    // Where the second resonance would lie below the first; the border is straight on both kinds of scale.
    const QRectF &place = chart.place();
    const double lowest = chart.lowestFirst();
    const double highest = chart.highestFirst();
    const QPointF from = chart.toPoint(lowest, lowest);
    const QPointF to = chart.toPoint(highest, highest);
    const double right = std::max({place.right(), from.x(), to.x()}) + 1;
    painter.setPen(Qt::NoPen);
    painter.setBrush(ColorTable::getQColor(ColorTable::VowelChartInvalidBackground));
    painter.drawPolygon(QPolygonF({from, to, {right, to.y()}, {right, from.y()}}));
}

void IPAChartView::drawOvertones(QPainter &painter, const VowelChartAxes &chart) const
{
    const double fundamental = engine().getCurrentSliderFrequency();
    if (!(fundamental > 0))
        return;
    painter.setPen(QPen(ColorTable::getQColor(ColorTable::BackgroundLine),
                        std::max(1, ColorTable::getScaledLineWidth(ColorTable::BackgroundLine))));
    const QRectF &place = chart.place();
    const auto drawLines = [&](double lowest, double highest, auto position, auto draw) {
        double before = -1e9;
        for (double hz = fundamental * std::max(1.0, std::ceil(lowest / fundamental)); hz <= highest;
             hz += fundamental) {
            const double at = std::round(position(hz)) + 0.5;
            if (std::abs(at - before) < kSmallestLineDistance)
                return;
            draw(at);
            before = at;
        }
    };
    drawLines(
        chart.lowestFirst(), chart.highestFirst(),
        [&](double hz) { return chart.toPoint(hz, chart.lowestSecond()).y(); },
        [&](double y) { painter.drawLine(QPointF(place.left(), y), QPointF(place.right(), y)); });
    drawLines(
        chart.lowestSecond(), chart.highestSecond(),
        [&](double hz) { return chart.toPoint(chart.lowestFirst(), hz).x(); },
        [&](double x) { painter.drawLine(QPointF(x, place.top()), QPointF(x, place.bottom())); });
}

void IPAChartView::drawHarmonicVowels(QPainter &painter, const VowelChartAxes &chart) const
{
    painter.setFont(screenFont(FontTable::HarmonicVowels));
    const QFontMetricsF metrics(painter.font());
    const QColor colour = ColorTable::getQColor(ColorTable::BackgroundLine).lighter(140);
    const int mostRatio = static_cast<int>(chart.highestSecond() / chart.lowestFirst());
    QPointF labelBefore(0, 1e9);
    for (int ratio = 1; ratio <= mostRatio; ++ratio) {
        const double lowest = std::max(chart.lowestFirst(), chart.lowestSecond() / ratio);
        const double highest = std::min(chart.highestFirst(), chart.highestSecond() / ratio);
        if (lowest >= highest)
            continue;
        const QPointF from = chart.toPoint(lowest, lowest * ratio);
        const QPointF to = chart.toPoint(highest, highest * ratio);
        const QString text = QStringLiteral("1:%1").arg(ratio);
        const double width = metrics.horizontalAdvance(text);
        // At the lower end, within the chart
        const QPointF place(std::clamp(to.x() + 4, chart.place().left() + 4, chart.place().right() - width - 2),
                            std::min(to.y() - 4, chart.place().bottom() - 4));
        // The higher ones stand ever closer.
        if (std::abs(place.x() - labelBefore.x()) < width && std::abs(place.y() - labelBefore.y()) < metrics.height())
            break;
        labelBefore = place;
        painter.setPen(QPen(colour, 1, Qt::DashLine));
        painter.drawLine(from, to);
        painter.setPen(ColorTable::getQColor(ColorTable::ScaleFont));
        painter.drawText(place, text);
    }
}

void IPAChartView::drawVowels(QPainter &painter, const VowelChartAxes &chart) const
{
    painter.setFont(screenFont(FontTable::VowelChart));
    const QFontMetricsF metrics(painter.font());
    painter.setPen(m_isEditingVowels ? ColorTable::getQColor(ColorTable::Playing).lighter(150)
                                     : ColorTable::getQColor(ColorTable::ScaleFont));
    for (const IPAChartData::Vowel &vowel : engine().getIPAChartData().vowels) {
        const QPointF place = chart.toPoint(vowel.f1, vowel.f2);
        painter.drawText(
            QPointF(place.x() - metrics.horizontalAdvance(vowel.symbol) / 2, place.y() + metrics.xHeight() / 2),
            vowel.symbol);
    }
}

void IPAChartView::drawPath(QPainter &painter, const VowelChartAxes &chart) const
{
    const std::vector<FormantPathNode> &nodes = settings().nodes;
    painter.setPen(QPen(faded(ColorTable::CursorLine, kPathAlpha), kPathWidth));
    painter.setBrush(faded(ColorTable::CursorLine, kPathAlpha));
    for (std::size_t i = 1; i < nodes.size(); ++i) {
        const auto [firstFrom, secondFrom] = nodes[i - 1].firstTwoFormants();
        const auto [firstTo, secondTo] = nodes[i].firstTwoFormants();
        if (!(std::min({firstFrom, secondFrom, firstTo, secondTo}) > 0))
            continue;
        // All resonances move by equal ratios at the same time.
        const int steps = chart.isLogarithmic() ? 1 : kPathSteps;
        QPolygonF way;
        for (int step = 0; step <= steps; ++step) {
            const double share = static_cast<double>(step) / steps;
            way.append(chart.toPoint(firstFrom * std::pow(firstTo / firstFrom, share),
                                     secondFrom * std::pow(secondTo / secondFrom, share)));
        }
        painter.drawPolyline(way);
        if (i + 1 == nodes.size())
            drawArrowHead(painter, way, nodeRadius() + 1);
    }
    for (std::size_t i = 0; i < nodes.size(); ++i) {
        const auto [first, second] = nodes[i].firstTwoFormants();
        drawNode(painter, chart.toPoint(first, second), unpackColor(nodes[i].color),
                 static_cast<int>(i) == settings().selectedNodeIndex);
    }
}

void IPAChartView::drawResonances(QPainter &painter, const VowelChartAxes &chart) const
{
    const auto [first, second] = settings().currentNode().firstTwoFormants();
    if (!(first > 0) || !(second > 0))
        return;
    const QPointF place = chart.toPoint(first, second);
    painter.setPen(QPen(ColorTable::getQColor(ColorTable::CursorLine),
                        std::max(1, ColorTable::getScaledLineWidth(ColorTable::CursorLine))));
    const double x = std::round(place.x()) + 0.5;
    const double y = std::round(place.y()) + 0.5;
    painter.drawLine(QPointF(chart.place().left(), y), QPointF(chart.place().right(), y));
    painter.drawLine(QPointF(x, chart.place().top()), QPointF(x, chart.place().bottom()));
    painter.setBrush(Qt::NoBrush);
    painter.drawEllipse(QPointF(x, y), nodeRadius(), nodeRadius());
}
