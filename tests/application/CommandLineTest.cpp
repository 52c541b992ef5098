// Runs the program itself with command lines that end it at once.

#include "foundation/Version.h"

#include <QDir>
#include <QFile>
#include <QProcess>
#include <QTemporaryDir>
#include <QtTest>

// run() replaces m_output and m_errors each time, so a test looks at them before its next run.
// What the program stores stays in m_home, and later runs of the same object find it there.
class CommandLineTest : public QObject
{
    Q_OBJECT

private slots:
    void answersAndEnds_data();
    void answersAndEnds();
    void keepsTheLogOfACrash();
    void survivesThatNobodyReadsItsMessages();

private:
    /// Answers the exit code; -1 when the program goes on.
    int run(const QStringList &arguments);

    // Shared by all calls of run() and removed together with the test object. keepsTheLogOfACrash
    // needs this: its three runs have to meet the same log.
    QTemporaryDir m_home;
    QByteArray m_output;
    QByteArray m_errors;
};

int CommandLineTest::run(const QStringList &arguments)
{
    QProcess program;
    QProcessEnvironment environment = QProcessEnvironment::systemEnvironment();
    // All four lead to the same folder, so the test finds the log directly below m_home, without a
    // .local/share in between.
    for (const char *variable : {"HOME", "XDG_CONFIG_HOME", "XDG_DATA_HOME", "XDG_CACHE_HOME"})
        environment.insert(variable, m_home.path());
    // A program of X there too: asking for Wayland first would leave a message.
    environment.insert("XDG_SESSION_TYPE", "wayland");
    // On a remote terminal too.
    if (arguments.contains("--help")) {
        // Only the long form gets here. The row with -h keeps its display, so help is tested both
        // with and without one.
        for (const char *variable : {"DISPLAY", "WAYLAND_DISPLAY", "QT_QPA_PLATFORM"})
            environment.remove(variable);
    }
    program.setProcessEnvironment(environment);
    program.start(PROGRAM, arguments);
    // False after 20 seconds, and also when the program could not be started at all. A program
    // that still runs is killed when the QProcess goes out of scope.
    const bool ended = program.waitForFinished(20000);
    m_output = program.readAllStandardOutput();
    m_errors = program.readAllStandardError();
    // An end by a signal gives -1 too, so a crash cannot pass for an exit code of 0 or 1.
    return ended && program.exitStatus() == QProcess::NormalExit ? program.exitCode() : -1;
}

void CommandLineTest::answersAndEnds_data()
{
    QTest::addColumn<QStringList>("arguments");
    QTest::addColumn<int>("exitCode");
    QTest::addColumn<QByteArray>("output");
    QTest::addColumn<QByteArray>("errors");
    // Compared byte for byte, blank lines included. PROGRAM is a string literal and is joined at
    // compile time; the version is a constant and has to be added as a QByteArray.
    const QByteArray help = "Usage: " PROGRAM " [options] file(s)\n"
                            "Tessaline Video " +
                            QByteArray(kProgramVersion) +
                            "\n"
                            "\n"
                            "Options:\n"
                            "  -h, --help      Displays this help.\n"
                            "  -s, --safemode  Start in safe mode.\n"
                            "  -r, --record    Start recording immediately.\n"
                            "\n"
                            "Arguments:\n"
                            "  file(s)         The file or files to open\n"
                            "\n";
    QTest::newRow("help") << QStringList{"--help"} << 0 << help << QByteArray();
    // Other options and a file stand around -h, and still nothing but the help may come out.
    QTest::newRow("help among others") << QStringList{"-r", "-l", "5", "-h", "a.wav"} << 0 << help << QByteArray();
    QTest::newRow("no crash to report") << QStringList{"--crash"} << 0 << QByteArray() << QByteArray();
    // The message names this option without its dashes, while the one for a missing value keeps
    // them. Both go to the error channel and leave the output empty.
    QTest::newRow("unknown option") << QStringList{"--useAngle"} << 1 << QByteArray()
                                    << QByteArray("Tessaline Video: Unknown option 'useAngle'.\n");
    QTest::newRow("missing value") << QStringList{"--forceUpdateURL"} << 1 << QByteArray()
                                   << QByteArray("Tessaline Video: Missing value after '--forceUpdateURL'.\n");
}

void CommandLineTest::answersAndEnds()
{
    QFETCH(QStringList, arguments);
    QFETCH(int, exitCode);
    // Has to come first: it fills the two members that QTEST then compares with the columns of the
    // row.
    QCOMPARE(run(arguments), exitCode);
    QTEST(m_output, "output");
    QTEST(m_errors, "errors");
}

void CommandLineTest::keepsTheLogOfACrash()
{
    // The file names only mark the runs in the log. After the third run, the log has to hold that
    // run and the one before it, but no longer the first.
    QCOMPARE(run({"--help", "old"}), 0);
    QCOMPARE(run({"--help", "crashed"}), 0);
    QCOMPARE(run({"--crash"}), 0);
    QFile log(m_home.filePath("Quorvel Software/Tessaline Video/TessalineVideo.log"));
    QVERIFY(log.open(QIODevice::ReadOnly));
    const QByteArray text = log.readAll();
    QVERIFY(!text.contains(": old"));
    QVERIFY(text.contains(": crashed") && text.contains(": --crash"));
}

void CommandLineTest::survivesThatNobodyReadsItsMessages()
{
    QProcess program;
    program.start(PROGRAM, {"--help"});
    QVERIFY(program.waitForStarted());
    program.closeReadChannel(QProcess::StandardOutput);
    QVERIFY(program.waitForFinished());
    // Only the kind of end counts here: any exit code passes, an end by a signal does not.
    QCOMPARE(program.exitStatus(), QProcess::NormalExit);
}

QTEST_GUILESS_MAIN(CommandLineTest)
#include "CommandLineTest.moc"
