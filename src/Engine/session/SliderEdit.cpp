#include "session/SliderEdit.h"

#include "session/FileSession.h"
#include "session/FileSessionImplementation.h"

#include <QScopedValueRollback>

#include <utility>

using FileManagerCommands::SliderCommand;

SliderEdit::SliderEdit(const FileSession &session, std::function<void()> finishDrag)
    : m_document(*session.getImplementation())
    // What another drag has changed is a step of its own.
    , m_before((m_document.finishDrag(), *session.getSliderData()))
    , m_isDrag(finishDrag)
{
    m_document.m_finishDrag = std::move(finishDrag);
}

SliderEdit::~SliderEdit()
{
    if (m_isDrag)
        m_document.m_finishDrag = nullptr;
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
    const bool staysClean = m_document.m_clean && isHarmless(kind);
    const bool isLastSaved = history.isAtSaved() && !(staysClean && history.isNewestHarmless());
    auto *last = history.canRedo() || isLastSaved ? nullptr : dynamic_cast<SliderCommand *>(history.nextUndo());
    const SliderCommand &change = *command;
    if (!last || !last->join(change))
        history.execute(std::move(command), true);
    if (staysClean)
        history.markHarmless();
    // Undo leads back to what was saved.
    const QScopedValueRollback<bool> undoable(m_document.m_changedForGood);
    const QScopedValueRollback<bool> harmless(m_document.m_changeIsHarmless, staysClean);
    if (SliderCommand::followsResonances(kind)) {
        m_document.onSlidersRestored();
    } else {
        m_document.m_keepClean = false;
        change.announce();
    }
}

bool SliderEdit::isHarmless(int kind) const
{
    const bool isEmpty = m_document.length() == 0;
    // Nobody loses the rulers that come and go with the vowels one listens to.
    if (SliderCommand::followsResonances(kind))
        return isEmpty || m_before.rulers.isEmpty() || m_document.m_history.isNewestHarmless();
    // What the program is set to is no loss without sound.
    return isEmpty && (kind == SliderCommand::ChangeCount || kind == SliderCommand::ChangeBinding ||
                       kind == SliderCommand::ApplyProfile);
}
