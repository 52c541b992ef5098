/*
 * Checks that tags, covers, chapters, cue points, loops and unknown chunks outlive opening,
 * editing and saving a sound file. The input is made mostly by ffmpeg from a few sources that
 * initTestCase() puts into a shared folder. A typical test encodes a file, notes what it carries,
 * opens it in a TestDocument, cuts some of it through the history, saves and compares. Results are
 * read back with ffprobe, ffmpeg, metaflac and libsndfile rather than through FileManager. The
 * command line programs must be installed, since a helper whose program can't start returns an
 * empty result or false.
 */
#include "edit/DataCommands.h"
#include "media/FileConverterCache.h"
#include "schemas/Profile.h"
#include "support/TestDocument.h"

#include <QProcess>
#include <QtTest>

#include <sndfile.h>

using FileManagerCommands::DataDeleteCommand;

namespace
{
// The rate of the source sound. Frames worked out from it fit formats that keep this rate; Opus
// decodes at 48000, so tests that open such files ask the document for its rate.
constexpr int kRate = 44100;

QByteArray run(const QString &program, const QStringList &arguments)
{
    QProcess process;
    process.start(program, arguments);
    process.waitForFinished();
    // A program that couldn't be started gives an empty result, not an error, so the callers'
    // comparisons have to notice it.
    return process.readAllStandardOutput().trimmed();
}

bool ffmpeg(const QStringList &arguments)
{
    // execute() waits and gives the exit code, or a negative number if ffmpeg couldn't start or
    // crashed. With -y a file that is already there is replaced without a question.
    return QProcess::execute("ffmpeg", QStringList{"-v", "error", "-y"} + arguments) == 0;
}

/// As another program sees them: tags of the file or of its sound, one a line.
QByteArray tags(const QString &path)
{
    // run() trims the output, so line breaks go back on both ends. A search for a value together
    // with its line break then finds the last line too.
    return '\n' +
           run("ffprobe", {"-v", "error", "-of", "default=nw=1", "-show_entries", "format_tags:stream_tags", path}) +
           '\n';
}

QByteArray packets(const QString &path, const QString &stream)
{
    // Copies the encoded packets without decoding them and hashes the lot. Equal hashes mean that
    // the stream was passed on as it was, where lossy sound encoded again would differ.
    return run("ffmpeg", {"-v", "error", "-i", path, "-map", "0:" + stream, "-c", "copy", "-f", "md5", "-"});
}

int bitRate(const QString &path)
{
    // ffprobe writes N/A where it knows no rate, which toInt() turns into 0.
    return run("ffprobe",
               {"-v", "error", "-of", "csv=p=0", "-select_streams", "a", "-show_entries", "stream=bit_rate", path})
        .toInt();
}

QByteArray soundCodec(const QString &path)
{
    return run("ffprobe",
               {"-v", "error", "-of", "csv=p=0", "-select_streams", "a", "-show_entries", "stream=codec_name", path});
}

QByteArray chapterStarts(const QString &path)
{
    return run("ffprobe", {"-v", "error", "-of", "csv=p=0", "-show_entries", "chapter=start_time", path});
}

QByteArray chunk(const QByteArray &id, const QByteArray &content)
{
    // A RIFF chunk is a name of four bytes, the length in little-endian order and the content. No
    // padding is added here, so callers must bring content of even length, as those below do.
    QByteArray size(4, '\0');
    qToLittleEndian(quint32(content.size()), size.data());
    return id + size + content;
}

QByteArray numbers(const std::vector<quint32> &values)
{
    QByteArray bytes;
    for (const quint32 value : values) {
        // An empty chunk is just its four bytes of length. They make the room that the value fills
        // in the next step.
        bytes += chunk({}, {}).fill('\0', 4);
        qToLittleEndian(value, bytes.data() + bytes.size() - 4);
    }
    return bytes;
}

bool addChunks(const QString &path, const QByteArray &chunks)
{
    QFile file(path);
    // ReadWrite keeps the present content, which WriteOnly alone would cut off.
    file.open(QIODevice::ReadWrite);
    file.seek(file.size());
    file.write(chunks);
    // The size at offset 4 leaves out the RIFF name and itself, so a file of 1000 bytes gets 992.
    // Without this update a reader could stop before it reaches the new chunks.
    const QByteArray size = numbers({quint32(file.size() - 8)});
    return file.seek(4) && file.write(size) == size.size();
}

/// Cue points after one and three seconds, a loop between them, and a chunk that no library knows.
void addChunks(const QString &path)
{
    const quint32 data = 0x61746164;
    // The loop is stored with its last frame, 3 * 44100 - 1 = 132299, whereas loop() gives the
    // frame behind it, 132300.
    const std::vector<quint32> sampler{0, 0, 22676, 60, 0, 0, 0, 1, 0, 1, 0, kRate, 3 * kRate - 1, 0, 0};
    addChunks(path, chunk("smpl", numbers(sampler)) +
                        chunk("cue ", numbers({2, 1, kRate, data, 0, 0, kRate, 2, 3 * kRate, data, 0, 0, 3 * kRate})) +
                        chunk("Xyz1", "keep"));
}

std::vector<int> cuePoints(const QString &path)
{
    SF_INFO info = {};
    SNDFILE *file = sf_open(path.toUtf8().constData(), SFM_READ, &info);
    SF_CUES cues = {};
    // The struct starts zeroed, so a file without cue points leaves the count at 0 and the result
    // empty.
    sf_command(file, SFC_GET_CUE, &cues, sizeof(cues));
    sf_close(file);
    std::vector<int> points;
    for (quint32 i = 0; i < cues.cue_count; ++i)
        points.push_back(int(cues.cue_points[i].sample_offset));
    return points;
}
/// The first loop for samplers, with the frame behind it.
std::pair<quint32, quint32> loop(const QString &path)
{
    SF_INFO info = {};
    SNDFILE *file = sf_open(path.toUtf8().constData(), SFM_READ, &info);
    SF_INSTRUMENT instrument = {};
    sf_command(file, SFC_GET_INSTRUMENT, &instrument, sizeof(instrument));
    sf_close(file);
    // Without a loop in the file both numbers are 0, from the zeroed struct.
    return {instrument.loops[0].start, instrument.loops[0].end};
}

/// Start and name of chapters, as other programs see them; those of WAV files are cue points.
QStringList places(const QString &path)
{
    QStringList found;
    if (path.endsWith("wav")) {
        SF_INFO info = {};
        SNDFILE *file = sf_open(path.toUtf8().constData(), SFM_READ, &info);
        SF_CUES cues = {};
        sf_command(file, SFC_GET_CUE, &cues, sizeof(cues));
        sf_close(file);
        // Milliseconds make cue points comparable with chapters: frame 132300 becomes 132300 *
        // 1000 / 44100 = 3000. The long long factor keeps the product from overflowing 32 bits,
        // which would happen after about 97 s at this rate.
        for (quint32 i = 0; i < cues.cue_count; ++i)
            found += QString("%1 %2")
                         .arg(cues.cue_points[i].sample_offset * 1000LL / info.samplerate)
                         .arg(cues.cue_points[i].name);
        return found;
    }
    const QByteArray lines = run(
        "ffprobe", {"-v", "error", "-of", "csv=p=0", "-show_entries", "chapter=start_time:chapter_tags=title", path});
    // A line such as 1.000000,Märchen becomes 1000 Märchen. Rounding keeps a start of 2.999999
    // from turning into 2999.
    for (const QString &line : QString::fromUtf8(lines).split('\n', Qt::SkipEmptyParts))
        found += QString("%1 %2").arg(qRound(line.section(',', 0, 0).toDouble() * 1000)).arg(line.section(',', 1));
    return found;
}

/// Changes sound as a fade or a filter does.
class Silence : public FileManagerCommands::DataTransformCommand
{
public:
    Silence(FileManager &files, const FrameRange &range)
        : DataTransformCommand(*files.getBlockList(), range)
    {
        // The file gets as many silent frames as the range has. The command thus changes the sound
        // but not its length, and places have no reason to move.
        const int file = files.createTempFile();
        files.writeFileSilence(file, 0, range.length());
        takeFile(file);
    }
};
} // namespace

