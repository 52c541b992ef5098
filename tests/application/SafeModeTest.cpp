/*
 * Starts the real program in safe mode with a home of its own and checks the window and the stored
 * session. main() switches safe mode on before any test runs and lends the program to the test
 * object.
 */
#include "support/TestProgram.h"

/// A run in safe mode repairs nothing and spoils nothing: the next start finds the last session as it was.
class SafeModeTest : public QObject
{
    Q_OBJECT

private slots:
    void opensAWindowOfUsableSize()
    {
        MainWindow window;
        window.init();
        QVERIFY(window.width() > 600 && window.height() > 400);
        QVERIFY(window.isMaximized());
    }

    void leavesTheLastSession()
    {
        // The geometry is no valid one, and false contradicts the window, which opens maximized.
        // Writing the window's real state back would therefore show up in the comparison.
        const QMap<QString, QVariant> stored{{"mainwindow/sessionFiles", QStringList("a.wav")},
                                             {"mainwindow/activeSessionFile", "a.wav"},
                                             {"mainwindow/geometry", QByteArray("not read")},
                                             {"mainwindow/maximized", false}};
        for (auto entry = stored.begin(); entry != stored.end(); ++entry)
            QSettings().setValue(entry.key(), entry.value());
        program->show();
        QVERIFY(program->window->isVisible());
        QVERIFY(program->window->close());
        for (auto entry = stored.begin(); entry != stored.end(); ++entry)
            QCOMPARE(QSettings().value(entry.key()), entry.value());
        program->close();
    }

public:
    // Set by main() before the tests run, and not owned.
    TestProgram *program = nullptr;
};

int main(int argc, char **argv)
{
    // Declared first, so it is destroyed last and outlives the program.
    const PrivateHome home;
    TestProgram program(argc, argv);
    program.engine.getOptions().setSafeMode(true);
    SafeModeTest test;
    test.program = &program;
    return QTest::qExec(&test, argc, argv);
}
#include "SafeModeTest.moc"
