#include "support/FileSizeLimit.h"
#include "support/TestProgram.h"

#include "commands/CommandIds.h"
#include "exports/ExportImageDialog.h"
#include "exports/ScreenCapture.h"
#include "foundation/Files.h"
#include "framework/ViewId.h"
#include "schemas/ImageExportOptions.h"

#include <QCheckBox>
#include <QLineEdit>
#include <QListWidget>
#include <QMessageBox>
#include <QPushButton>
#include <QScreen>

namespace
{
TestProgram *program = nullptr;
constexpr quint32 kSpectrogram = 0x1000000;
constexpr quint32 kSpectrum = 0x2000000;

/// What the screen shows there, cut out of a picture of all of it.
QImage onScreen(const QRect &area)
{
    const QImage screen = QGuiApplication::primaryScreen()->grabWindow(0).toImage();
    const int factor = int(program->window->devicePixelRatioF());
    return screen.copy(QRect(area.topLeft() * factor, area.size() * factor));
}

/// Answers the next modal dialogs, each by one function, while the action runs.
void answerDialogs(std::vector<std::function<void(QWidget &)>> answers, const std::function<void()> &action)
{
    std::size_t next = 0;
    QWidget *const inFront = QApplication::activeModalWidget();
    QPointer<QWidget> last = inFront;
    QTimer poll;
    QObject::connect(&poll, &QTimer::timeout, &poll, [&] {
        QWidget *dialog = QApplication::activeModalWidget();
        if (!dialog || dialog == last || next == answers.size())
            return;
        last = dialog;
        answers[next++](*dialog);
    });
    poll.start(50);
    action();
    QTRY_COMPARE_WITH_TIMEOUT(next, answers.size(), 10000);
    QTRY_COMPARE(QApplication::activeModalWidget(), inFront);
}

void acceptDialog(QWidget &dialog)
{
    static_cast<QDialog &>(dialog).accept();
}
} // namespace

/// Pictures of the running program. CTest runs it with one and with two pixels for each logical one.
class ScreenshotTest : public QObject
{
    Q_OBJECT

private slots:
    void initTestCase();
    void cleanupTestCase() { program->close(); }

    void showsWhatTheScreenShows_data();
    void showsWhatTheScreenShows();
    void keyAsksOnce();
    void menuEntryWritesTheFile();
    void keyTakesTheDialogInFront();
    void keyWorksAtOnce();
    void areaGetsTheWantedSize_data();
    void areaGetsTheWantedSize();
    void failedPictureLeavesNothing();
    void saysNothingOfMissingFileManagers();

private:
    QTemporaryDir m_folder;
};

void ScreenshotTest::initTestCase()
{
    program->show();
    // All of it must lie on the screen, with twice the pixels too.
    program->window->move(0, 0);
    program->window->resize(QGuiApplication::primaryScreen()->size() * 3 / 4);
    program->engine.getOptions().showExportedFilesInExplorer = false;
    const QString sound = m_folder.filePath("tone.wav");
    writeSine(sound, 1, 440);
    QVERIFY(program->window->openDocument(sound));
}

void ScreenshotTest::showsWhatTheScreenShows_data()
{
    QTest::addColumn<quint32>("views");
    QTest::addColumn<QString>("name");
    QTest::newRow("window") << 0u << "window.png";
    QTest::newRow("one view") << kSpectrum << "spectrum.png";
    QTest::newRow("several views") << (kSpectrogram | kSpectrum) << "views.png";
    QTest::newRow("JPEG") << kSpectrogram << "spectrogram.jpg";
}

