#pragma once

#include "optionframe/OptionsPage.h"

class QTabWidget;

/// A page of tabs; a single one has no title. Each tab is a page of its own, named by its window title, and applies
/// itself.
class OptionsTabPage : public OptionsPage
{
    Q_OBJECT

protected:
    explicit OptionsTabPage(QWidget *parent);

    void addTab(OptionsPage *page);
    int currentTab() const;

private:
    QTabWidget *m_tabWidget;
};
