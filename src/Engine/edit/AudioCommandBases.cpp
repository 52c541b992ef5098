#include "edit/AudioCommandBases.h"

#include "edit/EditedDocument.h"
#include "sliders/SliderAdjustment.h"
#include "sliders/SliderData.h"
#include "system/UserNotice.h"

#include <QCoreApplication>

namespace FileManagerCommands
{

QString AudioFileCommandBase::describe(const FrameRange &range) const
{
    return m_document.describeRange(m_textId, range);
}

void AudioFileCommandBase::reportWriteError()
{
    notifyUser(QCoreApplication::translate(
        "AppEngine", "The edit was not made, because its sound could not be written to the folder "
                     "for temporary files. Please check the free space there."));
}

AudioFileModifyFileLengthCommand::AudioFileModifyFileLengthCommand(EditedDocument &document, int textId)
    : AudioFileCommandBase(document, textId)
{
    document.sliders().saveState(m_slidersBefore);
    m_slidersAfter = m_slidersBefore;
}

void AudioFileModifyFileLengthCommand::changeSliders(const std::function<void(std::vector<SliderRecord> &)> &change)
{
    if (!m_slidersBefore.temporal)
        return;
    SliderData sliders(m_document.sliders());
    sliders.restoreState(m_slidersAfter);
    change(sliders.sliders());
    sliders.sortAndRefresh();
    sliders.saveState(m_slidersAfter);
}

void AudioFileModifyFileLengthCommand::removeFromSliders(const FrameRange &removed)
{
    if (removed.isEmpty())
        return;
    changeSliders([&](std::vector<SliderRecord> &sliders) {
        removeFramesFromSliders(removed, sliders, m_document.secondsPerFrame());
    });
}

void AudioFileModifyFileLengthCommand::insertIntoSliders(const FrameRange &inserted)
{
    if (inserted.isEmpty())
        return;
    changeSliders([&](std::vector<SliderRecord> &sliders) {
        insertFramesIntoSliders(inserted, sliders, 0, m_document.secondsPerFrame());
    });
}

void AudioFileModifyFileLengthCommand::pasteIntoSliders(const FrameRange &inserted, const SliderDataSnapshot &pasted)
{
    insertIntoSliders(inserted);
    if (inserted.isEmpty() || !pasted.temporal)
        return;
    SliderData copied;
    copied.restoreState(pasted);
    const double secondsPerFrame = m_document.secondsPerFrame();
    if (inserted.start > 0)
        insertFramesIntoSliders({0, inserted.start}, copied.sliders(), 0, secondsPerFrame);
    changeSliders([&](std::vector<SliderRecord> &sliders) {
        sliders.insert(sliders.end(), copied.sliders().begin(), copied.sliders().end());
    });
}

void AudioFileModifyFileLengthCommand::restoreSlidersAfter()
{
    if (m_slidersAfter.temporal)
        m_document.sliders().restoreState(m_slidersAfter);
}

void AudioFileModifyFileLengthCommand::restoreSlidersBefore()
{
    if (m_slidersBefore.temporal)
        m_document.sliders().restoreState(m_slidersBefore);
}

} // namespace FileManagerCommands
