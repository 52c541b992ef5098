#include "session/SliderEdit.h"

#include "session/FileSession.h"
#include "session/FileSessionImplementation.h"
#include "sliders/SliderCommands.h"

#include <QScopedValueRollback>

SliderEdit::SliderEdit(const FileSession &session)
    : m_document(*session.getImplementation())
{
    m_document.m_sliders.saveState(m_before);
}

void SliderEdit::commit(int kind)
{
    m_document.m_sliders.refreshLayout();
    m_document.m_history.execute(std::make_unique<FileManagerCommands::SliderCommand>(m_document, m_before, kind),
                                 true);
    m_document.m_keepClean = false;
    // Undo leads back to what was saved.
    const QScopedValueRollback<bool> undoable(m_document.m_changedForGood);
    m_document.onSlidersRestored();
}
