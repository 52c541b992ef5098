#include "mainwindow/SessionRestore.h"

#include "application/CSorvaneGraphApp.h"
#include "application/CommandLine.h"
#include "core/AppEngine.h"
#include "devices/DeviceOptionsManager.h"
#include "dialogs/Messages.h"
#include "document/OvertoneGraphView.h"
#include "document/UnsavedRecordings.h"
#include "filemanager/TemporarySound.h"
#include "foundation/Files.h"
#include "foundation/Logger.h"
#include "foundation/Rounding.h"
#include "mainwindow/DocumentWindows.h"
#include "mainwindow/FullScreen.h"
#include "mainwindow/MainWindow.h"
#include "options/SorvaneGraphOptions.h"
#include "panes/MdiPaneManager.h"
#include "session/FileSession.h"
#include "session/FileSessionOperations.h"
#include "spectrogram/AnalyzerDisplayMode.h"

#include <QAbstractButton>
#include <QDir>
#include <QFileInfo>
#include <QGuiApplication>
#include <QHash>
#include <QLockFile>
#include <QScreen>
#include <QSettings>
#include <QTimer>

#include <algorithm>
#include <iterator>

namespace
{
struct Texts {
    Q_DECLARE_TR_FUNCTIONS(MainWindow)
};

constexpr char kSessionFiles[] = "mainwindow/sessionFiles";
constexpr char kActiveSessionFile[] = "mainwindow/activeSessionFile";

/// How long storing waits for another copy of the program. The desktop ends all of them at once.
constexpr int kLockTimeoutMs = 3000;

/// Those of the stored files that this run has open. The others there belong to other copies of the program, or could
/// not be opened at the start.
QStringList ownFiles;

QStringList storedFiles()
{
    return QSettings().value(kSessionFiles).toStringList();
}

/// Leaves what other copies of the program have added.
void replaceStoredFiles(const QStringList &before, const QStringList &after)
{
    QLockFile lock(CSorvaneGraphApp::instance()->userSettingsPath() + ".lock");
    lock.tryLock(kLockTimeoutMs);
    QStringList files = after;
    for (const QString &file : storedFiles()) {
        if (!file.isEmpty() && !before.contains(file) && !after.contains(file))
            files.append(file);
    }
    QSettings settings;
    settings.setValue(kSessionFiles, files);
    settings.sync();
}

/// Stores what has changed since the first call, so that the last copy of the program to end doesn't take back what
/// was changed in another one.
void storeChange(const QString &key, const QVariant &value)
{
    static QHash<QString, QVariant> known;
    QSettings settings;
    if (known.contains(key) ? known[key] != value : !settings.contains(key))
        settings.setValue(key, value);
    known[key] = value;
}

void openFilesOfCommandLine(MainWindow &window, const QStringList &files)
{
    QStringList paths;
    const QDir startDirectory(CSorvaneGraphApp::instance()->startDirectory());
    for (const QString &file : files) {
        const QString path = startDirectory.absoluteFilePath(file);
        if (QFileInfo::exists(path)) {
            paths.append(path);
        } else if (!CommandLine::isWord(file)) {
            // The other files needn't wait for an answer.
            QTimer::singleShot(0, &window, [path] { DocumentWindows::reportOpenError(path, systemErrorText(ENOENT)); });
        }
    }
    window.openDocuments(paths);
}

/// The stored numbers count all tabs, also documents without a file, second windows and what could not be opened.
Options::WindowLayout layoutOfOpened(AppEngine &engine, const QStringList &stored)
{
    const auto countOpened = [&](int first, int tabs) {
        const QStringList files = stored.mid(first, tabs);
        int count = 0;
        engine.forEachFileSession([&](FileSession &session) { count += files.contains(session.getFilePathText()); });
        return count;
    };
    Options::WindowLayout layout = engine.getOptions().windowLayout;
    layout.firstPaneActiveIndex = countOpened(0, layout.firstPaneActiveIndex);
    layout.secondPaneActiveIndex = countOpened(layout.splitPaneIndex, layout.secondPaneActiveIndex);
    layout.splitPaneIndex = countOpened(0, layout.splitPaneIndex);
    return layout;
}

void reopenSessionFiles(MainWindow &window)
{
    AppEngine &engine = window.engine();
    const QStringList stored = storedFiles();
    const QString activeFile = QSettings().value(kActiveSessionFile).toString();
    logMessage("reopenSessionFiles: " + stored.join(';'));

    QStringList files;
    std::copy_if(stored.begin(), stored.end(), std::back_inserter(files),
                 [](const QString &file) { return QFileInfo::exists(file); });
    for (const QString &file : files) {
        // One whose opening brings the program down is not opened again at the next start.
        QStringList others = files;
        others.removeAll(file);
        replaceStoredFiles(stored, others);
        if (window.documents().open(file) == LongCommandResult::Cancelled)
            break;
    }
    replaceStoredFiles(stored, files);
    MdiPaneManager &panes = engine.getMdiPaneManager();
    panes.applyLayout(layoutOfOpened(engine, stored), engine.getOptions().analyzerDisplayMode().showsSpectrogram());
    int shown = panes.panes()[static_cast<std::size_t>(panes.activePane())].currentWindow();
    FileSessionOperations::MatchesFileName active(activeFile);
    if (!activeFile.isEmpty() && engine.anyFileSession(active))
        shown = active.foundId();
    // The next key acts on what is in sight.
    engine.activateFileSession(shown);
    panes.activateWindow(shown);
    window.documents().refresh();
}

QString timeOfRecording(const QString &path)
{
    // A lesson has several short takes a minute.
    return TemporarySound::recordingTime(path).toString("yyyy-MM-dd HH-mm-ss");
}

/// One that may have brought the program down is not opened again without a question.
bool shallRecover(const QString &path)
{
    if (!UnsavedRecordings::wasRecoveryInterrupted(path))
        return true;
    PlainMessageBox box(
        QMessageBox::Question, Texts::tr("Recovered recording %1").arg(timeOfRecording(path)),
        Texts::tr("The program ended while it was opening a recording that has not been saved. Open it again?"),
        QMessageBox::Open | QMessageBox::Discard | QMessageBox::Cancel);
    box.setInformativeText(path);
    box.setDefaultButton(QMessageBox::Open);
    box.button(QMessageBox::Cancel)->setText(Texts::tr("Ask Later"));
    const int answer = box.exec();
    if (answer == QMessageBox::Discard)
        removeFile(path);
    return answer == QMessageBox::Open;
}

/// What a run of the program recorded that ended without closing its documents.
void recoverRecordings(MainWindow &window)
{
    // A copy of the program that opens them at this moment would be taken for one that died with them.
    QLockFile lock(CSorvaneGraphApp::instance()->userSettingsPath() + ".recovery.lock");
    lock.setStaleLockTime(0); // its questions may stay open for long
    if (!lock.tryLock(0) && lock.error() == QLockFile::LockFailedError)
        return;
    AppEngine &engine = window.engine();
    const std::vector<std::string> folders = engine.getDeviceOptionsManager().getRecordingTempFolders();
    QStringList paths = UnsavedRecordings::list();
    for (const std::string &folder : folders)
        paths += TemporarySound::findPrecious(QString::fromStdString(folder));
    paths.removeDuplicates();
    for (const QString &path : qAsConst(paths)) {
        if (!QFileInfo::exists(path) || TemporarySound::isInUse(path) || !shallRecover(path))
            continue;
        UnsavedRecordings::beginRecovery(path);
        OvertoneGraphView *view =
            window.documents().create(false, Texts::tr("Recovered recording %1").arg(timeOfRecording(path)), nullptr);
        if (view->session()->recoverRecording(path, nullptr))
            logMessage("Recovered the recording " + path);
        else
            window.closeDocumentView(view); // it is empty
        UnsavedRecordings::endRecovery(path);
    }
    engine.getMdiPaneManager().invalidateLayout();
    for (const std::string &folder : folders)
        TemporarySound::removeAbandoned(QString::fromStdString(folder));
}
} // namespace

