/*
 * Checks posting, the update search, the installation and the sound font download against an HTTPS
 * server that lives in the test process. A test sets the server's answers, puts its address into
 * the settings or the call and starts the online code. It then compares the requests, the files
 * left in m_folder and the texts that DialogUser collected. Server and client share one thread, so
 * waiting has to keep the event loop running. initTestCase() must come first, because it makes the
 * server's certificate trusted and puts a script in the place of pkexec.
 */
#include "core/AppEngine.h"
#include "foundation/Files.h"
#include "foundation/Version.h"
#include "online/DialogUser.h"
#include "online/Downloader.h"
#include "online/OnlineSettings.h"
#include "online/OnlineTestMain.h"
#include "online/SoundFontDownload.h"
#include "online/TestHttpsServer.h"
#include "online/UpdateCheck.h"
#include "online/UpdateInstaller.h"
#include "support/FileSizeLimit.h"

#include <QCryptographicHash>
#include <QJsonObject>
#include <QLabel>
#include <QProcess>
#include <QProgressBar>
#include <QSettings>

// Lets an Answer travel through the test tables, which keep their cells as QVariant. The macro
// specialises a Qt template and so has to stand outside the unnamed namespace.
Q_DECLARE_METATYPE(TestHttpsServer::Answer)

namespace
{
using Answer = TestHttpsServer::Answer;

// Derived from the running build, so the rows for a newer release stay right when kBuildNumber
// changes.
constexpr int kNextBuild = kBuildNumber + 1;

// Replaces what the file held before. A failing QVERIFY leaves only this function, and the calling
// test goes on with its failure already recorded.
void writeFile(const QString &path, const QByteArray &content)
{
    // QFile creates a missing file but no missing folders.
    createFolderForFile(path);
    QFile file(path);
    QVERIFY(file.open(QIODevice::WriteOnly));
    file.write(content);
}

// A missing file and an empty one both give an empty array. The tests use this to express "nothing
// was installed" and "no font there".
QByteArray readFile(const QString &path)
{
    QFile file(path);
    return file.open(QIODevice::ReadOnly) ? file.readAll() : QByteArray();
}

// A fresh Ed25519 pair for each object. The public half goes into the settings, and sign() makes
// what the server hands out as the signature file.
struct SigningKey {
    EVP_PKEY *pair = EVP_PKEY_Q_keygen(nullptr, nullptr, "ED25519");

    ~SigningKey() { EVP_PKEY_free(pair); }
    QByteArray publicKey() const
    {
        // With a null pointer, i2d_PUBKEY allocates the buffer itself and leaves it to the caller.
        // The QByteArray therefore copies the bytes before they are freed.
        uchar *bytes = nullptr;
        const int size = i2d_PUBKEY(pair, &bytes);
        const QByteArray key(reinterpret_cast<char *>(bytes), size);
        OPENSSL_free(bytes);
        return key;
    }
    QByteArray sign(const QByteArray &content) const
    {
        // An Ed25519 signature has 64 bytes whatever the length of the content. The size passed
        // along holds the room in the buffer first and the written length afterwards.
        QByteArray signature(64, 0);
        std::size_t size = 64;
        EVP_MD_CTX *context = EVP_MD_CTX_new();
        // The digest stays null because Ed25519 brings its own hashing. It also has to sign in a
        // single call, without separate update steps.
        EVP_DigestSignInit(context, nullptr, nullptr, nullptr, pair);
        EVP_DigestSign(context, reinterpret_cast<uchar *>(signature.data()), &size,
                       reinterpret_cast<const uchar *>(content.constData()), std::size_t(content.size()));
        EVP_MD_CTX_free(context);
        return signature;
    }
};
} // namespace

