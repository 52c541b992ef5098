/*
 * Renders the tone generator's sound into a file and inserts it as an undoable edit. The first
 * prepare() does the rendering in two passes: renderInto() writes one channel of floats to a
 * scratch file, then copyInto() applies the gain, spreads the samples over the document's channels
 * and fills up with silence. Only a complete result becomes the command's own file, and from then
 * on redo and undo merely move blocks. Cancelling and write errors travel up as separate results,
 * since only the latter are reported to the user.
 */
#include "edit/GeneratedSoundCommand.h"

#include "edit/EditedDocument.h"
#include "filemanager/FileManager.h"
#include "interfaces/WaveViewLoadListener.h"
#include "texts/StringTable.h"
#include "tones/GeneratedSoundSource.h"
#include "tones/ToneGeneratorFactory.h"

#include <QTemporaryFile>

#include <algorithm>
#include <memory>
#include <vector>

namespace FileManagerCommands
{

namespace
{

// Bounds the memory of the second pass: a stereo document needs a buffer of 32768 floats, however
// long the sound is.
constexpr int kChunkFrames = 16384;

/// False: cancelled.
bool report(WaveViewLoadListener *progress, int done, int length)
{
    // The product is formed in 64 bits, because done * 100 would overflow an int from about 21.5
    // million frames, some eight minutes at 44.1 kHz. The lower bound of 1 avoids a division by
    // zero for an empty range.
    return !progress || progress->reportProgress(static_cast<int>(done * 100LL / std::max(1, length)));
}

} // namespace

AudioFileInsertGeneratedSoundCommand::AudioFileInsertGeneratedSoundCommand(EditedDocument &document, int frameCount,
                                                                           int position, int soundNumber,
                                                                           bool selectAfter)
    : DataInsertCommand(*document.soundFiles().getBlockList(), frameCount, position)
    , AudioFileModifyFileLengthCommand(document, StringTable::InsertGeneratedSoundAt)
    , m_soundNumber(soundNumber)
    , m_selectAfter(selectAfter)
{
    // The sliders need only the range, which is known before any sound exists.
    insertIntoSliders(m_range);
}

bool AudioFileInsertGeneratedSoundCommand::prepare(Direction direction)
{
    // The sound is made only while the command owns no file. If that fails, the result is true
    // with m_failed set after a write error, and false after a cancellation.
    return (ownedFile() != -1 || generate()) ? prepareSound(direction) : m_failed;
}

bool AudioFileInsertGeneratedSoundCommand::generate()
{
    // May be null, so each use checks it. Leaving the function deletes the listener and closes the
    // dialog.
    const std::unique_ptr<WaveViewLoadListener> progress(m_document.openProgress());
    FileManager &files = m_document.soundFiles();
    const int file = files.createTempFile();
    const Result result = file == -1 ? Result::WriteError : render(file, progress.get());
    if (progress)
        progress->completed(result == Result::Complete);
    // The command does not own the file yet, so its destructor would not release it.
    if (result != Result::Complete) {
        files.discardFile(file);
        m_failed = result == Result::WriteError;
        if (m_failed)
            reportWriteError();
        return false;
    }
    // From here on ownedFile() is set and later runs skip the rendering, so redo brings back the
    // same sound even when the generator's settings have changed.
    takeFile(file);
    return true;
}

AudioFileInsertGeneratedSoundCommand::Result
AudioFileInsertGeneratedSoundCommand::render(int file, WaveViewLoadListener *progress)
{
    FileManager &files = m_document.soundFiles();
    ToneGeneratorFactory *factory = ToneGeneratorFactory::instance();
    const std::unique_ptr<GeneratedSoundSource> sound =
        factory ? factory->createSound(m_document.toneGeneratorOptions(), files.getSampleRate()) : nullptr;
    // Without a factory or a sound there is nothing to insert. This counts as cancelled, so no
    // write error is shown.
    if (!sound)
        return Result::Cancelled;

    // The level of a long sound is known at its end only, so it waits here with its full range.
    QTemporaryFile rendered(files.getTempFolder() + QStringLiteral("generated"));
    if (!rendered.open())
        return Result::WriteError;
    const Result result = renderInto(rendered, *sound, progress);
    // The gain is asked for only after rendering has ended. The scratch file vanishes with its
    // object on return, so the copy has to be finished here.
    return result == Result::Complete ? copyInto(file, rendered, sound->normalizationGain(), progress) : result;
}

AudioFileInsertGeneratedSoundCommand::Result
AudioFileInsertGeneratedSoundCommand::renderInto(QFile &rendered, GeneratedSoundSource &sound,
                                                 WaveViewLoadListener *progress) const
{
    if (progress)
        progress->setActionTextById(StringTable::InsertGeneratedSound);
    const int length = m_range.length();
    std::vector<float> samples;
    int available = 0;
    // Ends when the range is full or a block comes back empty. With a length of 1000 and blocks of
    // 400 samples, 400, 400 and 200 are written.
    do {
        sound.renderBlock(samples, progress);
        if (progress && progress->isCancelled())
            return Result::Cancelled;
        // The range was made for the duration in the settings; a longer sound is cut, a shorter one followed by
        // silence.
        const int count = std::min(static_cast<int>(samples.size()), length - available);
        const qint64 size = count * static_cast<qint64>(sizeof(float));
        if (rendered.write(reinterpret_cast<const char *>(samples.data()), size) != size)
            return Result::WriteError;
        available += count;
        if (!report(progress, available, length))
            return Result::Cancelled;
    } while (!samples.empty() && available < length);
    // Flushing brings out write errors that buffering has held back, and the seek lets copyInto()
    // read from the first sample.
    return rendered.flush() && rendered.seek(0) ? Result::Complete : Result::WriteError;
}

AudioFileInsertGeneratedSoundCommand::Result
AudioFileInsertGeneratedSoundCommand::copyInto(int file, QFile &rendered, float gain,
                                               WaveViewLoadListener *progress) const
{
    if (progress && gain != 1.0f)
        progress->setActionTextById(StringTable::NormalizeSound);
    FileManager &files = m_document.soundFiles();
    const int length = m_range.length();
    // Taken from the file, since the sound may have ended before the range was full.
    const int available = static_cast<int>(rendered.size() / static_cast<qint64>(sizeof(float)));
    const int channels = std::max(1, files.getNumChannels());
    std::vector<float> frames(static_cast<std::size_t>(kChunkFrames * channels));
    std::vector<float> samples(kChunkFrames);
    for (int done = 0; done < available; done += kChunkFrames) {
        const int count = std::min(kChunkFrames, available - done);
        const qint64 size = count * static_cast<qint64>(sizeof(float));
        if (rendered.read(reinterpret_cast<char *>(samples.data()), size) != size)
            return Result::WriteError;
        // The channels of a frame lie side by side and all get the same sample. In stereo, values
        // 0 and 1 come from sample 0, values 2 and 3 from sample 1.
        for (int i = 0; i < count * channels; ++i)
            frames[static_cast<std::size_t>(i)] = samples[static_cast<std::size_t>(i / channels)] * gain;
        if (!files.writeFileFrames(file, done, frames.data(), count))
            return Result::WriteError;
        // With a gain of 1 this pass reports nothing and so can't be cancelled; the progress stays
        // where rendering left it.
        if (gain != 1.0f && !report(progress, done + count, length))
            return Result::Cancelled;
    }
    // The file must cover the whole range, because the saved list refers to all of it. For 700
    // rendered frames in a range of 1000, 300 silent ones follow from frame 700.
    return files.writeFileSilence(file, available, length - available) ? Result::Complete : Result::WriteError;
}

void AudioFileInsertGeneratedSoundCommand::redo()
{
    changeSoundAndSliders(Direction::Forward);
    m_document.scrollToRange(m_range);
    m_document.afterEdit(m_selectAfter ? &m_range : nullptr, true);
}

void AudioFileInsertGeneratedSoundCommand::undo()
{
    changeSoundAndSliders(Direction::Back);
    // If redo selected the inserted frames, that selection has lost its sound and is cleared.
    // Otherwise null leaves the user's selection alone.
    m_document.afterEdit(m_selectAfter ? &FrameRange::emptyRange : nullptr, true);
}

} // namespace FileManagerCommands
