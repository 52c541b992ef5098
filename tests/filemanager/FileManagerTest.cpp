#include "filemanager/FileManager.h"

#include "edit/DataCommands.h"
#include "foundation/Logger.h"
#include "support/FileSizeLimit.h"
#include "support/TestDocument.h"

#include <QProcess>
#include <QtTest>

#include <atomic>
#include <csignal>
#include <cstring>
#include <filesystem>
#include <thread>

/// Recording into a document and reading it back.
class FileManagerTest : public QObject
{
    Q_OBJECT

private slots:
    void recordsChosenChannels_data()
    {
        QTest::addColumn<int>("channelFormat");
        QTest::addColumn<int>("bitDepth");
        QTest::addColumn<QVector<double>>("expected");
        using Values = QVector<double>;
        QTest::newRow("mono") << int(ChannelFormat::Mono) << int(BitDepth::Int16) << Values{0.25, 0.5, -0.25, 0.125};
        QTest::newRow("stereo") << int(ChannelFormat::Stereo) << int(BitDepth::Int16)
                                << Values{0.25, 0.5, -0.25, 0.125};
        QTest::newRow("left") << int(ChannelFormat::StereoLeft) << int(BitDepth::Int16) << Values{0.25, -0.25};
        QTest::newRow("right") << int(ChannelFormat::StereoRight) << int(BitDepth::Float32) << Values{0.5, 0.125};
        QTest::newRow("24 bit") << int(ChannelFormat::Mono) << int(BitDepth::Int24) << Values{0.25, 0.5, -0.25, 0.125};
    }
    void recordsChosenChannels()
    {
        QFETCH(int, channelFormat);
        QFETCH(int, bitDepth);
        QFETCH(QVector<double>, expected);
        TestDeviceOptions options;
        options.channelFormat = channelFormat;
        options.bitDepth = bitDepth;
        TestDocument document(options);
        QVERIFY(document.files.openRecordingFile());
        const short shorts[] = {8192, 16384, -8192, 4096};
        const float floats[] = {0.25f, 0.5f, -0.25f, 0.125f};
        const bool isShort = bitDepth == BitDepth::Int16;
        RecordedFramesReport report;
        QVERIFY(document.files.writeRecordedFrames(isShort ? static_cast<const void *>(shorts) : floats,
                                                   isShort ? sizeof(shorts) : sizeof(floats), &report));
        const std::vector<float> samples = document.samples();
        QVERIFY(std::equal(samples.begin(), samples.end(), expected.begin(), expected.end()));
        QCOMPARE(report.framesWritten, document.files.getNumFrames());
        QCOMPARE(report.writtenRange, FrameRange(0, report.framesWritten));
        int rate = 0;
        int channels = 0;
        int type = -1;
        QVERIFY(document.files.getBitDepthType(rate, channels, type));
        QCOMPARE(type, bitDepth);
        QVERIFY(document.files.hasFormat(44100, channels));
    }

    void readsZerosOutsideTheSound()
    {
        TestDeviceOptions options;
        options.channelFormat = ChannelFormat::Stereo;
        TestDocument document(options);
        QVERIFY(document.record(std::vector<short>(200, 16384)));
        std::vector<float> samples(400, 9.0f);
        document.files.readFrames(samples.data(), -40, 200, false);
        QCOMPARE(std::count(samples.begin(), samples.begin() + 80, 0.0f), 80);
        QCOMPARE(std::count(samples.begin() + 80, samples.begin() + 280, 0.5f), 200);
        QCOMPARE(std::count(samples.begin() + 280, samples.end(), 0.0f), 120);
        document.files.readFrames(samples.data(), 100, 200, false);
        QCOMPARE(std::count(samples.begin(), samples.end(), 0.0f), 400);
    }

