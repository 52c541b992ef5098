/*
 * Saves test recordings as WAV, FLAC, Ogg and MP3 and checks both the written files and the
 * document that stays open. Sound goes in through record or writeRecordedFrames, is cut by delete
 * commands in the history, and leaves through saveFile. It is then compared with what a second
 * document, sox or ffprobe reads from the file. An empty path given to saveFile means the file
 * that the document already has, so the order of saves decides which file a later one writes.
 * Failures are provoked by listeners that cancel, by limits on the file size and by changing files
 * behind the document's back. After them the old bytes, the samples and the number of folder
 * entries must be the same.
 */
#include "filemanager/FileSaver.h"

#include "edit/DataCommands.h"
#include "media/FileConverterCache.h"
#include "media/SoundFileComment.h"
#include "schemas/Profile.h"
#include "support/FileSizeLimit.h"
#include "support/TestDocument.h"

#include <QProcess>
#include <QtTest>

#include <random>

#include <sys/file.h>
#include <sys/stat.h>
#include <sys/xattr.h>
#include <unistd.h>

using FileManagerCommands::DataDeleteCommand;

namespace
{
// A file that cannot be opened gives an empty array, so comparisons with expected bytes fail
// rather than stop the test.
QByteArray readFile(const QString &path)
{
    QFile file(path);
    file.open(QIODevice::ReadOnly);
    return file.readAll();
}

// Only standard output is returned, without its final newline. A program that cannot be started
// gives an empty string, so tests that compare its answer fail where sox or ffmpeg is not
// installed.
QString output(const QString &program, const QStringList &arguments)
{
    QProcess process;
    process.start(program, arguments);
    process.waitForFinished();
    return QString::fromUtf8(process.readAllStandardOutput()).trimmed();
}

TestDeviceOptions stereo()
{
    TestDeviceOptions options;
    options.channelFormat = ChannelFormat::Stereo;
    return options;
}

/// Settings as long as many sliders make them, with everything that an encoding can spoil.
std::string longText()
{
    // The size is counted in bytes, and each number added is the length so far, so no two pieces
    // are alike and a lost or swapped part would show. The full stop at the end keeps the text
    // from ending in a space.
    std::string text = "äöüß ♪ <&\"'> ";
    while (text.size() < 200000)
        text += std::to_string(text.size()) + " ♪ ";
    return text + '.';
}

// Hidden entries count too, because the temporary files of a save begin with a dot and would
// otherwise be overlooked.
int entries(const QString &folder)
{
    return QDir(folder).entryList(QDir::AllEntries | QDir::Hidden | QDir::NoDotAndDotDot).size();
}

/// Owner, group, permissions and attributes.
QString belongings(const QByteArray &path)
{
    struct stat status = {};
    stat(path, &status);
    QString text = QString("%1 %2 %3").arg(status.st_uid).arg(status.st_gid).arg(status.st_mode, 0, 8);
    char names[1000];
    char value[1000];
    // listxattr fills the buffer with names that each end in a zero byte and returns their total
    // length. If it fails it returns -1, end then lies before names, and the loop does not run.
    const char *const end = names + listxattr(path, names, sizeof(names));
    for (const char *name = names; name < end; name += qstrlen(name) + 1) {
        const ssize_t size = getxattr(path, name, value, sizeof(value));
        // Access lists are binary, so values are percent-encoded to keep zero bytes and the like
        // visible in a text that can be compared.
        text += QString(" %1=%2").arg(name, QString::fromLatin1(QByteArray(value, int(size)).toPercentEncoding()));
    }
    return text;
}

/// A user who cancels when all sound is written.
struct LastMomentListener : TestListener {
    // Says yes only at exactly 100 percent, which tests the moment between the last sound and the
    // completion of the file.
    bool isCancelled() override { return percent == 100; }
};
} // namespace

