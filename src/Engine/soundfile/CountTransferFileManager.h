#pragma once

#include "blocks/FileManagerBase.h"

#include <QRecursiveMutex>

/// Stands in for the files of a document in a dry run: touches none and counts the frames that would be copied.
class CountTransferFileManager : public FileManagerBase
{
public:
    explicit CountTransferFileManager(const FileManagerBase *source) { source->getFileSizes(m_sizes, m_nextFile); }

    /// Frames that copies would have moved.
    long long total() const { return m_total; }

    int createTempFile() override { return m_nextFile++; }
    void discardFile(int file) override { m_sizes.erase(file); }
    bool copyFileFrames(int sourceFile, int sourceFrame, int targetFile, int targetFrame, int frameCount,
                        TransferProgress *progress) override;
    int compactFile(int file, const std::vector<FrameRange> &gaps) override;
    bool fileCommand(int file, int frameCount) override;
    void markFile(int) override {}
    bool isFileMarked(int) const override { return false; }
    int getFileFrames(int file) const override;
    void getFileSizes(std::map<int, int> &sizes, int &nextFile) const override;
    QRecursiveMutex &getMutex() const override { return m_mutex; }

private:
    long long m_total = 0;
    int m_nextFile = 0;
    std::map<int, int> m_sizes;
    mutable QRecursiveMutex m_mutex;
};
