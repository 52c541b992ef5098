/*
 * Checks the file helpers on real files: what they write, how they report errors, and that a
 * failed write, copy or move leaves the old content whole. Each test gets a temporary folder of
 * its own, in which path and stdPath place their names. Failures are provoked with a limit on file
 * size, with missing rights and with a device that is full. The small helpers read and write
 * through the tested functions themselves, so an error there shows up in many tests.
 */
#include "foundation/Files.h"
#include "foundation/Compression.h"
#include "foundation/Paths.h"
#include "support/FileSizeLimit.h"
#include "xml/Exceptions.h"
#include "xml/TextFiles.h"

#include <QtTest>

#include <sys/syscall.h>
#include <unistd.h>

namespace
{

constexpr uid_t kNobody = 65534;

/// Root may write everywhere: while one exists, this thread has the rights of a user without any.
class WithoutRights
{
public:
    WithoutRights()
    {
        // The direct system call changes this thread only, while the library function of that name
        // would change all threads. The saved id stays 0, which is what allows the way back.
        if (m_isRoot)
            syscall(SYS_setresuid, kNobody, kNobody, 0);
    }
    ~WithoutRights()
    {
        if (m_isRoot)
            syscall(SYS_setresuid, 0, 0, 0);
    }
    // A copy would give the rights back at its own end, while the first object still promises that
    // there are none.
    WithoutRights(const WithoutRights &) = delete;
    WithoutRights &operator=(const WithoutRights &) = delete;

private:
    // Read before the constructor gives the rights up. Asking again later would name the other
    // user, and the destructor would do nothing.
    const bool m_isRoot = geteuid() == 0;
};

// A file that cannot be read throws, so a missing file cannot pass for an empty one.
QByteArray content(const QString &path)
{
    std::string bytes;
    readFileBytes(path.toUtf8().constData(), bytes);
    return QByteArray::fromStdString(bytes);
}

// Makes missing folders first, so names such as "real/settings.qn" work, and replaces a file that
// is already there.
void create(const QString &path, const QByteArray &bytes = "old")
{
    createFolderForFile(path);
    replaceFileContent(path, bytes);
}

// Gives an empty text when writing succeeds. Exceptions of other types pass through and fail the
// test.
std::string errorOfWriting(const QString &path, const QByteArray &bytes)
{
    try {
        replaceFileContent(path, bytes);
    } catch (const IOException &error) {
        return error.what();
    }
    return {};
}

int entryCount(const QString &folder)
{
    // Hidden entries count too, so a temporary file left behind is noticed.
    return QDir(folder).entryList(QDir::AllEntries | QDir::Hidden | QDir::NoDotAndDotDot).size();
}

} // namespace

class FilesTest : public QObject
{
    Q_OBJECT

private slots:
    void init() { m_folder = std::make_unique<QTemporaryDir>(); }
    void cleanup() { m_folder.reset(); }

    void writersUseTheirEncodings();
    void fullDiskLeavesOldFile();
    void foldersWithoutRights();
    void devicesAndLinksAreWrittenThrough();
    void failedMoveLeavesBothFiles();
    void movesAndCopies();
    void copiesFolders();
    void uniqueNames_data();
    void uniqueNames();
    void compresses();
    void verifiesDownloads();
    void readsNumbers();
    void paths();
    void runsPrograms();

private:
    QString path(const QString &name) const { return m_folder->filePath(name); }
    std::string stdPath(const QString &name) const { return path(name).toStdString(); }

    std::unique_ptr<QTemporaryDir> m_folder;
};

void FilesTest::writersUseTheirEncodings()
{
    const std::string file = stdPath("a.txt");
    writeTextFile(file, std::string("a\n"));
    // The byte order mark and two characters in UTF-16 make 6 bytes. The length is given because
    // the text contains zeros, at which it would otherwise end.
    QCOMPARE(content(path("a.txt")), QByteArray("\xFF\xFE"
                                                "a\0\n\0",
                                                6));
    // Three bytes go in, but the UTF-8 writer stops at the zero, so only the "a" follows the mark.
    writeUtf8File(file.c_str(), std::string("a\0b", 3));
    QCOMPARE(content(path("a.txt")), QByteArray("\xEF\xBB\xBF"
                                                "a"));
    writeFileBytes(file.c_str(), "a");
    QCOMPARE(content(path("a.txt")), QByteArray("a"));

    // Holds what is easily lost on the way: a character that needs two UTF-16 units, a Windows
    // line end, a tab and a zero.
    const QString text = QString::fromUtf8("\xF0\x9D\x84\x9E\r\n\t") + QChar(0) + "end";
    writeTextFile(path("b.txt"), text);
    QString read;
    QVERIFY(readTextFile(path("b.txt"), read));
    QCOMPARE(read, text);
    QVERIFY(!readTextFile(path("missing"), read));
    // A failed read leaves the text of the caller as it was.
    QCOMPARE(read, text);
    QVERIFY_EXCEPTION_THROWN(readFileBytes("/nowhere/x", *std::make_unique<std::string>()), IOException);
}

