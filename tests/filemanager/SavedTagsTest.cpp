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
constexpr int kRate = 44100;

QByteArray run(const QString &program, const QStringList &arguments)
{
    QProcess process;
    process.start(program, arguments);
    process.waitForFinished();
    return process.readAllStandardOutput().trimmed();
}

bool ffmpeg(const QStringList &arguments)
{
    return QProcess::execute("ffmpeg", QStringList{"-v", "error", "-y"} + arguments) == 0;
}

/// As another program sees them: tags of the file or of its sound, one a line.
QByteArray tags(const QString &path)
{
    return '\n' +
           run("ffprobe", {"-v", "error", "-of", "default=nw=1", "-show_entries", "format_tags:stream_tags", path}) +
           '\n';
}

QByteArray packets(const QString &path, const QString &stream)
{
    return run("ffmpeg", {"-v", "error", "-i", path, "-map", "0:" + stream, "-c", "copy", "-f", "md5", "-"});
}

int bitRate(const QString &path)
{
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
    QByteArray size(4, '\0');
    qToLittleEndian(quint32(content.size()), size.data());
    return id + size + content;
}

QByteArray numbers(const std::vector<quint32> &values)
{
    QByteArray bytes;
    for (const quint32 value : values) {
        bytes += chunk({}, {}).fill('\0', 4);
        qToLittleEndian(value, bytes.data() + bytes.size() - 4);
    }
    return bytes;
}

/// Cue points after one and three seconds, and a chunk that no library knows.
void addChunks(const QString &path)
{
    QFile file(path);
    file.open(QIODevice::ReadWrite);
    file.seek(file.size());
    const quint32 data = 0x61746164;
    file.write(chunk("cue ", numbers({2, 1, kRate, data, 0, 0, kRate, 2, 3 * kRate, data, 0, 0, 3 * kRate})));
    file.write(chunk("Xyz1", "keep"));
    const QByteArray size = numbers({quint32(file.size() - 8)});
    file.seek(4);
    file.write(size);
}

std::vector<int> cuePoints(const QString &path)
{
    SF_INFO info = {};
    SNDFILE *file = sf_open(path.toUtf8().constData(), SFM_READ, &info);
    SF_CUES cues = {};
    sf_command(file, SFC_GET_CUE, &cues, sizeof(cues));
    sf_close(file);
    std::vector<int> points;
    for (quint32 i = 0; i < cues.cue_count; ++i)
        points.push_back(int(cues.cue_points[i].sample_offset));
    return points;
}
} // namespace

