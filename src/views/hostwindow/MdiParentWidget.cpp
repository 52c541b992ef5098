/*
 * Shows the records of the pane manager as two tab bars and arranges these around the area of the
 * host window. Control runs both ways: rebuildTabs fills the bars from the records, while clicks,
 * reordering and drags on the bars go back to the manager through activateTab and syncPanes. Two
 * flags keep the directions apart: m_rebuilding silences the bars' signals while code changes
 * tabs, and m_inClick holds back a rebuild while a chosen tab is being activated. A drag to the
 * other pane is followed by an event filter and carried out after the mouse release.
 */
#include "hostwindow/MdiParentWidget.h"

#include "core/AppEngine.h"
#include "hostwindow/CursorManager.h"
#include "interfaces/FileSessionManager.h"
#include "options/WindowLayout.h"
#include "session/FileSession.h"

#include <QDebug>
#include <QDir>
#include <QMenu>
#include <QMouseEvent>
#include <QPointer>
#include <QScopedValueRollback>

namespace
{
FileSession *findSession(int windowId)
{
    return AppEngine::instance()->getFileSessionManager().findFileSession(windowId);
}

bool isOver(const QTabBar &bar, const QPoint &globalPosition)
{
    // A hidden bar is never hit, so with a single pane there is no second bar to drop a tab on.
    return bar.isVisible() && bar.rect().contains(bar.mapFromGlobal(globalPosition));
}
} // namespace

MdiParentWidget::MdiParentWidget(MdiPaneManager *paneManager, Options::WindowLayout *windowLayout, QWidget *parent)
    : QWidget(parent)
    , m_paneManager(paneManager)
    , m_windowLayout(windowLayout)
    , m_layout(this)
    , m_paneContainer(paneManager, &m_bars[0], &m_bars[1])
{
    m_layout.setSpacing(0);
    m_layout.setContentsMargins(0, 0, 0, 0);
    m_paneManager->setTabUI(this);
    setUpTabBar(0);
    setUpTabBar(1);
    arrange();
}

MdiParentWidget::~MdiParentWidget()
{
    // The manager must still exist here, and is left without a pointer to this widget.
    m_paneManager->setTabUI(nullptr);
}

void MdiParentWidget::setUpTabBar(int pane)
{
    PaneTabBar &bar = m_bars[static_cast<std::size_t>(pane)];
    bar.setPane(m_paneManager, pane);
    bar.setTabsClosable(true);
    bar.setDocumentMode(true);
    bar.setMovable(true);
    bar.setExpanding(false);
    bar.setContextMenuPolicy(Qt::CustomContextMenu);
    bar.installEventFilter(this);

    // This signal also comes for the tab that is current already, so a click can activate the
    // other pane without changing its tab. A click beside the tabs gives -1, which onTabChosen
    // ignores.
    connect(&bar, &QTabBar::tabBarClicked, this, [this, pane](int index) { onTabChosen(pane, index); });
    // The wheel and the arrow keys choose tabs too.
    connect(&bar, &QTabBar::currentChanged, this, [this, pane](int index) {
        // After a click the manager may hold this index already; comparing the two avoids
        // activating the tab twice.
        if (!m_rebuilding && m_paneManager->panes()[static_cast<std::size_t>(pane)].current != index)
            onTabChosen(pane, index);
    });
    connect(&bar, &QTabBar::tabCloseRequested, this, [this, pane](int index) { onTabCloseRequested(pane, index); });
    connect(&bar, &QTabBar::tabMoved, this, [this] {
        syncPanes(m_drag.windowId);
        emit tabOrderChanged();
    });
    connect(&bar, &QTabBar::customContextMenuRequested, this, &MdiParentWidget::showContextMenu);
}

// Tabs

int MdiParentWidget::windowId(const QTabBar &bar, int tab)
{
    // A tab number out of range has no data either and gives -1.
    const QVariant data = bar.tabData(tab);
    return data.isValid() ? data.toInt() : -1;
}

