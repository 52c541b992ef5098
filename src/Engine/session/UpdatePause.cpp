#include "session/UpdatePause.h"

#include "session/FileSessionImplementation.h"

UpdatePause::UpdatePause(FileSessionImplementation &document)
    : m_document(document)
{
    if (++m_document.m_updatePauses == 1)
        m_document.holdUpdateThreads(true);
}

UpdatePause::~UpdatePause()
{
    if (--m_document.m_updatePauses == 0)
        m_document.holdUpdateThreads(false);
}
