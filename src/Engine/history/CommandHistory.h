#pragma once

#include "history/Command.h"

#include <QStringList>

#include <deque>
#include <memory>

/// The undo history of one document: done commands, then those that can be redone.
/// Playback and recording must have stopped before a command runs that changes the sound. GUI thread only.
class CommandHistory
{
public:
    explicit CommandHistory(int maximum)
        : limit(maximum)
    {
    }
    ~CommandHistory() { clear(); }
    CommandHistory(const CommandHistory &) = delete;
    CommandHistory &operator=(const CommandHistory &) = delete;

    /// Runs a command and keeps it; what could be redone is forgotten. With alreadyDone set the change has been
    /// made and the command is only kept. False: the command failed or was cancelled and is gone;
    /// after a cancel the history is as before.
    bool execute(std::unique_ptr<Command> command, bool alreadyDone = false);
    void undo();
    /// A command that fails here is dropped together with everything after it.
    void redo();
    void dropRedoCommands();
    void clear();

    /// Offers the done commands, newest first, until the visitor answers false.
    void accept(CommandVisitor &visitor) const;
    /// Newest first.
    QStringList getUndoNames() const;
    /// Next to redo first.
    QStringList getRedoNames() const;
    bool canUndo() const { return m_position > 0; }
    bool canRedo() const { return m_position < m_commands.size(); }
    /// What undo takes back and redo makes again; null when there is nothing.
    Command *nextUndo() const { return canUndo() ? m_commands[m_position - 1].get() : nullptr; }
    Command *nextRedo() const { return canRedo() ? m_commands[m_position].get() : nullptr; }

    /// The document is as it is on the disk. What is done later can lead back here.
    void markSaved() { m_firstSaved = m_lastSaved = static_cast<std::ptrdiff_t>(m_position); }
    bool isAtSaved() const;
    /// The newest command changed nothing that is lost without saving: the document counts as saved on both sides of
    /// it. Only where it was saved before.
    void markHarmless() { m_lastSaved = static_cast<std::ptrdiff_t>(m_position); }
    bool isNewestHarmless() const { return isAtSaved() && m_firstSaved < static_cast<std::ptrdiff_t>(m_position); }
    /// Whether a command is changing the document right now.
    bool isRunning() const { return m_running.command; }
    bool isUndoing() const { return isRunning() && m_running.direction == Command::Direction::Back; }
    /// Where it moves a part of the document.
    FrameRange follow(const FrameRange &range) const { return m_running.command->follow(range, m_running.direction); }

    /// Class name without namespaces, for the log.
    static QString commandTypeName(const Command &command);

    /// Most commands that can be undone, at least 1; a change takes effect when the next command runs.
    int limit;

private:
    struct Run {
        const Command *command = nullptr;
        Command::Direction direction = Command::Direction::Forward;
    };

    /// What lay behind the present position can't be reached again.
    void forgetSavedAhead();

    std::deque<std::unique_ptr<Command>> m_commands;
    /// Number of done commands.
    std::size_t m_position = 0;
    /// Numbers of done commands with which the document is as it was saved. The last is -1 when no undo or redo leads
    /// there any more.
    std::ptrdiff_t m_firstSaved = 0;
    std::ptrdiff_t m_lastSaved = 0;
    Run m_running;
};