    void showsAndPlaysOneChannel()
    {
        TestDeviceOptions options;
        options.channelFormat = ChannelFormat::Stereo;
        TestDocument document(options);
        QVERIFY(document.record({8192, 16384}));
        document.files.adoptFileFormat();
        const auto value = [&](bool otherChannel) {
            float result = 0;
            document.files.readFrames(&result, 0, 1, true, otherChannel);
            return result;
        };
        document.files.setChannelType(ChannelFormat::Stereo);
        QCOMPARE(value(false), 0.375f);
        QVERIFY(document.files.setChannelType(ChannelFormat::StereoLeft));
        QVERIFY(!document.files.setChannelType(ChannelFormat::AudioLeftEggRight));
        QCOMPARE(value(false), 0.25f);
        QCOMPARE(value(true), 0.5f);

        document.files.preparePlayback();
        document.files.syncFiles(true);
        QCOMPARE(int(document.files.getPlaybackFormat()->channels), 1);
        float buffer[3] = {9, 9, 9};
        int position = 0;
        QVERIFY(!document.files.readPlaybackFrames(buffer, 3, position));
        QCOMPARE(position, 1);
        QCOMPARE(buffer[0], 0.25f);
    }

    /// A full disk ends the take, and what was written stays part of the document.
    void reportsShortWrites()
    {
        TestDocument document;
        const std::vector<short> samples = testSamples(50000);
        QVERIFY(document.record(samples));
        {
            const FileSizeLimit limit(150000);
            QVERIFY(!document.record(samples));
            QVERIFY(!document.files.writeSilence(50000));
        }
        const int frames = document.files.getNumFrames();
        QVERIFY2(frames > 70000 && frames < 75000, qPrintable(QString::number(frames)));
        const std::vector<float> written = document.samples();
        for (std::size_t i = 0; i < written.size(); ++i)
            QCOMPARE(written[i], float(samples[i % 50000]) / 32768);
    }

    void keepsRecordingsOfAKilledProgram()
    {
        QTemporaryDir folder;
        QProcess program;
        program.start(QCoreApplication::applicationFilePath(), {"--record-until-killed", folder.path()});
        QVERIFY(program.waitForReadyRead());
        const int recorded = program.readLine().trimmed().toInt();
        ::kill(pid_t(program.processId()), SIGKILL);
        QVERIFY(program.waitForFinished());
        const QStringList files = QDir(folder.path()).entryList(QDir::Dirs | QDir::NoDotAndDotDot);
        QCOMPARE(files.size(), 1);
        const QDir temp(folder.filePath(files.first()));
        const QString path = temp.filePath(temp.entryList({"recording*"}).value(0));
        for (const QStringList &command :
             {QStringList{"soxi", "-s", path},
              QStringList{"ffprobe", "-v", "error", "-of", "csv=p=0", "-show_entries", "stream=duration_ts", path}}) {
            QProcess reader;
            reader.start(command.first(), command.mid(1));
            QVERIFY(reader.waitForFinished());
            const int frames = reader.readAllStandardOutput().trimmed().toInt();
            QVERIFY2(frames >= recorded && frames < recorded + 44100, qPrintable(QString::number(frames)));
        }
    }

    void numbersTemporaryFiles()
    {
        TestDocument document;
        QCOMPARE(document.files.createTempFile(), -1);
        QVERIFY(document.record({1, 2, 3}));
        QCOMPARE(document.files.createTempFile(), 2);
        document.files.discardFile(2);
        QCOMPARE(document.files.createTempFile(), 3);
        const QString temp = document.files.getTempFolder();
        QCOMPARE(QDir(temp).entryList(QDir::Files).size(), 2);
        document.files.reset();
        QCOMPARE(QDir(temp).entryList(QDir::Files).size(), 0);
        QCOMPARE(document.files.getNumFrames(), 0);
        QVERIFY(!document.files.hasRecordingFile());
    }

    void copiesFromAnotherDocument()
    {
        TestDocument source;
        const std::vector<short> samples = testSamples(200000);
        QVERIFY(source.record(samples));
        BlockList copied;
        source.files.getBlockList()->mainList.extractRange({10, 199990}, copied);
        TestDocument target;
        QVERIFY(target.record({1}));
        const int file = target.files.copyFramesFrom(source.files, copied);
        QCOMPARE(target.files.getFileFrames(file), 199980);
        const std::vector<float> frames = target.samplesOf(file);
        for (std::size_t i = 0; i < frames.size(); ++i)
            QCOMPARE(frames[i], float(samples[i + 10]) / 32768);
        TestListener cancel(1);
        QCOMPARE(target.files.copyFramesFrom(source.files, copied, &cancel), -1);

        // What the user hears of depends on whose disk fails.
        const QString path = source.path("a.wav");
        QVERIFY(source.files.saveFile(path));
        const BlockList &all = source.files.getBlockList()->mainList;
        {
            const FileSizeLimit limit(100000);
            QCOMPARE(target.files.copyFramesFrom(source.files, all), -1);
        }
        const std::string elsewhere = source.path("elsewhere.wav").toStdString();
        std::filesystem::copy_file(path.toStdString(), elsewhere);
        std::filesystem::last_write_time(elsewhere, std::filesystem::last_write_time(path.toStdString()));
        QVERIFY(QFile::resize(path, 100000));
        QCOMPARE(target.files.copyFramesFrom(source.files, all), RecordingDestination::kUnreadable);
        QCOMPARE(QDir(target.files.getTempFolder()).entryList(QDir::Files).size(), 2);
        // The disk is back.
        std::filesystem::rename(elsewhere, path.toStdString());
        QCOMPARE(target.files.getFileFrames(target.files.copyFramesFrom(source.files, all)), 200000);
    }

