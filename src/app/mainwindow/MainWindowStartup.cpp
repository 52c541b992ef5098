// What the main window does once after it was first shown, and what it remembers for the next start.

#include "application/CSorvaneGraphApp.h"
#include "application/CommandLine.h"
#include "core/AppEngine.h"
#include "devices/DeviceOptionsManager.h"
#include "document/OvertoneGraphView.h"
#include "filemanager/TemporarySound.h"
#include "foundation/Files.h"
#include "foundation/Logger.h"
#include "foundation/Rounding.h"
#include "framework/CursorManager.h"
#include "hostwindow/MdiChildWidget.h"
#include "hostwindow/MultiOpenGLMdiParentWindow.h"
#include "mainwindow/MainWindow.h"
#include "mainwindow/UnsavedRecordings.h"
#include "options/SorvaneGraphOptions.h"
#include "panes/MdiPaneManager.h"
#include "session/FileSession.h"
#include "session/FileSessionOperations.h"
#include "spectrogram/AnalyzerDisplayMode.h"

#include <QAbstractButton>
#include <QDateTime>
#include <QDir>
#include <QFileInfo>
#include <QGuiApplication>
#include <QMessageBox>
#include <QScreen>
#include <QSettings>
#include <QWindow>

namespace
{
constexpr int kBuildNumber = 5435;
constexpr char kSessionFiles[] = "mainwindow/sessionFiles";
constexpr char kActiveSessionFile[] = "mainwindow/activeSessionFile";

QString timeOfRecording(const QString &path)
{
    return QFileInfo(path).lastModified().toString("yyyy-MM-dd HH-mm");
}
} // namespace

void MainWindow::runStartup()
{
    if (std::exchange(m_startupDone, true) || !m_mdiChild)
        return;
    const bool firstRun = runStartupActions();

    m_glWindow = new MultiOpenGLMdiParentWindow(&m_paneManager, windowHandle());
    m_mdiChild->setGLWindow(m_glWindow);
    m_glWindow->installEventFilter(this);

    const QStringList &files = CSorvaneGraphApp::instance()->positionalFiles();
    if (files.isEmpty())
        reopenSessionFiles();
    else
        openFilesOfCommandLine(files);
    // The file that was asked for stays in front.
    const FileSession *requested = files.isEmpty() ? nullptr : m_engine.getActiveFileSession();
    const int requestedId = requested ? requested->getId() : -1;
    recoverRecordings();
    m_engine.activateFileSession(requestedId);
    if (!m_engine.hasActiveFileSession())
        OnFileNew();
    if (options().windowLayout.fullScreen)
        applyFullScreen();
    resetFocus();
    refreshAfterSessionChange();
    connect(windowHandle(), &QWindow::screenChanged, this, &MainWindow::onScreenChanged);

    // Behind all that the steps above posted: the commands work once the start has settled.
    QMetaObject::invokeMethod(
        this, [this] { connectActions(); }, Qt::QueuedConnection);
    if (!firstRun)
        startAutomaticRecording();
}

/// True on the first run of an installed program.
bool MainWindow::runStartupActions()
{
    CursorManager::setCursor(0);
    QSettings settings;
    settings.beginGroup("Settings");
    const bool firstRun = settings.value("Install", 1).toInt() == 1;
    settings.setValue("BuildNumber", kBuildNumber);
    settings.setValue("Install", 0);
    DeviceAccessChecker::setListener(this);
    return firstRun;
}

void MainWindow::startAutomaticRecording()
{
    if (!options().autoStartRecording && !CSorvaneGraphApp::instance()->recordsAtStart())
        return;
    // Never into a file that was opened: it would then count as changed, or worse, as saved.
    if (!m_engine.isActiveFileSessionBlank())
        OnFileNew();
    m_engine.startRecording();
    if (m_engine.hasActiveFileSession())
        m_engine.getActiveFileSession()->setKeepClean(true);
}

void MainWindow::openFilesOfCommandLine(const QStringList &files)
{
    const QDir startDirectory(CSorvaneGraphApp::instance()->startDirectory());
    for (const QString &file : files) {
        const QString path = startDirectory.absoluteFilePath(file);
        if (QFileInfo::exists(path) && !openDocument(path))
            return;
    }
}

