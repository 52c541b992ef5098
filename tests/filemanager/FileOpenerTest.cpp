/*
 * Tests how a document opens sound and video files, from formats libsndfile can read to films,
 * damaged headers, joined parts and files that must be refused. A typical test writes a file with
 * `writeSound`, `writeFile` or the `ffmpeg` command, opens it through `Opener`, and compares
 * frames, format or messages with what went in. `Opener` ties a document to a converter cache in
 * its own folder, so the number of cached copies tells whether a file was converted. The global
 * options and the current folder are shared by the whole process, so tests that change them put
 * them back. One test starts a copy of this program as a child, which `main` sends to
 * `expectFailure` instead of the tests.
 */
#include "filemanager/FileOpener.h"

#include "core/TestEngine.h"
#include "foundation/Files.h"
#include "media/FileConverterCache.h"
#include "media/SoundFileComment.h"
#include "options/SorvaneGraphOptions.h"
#include "schemas/Profile.h"
#include "support/FileSizeLimit.h"
#include "support/TestDocument.h"

#include <QProcess>
#include <QtTest>

#include <algorithm>
#include <cstring>
#include <ctime>
#include <utility>

#include <sys/resource.h>
#include <sys/stat.h>

namespace
{
/// One second of sound.
constexpr int kFrames = 44100;

// Replaces what the file held. A failed `QVERIFY` marks the running test as failed but returns
// from this helper only, so the caller goes on.
void writeFile(const QString &path, const QByteArray &bytes)
{
    QFile file(path);
    QVERIFY(file.open(QIODevice::WriteOnly));
    file.write(bytes);
}

// A file that can't be opened gives an empty array, which shows up only in the caller's
// comparison.
QByteArray readFile(const QString &path)
{
    QFile file(path);
    file.open(QIODevice::ReadOnly);
    return file.readAll();
}

// Writes interleaved test samples. `frames` counts a sample for each channel as one: two channels
// and 44100 frames need 88200 values.
void writeSound(const QString &path, int format, int channels = 1, int frames = kFrames)
{
    SoundFile file;
    file.info.samplerate = 44100;
    file.info.channels = channels;
    file.info.format = format;
    // The info must be filled in before opening, as libsndfile takes rate, channels and format for
    // a new file from there.
    QVERIFY2(file.open(path, SoundFile::Mode::Write), file.errorText());
    const std::vector<short> samples = testSamples(frames * channels);
    QCOMPARE(file.writef_short(samples.data(), frames), frames);
}

/// A document with a converter cache of its own.
struct Opener : TestDocument {
    // The base is constructed first, so its folder exists by the time `path` is used for the
    // cache's index.
    Opener()
        : cache(nullptr, path("Cache.xml"))
    {
        cache.setCacheFolder(folder.path());
    }
    // Opens without a profile; a test that needs one calls `files.openFile` itself. A null
    // listener means that nobody follows the progress or cancels.
    bool open(const QString &filePath, TestListener *listener = nullptr)
    {
        return files.openFile(filePath, true, &cache, listener, nullptr);
    }
    // Hidden files count too, so an unfinished copy with a leading dot can't be overlooked. The
    // index, `Cache.xml`, lies beside this folder and isn't counted. A folder that doesn't exist
    // gives 0.
    int cachedFiles() const { return QDir(path("quorvel-tsl-Cache")).entryList(QDir::Files | QDir::Hidden).size(); }

    // As a member of the derived struct it is destroyed before the document's own members.
    FileConverterCache cache;
};
} // namespace

// Qt calls each slot once for every row of the slot with the same name and `_data` at the end, or
// just once if there is none. Documents are made within the tests, so no row sees the files or the
// cache of another.
class FileOpenerTest : public QObject
{
    Q_OBJECT

private slots:
    // Asks the library for its formats instead of listing them, so the rows follow the installed
    // libsndfile. The extension becomes the row's name, and the test makes the file name from it.
    void opensWhatLibsndfileReads_data()
    {
        QTest::addColumn<int>("format");
        int majors = 0;
        // These questions concern the library and not an open file, hence the null handle.
        sf_command(nullptr, SFC_GET_FORMAT_MAJOR_COUNT, &majors, sizeof(majors));
        for (int i = 0; i < majors; ++i) {
            SF_FORMAT_INFO major = {};
            // The field goes in as an index and comes back as the format's constant, so it is set
            // anew in each round.
            major.format = i;
            sf_command(nullptr, SFC_GET_FORMAT_MAJOR, &major, sizeof(major));
            // One subtype of each format, and headers without a format of their own left out.
            for (int subtype : {SF_FORMAT_PCM_16, SF_FORMAT_VORBIS, SF_FORMAT_DPCM_16, SF_FORMAT_MPEG_LAYER_III,
                                SF_FORMAT_ALAW, SF_FORMAT_PCM_S8}) {
                SF_INFO info = {};
                info.samplerate = 44100;
                info.channels = 1;
                info.format = major.format | subtype;
                // The first subtype that fits is taken. For Ogg, 16-bit PCM fails the check,
                // Vorbis passes, and the `break` keeps it at one row.
                if (major.format != SF_FORMAT_RAW && major.format != SF_FORMAT_SD2 && sf_format_check(&info)) {
                    QTest::newRow(major.extension) << info.format;
                    break;
                }
            }
        }
        // The loop gives WAV its first subtype, plain 16-bit PCM, so a compressed WAV needs a row
        // of its own.
        QTest::newRow("wav with ADPCM") << (SF_FORMAT_WAV | SF_FORMAT_IMA_ADPCM);
    }
    void opensWhatLibsndfileReads()
    {
        QFETCH(int, format);
        Opener document;
        // Four characters hold the longest suffix needed: "flac" stays as it is, and "wav with
        // ADPCM" is cut to "wav " and trimmed to "wav".
        const QString path = document.path("sound." + QString(QTest::currentDataTag()).left(4).trimmed());
        writeSound(path, format);
        QVERIFY(document.open(path));
        // Some encoders add a little silence, and some formats know one sample rate only.
        const double seconds = double(document.files.getNumFrames()) / kFrames;
        // Frames are measured against the number written and not against the rate the file names,
        // so a format that forces another rate still gives about 1. Between about 40600 and 47600
        // frames pass.
        QVERIFY2(std::abs(seconds - 1) < 0.08, qPrintable(QString::number(seconds)));
        // A sample well inside the sound, away from silence at either end: the right length alone
        // could also come from an empty result.
        QVERIFY(document.samples()[20000] != 0);
        QCOMPARE(document.files.getFilePath(), path);
    }

