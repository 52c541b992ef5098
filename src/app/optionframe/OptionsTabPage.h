#pragma once

#include "optionframe/OptionsPage.h"

class QTabWidget;

/// A page of tabs; a single one has no title. Each tab is a page of its own, named by its window title, and applies
/// itself. The page's end stores which one was shown.
class OptionsTabPage : public OptionsPage
{
    Q_OBJECT

protected:
    OptionsTabPage(QWidget *parent, int &activeTab);
    ~OptionsTabPage() override;

    void addTab(OptionsPage *page);

private:
    QTabWidget *m_tabWidget;
    int &m_activeTab;
};
