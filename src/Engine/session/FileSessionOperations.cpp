#include "session/FileSessionOperations.h"

#include "blocks/BlockListModel.h"
#include "filemanager/RecordingDestination.h"
#include "interfaces/MainView.h"
#include "notes/LinLogConverter.h"
#include "session/FileSessionImplementation.h"
#include "spectrogram/FreqViewModelInput.h"
#include "timeruler/TimeRulerEventManager.h"

#include <QFileInfo>

#include <utility>

namespace FileSessionOperations
{

void CommitScaleChange::operator()(FileSession &session)
{
    session.getTimeRulerEventManager()->enabled = false;
    CommitFrequencyRangeChange::operator()(session);
}

void CommitFrequencyRangeChange::operator()(FileSession &session)
{
    session.applyFrequencyScale(*m_scale);
    if (MainView *view = session.getGraphView())
        view->commitScaleChange();
}

void CommitSliderChange::operator()(FileSession &session)
{
    SliderData &sliders = *session.getSliderData();
    sliders.options.showNoteName = m_sliders->options.showNoteName;
    sliders.options.showFrequency = m_sliders->options.showFrequency;
    sliders.markAllChanged();
    session.getLinLogConverter(0)->changed = true;
    session.getLinLogConverter(1)->changed = true;
    session.notifySlidersChanged();
}

void CommitChangesAndUpdateViews::operator()(FileSession &session)
{
    session.getTimeRulerEventManager()->processChanges(false);
}

void CommitTransparencyChange::operator()(FileSession &session)
{
    if (MainView *view = session.getGraphView())
        view->commitTransparencyChange();
}

void SetPlaySelectedFrequencies::operator()(FileSession &session)
{
    SliderData &sliders = *session.getSliderData();
    sliders.setPlaySelectedFrequencies(m_on);
    sliders.collectSelectedTones(session.getImplementation()->toneGroups[ToneDispatcher::SliderTones]);
}

void DeselectAllTones::operator()(FileSession &session)
{
    session.getSliderData()->clearLineSelections();
    session.getImplementation()->toneGroups = {};
}

void SetUseHoverCursor::operator()(FileSession &session)
{
    FreqViewModelInput &input = *session.getFreqViewModelInput();
    // The spectrum and its pitch were averaged over the time before the position.
    if (!std::exchange(input.useHoverCursor, true))
        input.invalidate(FreqViewModelInput::UpdatePosition);
}

void ResetUseHoverCursor::operator()(FileSession &session)
{
    FreqViewModelInput &input = *session.getFreqViewModelInput();
    input.useHoverCursor = false;
    input.setCursorFrame(-1);
}

void CloseAllFiles::operator()(FileSession &session)
{
    session.stopUpdateThreads();
    session.resetCopyCommand();
    RecordingDestination &sound = *session.getFileManager();
    const QMutexLocker lock(&sound.getMutex());
    sound.getBlockList()->resetting = true;
    sound.reset();
}

void InvalidateViewLayout::operator()(FileSession &session)
{
    session.resetViewLayout();
    if (MainView *view = session.getGraphView())
        view->invalidateLayout();
}

bool SaveModifiedOrAbortClosing::operator()(FileSession &session)
{
    MainView *view = session.getGraphView();
    return view && view->saveModifiedOrAbortClosing();
}

bool MatchesFileName::operator()(FileSession &session)
{
    // A link and its target are one file.
    const QString file = QFileInfo(m_path).canonicalFilePath();
    const bool isSame = !file.isEmpty() && QFileInfo(session.getFilePathText()).canonicalFilePath() == file;
    if (!isSame && session.getFileManager()->differsFromPath(m_path))
        return false;
    m_foundId = session.getId();
    return true;
}

} // namespace FileSessionOperations