    /// Once the first cuts of a long take can't be undone any more, each further edit would write the take anew.
    void smallCutsMoveNoLongTake()
    {
        using namespace FileManagerCommands;
        constexpr int kLength = 1000000;
        TestDocument document;
        QVERIFY(document.record(testSamples(kLength)));
        const int file = document.files.getRecordingFileNumber();
        const auto lengthAfterCut = [&](const FrameRange &range) {
            document.history.execute(std::make_unique<DataDeleteCommand>(*document.files.getBlockList(), range));
            document.history.clear();
            return document.files.getFileFrames(file);
        };
        QCOMPARE(lengthAfterCut({20000, 40000}), kLength);
        QCOMPARE(lengthAfterCut({100000, 400000}), kLength - 300000);
    }

    /// The user copies something else during playback: what only the old copy needed leaves the file that plays.
    void playsOnWhileFilesShrink()
    {
        using namespace FileManagerCommands;
        constexpr int kFrame = 1500000;
        for (int round = 0; round < 8; ++round) {
            TestDocument document;
            QVERIFY(document.record(testSamples(2 * kFrame)));
            BlockListModel &blocks = *document.files.getBlockList();
            auto copy = std::make_unique<DataCopyCommand>(blocks, FrameRange(0, 1000000));
            copy->redo();
            document.history.execute(std::make_unique<DataDeleteCommand>(blocks, copy->range()));
            document.history.clear();
            document.files.adoptFileFormat();
            document.files.syncFiles(true);
            document.files.preparePlayback();
            const auto read = [&document] {
                std::vector<float> samples(4096);
                int position = kFrame;
                document.files.readPlaybackFrames(samples.data(), int(samples.size()), position);
                return samples;
            };
            const std::vector<float> expected = read();
            std::atomic<bool> stop{false};
            std::atomic<int> wrong{0};
            std::thread player([&] {
                while (!stop)
                    wrong += read() != expected;
            });
            copy.reset();
            stop = true;
            player.join();
            QCOMPARE(wrong.load(), 0);
        }
    }

    void filterNamesSoundsOnly()
    {
        std::set<QString> extensions;
        FileManager::getSupportedFileFilter(&extensions);
        for (const char *name : {"wav", "mp3", "flac", "vis", "qnpr", "mp4", "aiff"})
            QVERIFY2(extensions.count(name), name);
        for (const char *name : {"png", "txt", "xml", "jpg"})
            QVERIFY2(!extensions.count(name), name);
        QVERIFY(FileManager::getSupportedFileFilter().contains(" *.wav "));
    }
};

/// The program that is killed: records for ever, as fast as it can.
static int recordUntilKilled(const char *folder)
{
    TestDeviceOptions options;
    FileManager files(&options, nullptr);
    files.setTempFolder(folder);
    files.openRecordingFile();
    const std::vector<short> samples = testSamples(1000);
    for (int frames = 0;; frames += 1000) {
        if (frames == 441000) {
            std::printf("%i\n", frames);
            std::fflush(stdout);
            ::pause();
        }
        files.writeRecordedFrames(samples.data(), 2000);
    }
}

int main(int argc, char **argv)
{
    if (argc == 3 && std::strcmp(argv[1], "--record-until-killed") == 0)
        return recordUntilKilled(argv[2]);
    QCoreApplication app(argc, argv);
    FileManagerTest test;
    return QTest::qExec(&test, argc, argv);
}
#include "FileManagerTest.moc"