/// What a file carries besides its sound outlives saving, as other programs see it.
class SavedTagsTest : public QObject
{
    Q_OBJECT

private slots:
    void initTestCase()
    {
        // Four seconds of a tone mixed with noise, in stereo. The places at 1 and 3 s and the
        // expected ends in the tests below depend on this length.
        QVERIFY(ffmpeg({"-f", "lavfi", "-i", "sine=f=300:d=4", "-f", "lavfi", "-i", "anoisesrc=a=0.1:d=4",
                        "-filter_complex", "amix=inputs=2", "-ac", "2", "-ar", QString::number(kRate),
                        source("sound.wav")}));
        QVERIFY(ffmpeg({"-f", "lavfi", "-i", "color=red:s=64x64:d=1", "-frames:v", "1", source("cover.png")}));
        // The destructor closes this file when the function ends, so ffmpeg finds it complete in
        // the later tests.
        QFile chapters(source("chapters.txt"));
        QVERIFY(chapters.open(QIODevice::WriteOnly));
        chapters.write(";FFMETADATA1\n[CHAPTER]\nTIMEBASE=1/1000\nSTART=1000\nEND=3000\ntitle=First\n"
                       "[CHAPTER]\nTIMEBASE=1/1000\nSTART=3000\nEND=4000\ntitle=Second\n");
    }

