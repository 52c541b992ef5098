// The overtone-slider edits of FileSession.

#include "session/FileSession.h"
#include "session/FileSessionImplementation.h"
#include "session/FileSessionViewData.h"
#include "sliders/SliderCommands.h"

#include <QScopedValueRollback>

using FileManagerCommands::InsertSliderAtSelectionCommand;
using FileManagerCommands::SliderCommand;

void FileSession::takeSliderSnapshot()
{
    m_document->m_sliders.saveState(m_document->m_sliderSnapshot);
}

void FileSession::commitSliderChange(int kind)
{
    m_document->m_sliders.refreshLayout();
    m_document->m_history.execute(std::make_unique<SliderCommand>(*m_document, m_document->m_sliderSnapshot, kind),
                                  true);
    m_document->m_keepClean = false;
    const QScopedValueRollback<bool> undoable(m_document->m_changedForGood);
    m_document->onSlidersRestored();
}

void FileSession::deleteSlider(SliderRecord *slider)
{
    if (!slider)
        return;
    takeSliderSnapshot();
    m_document->m_sliders.deleteSlider(slider);
    commitSliderChange(SliderCommand::Delete);
}

void FileSession::deleteSelectedSliders()
{
    takeSliderSnapshot();
    m_document->m_sliders.deleteSelectedSliders();
    commitSliderChange(SliderCommand::DeleteSelected);
}

void FileSession::distributeSelectedSliders()
{
    takeSliderSnapshot();
    m_document->m_sliders.distributeSelected();
    commitSliderChange(SliderCommand::Distribute);
}

void FileSession::sortSlidersByPitch()
{
    takeSliderSnapshot();
    m_document->m_sliders.sortByPitch([this] { notifySlidersChanged(); });
    commitSliderChange(SliderCommand::SortByPitch);
}

void FileSession::invertSliders(SliderRecord *slider)
{
    takeSliderSnapshot();
    m_document->m_sliders.invertSliders(slider);
    commitSliderChange(SliderCommand::Invert);
}

void FileSession::setSlidersToFrequencies(const std::vector<float> &frequencies)
{
    takeSliderSnapshot();
    m_document->m_sliders.setSlidersToFrequencies(frequencies);
    commitSliderChange(SliderCommand::CreateFromFrequencies);
}

void FileSession::insertSliderAtSelection()
{
    const FrameRange &selection = m_window->timeRuler.selection;
    if (selection.isEmpty())
        return;
    m_document->m_keepClean = false;
    m_document->m_history.execute(std::make_unique<InsertSliderAtSelectionCommand>(*m_document, selection));
}

void FileSession::setTemporalSliders(bool toggle, bool fixed)
{
    constexpr float kTemporalLayoutFraction = 0.5f;
    SliderData &sliders = m_document->m_sliders;
    const bool temporal = toggle ? !sliders.isTemporal() : !fixed;
    const bool changed = temporal != sliders.isTemporal();
    sliders.setTemporal(temporal);
    for (FileSession *view : getViews())
        view->m_window->freqViewInput.sliderLayoutFraction = temporal ? kTemporalLayoutFraction : 0;
    if (changed) {
        m_document->m_keepClean = false;
        m_document->onSlidersRestored();
    }
}

bool FileSession::updateToneSelection(ToneDispatcher *dispatcher)
{
    return m_document->updateToneSelection(dispatcher);
}
