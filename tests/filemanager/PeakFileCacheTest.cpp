/*
 * Checks that the peaks of a sound file are computed once and then come from the cache until the
 * file changes, and that a cache can do without its folder. The reports to a TestListener tell the
 * two ways apart: computing reports progress, loading doesn't. Files are made in temporary
 * folders, so the tests don't meet each other's entries.
 */
#include "filemanager/PeakFileCache.h"

#include "blocks/WaveformEnvelope.h"
#include "support/TestDocument.h"

#include <QtTest>

class PeakFileCacheTest : public QObject
{
    Q_OBJECT

private slots:
    void readsTheSoundOnlyOnce()
    {
        TestDocument document;
        QVERIFY(document.record(testSamples(500000)));
        const QString path = document.path("a.wav");
        QVERIFY(document.files.saveFile(path));
        PeakFileCache cache(nullptr, document.path("pfCache.xml"));
        cache.setCacheFolder(document.folder.path());
        WaveformEnvelope envelope(&document.files);

        TestListener cancelling(0);
        // A cancelled run fails and must leave no usable entry, else the next call would have
        // nothing to report.
        QVERIFY(!cache.loadOrCompute(path, envelope, &cancelling));
        TestListener first;
        QVERIFY(cache.loadOrCompute(path, envelope, &first));
        QVERIFY(first.reports > 0);
        const std::vector<float> maxima = envelope.level(0).maxima;
        // One maximum stands for 256 frames: 500000 / 256 = 1953, and the incomplete rest gets
        // none.
        QCOMPARE(maxima.size(), std::size_t(500000 / 256));

        WaveformEnvelope other(&document.files);
        TestListener second;
        QVERIFY(cache.loadOrCompute(path, other, &second));
        QCOMPARE(second.reports, 0);
        QVERIFY(other.level(0).maxima == maxima);

        // Another sound under the same name.
        QVERIFY(document.record(testSamples(300000, 7)));
        QVERIFY(document.files.saveFile(path));
        QVERIFY(cache.loadOrCompute(path, other, &second));
        // The second recording adds to the first, so 800000 / 256 = 3125 values show that the old
        // entry wasn't used.
        QCOMPARE(other.level(0).maxima.size(), std::size_t(800000 / 256));
    }

    /// As when a drive was unplugged.
    void worksWithoutItsFolder()
    {
        const QTemporaryDir folder;
        FileConverterCache cache(nullptr, folder.filePath("Cache.xml"));
        // No folder can be made under /proc, so lookup() has to fall back to the temporary folder.
        cache.setCacheFolder("/proc/no such folder");
        QString path;
        bool isNew = false;
        QVERIFY(cache.lookup("a", path, isNew));
        QVERIFY(path.startsWith(QDir::tempPath()));
        cache.trim(true);
        QVERIFY(!QFile::exists(path));
    }
};

QTEST_GUILESS_MAIN(PeakFileCacheTest)
#include "PeakFileCacheTest.moc"