// Qt Test runs the private slots as tests. One whose name ends in _data is run before its namesake
// and supplies the rows that QFETCH reads by column name. Every test builds its own documents, so
// none depends on what another has left.
class FileSaverTest : public QObject
{
    Q_OBJECT

private slots:
    void otherProgramsReadTheFile_data()
    {
        QTest::addColumn<QString>("suffix");
        QTest::addColumn<int>("bitDepth");
        QTest::newRow("wav 16 bit") << "wav" << int(BitDepth::Int16);
        // The upper-case suffix checks that the format is chosen without regard to case.
        QTest::newRow("wav 24 bit") << "WAV" << int(BitDepth::Int24);
        QTest::newRow("wav float") << "wav" << int(BitDepth::Float32);
        QTest::newRow("flac") << "flac" << int(BitDepth::Int16);
        QTest::newRow("flac 24 bit") << "flac" << int(BitDepth::Int24);
        QTest::newRow("ogg") << "ogg" << int(BitDepth::Int16);
        QTest::newRow("mp3") << "mp3" << int(BitDepth::Int24);
    }
    /// Length, rate and channels as sox and ffprobe see them, and the settings as this program reads them again.
    void otherProgramsReadTheFile()
    {
        QFETCH(QString, suffix);
        QFETCH(int, bitDepth);
        constexpr int kFrames = 100001;
        TestDeviceOptions options = stereo();
        options.bitDepth = bitDepth;
        options.sampleRate = 48000;
        TestDocument document(options);
        const std::vector<short> samples = testSamples(2 * kFrames);
        std::vector<float> floats(samples.begin(), samples.end());
        for (std::size_t i = 0; i < floats.size(); ++i) {
            // Formats with more bits must keep them.
            floats[i] = floats[i] / 32768 + (bitDepth == BitDepth::Int16 ? 0.0f : float(i % 200) / 8388608);
        }
        QVERIFY(document.files.openRecordingFile());
        // The second argument counts bytes: two channels of 2-byte shorts make 4 per frame, two
        // channels of 4-byte floats make 8.
        QVERIFY(bitDepth == BitDepth::Int16 ? document.files.writeRecordedFrames(samples.data(), 4 * kFrames)
                                            : document.files.writeRecordedFrames(floats.data(), 8 * kFrames));

        TestSettings settings(longText());
        Profile profile;
        profile.registerPart(settings);
        const QString path = document.path("saved." + suffix);
        QVERIFY(document.files.saveFile(path, nullptr, &profile));

        QCOMPARE(output("soxi", {"-r", path}), "48000");
        QCOMPARE(output("soxi", {"-c", path}), "2");
        const double seconds = double(kFrames) / 48000;
        // 100001 frames at 48000 per second last about 2.083 seconds. The tolerance of 0.05 leaves
        // room for the padding that lossy encoders add.
        QVERIFY(std::abs(output("soxi", {"-D", path}).toDouble() - seconds) < 0.05);
        const QStringList probed = output("ffprobe", {"-v", "error", "-of", "csv=p=0", "-show_entries",
                                                      "stream=sample_rate,channels,duration", path})
                                       .split(',');
        QCOMPARE(probed.mid(0, 2), QStringList({"48000", "2"}));
        QVERIFY2(std::abs(probed.value(2).toDouble() - seconds) < 0.05, qPrintable(probed.value(2)));

        TestDocument reopened;
        FileConverterCache cache(nullptr, reopened.path("Cache.xml"));
        cache.setCacheFolder(reopened.folder.path());
        TestSettings read;
        Profile readProfile;
        readProfile.registerPart(read);
        QVERIFY(reopened.files.openFile(path, true, &cache, nullptr, &readProfile));
        QVERIFY(read.text == settings.text);
        // Lossy formats return neither the same samples nor necessarily the same number of frames,
        // so only the settings are compared for them.
        if (suffix == "mp3" || suffix == "ogg")
            return;
        QCOMPARE(reopened.files.getNumFrames(), kFrames);
        QVERIFY(reopened.samples() == floats);
    }