void FilesTest::fullDiskLeavesOldFile()
{
    create(path("settings.qn"));
    // Both sizes are above the limit of 1000. A small content can wait in a buffer and fail only
    // when it is flushed, a large one fails while it is written.
    for (const int size : {2000, 100000}) {
        std::string error;
        {
            // The limit ends with this block, before the results are looked at.
            const FileSizeLimit limit(1000);
            error = errorOfWriting(path("settings.qn"), QByteArray(size, 'x'));
        }
        QVERIFY2(error.find(stdPath("settings.qn")) != std::string::npos, error.c_str());
    }
    QCOMPARE(content(path("settings.qn")), QByteArray("old"));
    // Only the old file may be left, with no half-written one beside it.
    QCOMPARE(entryCount(m_folder->path()), 1);
    // On Linux this device answers each write with "no space left".
    QVERIFY(!errorOfWriting("/dev/full", "x").empty());
}

void FilesTest::foldersWithoutRights()
{
    const QString missing = "/nowhere/settings.qn";
    QCOMPARE(errorOfWriting(missing, "x"),
             std::string("ERROR: Could not open file: /nowhere/settings.qn for writing."));

    create(path("locked"));
    create(path("open"));
    QFile::setPermissions(path("locked"), QFile::ReadOwner | QFile::ReadOther);
    // In Qt's permissions the four hex digits stand for owner, user, group and others. 6 is read
    // and write, 5 is read and enter.
    QFile::setPermissions(path("open"), QFile::Permissions(0x6666));
    // Nobody may create files in this folder now, so new content cannot be prepared beside the old
    // file.
    QFile::setPermissions(m_folder->path(), QFile::Permissions(0x5555));
    std::string newError, lockedError, fullError, openError;
    {
        const WithoutRights rights;
        // The errors are only collected here and checked after the block, when the rights are
        // back.
        newError = errorOfWriting(path("new"), "x");
        lockedError = errorOfWriting(path("locked"), "x");
        {
            const FileSizeLimit limit(1000);
            // This file may be written, but the content does not fit. The old content must survive
            // although no second file can be made in the folder.
            fullError = errorOfWriting(path("open"), QByteArray(100000, 'x'));
        }
    }
    QVERIFY(!newError.empty());
    QVERIFY(!lockedError.empty());
    QVERIFY(!fullError.empty());
    QCOMPARE(content(path("locked")), QByteArray("old"));
    QCOMPARE(content(path("open")), QByteArray("old"));
    {
        const WithoutRights rights;
        // Content that fits must get into the file even though its folder is locked.
        openError = errorOfWriting(path("open"), "n");
    }
    QCOMPARE(openError, std::string());
    QCOMPARE(content(path("open")), QByteArray("n"));
    // Without the right to write in the folder, its files could not be deleted at the end of the
    // test.
    QFile::setPermissions(m_folder->path(), QFile::Permissions(0x7700));
}

void FilesTest::devicesAndLinksAreWrittenThrough()
{
    create(path("real/settings.qn"));
    QVERIFY(QFile::link(path("real/settings.qn"), path("link.qn")));
    // Writing to a link must change the file it points to and keep the link.
    create(path("link.qn"), "new");
    QVERIFY(QFileInfo(path("link.qn")).isSymLink());
    QCOMPARE(content(path("real/settings.qn")), QByteArray("new"));
    QCOMPARE(errorOfWriting("/dev/null", "x"), std::string());
    // The device must still be a device, not an ordinary file put in its place.
    QVERIFY(!QFileInfo("/dev/null").isFile());
}

void FilesTest::failedMoveLeavesBothFiles()
{
    // A file cannot be renamed onto another volume, so moving it means copying, and only a copy
    // can fail half way. On a single volume the test would show nothing and is skipped.
    const QTemporaryDir elsewhere("/dev/shm/files-test-XXXXXX");
    if (!elsewhere.isValid() || QStorageInfo(elsewhere.path()) == QStorageInfo(m_folder->path()))
        QSKIP("There is no second volume here.");
    const QString source = elsewhere.filePath("take.wav");
    create(source, QByteArray(100000, 's'));
    create(path("take.wav"));
    {
        const FileSizeLimit limit(1000);
        QVERIFY(!moveFile(source.toStdString(), stdPath("take.wav"), true));
        QVERIFY(!copyFile(source.toStdString(), stdPath("take.wav"), true));
        // A target that did not exist before must not appear as a fragment, which the count below
        // checks.
        QVERIFY(!copyFile(source.toStdString(), stdPath("new.wav"), false));
    }
    QCOMPARE(content(path("take.wav")), QByteArray("old"));
    QCOMPARE(entryCount(m_folder->path()), 1);
    // The same move works without the limit, which also shows that the failed one left the source
    // in place.
    QVERIFY(moveFile(source.toStdString(), stdPath("take.wav"), true));
    QCOMPARE(content(path("take.wav")).size(), 100000);
    QVERIFY(!fileExists(source));
}