int MdiParentWidget::tabCount(int pane)
{
    return pane == 0 || pane == 1 ? m_bars[static_cast<std::size_t>(pane)].count() : 0;
}

int MdiParentWidget::tabWindowId(int pane, int tab)
{
    return pane == 0 || pane == 1 ? windowId(m_bars[static_cast<std::size_t>(pane)], tab) : -1;
}

void MdiParentWidget::rebuildTabs(bool force)
{
    // Another pane may be the active one now.
    for (PaneTabBar &bar : m_bars)
        bar.update();
    // The bars have been repainted, but their tabs stay as they are while onTabChosen is still
    // sending its signal.
    if (m_inClick && !force)
        return;
    fillTabBar(0);
    fillTabBar(1);
    arrange();
    m_childArea.updateContents();
}

void MdiParentWidget::updateTabTexts()
{
    for (QTabBar &bar : m_bars) {
        for (int tab = 0; tab < bar.count(); ++tab) {
            if (const FileSession *session = findSession(bar.tabData(tab).toInt()))
                setTabText(bar, tab, *session);
        }
    }
}

void MdiParentWidget::setTabText(QTabBar &bar, int tab, const FileSession &session)
{
    // An ampersand would mark a key.
    QString text = session.getWindowTitle().replace('&', "&&");
    // An empty title stays empty, even with unsaved changes. With them, "A&B" becomes "A&&B" and
    // the mark.
    if (!text.isEmpty() && session.hasUnsavedChanges())
        text += tr(" * ");
    // A new text makes the bar lay itself out again, so an equal one is not set.
    if (bar.tabText(tab) != text)
        bar.setTabText(tab, text);
    bar.setTabToolTip(tab, QDir::toNativeSeparators(session.getFilePathText()));
}

void MdiParentWidget::fillTabBar(int pane)
{
    // Adding to an empty bar or removing the current tab changes the current index, and the
    // handler would pass that on to the manager as a choice of the user.
    const QScopedValueRollback<bool> rebuilding(m_rebuilding, true);
    QTabBar &bar = m_bars[static_cast<std::size_t>(pane)];
    const PaneRecord &record = m_paneManager->panes()[static_cast<std::size_t>(pane)];

    int count = 0;
    for (const int id : record.windowIds) {
        const FileSession *session = findSession(id);
        if (!session)
            continue;
        // Existing tabs are used again: removing one that the mouse holds would end the drag.
        if (count == bar.count())
            bar.addTab(QString());
        setTabText(bar, count, *session);
        bar.setTabData(count, id);
        ++count;
    }
    // With three sessions, a bar of two tabs has gained one by now, and a bar of five loses its
    // last two.
    while (bar.count() > count)
        bar.removeTab(bar.count() - 1);
    bar.setCurrentIndex(record.current);
}

void MdiParentWidget::onTabChosen(int pane, int index)
{
    if (index < 0)
        return;
    m_paneManager->activateTab(pane, index);
    // Whoever receives the signal may ask for a rebuild; the flag holds that back until the signal
    // has been handled.
    const QScopedValueRollback<bool> inClick(m_inClick, true);
    emit activateFileSession(tabWindowId(pane, index));
}

void MdiParentWidget::onTabCloseRequested(int pane, int index)
{
    if (index < 0)
        return;
    m_paneManager->activateTab(pane, index);
    // No tab is removed here. It goes when fillTabBar no longer finds its session.
    emit requestFileSessionClose(tabWindowId(pane, index));
}

void MdiParentWidget::showContextMenu(const QPoint &position)
{
    // The press has activated the tab, but not marked it.
    rebuildTabs(true);
    FileSessionManager::MainAppWindow *mainWindow = FileSessionManager::mainAppWindow();
    if (position.isNull() || !mainWindow)
        return;
    // Its parent may be deleted while it is open.
    const QPointer<QMenu> menu = mainWindow->tabContextMenu();
    if (menu)
        menu->exec(QCursor::pos());
    // If the menu went with its parent, the pointer is null by now and nothing is deleted twice.
    delete menu;
}