    // `copies` is the number of files expected in the cache after opening. RF64 is used in place
    // and leaves 0, the others are converted and leave 1. The last row puts the same CAF data
    // under the suffix "mov".
    void keeps24Bits_data()
    {
        QTest::addColumn<QString>("suffix");
        QTest::addColumn<int>("format");
        QTest::addColumn<int>("copies");
        QTest::newRow("RF64, made for more than 4 GiB") << "wav" << (SF_FORMAT_RF64 | SF_FORMAT_PCM_24) << 0;
        QTest::newRow("AIFF") << "aiff" << (SF_FORMAT_AIFF | SF_FORMAT_PCM_24) << 1;
        QTest::newRow("Apple Lossless") << "caf" << (SF_FORMAT_CAF | SF_FORMAT_ALAC_24) << 1;
        QTest::newRow("Apple Lossless through ffmpeg") << "mov" << (SF_FORMAT_CAF | SF_FORMAT_ALAC_24) << 1;
    }
    void keeps24Bits()
    {
        QFETCH(QString, suffix);
        QFETCH(int, format);
        QFETCH(int, copies);
        Opener document;
        const QString path = document.path("sound." + suffix);
        writeSound(path, format);
        QVERIFY(document.open(path));
        // Tells the two ways of opening apart; the depth alone would be the same for a file read
        // in place and for a good copy.
        QCOMPARE(document.cachedFiles(), copies);
        int rate = 0;
        int channels = 0;
        int bits = 0;
        QVERIFY(document.files.getFormat(rate, channels, &bits));
        QCOMPARE(bits, 24);
    }

    // The suffix is all that ffmpeg gets to choose container and encoder by, so each row tests its
    // default for that suffix.
    void opensWhatFfmpegReads_data()
    {
        QTest::addColumn<QString>("suffix");
        for (const char *suffix : {"m4a", "wma", "mp2", "ac3", "opus", "mka", "mov", "mp4", "avi"})
            QTest::newRow(suffix) << suffix;
    }
    void opensWhatFfmpegReads()
    {
        QFETCH(QString, suffix);
        Opener document;
        writeSound(document.path("source.wav"), SF_FORMAT_WAV | SF_FORMAT_PCM_16, 2);
        const QString path = document.path("media." + suffix);
        QCOMPARE(QProcess::execute("ffmpeg", {"-v", "error", "-i", document.path("source.wav"), path}), 0);
        QVERIFY(document.open(path));
        // Here the opened document's own rate counts, as an encoder may change it. Opus works at
        // 48000 Hz: 48000 frames divided by 44100 would give 1.088 and miss the limit of 0.08.
        const double seconds = double(document.files.getNumFrames()) / document.files.getSampleRate();
        QVERIFY2(std::abs(seconds - 1) < 0.08, qPrintable(QString::number(seconds)));
        QCOMPARE(document.files.getNumChannels(), 2);
        // The second time nothing is converted.
        const int files = document.cachedFiles();
        // The copy must be known to the cache before the second opening, and the number of files
        // must not grow by it. A second conversion under a new name would add one.
        QVERIFY(document.cache.isConverted(path));
        QVERIFY(document.open(path));
        QCOMPARE(document.cachedFiles(), files);
    }

    /// A name is a name: no option, no command, no pattern, no second file.
    void takesNamesAsTheyAre_data()
    {
        // Each name would do harm if it reached a shell, an option parser or a pattern
        // unprotected. Several of them aim at `victim.txt`, which the test puts into the current
        // folder.
        QTest::addColumn<QString>("name");
        QTest::newRow("quotes") << "a\" -y \"victim.txt\" .";
        QTest::newRow("blanks") << "  two  blanks  ";
        QTest::newRow("line break") << "a\nb";
        QTest::newRow("leading dash") << "-y";
        QTest::newRow("command") << "$(touch victim.txt)`touch victim.txt`;touch victim.txt";
        QTest::newRow("pattern") << "%03d*?[a]";
        QTest::newRow("protocol") << "concat:victim.txt|x";
        QTest::newRow("umlauts") << "Übung ♪";
    }
    void takesNamesAsTheyAre()
    {
        QFETCH(QString, name);
        Opener document;
        const QString oldFolder = QDir::currentPath();
        // The current folder becomes the document's, so that relative names work and a command
        // hidden in a name would hit `victim.txt` there.
        QDir::setCurrent(document.folder.path());
        writeFile("victim.txt", "untouched");
        writeSound(document.path("source.wav"), SF_FORMAT_WAV | SF_FORMAT_PCM_16);
        QCOMPARE(QProcess::execute("ffmpeg", {"-v", "error", "-i", "source.wav", "source.m4a"}), 0);
        for (const QString &suffix : QStringList{"wav", "m4a"}) {
            const QString path = document.path(name + '.' + suffix);
            // Renaming moves the source away, which the count of files at the end relies on.
            // ffmpeg made the source under a plain name, so only the program under test has to
            // cope with the odd one.
            QVERIFY(QFile::rename("source." + suffix, path));
            const QByteArray before = readFile(path);
            // Opened by its bare name, with no folder before it, so that "-y.wav" really begins
            // with a dash and "concat:" stands at the start.
            QVERIFY(document.open(QFileInfo(path).fileName()));
            // Not an exact count, because AAC adds some silence to the 44100 frames.
            QVERIFY(document.files.getNumFrames() >= kFrames);
            // Saving has to cope with the odd name as well, once as WAV and once as MP3. In the
            // second round both copies are written again under the same names.
            QVERIFY(document.files.saveFile(document.path(name + "-copy.wav")));
            QVERIFY(document.files.saveFile(document.path(name + "-copy.mp3")));
            // Neither opening the file nor saving copies of it may change the original.
            QVERIFY(readFile(path) == before);
        }
        QCOMPARE(readFile("victim.txt"), QByteArray("untouched"));
        // The six are `victim.txt`, the renamed WAV and M4A, the two copies and `Cache.xml`. One
        // more would be a leftover or a file made by a misread name. The cache's folder is no file
        // and doesn't count.
        QCOMPARE(QDir().entryList(QDir::Files | QDir::Hidden).size(), 6); // with the cache's index
        // The current folder belongs to the process, and this one is deleted together with the
        // document.
        QDir::setCurrent(oldFolder);
    }

