#pragma once

#include "edit/AudioCommandBases.h"
#include "edit/DataCommands.h"
#include "markers/FileMarkerRecord.h"

#include <string>
#include <vector>

class FileMarkerData;
class SliderData;

namespace FileManagerCommands
{

/// The copied sound of a document, the source of its pastes. It is run once and never enters the history.
/// Copying moves no sound: the copy refers to the frames where they are, and keeps them alive.
class AudioFileCopyCommand : public DataCopyCommand, public AudioFileCommandBase
{
public:
    /// With a source, sliders and markers come from that copy, which belongs to another document.
    AudioFileCopyCommand(EditedDocument &document, int startFrame, int endFrame,
                         const AudioFileCopyCommand *source = nullptr);

    /// Also puts the sound on the system clipboard, unless it is there already.
    void redo() override;
    QString getName() const override { return describe(m_range); }
    void remapReferences(const std::map<std::int64_t, std::int64_t> &ids, const void *owner) override;

    /// What came with sound from the clipboard.
    void setEmbeddedData(const SliderData &copiedSliders, const FileMarkerData &copiedMarkers);

    /// The user cancelled while the sound was put on the clipboard.
    bool wasCancelled() const { return m_cancelled; }
    /// Tells the clipboard data that this copy wrote or came from; 0 when there is none.
    quint64 clipboardId() const { return m_clipboardId; }
    void setClipboardId(quint64 id) { m_clipboardId = id; }
    /// The sliders of the stretch, beginning at frame 0.
    const SliderDataSnapshot &sliderSnapshot() const { return m_sliders; }
    const std::vector<FileMarkerRecord> &markers() const { return m_markers; }
    /// A profile document with the sliders; empty when none were copied.
    const std::string &embeddedXml() const { return m_embeddedXml; }

private:
    void copySliders();

    bool m_cancelled = false;
    quint64 m_clipboardId = 0;
    SliderDataSnapshot m_sliders;
    std::vector<FileMarkerRecord> m_markers;
    std::string m_embeddedXml;
};

/// Moves the document's sliders for a paste and adds those of the copy.
class AudioFilePasteMarkersCommand : public AudioFileModifyFileLengthCommand
{
public:
    AudioFilePasteMarkersCommand(EditedDocument &document, int textId, const FrameRange &pasted,
                                 const FrameRange &overwritten, const AudioFileCopyCommand &copy);
};

class AudioFilePasteIntoCommand : public DataPasteIntoCommand, public AudioFilePasteMarkersCommand
{
public:
    AudioFilePasteIntoCommand(EditedDocument &document, int position, const AudioFileCopyCommand &copy);

    bool prepare(Direction direction) override { return prepareSound(direction); }
    void redo() override { changeLength(Direction::Forward, &m_range); }
    void undo() override { changeLength(Direction::Back, &FrameRange::emptyRange, m_range.start); }
    QString getName() const override { return describe(m_range); }

private:
    SoundChange soundChange(Direction direction) override { return lengthChange(*this, direction); }
};

class AudioFilePasteOverCommand : public DataPasteOverCommand, public AudioFilePasteMarkersCommand
{
public:
    AudioFilePasteOverCommand(EditedDocument &document, int startFrame, int endFrame, const AudioFileCopyCommand &copy);

    bool prepare(Direction direction) override { return prepareSound(direction); }
    void redo() override { changeLength(Direction::Forward, &m_range); }
    void undo() override { changeLength(Direction::Back, &overwrittenRange()); }
    QString getName() const override { return describe(overwrittenRange()); }

private:
    SoundChange soundChange(Direction direction) override;
};

} // namespace FileManagerCommands
