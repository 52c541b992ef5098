#include "widgets/SearchListBox.h"

#include "core/AppEngine.h"
#include "options/SorvaneGraphOptions.h"
#include "system/CDPI.h"

#include <QBoxLayout>
#include <QCheckBox>
#include <QListView>
#include <QSignalBlocker>
#include <QStandardItemModel>

namespace
{
constexpr double kMargin = 4; ///< pixels at 96 dpi
constexpr std::uint32_t kBothScopes = SearchHistoryData::InDescriptions | SearchHistoryData::InFileNames;

const std::vector<SearchHistoryData::Term> &recentTerms()
{
    return AppEngine::instance()->getOptions().searchHistory.terms;
}
} // namespace

SearchListBox::SearchListBox(QWidget *parent)
    : QFrame(parent, Qt::Popup)
    , m_list(new QListView(this))
    , m_terms(new QStandardItemModel(this))
    , m_markerTexts(new QCheckBox(tr("Marker texts"), this))
    , m_fileNames(new QCheckBox(tr("File names"), this))
{
    setFocusPolicy(Qt::NoFocus);
    setFrameStyle(QFrame::Box | QFrame::Plain);
    m_list->setFocusPolicy(Qt::NoFocus);
    m_list->setFrameShape(QFrame::NoFrame);
    m_list->setMouseTracking(true);
    m_list->setEditTriggers(QAbstractItemView::NoEditTriggers);
    m_list->setModel(m_terms);
    // The row under the mouse is highlighted.
    connect(m_list, &QListView::entered, m_list, &QListView::setCurrentIndex);

    auto *scopes = new QHBoxLayout;
    const int margin = static_cast<int>(CDPI::getInstance().scaledXF(kMargin));
    scopes->setContentsMargins(margin, margin, margin, margin);
    scopes->addWidget(m_markerTexts);
    scopes->addStretch(1);
    scopes->addWidget(m_fileNames);
    scopes->addStretch(5);
    auto *layout = new QVBoxLayout(this);
    layout->setContentsMargins(0, 0, 0, 0);
    layout->setSpacing(0);
    layout->addWidget(m_list);
    layout->addLayout(scopes);

    setFlags(recentTerms().empty() ? kBothScopes : recentTerms().back().flags);
}

std::uint32_t SearchListBox::flags() const
{
    const std::uint32_t flags = (m_markerTexts->isChecked() ? SearchHistoryData::InDescriptions : 0u) |
                                (m_fileNames->isChecked() ? SearchHistoryData::InFileNames : 0u);
    return flags != 0 ? flags : std::uint32_t(SearchHistoryData::InDescriptions);
}

void SearchListBox::setFlags(std::uint32_t flags)
{
    const QSignalBlocker markerTextsBlocker(m_markerTexts);
    const QSignalBlocker fileNamesBlocker(m_fileNames);
    m_markerTexts->setChecked((flags & SearchHistoryData::InDescriptions) != 0 || (flags & kBothScopes) == 0);
    m_fileNames->setChecked((flags & SearchHistoryData::InFileNames) != 0);
}

bool SearchListBox::containsTerm(const QString &text) const
{
    return !m_terms->findItems(text, Qt::MatchExactly | Qt::MatchCaseSensitive).isEmpty();
}

void SearchListBox::showEvent(QShowEvent *)
{
    m_terms->clear();
    for (auto term = recentTerms().rbegin(); term != recentTerms().rend(); ++term) {
        auto *item = new QStandardItem(QString::fromStdString(term->term));
        item->setData(term->flags, kFlagsRole);
        m_terms->appendRow(item);
    }
}