    void savesAnUneditedFileInPlace()
    {
        TestDocument document;
        QVERIFY(document.record(testSamples(50000)));
        const QString path = document.path("a.wav");
        QVERIFY(document.files.saveFile(path));
        // A chunk that no library knows.
        QFile file(path);
        QVERIFY(file.open(QIODevice::ReadWrite));
        const QByteArray before = file.readAll();
        // readAll has left the position at the end, so the chunk is appended: a name of four
        // bytes, the length 4 in little-endian order and four bytes of content.
        file.write(QByteArray("Xyz1\x04\0\0\0data", 12));
        file.seek(4);
        // The size field of a RIFF file leaves out the first 8 bytes. With the 12 new ones the
        // file has before.size() + 12 bytes, so the field must hold before.size() + 4.
        const quint32 size = quint32(before.size() + 4);
        file.write(reinterpret_cast<const char *>(&size), 4);
        file.close();

        TestDocument reopened;
        QVERIFY(reopened.files.openFile(path, true, nullptr, nullptr, nullptr));
        TestSettings settings("text");
        Profile profile;
        profile.registerPart(settings);
        TestListener listener(0);
        QVERIFY(reopened.files.saveFile({}, &listener, &profile));
        // No progress report means that no sound was copied. The foreign chunk and the 100000
        // bytes of sound behind the 44-byte header, 50000 samples of 2 bytes, must therefore still
        // be there.
        QCOMPARE(listener.reports, 0);
        QVERIFY(readFile(path).contains("Xyz1"));
        QVERIFY(readFile(path).mid(44, 100000) == before.mid(44, 100000));
        QVERIFY(SoundFileComment::read(path).contains("text=\"text\""));
    }

    /// Undo and redo give the same sound after saving, also when the file was saved onto itself and elsewhere.
    void keepsTheHistory()
    {
        TestDocument document;
        QVERIFY(document.record(testSamples(300000)));
        const QString path = document.path("a.wav");
        QVERIFY(document.files.saveFile(path));
        QVERIFY(document.files.openFile(path, true, nullptr, nullptr, nullptr));
        BlockListModel &blocks = *document.files.getBlockList();
        std::vector<std::vector<float>> states{document.samples()};
        // The ranges refer to the sound as it is after the earlier cuts: 300000 frames become
        // 299000, then 249000, so the last range is the very end of the document.
        for (const FrameRange &range : {FrameRange(0, 1000), FrameRange(100000, 150000), FrameRange(248000, 249000)}) {
            document.history.execute(std::make_unique<DataDeleteCommand>(blocks, range));
            states.push_back(document.samples());
            // After the first cut the document is saved onto a.wav. After the second, when there
            // are three states, it goes to b.wav, which becomes the document's file and also
            // receives the third save.
            QVERIFY(document.files.saveFile(states.size() == 3 ? document.path("b.wav") : QString()));
            QVERIFY(document.samples() == states.back());
        }
        // The index is lowered before the body runs, so with four states it takes the values 2, 1
        // and 0, one for each undo.
        for (std::size_t i = states.size() - 1; i-- > 0;) {
            document.history.undo();
            QVERIFY(document.samples() == states[i]);
        }
        QVERIFY(document.files.saveFile({}));
        for (std::size_t i = 1; i < states.size(); ++i) {
            document.history.redo();
            QVERIFY(document.samples() == states[i]);
        }
        TestDocument saved;
        QVERIFY(saved.files.openFile(document.files.getFilePath(), true, nullptr, nullptr, nullptr));
        // The last save, made after all undos, put the first state into b.wav. The file a.wav was
        // last written after the first cut and must still hold that state.
        QVERIFY(saved.samples() == states.front());
        QVERIFY(saved.files.openFile(path, true, nullptr, nullptr, nullptr));
        QVERIFY(saved.samples() == states[1]);
    }