    /// Refused quickly, without much memory, and the open document stays.
    void refusesBrokenFiles_data()
    {
        QTest::addColumn<QString>("name");
        QTest::addColumn<QByteArray>("bytes");
        QTest::addColumn<QString>("expectedReason");
        // Ends just before the number of channels, so that rows can add their own fields. The
        // explicit lengths are needed because the data has zero bytes, at which a plain C string
        // would end.
        const QByteArray riff("RIFF\x24\x00\x00\x00WAVEfmt \x10\x00\x00\x00\x01\x00", 22);
        const QByteArray rate("\x44\xac\x00\x00\x88\x58\x01\x00", 8);
        QTest::newRow("empty") << "a.wav" << QByteArray() << "may be damaged";
        QTest::newRow("empty flac") << "a.flac" << QByteArray() << "may be damaged";
        QTest::newRow("text") << "a.mp3" << QByteArray("This is no sound.") << "may be damaged";
        // FFmpeg takes these for short films.
        QTest::newRow("long text") << "a.txt" << QByteArray("Sing it again, please.\n").repeated(50)
                                   << "may be damaged";
        QTest::newRow("photo") << "a.tga" << QByteArray("\0\0\2\0\0\0\0\0\0\0\0\0\1\0\1\0\x18\0rgb", 21)
                               << "may be damaged";
        QTest::newRow("still GIF") << "a.gif"
                                   << QByteArray::fromBase64(
                                          "R0lGODlhAQABAIAAAP///wAAACH5BAAKAAAALAAAAAABAAEAAAICRAEAOw==")
                                   << "may be damaged";
        QTest::newRow("cut header") << "a.wav" << riff << "may be damaged";
        QTest::newRow("65535 channels") << "a.wav"
                                        << riff + "\xff\xff" + rate + QByteArray("\x02\0\x10\0data\4\0\0\0abcd", 16)
                                        << "may be damaged";
        QTest::newRow("no channels") << "a.wav"
                                     << riff + QByteArray(2, '\0') + rate +
                                            QByteArray("\x02\0\x10\0data\4\0\0\0abcd", 16)
                                     << "may be damaged";
        QTest::newRow("noise") << "a.ogg" << QByteArray(100000, 'O') + "OggS"
                               << "may be damaged";
        // The rate is a readable number but an impossible one, so the message is expected to name
        // it instead of speaking of damage.
        QTest::newRow("1 GHz") << "a.wav"
                               << riff + QByteArray("\x01\0\0\xca\x9a\x3b\0\x94\x35\x77", 10) +
                                      QByteArray("\x02\0\x10\0data\4\0\0\0abcd", 16)
                               << "1000000000 Hz";
        QTest::newRow("RF64 without lengths")
            << "a.wav"
            << "RF64" + riff.mid(4) + QByteArray("\x01\0", 2) + rate +
                   QByteArray("\x02\0\x10\0data\xff\xff\xff\xff", 12) + QByteArray(5000, 'a')
            << "may be damaged";
        // The bytes are only a placeholder: the test knows this row by its tag and writes a real
        // sound with three channels.
        QTest::newRow("three channels") << "a.wav" << QByteArray() << "";
    }
    void refusesBrokenFiles()
    {
        QFETCH(QString, name);
        QFETCH(QByteArray, bytes);
        QFETCH(QString, expectedReason);
        Opener document;
        writeSound(document.path("good.wav"), SF_FORMAT_WAV | SF_FORMAT_PCM_16);
        // Opened first, so that the checks after the refusal can tell whether the old document is
        // still whole.
        QVERIFY(document.open(document.path("good.wav")));
        const QString path = document.path(name);
        // Compared as a `QByteArray`, since comparing two `char` pointers would compare addresses.
        if (QTest::currentDataTag() == QByteArray("three channels"))
            writeSound(path, SF_FORMAT_WAV | SF_FORMAT_PCM_16, 3);
        else
            writeFile(path, bytes);
        // Counts the processor time of this process and not the time on the wall, so a busy
        // machine doesn't fail the test. The time of a child process such as ffmpeg isn't in it.
        const std::clock_t start = std::clock();
        QVERIFY(!document.open(path));
        QVERIFY(std::clock() - start < 3 * CLOCKS_PER_SEC);
        const QString reason = document.files.getOpenError();
        QVERIFY2(reason.contains(expectedReason), qPrintable(reason));
        // Frames, path and samples must still be those of `good.wav`. A refusal that came after
        // the document had been emptied would show here.
        QCOMPARE(document.files.getNumFrames(), kFrames);
        QCOMPARE(document.files.getFilePath(), document.path("good.wav"));
        QVERIFY(!document.samples().empty());
        // `good.wav` is read in place, so even one file here would be left from the refused one.
        QCOMPARE(document.cachedFiles(), 0);
        rusage usage = {};
        getrusage(RUSAGE_SELF, &usage);
        // Linux gives the peak in KiB, so the limit is 250 MiB. The peak never falls during a
        // process, so tests that ran earlier count as well.
        QVERIFY2(usage.ru_maxrss < 250 * 1024, "too much memory");
    }

    // Opening a pipe for reading waits for a writer, and there is none here. A program that tried
    // it would hang instead of failing the test.
    void refusesPipes()
    {
        Opener document;
        const QString path = document.path("pipe.wav");
        QCOMPARE(mkfifo(QFile::encodeName(path).constData(), 0600), 0);
        QVERIFY(!document.open(path));
    }

