#include "session/SliderEdit.h"

#include "session/FileSession.h"
#include "session/FileSessionImplementation.h"

#include <QScopedValueRollback>

using FileManagerCommands::SliderCommand;

SliderEdit::SliderEdit(const FileSession &session)
    : m_document(*session.getImplementation())
    , m_before(*session.getSliderData())
{
}

void SliderEdit::commit(int kind)
{
    m_document.m_sliders.refreshLayout();
    // Whether the filters are heard is no step of undo, but a layout says it, too.
    if (const FrequencyFilterData &filters = m_document.m_sliders.filters;
        filters.active != m_before.filters.active || filters.useCurve != m_before.filters.useCurve)
        m_document.refreshFrequencyFilters();
    auto command = std::make_unique<SliderCommand>(m_document, m_before, kind);
    if (!command->hasChanges())
        return;
    CommandHistory &history = m_document.m_history;
    // What the program is set to is no loss without sound.
    const bool isSetting = kind == SliderCommand::ChangeCount || kind == SliderCommand::ChangeBinding ||
                           kind == SliderCommand::ApplyProfile;
    const bool staysClean = isSetting && m_document.m_clean && m_document.length() == 0;
    auto *last = history.canRedo() || history.isAtSaved() ? nullptr : dynamic_cast<SliderCommand *>(history.nextUndo());
    const SliderCommand &change = *command;
    if (!last || !last->join(change))
        history.execute(std::move(command), true);
    // The titles of the windows are made while the change is announced.
    m_document.m_keepClean = staysClean;
    {
        // Undo leads back to what was saved.
        const QScopedValueRollback<bool> undoable(m_document.m_changedForGood);
        change.announce();
    }
    if (staysClean)
        m_document.markSaved();
    m_document.m_keepClean = false;
}
