// The files that one start of the program leaves for the next one.

#include "commands/CommandIds.h"
#include "dialogs/FileProgressDialog.h"
#include "online/UpdateInstaller.h"
#include "support/TestProgram.h"

#include <QAbstractButton>
#include <QFileDialog>
#include <QMessageBox>

namespace
{
/// Saves what is asked about, and closes messages.
class User : public QTimer
{
public:
    explicit User(const QString &savePath = {})
    {
        callOnTimeout([this, savePath] {
            QWidget *const dialog = QApplication::activeModalWidget();
            if (auto *files = qobject_cast<QFileDialog *>(dialog)) {
                files->selectFile(savePath);
                static_cast<QDialog *>(files)->accept();
            } else if (auto *box = qobject_cast<QMessageBox *>(dialog)) {
                messages += box->text();
                box->button(box->standardButtons() & QMessageBox::Save ? QMessageBox::Save : QMessageBox::Ok)->click();
            }
        });
        start(20);
    }
    QString messages;
};

/// Cancels the long work of that number.
class Cancel : public QObject
{
public:
    explicit Cancel(int number)
        : m_left(number)
    {
        qApp->installEventFilter(this);
    }
    bool eventFilter(QObject *watched, QEvent *event) override
    {
        if (event->type() == QEvent::WindowTitleChange) {
            auto *work = qobject_cast<FileProgressDialog *>(watched);
            if (work && --m_left == 0)
                work->reject();
        }
        return false;
    }

private:
    int m_left;
};

constexpr char kStored[] = "mainwindow/sessionFiles";

QStringList storedFiles()
{
    return QSettings().value(kStored).toStringList();
}
} // namespace

class SessionTest : public QObject
{
    Q_OBJECT

private slots:
    void initTestCase()
    {
        for (const QString &path : {a, b, c, d, e})
            writeSine(path, 1, 220);
        QFile file(broken);
        QVERIFY(file.open(QFile::WriteOnly) && file.write("no sound") > 0);
    }

    void startOpensAllButWhatItCannot()
    {
        QSettings().setValue(kStored, QStringList{a, broken, "/nowhere/missing.wav", b, c, d});
        Options::WindowLayout &layout = program->engine.getOptions().windowLayout;
        layout.tilingMode = MdiPaneManager::kSideBySide;
        layout.splitPaneIndex = 3;
        layout.firstPaneActiveIndex = 2;
        const User user;
        const Cancel fourth(4);
        program->show();
        QVERIFY2(user.messages.contains("broken"), qPrintable(user.messages));
        QCOMPARE(program->engine.getFileSessionCount(), 2);
        QCOMPARE(storedFiles(), QStringList({a, b, broken, c, d}));
        // The places of the others don't count, and the next key acts on what is shown in the first pane.
        const MdiPaneManager &panes = program->engine.getMdiPaneManager();
        QCOMPARE(panes.panes()[0].count(), 1);
        QCOMPARE(panes.panes()[1].count(), 1);
        QCOMPARE(program->session().getFilePathText(), a);
    }

    void onlyCancelLeavesOutTheRest()
    {
        const User user;
        program->window->openDocuments({broken, c});
        QCOMPARE(program->session().getFilePathText(), c);
        const Cancel first(1);
        program->window->openDocuments({d, e});
        QCOMPARE(program->session().getFilePathText(), c);
    }

    void changesOfAnotherCopyStay()
    {
        const QByteArray toolbars = "moved there";
        QSettings().setValue("mainwindow/savestate", toolbars);
        QSettings().setValue(kStored, storedFiles() << e);
        QVERIFY(program->window->closeDocumentView(program->view()));
        QTRY_COMPARE(storedFiles(), QStringList({a, b, broken, d, e}));
        QCOMPARE(QSettings().value("mainwindow/savestate").toByteArray(), toolbars);
    }

    /// It closes all documents before it is known whether there will be a next start.
    void updateKeepsFiles()
    {
        const QStringList before = storedFiles();
        const User user;
        installUpdate(*program->window, {});
        QCOMPARE(program->engine.getFileSessionCount(), 0);
        QCoreApplication::processEvents();
        QCOMPARE(storedFiles(), before);
        QVERIFY(program->window->openDocument(b));
        QCOMPARE(storedFiles(), QStringList({b, a, broken, d, e}));
    }

    void takeSavedAtTheEndIsThere()
    {
        program->trigger(ID_EDIT_SELECT_ALL);
        program->trigger(ID_EDIT_COPY);
        program->trigger(ID_FILE_NEW);
        program->trigger(ID_EDIT_PASTE);
        QVERIFY(!program->session().isClean());
        // The questions bring their documents to the front.
        QVERIFY(program->window->openDocument(b));
        const QString take = folder.filePath("take.wav");
        const User user(take);
        QVERIFY(program->window->close());
        QVERIFY(QFile::exists(take));
        QCOMPARE(storedFiles(), QStringList({b, take, a, broken, d, e}));
        QCOMPARE(QSettings().value("mainwindow/activeSessionFile").toString(), b);
    }

public:
    TestProgram *program = nullptr;

private:
    QTemporaryDir folder;
    QString a = folder.filePath("a.wav");
    QString b = folder.filePath("b.wav");
    QString c = folder.filePath("c.wav");
    QString d = folder.filePath("d.wav");
    QString e = folder.filePath("e.wav");
    QString broken = folder.filePath("broken.wav");
};

int main(int argc, char **argv)
{
    const PrivateHome home;
    TestProgram program(argc, argv);
    SessionTest test;
    test.program = &program;
    const int result = QTest::qExec(&test, argc, argv);
    program.close();
    return result;
}
#include "SessionTest.moc"
