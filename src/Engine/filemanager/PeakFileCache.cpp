/*
 * Keeps waveform envelopes on disk by sound file, in the index of FileConverterCache;
 * loadOrCompute() reads a stored one or rebuilds and stores it.
 */
#include "filemanager/PeakFileCache.h"

#include "blocks/WaveformEnvelope.h"
#include "foundation/Files.h"

namespace
{
/// Envelopes are small: more of them are kept than of converted files.
constexpr int kEntriesPerConvertedFile = 5;
} // namespace

PeakFileCache::PeakFileCache(const Options::SorvaneGraphOptions *options, const QString &indexPath)
    : FileConverterCache(options, indexPath)
{
    m_maximum *= kEntriesPerConvertedFile;
}

bool PeakFileCache::loadOrCompute(const QString &soundPath, WaveformEnvelope &envelope, WaveViewLoadListener *listener)
{
    QString path;
    bool isNew = true;
    const bool hasEntry = lookup(makeKey(soundPath), path, isNew);
    // An unreadable envelope file counts as missing: it is rebuilt and written again.
    if (hasEntry && !isNew && envelope.readFile(path.toStdString()))
        return true;
    if (!envelope.rebuild(listener))
        return false;
    if (hasEntry) {
        createFolderForFile(path);
        // A failed write is ignored, since the envelope is already complete in memory.
        envelope.writeFile(path.toStdString());
        removeIfUnlisted(path);
    }
    return true;
}
