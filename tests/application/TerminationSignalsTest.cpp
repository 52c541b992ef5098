/*
 * Checks that a request to terminate lets the program store its work and still ends it by the
 * signal. The test starts its own executable with --wait; this child creates the file only in its
 * termination handler, so the file has to be missing before the signal and present after it.
 */
#include "application/TerminationSignals.h"

#include <QFile>
#include <QProcess>
#include <QTemporaryDir>
#include <QtTest>

#include <cstdio>
#include <cstring>

class TerminationSignalsTest : public QObject
{
    Q_OBJECT

private slots:
    void storesBeforeTheEnd()
    {
        const QTemporaryDir folder;
        const QString path = folder.filePath("stored");
        QProcess program;
        program.start(QCoreApplication::applicationFilePath(), {"--wait", path});
        QVERIFY(program.waitForReadyRead());
        QVERIFY(!QFile::exists(path));
        program.terminate();
        QVERIFY(program.waitForFinished());
        QCOMPARE(program.exitStatus(), QProcess::CrashExit); // by the signal, as whoever sent it expects
        QVERIFY(QFile::exists(path));
    }
};

int main(int argc, char **argv)
{
    QCoreApplication app(argc, argv);
    if (argc == 3 && std::strcmp(argv[1], "--wait") == 0) {
        const TerminationSignals termination([path = argv[2]] { QFile(path).open(QIODevice::WriteOnly); });
        std::puts("ready");
        // Output into a pipe is buffered, so without this the parent would wait for the word in
        // vain.
        std::fflush(stdout);
        return QCoreApplication::exec();
    }
    TerminationSignalsTest test;
    return QTest::qExec(&test, argc, argv);
}
#include "TerminationSignalsTest.moc"