    void keepsWhatTheFileCarries_data()
    {
        QTest::addColumn<QString>("name");
        QTest::addColumn<QStringList>("encoder");
        QTest::addColumn<bool>("hasComment");
        QTest::addColumn<bool>("isEdited");
        // The extension picks the container, the options pick codec and quality. Ogg thus comes
        // with Vorbis, FLAC and Opus inside, and WAV also in its RF64 form.
        const std::pair<const char *, QStringList> files[] = {
            {"a.wav", {"-write_bext", "1", "-metadata", "originator=Studio", "-metadata", "time_reference=1000000"}},
            {"a.flac", {}},
            {"a.ogg", {"-c:a", "libvorbis", "-q:a", "8"}},
            {"flac.ogg", {"-c:a", "flac"}},
            {"opus.ogg", {"-c:a", "libopus", "-b:a", "160k"}},
            {"voice message.ogg", {"-c:a", "libopus", "-ar", "16000", "-b:a", "24k"}},
            {"a.mp3", {"-b:a", "320k"}},
            {"id3v23.mp3", {"-b:a", "192k", "-id3v2_version", "3"}},
            {"rf64.wav",
             {"-write_bext", "1", "-metadata", "originator=Studio", "-metadata", "time_reference=1000000", "-rf64",
              "always"}}};
        for (const auto &[name, encoder] : files) {
            QTest::addRow("%s", name) << name << encoder << false << false;
            QTest::addRow("%s with a comment", name) << name << encoder << true << false;
            // Edited files have the comment too, so there are three rows for a file and not four.
            QTest::addRow("%s edited", name) << name << encoder << true << true;
        }
    }
    void keepsWhatTheFileCarries()
    {
        QFETCH(QString, name);
        QFETCH(QStringList, encoder);
        QFETCH(bool, hasComment);
        QFETCH(bool, isEdited);
        TestDocument document;
        const QString path = document.path(name);
        const bool isWav = name.endsWith("wav");
        QVERIFY(encode(path, encoder, hasComment));
        if (isWav)
            addChunks(path);
        // What the file carries is noted before the document touches it, but after the extra
        // chunks are in, because ffprobe shows the cue points of a WAV file as chapters.
        const QByteArray cover = isWav ? QByteArray() : packets(path, "v");
        const QByteArray sound = packets(path, "a");
        const int rate = bitRate(path);
        const QByteArray codec = soundCodec(path);
        const QByteArray chapters = chapterStarts(path);

        // The second time the settings stand there already.
        for (const std::string text : {"one", "two ♪"}) {
            // The settings are new in each round, so a text they hold after open() must have come
            // out of the file.
            TestSettings settings;
            Profile profile;
            profile.registerPart(settings);
            QVERIFY(open(document, path, &profile));
            QCOMPARE(settings.text, std::string(text == "one" ? "" : "one"));
            // One cut is enough: the second round opens the file that the first one has already
            // shortened.
            if (isEdited && text == "one") {
                // The second chapter and cue point move, the first chapter is cut and the first cue point goes.
                const int second = document.files.getSampleRate();
                document.history.execute(std::make_unique<DataDeleteCommand>(*document.files.getBlockList(),
                                                                             FrameRange(second / 2, second * 3 / 2)));
            }
            settings.text = text;
            // An empty path saves to the file that is open, so the checks below read the same path
            // that was encoded above.
            QVERIFY2(document.files.saveFile({}, nullptr, &profile), qPrintable(document.files.getSaveError()));
        }

        QCOMPARE(soundCodec(path), codec);
        const QByteArray found = tags(path);
        QVERIFY2(hasTexts(found, hasComment), found);
        if (isWav) {
            // Cutting 0.5 to 1.5 s removes the frames from 22050 up to 66150. The cue point at
            // 44100 lies inside and goes, the one at 132300 moves to 88200. The loop is shortened
            // rather than dropped: its start slides to 22050 and its end to 88200.
            QCOMPARE(cuePoints(path), isEdited ? (std::vector<int>{2 * kRate}) : (std::vector<int>{kRate, 3 * kRate}));
            QCOMPARE(loop(path), isEdited ? std::make_pair(quint32(kRate / 2), quint32(2 * kRate))
                                          : std::make_pair(quint32(kRate), quint32(3 * kRate)));
            // ffprobe shows the originator of the bext chunk as encoded_by.
            QVERIFY2(found.contains("TAG:time_reference=1000000\n") && found.contains("TAG:encoded_by=Studio\n"),
                     found);
            QFile file(path);
            QVERIFY(file.open(QIODevice::ReadOnly));
            const QByteArray bytes = file.readAll();
            QVERIFY(bytes.contains("Xyz1"));
            // The tags above prove that bext is there; this checks that it stands before the
            // sound. The single Studio below means that two saves left no second copy.
            QVERIFY(bytes.indexOf("bext") < bytes.indexOf("data"));
            QCOMPARE(bytes.count("Studio"), 1);
        } else {
            QCOMPARE(packets(path, "v"), cover);
        }
        if (!isEdited) {
            // Without an edit, saving must take over the encoded sound as it is and not encode it
            // anew, which would cost quality each time.
            QCOMPARE(packets(path, "a"), sound);
            QCOMPARE(chapterStarts(path), chapters);
        } else {
            // The second chapter moves from 3 to 2 s. The first ran from 1 to 3 s, so a part of it
            // survives the cut and starts at 0.5 s, where a cue point would be lost. Files in
            // which ffprobe found no chapters before must not gain them.
            QCOMPARE(chapterStarts(path), QByteArray(isWav                ? "2.000000"
                                                     : chapters.isEmpty() ? ""
                                                                          : "0.500000\n2.000000"));
            // Edited sound may be encoded again, but not at a lower bit rate than it came with.
            QVERIFY2(bitRate(path) >= rate, qPrintable(QString::number(bitRate(path))));
        }
    }

