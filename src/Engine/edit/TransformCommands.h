#pragma once

#include "edit/AudioCommandBases.h"
#include "edit/DataCommands.h"
#include "filters/FrequencyFilterData.h"

#include <functional>

namespace FileManagerCommands
{

/// Changes the sound of a range without changing its length. The new sound is rendered once, on the first run, into a
/// file of the command's own; undo and redo exchange the two.
class AudioFileTransformCommand : public DataTransformCommand, public AudioFileCommandBase
{
public:
    AudioFileTransformCommand(EditedDocument &document, int textId, int startFrame, int endFrame);

    bool prepare(Direction direction) override;
    void redo() override;
    void undo() override;
    QString getName() const override { return describe(m_range); }

protected:
    /// Changes interleaved frames; `frame` counts from the start of the range.
    using Transform = std::function<void(float *samples, int frameCount, int frame)>;

    /// Writes the new sound of the range into a file, from its frame 0 on.
    virtual bool render(int file) = 0;
    /// Writes the range's sound into the file, in all channels and changed on the way.
    bool renderRange(int file, const Transform &transform);

    SoundChange soundChange(Direction direction) override;

private:
    void showChange();
};

class AudioFileReplaceWithSilenceCommand : public AudioFileTransformCommand
{
public:
    AudioFileReplaceWithSilenceCommand(EditedDocument &document, int startFrame, int endFrame);

    void redo() override;
    void undo() override;

protected:
    bool render(int file) override { return writeSilence(file, m_range.length()); }
};

/// Scales a range so that one amplitude becomes another. Both are linear, the present one above 0.
class AudioFileNormalizeCommand : public AudioFileTransformCommand
{
public:
    AudioFileNormalizeCommand(EditedDocument &document, int startFrame, int endFrame, float currentPeak,
                              float targetPeak);

protected:
    bool render(int file) override;

private:
    float m_factor;
};

/// Makes the document's frequency filters part of its sound, and switches them off.
class AudioFileSpectralFilterCommand : public AudioFileTransformCommand
{
public:
    AudioFileSpectralFilterCommand(EditedDocument &document, int startFrame, int endFrame);

    bool execute() override;
    void undo() override;

protected:
    bool render(int file) override;

private:
    FrequencyFilterData m_filterData;
};

class AudioFileFadeInOutCommand : public AudioFileTransformCommand
{
public:
    AudioFileFadeInOutCommand(EditedDocument &document, int startFrame, int endFrame, bool fadeIn);

protected:
    bool render(int file) override;

private:
    bool m_fadeIn;
};

} // namespace FileManagerCommands