class OnlineTest : public QObject
{
    Q_OBJECT

private slots:
    void initTestCase()
    {
        m_identity.trust();
        // In place of the program that asks for the password: keeps what it was asked to run.
        writeFile(m_folder.filePath("bin/pkexec"), "#!/bin/sh\n[ \"$(cat \"$REFUSE\" 2>/dev/null)\" ] && exit 126\n"
                                                   "cp \"$2\" \"$INSTALLED\"\n");
        // Without the execute permission the search through PATH would pass over the script and go
        // on to a real pkexec.
        QFile::setPermissions(m_folder.filePath("bin/pkexec"), QFile::ReadOwner | QFile::ExeOwner);
        // The folder goes in front so that the script is found first. The rest of PATH must stay,
        // because the script itself calls cat and cp.
        qputenv("PATH", m_folder.filePath("bin").toUtf8() + ':' + qgetenv("PATH"));
        qputenv("INSTALLED", m_folder.filePath("installed").toUtf8());
        // Names a file, not a yes or no, so each row can change the script's behaviour by writing
        // that file. Any text in it makes the script exit with 126 before it copies something.
        qputenv("REFUSE", m_folder.filePath("refuse").toUtf8());
    }
    // Qt Test calls this before each test function and again before each row of its table, so no
    // address or key set by one row reaches the next.
    void init()
    {
        OnlineSettings::current() = OnlineSettings();
        // Clears the store in the temporary folder that runOnlineTest() set through
        // XDG_CONFIG_HOME, not the settings of whoever runs the tests.
        QSettings().clear();
    }

    void shipsWithoutAddresses()
    {
        const QString shipped = RESOURCE_DIR "/OnlineServices.ini";
        const OnlineSettings settings = OnlineSettings::read({shipped});
        QVERIFY(settings.supportPassword.isEmpty());
        QVERIFY(settings.updateServer.isEmpty() && settings.soundFontServer.isEmpty());
        QVERIFY(settings.supportServer.isEmpty() && settings.updatePublicKey.isEmpty());

        // The user's file overrides single values. What isn't HTTPS is as good as nothing.
        const QString own = m_folder.filePath("OnlineServices.ini");
        // The comma, the question mark and the equals sign must all survive the reading. INI
        // readers such as QSettings take an unquoted comma for a list.
        writeFile(own, "[Update]\naddress=https://example.org/a,b?c=d\n[Support]\nserver=http://example.org\n");
        const OnlineSettings both = OnlineSettings::read({shipped, own});
        QCOMPARE(both.updateServer, QUrl("https://example.org/a,b?c=d"));
        QVERIFY(both.supportServer.isEmpty());
        // The user's file names no password, so the value of the first file has to remain.
        QCOMPARE(both.supportPassword, settings.supportPassword);
    }

    void postsForms_data()
    {
        QTest::addColumn<Answer>("answer");
        QTest::addColumn<bool>("succeeds");
        QTest::newRow("answered") << Answer{"{\"n\": 1}"} << true;
        QTest::newRow("refused") << Answer{"{\"n\": 1}", 500} << false;
        // 3 << 20 makes 3145728 spaces. The status is 200, yet the client has to report an error.
        QTest::newRow("endless") << Answer{QByteArray(3 << 20, ' ')} << false;
        // The form would not go along.
        QTest::newRow("redirected") << Answer{"{\"n\": 1}", 302, "/other"} << false;
    }
    void postsForms()
    {
        QFETCH(Answer, answer);
        QFETCH(bool, succeeds);
        TestHttpsServer server(m_identity);
        server.answers = {{"/form", answer}};
        Downloader client;
        const QSignalSpy finished(&client, &Downloader::finished);
        const QSignalSpy failed(&client, &Downloader::networkError);
        client.postForm(server.address("/form"), {{"b", "x y&"}, {"a", "1"}});
        // Either signal ends the wait, so a wrong outcome shows up in the next comparison and not
        // as a timeout.
        QTRY_COMPARE(finished.count() + failed.count(), 1);
        QCOMPARE(finished.count(), succeeds ? 1 : 0);
        // The fields arrive sorted by name, each followed by an ampersand. The value "x y&"
        // becomes x%20y%26, since a bare ampersand would end the field early. The blank line in
        // front shows that nothing else is in the body.
        QVERIFY(server.requests.first().endsWith("\r\n\r\na=1&b=x%20y%26&"));
        QVERIFY(server.requests.first().contains("Accept-Encoding: identity\r\n"));
    }