    // The header still promises 44100 frames while only half of the bytes are left. The document
    // must open with what is there.
    void opensTheWholePartOfACutFile()
    {
        Opener document;
        for (const char *name : {"cut.wav", "cut.flac"}) {
            const QString path = document.path(name);
            writeSound(path, (path.endsWith("wav") ? SF_FORMAT_WAV : SF_FORMAT_FLAC) | SF_FORMAT_PCM_16);
            QVERIFY(QFile::resize(path, QFileInfo(path).size() / 2));
            QVERIFY(document.open(path));
            const int frames = document.files.getNumFrames();
            // The WAV keeps about 22050 frames. FLAC packs unevenly, so half of its bytes may hold
            // more or less, hence the wide range from 11026 to 44099.
            QVERIFY2(frames > kFrames / 4 && frames < kFrames, qPrintable(QString::number(frames)));
        }
    }

    /// Saving the document would destroy what follows.
    void readsOnBehindDamage()
    {
        Opener document;
        const QString path = document.path("damaged.flac");
        constexpr int kLength = 400000;
        writeSound(path, SF_FORMAT_FLAC | SF_FORMAT_PCM_24, 1, kLength);
        QFile file(path);
        // `ReadWrite` keeps the content, whereas `WriteOnly` alone would empty the file. The
        // damage goes a quarter into the file, far behind the header.
        QVERIFY(file.open(QIODevice::ReadWrite) && file.seek(file.size() / 4));
        QCOMPARE(file.write("damage"), 6);
        file.close();
        QVERIFY(document.open(path));
        const int frames = document.files.getNumFrames();
        // A reader that stops at the damage would give about 100000 frames. More than 360000 are
        // required, so only the piece around the damage may be missing.
        QVERIFY2(frames > kLength * 9 / 10, qPrintable(QString::number(frames)));
    }

    /// A recorder that dies names no length or an old one. Saving the document would destroy the rest of the recording.
    void opensAllSoundWhateverLengthIsNamed_data()
    {
        QTest::addColumn<QString>("suffix");
        QTest::addColumn<int>("format");
        QTest::addColumn<QByteArray>("chunk");
        QTest::addColumn<int>("place");
        QTest::addColumn<QByteArray>("length");
        QTest::addColumn<QByteArray>("tail");
        const int wav = SF_FORMAT_WAV | SF_FORMAT_PCM_16;
        const int rf64 = SF_FORMAT_RF64 | SF_FORMAT_PCM_24;
        const QByteArray none(8, '\0');
        // 0x4e20 is 20000, far less than a second of sound takes in these formats. WAV and RF64
        // store the low byte first, AIFF and CAF the high byte, hence the second array. `left(4)`
        // and `right(4)` make 32-bit fields of them without changing the number.
        const QByteArray old("\x20\x4e\0\0\0\0\0\0", 8);
        const QByteArray oldBigEndian("\0\0\0\0\0\0\x4e\x20", 8);
        QTest::newRow("WAV, none") << "wav" << wav << QByteArray("data") << 4 << none.left(4) << QByteArray();
        QTest::newRow("WAV, old") << "wav" << wav << QByteArray("data") << 4 << old.left(4) << QByteArray();
        QTest::newRow("WAV with floats, old")
            << "wav" << (SF_FORMAT_WAV | SF_FORMAT_FLOAT) << QByteArray("data") << 4 << old.left(4) << QByteArray();
        // RF64 keeps two lengths of 8 bytes each in its "ds64" chunk, behind the chunk's name and
        // size. One replacement of 16 bytes from place 8 covers both.
        QTest::newRow("RF64, none") << "wav" << rf64 << QByteArray("ds64") << 8 << none + none << QByteArray();
        QTest::newRow("RF64, old") << "wav" << rf64 << QByteArray("ds64") << 8 << old + old << QByteArray();
        // W64 names its chunks with 16 bytes that begin with the familiar four letters, so the
        // length comes 16 bytes after the match.
        QTest::newRow("W64, none") << "w64" << (SF_FORMAT_W64 | SF_FORMAT_PCM_16) << QByteArray("data") << 16 << none
                                   << QByteArray();
        QTest::newRow("AU, none") << "au" << (SF_FORMAT_AU | SF_FORMAT_PCM_16) << QByteArray(".snd") << 8
                                  << none.left(4) << QByteArray();
        QTest::newRow("AIFF, old") << "aiff" << (SF_FORMAT_AIFF | SF_FORMAT_PCM_16) << QByteArray("SSND") << 4
                                   << oldBigEndian.right(4) << QByteArray();
        QTest::newRow("CAF, old") << "caf" << (SF_FORMAT_CAF | SF_FORMAT_PCM_16) << QByteArray("data") << 4
                                  << oldBigEndian << QByteArray();
        // None of this is sound.
        const QByteArray text(2000, 'x');
        // The "chunk" row names its true length, 0x07d0 or 2000, as long as `text`. The cut one
        // names 65536 with only 2000 bytes behind it, and its name comes after two zero bytes.
        const std::pair<const char *, QByteArray> tails[] = {
            {"padding", QByteArray(5000, '\0')},
            {"stray bytes", "stray bytes"},
            {"chunk", QByteArray("iXML\xd0\x07\0\0", 8) + text},
            {"cut chunk after padding", QByteArray("\0\0LIST\0\0\1\0", 10) + text},
            {"tags", QByteArray("ID3\3\0\0\0\0", 8) + text}};
        // Replacing "RIFF" by "RIFF" changes nothing, so in these rows the tail is the only thing
        // wrong.
        for (const auto &[name, tail] : tails)
            QTest::newRow(name) << "wav" << wav << QByteArray("RIFF") << 0 << QByteArray("RIFF") << tail;
    }
    void opensAllSoundWhateverLengthIsNamed()
    {
        QFETCH(QString, suffix);
        QFETCH(int, format);
        QFETCH(QByteArray, chunk);
        QFETCH(int, place);
        QFETCH(QByteArray, length);
        QFETCH(QByteArray, tail);
        Opener document;
        const QString path = document.path("crashed." + suffix);
        writeSound(path, format);
        QVERIFY(document.open(path));
        // Taken from the intact file, so that the later comparisons need no knowledge of how the
        // format rounds its samples.
        const std::vector<float> samples = document.samples();
        QCOMPARE(samples.size(), std::size_t(kFrames));
        QByteArray bytes = readFile(path);
        // Replaces the file while the document still has it open. `replace` changes `bytes` and
        // returns it, and the tail is added behind.
        writeFile(path, bytes.replace(bytes.indexOf(chunk) + place, length.size(), length) + tail);
        QVERIFY(document.open(path));
        // Equal in length and content: no sound lost to a short length, and nothing of the tail
        // taken for sound.
        QVERIFY(document.samples() == samples);
        // A WAV is saved over itself, the case in which a wrong length would cost the recording.
        // The other formats are saved beside the original.
        const QString saved = suffix == "wav" ? path : document.path("saved.wav");
        QVERIFY(document.files.saveFile(saved));
        QVERIFY(document.samples() == samples);
        // Opened again to test what is on the disk and not only what the document kept in memory.
        QVERIFY(document.open(saved));
        QVERIFY(document.samples() == samples);
    }

