#pragma once

#include "ranges/FrameRange.h"
#include "sliders/SliderDataSnapshot.h"

#include <QString>

#include <functional>
#include <vector>

class EditedDocument;
class SliderRecord;

namespace FileManagerCommands
{

/// The document that an audio command changes, and the command's text.
class AudioFileCommandBase
{
public:
    AudioFileCommandBase(EditedDocument &document, int textId)
        : m_document(document)
        , m_textId(textId)
    {
    }

    /// The new sound of an edit could not be written, so that nothing was changed.
    static void reportWriteError();

protected:
    QString describe(const FrameRange &range) const;

    EditedDocument &m_document;
    const int m_textId;
};

/// For commands that change the document's length: when the sliders are bound to time, they move with the sound.
/// Keeps them as they were before and as they are after the edit.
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

    void restoreSlidersAfter();
    void restoreSlidersBefore();

private:
    void changeSliders(const std::function<void(std::vector<SliderRecord> &)> &change);

    SliderDataSnapshot m_slidersBefore;
    SliderDataSnapshot m_slidersAfter;
};

} // namespace FileManagerCommands
