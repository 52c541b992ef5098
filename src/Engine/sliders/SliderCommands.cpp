#include "sliders/SliderCommands.h"

#include "sliders/SliderAdjustment.h"
#include "sliders/SliderData.h"
#include "sliders/SliderDocument.h"
#include "texts/StringTable.h"

#include <QCoreApplication>

namespace
{

QString catalogueText(StringTable::StringID id)
{
    const StringTable *texts = StringTable::instance();
    return texts ? texts->getString(id) : QString();
}

/// The text of a menu command without its mnemonic.
QString menuText(const char *text)
{
    return QCoreApplication::translate("MainWindowBase", text).remove(QLatin1Char('&'));
}

} // namespace

namespace FileManagerCommands
{

SliderCommand::SliderCommand(SliderDocument &document, const SliderDataSnapshot &before, int kind)
    : m_document(document)
    , m_before(before)
    , m_kind(kind)
{
    document.sliders().saveState(m_after);
}

void SliderCommand::restore(const SliderDataSnapshot &state)
{
    m_document.sliders().restoreState(state);
    m_document.onSlidersRestored();
}

void SliderCommand::redo()
{
    restore(m_after);
}

void SliderCommand::undo()
{
    restore(m_before);
}

QString SliderCommand::getName() const
{
    switch (m_kind) {
    case SortByPitch:
        return menuText("S&ort sliders by pitch");
    case Invert:
        return menuText("Swap &undertone with fundamental");
    case CreateFromFrequencies:
        return catalogueText(StringTable::CreateSlidersFromAnalysis);
    default:
        return catalogueText(StringTable::InsertOvertoneSlider + m_kind);
    }
}

InsertSliderAtSelectionCommand::InsertSliderAtSelectionCommand(SliderDocument &document, const FrameRange &selection,
                                                               int numOvertones, float fundamental)
    : m_document(document)
    , m_selection(selection)
    , m_secondsPerFrame(document.secondsPerFrame())
    , m_numOvertones(numOvertones)
    , m_fundamental(fundamental)
{
    document.sliders().saveState(m_before);
}

void InsertSliderAtSelectionCommand::redo()
{
    SliderData &sliders = m_document.sliders();
    if (sliders.isTemporal()) {
        removeFramesFromSliders(m_selection, sliders.sliders(), m_secondsPerFrame);
        sliders.sortAndRefresh();
        insertFramesIntoSliders(m_selection, sliders.sliders(), 0, m_secondsPerFrame);
        sliders.sortAndRefresh();
    }
    sliders.insertSlider(m_numOvertones, m_selection.start * m_secondsPerFrame, m_selection.end * m_secondsPerFrame,
                         m_fundamental);
    m_document.onSlidersRestored();
}

void InsertSliderAtSelectionCommand::undo()
{
    m_document.sliders().restoreState(m_before);
    m_document.onSlidersRestored();
}

QString InsertSliderAtSelectionCommand::getName() const
{
    return catalogueText(StringTable::InsertOvertoneSlider);
}

} // namespace FileManagerCommands