    /// A file that is taken for unchanged must have the document's sound, whatever undo, redo and new takes did to it.
    void savesWhatTheDocumentHolds()
    {
        // The messages of a failed save or comparison contain the seed, the round and the step.
        // Setting TEST_SEED to that number repeats the same sequence.
        const char *const given = std::getenv("TEST_SEED");
        const unsigned seed = given ? unsigned(std::atoi(given)) : std::random_device()();
        std::mt19937 random(seed);
        const auto choose = [&](int count) { return int(random() % unsigned(count)); };
        for (int round = 0; round < 6; ++round) {
            TestDocument document;
            // A limit of 1 to 6 commands makes the history drop old ones during the 40 steps, so
            // sound that no command needs any more occurs as well.
            document.history.limit = 1 + choose(6);
            QVERIFY(document.record(testSamples(30000, random())));
            BlockListModel &blocks = *document.files.getBlockList();
            FileConverterCache cache(nullptr, document.path("Cache.xml"));
            cache.setCacheFolder(document.folder.path());
            for (int step = 0; step < 40; ++step) {
                const int frames = document.files.getNumFrames();
                const int action = choose(10);
                // Of ten actions, 0 to 2 delete, 3 records, 4 and 5 undo, 6 redoes and 7 to 9
                // save. With 100 frames or fewer a deletion is not possible, and 0 to 2 fall
                // through to undo.
                if (action < 3 && frames > 100) {
                    const int start = choose(frames - 50);
                    // Half of the cuts are short, 1 to 50 frames, the others reach up to the last
                    // frame but one. With 101 frames the start is at most 50 and the end at most
                    // 100, so a cut never empties the document.
                    const int length = choose(2) ? choose(50) + 1 : choose(frames - start - 1) + 1;
                    document.history.execute(
                        std::make_unique<DataDeleteCommand>(blocks, FrameRange(start, start + length)));
                } else if (action == 3) {
                    // The new take lies where the old one did.
                    if (frames > 10000 && choose(2)) {
                        document.history.execute(
                            std::make_unique<DataDeleteCommand>(blocks, FrameRange(frames - 10000, frames)));
                        document.history.clear();
                    }
                    // Recording does not pass through history.execute, so commands waiting for
                    // redo are dropped here; they were made for the sound before the new take.
                    document.history.dropRedoCommands();
                    QVERIFY(document.record(testSamples(10000, random())));
                } else if (action < 6) {
                    document.history.undo();
                } else if (action == 6) {
                    document.history.redo();
                } else if (document.files.getNumFrames() > 0) {
                    const QString path = document.path(choose(2) ? "a.flac" : "a.wav");
                    // Taken before saving, because saving may change where the document reads its
                    // sound from. Both the document and the file must match this copy afterwards.
                    const std::vector<float> samples = document.samples();
                    const QByteArray place = QString("TEST_SEED=%1 %2/%3").arg(seed).arg(round).arg(step).toUtf8();
                    QVERIFY2(document.files.saveFile(path), place);
                    QVERIFY2(document.samples() == samples, place);
                    TestDocument saved;
                    QVERIFY2(saved.files.openFile(path, true, &cache, nullptr, nullptr), place);
                    QVERIFY2(saved.samples() == samples, place);
                    // Now and then the document goes on with the file just written, so that later
                    // steps also start from opened and converted files.
                    if (choose(8) == 0)
                        QVERIFY(document.files.openFile(path, true, &cache, nullptr, nullptr));
                }
            }
        }
    }

