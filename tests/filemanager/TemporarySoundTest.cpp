/*
 * Checks which sound files a clean-up of abandoned folders deletes. The test puts the folders of a
 * dead program beside that of a running document, marks some files as precious, makes most of them
 * a day old, and looks at what one call of removeAbandoned leaves. Marking and ageing must come
 * before that call, because both decide what survives.
 */
#include "filemanager/TemporarySound.h"
#include "support/TestDocument.h"

#include <QDateTime>
#include <QDir>
#include <QtTest>

class TemporarySoundTest : public QObject
{
    Q_OBJECT

private slots:
    /// What a dead program left goes, unless it is the only copy of a take or another program works with it.
    void removesOnlyWhatNobodyNeeds()
    {
        TestDocument running;
        QVERIFY(running.record({1, 2, 3}));
        QDir base(running.folder.path());
        base.mkdir("dead");
        base.mkdir("empty");
        base.mkdir("saved");
        const QString take = base.filePath("dead/recording-a.w64");
        const QString edit = base.filePath("dead/sound-b.w64");
        const QString young = base.filePath("dead/sound-c.w64");
        const QString saved = base.filePath("saved/recording-d.w64");
        for (const QString &path : {take, edit, young, saved})
            QVERIFY(QFile(path).open(QIODevice::WriteOnly));
        TemporarySound::setPrecious(take, true);
        TemporarySound::setPrecious(saved, true);
        // Set and taken back, the mark leaves this file like any other, so findPrecious lists only
        // the take.
        TemporarySound::setPrecious(saved, false);
        QCOMPARE(TemporarySound::findPrecious(base.path()), QStringList(take));
        // The young file is left out: its fresh time is all that sets it apart from the edit,
        // which goes.
        for (const QString &path : {take, edit, saved, running.files.getRecordingPath()}) {
            QFile file(path);
            QVERIFY(file.open(QIODevice::ReadWrite));
            QVERIFY(file.setFileTime(QDateTime::currentDateTime().addDays(-1), QFileDevice::FileModificationTime));
        }
        // Recovering a take writes to its file.
        QVERIFY(TemporarySound::recordingTime(take).secsTo(QDateTime::currentDateTime()) < 3600);

        TemporarySound::removeAbandoned(base.path());
        QVERIFY(QFile::exists(take));
        QVERIFY(!QFile::exists(edit));
        QVERIFY(QFile::exists(young));
        QVERIFY(!QFile::exists(saved));
        // This file is a day old as well and stays because its program still runs.
        QVERIFY(QFile::exists(running.files.getRecordingPath()));
        QVERIFY(TemporarySound::isInUse(running.files.getRecordingPath()));
        QVERIFY(!TemporarySound::isInUse(take));
    }
};

QTEST_GUILESS_MAIN(TemporarySoundTest)
#include "TemporarySoundTest.moc"
