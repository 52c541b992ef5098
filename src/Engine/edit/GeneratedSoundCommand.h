#pragma once

#include "edit/AudioCommandBases.h"
#include "edit/DataCommands.h"

class GeneratedSoundSource;
class QFile;
class WaveViewLoadListener;

namespace FileManagerCommands
{

/// Inserts what the tone generator makes with the settings of the first run. The command keeps the sound for redo.
class AudioFileInsertGeneratedSoundCommand : public DataInsertCommand, public AudioFileModifyFileLengthCommand
{
public:
    AudioFileInsertGeneratedSoundCommand(EditedDocument &document, int frameCount, int position, int soundNumber,
                                         bool selectAfter);

    bool prepare(Direction direction) override;
    void redo() override;
    void undo() override;
    QString getName() const override { return describe(m_range); }

    int soundNumber() const { return m_soundNumber; }

private:
    enum class Result { Complete, Cancelled, WriteError };

    SoundChange soundChange(Direction direction) override { return lengthChange(*this, direction); }
    /// False: the user cancelled, or it failed.
    bool generate();
    Result render(int file, WaveViewLoadListener *progress);
    Result renderInto(QFile &rendered, GeneratedSoundSource &sound, WaveViewLoadListener *progress) const;
    Result copyInto(int file, QFile &rendered, float gain, WaveViewLoadListener *progress) const;

    int m_soundNumber;
    bool m_selectAfter;
};

} // namespace FileManagerCommands