    void undoBringsBackWhatWasSavedAway_data()
    {
        QTest::addColumn<QString>("name");
        QTest::newRow("wav") << "a.wav";
        QTest::newRow("mp3") << "a.mp3";
        QTest::newRow("flac") << "a.flac";
    }
    /// Cue points, chapters and the quality of the sound, also when the edit had been saved.
    void undoBringsBackWhatWasSavedAway()
    {
        QFETCH(QString, name);
        TestDocument document;
        const QString path = document.path(name);
        QVERIFY(encode(path, {}, true));
        if (name.endsWith("wav"))
            addChunks(path);
        const QByteArray sound = packets(path, "a");
        const QByteArray chapters = chapterStarts(path);
        const std::vector<int> points = cuePoints(path);
        QVERIFY(open(document, path, nullptr));
        BlockListModel &blocks = *document.files.getBlockList();
        // Each cut is saved at once, so the file on disk soon lacks the cut sound and the first
        // cue point. The second range counts in the shortened sound: its one second is made of 0
        // to 0.5 s and 1.5 to 2 s of the original.
        for (const FrameRange &range : {FrameRange(kRate / 2, kRate * 3 / 2), FrameRange(0, kRate)}) {
            document.history.execute(std::make_unique<DataDeleteCommand>(blocks, range));
            QVERIFY(document.files.saveFile({}));
        }
        document.history.undo();
        document.history.undo();
        QVERIFY(document.files.saveFile({}));
        // Equal packets ask for more than equal sound: the original encoding has to come back,
        // although the file at this path was overwritten in between.
        QCOMPARE(packets(path, "a"), sound);
        QCOMPARE(chapterStarts(path), chapters);
        QCOMPARE(cuePoints(path), points);
    }

