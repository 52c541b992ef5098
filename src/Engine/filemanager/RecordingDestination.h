#pragma once

#include "audio/PlaybackDataSource.h"
#include "ranges/FrameRange.h"

#include <QRecursiveMutex>
#include <QString>

#include <memory>

class BlockList;
class BlockListModel;
class CommandHistory;
class DeviceOptionsManager;
class FileConverterCache;
class FrameNumberFormatter;
class Profile;
class SoundFile;
class StringTable;
class WaveViewLoadListener;
struct AudioStreamFormat;
struct WaveFormat;

namespace Options
{
class SorvaneGraphOptions;
}

/// What one write of recorded input did.
struct RecordedFramesReport {
    int documentLength = 0;
    int framesWritten = 0;
    /// Only its end is set: the recording file's length afterwards.
    FrameRange fileRange;
    /// The frames of the recording file that were written.
    FrameRange writtenRange;
};

/// The sound-file model of one document: recording, playback, opening and saving.
/// GUI thread, except for what the base classes and the single operations allow.
class RecordingDestination : public PlaybackDataSource
{
public:
    class Creator
    {
    public:
        virtual std::unique_ptr<RecordingDestination>
        create(Options::SorvaneGraphOptions *options, DeviceOptionsManager *deviceOptions, CommandHistory *history) = 0;

    protected:
        ~Creator() = default;
    };
    /// The first creator of the process wins. Not owned.
    static void setCreator(Creator *creator);
    static std::unique_ptr<RecordingDestination> create(Options::SorvaneGraphOptions *options,
                                                        DeviceOptionsManager *deviceOptions, CommandHistory *history);

    /// True: everything written so far becomes readable for playback. False: the playback readers are closed.
    virtual void syncFiles(bool reopenReaders) = 0;

    /// All channels of frames inside the document, for sound that is to be kept. False when a file did not give what it
    /// holds: its disk is gone, or another program cut it. The other readers get silence instead.
    virtual bool readForSaving(float *output, int startFrame, int frameCount) = 0;

    /// Recorded input arrives as raw bytes in the input stream's format.
    virtual int bytesToFrames(int byteCount) const = 0;
    /// One value for each frame.
    virtual void convertToFloat(const void *input, float *output, int frameCount) const = 0;
    /// Appends input to the recording. False when not all of it could be written (disk full): what was written is
    /// part of the document, and the take has to end.
    virtual bool writeRecordedFrames(const void *bytes, int byteCount, RecordedFramesReport *report = nullptr) = 0;
    virtual bool writeSilence(int frameCount) = 0;

    /// Empty for a new recording.
    virtual const QString &getFilePath() const = 0;
    /// Whether the document came from a file; it is never recorded into.
    virtual bool isReadOnly() const = 0;
    virtual WaveFormat *getPlaybackFormat() = 0;
    virtual AudioStreamFormat *getFileFormat() = 0;
    virtual bool preparePlayback() = 0;
    /// Since then a file has not given what it holds, and silence was heard instead.
    virtual bool hasPlaybackFailed() const = 0;

    /// The document's format follows its open file, or, while it has no frames, a given one.
    virtual void adoptFileFormat() = 0;
    virtual void adoptSoundFileFormat(const SoundFile &file) = 0;
    virtual void adoptFormatRecord(const AudioStreamFormat &format) = 0;

    virtual bool hasOpenFile() const = 0;
    virtual bool hasRecordingFile() const = 0;
    /// Whether the opened media has a video stream.
    virtual bool isVideo() const = 0;
    virtual void setVideo() = 0;

    virtual BlockListModel *getBlockList() = 0;
    /// Held while block lists or files change. Taken after the playback lock and the filtered stream's lock.
    virtual QRecursiveMutex &getMutex() const = 0;

    /// Opens sound or other media; the cache converts what cannot be read directly. The profile reads the settings
    /// stored in the file. False: a message is logged, and unless the file broke while it was read the document is
    /// as before.
    virtual bool openFile(const QString &path, bool openedFromFile, FileConverterCache *cache,
                          WaveViewLoadListener *listener, Profile *profile) = 0;
    /// Why the last file was not opened, for the user.
    virtual const QString &getOpenError() const = 0;
    /// An empty path means the document's own. False: cancelled or failed; document and files are as before.
    virtual bool saveFile(const QString &path, WaveViewLoadListener *listener = nullptr,
                          Profile *profile = nullptr) = 0;
    /// Why the last saving failed, for the user; empty when it was cancelled or nobody knows.
    virtual const QString &getSaveError() const = 0;
    virtual bool differsFromPath(const QString &path) const = 0;
    /// Whether the document's path still leads to the very file that was opened or saved last, unchanged.
    virtual bool isFileUntouched() const = 0;
    /// The suffix that its content deserves, whatever its name says: "wav", "flac", "ogg" or "mp3". Empty for other
    /// media, films included, and without a file.
    virtual QString getContentSuffix() const = 0;

    virtual int getFileFrames(int file) const = 0;
    virtual int getRecordingFileNumber() const = 0;

    /// Fills a catalogue text with folder, name, format, length and size. False: there is no file.
    virtual bool describeFile(int textId, QString &text, const FrameNumberFormatter &formatter,
                              const StringTable &texts) const = 0;
    virtual bool getFormat(int &sampleRate, int &channels, int *bitsPerSample = nullptr,
                           bool *isFloat = nullptr) const = 0;
    virtual bool getBitDepthType(int &sampleRate, int &channels, int &bitDepthType) const = 0;
    /// Stores how the channels are shown and heard; false when the same channel is heard as before.
    virtual bool setChannelType(int channelType) = 0;
    bool hasFormat(int sampleRate, int channels) const;
    /// The document's main file, or null.
    virtual SoundFile *getSoundFile() = 0;

    virtual QString getTempFolder() const = 0;
    /// Gives the document a folder of its own inside the base folder, unless it has one there.
    virtual void setTempFolder(const QString &baseFolder) = 0;
    virtual bool openRecordingFile() = 0;
    /// Empties the document: history, blocks and files.
    virtual void reset() = 0;

    static constexpr int kUnreadable = -2;
    /// Copies frames of another document into a new temporary file, sample for sample. `copied` says where they are
    /// in the source's files. Answers the file number, kUnreadable when the source failed, or -1 when the new file did
    /// or the listener (may be null) reported a cancel.
    virtual int copyFramesFrom(RecordingDestination &source, const BlockList &copied,
                               WaveViewLoadListener *listener = nullptr) = 0;
};
