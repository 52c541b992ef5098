/*
 * Keeps a fixed set of ten menu actions and fills them with changing entries. addTo creates them
 * hidden and has to run before setEntries, which changes text, data and visibility but adds no
 * actions.
 */
#include "mainwindow/NumberedActions.h"

#include <QCoreApplication>
#include <QDir>
#include <QFileInfo>
#include <QMenu>

namespace
{
/// A name in a menu, where "&" marks the mnemonic. That of 10 is the 0: a digit of two entries would choose neither.
QString menuText(int number, QString name)
{
    // Doubling keeps a "&" of the name visible: "R&D.wav" as entry 3 becomes "&3 R&&D.wav".
    name.replace("&", "&&");
    if (number == 10)
        return "1&0 " + name;
    // Both values go into one arg call, so a "%1" within a name is not replaced.
    return QCoreApplication::translate("MainWindow", "&%1 %2").arg(QString::number(number), name);
}
} // namespace

void NumberedActions::addTo(QMenu *menu, const std::function<void(const QVariant &)> &chosen)
{
    for (int i = 0; i < kLength; ++i) {
        auto *action = new QAction(menu);
        action->setVisible(false);
        // The data is read when the action is triggered, so the choice follows the latest
        // setEntries.
        QObject::connect(action, &QAction::triggered, menu, [action, chosen] { chosen(action->data()); });
        menu->addAction(action);
        m_actions.push_back(action);
    }
}

void NumberedActions::setEntries(const std::vector<Entry> &entries)
{
    for (std::size_t i = 0; i < m_actions.size(); ++i) {
        const bool used = i < entries.size();
        m_actions[i]->setVisible(used);
        if (used) {
            m_actions[i]->setText(menuText(int(i) + 1, entries[i].name));
            m_actions[i]->setData(entries[i].value);
            const QString &file = entries[i].file;
            m_actions[i]->setStatusTip(file.isEmpty() ? QString()
                                                      : QDir::toNativeSeparators(QFileInfo(file).absolutePath()));
        }
    }
}