    /// Else players cut the new sound where the old one ended.
    void dropsTheOldLength()
    {
        TestDocument document;
        const QString path = document.path("a.mp3");
        // TLEN is the ID3 field for the length in milliseconds, 4000 for these 4 s. Cutting one
        // second below makes it wrong.
        QVERIFY(ffmpeg({"-i", source("sound.wav"), "-metadata", "title=Song", "-metadata", "TLEN=4000", path}));
        QVERIFY(tags(path).contains("4000"));
        QVERIFY(open(document, path, nullptr));
        document.history.execute(
            std::make_unique<DataDeleteCommand>(*document.files.getBlockList(), FrameRange(0, kRate)));
        // Saving over the same file and converting to another format are both tried, as either
        // could carry the old field along.
        for (const char *const name : {"a.mp3", "b.flac"}) {
            QVERIFY(document.files.saveFile(document.path(name)));
            const QByteArray found = tags(document.path(name));
            // Formats differ in the case of their field names, hence the search in lower case.
            QVERIFY2(found.toLower().contains("title=song") && !found.contains("4000"), found);
        }
    }

    /// The settings bring a new kind of tag, beside which many programs read no old one.
    void showsOldMp3Tags()
    {
        TestDocument document;
        const QString path = document.path("a.mp3");
        // Version 0 turns ID3v2 off, so title and comment stand in an ID3v1 tag. Saving with a
        // profile then has to carry both into the new tag.
        QVERIFY(ffmpeg({"-i", source("sound.wav"), "-metadata", "TIT2=Song", "-metadata", "comment=my own",
                        "-id3v2_version", "0", "-write_id3v1", "1", path}));
        TestSettings settings("text");
        Profile profile;
        profile.registerPart(settings);
        QVERIFY(open(document, path, nullptr));
        QVERIFY(document.files.saveFile({}, nullptr, &profile));
        const QByteArray found = tags(path);
        QVERIFY2(found.contains("TAG:title=Song\n") && found.contains("TAG:comment=my own\n"), found);
    }

    /// Cue sheets and the data of other programs, which FLAC files have in blocks of their own.
    void keepsFlacBlocks()
    {
        TestDocument document;
        const QString path = document.path("a.flac");
        QVERIFY(ffmpeg({"-i", source("sound.wav"), path}));
        QFile sheet(document.path("a.cue"));
        QVERIFY(sheet.open(QIODevice::WriteOnly));
        // Times in a cue sheet are minutes, seconds and frames, so the second track starts at 3 s.
        sheet.write("FILE \"a.wav\" WAVE\nTRACK 01 AUDIO\nINDEX 01 00:00:00\nTRACK 02 AUDIO\nINDEX 01 00:03:00\n");
        // metaflac reads the sheet from disk, so what is still buffered must be written first.
        sheet.close();
        QCOMPARE(QProcess::execute("metaflac", {"--import-cuesheet-from=" + sheet.fileName(), path}), 0);
        QVERIFY(open(document, path, nullptr));
        document.history.execute(
            std::make_unique<DataDeleteCommand>(*document.files.getBlockList(), FrameRange(0, kRate)));
        QVERIFY(document.files.saveFile({}));
        QCOMPARE(QProcess::execute("flac", {"-t", "-s", path}), 0);
        const QByteArray blocks = run("metaflac", {"--list", "--block-type=CUESHEET", path});
        // Offsets count samples. With the first second gone, the second track moves from 132300 to
        // 88200 and the end of the sheet from 176400 to 132300. The first track loses sound but
        // stays at 0.
        QVERIFY2(blocks.contains("offset: 0\n") && blocks.contains("offset: 88200\n") &&
                     blocks.contains("offset: 132300"),
                 blocks);
        QVERIFY(document.files.saveFile(document.path("b.ogg")));
        // The target has no cue sheet block, so the two tracks must arrive as chapters, at 0 and 2
        // s.
        QCOMPARE(chapterStarts(document.path("b.ogg")), QByteArray("0.000000\n2.000000"));
    }

