/*
 * Writes through the global logging functions into a file in a temporary folder, then reads that
 * file back and compares its lines. The logger is one shared instance, so init() reopens it with
 * an emptied file before the tests; the first one is left out because it needs a logger that was
 * never opened. Two tests also cover the system report, resource paths and type names, which need
 * the application object made by the main macro.
 */
#include "foundation/Logger.h"
#include "system/Platform.h"
#include "system/SystemInfo.h"
#include "xml/TextFiles.h"

#include <QtTest>

#include <thread>
#include <vector>

namespace ns
{
// A declaration is enough, as typeid is applied to a pointer to it.
class FileSession;
}

class LoggerTest : public QObject
{
    Q_OBJECT

private slots:
    void init();

    void dropsLinesBeforeItIsOpened();
    void writesLines();
    void dropsRepeatedAndMinorLines();
    void appendsOrTruncates();
    void cutsLongLines();
    void keepsLinesOfThreadsApart();
    void reportsTheSystem();
    void findsResources();
    void namesTypes();

private:
    /// Without date and time, which begin every line.
    QStringList lines() const;

    QTemporaryDir m_folder;
    // Initialised from m_folder, which must therefore be declared first. The folder "new" does not
    // exist yet, so opening the log has to create it.
    std::string m_path = m_folder.filePath("new/Test.log").toStdString();
};

void LoggerTest::init()
{
    if (QByteArray(QTest::currentTestFunction()) != "dropsLinesBeforeItIsOpened")
        Logger::instance().open(m_path.c_str(), Logger::Message, true);
}

QStringList LoggerTest::lines() const
{
    constexpr int kTimeLength = 19; // "12/12:26 09:47:07: "
    std::string text;
    readFileBytes(m_path.c_str(), text);
    QStringList all = QString::fromStdString(text).split('\n', Qt::SkipEmptyParts);
    // Cuts the same number of characters from whatever line it meets, so it suits messages of one
    // line. A message with line breaks would lose text from its later lines.
    for (QString &line : all)
        line.remove(0, kTimeLength);
    return all;
}

void LoggerTest::dropsLinesBeforeItIsOpened()
{
    logError("early");
    // With logging switched off, opening must not even create the file.
    Logger::instance().open(m_path.c_str(), Logger::NoLogging, true);
    QVERIFY(programStartTime > 0);
    QVERIFY(!QFile::exists(QString::fromStdString(m_path)));
    Logger::instance().open(m_path.c_str(), Logger::Message, true);
    logError("early");
    // The second "early" is written although the text is the same, so a line that was dropped does
    // not count as the previous one.
    QCOMPARE(lines(), QStringList({"(Message) Program started", "(Error)   early"}));
}

void LoggerTest::writesLines()
{
    // The argument holds a percent sign itself and must come out as it is, not be formatted a
    // second time.
    logPrintf(Logger::Warning, "%s %d", "100%s", 5);
    logFileError("Cannot open", "a.wav", "denied");
    logMessage(QString::fromUtf8("\xC3\xA4"));
    QCOMPARE(lines().mid(lines().size() - 3),
             QStringList({"(Warning) 100%s 5", "(Error)   Cannot open 'a.wav'  Reason: denied",
                          QString::fromUtf8("(Message) \xC3\xA4")}));
}

void LoggerTest::dropsRepeatedAndMinorLines()
{
    logError("A");
    logMessage("A");
    logDebug("minor");
    logWarning("A");
    logError("B");
    logError("A");
    // Repeats are recognised by text, whatever their level. The debug line is below the chosen
    // level and does not come between, so the warning "A" is dropped too. After "B" the text "A"
    // is new again.
    QCOMPARE(lines().mid(lines().size() - 3), QStringList({"(Error)   A", "(Error)   B", "(Error)   A"}));
}

void LoggerTest::appendsOrTruncates()
{
    logError("before the crash");
    Logger::instance().open(m_path.c_str(), Logger::Message, false);
    QCOMPARE(lines().mid(lines().size() - 2), QStringList({"(Error)   before the crash", "(Message) Program started"}));
    logError("x");
    Logger::instance().open(m_path.c_str(), Logger::Message, true);
    QCOMPARE(lines(), QStringList("(Message) Program started"));

    // The log of another program that still runs stays.
    logError("first program");
    // Asks for an emptied file while the shared logger still has it open. Its start line is added
    // at the end instead, and both go on writing to the same file.
    Logger second;
    second.open(m_path.c_str(), Logger::Message, true);
    logError("still there");
    QCOMPARE(lines().mid(1),
             QStringList({"(Error)   first program", "(Message) Program started", "(Error)   still there"}));
}

void LoggerTest::cutsLongLines()
{
    logErrorf("%s", std::string(100000, 'x').c_str());
    // The remaining 34466 characters are lost; they do not go on in another line.
    QCOMPARE(lines().last().count('x'), 65534);
}

void LoggerTest::keepsLinesOfThreadsApart()
{
    constexpr int kThreads = 4, kLines = 200;
    std::vector<std::thread> threads;
    for (int t = 0; t < kThreads; ++t) {
        threads.emplace_back([t] {
            for (int i = 0; i < kLines; ++i)
                logPrintf(Logger::Error, "thread %d line %d.", t, i);
        });
    }
    for (std::thread &thread : threads)
        thread.join();
    const QStringList written = lines().filter(QRegularExpression("^\\(Error\\)   thread \\d line \\d+\\.$"));
    QCOMPARE(written.size(), kThreads * kLines);
}

void LoggerTest::reportsTheSystem()
{
    SystemInfo::instance().logSystemInfo();
    SystemInfo::instance().logOpenGLInfo();
    std::string text;
    // Read raw, because lines() would remove the empty lines and the line starts that are searched
    // for here.
    readFileBytes(m_path.c_str(), text);
    for (const char *part : {"System Info:\n", "\nMemTotal: ", "\nlibsndfile version: libsndfile-",
                             "\nScreen 1: ", "\n\n\n", "no valid GL context"})
        QVERIFY2(text.find(part) != std::string::npos, part);

    QString output = "old";
    QVERIFY(!SystemInfo::runProcessOutput("/nowhere/program", {}, output));
    // A program that cannot be started leaves the output untouched.
    QCOMPARE(output, QString("old"));
    QVERIFY(SystemInfo::runProcessOutput("echo", {"a b"}, output));
    QCOMPARE(output, QString("a b\n"));
}

void LoggerTest::findsResources()
{
    const QString folder = QCoreApplication::applicationDirPath();
    QCOMPARE(findResourceFile("LoggerTest"), folder + "/LoggerTest");
    // A file that is not found still yields a path, so the result does not prove that the file
    // exists.
    QCOMPARE(findResourceFile("no such file"), folder + "/../Resources/no such file");
}

void LoggerTest::namesTypes()
{
    // Both the namespace and the pointer star are taken off.
    QCOMPARE(readableTypeName(typeid(ns::FileSession *)), std::string("FileSession"));
    QCOMPARE(readableTypeName(typeid(QString)), std::string("QString"));
}

QTEST_MAIN(LoggerTest)
#include "LoggerTest.moc"