    void asksCurlOnlyWhenNoServerAnswered()
    {
        // curl knows nothing of the certificates added to Qt's configuration, so it gets this one
        // as a file through its environment variable.
        writeFile(m_folder.filePath("ca.pem"), m_identity.certificate.toPem());
        qputenv("CURL_CA_BUNDLE", m_folder.filePath("ca.pem").toUtf8());
        TestHttpsServer server(m_identity);
        server.answers = {{"/form", {"{\"n\": 1}"}}, {"/error", {"{\"n\": 1}", 500}}};
        QJsonObject result;
        QByteArray answer;
        QVERIFY(Downloader::postWithCurl(server.address("/form"), {{"a", "x y"}}, result, answer));
        QCOMPARE(result.value("n").toInt(), 1);
        QVERIFY(server.requests.first().endsWith("\r\n\r\na=x%20y&"));
        // Status 500 is an answer too, so the fallback has to leave it at that. A second attempt
        // through curl would make the count below 3.
        QVERIFY(!Downloader::postWithFallback(server.address("/error"), {}, result, answer));
        QCOMPARE(server.requests.size(), 2); // not posted twice
    }

    void rejectsUnknownCertificates()
    {
        // A new identity for the same address, but trust() was never called for it. The server
        // keeps a copy, so the temporary may end with this line.
        TestHttpsServer server{TestIdentity()};
        server.answers = {{"/form", {"{}"}}};
        QJsonObject result;
        QByteArray answer;
        QVERIFY(!Downloader::postSync(server.address("/form"), {{"password", "secret"}}, result, answer));
        // The connection has to fail during the handshake, before the form with the password is
        // sent.
        QVERIFY(server.requests.isEmpty());
    }

    void offersUpdates_data()
    {
        QTest::addColumn<int>("latest");
        QTest::addColumn<bool>("askedFor");
        QTest::addColumn<int>("lastSeen");
        QTest::addColumn<int>("days");
        QTest::addColumn<bool>("offered");
        // Asking for the search doesn't help here: the build that is already running is not
        // offered.
        QTest::newRow("same build") << kBuildNumber << true << 0 << 100 << false;
        QTest::newRow("first time") << kNextBuild << false << kBuildNumber << 1 << true;
        QTest::newRow("seen yesterday") << kNextBuild << false << kNextBuild << 1 << false;
        // This row and the next enclose the limit: a release seen before stays quiet after 29 days
        // and is offered again after 30.
        QTest::newRow("seen 29 days ago") << kNextBuild << false << kNextBuild << 29 << false;
        QTest::newRow("seen 30 days ago") << kNextBuild << false << kNextBuild << 30 << true;
        QTest::newRow("seen, but asked for") << kNextBuild << true << kNextBuild << 0 << true;
    }
    void offersUpdates()
    {
        QFETCH(int, latest);
        QFETCH(bool, askedFor);
        QFETCH(int, lastSeen);
        QFETCH(int, days);
        // QTEST fetches the expected value from the column "offered" itself, which is why that one
        // has no QFETCH.
        QTEST(UpdateCheck::isOffered(latest, askedFor, lastSeen, days), "offered");
    }

    void saysHowTheSearchWent_data()
    {
        QTest::addColumn<Answer>("answer");
        QTest::addColumn<QString>("said");
        const QString reply = "{\"latestVersion\": {\"buildNumber\": %1}}";
        QTest::newRow("up to date") << Answer{reply.arg(kBuildNumber).toUtf8()} << kProgramVersion;
        QTest::newRow("newer") << Answer{reply.arg(kNextBuild).toUtf8()} << QString("build %1").arg(kNextBuild);
        QTest::newRow("no release named") << Answer{"{}"} << "problem";
        QTest::newRow("server error") << Answer{"", 500} << "problem";
    }
    void saysHowTheSearchWent()
    {
        QFETCH(Answer, answer);
        QFETCH(QString, said);
        TestHttpsServer server(m_identity);
        server.answers = {{"/update", answer}};
        OnlineSettings::current().updateServer = server.address("/update");
        DialogUser user;
        user.onDialog = [&](QDialog &dialog) {
            const QString status = dialog.findChild<QLabel *>("m_status")->text();
            // The timer of DialogUser looks every 5 ms and so can meet the dialog while the search
            // still runs. Without this line the waiting text would be recorded in place of the
            // result.
            if (status.contains("please wait"))
                return;
            user.texts.append(status);
            dialog.reject();
        };
        QWidget window;
        UpdateCheck::run(window);
        // Nothing waits between run() and this line, so the dialog must have been answered inside
        // run(). More than one text would mean that it was seen again after its rejection.
        QCOMPARE(user.texts.size(), 1);
        QVERIFY2(user.texts.first().contains(said), qPrintable(user.texts.first()));
    }