    /// "Save" would make something else of a file whose name promises too much.
    void knowsWhatAFileHolds_data()
    {
        QTest::addColumn<QString>("encoding");
        QTest::addColumn<QString>("name");
        QTest::addColumn<QString>("suffix");
        const struct {
            const char *tag, *encoding, *name, *suffix;
        } files[] = {{"WAV in capitals", "-f wav", "a.WAV", "wav"},
                     {"RF64", "-rf64 always", "a.wav", "wav"},
                     {"compressed WAV", "-c:a adpcm_ima_wav", "a.wav", "wav"},
                     {"MP3 within WAV", "-f wav -c:a libmp3lame", "a.wav", "wav"},
                     {"Opus", "-c:a libopus", "a.ogg", "ogg"},
                     {"MP3", "-f mp3", "a.mp3", "mp3"},
                     {"WAV as MP3", "-f wav -c:a pcm_s24le", "a.mp3", "wav"},
                     {"FLAC as Ogg", "-f flac", "a.ogg", "flac"},
                     {"AAC as MP3", "-f adts -c:a aac", "a.mp3", ""},
                     {"AIFF as WAV", "-f aiff", "a.wav", ""},
                     {"film", "-f lavfi -i testsrc=d=1 -c:v libtheora", "a.ogg", ""}};
        for (const auto &file : files)
            QTest::newRow(file.tag) << file.encoding << file.name << file.suffix;
    }
    void knowsWhatAFileHolds()
    {
        QFETCH(QString, encoding);
        QFETCH(QString, name);
        QFETCH(QString, suffix);
        Opener document;
        const QString path = document.path(name);
        // The encoding is split at each blank, so no single argument in the table may contain one.
        // Where it names no container, ffmpeg chooses by the suffix of `path`.
        QCOMPARE(QProcess::execute("ffmpeg", QStringList{"-v", "error", "-f", "lavfi", "-i", "sine=d=1"} +
                                                 encoding.split(' ') + QStringList(path)),
                 0);
        // A misleading name must not keep a file from being opened; only the answer about its
        // content differs.
        QVERIFY(document.open(path));
        QCOMPARE(document.files.getContentSuffix(), suffix);
        // Reading must not pass for a change by others.
        std::vector<float> piece(2048);
        document.files.readFrames(piece.data(), 1000, int(piece.size()), true);
        QVERIFY2(document.files.saveFile(document.path("copy.wav")), qPrintable(document.files.getSaveError()));
    }

    /// Some files of a few frames look like a video to ffmpeg.
    void reopensShortMp3Files()
    {
        Options::SorvaneGraphOptions &options = Options::SorvaneGraphOptions::instance();
        // Sets the preset to 0 and keeps the old value for the end. The options are one object for
        // the whole program.
        const int oldPreset = std::exchange(options.mp3PresetMode, 0);
        // Eleven seeds give eleven different sounds, because only some encoded files are mistaken
        // for a video. Each gets a fresh document.
        for (unsigned seed = 77; seed < 88; ++seed) {
            Opener document;
            // 400 frames at 8000 Hz are a twentieth of a second.
            document.options.sampleRate = 8000;
            QVERIFY(document.record(testSamples(400, seed)));
            const QString path = document.path("short.mp3");
            QVERIFY(document.files.saveFile(path));
            QVERIFY(document.open(path));
            // At least 400 frames, because MP3 encoders add silence.
            QVERIFY(!document.files.isVideo() && document.files.getNumFrames() >= 400);
        }
        options.mp3PresetMode = oldPreset;
    }

    /// A film may also have sound for more loudspeakers than the program knows.
    void choosesSoundForTwoSpeakers()
    {
        // The stream with five channels comes first and has 16 bits, the one with two has 24. So
        // the depth also tells which of them was read, and a mix of five down to two would not
        // pass.
        Opener document;
        writeSound(document.path("five.wav"), SF_FORMAT_WAV | SF_FORMAT_PCM_16, 5);
        writeSound(document.path("two.wav"), SF_FORMAT_WAV | SF_FORMAT_PCM_24, 2);
        const QString path = document.path("film.mkv");
        // Without the two `-map` options ffmpeg would keep only one of the sounds, and without
        // `copy` it would encode them anew and lose their depths.
        QCOMPARE(QProcess::execute("ffmpeg", {"-v", "error", "-i", document.path("five.wav"), "-i",
                                              document.path("two.wav"), "-map", "0", "-map", "1", "-c", "copy", path}),
                 0);
        QVERIFY(document.open(path));
        int rate = 0;
        int channels = 0;
        int bits = 0;
        QVERIFY(document.files.getFormat(rate, channels, &bits));
        QCOMPARE(channels, 2);
        QCOMPARE(bits, 24);
    }

