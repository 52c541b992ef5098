/*
 * Copies a stretch of a document, with its sliders, and pastes such a copy into or over a place in
 * a document. The copy keeps block references, a slider snapshot that begins at frame 0 and the
 * same sliders as XML; the paste constructors read blocks and snapshot, so the copy must be filled
 * before a paste is built from it. Each paste joins a data command, which works on the block
 * lists, with an audio command, which works on the sliders. The data base is constructed first, so
 * its m_range is ready when the audio base takes it.
 */
#include "edit/CopyPasteCommands.h"

#include "blocks/WaveformEnvelope.h"
#include "edit/ClipboardManager.h"
#include "edit/EditedDocument.h"
#include "filemanager/FileManager.h"
#include "interfaces/WaveViewLoadListener.h"
#include "markers/FileMarkerData.h"
#include "schemas/Profile.h"
#include "sliders/SliderData.h"
#include "sliders/SliderTimeShift.h"
#include "texts/StringTable.h"

#include <limits>

namespace FileManagerCommands
{

AudioFileCopyCommand::AudioFileCopyCommand(EditedDocument &document, int startFrame, int endFrame,
                                           const AudioFileCopyCommand *source)
    : DataCopyCommand(*document.soundFiles().getBlockList(), {startFrame, endFrame})
    , AudioFileCommandBase(document, StringTable::CopyRange)
{
    // The clipboard id is not taken over. It stays 0 until redo() or setClipboardId() gives one.
    if (source) {
        m_sliders = source->m_sliders;
        m_markers = source->m_markers;
        m_embeddedXml = source->m_embeddedXml;
    }
}

void AudioFileCopyCommand::redo()
{
    DataCopyCommand::redo();
    quint64 idOnClipboard = 0;
    // With the same id on the clipboard, the WAV need not be written again and the snapshot stays
    // as it was set before. An id of 0 means no clipboard data and never counts as a match.
    if (m_clipboardId != 0 && ClipboardManager::hasAudio(&idOnClipboard) && idOnClipboard == m_clipboardId)
        return;
    copySliders();
    WaveViewLoadListener *const listener = progress();
    ClipboardManager::copyToClipboard(m_document.soundFiles(), m_range, m_clipboardId,
                                      QByteArray::fromStdString(m_embeddedXml), listener);
    // Without a listener nobody can cancel. The listener is asked before closeProgress() ends the
    // dialog.
    m_cancelled = listener && listener->isCancelled();
    closeProgress();
}

void AudioFileCopyCommand::copySliders()
{
    // A working copy, so that cutting it down leaves the document's own sliders alone.
    SliderData sliders(m_document.sliders());
    const double secondsPerFrame = m_document.secondsPerFrame();
    // Notes may lie behind the end of the sound.
    removeFramesFromSliders({m_range.end, std::numeric_limits<int>::max()}, sliders.notes(), secondsPerFrame);
    // The part behind the range has to go first, while m_range.end still counts in document
    // frames. For the range 100 to 300, dropping everything from 300 on and then 0 to 100 leaves 0
    // to 200.
    removeFramesFromSliders({0, m_range.start}, sliders.notes(), secondsPerFrame);
    sliders.refreshLayout();
    sliders.saveState(m_sliders);
    // The same sliders are kept in two forms: the snapshot for pastes, the XML for the comment of
    // the clipboard's WAV file.
    Profile profile;
    profile.registerPart(sliders);
    profile.captureParts(true, true);
    profile.writeToString(m_embeddedXml, true);
}

void AudioFileCopyCommand::remapReferences(const std::map<std::int64_t, std::int64_t> &ids, const void *owner)
{
    remapRecords(m_markers, ids, owner);
}

void AudioFileCopyCommand::setEmbeddedData(const SliderData &copiedSliders, const FileMarkerData &copiedMarkers)
{
    copiedSliders.saveState(m_sliders);
    m_markers = copiedMarkers.toRecords();
}

AudioFilePasteMarkersCommand::AudioFilePasteMarkersCommand(EditedDocument &document, int textId,
                                                           const FrameRange &pasted, const FrameRange &overwritten,
                                                           const AudioFileCopyCommand &copy)
    : AudioFileModifyFileLengthCommand(document, textId)
{
    // The first sound of a document brings its sample rate along, in which the sliders are counted.
    document.refreshAnalysis();
    // Room is made before the copy's sliders come in, since a paste over a range begins at the
    // first overwritten frame. A plain paste passes an empty overwritten range.
    removeFromSliders(overwritten);
    pasteIntoSliders(pasted, copy.sliderSnapshot());
}

AudioFilePasteIntoCommand::AudioFilePasteIntoCommand(EditedDocument &document, int position,
                                                     const AudioFileCopyCommand &copy)
    : DataPasteIntoCommand(*document.soundFiles().getBlockList(), position, copy)
    , AudioFilePasteMarkersCommand(document, StringTable::PasteAt, m_range, {}, copy)
{
}

AudioFilePasteOverCommand::AudioFilePasteOverCommand(EditedDocument &document, int startFrame, int endFrame,
                                                     const AudioFileCopyCommand &copy)
    : DataPasteOverCommand(*document.soundFiles().getBlockList(), {startFrame, endFrame}, copy)
    , AudioFilePasteMarkersCommand(document, StringTable::PasteOverRange, m_range, {startFrame, endFrame}, copy)
{
}

AudioFileCommandBase::SoundChange AudioFilePasteOverCommand::soundChange(Direction direction)
{
    // The calls name the base class because a plain redo() would run this class's override, which
    // starts the whole change again.
    const auto paste = [this] { DataPasteOverCommand::redo(); };
    const auto restore = [this] { DataPasteOverCommand::undo(); };
    if (direction == Direction::Forward)
        return {paste, restore, [this](WaveformEnvelope &envelope, WaveViewLoadListener *listener) {
                    return envelope.onFramesReplaced(overwrittenRange(), m_range.length(), listener);
                }};
    // The steps swap places, and so do the lengths for the envelope. With 50 frames pasted over
    // 100 to 300, going forward replaces 200 frames by 50, and going back replaces 100 to 150 by
    // 200 frames.
    return {restore, paste, [this](WaveformEnvelope &envelope, WaveViewLoadListener *listener) {
                return envelope.onFramesReplaced(m_range, overwrittenRange().length(), listener);
            }};
}

} // namespace FileManagerCommands