void FilesTest::movesAndCopies()
{
    create(path("a"), "a");
    create(path("b"), "b");
    QVERIFY(!moveFile(stdPath("a"), stdPath("b"), false));
    QVERIFY(!copyFile(stdPath("a"), stdPath("b"), false));
    QCOMPARE(content(path("b")), QByteArray("b"));
    QVERIFY(copyFile(stdPath("a"), stdPath("b"), true));
    QCOMPARE(content(path("b")), QByteArray("a"));
    // The target must not be removed before it is known that there is a source.
    QVERIFY(!moveFile(stdPath("missing"), stdPath("b"), true));
    QVERIFY(fileExists(path("b")));
    // Both names mean the same file. Clearing the target first would destroy the only copy.
    QVERIFY(moveFile(stdPath("a"), stdPath("./a"), true));
    QCOMPARE(content(path("a")), QByteArray("a"));
    QVERIFY(moveFile(stdPath("a"), stdPath("c"), false));
    QVERIFY(!fileExists(path("a")));
    // To QDir an empty path is the current folder, so it must be refused here.
    QVERIFY(!removeFolder(""));
}

void FilesTest::copiesFolders()
{
    create(path("from/a"), "new");
    create(path("from/sub/b"), "new");
    create(path("from/.hidden"), "new");
    // The target folder has to exist. It does so only after the next line has made a file in it.
    QVERIFY(!copyFolder(path("from"), path("to"), false));
    create(path("to/a"), "old");
    // Without overwriting, an existing file is kept and the copy still succeeds. Subfolders are
    // made as needed, and hidden files are left out.
    QVERIFY(copyFolder(path("from"), path("to"), false));
    QCOMPARE(content(path("to/a")), QByteArray("old"));
    QCOMPARE(content(path("to/sub/b")), QByteArray("new"));
    QVERIFY(!fileExists(path("to/.hidden")));
    QVERIFY(copyFolder(path("from"), path("to"), true));
    QCOMPARE(content(path("to/a")), QByteArray("new"));
}

void FilesTest::uniqueNames_data()
{
    QTest::addColumn<QStringList>("existing");
    QTest::addColumn<QString>("unique");
    // The first existing name is the one asked for. The expected name also serves as the name of
    // the row.
    const auto row = [](const QStringList &existing, const char *unique) {
        QTest::newRow(unique) << existing << QString(unique);
    };
    row({"take.wav", "take_1.wav", "take_2.wav"}, "take_3.wav");
    row({"take7.wav"}, "take_8.wav");
    row({"shot_09.png"}, "shot_10.png");
    // The 17 belongs to a date and is not counted up, so a counter is added. In the next row the 3
    // after the date is such a counter.
    row({"Recording 2020-05-17.wav"}, "Recording 2020-05-17_1.wav");
    row({"Recording 2020-05-17_3.wav"}, "Recording 2020-05-17_4.wav");
    // Two digits after a date are part of the name too, unlike the single one above.
    row({"tsl2020-05-17_03.png", "tsl2020-05-17_03_1.png"}, "tsl2020-05-17_03_2.png");
    row({"Export.tar.gz"}, "Export.tar_1.gz");
    // The 3 of "mp3" is no counter either, since it belongs to a suffix inside the name.
    row({"take.mp3.png"}, "take.mp3_1.png");
    row({"take.mp3_1.png"}, "take.mp3_2.png");
    row({"2020.wav"}, "_2021.wav");
    row({"README"}, "README");
    // This number is too large to count on from, so it is dropped and counting starts at 1. The
    // next row goes one past the largest signed 32-bit number without turning negative.
    row({"take99999999999.wav"}, "take_1.wav");
    row({"last2147483647.wav"}, "last_2147483648.wav");
}

void FilesTest::uniqueNames()
{
    QFETCH(QStringList, existing);
    QFETCH(QString, unique);
    for (const QString &name : existing)
        create(path(name));
    QCOMPARE(uniqueFileName(path(existing.first())), path(unique));
    QCOMPARE(uniqueFileName(path("free.wav")), path("free.wav"));
}

