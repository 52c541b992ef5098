#include "widgets/UndoRedoMenu.h"

#include "system/CDPI.h"

#include <QCoreApplication>
#include <QLineEdit>
#include <QListWidget>
#include <QStatusTipEvent>
#include <QStyle>
#include <QWidgetAction>

#include <algorithm>

namespace
{
constexpr double kWidth = 170; ///< at least, in pixels at 96 dpi
constexpr double kHeight = 130;

void addWidget(QMenu *menu, QWidget *widget)
{
    auto *action = new QWidgetAction(menu);
    action->setDefaultWidget(widget);
    menu->addAction(action);
}
} // namespace

UndoRedoMenu::UndoRedoMenu(QWidget *parent)
    : QMenu(parent)
    , m_steps(new QListWidget(this))
    , m_count(new QLineEdit(this))
{
    m_steps->setSelectionMode(QAbstractItemView::MultiSelection);
    m_steps->setMouseTracking(true);
    m_steps->setStyleSheet(
        "QListView::item:selected { background: palette(highlight); color: palette(highlighted-text); }");
    CDPI &scale = CDPI::getInstance();
    m_steps->setFixedSize(static_cast<int>(scale.scaledXF(kWidth)), static_cast<int>(scale.scaledYF(kHeight)));
    addWidget(this, m_steps);

    m_count->setReadOnly(true);
    m_count->setAlignment(Qt::AlignCenter);
    addWidget(this, m_count);

    connect(m_steps, &QListWidget::itemEntered, this, &UndoRedoMenu::itemEntered);
    connect(m_steps, &QListWidget::itemClicked, this, &UndoRedoMenu::itemClicked);
    connect(this, &QMenu::aboutToShow, this, &UndoRedoMenu::onAboutToShow);
    connect(this, &QMenu::aboutToHide, this, &UndoRedoMenu::onAboutToHide);
}

void UndoRedoMenu::setItems(const QStringList &names)
{
    m_steps->clear();
    m_steps->addItems(names);
}

void UndoRedoMenu::itemEntered(QListWidgetItem *item)
{
    const int row = m_steps->row(item);
    for (int i = 0; i < m_steps->count(); ++i)
        m_steps->item(i)->setSelected(i <= row);
    m_count->setText(tr("%1 %n action(s)", nullptr, row + 1).arg(m_redoMode ? tr("Redo") : tr("Undo")));
}

void UndoRedoMenu::itemClicked(QListWidgetItem *item)
{
    const int steps = m_steps->row(item) + 1;
    emit doUndoRedo(steps);
    hide();
}

void UndoRedoMenu::onAboutToShow()
{
    m_steps->clearSelection();
    m_count->clear();
    // Wide enough for the longest step, beside the scroll bar.
    const int needed = m_steps->sizeHintForColumn(0) + 2 * m_steps->frameWidth() +
                       m_steps->style()->pixelMetric(QStyle::PM_ScrollBarExtent, nullptr, m_steps);
    m_steps->setFixedWidth(std::max(static_cast<int>(CDPI::getInstance().scaledXF(kWidth)), needed));
}

void UndoRedoMenu::onAboutToHide()
{
    // Pointing at the list brings the button's text into the status bar, where nothing else takes it away.
    QStatusTipEvent noText{QString()};
    if (parentWidget())
        QCoreApplication::sendEvent(parentWidget(), &noText);
}