    void takesTagsIntoOtherFormats_data()
    {
        QTest::addColumn<QString>("from");
        QTest::addColumn<QString>("to");
        QTest::newRow("mp3 to wav") << "a.mp3"
                                    << "b.wav";
        QTest::newRow("mp3 to flac") << "a.mp3"
                                     << "b.flac";
        QTest::newRow("flac to ogg") << "a.flac"
                                     << "b.ogg";
        QTest::newRow("ogg to mp3") << "a.ogg"
                                    << "b.mp3";
        QTest::newRow("m4a to mp3") << "a.m4a"
                                    << "b.mp3";
        QTest::newRow("wav to flac") << "a.wav"
                                     << "b.flac";
        QTest::newRow("mka to mp3") << "a.mka"
                                    << "b.mp3";
    }
    void takesTagsIntoOtherFormats()
    {
        QFETCH(QString, from);
        QFETCH(QString, to);
        TestDocument document;
        QVERIFY(encode(document.path(from), {}, true));
        // Opened without a profile but saved with one below, so the tags of the source and the new
        // settings must get along in the target.
        QVERIFY(open(document, document.path(from), nullptr));
        TestSettings settings("text");
        Profile profile;
        profile.registerPart(settings);
        QVERIFY(document.files.saveFile(document.path(to), nullptr, &profile));
        const QByteArray found = tags(document.path(to));
        QVERIFY2(hasTexts(found, true), found);
        // encode() gives these two formats no cover, so there is nothing to compare.
        if (from != "a.wav" && from != "a.mka")
            QCOMPARE(packets(document.path(to), "v"), packets(document.path(from), "v"));
    }

    /// FLAC has no room for it, and the file could not be opened again.
    void leavesOutHugePictures()
    {
        TestDocument document;
        const QString path = document.path("a.mp3");
        // Without compression the picture takes at least 2400 * 2400 * 3 = 17280000 bytes, more
        // than the 16 MiB that the size check below asks for.
        QVERIFY(ffmpeg({"-i", source("sound.wav"), "-f", "lavfi", "-i", "color=s=2400x2400:d=1,format=rgb24", "-map",
                        "0", "-map", "1", "-frames:v", "1", "-c:v", "png", "-compression_level", "0", "-disposition:v",
                        "attached_pic", path}));
        QVERIFY(QFileInfo(path).size() > 16 << 20);
        QVERIFY(open(document, path, nullptr));
        QVERIFY(document.files.saveFile(document.path("b.flac")));
        // The length of a FLAC metadata block has 24 bits, which ends at 16777215 bytes. Opening
        // the result again shows that the picture didn't spoil the file.
        QVERIFY(open(document, document.path("b.flac"), nullptr));
    }

