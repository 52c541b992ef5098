#include "session/UICursorListener.h"

#include "session/FileSession.h"

UICursorListener::UICursorListener(FileSession *session)
    : m_cursorSession(session)
{
    m_cursorSession->addCursorListener(this);
}

UICursorListener::~UICursorListener()
{
    m_cursorSession->removeCursorListener(this);
}
