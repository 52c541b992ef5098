// Runs the program twice at a time with one home, as double clicks in a file manager do.

#include "support/TestProgram.h"

#include <QProcess>

class TwoCopiesTest : public QObject
{
    Q_OBJECT

private slots:
    void nextStartOpensTheFilesOfBoth_data()
    {
        QTest::addColumn<int>("endsFirst");
        QTest::newRow("the older one ends first") << 0;
        QTest::newRow("the newer one ends first") << 1;
    }

    void nextStartOpensTheFilesOfBoth()
    {
        QFETCH(int, endsFirst);
        const QTemporaryDir home;
        const QString settingsPath = home.filePath("Quorvel Software/Tessaline Video.conf");
        const auto stored = [&settingsPath] {
            return QSettings(settingsPath, QSettings::IniFormat).value("mainwindow/sessionFiles").toStringList();
        };
        const QString closed = home.filePath("closed.wav");
        {
            QSettings settings(settingsPath, QSettings::IniFormat);
            settings.setValue("Settings/Install", 0);
            settings.setValue("mainwindow/sessionFiles", QStringList{closed});
        }
        QProcessEnvironment environment = QProcessEnvironment::systemEnvironment();
        for (const char *variable : {"HOME", "XDG_CONFIG_HOME", "XDG_DATA_HOME", "XDG_CACHE_HOME"})
            environment.insert(variable, home.path());

        QProcess copies[2];
        const QString files[] = {home.filePath("first.wav"), home.filePath("second.wav")};
        writeSine(closed, 1, 220);
        for (int i = 0; i < 2; ++i) {
            writeSine(files[i], 1, 220);
            copies[i].setProcessEnvironment(environment);
            copies[i].start(PROGRAM, {files[i]});
            QTRY_VERIFY_WITH_TIMEOUT(stored().contains(files[i]), 30000);
        }
        for (const int i : {endsFirst, 1 - endsFirst}) {
            copies[i].terminate();
            QVERIFY(copies[i].waitForFinished());
        }
        QCOMPARE(stored(), QStringList({files[1 - endsFirst], files[endsFirst]}));
    }
};

QTEST_GUILESS_MAIN(TwoCopiesTest)
#include "TwoCopiesTest.moc"
