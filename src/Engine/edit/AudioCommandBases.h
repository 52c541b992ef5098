#pragma once

#include "history/Command.h"
#include "ranges/FrameRange.h"
#include "sliders/SliderDataSnapshot.h"

#include <QString>

#include <functional>
#include <memory>
#include <vector>

class EditedDocument;
class WaveformEnvelope;
class WaveViewLoadListener;
class SliderRecord;

namespace FileManagerCommands
{

class DataCommand;

/// The document that an audio command changes, and the command's text.
class AudioFileCommandBase
{
public:
    AudioFileCommandBase(EditedDocument &document, int textId);
    virtual ~AudioFileCommandBase();

    /// The new sound of an edit could not be written, so that nothing was changed.
    static void reportWriteError();

protected:
    /// A change of the block list, the way back from it, and how the waveform follows.
    struct SoundChange {
        std::function<void()> make;
        std::function<void()> takeBack;
        std::function<bool(WaveformEnvelope &, WaveViewLoadListener *)> measure;
    };
    virtual SoundChange soundChange(Command::Direction) { return {}; }
    /// Puts the command's frames into the document on the way forward, and takes them out on the way back.
    static SoundChange lengthChange(DataCommand &command, Command::Direction direction);

    QString describe(const FrameRange &range) const;
    /// Changes sound and waveform, for prepare. False: the user cancelled, and both are as before.
    bool prepareSound(Command::Direction direction);
    /// The same for redo and undo; nothing is left to do when it was prepared.
    void changeSound(Command::Direction direction);
    /// Opened only when the document, or what the command writes, is long; null otherwise. It lasts until the sound has
    /// changed, or closeProgress.
    WaveViewLoadListener *progress(int newFrames = 0);
    void closeProgress();
    bool writeSilence(int file, int frameCount);
    /// After a file could not be filled. False: the user cancelled; otherwise the user is told.
    bool giveUpFile(int file);

    EditedDocument &m_document;
    const int m_textId;
    /// The sound to be changed could not be read, which is why the file was not filled.
    bool m_unreadable = false;

private:
    std::unique_ptr<WaveViewLoadListener> m_progress;
    bool m_soundChanged = false;
};

/// For commands that change the document's length: sliders that are bound to time move with the sound, also while
/// others are fixed on the screen. Keeps them as they were before and as they are after the edit.
class AudioFileModifyFileLengthCommand : public AudioFileCommandBase
{
public:
    AudioFileModifyFileLengthCommand(EditedDocument &document, int textId);

protected:
    /// The sliders after the edit, worked out on a copy: the document keeps its own until the command has run.
    /// Empty ranges change nothing.
    void removeFromSliders(const FrameRange &removed);
    void insertIntoSliders(const FrameRange &inserted);
    /// Also pastes sliders that belong to the inserted sound and begin at frame 0.
    void pasteIntoSliders(const FrameRange &inserted, const SliderDataSnapshot &pasted);

    /// For redo and undo.
    void changeSoundAndSliders(Command::Direction direction);
    /// The same; then the time ruler shows the whole document. For selection and cursor see EditedDocument::afterEdit.
    void changeLength(Command::Direction direction, const FrameRange *newSelection, int cursor = -1);

private:
    void changeSliders(const std::function<void(std::vector<SliderRecord> &)> &change);

    SliderDataSnapshot m_slidersBefore;
    SliderDataSnapshot m_slidersAfter;
};

} // namespace FileManagerCommands
