#include "history/CommandHistory.h"

#include "foundation/Logger.h"

#include <QScopedValueRollback>

#include <algorithm>
#include <cstdlib>
#include <typeinfo>

#include <cxxabi.h>

bool CommandHistory::execute(std::unique_ptr<Command> command, bool alreadyDone)
{
    const QScopedValueRollback running(m_running, Run{command.get(), Command::Direction::Forward});
    if (!alreadyDone && !command->prepare(Command::Direction::Forward))
        return false;
    dropRedoCommands();
    logMessage(QStringLiteral("Executing command: %1 %2").arg(commandTypeName(*command), command->getLogText()));
    m_commands.push_back(std::move(command));
    m_position = m_commands.size();
    while (m_position > static_cast<std::size_t>(std::max(1, limit))) {
        m_commands.pop_front();
        --m_position;
        m_firstSaved = std::max<std::ptrdiff_t>(m_firstSaved - 1, 0);
        m_lastSaved = std::max<std::ptrdiff_t>(m_lastSaved - 1, -1);
    }
    if (alreadyDone || m_commands.back()->execute())
        return true;
    m_commands.pop_back();
    m_position = m_commands.size();
    return false;
}

void CommandHistory::undo()
{
    if (!canUndo())
        return;
    Command &command = *m_commands[m_position - 1];
    const QScopedValueRollback running(m_running, Run{&command, Command::Direction::Back});
    if (!command.prepare(Command::Direction::Back))
        return;
    --m_position;
    logMessage(QStringLiteral("Undoing command: %1").arg(command.getLogText()));
    command.undo();
}

void CommandHistory::redo()
{
    if (!canRedo())
        return;
    Command &command = *m_commands[m_position];
    logMessage(QStringLiteral("Redoing command: %1").arg(command.getLogText()));
    const QScopedValueRollback running(m_running, Run{&command, Command::Direction::Forward});
    if (!command.prepare(Command::Direction::Forward))
        return;
    if (!command.execute()) {
        dropRedoCommands();
        return;
    }
    ++m_position;
}

bool CommandHistory::isAtSaved() const
{
    const auto position = static_cast<std::ptrdiff_t>(m_position);
    return m_firstSaved <= position && position <= m_lastSaved;
}

void CommandHistory::forgetSavedAhead()
{
    const auto position = static_cast<std::ptrdiff_t>(m_position);
    m_lastSaved = m_firstSaved > position ? -1 : std::min(m_lastSaved, position);
}

void CommandHistory::dropRedoCommands()
{
    forgetSavedAhead();
    while (m_commands.size() > m_position)
        m_commands.erase(m_commands.begin() + static_cast<std::ptrdiff_t>(m_position));
}

void CommandHistory::clear()
{
    m_lastSaved = isAtSaved() ? 0 : -1;
    m_firstSaved = 0;
    m_position = 0;
    while (!m_commands.empty())
        m_commands.pop_front();
}

void CommandHistory::accept(CommandVisitor &visitor) const
{
    for (std::size_t n = m_position; n > 0 && visitor.visit(m_commands[n - 1].get()); --n) {
    }
}

QStringList CommandHistory::getUndoNames() const
{
    QStringList names;
    for (std::size_t n = m_position; n > 0; --n)
        names.append(m_commands[n - 1]->getName());
    return names;
}

QStringList CommandHistory::getRedoNames() const
{
    QStringList names;
    for (std::size_t n = m_position; n < m_commands.size(); ++n)
        names.append(m_commands[n]->getName());
    return names;
}

QString CommandHistory::commandTypeName(const Command &command)
{
    int status = 0;
    const std::unique_ptr<char, void (*)(void *)> name(
        abi::__cxa_demangle(typeid(command).name(), nullptr, nullptr, &status), std::free);
    return name ? QString::fromLatin1(name.get()).section(QStringLiteral("::"), -1) : QString();
}