    /// What one hears at a time is what a player shows and plays at that time.
    void keepsTheTimeOfVideos_data()
    {
        QTest::addColumn<QString>("name");
        QTest::addColumn<QString>("codec");
        QTest::newRow("MP4") << "a.mp4"
                             << "alac";
        QTest::newRow("Matroska") << "a.mkv"
                                  << "pcm_s16le";
        QTest::newRow("transport stream, which doesn't begin at 0") << "a.ts"
                                                                    << "mp2";
    }
    void keepsTheTimeOfVideos()
    {
        QFETCH(QString, name);
        QFETCH(QString, codec);
        Opener document;
        const QString path = document.path(name);
        // The sound begins late, and a second of it is missing.
        QCOMPARE(QProcess::execute("ffmpeg", {"-v", "error", "-f", "lavfi", "-i", "testsrc=d=4", "-itsoffset", "0.5",
                                              "-f", "lavfi", "-i", "sine=r=48000:d=3", "-af",
                                              "aselect=not(between(t\\,1\\,2))", "-c:a", codec, path}),
                 0);
        // The gap must be filled with silence: if the pieces were joined, the sound would end at
        // 2.5 s instead of 3.5 s.
        QVERIFY(document.open(path));
        const std::vector<float> samples = document.samples();
        // The threshold passes over faint noise that a lossy codec may put into silence. The start
        // must be within 2 ms, which is 96 frames at 48000 Hz.
        const auto start = std::find_if(samples.begin(), samples.end(), [](float value) { return value > 0.05f; });
        QVERIFY2(std::abs((start - samples.begin()) / 48000.0 - 0.5) < 0.002,
                 qPrintable(QString::number(start - samples.begin())));
        // Searches backwards. `rend() - end` is the number of samples up to and including the last
        // loud one: with index 167999 it gives 168000, or 3.5 s.
        const auto end = std::find_if(samples.rbegin(), samples.rend(), [](float value) { return value > 0.05f; });
        QVERIFY2(std::abs((samples.rend() - end) / 48000.0 - 3.5) < 0.03,
                 qPrintable(QString::number(samples.rend() - end)));
    }

    /// Voice messages put together, recorded radio, podcasts with advertising.
    void opensAllOfJoinedFiles_data()
    {
        QTest::addColumn<QString>("suffix");
        QTest::newRow("Ogg") << "ogg";
        QTest::newRow("MP3") << "mp3";
    }
    // Simply puts the bytes of two complete files behind each other, so a second header appears in
    // the middle of the data.
    void opensAllOfJoinedFiles()
    {
        QFETCH(QString, suffix);
        Opener document;
        QByteArray joined;
        // The rates differ on purpose. Without conversion, 119070 and 129600 frames played at
        // 44100 Hz would last 5.64 s instead of 5.4 s, and reading only the first part would give
        // 2.7 s.
        for (const char *rate : {"44100", "48000"}) {
            const QString part = document.path(rate) + '.' + suffix;
            QCOMPARE(QProcess::execute("ffmpeg", {"-v", "error", "-f", "lavfi", "-i", "sine=d=2.7", "-ar", rate, part}),
                     0);
            joined += readFile(part);
        }
        const QString path = document.path("joined." + suffix);
        writeFile(path, joined);
        QVERIFY(document.open(path));
        const double seconds = document.files.getNumFrames() / double(document.files.getSampleRate());
        QVERIFY2(std::abs(seconds - 5.4) < 0.1, qPrintable(QString::number(seconds)));
    }

    // One file for each way of converting, since each has to stop and clean up by itself.
    void cancelLeavesNothing_data()
    {
        QTest::addColumn<QString>("name");
        QTest::newRow("libsndfile") << "long.flac";
        QTest::newRow("ffmpeg") << "long.m4a";
    }
    void cancelLeavesNothing()
    {
        QFETCH(QString, name);
        Opener document;
        const QString path = document.path(name);
        // Four million frames are about 90 s, enough work to be interrupted in the middle.
        writeSound(document.path("long.flac"), SF_FORMAT_FLAC | SF_FORMAT_PCM_16, 1, 4000000);
        if (name != "long.flac")
            QCOMPARE(QProcess::execute("ffmpeg", {"-v", "error", "-i", document.path("long.flac"), path}), 0);
        // Three frames that must still be there after the opening has been cancelled.
        QVERIFY(document.record({1, 2, 3}));
        TestListener user(0);
        QVERIFY(!document.open(path, &user));
        QCOMPARE(document.files.getNumFrames(), 3);
        // Neither a finished nor a hidden, half-written copy may stay, and the cache must not
        // claim to have one.
        QCOMPARE(document.cachedFiles(), 0);
        QVERIFY(!document.cache.isConverted(path));
    }

    /// A program that is killed while it converts must not leave half a sound for the next start.
    void hidesUnfinishedCopies_data()
    {
        QTest::addColumn<QString>("suffix");
        QTest::newRow("libsndfile") << "flac";
        QTest::newRow("ffmpeg") << "m4a";
    }
    void hidesUnfinishedCopies()
    {
        QFETCH(QString, suffix);
        Opener document;
        const QString path = document.path("long." + suffix);
        QCOMPARE(QProcess::execute("ffmpeg", {"-v", "error", "-f", "lavfi", "-i", "sine=duration=90", path}), 0);
        // A local struct can't use the variables of the function around it, so cache and path are
        // members and must be set before the opening starts.
        struct : TestListener {
            bool reportProgress(int value) override
            {
                // Asks the cache in the middle of the conversion. Once true, `seen` stays true, so
                // a single early sighting is enough to fail.
                seen = seen || cache->isConverted(path);
                return TestListener::reportProgress(value);
            }
            FileConverterCache *cache;
            QString path;
            bool seen = false;
        } listener;
        listener.cache = &document.cache;
        listener.path = path;
        QVERIFY(document.open(path, &listener));
        // Without any report `seen` would be false for lack of a question, so the number of
        // reports is checked too.
        QVERIFY(listener.reports > 0 && !listener.seen);
        QVERIFY(document.cache.isConverted(path));
    }