/// What a file carries besides its sound outlives saving, as other programs see it.
class SavedTagsTest : public QObject
{
    Q_OBJECT

private slots:
    void initTestCase()
    {
        QVERIFY(ffmpeg({"-f", "lavfi", "-i", "sine=f=300:d=4", "-f", "lavfi", "-i", "anoisesrc=a=0.1:d=4",
                        "-filter_complex", "amix=inputs=2", "-ac", "2", "-ar", QString::number(kRate),
                        source("sound.wav")}));
        QVERIFY(ffmpeg({"-f", "lavfi", "-i", "color=red:s=64x64:d=1", "-frames:v", "1", source("cover.png")}));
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
        const std::pair<const char *, QStringList> files[] = {
            {"a.wav", {"-write_bext", "1", "-metadata", "originator=Studio", "-metadata", "time_reference=1000000"}},
            {"a.flac", {}},
            {"a.ogg", {"-c:a", "libvorbis", "-q:a", "8"}},
            {"flac.ogg", {"-c:a", "flac"}},
            {"opus.ogg", {"-c:a", "libopus", "-b:a", "160k"}},
            {"a.mp3", {"-b:a", "320k"}},
            {"id3v23.mp3", {"-b:a", "192k", "-id3v2_version", "3"}},
            {"rf64.wav",
             {"-write_bext", "1", "-metadata", "originator=Studio", "-metadata", "time_reference=1000000", "-rf64",
              "always"}}};
        for (const auto &[name, encoder] : files) {
            QTest::addRow("%s", name) << name << encoder << false << false;
            QTest::addRow("%s with a comment", name) << name << encoder << true << false;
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
        const QByteArray cover = isWav ? QByteArray() : packets(path, "v");
        const QByteArray sound = packets(path, "a");
        const int rate = bitRate(path);
        const QByteArray codec = soundCodec(path);
        const QByteArray chapters = chapterStarts(path);

        // The second time the settings stand there already.
        for (const std::string text : {"one", "two ♪"}) {
            TestSettings settings;
            Profile profile;
            profile.registerPart(settings);
            QVERIFY(open(document, path, &profile));
            QCOMPARE(settings.text, std::string(text == "one" ? "" : "one"));
            if (isEdited && text == "one") {
                // The second chapter and cue point move, the first ones go.
                const int second = document.files.getSampleRate();
                document.history.execute(std::make_unique<DataDeleteCommand>(*document.files.getBlockList(),
                                                                             FrameRange(second / 2, second * 3 / 2)));
            }
            settings.text = text;
            QVERIFY2(document.files.saveFile({}, nullptr, &profile), qPrintable(document.files.getSaveError()));
        }

        QCOMPARE(soundCodec(path), codec);
        const QByteArray found = tags(path);
        QVERIFY2(hasTexts(found, hasComment), found);
        if (isWav) {
            QCOMPARE(cuePoints(path), isEdited ? (std::vector<int>{2 * kRate}) : (std::vector<int>{kRate, 3 * kRate}));
            QVERIFY2(found.contains("TAG:time_reference=1000000\n") && found.contains("TAG:encoded_by=Studio\n"),
                     found);
            QFile file(path);
            QVERIFY(file.open(QIODevice::ReadOnly));
            const QByteArray bytes = file.readAll();
            QVERIFY(bytes.contains("Xyz1"));
            QVERIFY(bytes.indexOf("bext") < bytes.indexOf("data"));
            QCOMPARE(bytes.count("Studio"), 1);
        } else {
            QCOMPARE(packets(path, "v"), cover);
        }
        if (!isEdited) {
            QCOMPARE(packets(path, "a"), sound);
            QCOMPARE(chapterStarts(path), chapters);
        } else {
            QCOMPARE(chapterStarts(path), QByteArray(chapters.isEmpty() ? "" : "2.000000"));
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
        for (const FrameRange &range : {FrameRange(kRate / 2, kRate * 3 / 2), FrameRange(0, kRate)}) {
            document.history.execute(std::make_unique<DataDeleteCommand>(blocks, range));
            QVERIFY(document.files.saveFile({}));
        }
        document.history.undo();
        document.history.undo();
        QVERIFY(document.files.saveFile({}));
        QCOMPARE(packets(path, "a"), sound);
        QCOMPARE(chapterStarts(path), chapters);
        QCOMPARE(cuePoints(path), points);
    }

    /// Else players cut the new sound where the old one ended.
    void dropsTheOldLength()
    {
        TestDocument document;
        const QString path = document.path("a.mp3");
        QVERIFY(ffmpeg({"-i", source("sound.wav"), "-metadata", "title=Song", "-metadata", "TLEN=4000", path}));
        QVERIFY(tags(path).contains("4000"));
        QVERIFY(open(document, path, nullptr));
        document.history.execute(
            std::make_unique<DataDeleteCommand>(*document.files.getBlockList(), FrameRange(0, kRate)));
        for (const char *const name : {"a.mp3", "b.flac"}) {
            QVERIFY(document.files.saveFile(document.path(name)));
            const QByteArray found = tags(document.path(name));
            QVERIFY2(found.toLower().contains("title=song") && !found.contains("4000"), found);
        }
    }

    /// The settings bring a new kind of tag, beside which many programs read no old one.
    void showsOldMp3Tags()
    {
        TestDocument document;
        const QString path = document.path("a.mp3");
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
        sheet.write("FILE \"a.wav\" WAVE\nTRACK 01 AUDIO\nINDEX 01 00:00:00\nTRACK 02 AUDIO\nINDEX 01 00:03:00\n");
        sheet.close();
        QCOMPARE(QProcess::execute("metaflac", {"--import-cuesheet-from=" + sheet.fileName(), path}), 0);
        QVERIFY(open(document, path, nullptr));
        document.history.execute(
            std::make_unique<DataDeleteCommand>(*document.files.getBlockList(), FrameRange(kRate, 2 * kRate)));
        QVERIFY(document.files.saveFile({}));
        QCOMPARE(QProcess::execute("flac", {"-t", "-s", path}), 0);
        const QByteArray blocks = run("metaflac", {"--list", "--block-type=CUESHEET", path});
        QVERIFY2(blocks.contains("offset: 0\n") && blocks.contains("offset: 88200\n") &&
                     blocks.contains("offset: 132300"),
                 blocks);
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
    }
    void takesTagsIntoOtherFormats()
    {
        QFETCH(QString, from);
        QFETCH(QString, to);
        TestDocument document;
        QVERIFY(encode(document.path(from), {}, true));
        QVERIFY(open(document, document.path(from), nullptr));
        TestSettings settings("text");
        Profile profile;
        profile.registerPart(settings);
        QVERIFY(document.files.saveFile(document.path(to), nullptr, &profile));
        const QByteArray found = tags(document.path(to));
        QVERIFY2(hasTexts(found, true), found);
        if (from != "a.wav")
            QCOMPARE(packets(document.path(to), "v"), packets(document.path(from), "v"));
    }

private:
    /// A sound with tags, chapters and, where ffmpeg can do it, a cover.
    bool encode(const QString &path, const QStringList &encoder, bool hasComment) const
    {
        QStringList arguments{"-i", source("sound.wav"), "-i", source("chapters.txt")};
        if (path.endsWith("ogg")) {
            QFile file(source("cover.png"));
            file.open(QIODevice::ReadOnly);
            QByteArray picture;
            QDataStream(&picture, QIODevice::WriteOnly)
                << quint32(3) << QByteArray("image/png") << QByteArray("") << quint32(64) << quint32(64) << quint32(24)
                << quint32(0) << file.readAll();
            arguments += QStringList{"-metadata", "METADATA_BLOCK_PICTURE=" + picture.toBase64()};
        } else if (!path.endsWith("wav")) {
            arguments +=
                QStringList{"-i", source("cover.png"), "-map", "2:v", "-c:v", "copy", "-disposition:v", "attached_pic"};
        }
        arguments += QStringList{"-map",          "0:a",       "-map_metadata", "1",         "-metadata",
                                 "title=Märchen", "-metadata", "artist=Anna",   "-metadata", "date=2021"};
        if (hasComment)
            arguments += QStringList{"-metadata", "comment=my own"};
        return ffmpeg(arguments + encoder + QStringList{path});
    }

    static bool hasTexts(const QByteArray &tags, bool hasComment)
    {
        const QString lower = QString::fromUtf8(tags).toLower();
        return lower.contains("tag:title=märchen\n") && lower.contains("tag:artist=anna\n") &&
               lower.contains("tag:date=2021\n") && (!hasComment || lower.contains("tag:comment=my own\n"));
    }

    static bool open(TestDocument &document, const QString &path, Profile *profile)
    {
        FileConverterCache cache(nullptr, document.path("Cache.xml"));
        cache.setCacheFolder(document.folder.path());
        return document.files.openFile(path, true, &cache, nullptr, profile);
    }

    QString source(const QString &name) const { return m_folder.filePath(name); }

    QTemporaryDir m_folder;
};

QTEST_GUILESS_MAIN(SavedTagsTest)
#include "SavedTagsTest.moc"
