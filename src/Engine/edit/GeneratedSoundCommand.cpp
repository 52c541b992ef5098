#include "edit/GeneratedSoundCommand.h"

#include "audio/WaveViewLoadListener.h"
#include "edit/EditedDocument.h"
#include "session/WaveformEnvelope.h"
#include "soundfile/FileManager.h"
#include "texts/StringTable.h"
#include "tones/SoundGenerator.h"

#include <algorithm>
#include <memory>
#include <vector>

namespace FileManagerCommands
{

AudioFileInsertGeneratedSoundCommand::AudioFileInsertGeneratedSoundCommand(EditedDocument &document, int frameCount,
                                                                           int position, int soundNumber,
                                                                           bool selectAfter)
    : DataInsertCommand(*document.soundFiles().getBlockList(), frameCount, position)
    , AudioFileModifyFileLengthCommand(document, StringTable::InsertGeneratedSoundAt)
    , m_soundNumber(soundNumber)
    , m_selectAfter(selectAfter)
{
    insertIntoSliders(m_range);
}

bool AudioFileInsertGeneratedSoundCommand::execute()
{
    // A new file for every run: copies of the earlier sound keep what they hold.
    FileManager &files = m_document.soundFiles();
    const int file = files.createTempFile();
    if (file == -1)
        return false;
    const std::unique_ptr<WaveViewLoadListener> progress(m_document.openProgress());
    const bool complete = render(file, progress.get());
    if (progress)
        progress->completed(complete);
    if (!complete) {
        files.discardFile(file);
        return false;
    }
    takeFile(file);
    redo();
    return true;
}

bool AudioFileInsertGeneratedSoundCommand::render(int file, WaveViewLoadListener *progress)
{
    FileManager &files = m_document.soundFiles();
    const int channels = std::max(1, files.getNumChannels());
    const int length = m_range.length();
    std::vector<float> frames;
    const auto toAllChannels = [&](const float *samples, int count, float gain) {
        frames.resize(static_cast<std::size_t>(count * channels));
        for (int i = 0; i < count * channels; ++i)
            frames[static_cast<std::size_t>(i)] = samples[i / channels] * gain;
    };

    SoundGenerator generator;
    generator.setup(m_document.toneGeneratorOptions(), 0, files.getSampleRate());
    if (progress)
        progress->setActionTextById(StringTable::InsertGeneratedSound);
    int written = 0;
    while (written < length) {
        const int count = std::min(static_cast<int>(generator.render(progress)), length - written);
        if (progress && progress->isCancelled())
            return false;
        if (count <= 0)
            break;
        toAllChannels(generator.samples(), count, 1.0f);
        if (!files.writeFileFrames(file, written, frames.data(), count))
            return false;
        written += count;
        if (progress && !progress->reportProgress(static_cast<int>(written * 100LL / length)))
            return false;
    }
    // The settings of this run may give a shorter sound than the first one.
    if (written < length && !files.writeFileSilence(file, written, length - written))
        return false;
    return true;
}

void AudioFileInsertGeneratedSoundCommand::redo()
{
    putBack();
    restoreSlidersAfter();
    m_document.waveformEnvelope().onFramesInserted(m_range);
    m_document.scrollToRange(m_range);
    m_document.afterEdit(m_selectAfter ? &m_range : nullptr, true);
}

void AudioFileInsertGeneratedSoundCommand::undo()
{
    takeOut();
    restoreSlidersBefore();
    m_document.waveformEnvelope().onFramesRemoved(m_range);
    m_document.afterEdit(m_selectAfter ? &FrameRange::emptyRange : nullptr, true);
}

} // namespace FileManagerCommands