void MdiParentWidget::syncPanes(int activeWindowId)
{
    // The way opposite to rebuildTabs: here the bars are right and the manager follows.
    m_paneManager->syncFromTabs();
    for (int pane = 0; pane < 2; ++pane) {
        const int current = m_bars[static_cast<std::size_t>(pane)].currentIndex();
        if (current >= 0)
            m_paneManager->activateTab(pane, current);
    }
    // The loop activates a tab in each pane and ends with pane 1, so the window that is to be
    // active has to be named last.
    m_paneManager->activateWindow(activeWindowId);
    // Rectangles follow with the next frame.
    m_paneManager->invalidateLayout();
    m_childArea.updateContents();
}

// Arrangement

void MdiParentWidget::setTilingMode(int mode)
{
    // The layout keeps the mode even if the manager answers false and the tabs stay untouched.
    m_windowLayout->tilingMode = mode;
    if (!m_paneManager->setTilingMode(mode))
        return;
    rebuildTabs(false);
    emit tabOrderChanged();
}

void MdiParentWidget::setTabBarsHidden(bool hide)
{
    m_barsHidden = hide;
    // Otherwise arrange would find the mode unchanged and return before it sets the visibility of
    // the bars.
    m_arrangedMode = -1;
    rebuildTabs(false);
}

void MdiParentWidget::arrange()
{
    const int mode = m_paneManager->tilingMode();
    // The order of the widgets still holds, but the tab widths of the two panes may have changed.
    if (mode == m_arrangedMode) {
        m_paneContainer.layoutBars();
        return;
    }
    m_arrangedMode = mode;
    // Removing a widget from the layout neither hides it nor changes its parent, so the hiding
    // follows separately.
    for (QWidget *widget : std::initializer_list<QWidget *>{&m_childArea, &m_bars[0], &m_bars[1], &m_paneContainer})
        m_layout.removeWidget(widget);
    m_paneContainer.setActive(false);
    m_paneContainer.hide();
    m_bars[1].hide();

    const bool stacked = mode == MdiPaneManager::kStacked;
    m_bars[0].setShape(QTabBar::RoundedSouth);
    m_bars[1].setShape(stacked ? QTabBar::RoundedNorth : QTabBar::RoundedSouth);
    // Stacked panes have bar 1 above the child area and bar 0 below it, and the shapes of the tabs
    // match.
    if (stacked)
        m_layout.addWidget(&m_bars[1]);
    // The stretch gives the child area all the height that the bars leave.
    m_layout.addWidget(&m_childArea, 1);
    if (mode == MdiPaneManager::kSideBySide) {
        m_layout.addWidget(&m_paneContainer);
        m_paneContainer.setActive(true);
        m_paneContainer.setVisible(!m_barsHidden);
    } else {
        // Adding the bar to the layout also makes this widget its parent again, which takes it out
        // of the pane container.
        m_layout.addWidget(&m_bars[0]);
        m_bars[0].setVisible(!m_barsHidden);
        m_bars[1].setVisible(!m_barsHidden && stacked);
    }
}

// Dragging a tab to the other pane

bool MdiParentWidget::eventFilter(QObject *watched, QEvent *event)
{
    if (watched != &m_bars[0] && watched != &m_bars[1])
        return QWidget::eventFilter(watched, event);
    QTabBar &bar = watched == &m_bars[0] ? m_bars[0] : m_bars[1];
    switch (event->type()) {
    case QEvent::MouseButtonPress:
        // The filter sees the press before the bar does, so m_drag is set by the time the bar
        // reports a moved tab.
        if (static_cast<QMouseEvent *>(event)->button() == Qt::LeftButton)
            startDrag(bar, static_cast<QMouseEvent *>(event)->globalPos());
        break;
    case QEvent::MouseMove:
        showDragCursor(bar, static_cast<QMouseEvent *>(event)->globalPos());
        break;
    case QEvent::MouseButtonRelease:
        finishDrag(bar, static_cast<QMouseEvent *>(event)->globalPos());
        break;
    case QEvent::Resize:
        // Without tabs the bar would vanish.
        if (&bar == &m_bars[0])
            bar.setMinimumHeight(bar.height());
        break;
    default:
        break;
    }
    // The bar gets each event as well and goes on reordering its tabs by itself.
    return false;
}