    void failuresChangeNothing_data()
    {
        QTest::addColumn<QString>("suffix");
        for (const char *suffix : {"wav", "flac", "ogg", "mp3"})
            QTest::newRow(suffix) << suffix;
    }
    /// Cancel at any moment, a full disk at any size: document and file are as they were, and no other file is left.
    void failuresChangeNothing()
    {
        QFETCH(QString, suffix);
        TestDocument document(stereo());
        QVERIFY(document.record(testSamples(400000)));
        const QString folder = document.path("target");
        QDir().mkdir(folder);
        const QString wav = folder + "/first.wav";
        const QString path = suffix == "wav" ? wav : folder + "/old." + suffix;
        // The WAV file is saved for every suffix, so that for the others the document moves from
        // one file to another and the folder holds two. The last save decides which file the empty
        // path means below.
        QVERIFY(document.files.saveFile(wav));
        QVERIFY(document.files.saveFile(path));
        const int files = entries(folder);
        const QByteArray before = readFile(path);
        document.history.execute(
            std::make_unique<DataDeleteCommand>(*document.files.getBlockList(), FrameRange(5, 99)));
        const std::vector<float> samples = document.samples();
        TestSettings settings(std::string(50000, 'x'));
        Profile profile;
        profile.registerPart(settings);

        // Compares everything a failed save could have changed: the bytes of the file, the sound,
        // the number of entries including hidden ones, and the path of the document.
        const auto isUntouched = [&] {
            return readFile(path) == before && document.samples() == samples && entries(folder) == files &&
                   document.files.getFilePath() == path;
        };
        int cancelled = 0;
        for (;; ++cancelled) {
            // Each round gives the listener a higher number, so that the cancel comes at a later
            // moment. At least two rounds must end in a cancelled save.
            TestListener user(cancelled);
            if (document.files.saveFile({}, &user, &profile))
                break;
            QVERIFY(isUntouched());
            if (cancelled == 3)
                break;
        }
        QVERIFY(cancelled > 1);
        LastMomentListener user;
        QVERIFY(!document.files.saveFile({}, &user, &profile));
        QVERIFY(isUntouched());
        for (const int percent : {0, 10, 50, 95, 99}) {
            // The limit is a share of the old file's size and ends with the loop body. Only 94 of
            // 200000 frames were cut and 50000 characters of settings were added, so even 99
            // percent must be too little.
            const FileSizeLimit limit(rlim_t(before.size()) * rlim_t(percent) / 100);
            QVERIFY(!document.files.saveFile({}, nullptr, &profile));
            QVERIFY2(isUntouched(), qPrintable(QString::number(percent)));
            QVERIFY2(document.files.getSaveError().contains(qt_error_string(EFBIG)),
                     qPrintable(document.files.getSaveError()));
        }
        QVERIFY(document.files.saveFile({}, nullptr, &profile));
        const QByteArray saved = readFile(path);
        QVERIFY(saved != before);
        // The same when only the settings change.
        settings.text.append(50000, 'y');
        // The settings have grown by 50000 characters. Without room the first added byte fails,
        // while 20000 bytes let a part be written, and the file must return to its old bytes in
        // both cases.
        for (const int room : {0, 20000}) {
            const FileSizeLimit limit(rlim_t(saved.size() + room));
            QVERIFY(!document.files.saveFile({}, nullptr, &profile));
            QVERIFY(readFile(path) == saved);
            QCOMPARE(entries(folder), files);
            QVERIFY2(document.files.getSaveError().contains(qt_error_string(EFBIG)),
                     qPrintable(document.files.getSaveError()));
        }
        document.history.undo();
        // The single cut is undone after all the failed and successful saves: 400000 samples in
        // two channels are 200000 frames.
        QCOMPARE(document.files.getNumFrames(), 200000);
    }

    void savesWithoutRoomForUndoData_data()
    {
        QTest::addColumn<QString>("target");
        QTest::newRow("onto itself") << "a.wav";
        QTest::newRow("elsewhere") << "b.wav";
    }
    /// A full folder for temporary files keeps nobody from saving, and costs no undo.
    void savesWithoutRoomForUndoData()
    {
        QFETCH(QString, target);
        TestDocument document;
        QVERIFY(document.record(testSamples(300000)));
        QVERIFY(document.files.saveFile(document.path("a.wav")));
        const std::vector<float> before = document.samples();
        // Cuts 249000 of 300000 frames. At 2 bytes each, 498000 bytes are deleted and 102000
        // remain, so a limit of 200000 lets the new file through but not a copy of the deleted
        // sound.
        document.history.execute(
            std::make_unique<DataDeleteCommand>(*document.files.getBlockList(), FrameRange(1000, 250000)));
        const std::vector<float> after = document.samples();
        {
            // What was deleted is larger than what is saved.
            const FileSizeLimit fullDisk(200000);
            QVERIFY2(document.files.saveFile(document.path(target)), qPrintable(document.files.getSaveError()));
        }
        QVERIFY(document.samples() == after);
        TestDocument saved;
        QVERIFY(saved.files.openFile(document.path(target), true, nullptr, nullptr, nullptr));
        QVERIFY(saved.samples() == after);
        document.history.undo();
        QVERIFY(document.samples() == before);
        // This save writes all 600000 bytes of sound, which is why the limit above ends with its
        // own block.
        QVERIFY(document.files.saveFile({}));
        document.history.redo();
        QVERIFY(document.samples() == after);
        document.history.undo();
        QVERIFY(document.samples() == before);
    }