    /// Or it would offer releases that don't start here.
    void tellsTheServerTheSystem()
    {
        QProcess shell;
        // The expected values come from the machine itself, so the test holds on any distribution
        // with this file. Some name no VERSION_ID, and for them "unknown" is expected.
        shell.start("sh", {"-c", ". /etc/os-release; printf %s \"system=$ID&systemVersion=${VERSION_ID:-unknown}\""});
        QVERIFY(shell.waitForFinished());
        TestHttpsServer server(m_identity);
        OnlineSettings::current().updateServer = server.address("/update");
        OnlineSettings::current().forceUpdate = true;
        QWidget window;
        UpdateCheck::runAtStart(window);
        QTRY_COMPARE(server.requests.size(), 1);
        // The encoded form contains no line break, so the part after the last one is the whole
        // body. The names are in alphabetical order, with the two from the shell between product
        // and version.
        QCOMPARE(server.requests.first().split('\n').last(),
                 "platform=linux&product=Tessaline%20Video&" + shell.readAll() + "&version=" + kProgramVersion + '&');
    }

    /// "Install Now" would close the documents that the dialog works on.
    void offersNothingAboveADialog()
    {
        AppEngine engine(false);
        engine.createImplementation(false);
        TestHttpsServer server(m_identity);
        server.answers = {{"/update", {"{\"latestVersion\": {\"buildNumber\": 5436}}"}}};
        OnlineSettings::current().updateServer = server.address("/update");
        OnlineSettings::current().forceUpdate = true;
        QWidget window;
        const DialogUser user;
        QDialog question(&window);
        // open() returns at once and leaves the dialog modal. DialogUser finds it but has no
        // onDialog, so it stays open during the first search.
        question.open();
        UpdateCheck::runAtStart(window);
        // The search is over when the window has no Downloader among its children. Comparing the
        // texts earlier would pass merely because the answer hadn't come yet.
        QTRY_VERIFY(!window.findChild<Downloader *>());
        QCOMPARE(user.texts, QStringList());
        question.close();
        // The same search without the dialog does bring a box, which proves that the silence
        // before was due to the dialog.
        UpdateCheck::runAtStart(window);
        QTRY_COMPARE(user.texts.size(), 1);
    }

    void installsOnlySignedUpdates_data()
    {
        QTest::addColumn<QString>("fileName");
        QTest::addColumn<Answer>("release");
        QTest::addColumn<bool>("refused");
        QTest::addColumn<QString>("said"); // empty: installed
        const QByteArray good = "the release";
        QTest::newRow("signed") << "release.tar" << Answer{good} << false << "";
        // The folders in the name must neither stop the installation nor decide where the download
        // is written.
        QTest::newRow("signed, name with folders") << "../../release.tar" << Answer{good} << false << "";
        QTest::newRow("password refused") << "release.tar" << Answer{good} << true << "password";
        // As long as the signed text and different in one letter, so only the signature can tell
        // them apart.
        QTest::newRow("tampered with") << "release.tar" << Answer{"the Release"} << false << "signature";
        // The body has 7 bytes and 4 more are announced, which makes the 11 of "the release". The
        // connection ends before they come.
        QTest::newRow("cut off") << "release.tar" << Answer{"the rel", 200, "", 4} << false << "closed";
        QTest::newRow("empty") << "release.tar" << Answer{""} << false << "empty";
        QTest::newRow("missing") << "release.tar" << Answer{"", 404} << false << "release";
        // The first letter is left out so that the word matches at the start of a sentence and
        // within one.
        QTest::newRow("redirected to HTTP")
            << "release.tar" << Answer{"", 302, "http://127.0.0.1/release"} << false << "nsecure";
        QTest::newRow("no name") << "" << Answer{good} << false << "names no file";
        // The part after the last slash is "..", which is a folder and can't serve as a file name.
        QTest::newRow("climbing name") << "x/.." << Answer{good} << false << "names no file";
    }
    void installsOnlySignedUpdates()
    {
        QFETCH(QString, fileName);
        QFETCH(Answer, release);
        QFETCH(bool, refused);
        QFETCH(QString, said);
        const SigningKey key;
        OnlineSettings::current().updatePublicKey = key.publicKey();
        TestHttpsServer server(m_identity);
        // The signature belongs to "the release" in all rows, whatever the server delivers as the
        // release itself.
        server.answers = {{"/release", release}, {"/release.sig", {key.sign("the release")}}};
        writeFile(m_folder.filePath("refuse"), refused ? "yes" : "");
        // A copy left by the row before would look like an installation that should not have
        // happened.
        QFile::remove(m_folder.filePath("installed"));

        DialogUser user;
        const bool installed = downloadAndInstall(nullptr, {kNextBuild, fileName, server.address("/release")});
        QCOMPARE(installed, said.isEmpty());
        QCOMPARE(readFile(m_folder.filePath("installed")), QByteArray(installed ? "the release" : ""));
        QCOMPARE(user.texts.size(), installed ? 0 : 1);
        // After a success the list is empty and first() must not be called, so the condition stops
        // before it and the message uses join().
        QVERIFY2(installed || user.texts.first().contains(said), qPrintable(user.texts.join('\n')));
    }

