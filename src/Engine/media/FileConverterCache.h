#pragma once

#include "xml/LoadableFromXML.h"

#include <QString>

#include <list>

class WaveViewLoadListener;

namespace Options
{
class SorvaneGraphOptions;
}

/// WAV copies of media that libsndfile cannot open in place, kept between sessions and found through an index file.
///
/// Every look-up reads the index and writes it back, so that running programs share it. GUI thread.
class FileConverterCache : public LoadableFromXML
{
public:
    explicit FileConverterCache(const Options::SorvaneGraphOptions *options = nullptr, const QString &indexPath = {});

    /// Until the path is set nothing is remembered between sessions.
    void setIndexPath(const QString &path) { m_indexPath = path; }
    /// Base folder of the cached files; empty means the system's temporary folder.
    void setCacheFolder(const QString &folder) { m_cacheFolder = folder; }
    void applyOptions();

    /// The WAV file that stands for a media file. hasVideo and duration (in seconds) are set when the media was
    /// probed. False: not convertible or cancelled, and no file is left behind.
    bool convertFile(const QString &mediaPath, QString &wavPath, WaveViewLoadListener *listener,
                     bool *hasVideo = nullptr, double *duration = nullptr);
    bool isConverted(const QString &mediaPath);

    /// Finds or makes the entry of a key. isNew: there is no usable file yet. False: the index is unreadable.
    bool lookup(const QString &key, QString &path, bool &isNew);
    void removeEntry(const QString &key);
    /// Deletes a cached file that has no entry, since the limit left no room for it. Who has it open keeps its content.
    void removeIfUnlisted(const QString &path) const;
    /// Removes the oldest entries above the limit, or all, with their files. Then those files of the folder that were
    /// not used for the longest time, as long as all together take too much of the disk. What a program uses stays.
    void trim(bool all);

    /// A changed file gets another key.
    static QString makeKey(const QString &path);

    void loadFromElement(const AdvXMLParser::Element &element) override;
    void saveToElement(AdvXMLParser::Element &element) const override;
    std::string elementName() const override { return "FileConverterCache"; }

protected:
    struct Entry {
        QString id;
        QString file;
    };

    /// libsndfile ends at the first damaged place, where ffmpeg reads on. allowPart: that is a success, too.
    bool decodeWithSoundFile(const QString &source, const QString &destination, WaveViewLoadListener *listener,
                             bool allowPart);
    QString cachedFilesFolder() const;

    std::list<Entry> m_entries; ///< oldest first
    int m_maximum;

private:
    void loadIndex();
    void saveIndex();
    void dropOldEntries(std::size_t limit);

    const Options::SorvaneGraphOptions *m_options;
    QString m_indexPath;
    QString m_cacheFolder;
};