void MdiParentWidget::startDrag(QTabBar &bar, const QPoint &globalPosition)
{
    m_drag = {};
    const int tab = bar.tabAt(bar.mapFromGlobal(globalPosition));
    if (tab < 0)
        return;
    // The window id is kept rather than the tab number, which changes while the bar reorders its
    // tabs. A press beside the tabs leaves the bar null, and the rest of the drag is ignored.
    m_drag = {windowId(bar, tab), &bar};
    qDebug() << "start drag on tab " << tab << "  ID: " << m_drag.windowId << " Text: " << bar.tabText(tab);
}

void MdiParentWidget::showDragCursor(QTabBar &bar, const QPoint &globalPosition)
{
    if (!m_drag.bar)
        return;
    // The pressed bar holds the mouse and receives the moves even over the other bar, hence the
    // test by global position.
    if (isOver(otherBar(bar), globalPosition))
        CursorManager::setCursor(CursorManager::DragTab);
    else if (isOver(bar, globalPosition))
        CursorManager::setCursor(CursorManager::Normal);
    else
        CursorManager::setCursor(CursorManager::Forbidden);
}

void MdiParentWidget::finishDrag(const QTabBar &bar, const QPoint &globalPosition)
{
    if (!m_drag.bar)
        return;
    CursorManager::setCursor(CursorManager::Normal);
    if (isOver(otherBar(bar), globalPosition)) {
        // The bar still has to end its own dragging of the tab.
        QMetaObject::invokeMethod(this, &MdiParentWidget::moveTabDragTabToOtherPane, Qt::QueuedConnection);
    } else {
        // Over the other bar the record is kept instead, as the queued call still reads it.
        m_drag = {};
    }
}

void MdiParentWidget::moveTabDragTabToOtherPane()
{
    moveDragTabToOtherPane();
    m_drag = {};
    emit tabOrderChanged();
}

void MdiParentWidget::moveCurrentTabToOtherPane()
{
    const int pane = m_paneManager->activePane();
    // Fills in the same record as a drag by mouse. The move can run at once, since no bar has a
    // drag of its own to end.
    m_drag = {m_paneManager->panes()[static_cast<std::size_t>(pane)].currentWindow(),
              &m_bars[static_cast<std::size_t>(pane)]};
    moveTabDragTabToOtherPane();
}

void MdiParentWidget::moveDragTabToOtherPane()
{
    if (!m_drag.bar || m_paneManager->tilingMode() == MdiPaneManager::kOnePane)
        return;
    QTabBar &source = *m_drag.bar;
    int tab = 0;
    while (tab < source.count() && windowId(source, tab) != m_drag.windowId)
        ++tab;
    // The tab may have been closed since the drag began.
    if (tab == source.count())
        return;
    // Moving the only tab would leave an empty pane behind.
    if (source.count() == 1) {
        setSinglePane();
        return;
    }

    qDebug() << "dragging tab with id " << m_drag.windowId << "  text: " << source.tabText(tab);
    {
        // Until both bars are settled, the window is in both or the current tab is changing; the
        // handler must not report such states.
        const QScopedValueRollback<bool> rebuilding(m_rebuilding, true);
        QTabBar &target = otherBar(source);
        // The text is copied as it stands, with its ampersands doubled already.
        const int added = target.addTab(source.tabText(tab));
        target.setTabToolTip(added, source.tabToolTip(tab));
        target.setTabData(added, m_drag.windowId);
        target.setCurrentIndex(added);
        source.removeTab(tab);
    }
    // Makes up for the signals that were silenced above: the manager takes over the new tabs and
    // activates the moved window.
    syncPanes(m_drag.windowId);
}