    // A film without a sound stream opens as silence of the same length: 2 s at 44100 Hz are 88200
    // frames.
    void opensSilentVideos()
    {
        Opener document;
        const QString path = document.path("film.mp4");
        QCOMPARE(QProcess::execute("ffmpeg",
                                   {"-v", "error", "-f", "lavfi", "-i", "color=duration=2:rate=10:size=64x64", path}),
                 0);
        QVERIFY(document.open(path));
        QVERIFY(document.files.isVideo());
        QVERIFY(document.files.isReadOnly());
        QCOMPARE(document.files.getNumFrames(), 88200);
        const std::vector<float> samples = document.samples();
        // Every sample must be exactly 0, so the count equals the number of frames.
        QCOMPARE(std::count(samples.begin(), samples.end(), 0.0f), 88200);
        TestDocument other;
        QVERIFY(other.record({1}));
        // Silence that comes from no sound stream must also survive being copied into another
        // document, at its full length.
        const int copy = other.files.copyFramesFrom(document.files, document.files.getBlockList()->mainList);
        QCOMPARE(other.files.getFileFrames(copy), 88200);
        QVERIFY(document.files.saveFile(document.path("film.wav")));
        QCOMPARE(document.files.getNumFrames(), 88200);
    }

    // If the disk fills up while the film's sound is extracted, the document still opens, but the
    // user has to be told.
    void tellsOfVideosWhoseSoundIsLost()
    {
        Opener document;
        const QString path = document.path("film.mp4");
        QCOMPARE(QProcess::execute("ffmpeg", {"-v", "error", "-f", "lavfi", "-i", "color=duration=9:rate=10:size=64x64",
                                              "-f", "lavfi", "-i", "sine=duration=9", path}),
                 0);
        // Made before the opening, so that it is there when the message comes.
        const TestMessages messages;
        {
            // In force only within this block, so that nothing after it suffers from the limit.
            const FileSizeLimit fullDisk(100000);
            QVERIFY(document.open(path));
        }
        // Waits with the event loop running, as the message may come after `openFile` has
        // returned. Exactly one is expected.
        QTRY_COMPARE(messages.texts, std::vector<std::string>{"Not all of the document's sound can be read."});
    }

    /// Comments of other programs and of newer releases don't keep a sound from being opened.
    void opensFilesWithForeignComments_data()
    {
        QTest::addColumn<QByteArray>("comment");
        QTest::newRow("newer release") << QByteArray("<Quintarion releaseVersion=\"99\"/>");
        QTest::newRow("text") << QByteArray("Recorded <live> & loud");
        QTest::newRow("other XML") << QByteArray("<BWFXML><PROJECT/></BWFXML>");
    }
    void opensFilesWithForeignComments()
    {
        QFETCH(QByteArray, comment);
        Opener document;
        const QString path = document.path("a.wav");
        writeSound(path, SF_FORMAT_WAV | SF_FORMAT_PCM_16);
        QVERIFY(SoundFileComment::write(path, comment));
        // Registered with the profile to notice whether a foreign comment is taken for settings:
        // the text must stay as it is.
        TestSettings settings("unchanged");
        Profile profile;
        profile.registerPart(settings);
        const TestMessages messages;
        // Called directly because `open` passes no profile. No cache is needed, as a plain WAV
        // isn't converted.
        QVERIFY(document.files.openFile(path, true, nullptr, nullptr, &profile));
        QCOMPARE(document.files.getNumFrames(), kFrames);
        QCOMPARE(settings.text, std::string("unchanged"));
        // The condition becomes the expected number: 1 message for the comment of release 99, 0
        // for the others.
        QCOMPARE(messages.texts.size(), std::size_t(comment.contains("99")));
    }

    /// The oldest copies go first, but not from under an open document.
    void dropsOldCopies()
    {
        Opener document;
        Options::SorvaneGraphOptions &options = Options::SorvaneGraphOptions::instance();
        // Room for two copies, while four files are opened below. The cache takes over a changed
        // option when `applyOptions` is called.
        options.numCachedConvertedFiles = 2;
        document.cache.applyOptions();
        // `a.flac` and `A.flac` differ only in case and must not be taken for the same file.
        for (const char *name : {"a.flac", "A.flac", "b.flac", "c.flac"})
            writeSound(document.path(name), SF_FORMAT_FLAC | SF_FORMAT_PCM_16);
        QVERIFY(document.open(document.path("a.flac")));
        const std::vector<float> samples = document.samples();
        for (const char *name : {"A.flac", "b.flac", "c.flac"}) {
            // Closed at the end of each round, so its copy may be dropped, unlike that of
            // `a.flac`, which the outer document keeps open.
            TestDocument other;
            QVERIFY(other.files.openFile(document.path(name), true, &document.cache, nullptr, nullptr));
        }
        QCOMPARE(document.cachedFiles(), 2);
        // The oldest copy is still there because it is in use; `b.flac`, though newer, had to go.
        QVERIFY(document.cache.isConverted(document.path("a.flac")));
        QVERIFY(!document.cache.isConverted(document.path("b.flac")));
        document.files.syncFiles(true);
        QVERIFY(document.samples() == samples);

        // Without a cache nothing is left behind.
        options.numCachedConvertedFiles = 0;
        document.cache.applyOptions();
        QVERIFY(document.open(document.path("b.flac")));
        QCOMPARE(document.cachedFiles(), 0);
        document.files.syncFiles(true);
        // The files were written with the same samples, so those of `a.flac` serve for `b.flac` as
        // well.
        QVERIFY(document.samples() == samples);
        // The options outlive this test, and the ones after it count cached copies.
        options.numCachedConvertedFiles = 25;
    }