    /// The sound of a disk that is gone must not be saved as silence.
    void refusesSoundThatCannotBeRead()
    {
        TestDocument document;
        QVERIFY(document.record(testSamples(100000)));
        const QString path = document.path("a.wav");
        QVERIFY(document.files.saveFile(path));
        // The saved file has about 200000 bytes, and the document now reads from it. Cutting it in
        // half makes the later frames unreadable while the earlier ones still work.
        QVERIFY(QFile::resize(path, 100000));
        for (const char *name : {"b.wav", "b.flac", "b.mp3"}) {
            QVERIFY(!document.files.saveFile(document.path(name)));
            QVERIFY(!QFile::exists(document.path(name)));
            QCOMPARE(document.files.getSaveError(), QString("Not all of the document's sound can be read."));
        }
    }

    /// Many programs write into the old file: what was shown here is gone then, and theirs must stay whole.
    void sparesSoundOfOtherPrograms()
    {
        TestDocument document;
        const QString path = document.path("a.wav");
        QVERIFY(document.record(testSamples(100000)));
        QVERIFY(document.files.saveFile(path));
        QVERIFY(document.files.openFile(path, true, nullptr, nullptr, nullptr));
        TestDocument other;
        // The foreign sound is longer than the document's, so every read would still succeed.
        // Unlike with a shortened file, only noticing the change itself can prevent a mix of both.
        QVERIFY(other.record(testSamples(150000, 2)));
        QVERIFY(other.files.saveFile(other.path("b.wav")));
        const QByteArray bytes = readFile(other.path("b.wav"));
        QFile file(path);
        // WriteOnly empties the existing file and writes into it instead of replacing it, so even
        // a handle opened earlier sees the new bytes.
        QVERIFY(file.open(QIODevice::WriteOnly) && file.write(bytes) == bytes.size());
        file.close();
        for (const QString &target : {path, document.path("c.flac")}) {
            QVERIFY(!document.files.saveFile(target));
            QVERIFY(document.files.getSaveError().contains("Another program"));
        }
        QCOMPARE(readFile(path), bytes);
    }

    /// Success without a file would mislead.
    void saysThatThereIsNoSound()
    {
        TestDocument document;
        QVERIFY(!document.files.saveFile(document.path("new.wav")));
        QCOMPARE(document.files.getSaveError(), QString("There is no sound to save."));
        QVERIFY(document.record({1, 2, 3}));
        document.history.execute(std::make_unique<DataDeleteCommand>(*document.files.getBlockList(), FrameRange(0, 3)));
        QVERIFY(!document.files.saveFile(document.path("emptied.flac")));
        QCOMPARE(document.files.getSaveError(), QString("There is no sound to save."));
        // A document that was emptied by a cut differs from one that never had sound: as WAV it
        // can be saved without frames, as FLAC it is refused.
        QVERIFY(document.files.saveFile(document.path("emptied.wav")));
    }

    void refusesBadTargets_data()
    {
        QTest::addColumn<QString>("name");
        QTest::newRow("unknown suffix") << "a.xyz";
        QTest::newRow("folder that cannot be made") << "file/a.wav";
        QTest::newRow("a folder") << "folder.wav";
    }
    void refusesBadTargets()
    {
        QFETCH(QString, name);
        TestDocument document;
        QVERIFY(document.record({1, 2, 3}));
        QDir(document.folder.path()).mkdir("folder.wav");
        // An ordinary file named "file" stands where the target "file/a.wav" needs a folder. Both
        // obstacles are made before the entries are counted.
        QFile(document.path("file")).open(QIODevice::WriteOnly);
        const int files = entries(document.folder.path());
        QVERIFY(!document.files.saveFile(document.path(name)));
        QVERIFY(!document.files.getSaveError().isEmpty());
        QCOMPARE(entries(document.folder.path()), files);
        QCOMPARE(document.files.getFilePath(), QString());
        QCOMPARE(document.samples().size(), std::size_t(3));
    }