    void installerReplacesTheProgram_data()
    {
        QTest::addColumn<QByteArray>("here");  // what a program that starts here has, …
        QTest::addColumn<QByteArray>("there"); // … and the release instead
        QTest::newRow("made here") << QByteArray("libc.so.6") << QByteArray("libc.so.6");
        // Both names in a row have the same length, so the replacement shifts nothing in the
        // executable and only the one requirement changes.
        QTest::newRow("needs another library") << QByteArray("libc.so.6") << QByteArray("libc.so.9");
        QTest::newRow("needs a newer library") << QByteArray("GLIBC_2.") << QByteArray("GLIBC_9.");
        // The byte after "ELF" gives the class of the file: 2 stands for 64 bits and 1 for 32.
        QTest::newRow("needs another processor") << QByteArray("ELF\x02") << QByteArray("ELF\x01");
    }
    void installerReplacesTheProgram()
    {
        QFETCH(QByteArray, here);
        QFETCH(QByteArray, there);
        const QString release = m_folder.filePath("release.tar");
        const QString installed = m_folder.filePath("program/");
        // The system's shell serves as the program, as it is certain to start here. Each
        // occurrence is replaced, and in the row "made here" nothing changes.
        const QByteArray program = readFile("/bin/sh").replace(here, there);
        // Each file contains the name of its folder, so reading it later tells whether it came
        // from the old program or from the release.
        for (const char *version : {"program/", "release/"}) {
            writeFile(m_folder.filePath(QString(version) + "bin/tessaline-video"), version);
            writeFile(m_folder.filePath(QString(version) + "Resources/picture"), version);
        }
        writeFile(m_folder.filePath("release/bin/tessaline-video"), program);
        // QFile::copy() overwrites nothing and would fail on the script of the row before.
        QFile::remove(installed + "Resources/update.sh");
        QVERIFY(QFile::copy(RESOURCE_DIR "/update.sh", installed + "Resources/update.sh"));
        // With -C the archive holds bin and Resources at its top, without the path of the
        // temporary folder.
        QCOMPARE(QProcess::execute("tar", {"-cf", release, "-C", m_folder.filePath("release"), "bin", "Resources"}), 0);
        const auto install = [&](const QString &digest) {
            return QProcess::execute("sh", {installed + "Resources/update.sh", release, "Tessaline Video", digest});
        };
        // The digest has the right length but belongs to another content. The script has to fail
        // and leave the program as it was.
        QVERIFY(install(QString(64, '0')) != 0);
        QCOMPARE(readFile(installed + "bin/tessaline-video"), QByteArray("program/"));
        const bool starts = here == there;
        QCOMPARE(install(fileHash(release)) == 0, starts);
        QCOMPARE(readFile(installed + "bin/tessaline-video"), starts ? program : QByteArray("program/"));
        QCOMPARE(readFile(installed + "Resources/picture"), QByteArray(starts ? "release/" : "program/"));
        // Hidden entries count as well. Only bin and Resources may remain, so neither success nor
        // failure leaves a backup or an unpacked folder behind.
        QCOMPARE(QDir(installed).entryList(QDir::AllEntries | QDir::Hidden | QDir::NoDotAndDotDot).size(), 2);
    }

