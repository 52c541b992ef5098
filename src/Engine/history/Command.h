#pragma once

#include "ranges/FrameRange.h"

#include <QString>

#include <cstdint>
#include <map>

/// One undoable change of a document. GUI thread only.
/// Deleting a command gives back the sound-file space that only it still refers to.
class Command
{
public:
    Command() = default;
    virtual ~Command() = default;
    Command(const Command &) = delete;
    Command &operator=(const Command &) = delete;

    /// Which way a command runs: first run and redo, or undo.
    enum class Direction { Forward, Back };

    /// Comes before every run: does what may take long, shows its progress and lets the user cancel it. False:
    /// cancelled, and the document and the history stay as they are.
    virtual bool prepare(Direction) { return true; }
    /// First run and every redo. False: failed, and the document is as it was before.
    virtual bool execute()
    {
        if (!m_failed)
            redo();
        return !m_failed;
    }
    virtual void redo() = 0;
    virtual void undo() = 0;

    /// Playback and recording go on while a command runs that doesn't.
    virtual bool changesSound() const { return true; }

    /// Where a part of the document lies after the command, or after its undo. Empty when that removed it.
    virtual FrameRange follow(const FrameRange &range, Direction) const { return range; }

    /// Text of the undo and redo lists.
    virtual QString getName() const { return {}; }
    virtual QString getLogText() const { return getName(); }
    /// Renumbers the markers that a command keeps: old to new identifiers, and the document they belong to now.
    virtual void remapReferences(const std::map<std::int64_t, std::int64_t> &, const void *) {}

protected:
    /// Set by prepare when the change is impossible.
    bool m_failed = false;
};

/// Walks the done commands of a history, newest first.
class CommandVisitor
{
public:
    virtual ~CommandVisitor() = default;
    /// True: go on with the next older command.
    virtual bool visit(Command *command) = 0;
};