    /// They may be large. Those of programs that still write stay.
    void removesWhatKilledProgramsLeft()
    {
        TestDocument document;
        QVERIFY(document.record({1, 2, 3}));
        const QDateTime old = QDateTime::currentDateTime().addSecs(-3600);
        for (const char *name : {".saving-dead01.wav", ".saving-young1.wav", ".saving-locked.flac", ".saving-me.wav"}) {
            QFile file(document.path(name));
            QVERIFY(file.open(QIODevice::WriteOnly));
            // The file must still be open for its time to be set. All but the young one become an
            // hour old, so that one is spared for its age, the locked one for its lock and
            // ".saving-me.wav" for its name, which has two characters where the others have six.
            QVERIFY(QString(name).contains("young") || file.setFileTime(old, QFileDevice::FileModificationTime));
        }
        QFile writer(document.path(".saving-locked.flac"));
        QVERIFY(writer.open(QIODevice::ReadOnly));
        // A lock by flock belongs to the opened file, not to the process, so it also holds against
        // the saver in this same process. It lasts until writer is closed, so writer must outlive
        // the save.
        QCOMPARE(flock(writer.handle(), LOCK_EX), 0);
        QVERIFY(document.files.saveFile(document.path("a.wav")));
        QCOMPARE(QDir(document.folder.path()).entryList({".saving*"}, QDir::Files | QDir::Hidden, QDir::Name),
                 QStringList({".saving-locked.flac", ".saving-me.wav", ".saving-young1.wav"}));
    }

    /// A copy of a large WAV file would take too long. What is added to it instead is whole at any moment.
    void savesSettingsOfLargeFilesQuickly()
    {
        TestDocument document;
        const QString path = document.path("large.wav");
        QVERIFY(document.record(testSamples(40000000)));
        QVERIFY(document.files.saveFile(path));
        const QByteArray sound = readFile(path).mid(44, 80000000);
        TestSettings settings;
        Profile profile;
        profile.registerPart(settings);
        // The settings grow and then shrink, so a shorter text must also replace a longer one. The
        // quotes in the search make sure that exactly this many characters are found and not a
        // rest of the 30000.
        for (const int length : {100, 30000, 10}) {
            settings.text = std::string(std::size_t(length), 'x');
            TestListener listener;
            QVERIFY(document.files.saveFile({}, &listener, &profile));
            QCOMPARE(listener.reports, 0);
            QVERIFY(document.files.isFileUntouched());
            QVERIFY(SoundFileComment::read(path).contains('"' + QByteArray(length, 'x') + '"'));
        }
        {
            // There is room for 1000 more bytes but the text needs 30000, so adding to the file
            // must fail midway and leave the sound readable.
            const FileSizeLimit fullDisk(rlim_t(QFileInfo(path).size() + 1000));
            settings.text = std::string(30000, 'y');
            QVERIFY(!document.files.saveFile({}, nullptr, &profile));
        }
        // Nobody is asked whether to replace what others have written.
        QVERIFY(document.files.isFileUntouched());
        QVERIFY(readFile(path).mid(44, 80000000) == sound);
        QCOMPARE(output("soxi", {"-s", path}), "40000000");
    }

    /// Links and permissions belong to the user's file, not to its content.
    void keepsLinksAndPermissions()
    {
        TestDocument document;
        QVERIFY(document.record({1, 2, 3}));
        const QString path = document.path("real.wav");
        QVERIFY(document.files.saveFile(path));
        const auto permissions = QFile::ReadOwner | QFile::WriteOwner | QFile::ReadGroup;
        QFile::setPermissions(path, permissions);
        QVERIFY(QFile::link(path, document.path("link.wav")));
        QVERIFY(document.record({4}));
        QVERIFY(document.files.saveFile(document.path("link.wav")));
        QVERIFY(QFileInfo(document.path("link.wav")).isSymLink());
        QCOMPARE(output("soxi", {"-s", path}), "4");
        // The mask drops the flags that QFile reports for the current user, and includes ReadOther
        // so that a right newly given to others would be noticed.
        QCOMPARE(QFile::permissions(path) & (permissions | QFile::ReadOther), permissions);
    }