    /// Hours of sound must not fill the disk.
    void copiesTakeATenthOfTheFreeSpace()
    {
        Opener document;
        for (const char *name : {"used.flac", "a.flac", "b.flac"})
            writeSound(document.path(name), SF_FORMAT_FLAC | SF_FORMAT_PCM_16);
        // `used.flac` comes last and so stays open, which must protect its copy although it is
        // made as old as the others.
        for (const char *name : {"a.flac", "b.flac", "used.flac"})
            QVERIFY(document.open(document.path(name)));
        const QDir folder(document.path("quorvel-tsl-Cache"));
        // Sets back the time of all files in the cache, hidden ones too. Qt needs the file open
        // for that, and `ReadWrite` doesn't empty it.
        const auto makeOld = [&folder](qint64 days) {
            for (const QString &name : folder.entryList(QDir::Files | QDir::Hidden)) {
                QFile file(folder.filePath(name));
                QVERIFY(file.open(QIODevice::ReadWrite));
                QVERIFY(file.setFileTime(QDateTime::currentDateTime().addDays(-days), QFile::FileModificationTime));
            }
        };
        makeOld(2);
        // One that a program left when it died, which takes no real space.
        QFile lost(folder.filePath(".abcdef.wav.wav"));
        QVERIFY(lost.open(QIODevice::WriteOnly));
        std::uint64_t available = 0;
        QVERIFY(freeDiskSpace(folder.path().toUtf8().constData(), available));
        // A fifth of the free space is twice what the copies may take together, so dropping
        // `b.flac` alone doesn't help and this file has to go as well. Growing a file without
        // writing leaves a hole, so the disk doesn't really fill.
        QVERIFY(lost.resize(static_cast<qint64>(available / 5)));
        // Must come after resizing, which sets the time to now. At one day it is younger than the
        // untouched copies.
        QVERIFY(lost.setFileTime(QDateTime::currentDateTime().addDays(-1), QFile::FileModificationTime));
        {
            // Another program finds the first one.
            TestDocument other;
            QVERIFY(other.files.openFile(document.path("a.flac"), true, &document.cache, nullptr, nullptr));
        }
        QVERIFY(!lost.exists());
        // Just used by the other document, so it stays, whereas `b.flac`, two days old and open
        // nowhere, goes.
        QVERIFY(document.cache.isConverted(document.path("a.flac")));
        QVERIFY(!document.cache.isConverted(document.path("b.flac")));
        QVERIFY(document.cache.isConverted(document.path("used.flac")));
    }

    /// The index names files; none but the cache's own may be deleted, and a damaged one is given up.
    void survivesForeignIndexes_data()
    {
        QTest::addColumn<QByteArray>("index");
        QTest::addColumn<bool>("readable");
        QTest::newRow("no XML") << QByteArray("\x01\x02<<<") << false;
        QTest::newRow("newer release") << QByteArray("<FileConverterCache releaseVersion=\"99\"/>") << false;
        QTest::newRow("foreign file")
            << QByteArray("<FileConverterCache releaseVersion=\"7\"><File id=\"x\" file=\"%1\"/></FileConverterCache>")
            << true;
        QTest::newRow("no attributes") << QByteArray("<FileConverterCache><File/><File/></FileConverterCache>") << true;
    }
    void survivesForeignIndexes()
    {
        QFETCH(QByteArray, index);
        QFETCH(bool, readable);
        Opener document;
        const QString victim = document.path("victim.txt");
        writeFile(victim, "text");
        // `replace` does nothing in the rows without "%1". The index must be in place before the
        // first file is opened.
        writeFile(document.path("Cache.xml"), index.replace("%1", victim.toUtf8()));
        writeSound(document.path("a.flac"), SF_FORMAT_FLAC | SF_FORMAT_PCM_16);
        QCOMPARE(document.open(document.path("a.flac")), readable);
        // Trimming is where the cache deletes files, so the foreign one named by the index is at
        // risk here.
        document.cache.trim(true);
        QVERIFY(QFile::exists(victim));
        // Works in every row: after an unreadable index has made one opening fail, the next one
        // succeeds.
        QVERIFY(document.open(document.path("a.flac")));
    }

    /// An ffmpeg that fails, stops early or writes nothing.
    void reportsAFailingFfmpeg_data()
    {
        QTest::addColumn<QByteArray>("script");
        QTest::newRow("fails") << QByteArray("exit 1");
        // Looks for the first argument ending in ".wav", writes a scrap of a file there and kills
        // itself, so it can't clean up. The scrap must neither be opened nor stay.
        QTest::newRow("dies") << QByteArray("for target; do case $target in *.wav) break; esac; done\n"
                                            "echo RIFF > \"$target\"; kill -9 $$");
        // Success as exit code isn't enough; without a file the opening must fail.
        QTest::newRow("writes nothing") << QByteArray("exit 0");
    }
    void reportsAFailingFfmpeg()
    {
        // The program looks for its own ffmpeg beside itself first.
        QFETCH(QByteArray, script);
        QTemporaryDir folder;
        QDir(folder.path()).mkdir("bin");
        QDir(folder.path()).mkdir("Resources");
        const QString program = folder.filePath("bin/test");
        // The copy runs from `bin`, so that the script in `Resources` is found in place of the
        // real ffmpeg. This process itself isn't affected.
        QVERIFY(QFile::copy(QCoreApplication::applicationFilePath(), program));
        const QString ffmpeg = folder.filePath("Resources/ffmpeg");
        writeFile(ffmpeg, "#!/bin/sh\n" + script + "\n");
        // Reading must be allowed as well as running, because the shell has to read the script.
        QFile::setPermissions(ffmpeg, QFile::ReadOwner | QFile::ExeOwner);
        writeSound(folder.filePath("a.wav"), SF_FORMAT_WAV | SF_FORMAT_PCM_16);
        const QString media = folder.filePath("a.m4a");
        // Started by name and so found through the search path: the real ffmpeg, which makes an
        // intact file. The failure can then come only from the script.
        QCOMPARE(QProcess::execute("ffmpeg", {"-v", "error", "-i", folder.filePath("a.wav"), media}), 0);
        // The child's exit code is the result. A child that crashes or doesn't start gives a
        // negative number and fails the test too.
        QCOMPARE(QProcess::execute(program, {"--expect-failure", media}), 0);
    }
};

// Runs in the child process. Gives 0 if the file was refused and the cache is empty, otherwise 1.
static int expectFailure(const char *path)
{
    Opener document;
    return !document.open(path) && document.cachedFiles() == 0 ? 0 : 1;
}

int main(int argc, char **argv)
{
    // Must exist before either branch, since finding the program's own folder and running
    // processes depend on it.
    QCoreApplication app(argc, argv);
    // Handled before the tests, or the child would run them all and start children of its own.
    if (argc == 3 && std::strcmp(argv[1], "--expect-failure") == 0)
        return expectFailure(argv[2]);
    FileOpenerTest test;
    return QTest::qExec(&test, argc, argv);
}
#include "FileOpenerTest.moc"
