#pragma once

#include <QTabBar>
#include <QVariant>

class MdiPaneManager;

/// The documents of one pane. Of two panes, the active one's current tab carries a coloured edge. The middle button
/// asks to close a tab.
class PaneTabBar final : public QTabBar
{
    Q_OBJECT

public:
    /// The pane manager is not owned.
    void setPane(const MdiPaneManager *paneManager, int pane);

protected:
    void paintEvent(QPaintEvent *event) override;
    void mousePressEvent(QMouseEvent *event) override;
    void mouseDoubleClickEvent(QMouseEvent *event) override;
    void mouseReleaseEvent(QMouseEvent *event) override;

private:
    /// Data of the tab there; invalid between tabs and on the arrows that scroll them.
    QVariant tabDataAt(const QPoint &position) const;

    const MdiPaneManager *m_paneManager = nullptr;
    int m_pane = 0;
    QVariant m_middlePressed; ///< data of the tab
};
