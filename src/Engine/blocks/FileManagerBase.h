#pragma once

#include "ranges/FrameRange.h"

#include <map>
#include <vector>

class BlockListModel;
class QRecursiveMutex;
class TransferProgress;

/// The numbered sound files of a document, as its block lists see them. Positions are frames.
/// Every operation that writes answers whether all of it reached the file.
class FileManagerBase
{
public:
    /// Number of a new temporary file in the document's format, or -1.
    virtual int createTempFile() = 0;
    /// Removes a file that nothing refers to.
    virtual void discardFile(int file) = 0;
    /// Copies samples as they are stored. False also when the user cancelled through the progress counter.
    virtual bool copyFileFrames(int sourceFile, int sourceFrame, int targetFile, int targetFrame, int frameCount,
                                TransferProgress *progress = nullptr) = 0;
    /// Squeezes ascending, disjoint gaps out of a file. Answers the frame (as counted before) from which on all are
    /// still where they were: writing failed there. The old length when everything moved.
    virtual int compactFile(int file, const std::vector<FrameRange> &gaps) = 0;
    /// Shorter gaps stay: all that lies behind a gap is written anew to close it.
    virtual int smallestGap(int) const { return 1; }
    /// Truncates a file.
    virtual bool fileCommand(int file, int frameCount) = 0;

    /// A marked file belongs to the user and is never changed.
    virtual void markFile(int file) = 0;
    virtual bool isFileMarked(int file) const = 0;

    virtual int getFileFrames(int file) const = 0;
    virtual void getFileSizes(std::map<int, int> &sizes, int &nextFile) const = 0;
    /// The recording file, or -1.
    virtual int getRecordingFileNumber() const { return -1; }
    virtual BlockListModel *getBlockList() { return nullptr; }
    virtual QRecursiveMutex &getMutex() const = 0;
    /// Sent by the data commands after every change of the main list.
    virtual void blocksChanged() {}

protected:
    ~FileManagerBase() = default;
};
