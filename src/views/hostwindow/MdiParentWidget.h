#pragma once

#include "hostwindow/HTabPaneContainer.h"
#include "hostwindow/MdiChildWidget.h"
#include "hostwindow/PaneTabBar.h"
#include "panes/MdiPaneManager.h"

#include <QVBoxLayout>
#include <QWidget>

#include <array>

class FileSession;

/// The main window's central area: the documents' tabs, in one bar for each pane, around the place of the host window.
/// Tabs can be moved within their bar and dragged to the other one.
class MdiParentWidget final : public QWidget, public MdiPaneManager::TabUI
{
    Q_OBJECT

public:
    /// Pane manager and layout options are not owned. The parent is the main window.
    MdiParentWidget(MdiPaneManager *paneManager, Options::WindowLayout *windowLayout, QWidget *parent);
    ~MdiParentWidget() override;

    /// Where the host window lies.
    MdiChildWidget *childArea() { return &m_childArea; }

    /// To be called after windows were opened, closed, activated or arranged. While a click on a tab is announced,
    /// only with force.
    void rebuildTabs(bool force);
    /// After a document was renamed, changed or saved.
    void updateTabTexts();
    void setSinglePane() { setTilingMode(MdiPaneManager::kOnePane); }
    void setPanesStacked() { setTilingMode(MdiPaneManager::kStacked); }
    void setPanesSideBySide() { setTilingMode(MdiPaneManager::kSideBySide); }
    void setTabBarsHidden(bool hide);

    int tabCount(int pane) override;
    int tabWindowId(int pane, int tab) override;

public slots:
    /// The tab pressed last.
    void moveTabDragTabToOtherPane();
    /// The active document's tab.
    void moveCurrentTabToOtherPane();

signals:
    void activateFileSession(int windowId);
    void requestFileSessionClose(int windowId);
    void tabOrderChanged();

protected:
    bool eventFilter(QObject *watched, QEvent *event) override;
    void resizeEvent(QResizeEvent *) override { m_paneContainer.layoutBars(); }
    void moveEvent(QMoveEvent *) override { m_childArea.scheduleSync(); }

private:
    struct TabDrag {
        int windowId = -1;
        QTabBar *bar = nullptr;
    };

    void setUpTabBar(int pane);
    static void setTabText(QTabBar &bar, int tab, const FileSession &session);
    void fillTabBar(int pane);
    void setTilingMode(int mode);
    /// Places bars and host window for the tiling mode.
    void arrange();
    void onTabChosen(int pane, int index);
    void onTabCloseRequested(int pane, int index);
    void showContextMenu(const QPoint &position);
    /// The panes take over the order of the tabs, and a window becomes the active one.
    void syncPanes(int activeWindowId);
    QTabBar &otherBar(const QTabBar &bar) { return m_bars[&bar == &m_bars[0] ? 1 : 0]; }
    static int windowId(const QTabBar &bar, int tab);
    void startDrag(QTabBar &bar, const QPoint &globalPosition);
    void showDragCursor(QTabBar &bar, const QPoint &globalPosition);
    void finishDrag(const QTabBar &bar, const QPoint &globalPosition);
    void moveDragTabToOtherPane();

    MdiPaneManager *m_paneManager;
    Options::WindowLayout *m_windowLayout;
    TabDrag m_drag;
    bool m_inClick = false;
    bool m_rebuilding = false;
    bool m_barsHidden = false;
    int m_arrangedMode = -1;          ///< tiling mode that the widgets are placed for
    std::array<PaneTabBar, 2> m_bars; ///< by pane
    MdiChildWidget m_childArea;
    QVBoxLayout m_layout;
    HTabPaneContainer m_paneContainer;
};
