/*
 * Lets this test program crash on purpose and checks that one private report is left behind.
 * main() has three roles, chosen by the first argument: --fault arms the collector and raises a
 * signal, --crash stands for the program that is started again and creates a marker file, and
 * anything else runs the tests. The test starts the first role, waits for the marker of the second
 * and then takes the report.
 */
#include "application/CrashCollector.h"

#include <QFile>
#include <QFileInfo>
#include <QProcess>
#include <QTemporaryDir>
#include <QtTest>

#include <csignal>

class CrashCollectorTest : public QObject
{
    Q_OBJECT

private slots:
    void keepsOneReportOfEachFault_data()
    {
        QTest::addColumn<int>("signal");
        QTest::addColumn<QByteArray>("name");
        QTest::newRow("SEGV") << SIGSEGV << QByteArray("SEGV");
        QTest::newRow("ABRT") << SIGABRT << QByteArray("ABRT");
    }
    void keepsOneReportOfEachFault()
    {
        QFETCH(int, signal);
        QFETCH(QByteArray, name);
        const QTemporaryDir data;
        const QString folder = data.filePath("CrashReports");
        // Set before the start, because the child inherits the environment as it is at that
        // moment, and the program it launches needs the path as well.
        qputenv("RELAUNCHED", data.filePath("relaunched").toUtf8());
        QProcess program;
        program.start(QCoreApplication::applicationFilePath(), {"--fault", folder, QString::number(signal)});
        QVERIFY(program.waitForFinished());
        QCOMPARE(program.exitStatus(), QProcess::CrashExit);
        // After a crash QProcess gives the signal's number here, so the collector has to let the
        // original signal end the program.
        QCOMPARE(program.exitCode(), signal);
        // waitForFinished() covers only the crashed process. The relaunched one runs on its own,
        // so its marker has to be polled for.
        QTRY_VERIFY(QFile::exists(data.filePath("relaunched")));

        const QString path = CrashCollector::takePending(folder);
        QVERIFY(QRegularExpression("/tsl\\d{4}-\\d\\d-\\d\\d_\\d\\d-\\d\\d-\\d\\d\\.txt$").match(path).hasMatch());
        QVERIFY(CrashCollector::takePending(folder).isEmpty());
        QFile report(path);
        QVERIFY(report.open(QIODevice::ReadOnly));
        const QByteArray text = report.readAll();
        QVERIFY(text.contains("Signal: " + name) && text.contains("CrashCollectorTest("));
        // In Qt's flags 0x0070 stands for the group and 0x0007 for everybody else. A file that
        // only its owner reads and writes has 0x6600, which leaves 0 under this mask.
        constexpr int kForOthers = 0x0077;
        QCOMPARE(QFile::permissions(path) & kForOthers, 0);
        QCOMPARE(QFile::permissions(folder) & kForOthers, 0);
    }
};

int main(int argc, char **argv)
{
    QCoreApplication app(argc, argv);
    const QStringList arguments = QCoreApplication::arguments();
    if (arguments.value(1) == "--fault") {
        CrashCollector::arm(arguments[2], true);
        std::raise(arguments[3].toInt());
    }
    if (arguments.value(1) == "--crash")
        return QFile(qEnvironmentVariable("RELAUNCHED")).open(QIODevice::WriteOnly) ? 0 : 1;
    CrashCollectorTest test;
    return QTest::qExec(&test, argc, argv);
}

#include "CrashCollectorTest.moc"