void MainWindow::reopenSessionFiles()
{
    if (!options().reopenLastSession)
        return;
    QSettings settings;
    const QStringList files = settings.value(kSessionFiles).toStringList();
    const QString activeFile = settings.value(kActiveSessionFile).toString();
    logMessage("reopenSessionFiles: " + files.join(';'));

    // A file whose opening brings the program down is not opened again at the next start.
    QStringList reopened;
    const auto storeReopened = [&] {
        settings.setValue(kSessionFiles, reopened);
        settings.sync();
    };
    storeReopened();
    for (const QString &file : files) {
        if (!QFileInfo::exists(file))
            continue;
        if (!openDocument(file))
            break;
        reopened.append(file);
        storeReopened();
    }
    m_paneManager.applyLayout(options().windowLayout, options().analyzerDisplayMode().showsSpectrogram());
    FileSessionOperations::MatchesFileName active(activeFile);
    if (!activeFile.isEmpty() && m_engine.anyFileSession(active))
        m_engine.activateFileSession(active.foundId());
    refreshAfterSessionChange();
}

/// What a run of the program recorded that ended without closing its documents.
void MainWindow::recoverRecordings()
{
    for (const QString &path : UnsavedRecordings::list()) {
        if (TemporarySound::isInUse(path) || !shallRecover(path))
            continue;
        UnsavedRecordings::beginRecovery(path);
        OvertoneGraphView *view =
            createDocumentView(false, tr("Recovered recording %1").arg(timeOfRecording(path)), nullptr);
        if (view->session()->recoverRecording(path, nullptr))
            logMessage("Recovered the recording " + path);
        else
            closeDocumentView(view); // it is empty
        UnsavedRecordings::endRecovery(path);
    }
    m_paneManager.invalidateLayout();
    TemporarySound::removeAbandoned(
        QString::fromStdString(m_engine.getDeviceOptionsManager().getRecordingTempFolder()));
}

/// One that may have brought the program down is not opened again without a question.
bool MainWindow::shallRecover(const QString &path)
{
    if (!UnsavedRecordings::wasRecoveryInterrupted(path))
        return true;
    QMessageBox box(QMessageBox::Question, tr("Recovered recording %1").arg(timeOfRecording(path)),
                    tr("The program ended while it was opening a recording that has not been saved. Open it again?"),
                    QMessageBox::Open | QMessageBox::Discard | QMessageBox::Cancel, this);
    box.setTextFormat(Qt::PlainText);
    box.setInformativeText(path);
    box.setDefaultButton(QMessageBox::Open);
    box.button(QMessageBox::Cancel)->setText(tr("Ask Later"));
    const int answer = box.exec();
    if (answer == QMessageBox::Discard)
        removeFile(path);
    return answer == QMessageBox::Open;
}

void MainWindow::restoreWindowGeometry()
{
    // Safe mode starts as if nothing was stored.
    const bool safeMode = options().safeMode();
    QSettings settings;
    settings.beginGroup("mainwindow");
    const bool restored = !safeMode && restoreGeometry(settings.value("geometry").toByteArray());
    if (!safeMode)
        restoreState(settings.value("savestate", saveState()).toByteArray());
    const QScreen *screen = QGuiApplication::primaryScreen();
    // Moving a restored window would put its title above the screen when it is no longer maximized.
    if (!restored && screen) {
        constexpr double kShare = 0.75;
        const QRect available = screen->availableGeometry();
        move(available.topLeft());
        resize(roundHalfUp(available.width() * kShare), roundHalfUp(available.height() * kShare));
    }
    if (safeMode || settings.value("maximized", true).toBool())
        setWindowState(windowState() | Qt::WindowMaximized);
}

void MainWindow::saveWindowState()
{
    // A run in safe mode leaves the files and windows of the last session for the next start.
    if (options().safeMode())
        return;
    QSettings settings;
    settings.beginGroup("mainwindow");
    settings.setValue("geometry", saveGeometry());
    settings.setValue("savestate", saveState());
    settings.setValue("maximized", isMaximized());
    if (!isMaximized()) {
        settings.setValue("pos", pos());
        settings.setValue("size", size());
    }
    settings.endGroup();
    settings.setValue(kSessionFiles, m_paneManager.filePathsInTabOrder());
    const OvertoneGraphView *view = activeDocumentView();
    settings.setValue(kActiveSessionFile, view ? view->session()->getFilePathText() : QString());
    m_paneManager.storeLayout(options().windowLayout);
}

void MainWindow::onScreenChanged()
{
    // With other pixels, another part of the area can be filled.
    if (m_mdiChild)
        m_mdiChild->scheduleSync();
    invalidateViewLayouts();
}
