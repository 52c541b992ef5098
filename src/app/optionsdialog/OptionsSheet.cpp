/*
 * Builds and runs the options dialog, in which a list of names drives a stack of pages. Both are
 * filled from optionsPageRows in the same order, so one index serves the list, the stack and the
 * table. Pages can contain further pages, which is why notices and changes are passed on through
 * findChildren and not just through the stack. Closing asks the pages one after another and
 * applies them, and the first refusal keeps the dialog open.
 */
#include "optionsdialog/OptionsSheet.h"

#include "application/CSorvaneGraphApp.h"
#include "core/AppEngine.h"
#include "customization/CustomizeFontsAndColorsDialog.h"
#include "optionframe/OptionsPage.h"
#include "optionframe/PageScrollArea.h"
#include "optionpages/AnalyzerOutputOptionsDialog.h"
#include "options/SorvaneGraphOptions.h"
#include "optionsdialog/OptionPages.h"
#include "optionsdialog/OptionsSelectorWnd.h"
#include "widgets/RoundHelpButton.h"

#include <QCloseEvent>
#include <QMap>
#include <QScreen>
#include <QStackedWidget>
#include <QTimer>
#include <QVBoxLayout>

namespace
{
constexpr int kHelpMargin = 4;

/// By ids that stand for a part of a page.
const QMap<int, int> kPagesOfParts = {{12, 11}, {14, 4}};

// The second picture is used only in selected mode, which the list's delegate asks for on the
// current row.
QIcon pageIcon(const QString &name)
{
    const QString path = ":/res/icohd_" + name + "_512";
    QIcon icon(path + "@2x.png");
    icon.addFile(path + "_h@2x.png", {}, QIcon::Selected);
    return icon;
}
} // namespace

OptionsSheet::OptionsSheet(QWidget *parent, int initialPage)
    : DialogBase("optionsDialog", parent)
    , m_selector(new OptionsSelectorWnd(this))
    , m_pageStack(new QStackedWidget(this))
{
    // Both calls precede addPages because pages read the engine's options while they are
    // constructed, as the slider page does.
    AppEngine::instance()->waitForDevices();
    AppEngine::instance()->syncOptions();
    addPages();
    // addPages has connected the list to the stack by now, so choosing a row here also switches
    // the page.
    showInitialPage(initialPage);

    auto *help = new RoundHelpButton(this);
    connect(help, &QAbstractButton::clicked, this, &OptionsSheet::OnShowHelp);
    auto *pages = new QHBoxLayout;
    pages->setSpacing(0);
    pages->addWidget(m_selector);
    pages->addWidget(new PageScrollArea(m_pageStack, this), 1);
    auto *bottom = new QHBoxLayout;
    bottom->setContentsMargins(kHelpMargin, kHelpMargin, 2 * kHelpMargin, kHelpMargin);
    bottom->addStretch();
    bottom->addWidget(help);
    auto *layout = new QVBoxLayout(this);
    layout->setContentsMargins(0, 0, 0, 0);
    layout->setSpacing(0);
    layout->addLayout(pages, 1);
    layout->addLayout(bottom);

    // Tracking starts only after the pages are built and filled. Polishing applies the style
    // before the size hints are taken below.
    for (OptionsPage *page : findChildren<OptionsPage *>()) {
        page->setModifiedTrackingEnabled(true);
        page->ensurePolished();
    }
    orderTabStops();
    // Sets only the window title at this point, because the dialog is not visible yet.
    retranslateUi();
    const QSize pageSize = m_pageStack->sizeHint();
    const QSize size(m_selector->width() + pageSize.width(), pageSize.height() + bottom->sizeHint().height());
    // The limit of the screen is applied last, so it wins over the minimum size.
    resize(size.expandedTo(minimumSizeHint()).boundedTo(screen()->availableSize()));
}

OptionsSheet::~OptionsSheet()
{
    // Stores the position in the stack and not the page id; showInitialPage reads it back as a
    // position.
    AppEngine::instance()->getOptions().lastOptionsPage = m_pageStack->currentIndex();
    CSorvaneGraphApp::instance()->saveUserSettings();
    // The selector would still tell the stack of its changes.
    m_selector->disconnect(m_pageStack);
}

void OptionsSheet::retranslateUi()
{
    setWindowTitle(QCoreApplication::translate("MainWindow", "Preferences"));
    if (!isVisible())
        return;
    // The names of the pages may take more room from them, once all have their new texts.
    QTimer::singleShot(0, this, [this] {
        // Puts the list's new fixed width into effect now; otherwise the widths compared next
        // would still be the old ones.
        layout()->activate();
        // How much of the stack's minimum width does not fit: with 700 needed and 660 there, the
        // dialog grows by 40. It is not made narrower when there is room to spare.
        const int cutOff = m_pageStack->minimumSizeHint().width() - m_pageStack->parentWidget()->width();
        if (cutOff > 0)
            resize(QSize(width() + cutOff, height()).boundedTo(screen()->availableSize()));
    });
}