    void keepsTheUsersOwnSoundFont_data()
    {
        QTest::addColumn<QByteArray>("present");
        QTest::addColumn<bool>("wanted");
        QTest::newRow("none") << QByteArray() << true;
        QTest::newRow("published") << QByteArray("sound font") << false;
        // Has 10 bytes like the published font but another digest, so it is fetched again. The
        // user's own font below has 12 bytes and must stay.
        QTest::newRow("damaged") << QByteArray("sound Font") << true;
        QTest::newRow("the user's own") << QByteArray("another font") << false;
    }
    void keepsTheUsersOwnSoundFont()
    {
        QFETCH(QByteArray, present);
        // Also removes the file, so the row "none" really starts without one.
        const SoundFont font = publishedFont({});
        if (!present.isEmpty())
            writeFile(font.path, present);
        QTEST(isSoundFontWanted(font), "wanted");
        QCOMPARE(readFile(font.path), present);
    }

    void downloadsSoundFont_data()
    {
        QTest::addColumn<Answer>("first");
        QTest::addColumn<bool>("cancels");
        QTest::addColumn<int>("limit"); // bytes that the disk takes
        QTest::addColumn<QString>("said");
        const Answer good{"sound font"};
        QTest::newRow("at once") << good << false << 0 << "";
        // Announces 6 bytes and sends 5, so the download hangs until it is cancelled.
        QTest::newRow("cancelled") << Answer{"sound", 200, "", 0, true} << true << 0 << "could not";
        // 10 bytes as expected, so only the digest gives it away. The next row sends 19 and fails
        // by its size.
        QTest::newRow("wrong digest") << Answer{"Sound font"} << false << 0 << "damaged";
        QTest::newRow("too large") << Answer{"sound font and more"} << false << 0 << "larger";
        QTest::newRow("full disk") << good << false << 4 << "written";
        QTest::newRow("server error") << Answer{"", 500} << false << 0 << "could not";
    }
    void downloadsSoundFont()
    {
        QFETCH(Answer, first);
        QFETCH(bool, cancels);
        QFETCH(int, limit);
        QFETCH(QString, said);
        TestHttpsServer server(m_identity);
        server.answers = {{"/font", first}};
        const SoundFont font = publishedFont(server.address("/font"));
        // A damaged copy stays until there is a better one.
        writeFile(font.path, "sound Font");

        DialogUser user({"Cancel"});
        user.onDialog = [&](QDialog &dialog) {
            auto *bar = dialog.findChild<QProgressBar *>("downloadProgressBar");
            // Waits until the server has the request, so that the cancelling hits a running
            // transfer.
            if (cancels && bar && !server.requests.isEmpty())
                dialog.reject();
        };
        {
            // The limit ends with this block. The second download below has to write all 10 bytes.
            std::unique_ptr<FileSizeLimit> fullDisk;
            if (limit > 0)
                fullDisk = std::make_unique<FileSizeLimit>(limit);
            QCOMPARE(downloadSoundFont(nullptr, font), said.isEmpty());
        }
        QCOMPARE(user.texts.size(), said.isEmpty() ? 0 : 1);
        QVERIFY2(said.isEmpty() || user.texts.first().contains(said), qPrintable(user.texts.join('\n')));
        QCOMPARE(readFile(font.path), QByteArray(said.isEmpty() ? "sound font" : "sound Font"));
        QVERIFY(!QFile::exists(font.path + ".part"));

        // The next start, or "Retry", begins anew.
        server.answers = {{"/font", {"sound font"}}};
        // The handler holds this variable by reference and is still active. Left at true, it would
        // cancel the second download too.
        cancels = false;
        QVERIFY(said.isEmpty() || downloadSoundFont(nullptr, font));
        QVERIFY(!isSoundFontWanted(font));
    }

private:
    // Describes a font with the content "sound font", which has 10 bytes. It deletes the file at
    // that path, so call it before writing a copy there.
    SoundFont publishedFont(const QUrl &address)
    {
        const QString digest = QCryptographicHash::hash("sound font", QCryptographicHash::Sha256).toHex();
        const QString path = m_folder.filePath("SoundFont/font.sf2");
        QFile::remove(path);
        return {address, 10, digest, path};
    }

    const QTemporaryDir m_folder;
    // One key pair serves all tests, so the slow RSA generation runs once, apart from the test
    // that needs a stranger.
    const TestIdentity m_identity;
};

int main(int argc, char **argv)
{
    return runOnlineTest<OnlineTest>(argc, argv);
}

#include "OnlineTest.moc"
