/*
 * Shows other option pages as tabs, each labelled with its page's window title, and reports the
 * last shown index to the owner's variable.
 */
#include "optionframe/OptionsTabPage.h"

#include <QLayout>
#include <QTabWidget>

OptionsTabPage::OptionsTabPage(QWidget *parent, int &activeTab)
    : OptionsPage(parent)
    , m_tabWidget(create<QTabWidget>("m_tabWidget"))
    , m_activeTab(activeTab)
{
    m_tabWidget->setDocumentMode(true);
    m_tabWidget->setTabBarAutoHide(true);
    addWidget(m_tabWidget, 1);
}

// The int behind m_activeTab must outlive this page, as it is written here.
OptionsTabPage::~OptionsTabPage()
{
    m_activeTab = m_tabWidget->currentIndex();
}

void OptionsTabPage::addTab(OptionsPage *page)
{
    page->layout()->setContentsMargins({});
    // The connection below keeps this index, so tabs must not be moved or removed.
    const int index = m_tabWidget->addTab(page, page->windowTitle());
    connect(page, &QWidget::windowTitleChanged, m_tabWidget,
            [this, index](const QString &title) { m_tabWidget->setTabText(index, title); });
}