void ScreenshotTest::showsWhatTheScreenShows()
{
    QFETCH(quint32, views);
    QFETCH(QString, name);
    Options::ImageData job;
    job.sourceMode = views ? 1 : 0;
    job.sourceWindows = Options::WindowVisibility(views);
    job.resetOutputs(name.toStdString());
    const ScreenCapture screen(*program->window, *program->view());
    const auto isSame = [&] {
        const QRect spectrogram = program->place(ViewId::Spectrogram);
        const QRect spectrum = program->place(ViewId::Spectrum);
        const QRect place = views == kSpectrum      ? spectrum
                            : views == kSpectrogram ? spectrogram
                                                    : spectrogram | spectrum;
        const QImage expected = onScreen(views ? QRect(program->host()->mapToGlobal(place.topLeft()), place.size())
                                               : program->window->frameGeometry());
        if (screen.capture(m_folder.path(), job).failed)
            return false;
        const QImage written(m_folder.filePath(name));
        return written.size() == expected.size() &&
               (name.endsWith(".jpg") ||
                written.convertToFormat(QImage::Format_RGB32) == expected.convertToFormat(QImage::Format_RGB32));
    };
    // The document may still be being painted, also after it was the same once: QTRY_VERIFY looks twice.
    bool wasSame = false;
    QTRY_VERIFY_WITH_TIMEOUT(wasSame = wasSame || isSame(), 20000);
}

/// Pressed at the dialog that it has opened, the key would open another one.
void ScreenshotTest::keyAsksOnce()
{
    const auto pressKey = [](QWidget &window) { QTest::keyClick(&window, Qt::Key_F12); };
    int dialogs = 0;
    const auto pressAgain = [&](QWidget &dialog) {
        pressKey(dialog);
        QTimer::singleShot(0, &dialog, [&dialogs] {
            for (auto *opened : program->window->findChildren<ExportImageDialog *>()) {
                ++dialogs;
                opened->reject();
            }
        });
    };
    answerDialogs({pressAgain}, [&] { pressKey(*program->window); });
    QCOMPARE(dialogs, 1);
}

void ScreenshotTest::menuEntryWritesTheFile()
{
    const QString path = m_folder.filePath("shot.png");
    const auto fillIn = [this](QWidget &dialog) {
        auto *name = dialog.findChild<QLineEdit *>("m_imageNameCtrl");
        auto *folder = dialog.findChild<QLineEdit *>("m_outputFolderControl");
        folder->selectAll();
        QTest::keyClicks(folder, m_folder.path());
        name->selectAll();
        QTest::keyClicks(name, "shot");
        QVERIFY(!dialog.findChild<QCheckBox *>("m_useFilenameControl")->isChecked());
        for (QPushButton *button : dialog.findChildren<QPushButton *>()) {
            if (button->text() == "Export Now")
                button->click();
        }
    };
    answerDialogs({fillIn, acceptDialog}, [] { program->trigger(ID_FILE_SAVESCREENSHOT); });
    QVERIFY(QFile::exists(path));
    // The next ones replace nothing, and the key doesn't take the message about the one before.
    const auto pressKey = [](QWidget &window) { QTest::keyClick(&window, Qt::Key_F12); };
    answerDialogs({pressKey, acceptDialog}, [&] { pressKey(*program->window); });
    const QImage first(m_folder.filePath("shot_1.png"));
    QVERIFY(!first.isNull());
    QCOMPARE(QImage(m_folder.filePath("shot_2.png")).size(), first.size());
}

void ScreenshotTest::keyTakesTheDialogInFront()
{
    QDialog dialog(program->window.get());
    dialog.setFixedSize(200, 100);
    dialog.open();
    QVERIFY(QTest::qWaitForWindowActive(&dialog));
    answerDialogs({acceptDialog}, [&dialog] { QTest::keyClick(&dialog, Qt::Key_F12); });
    const QImage written(m_folder.filePath("shot_3.png"));
    QCOMPARE(written.size(), dialog.size() * int(dialog.devicePixelRatioF()));
    dialog.close();
}

