#pragma once

#include "blocks/BlockListModel.h"
#include "blocks/FileManagerBase.h"
#include "devices/AudioStreamFormat.h"
#include "filemanager/FileManagerPolicy.h"
#include "filemanager/RecordingDestination.h"
#include "soundfile/FileEntry.h"
#include "soundfile/OriginalFile.h"

#include <atomic>
#include <map>
#include <memory>
#include <set>
#include <vector>

class DeviceOptionsManagerBase;

/// The sound of one document: numbered files, and the block lists that say which frames lie where.
///
/// Sound is never edited in place. New frames go into temporary files; the user's own file is only read, and saving
/// replaces it by a complete new one. Reading is allowed on any thread, everything else belongs to the GUI thread.
class FileManager final : public RecordingDestination, public FileManagerBase
{
public:
    /// Neither options nor history are owned; the history may be null.
    FileManager(DeviceOptionsManagerBase *deviceOptions, CommandHistory *history);
    ~FileManager() override;
    FileManager(const FileManager &) = delete;
    FileManager &operator=(const FileManager &) = delete;

    void setOptions(Options::SorvaneGraphOptions *options) { m_options = options; }

    /// Patterns for the open dialog, separated by blanks, or only the set of extensions.
    static QString getSupportedFileFilter(std::set<QString> *extensions = nullptr);
    /// "12.5 GB remaining (3 hours and 20 minutes)"; empty when the free space is unknown.
    static void describeFreeSpace(const StringTable &texts, const QString &folder, qint64 bytesPerSecond,
                                  QString &text);

    // Frames of the document
    int getNumFrames() const override;
    int getNumChannels() const override;
    int getChannelType() const override;
    int getSampleRate() const override;
    void readFrames(float *output, int startFrame, int frameCount, bool oneValuePerFrame,
                    bool otherChannel = false) override;
    bool readForSaving(float *output, int startFrame, int frameCount) override;
    bool preparePlayback() override;
    bool hasPlaybackFailed() const override { return m_playbackFailed; }
    bool readPlaybackFrames(float *buffer, int sampleCount, int &position) override;
    void applyFadeRamp(float *output, int frameCount, int rampFrame, const FadeRampBuffer &ramp) override;
    void syncFiles(bool reopenReaders) override;

    // Recording
    void setTempFolder(const QString &baseFolder) override;
    QString getTempFolder() const override { return m_tempFolder; }
    bool openRecordingFile() override;
    /// To be called when the input format may have changed.
    void updateRecordingPolicy();
    int bytesToFrames(int byteCount) const override { return m_writePolicy.bytesToFrames(byteCount); }
    void convertToFloat(const void *input, float *output, int frameCount) const override
    {
        m_writePolicy.toFloat(input, output, frameCount);
    }
    bool writeRecordedFrames(const void *bytes, int byteCount, RecordedFramesReport *report = nullptr) override;
    bool writeSilence(int frameCount) override;

    // Format and state
    const QString &getFilePath() const override { return m_filePath; }
    bool isReadOnly() const override { return m_openedFromFile; }
    WaveFormat *getPlaybackFormat() override { return &m_playbackFormat; }
    AudioStreamFormat *getFileFormat() override { return &m_fileFormat; }
    void adoptFileFormat() override;
    void adoptSoundFileFormat(const SoundFile &file) override;
    void adoptFormatRecord(const AudioStreamFormat &format) override;
    bool hasOpenFile() const override { return m_mainEntry->file.isOpen(); }
    bool hasRecordingFile() const override { return m_recordingEntry->file.isOpen(); }
    bool isVideo() const override { return m_hasVideo; }
    void setVideo() override { m_hasVideo = true; }
    bool getFormat(int &sampleRate, int &channels, int *bitsPerSample = nullptr,
                   bool *isFloat = nullptr) const override;
    bool getBitDepthType(int &sampleRate, int &channels, int &bitDepthType) const override;
    bool setChannelType(int channelType) override;
    SoundFile *getSoundFile() override { return &m_mainEntry->file; }
    bool describeFile(int textId, QString &text, const FrameNumberFormatter &formatter,
                      const StringTable &texts) const override;

    // Opening and saving
    bool openFile(const QString &path, bool openedFromFile, FileConverterCache *cache, WaveViewLoadListener *listener,
                  Profile *profile) override;
    bool saveFile(const QString &path, WaveViewLoadListener *listener = nullptr, Profile *profile = nullptr) override;
    const QString &getOpenError() const override { return m_openError; }
    const QString &getSaveError() const override { return m_saveError; }
    bool differsFromPath(const QString &path) const override;
    bool isFileUntouched() const override;
    QString getContentSuffix() const override;
    void reset() override;

