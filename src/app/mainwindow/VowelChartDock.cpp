#include "mainwindow/VowelChartDock.h"

#include "mainwindow/MainWindowBase.h"
#include "options/AuxWindowLayout.h"
#include "vowelchart/IPAChartViewFrame.h"

#include <QTimer>

namespace
{
constexpr char kName[] = "ipaChartView";

Qt::DockWidgetArea validArea(int area)
{
    switch (area) {
    case Qt::LeftDockWidgetArea:
    case Qt::TopDockWidgetArea:
    case Qt::BottomDockWidgetArea:
        return static_cast<Qt::DockWidgetArea>(area);
    default:
        return Qt::RightDockWidgetArea;
    }
}
} // namespace

VowelChartDock::VowelChartDock(MainWindowBase &window)
    : m_window(window)
    , m_frame(new IPAChartViewFrame(&window, this))
{
    window.addDockWidget(Qt::RightDockWidgetArea, m_frame);
    m_frame->hide();
    QObject::connect(m_frame, &QDockWidget::visibilityChanged, &window, [&window] { window.updateActions(); });
    QObject::connect(m_frame, &QDockWidget::topLevelChanged, m_frame, [this](bool floating) {
        if (floating)
            keepPlace(m_frame->geometry());
    });
}

VowelChartDock::~VowelChartDock()
{
    // Before the window, whose actions it uses.
    delete m_frame;
}

IPAChartViewFrame *VowelChartDock::frame() const
{
    return m_frame;
}

bool VowelChartDock::isVisible() const
{
    return m_frame->isVisible();
}

void VowelChartDock::setVisible(bool visible)
{
    m_frame->setVisible(visible);
    if (visible)
        m_frame->raise();
}

void VowelChartDock::showAfterWindow()
{
    if (!m_frame->isFloating() || m_frame->isHidden())
        return;
    const QRect place = m_frame->geometry();
    m_frame->hide();
    QTimer::singleShot(0, m_frame, [this, place] {
        m_frame->setGeometry(place);
        setVisible(true);
        keepPlace(place);
    });
}

/// Some window managers answer about a window without a frame in a way that the toolkit misreads: it then takes the
/// chart for one at the screen's corner, where it can't be dragged. Moving it puts that right.
void VowelChartDock::keepPlace(const QRect &place)
{
    constexpr int kAnswerMs = 200;
    m_place = place;
    QTimer::singleShot(kAnswerMs, m_frame, [this] {
        if (!m_frame->isFloating() || m_frame->frameGeometry().width() >= m_frame->width())
            return;
        m_frame->setGeometry(m_place.translated(0, 1));
        m_frame->setGeometry(m_place);
    });
}

// Profiles

void VowelChartDock::storePlacement(Options::AuxWindowLayout &layout) const
{
    Options::AuxWindowData &data = layout.windowDataFor(kName);
    data.l = m_frame->x();
    data.t = m_frame->y();
    data.r = m_frame->x() + m_frame->width();
    data.b = m_frame->y() + m_frame->height();
    data.relWidth = static_cast<float>(m_frame->width()) / static_cast<float>(std::max(1, m_window.width()));
    data.relHeight = static_cast<float>(m_frame->height()) / static_cast<float>(std::max(1, m_window.height()));
    data.dockArea = m_window.dockWidgetArea(m_frame);
    data.isFloating = m_frame->isFloating();
    data.isVisible = m_frame->isVisible();
    data.isTabified = !m_window.tabifiedDockWidgets(m_frame).isEmpty();
}

void VowelChartDock::applyPlacement(const Options::AuxWindowLayout &layout)
{
    const Options::AuxWindowData &data = layout.windowData(kName);
    const Qt::DockWidgetArea area = validArea(data.dockArea);
    if (!data.isFloating)
        m_window.addDockWidget(area, m_frame);
    // Hidden until it has its size: the answer of a slow window manager would bring the old one back.
    m_frame->hide();
    m_frame->setFloating(data.isFloating);
    if (data.isFloating && data.r > data.l && data.b > data.t) {
        m_frame->setGeometry(data.qRect());
        keepPlace(data.qRect());
    }
    m_frame->setVisible(data.isVisible);
    if (data.isFloating)
        return;
    const bool lying = area == Qt::TopDockWidgetArea || area == Qt::BottomDockWidgetArea;
    const double extent = lying ? m_window.height() * static_cast<double>(data.relHeight)
                                : m_window.width() * static_cast<double>(data.relWidth);
    if (extent >= 1)
        m_window.resizeDocks({m_frame}, {static_cast<int>(extent)}, lying ? Qt::Vertical : Qt::Horizontal);
}

QAction *VowelChartDock::vowelChartAction(int commandId)
{
    return m_window.action(commandId);
}

void VowelChartDock::updateVowelChartTools()
{
    m_window.updateActions();
}