    void keepsPlacesAtTheirSound_data()
    {
        QTest::addColumn<QString>("from");
        for (const char *const from : {"a.mp3", "a.m4a", "a.flac", "a.ogg", "a.opus", "a.wav", "a.aiff"})
            QTest::newRow(from) << from;
    }
    /// Chapters, regions and cue points: cut, undone and saved in all formats.
    void keepsPlacesAtTheirSound()
    {
        QFETCH(QString, from);
        TestDocument document;
        QVERIFY(makePlaces(document.path(from)));
        QVERIFY(open(document, document.path(from), nullptr));
        const int second = document.files.getSampleRate();
        // Saves to one format after the other and gathers the distinct lists of places. If the
        // formats agree, a single list comes back; one that differs is added behind a bar. A
        // failed save returns its error instead, so QCOMPARE prints the cause.
        const auto savedPlaces = [&](const QStringList &formats) {
            QStringList all;
            for (const QString &format : formats) {
                const QString path = document.path("b." + format);
                if (!document.files.saveFile(path))
                    return document.files.getSaveError();
                const QString found = places(path).join(", ");
                if (!all.contains(found))
                    all += found;
            }
            return all.join(" | ");
        };
        const QString opened = "0 Zero, 1000 Märchen, 3000 Last";
        QCOMPARE(savedPlaces({"wav", "flac", "ogg", "mp3"}), opened);
        // Silence covers the whole 4 s, so the places have to survive a change of all the sound
        // around them. It is a command of its own, and with the deletion it needs the two undo
        // steps below.
        document.history.execute(std::make_unique<Silence>(document.files, FrameRange(0, 4 * second)));
        document.history.execute(
            std::make_unique<DataDeleteCommand>(*document.files.getBlockList(), FrameRange(0, second * 3 / 2)));
        // Of a cue point nothing is left when its frame is cut.
        QCOMPARE(savedPlaces({"mp3", "ogg", "flac", "wav"}),
                 QString(from == "a.aiff" ? "1500 Last" : "0 Märchen, 1500 Last"));
        document.history.undo();
        document.history.undo();
        QCOMPARE(savedPlaces({"mp3"}), opened);
    }

private:
    /// A sound with the places "Zero", "Märchen" and "Last" at 0, 1 and 3 s.
    bool makePlaces(const QString &path) const
    {
        const std::pair<int, const char *> starts[] = {{0, "Zero"}, {1, "Märchen"}, {3, "Last"}};
        if (path.endsWith("aiff")) {
            SF_INFO info = {0, kRate, 1, SF_FORMAT_AIFF | SF_FORMAT_PCM_16, 0, 0};
            SNDFILE *file = sf_open(path.toUtf8().constData(), SFM_WRITE, &info);
            SF_CUES cues = {};
            for (const auto &[start, name] : starts) {
                // The old count is the index of the free place, and the raised count becomes the
                // point's number, so numbers run from 1 to 3.
                SF_CUE_POINT &point = cues.cue_points[cues.cue_count++];
                point.indx = int(cues.cue_count);
                point.sample_offset = quint32(start * kRate);
                qstrncpy(point.name, name, sizeof(point.name));
            }
            // The markers are set before the sound, because libsndfile puts them into the header
            // that it writes ahead of the first samples.
            sf_command(file, SFC_SET_CUE, &cues, sizeof(cues));
            const std::vector<short> samples = testSamples(4 * kRate);
            sf_writef_short(file, samples.data(), 4 * kRate);
            return sf_close(file) == 0;
        }
        if (path.endsWith("wav")) {
            // Regions that last until the next one.
            QByteArray points = numbers({3});
            QByteArray labels = "adtl";
            QByteArray regions;
            for (quint32 i = 0; i < 3; ++i) {
                const quint32 frame = quint32(starts[i].first) * kRate;
                // The last region ends 1000 frames behind the sound, at 177400 instead of 176400,
                // so opening has to cope with an end that is out of range.
                const quint32 end = i == 2 ? 4 * kRate + 1000 : quint32(starts[i + 1].first) * kRate;
                // The number i + 1 ties a cue point to its label and its region in the two chunks
                // below, so it must be the same in all three.
                points += numbers({i + 1, frame, 0x61746164, 0, 0, frame});
                QByteArray name = starts[i].second;
                // One or two zero bytes end the name and make its length even, which chunk()
                // relies on. The 8 bytes that Märchen has in UTF-8 become 10.
                name.append(name.size() % 2 ? 1 : 2, '\0');
                labels += chunk("labl", numbers({i + 1}) + name);
                regions += chunk("ltxt", numbers({i + 1, end - frame, 0x206e6772, 0, 0}));
            }
            return QFile::copy(source("sound.wav"), path) &&
                   addChunks(path, chunk("cue ", points) + chunk("LIST", labels + regions));
        }
        // ffmpeg writes no chapters into these, but any field.
        const bool isPlain = path.endsWith("flac") || path.endsWith("ogg");
        QStringList arguments{"-i", source("sound.wav")};
        if (isPlain) {
            int number = 0;
            for (const auto &[start, name] : starts) {
                // The second place gives CHAPTER002=00:00:01.000 and CHAPTER002NAME=Märchen. The
                // template has room for one digit of seconds, so starts must stay below 10 s.
                const QString key = QString("CHAPTER%1").arg(++number, 3, 10, QChar('0'));
                arguments += QStringList{"-metadata", key + QString("=00:00:0%1.000").arg(start), "-metadata",
                                         key + "NAME=" + name};
            }
        } else {
            // This file is closed at the end of the block, before ffmpeg runs. Otherwise its last
            // lines could still sit in the buffer.
            QFile chapters(path + ".txt");
            chapters.open(QIODevice::WriteOnly);
            chapters.write(";FFMETADATA1\n");
            // The last one ends behind the sound, which is usual.
            for (const int i : {0, 1, 2})
                chapters.write(QString("[CHAPTER]\nTIMEBASE=1/1000\nSTART=%1\nEND=%2\ntitle=%3\n")
                                   .arg(starts[i].first * 1000)
                                   .arg(i == 2 ? 4030 : starts[i + 1].first * 1000)
                                   .arg(starts[i].second)
                                   .toUtf8());
            arguments += QStringList{"-i", chapters.fileName(), "-map", "0:a", "-map_metadata", "1"};
        }
        return ffmpeg(arguments + QStringList{path});
    }