namespace SessionRestore
{

void openDocuments(MainWindow &window)
{
    AppEngine &engine = window.engine();
    const QStringList &files = CSorvaneGraphApp::instance()->positionalFiles();
    if (files.isEmpty() && engine.getOptions().reopenLastSession) {
        reopenSessionFiles(window);
    } else {
        // This run takes the place of the last one. A copy of the program that still runs adds its files when it ends.
        ownFiles = storedFiles();
        openFilesOfCommandLine(window, files);
    }
    // The file that was asked for stays in front.
    const FileSession *requested = files.isEmpty() ? nullptr : engine.getActiveFileSession();
    const int requestedId = requested ? requested->getId() : -1;
    recoverRecordings(window);
    engine.activateFileSession(requestedId);
    if (!engine.hasActiveFileSession())
        window.newDocument();
}

void startAutomaticRecording(MainWindow &window)
{
    AppEngine &engine = window.engine();
    if (!engine.getOptions().autoStartRecording && !CSorvaneGraphApp::instance()->recordsAtStart())
        return;
    // Never into a file that was opened: it would then count as changed, or worse, as saved.
    if (!engine.isActiveFileSessionBlank())
        window.newDocument();
    engine.startRecording();
    if (engine.hasActiveFileSession())
        engine.getActiveFileSession()->setKeepClean(true);
}

void restoreGeometry(MainWindow &window)
{
    // Safe mode starts as if nothing was stored.
    const bool safeMode = window.options().safeMode();
    QSettings settings;
    settings.beginGroup("mainwindow");
    const bool restored = !safeMode && window.restoreGeometry(settings.value("geometry").toByteArray());
    const QScreen *screen = QGuiApplication::primaryScreen();
    // Moving a restored window would put its title above the screen when it is no longer maximized.
    if (!restored && screen) {
        constexpr double kShare = 0.75;
        const QRect available = screen->availableGeometry();
        window.move(available.topLeft());
        window.resize(roundHalfUp(available.width() * kShare), roundHalfUp(available.height() * kShare));
    }
    // With a floating vowel chart this creates the window: moving it after that would do the same.
    if (!safeMode)
        window.restoreState(settings.value("savestate", window.saveState()).toByteArray());
    const bool maximized = safeMode || settings.value("maximized", true).toBool();
    setMaximizedBefore(window, maximized);
    if (maximized)
        window.setWindowState(window.windowState() | Qt::WindowMaximized);
}

void save(MainWindow &window)
{
    AppEngine &engine = window.engine();
    // A run in safe mode leaves the files and windows of the last session for the next start.
    if (window.options().safeMode())
        return;
    storeChange("mainwindow/geometry", window.saveGeometry());
    storeChange("mainwindow/savestate", window.saveState());
    const bool maximized = isMaximizedWithoutFullScreen(window);
    storeChange("mainwindow/maximized", maximized);
    QSettings settings;
    if (!maximized) {
        settings.setValue("mainwindow/pos", window.pos());
        settings.setValue("mainwindow/size", window.size());
    }
    const QStringList files = engine.getMdiPaneManager().filePathsInTabOrder();
    if (files.isEmpty() && ownFiles.isEmpty())
        return;
    replaceStoredFiles(ownFiles, files);
    ownFiles = files;
    const OvertoneGraphView *view = window.activeDocumentView();
    settings.setValue(kActiveSessionFile, view ? view->session()->getFilePathText() : QString());
    engine.getMdiPaneManager().storeLayout(window.options().windowLayout);
}

void keepFiles()
{
    ownFiles.clear();
}

} // namespace SessionRestore