    // Numbered files
    int createTempFile() override;
    void discardFile(int file) override;
    bool copyFileFrames(int sourceFile, int sourceFrame, int targetFile, int targetFrame, int frameCount,
                        TransferProgress *progress = nullptr) override;
    int compactFile(int file, const std::vector<FrameRange> &gaps) override;
    int smallestGap(int file) const override { return 4096 + getFileFrames(file) / 10; }
    bool fileCommand(int file, int frameCount) override;
    void markFile(int file) override;
    bool isFileMarked(int file) const override;
    int getFileFrames(int file) const override;
    void getFileSizes(std::map<int, int> &sizes, int &nextFile) const override;
    int getRecordingFileNumber() const override { return kRecordingFile; }
    BlockListModel *getBlockList() override { return &m_blocks; }
    QRecursiveMutex &getMutex() const override { return m_mutex; }

    /// Interleaved frames for a numbered file, in the document's channel count. Writing goes on from `frame` and makes
    /// the file longer where needed; answers whether all frames were written.
    bool writeFileFrames(int file, int frame, const float *input, int frameCount);
    bool writeFileSilence(int file, int frame, int frameCount);
    /// Copies all frames of an open sound file, sample for sample, into a new temporary file. The answer is
    /// copyFramesFrom's.
    int importFrames(SoundFile &source, WaveViewLoadListener *listener = nullptr);
    /// The temporary file of the recording; empty when nothing was recorded.
    QString getRecordingPath() const { return m_recordingEntry->path; }
    /// The document becomes the recording that a program left in its temporary file when it died.
    bool adoptRecording(const QString &path);
    int copyFramesFrom(RecordingDestination &source, const BlockList &copied,
                       WaveViewLoadListener *listener = nullptr) override;

private:
    friend class FileOpener;
    friend class FileSaver;

    static constexpr int kRecordingFile = 1;
    /// Which of the stored channels a reader gets. The first four are the playback columns of a document's format.
    enum Column { kMono, kBoth, kLeft, kRight, kAverage };

    FileEntry *findEntry(int file) const;
    /// The entry whose format is the document's, or null.
    const FileEntry *formatEntry() const;
    QString newTempPath(const char *name) const;
    /// The libsndfile format of temporary files with samples like those of the given one.
    static int temporaryFormat(int format);
    /// The numbered file becomes the document's main file; the one before is closed, unless undo data still lies there.
    void makeMainFile(int file, bool keepsOldFile = false);
    /// The document's sound is now that of this file.
    void setOriginal(const OriginalFile &file);
    /// Whether the document has exactly the sound of an earlier time.
    bool hasSoundOf(BlockList earlier) const;
    /// Another program has put other sound into the user's file while the document read from there.
    bool isSoundOverwritten();
    const Options::SorvaneGraphOptions &options() const;
    void chooseWritePolicy();
    int recordingSampleRate() const;
    /// Answers how many frames came.
    static int readColumn(SoundFile &file, Column column, float *output, int frameCount, std::vector<float> &scratch);
    /// Walks a list of blocks. Frames that are not in the files become zeros. False as in readForSaving. Takes no lock.
    bool readBlocks(const BlockList &list, SoundFile FileEntry::*reader, Column column, float *output, int startFrame,
                    int frameCount, std::vector<float> &scratch) const;
    /// The same for the document's own sound.
    bool readSound(Column column, float *output, int startFrame, int frameCount);
    /// After its disk was pulled out and put in again. What was open of the file stays dead.
    bool reopenReturnedFile();
    /// Whether all was written; what was joins the document.
    bool appendToRecording(int framesWritten, int framesWanted);

    DeviceOptionsManagerBase *m_deviceOptions;
    CommandHistory *m_history;
    Options::SorvaneGraphOptions *m_options = nullptr;
    mutable QRecursiveMutex m_mutex;

    QString m_filePath;
    QString m_tempFolder;
    QString m_openError;
    QString m_saveError;
    bool m_openedFromFile = false;
    bool m_hasVideo = false;

    std::map<int, std::unique_ptr<FileEntry>> m_files;
    int m_nextFile = 2;
    int m_currentFile = 0;
    FileEntry *m_mainEntry = nullptr;
    FileEntry *m_recordingEntry = nullptr;
    BlockListModel m_blocks{*this};
    /// As the document was saved last, and as it was opened: undo leads back there, also after saving.
    OriginalFile m_original;
    OriginalFile m_opened;
    QByteArray m_mainExcerpts;

    FileManagerPolicy m_writePolicy;
    int m_recordingBitDepth = BitDepth::Int16;
    int m_channelCount = 0;
    AudioStreamFormat m_fileFormat;
    WaveFormat m_playbackFormat;
    Column m_playbackColumn = kMono;
    std::atomic<bool> m_playbackFailed{false};

    std::vector<float> m_readScratch;
    std::vector<float> m_playbackScratch;
};