    /// A sound with tags, chapters and, where ffmpeg can do it, a cover.
    bool encode(const QString &path, const QStringList &encoder, bool hasComment) const
    {
        // Input 0 is the sound, input 1 the chapters and input 2, where the format gets a cover
        // stream, the picture. The -map options below count on this order.
        QStringList arguments{"-i", source("sound.wav"), "-i", source("chapters.txt")};
        if (path.endsWith("ogg")) {
            QFile file(source("cover.png"));
            file.open(QIODevice::ReadOnly);
            QByteArray picture;
            // QDataStream writes numbers in big-endian order and a 32-bit length before a byte
            // array, which is how a FLAC picture block is laid out. Ogg files carry such a block
            // as Base64 in a comment. The two 64 are the width and height of cover.png.
            QDataStream(&picture, QIODevice::WriteOnly)
                << quint32(3) << QByteArray("image/png") << QByteArray("") << quint32(64) << quint32(64) << quint32(24)
                << quint32(0) << file.readAll();
            arguments += QStringList{"-metadata", "METADATA_BLOCK_PICTURE=" + picture.toBase64()};
        } else if (!path.endsWith("wav") && !path.endsWith("mka")) {
            arguments +=
                QStringList{"-i", source("cover.png"), "-map", "2:v", "-c:v", "copy", "-disposition:v", "attached_pic"};
        }
        arguments += QStringList{"-map",          "0:a",       "-map_metadata", "1",         "-metadata",
                                 "title=Märchen", "-metadata", "artist=Anna",   "-metadata", "date=2021"};
        if (hasComment)
            arguments += QStringList{"-metadata", "comment=my own"};
        // Options apply to the file named after them, so those of the encoder must stand before
        // the path.
        return ffmpeg(arguments + encoder + QStringList{path});
    }

    static bool hasTexts(const QByteArray &tags, bool hasComment)
    {
        // Field names come in either case, depending on the format, so all is compared in lower
        // case. The line break behind a value keeps 2021 from matching a longer date.
        const QString lower = QString::fromUtf8(tags).toLower();
        return lower.contains("tag:title=märchen\n") && lower.contains("tag:artist=anna\n") &&
               lower.contains("tag:date=2021\n") && (!hasComment || lower.contains("tag:comment=my own\n"));
    }

    static bool open(TestDocument &document, const QString &path, Profile *profile)
    {
        // The cache lives for this call alone, and its index and files go into the document's
        // folder, away from the shared sources.
        FileConverterCache cache(nullptr, document.path("Cache.xml"));
        cache.setCacheFolder(document.folder.path());
        return document.files.openFile(path, true, &cache, nullptr, profile);
    }

    QString source(const QString &name) const { return m_folder.filePath(name); }

    // Removed with its content when the test object is destroyed. The tests share the sources in
    // it and must leave them unchanged; makePlaces(), for one, copies sound.wav before it adds
    // chunks.
    QTemporaryDir m_folder;
};

QTEST_GUILESS_MAIN(SavedTagsTest)
#include "SavedTagsTest.moc"
