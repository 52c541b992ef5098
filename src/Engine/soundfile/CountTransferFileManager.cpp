/*
 * Answers file requests from a map of frame counts that the constructor fills from the source.
 * Copies only add to the total and leave the map alone.
 */
#include "soundfile/CountTransferFileManager.h"

bool CountTransferFileManager::copyFileFrames(int, int, int, int, int frameCount, TransferProgress *)
{
    m_total += frameCount;
    return true;
}

int CountTransferFileManager::compactFile(int file, const std::vector<FrameRange> &gaps)
{
    // The length before compaction: 100 frames with gaps of 10 and 20 give 100 and leave 70.
    const int length = m_sizes[file];
    for (const FrameRange &gap : gaps)
        m_sizes[file] -= gap.length();
    return length;
}

bool CountTransferFileManager::fileCommand(int file, int frameCount)
{
    m_sizes[file] = frameCount;
    return true;
}

int CountTransferFileManager::getFileFrames(int file) const
{
    const auto found = m_sizes.find(file);
    return found == m_sizes.end() ? 0 : found->second;
}

void CountTransferFileManager::getFileSizes(std::map<int, int> &sizes, int &nextFile) const
{
    sizes = m_sizes;
    nextFile = m_nextFile;
}
