#pragma once

#include <QWidget>

class MdiPaneManager;

/// Holds the tab bars of two panes that lie side by side, each under its pane. Owns none of them.
class HTabPaneContainer final : public QWidget
{
    Q_OBJECT

public:
    HTabPaneContainer(const MdiPaneManager *paneManager, QWidget *tabBar0, QWidget *tabBar1);
    ~HTabPaneContainer() override;

    /// Takes the bars in. To let them go, give them another parent.
    void setActive(bool on);
    void layoutBars();

protected:
    void resizeEvent(QResizeEvent *) override { layoutBars(); }

private:
    const MdiPaneManager *m_paneManager;
    QWidget *m_tabBar0;
    QWidget *m_tabBar1;
    bool m_active = false;
};
