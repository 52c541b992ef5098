/*
 * Uses a combo box as a menu: the list is filled again at each opening, and a chosen profile is
 * applied immediately. Wheel and arrow keys, which in an ordinary combo box switch the entry of
 * the closed box, are kept from doing so. Whoever receives applied is expected to set the box back
 * to its first entry later.
 */
#include "toolbars/ProfileSelector.h"

#include "application/CSorvaneGraphApp.h"
#include "profiles/ProfileList.h"

#include <QKeyEvent>
#include <QSignalBlocker>
#include <QWheelEvent>

namespace
{
constexpr int kMaximumCharacters = 24;
constexpr int kVisibleItems = 30;
} // namespace

ProfileSelector::ProfileSelector(QWidget *parent)
    : FontStyleComboBox(parent)
{
    setToolTip(tr("Select Profile"));
    setMaximumWidth(kMaximumCharacters * fontMetrics().averageCharWidth());
    setMaxVisibleItems(kVisibleItems);
    connect(this, qOverload<int>(&QComboBox::activated), this, &ProfileSelector::applyChosen);
    fill();
}

void ProfileSelector::fill()
{
    const QSignalBlocker blocker(this);
    const ProfileList list(this);
    setCurrentIndex(0);
}

void ProfileSelector::showPopup()
{
    fill();
    FontStyleComboBox::showPopup();
}

void ProfileSelector::wheelEvent(QWheelEvent *event)
{
    // A profile must not be applied in passing.
    event->ignore();
}

void ProfileSelector::keyPressEvent(QKeyEvent *event)
{
    // Up and Down only open the list. Other keys are passed on to the parent, so typing a letter
    // doesn't select an entry either.
    switch (event->key()) {
    case Qt::Key_Space:
    case Qt::Key_Return:
    case Qt::Key_Enter:
    case Qt::Key_Up:
    case Qt::Key_Down:
        showPopup();
        break;
    default:
        event->ignore();
    }
}

void ProfileSelector::applyChosen()
{
    const SettingsSchema *profile = ProfileList::schemaAtCurrentIndex(this);
    // An entry without a profile applies nothing, and the box returns to its first entry.
    if (!profile) {
        setCurrentIndex(0);
        return;
    }
    // The name is read first, since applying the profile may rebuild the toolbars and this box
    // with them.
    const QString name = currentText().trimmed();
    CSorvaneGraphApp::instance()->applySettingsSchema(*profile);
    emit applied(name);
}
