#include "widgets/SearchBoxEdit.h"

#include "core/AppEngine.h"
#include "options/SorvaneGraphOptions.h"
#include "widgets/SearchListBox.h"

#include <QCheckBox>
#include <QListView>
#include <QMouseEvent>
#include <QSignalBlocker>
#include <QToolButton>

SearchBoxEdit::SearchBoxEdit(QWidget *parent)
    : QLineEdit(parent)
    , m_popup(new SearchListBox(this))
{
    m_popup->installEventFilter(this);
    installEventFilter(this);
    setClearButtonEnabled(true);
    setPlaceholderText(tr("  <search Markers>"));

    m_delay.setSingleShot(true);
    constexpr int kDelayMs = 1000;
    m_delay.setInterval(kDelayMs);
    connect(&m_delay, &QTimer::timeout, this, &SearchBoxEdit::slotDoSearch);
    connect(this, &QLineEdit::textChanged, &m_delay, qOverload<>(&QTimer::start));
    connect(this, &QLineEdit::editingFinished, this, [this] {
        m_popup->hide();
        search();
    });
    connect(m_popup->listView(), &QListView::clicked, this, &SearchBoxEdit::slotRecentSearchChosen);
    QCheckBox *const markerTexts = m_popup->markerTexts();
    QCheckBox *const fileNames = m_popup->fileNames();
    connect(markerTexts, &QCheckBox::toggled, this, [=] { onScopeToggled(markerTexts, fileNames); });
    connect(fileNames, &QCheckBox::toggled, this, [=] { onScopeToggled(fileNames, markerTexts); });
}

std::uint32_t SearchBoxEdit::currentSearchFlags() const
{
    const auto &terms = AppEngine::instance()->getOptions().searchHistory.terms;
    return isVisible() || terms.empty() ? m_popup->flags() : terms.back().flags;
}

void SearchBoxEdit::search()
{
    m_delay.stop();
    if (m_listener)
        m_listener->onSearchTextEntered(text().trimmed().isEmpty() ? QString() : text());
}

void SearchBoxEdit::slotDoSearch()
{
    search();
    if (!text().trimmed().isEmpty() && !m_popup->containsTerm(text()))
        showPopup();
}

void SearchBoxEdit::showPopup()
{
    if (!isVisible())
        return;
    m_popup->move(mapToGlobal(QPoint(0, height())));
    m_popup->resize(width(), m_popup->sizeHint().height());
    m_popup->show();
}

void SearchBoxEdit::slotRecentSearchChosen(const QModelIndex &index)
{
    const std::uint32_t flags = index.data(SearchListBox::kFlagsRole).toUInt();
    m_popup->setFlags(flags);
    if (!m_popup->isVisible())
        return;
    {
        // The chosen search is announced below, not by the delay.
        const QSignalBlocker blocker(this);
        setText(index.data().toString());
    }
    m_delay.stop();
    m_popup->hide();
    if (m_listener)
        m_listener->onSearchTermChosen(text(), flags);
}

void SearchBoxEdit::onScopeToggled(QCheckBox *toggled, QCheckBox *other)
{
    if (!toggled->isChecked() && !other->isChecked()) {
        const QSignalBlocker blocker(other);
        other->setChecked(true);
    }
    if (m_listener)
        m_listener->onSearchFlagsChanged(currentSearchFlags());
}

bool SearchBoxEdit::eventFilter(QObject *watched, QEvent *event)
{
    // The popup takes the focus for itself, but editing goes on.
    if (watched == this)
        return event->type() == QEvent::FocusOut && m_popup->isVisible();
    switch (event->type()) {
    case QEvent::KeyPress:
        if (static_cast<QKeyEvent *>(event)->key() == Qt::Key_Escape) {
            m_popup->hide();
            return true;
        }
        return this->event(event);
    case QEvent::KeyRelease:
        return this->event(event);
    case QEvent::MouseButtonPress:
        return handlePopupPress(static_cast<QMouseEvent *>(event));
    default:
        return false;
    }
}

bool SearchBoxEdit::handlePopupPress(QMouseEvent *event)
{
    if (m_popup->rect().contains(event->pos()))
        return false;
    // While it is open, the popup also gets the presses on everything else.
    const QPoint position = mapFromGlobal(event->globalPos());
    if (!rect().contains(position)) {
        m_popup->hide();
        setFocus();
        return false;
    }
    if (auto *clearButton = qobject_cast<QToolButton *>(childAt(position))) {
        clearButton->click();
        return true;
    }
    QMouseEvent press(event->type(), position, event->globalPos(), event->button(), event->buttons(),
                      event->modifiers());
    QLineEdit::mousePressEvent(&press);
    return true;
}

void SearchBoxEdit::mousePressEvent(QMouseEvent *event)
{
    if (hasFocus() && !m_popup->isVisible()) {
        showPopup();
        setFocus();
    }
    QLineEdit::mousePressEvent(event);
}

void SearchBoxEdit::focusInEvent(QFocusEvent *event)
{
    setPlaceholderText(QString());
    QLineEdit::focusInEvent(event);
}

void SearchBoxEdit::focusOutEvent(QFocusEvent *event)
{
    setPlaceholderText(tr("  <search Markers>"));
    QLineEdit::focusOutEvent(event);
}
