/*
 * Gives dialogs their shared behaviour through event handlers, plus helpers for derived
 * constructors. The object name set at construction is also the settings key: the first show reads
 * the geometry stored under it, and a later hide writes it back. The handlers pass their events on
 * to QDialog, except for the help key, which ends here.
 */
#include "dialogs/DialogBase.h"

#include "dialogs/HelpPages.h"
#include "hostwindow/CursorManager.h"
#include "widgets/Named.h"
#include "widgets/RoundHelpButton.h"

#include <QEvent>
#include <QHideEvent>
#include <QKeyEvent>
#include <QLabel>
#include <QLayout>
#include <QPushButton>
#include <QScreen>
#include <QScrollArea>
#include <QSettings>
#include <QShowEvent>
#include <QTabBar>
#include <QTabWidget>

namespace
{
// Declared ahead because the two overloads call each other: layouts lead to widgets, and widgets
// to their inner layouts.
void collectTabStops(QWidget &widget, std::vector<QWidget *> &found);

void collectTabStops(const QLayout &layout, std::vector<QWidget *> &found)
{
    for (int i = 0; i < layout.count(); ++i) {
        QLayoutItem *item = layout.itemAt(i);
        if (QWidget *widget = item->widget())
            collectTabStops(*widget, found);
        else if (const QLayout *inner = item->layout())
            collectTabStops(*inner, found);
    }
}

void collectTabStops(QWidget &widget, std::vector<QWidget *> &found)
{
    // Widgets that take focus by click only lack the TabFocus bit and are left out. One with a
    // focus proxy hands its focus on, so it is no stop itself, but its contents are still searched
    // below.
    if ((widget.focusPolicy() & Qt::TabFocus) && !widget.focusProxy())
        found.push_back(&widget);
    // The pages of a tab widget and the content of a scroll area are not reached through a layout
    // of the widget, so they are visited explicitly, the tab bar before its pages.
    if (const auto *tabs = qobject_cast<QTabWidget *>(&widget)) {
        found.push_back(tabs->tabBar());
        for (int page = 0; page < tabs->count(); ++page)
            collectTabStops(*tabs->widget(page), found);
    } else if (const auto *area = qobject_cast<QScrollArea *>(&widget)) {
        collectTabStops(*area->widget(), found);
    } else if (widget.layout()) {
        collectTabStops(*widget.layout(), found);
    }
}
} // namespace

DialogBase::DialogBase(const QString &name, QWidget *parent, Qt::WindowFlags flags)
    : QDialog(parent, flags)
{
    setObjectName(name);
    setWindowFlag(Qt::WindowContextHelpButtonHint, false);
    // The views show others, which a child would take over.
    setCursor(Qt::ArrowCursor);
}

QDialogButtonBox *DialogBase::createButtons(QDialogButtonBox::StandardButtons buttons)
{
    auto *box = named(new QDialogButtonBox(buttons, this), "buttonBox");
    connect(box, &QDialogButtonBox::accepted, this, &QDialog::accept);
    connect(box, &QDialogButtonBox::rejected, this, &QDialog::reject);
    return box;
}

void DialogBase::orderTabStops()
{
    std::vector<QWidget *> stops;
    collectTabStops(*this, stops);
    // Chains neighbours: stops A, B, C give A to B, then B to C. Starting at 1 makes an empty or
    // single-item list do nothing. The layouts must be filled before the call, as later widgets
    // are not found.
    for (std::size_t i = 1; i < stops.size(); ++i)
        setTabOrder(stops[i - 1], stops[i]);
}

QAbstractButton *DialogBase::createHelpButton(const QString &page)
{
    auto *button = new RoundHelpButton(this);
    connect(button, &QAbstractButton::clicked, this, [page] { showHelpPage(page); });
    return button;
}

QWidget *DialogBase::createLabel(const QString &text, QWidget *field)
{
    auto *label = new QLabel(text, this);
    label->setBuddy(field);
    return label;
}

bool DialogBase::event(QEvent *event)
{
    // No shortcut of the button: in a tool window that of the main window would be equally good.
    if ((event->type() == QEvent::ShortcutOverride || event->type() == QEvent::KeyPress) &&
        static_cast<QKeyEvent *>(event)->matches(QKeySequence::HelpContents)) {
        // Accepting the ShortcutOverride makes Qt deliver the key as an ordinary KeyPress instead
        // of triggering a shortcut. The help opens only on that second event, thus once.
        if (event->type() == QEvent::KeyPress)
            showHelpOf(*this);
        event->accept();
        return true;
    }
    return QDialog::event(event);
}

void DialogBase::changeEvent(QEvent *event)
{
    if (event->type() == QEvent::LanguageChange)
        retranslateUi();
    QDialog::changeEvent(event);
}

void DialogBase::showEvent(QShowEvent *event)
{
    // Spontaneous events come from the window system, for example when a minimised window returns.
    // They neither count as the first show nor set m_placed.
    const bool isFirst = !event->spontaneous() && !std::exchange(m_placed, true);
    if (isFirst) {
        // Done here rather than in the constructor, because the buttons of derived dialogs exist
        // by now. Those directly in a button box keep their auto-default.
        for (QPushButton *button : findChildren<QPushButton *>()) {
            if (!qobject_cast<QDialogButtonBox *>(button->parentWidget()))
                button->setAutoDefault(false);
        }
        // With nothing stored yet the array is empty, and restoreGeometry leaves the dialog as it
        // is.
        restoreGeometry(QSettings().value(geometryKey()).toByteArray());
    }
    QDialog::showEvent(event);
    if (isFirst)
        keepTitleOnScreen();
}

/// The toolkit centres a high dialog as if it had no title bar. Until the dialog has one, the window's tells the
/// height.
void DialogBase::keepTitleOnScreen()
{
    const QWidget *window = parentWidget() ? parentWidget()->window() : this;
    const int titleHeight = window->geometry().top() - window->frameGeometry().top();
    // The usable area starts one title bar lower. With a title of 30 and a screen area from 0 to
    // 1080, a dialog whose top is at 10 moves to 30 and is cut to at most 1050 in height.
    const QRect area = screen()->availableGeometry().adjusted(0, titleHeight, 0, 0);
    if (geometry().top() < area.top())
        setGeometry({{geometry().left(), area.top()}, size().boundedTo(area.size())});
}

void DialogBase::hideEvent(QHideEvent *event)
{
    // Minimising also hides the window, but spontaneously, and stores nothing.
    if (!event->spontaneous())
        QSettings().setValue(geometryKey(), saveGeometry());
    QDialog::hideEvent(event);
}

void DialogBase::enterEvent(QEvent *event)
{
    CursorManager::setCursor(CursorManager::Normal);
    QDialog::enterEvent(event);
}