    /// Tags of file managers, and who else may use the file, in a folder that gives new files an access list.
    void keepsOwnerAndAttributes()
    {
        TestDocument document;
        QVERIFY(document.record({1, 2, 3}));
        const QByteArray shared = document.path("shared.wav").toUtf8();
        const QByteArray plain = document.path("plain.wav").toUtf8();
        for (const QByteArray &path : {shared, plain}) {
            QVERIFY(document.files.saveFile(path));
            // Only the superuser may.
            if (chown(path, 1234, 4321) != 0)
                QCOMPARE(errno, EPERM);
            QCOMPARE(chmod(path, 0664), 0);
        }
        // Owner, user 1234, group, mask, others.
        const QByteArray list = QByteArray::fromHex("02000000 01000600ffffffff 02000600d2040000 04000400ffffffff"
                                                    "10000600ffffffff 20000000ffffffff");
        if (setxattr(shared, "user.xdg.tags", "choir", 5, 0) != 0 ||
            setxattr(shared, "system.posix_acl_access", list, std::size_t(list.size()), 0) != 0 ||
            setxattr(document.path("").toUtf8(), "system.posix_acl_default", list, std::size_t(list.size()), 0) != 0)
            QSKIP("The folder for temporary files knows no attributes.");
        // This file is created in the ordinary way and shows what the folder gives to new files;
        // new.wav must end up with the same.
        QVERIFY(QFile(document.path("other")).open(QIODevice::WriteOnly));

        const QStringList before{belongings(shared), belongings(plain)};
        QVERIFY(before[0].contains("choir") && !before[1].contains("acl"));
        QVERIFY(document.record({4}));
        for (const QByteArray &path : {shared, plain, document.path("new.wav").toUtf8()})
            QVERIFY(document.files.saveFile(path));
        QCOMPARE(QStringList({belongings(shared), belongings(plain)}), before);
        QCOMPARE(belongings(document.path("new.wav").toUtf8()), belongings(document.path("other").toUtf8()));
    }

    /// Lesson after lesson, an edited file would become quieter.
    void keepsTheLevelOfMp3Files()
    {
        TestDocument document;
        const QString path = document.path("a.mp3");
        output("ffmpeg", {"-f", "lavfi", "-i", "sine=d=2", "-b:a", "64k", path});
        FileConverterCache cache(nullptr, document.path("Cache.xml"));
        cache.setCacheFolder(document.folder.path());
        const auto open = [&] {
            if (!document.files.openFile(path, true, &cache, nullptr, nullptr))
                return 0.0f;
            const std::vector<float> samples = document.samples();
            // Looks for the peak in the second half second at 44100 frames per second, away from
            // the start of the file and before the cut at 70000. A file that cannot be opened
            // counts as level 0, which the checks below reject.
            return *std::max_element(samples.begin() + 22050, samples.begin() + 44100);
        };
        const float level = open();
        QVERIFY(level > 0.1f);
        document.history.execute(
            std::make_unique<DataDeleteCommand>(*document.files.getBlockList(), FrameRange(70000, 80000)));
        QVERIFY(document.files.saveFile({}));
        // The file is opened again, so the level comes from the newly encoded MP3 and may differ
        // from the first by less than 1 percent.
        QVERIFY2(std::abs(open() / level - 1) < 0.01f, qPrintable(QString::number(open() / level)));
    }

    /// A file opened through a converted copy is itself written, not the copy.
    void savesOverConvertedMedia()
    {
        TestDocument document;
        QVERIFY(document.record(testSamples(1000)));
        const QString flac = document.path("a.flac");
        QVERIFY(document.files.saveFile(flac));
        const QString path = document.path("a.wav"); // a name that promises too much
        QVERIFY(QFile::rename(flac, path));
        FileConverterCache cache(nullptr, document.path("Cache.xml"));
        cache.setCacheFolder(document.folder.path());
        QVERIFY(document.files.openFile(path, true, &cache, nullptr, nullptr));
        QVERIFY(document.files.saveFile({}));
        // The file was FLAC under a WAV name. Saving follows the name, so its content must now
        // begin as a WAV file does, with all 1000 frames.
        QVERIFY(readFile(path).startsWith("RIFF"));
        QCOMPARE(output("soxi", {"-s", path}), "1000");
    }
};

// Creates an application object without a graphical interface, so the tests also run where there
// is no display.
QTEST_GUILESS_MAIN(FileSaverTest)
#include "FileSaverTest.moc"