void OptionsSheet::addPages()
{
    for (const OptionsPageRow &row : optionsPageRows()) {
        OptionsPage *const page = row.create(m_pageStack);
        // Equals the row that addPage appends to the list, so the title connection can use it for
        // both.
        const int index = m_pageStack->addWidget(page);
        m_selector->addPage(pageIcon(row.icon), page->windowTitle());
        connect(page, &QWidget::windowTitleChanged, m_selector,
                [this, index](const QString &title) { m_selector->setTitle(index, title); });
    }
    // Includes pages inside other pages. The sender is left out when its signal is passed on, so a
    // page is not told of its own change.
    const QList<OptionsPage *> pages = findChildren<OptionsPage *>();
    for (OptionsPage *sender : pages) {
        connect(sender, &OptionsPage::deviceOptionsChanged, this, [this, sender] {
            for (OptionsPage *page : findChildren<OptionsPage *>()) {
                if (page != sender)
                    page->onDeviceOptionsChanged();
            }
        });
    }
    // Lets the output page set colours through the fonts and colours page. Both are looked up
    // among the children, so this has to follow the loop that creates them.
    auto *fontsAndColors = findChild<CustomizeFontsAndColorsDialog *>();
    findChild<AnalyzerOutputOptionsDialog *>()->setColorButtonClient(
        [fontsAndColors](int entry, quint32 packed) { fontsAndColors->setColor(entry, packed); });
    // The list leads and the stack follows. To show another page, set the list's row, as
    // applyPages does, or the two will disagree.
    connect(m_selector, &QListWidget::currentRowChanged, m_pageStack, &QStackedWidget::setCurrentIndex);
}

void OptionsSheet::showInitialPage(int pageId)
{
    const std::vector<OptionsPageRow> &rows = optionsPageRows();
    int index = 0;
    if (pageId == 0) {
        index = AppEngine::instance()->getOptions().lastOptionsPage;
    } else {
        // An id of a part becomes that of its page and others stay as they are: 14 becomes 4,
        // found at index 3, while 7 stays 7, at index 6.
        const int page = kPagesOfParts.value(pageId, pageId);
        // An id that is not found gives 12, the number of rows, which the range test below turns
        // into the first page.
        index = static_cast<int>(
            std::find_if(rows.begin(), rows.end(), [page](const OptionsPageRow &row) { return row.id == page; }) -
            rows.begin());
    }
    m_selector->setCurrentRow(index >= 0 && index < m_pageStack->count() ? index : 0);
    // Gets the id as requested and not the mapped one, so that the page can tell which part is
    // meant.
    currentPage()->showPart(pageId);
}

OptionsPage *OptionsSheet::currentPage() const
{
    return qobject_cast<OptionsPage *>(m_pageStack->currentWidget());
}

void OptionsSheet::deviceChanged()
{
    for (OptionsPage *page : findChildren<OptionsPage *>())
        page->onDevicesChanged();
}

// The new state is not passed on; pages get the same notice as for a device change. The delayed
// call is dropped if the dialog is destroyed first.
void OptionsSheet::recordingStatusChanged(bool)
{
    // The engine is still between its states.
    QTimer::singleShot(0, this, [this] { deviceChanged(); });
}

void OptionsSheet::closeEvent(QCloseEvent *event)
{
    // An editor that is being typed in finishes its input.
    if (QWidget *const editor = focusWidget())
        editor->clearFocus();
    // An event that is not accepted leaves the dialog open. Escape takes this way too, as reject()
    // calls close().
    event->setAccepted(applyPages());
}

bool OptionsSheet::applyPages()
{
    for (int index = 0; index < m_pageStack->count(); ++index) {
        QWidget *const widget = m_pageStack->widget(index);
        QList<OptionsPage *> pages = widget->findChildren<OptionsPage *>();
        // The page of the stack goes last, after the pages inside it.
        pages.append(qobject_cast<OptionsPage *>(widget));
        for (OptionsPage *page : pages) {
            if (!page->OnKillActive()) {
                // Brings the refusing page into view. Pages before it have been applied already
                // and stay so.
                m_selector->setCurrentRow(index);
                return false;
            }
            page->applyChanges();
        }
    }
    return true;
}

void OptionsSheet::OnShowHelp()
{
    // The stack's index is valid in the table because addPages adds one page for each row.
    const OptionsPageRow &row = optionsPageRows()[static_cast<std::size_t>(m_pageStack->currentIndex())];
    CSorvaneGraphApp::instance()->showHelpTopic(row.helpTopic);
}

void showOptionsPage(QWidget *parent, int pageId)
{
    auto *sheet = new OptionsSheet(parent, pageId);
    // The sheet is deleted once it is closed, so the pointer must not be used after exec(). Its
    // destructor is what remembers the last page and saves the settings.
    sheet->setAttribute(Qt::WA_DeleteOnClose);
    sheet->exec();
}
