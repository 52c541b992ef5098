#include "edit/AudioCommandBases.h"

#include "blocks/WaveformEnvelope.h"
#include "edit/DataCommands.h"
#include "edit/EditedDocument.h"
#include "filemanager/FileManager.h"
#include "filemanager/FileSaver.h"
#include "interfaces/WaveViewLoadListener.h"
#include "sliders/SliderData.h"
#include "sliders/SliderTimeShift.h"
#include "soundfile/TransferProgress.h"
#include "system/UserNotice.h"

#include <QCoreApplication>

#include <algorithm>

namespace FileManagerCommands
{

namespace
{
/// Shorter documents are changed in a moment.
constexpr int kLongDocumentFrames = 1 << 22;
constexpr int kSilencePiece = 1 << 18;
} // namespace

AudioFileCommandBase::AudioFileCommandBase(EditedDocument &document, int textId)
    : m_document(document)
    , m_textId(textId)
{
}

AudioFileCommandBase::~AudioFileCommandBase() = default;

AudioFileCommandBase::SoundChange AudioFileCommandBase::lengthChange(DataCommand &command, Command::Direction direction)
{
    const bool inserts = direction == Command::Direction::Forward;
    const std::function<void()> insert = [&command] { command.putBack(); };
    const std::function<void()> remove = [&command] { command.takeOut(); };
    return {inserts ? insert : remove, inserts ? remove : insert,
            [range = command.range(), inserts](WaveformEnvelope &envelope, WaveViewLoadListener *progress) {
                return inserts ? envelope.onFramesInserted(range, progress) : envelope.onFramesRemoved(range, progress);
            }};
}

WaveViewLoadListener *AudioFileCommandBase::progress(int newFrames)
{
    if (!m_progress && std::max(m_document.soundFiles().getNumFrames(), newFrames) > kLongDocumentFrames)
        m_progress.reset(m_document.openProgress());
    return m_progress.get();
}

void AudioFileCommandBase::closeProgress()
{
    m_progress.reset();
}

bool AudioFileCommandBase::writeSilence(int file, int frameCount)
{
    TransferProgress written(progress(frameCount), frameCount);
    for (int done = 0; done < frameCount; done += kSilencePiece) {
        const int count = std::min(kSilencePiece, frameCount - done);
        if (!m_document.soundFiles().writeFileSilence(file, done, count) || !written.add(count))
            return false;
    }
    return true;
}

bool AudioFileCommandBase::giveUpFile(int file)
{
    m_document.soundFiles().discardFile(file);
    const bool failed = !m_progress || !m_progress->isCancelled();
    closeProgress();
    if (failed && m_unreadable)
        notifyUser(FileSaver::unreadableSoundText());
    else if (failed)
        reportWriteError();
    return failed;
}

bool AudioFileCommandBase::prepareSound(Command::Direction direction)
{
    const SoundChange change = soundChange(direction);
    WaveformEnvelope &envelope = m_document.waveformEnvelope();
    const WaveformEnvelope before = envelope;
    progress();
    change.make();
    // The change may have made a long document of a short one.
    m_soundChanged = change.measure(envelope, progress());
    if (!m_soundChanged) {
        change.takeBack();
        envelope = before;
    }
    closeProgress();
    return m_soundChanged;
}

void AudioFileCommandBase::changeSound(Command::Direction direction)
{
    if (std::exchange(m_soundChanged, false))
        return;
    const SoundChange change = soundChange(direction);
    change.make();
    change.measure(m_document.waveformEnvelope(), nullptr);
}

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
    SliderData sliders(m_document.sliders());
    sliders.restoreState(m_slidersAfter);
    change(sliders.notes());
    sliders.refreshLayout();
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
    if (inserted.isEmpty())
        return;
    SliderData copied;
    copied.restoreState(pasted);
    const double secondsPerFrame = m_document.secondsPerFrame();
    if (inserted.start > 0)
        insertFramesIntoSliders({0, inserted.start}, copied.notes(), 0, secondsPerFrame);
    changeSliders([&](std::vector<SliderRecord> &sliders) {
        sliders.insert(sliders.end(), copied.notes().begin(), copied.notes().end());
    });
}

void AudioFileModifyFileLengthCommand::changeSoundAndSliders(Command::Direction direction)
{
    changeSound(direction);
    m_document.sliders().restoreNotes(direction == Command::Direction::Forward ? m_slidersAfter : m_slidersBefore);
}

void AudioFileModifyFileLengthCommand::changeLength(Command::Direction direction, const FrameRange *newSelection,
                                                    int cursor)
{
    changeSoundAndSliders(direction);
    m_document.showWholeLength(m_document.soundFiles().getNumFrames());
    m_document.afterEdit(newSelection, true, cursor);
}

} // namespace FileManagerCommands
