#pragma once

#include "session/FileSession.h"

/// Follows the cursors of one file session from construction to destruction.
class UICursorListener
{
public:
    explicit UICursorListener(FileSession *session)
        : m_cursorSession(session)
    {
        m_cursorSession->addCursorListener(this);
    }
    virtual ~UICursorListener() { m_cursorSession->removeCursorListener(this); }
    UICursorListener(const UICursorListener &) = delete;
    UICursorListener &operator=(const UICursorListener &) = delete;

    /// The meaning of detail and values depends on the change; see FileSession::notifyCursorListeners.
    virtual void uiCursorChanged(int change, int detail, double value1, double value2) = 0;

protected:
    FileSession *m_cursorSession;
};
