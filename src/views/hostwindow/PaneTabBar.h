#pragma once

#include <QTabBar>

class MdiPaneManager;

/// The documents of one pane. Of two panes, the active one's current tab carries a coloured edge.
class PaneTabBar final : public QTabBar
{
    Q_OBJECT

public:
    /// The pane manager is not owned.
    void setPane(const MdiPaneManager *paneManager, int pane);

protected:
    void paintEvent(QPaintEvent *event) override;

private:
    const MdiPaneManager *m_paneManager = nullptr;
    int m_pane = 0;
};