/// The message about the key invites to press it.
void ScreenshotTest::keyWorksAtOnce()
{
    const auto chooseKey = [](QWidget &dialog) {
        for (QPushButton *button : dialog.findChildren<QPushButton *>()) {
            if (button->text().contains("F12"))
                QTimer::singleShot(0, button, &QPushButton::click);
        }
    };
    const auto pressKey = [](QWidget &message) { QTest::keyClick(&message, Qt::Key_F12); };
    answerDialogs({chooseKey, pressKey, acceptDialog}, [] { program->trigger(ID_FILE_SAVESCREENSHOT); });
    QCOMPARE(QImage(m_folder.filePath("shot_4.png")).size(), QImage(m_folder.filePath("shot_1.png")).size());
    QVERIFY(!QFile::exists(m_folder.filePath("shot_5.png")));
}

void ScreenshotTest::areaGetsTheWantedSize_data()
{
    QTest::addColumn<int>("area");
    QTest::newRow("window") << -1;
    QTest::newRow("waveform") << 4;
}

/// A view takes only a share of what the window changes.
void ScreenshotTest::areaGetsTheWantedSize()
{
    QFETCH(int, area);
    const auto shown = [](QWidget &dialog) {
        const QStringList size = dialog.findChild<QLineEdit *>("m_originalSizeControl")->text().split('x');
        return QSize(size.value(0).toInt(), size.value(1).toInt());
    };
    QSize wanted;
    const auto setSize = [&](QWidget &dialog) {
        dialog.findChild<QLineEdit *>("m_width")->setText(QString::number(wanted.width()));
        dialog.findChild<QLineEdit *>("m_height")->setText(QString::number(wanted.height()));
        acceptDialog(dialog);
    };
    const auto change = [&](QWidget &dialog) {
        dialog.findChild<QWidget *>("m_exportEntireWindowControl")->setProperty("checked", area < 0);
        auto *views = dialog.findChild<QListWidget *>("m_exportAreasControl");
        for (int row = 0; row < views->count(); ++row)
            views->item(row)->setCheckState(row == area ? Qt::Checked : Qt::Unchecked);
        if (area >= 0)
            emit views->itemClicked(views->item(area));
        wanted = shown(dialog) - QSize(50, 12);
        answerDialogs({setSize}, [&dialog] { dialog.findChild<QPushButton *>("m_setSizeControl")->click(); });
        QCOMPARE(shown(dialog), wanted);
        static_cast<QDialog &>(dialog).reject();
    };
    answerDialogs({change}, [] { program->trigger(ID_FILE_SAVESCREENSHOT); });
}

void ScreenshotTest::failedPictureLeavesNothing()
{
    Options::ImageData job;
    job.sourceMode = 0;
    job.resetOutputs("full.png");
    const ScreenCapture screen(*program->window, *program->view());
    {
        const FileSizeLimit fullDisk(2000);
        QVERIFY(screen.capture(m_folder.path(), job).failed);
    }
    QVERIFY(!QFile::exists(m_folder.filePath("full.png")));
    QVERIFY(!screen.capture(m_folder.path(), job).failed);
}

/// The picture is there, and its message names the folder. Whoever asks for the folder is told.
void ScreenshotTest::saysNothingOfMissingFileManagers()
{
    const BareDesktop desktop;
    Options::ImageData job;
    job.sourceMode = 0;
    job.resetOutputs("revealed.png");
    program->engine.getOptions().showExportedFilesInExplorer = true;
    const ScreenCapture screen(*program->window, *program->view());
    QVERIFY(!screen.capture(m_folder.path(), job).failed);
    program->engine.getOptions().showExportedFilesInExplorer = false;
    QString told;
    const auto read = [&told](QWidget &message) {
        told = static_cast<QMessageBox &>(message).text();
        acceptDialog(message);
    };
    answerDialogs({read}, [] { revealInFileManager(QCoreApplication::applicationFilePath()); });
    QVERIFY2(told.contains(QCoreApplication::applicationDirPath()), qPrintable(told));
}

int main(int argc, char *argv[])
{
    const PrivateHome home;
    TestProgram running(argc, argv);
    program = &running;
    ScreenshotTest test;
    return QTest::qExec(&test, argc, argv);
}

#include "ScreenshotTest.moc"