void FilesTest::compresses()
{
    std::string packed, unpacked;
    QVERIFY(compressString("", packed));
    // Even an empty text gives a complete stream of 8 bytes, which unpacks to an empty text again.
    QCOMPARE(packed, std::string("\x78\xDA\x03\0\0\0\0\x01", 8));
    QVERIFY(uncompressString(packed, unpacked));
    QVERIFY(unpacked.empty());

    std::string text;
    // The largest product is 49999 * 7919 = 395942081, which fits an int.
    for (int i = 0; i < 50000; ++i)
        text += std::to_string(i * 7919);
    QVERIFY(compressString(text, packed));
    QVERIFY(uncompressString(packed, unpacked));
    QVERIFY(unpacked == text);
    // Half a stream is reported as a failure, but what was unpacked until then must be a true
    // beginning of the text.
    QVERIFY(!uncompressString(packed.substr(0, packed.size() / 2), unpacked));
    QVERIFY(text.compare(0, unpacked.size(), unpacked) == 0);
    // No bytes at all are not a stream, unlike the packed empty text above.
    QVERIFY(!uncompressString("", unpacked));
}

void FilesTest::verifiesDownloads()
{
    create(path("font.sf2"), "abc");
    // The SHA-256 of "abc". Size and hash must both match: each of the next two failures has just
    // one of them wrong.
    const char *hash = "ba7816bf8f01cfea414140de5dae2223b00361a396177a9cb410ff61f20015ad";
    QVERIFY(verifyFile(path("font.sf2"), 3, hash));
    QVERIFY(!verifyFile(path("font.sf2"), 4, hash));
    QVERIFY(!verifyFile(path("font.sf2"), 3, "00"));
    QCOMPARE(fileHash(path("missing")), QString());
}

void FilesTest::readsNumbers()
{
    create(path("numbers.txt"), "1.5\r\n\r\n-2\n3e2");
    // The 9 must be gone afterwards, since reading replaces the old numbers. The empty line is
    // skipped, and both kinds of line end are accepted.
    std::vector<double> numbers{9};
    QCOMPARE(readNumbersFile(stdPath("numbers.txt").c_str(), numbers), 3);
    QCOMPARE(numbers, (std::vector<double>{1.5, -2, 300}));
    create(path("numbers.txt"), "1\nx");
    QVERIFY_EXCEPTION_THROWN(readNumbersFile(stdPath("numbers.txt").c_str(), numbers), std::invalid_argument);
}

void FilesTest::paths()
{
    // The function gets variables because it also writes the cleaned paths back, as the check of a
    // shows.
    std::string a = "/tmp/x/", b = "/tmp/./y/../x";
    QVERIFY(isSamePath(a, b));
    QCOMPARE(a, std::string("/tmp/x"));
    // An empty text becomes the root here, while the QString function below leaves it empty.
    QCOMPARE(withTrailingSlash(""), std::string("/"));
    QCOMPARE(withTrailingSeparator(""), QString());
    // Only one separator is taken off, not the whole run.
    QCOMPARE(removeTrailingSeparator("a//"), std::string("a/"));
    QCOMPARE(replaceSuffix("take.wav", "mp3"), std::string("take.mp3"));
    QCOMPARE(replaceSuffix("/a/song.take1.wav", "mp3"), std::string("/a/song.take1.mp3"));
    QCOMPARE(replaceSuffix("/take.wav", "mp3"), std::string("/take.mp3"));
    QCOMPARE(fileNameOf("/a/b/song.take1.wav"), std::string("song.take1.wav"));
    QCOMPARE(fileNameOf("/a/b/song.take1.wav", false), std::string("song.take1"));
    QCOMPARE(fileSuffix("/a/b/song.take1.wav"), std::string("wav"));
    QCOMPARE(folderOf("/a/b/song.wav"), std::string("/a/b"));
    // The path is relative to the folder of the first file, /a/b, and not to the file itself.
    QCOMPARE(relativePath("/a/b/list.qn", "/a/c/song.wav"), std::string("../c/song.wav"));
    std::string drive, folder, name, suffix;
    splitPath("/a/b/song.take1.wav", drive, folder, name, suffix);
    // There is no drive in this path, so that part is empty. The folder keeps its last slash, and
    // the suffix comes without its dot.
    QCOMPARE(drive + "|" + folder + "|" + name + "|" + suffix, std::string("|/a/b/|song.take1|wav"));

    // The slash at the end makes the whole path a folder, so "er" is created too.
    QVERIFY(createFolderForFile(path("deep/er/")));
    QVERIFY(QFileInfo(path("deep/er")).isDir());
    const std::string temp = createTempFileName();
    // Only a name is made up. The file itself is not created.
    QVERIFY(temp.size() > tempFolderPath().size() && !fileExists(temp));
}

void FilesTest::runsPrograms()
{
    // The exit code of the program comes back as it is, and -2 means that it could not be started.
    QCOMPARE(runProgram("sh -c \"exit 3\"", true), 3);
    QCOMPARE(runProgram("/nowhere/program", true), -2);
}

QTEST_GUILESS_MAIN(FilesTest)
#include "FilesTest.moc"
