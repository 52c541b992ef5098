// Commands of the main window that change what the views show and how the document windows are arranged.

#include "application/CSorvaneGraphApp.h"
#include "application/Version.h"
#include "core/AppEngine.h"
#include "dialogs/SetSelectionDialog.h"
#include "document/OvertoneGraphView.h"
#include "filemanager/RecordingDestination.h"
#include "framework/SGViewBase.h"
#include "hostwindow/MdiChildWidget.h"
#include "hostwindow/MdiParentWidget.h"
#include "hostwindow/MultiOpenGLMdiParentWindow.h"
#include "mainwindow/MainWindow.h"
#include "notes/LinLogConverter.h"
#include "options/SorvaneGraphOptions.h"
#include "panes/MdiPaneManager.h"
#include "session/FileSession.h"
#include "session/FileSessionOperations.h"
#include "spectrogram/AnalyzerDisplayMode.h"

#include <QMenuBar>
#include <QMessageBox>
#include <QStatusBar>
#include <QWheelEvent>

using Options::WindowVisibility;

namespace
{
// One step of a common mouse wheel in the unit of QWheelEvent::angleDelta, eighths of a degree: 15
// degrees times 8 is 120.
constexpr int kWheelNotch = 120;
/// Update level at which everything is analysed and laid out again.
constexpr int kLayoutLevel = 3;

// The test for an active session has to come first, since the frame count is read through its
// pointer. A session with 0 frames counts as having no sound.
bool hasSound(const AppEngine &engine)
{
    return engine.hasActiveFileSession() &&
           engine.getActiveFileSession()->getRecordingDestination()->getNumFrames() > 0;
}
} // namespace

// Layout of the views

void MainWindow::invalidateViewLayouts()
{
    const Options::SorvaneGraphOptions &settings = options();
    // The options must already hold their new values here: the strip orientation is derived from
    // them before the sessions are visited and the tabs refreshed.
    m_paneManager.invalidateLayout();
    m_paneManager.updateStripOrientation(settings.windowLayout, settings.analyzerDisplayMode().showsSpectrogram());
    FileSessionOperations::InvalidateViewLayout invalidate;
    m_engine.forEachFileSession(invalidate);
    refreshTabs();
    if (m_mdiChild)
        m_mdiChild->updateContents();
}

// Flips the given bits in the options. Pass relayout as true when the change affects the layout of
// the views; the status bar passes false and is shown or hidden by its own command.
void MainWindow::toggleVisibility(quint32 bits, bool relayout)
{
    options().windowLayout.windowVisibility.toggle(bits);
    if (relayout)
        invalidateViewLayouts();
}

// Shows the bar if the options want it and otherwise does nothing. It never hides one, so a caller
// that turns the bar off has to call hide itself.
void MainWindow::setupStatusBar()
{
    if (options().windowLayout.windowVisibility.has(WindowVisibility::StatusBar))
        m_statusReadout.show(statusBar());
}

void MainWindow::OnViewStatusbar()
{
    toggleVisibility(WindowVisibility::StatusBar, false);
    if (options().windowLayout.windowVisibility.has(WindowVisibility::StatusBar))
        setupStatusBar();
    else
        m_statusReadout.hide();
}

void MainWindow::OnUpdateViewStatusbar(QAction *action)
{
    action->setChecked(options().windowLayout.windowVisibility.has(WindowVisibility::StatusBar));
}

void MainWindow::OnViewSecondarytimescales()
{
    toggleVisibility(WindowVisibility::SecondaryTimeScales, true);
}

void MainWindow::OnUpdateViewSecondarytimescales(QAction *action)
{
    action->setChecked(options().windowLayout.windowVisibility.has(WindowVisibility::SecondaryTimeScales));
}

void MainWindow::OnViewHideTimeline()
{
    options().windowLayout.windowVisibility.setTimeRulerVisible(false);
    invalidateViewLayouts();
}

void MainWindow::OnViewHideWaveform()
{
    options().windowLayout.windowVisibility.setWaveViewVisible(false);
    invalidateViewLayouts();
}

void MainWindow::OnViewFullscreen()
{
    options().windowLayout.fullScreen = !options().windowLayout.fullScreen;
    applyFullScreen();
}

void MainWindow::applyFullScreen()
{
    const bool full = options().windowLayout.fullScreen;
    // Leaving full screen goes through setupStatusBar, so a status bar that is turned off in the
    // options stays off.
    if (full)
        m_statusReadout.hide();
    else
        setupStatusBar();
    menuBar()->setVisible(!full);
    m_mdiParent->setTabBarsHidden(full);
    // A maximized window is so again afterwards.
    setWindowState(full ? windowState() | Qt::WindowFullScreen : windowState() & ~Qt::WindowFullScreen);
}

// Frequency axes

void MainWindow::setScaleMode(int mode)
{
    // The toolbar commands pass 0 for linear and 1 for logarithmic. The mode is set on the
    // engine's scale before the commit, so that the commit finds the new value.
    m_engine.getFrequencyScale().setScaleMode(mode, true);
    m_engine.commitScaleChange();
}

void MainWindow::OnToolbarScalelinear()
{
    setScaleMode(0);
}

void MainWindow::OnUpdateToolbarScalelinear(QAction *action)
{
    // Tests for "not 1" instead of 0, so that any mode other than logarithmic checks this entry
    // and exactly one of the two scale entries is checked.
    action->setChecked(m_engine.getFrequencyScale().scaleMode != 1);
}

void MainWindow::OnToolbarScalelog()
{
    setScaleMode(1);
}

void MainWindow::OnUpdateToolbarScalelog(QAction *action)
{
    action->setChecked(m_engine.getFrequencyScale().scaleMode == 1);
}

void MainWindow::OnScaleHorizontalSpectrum()
{
    options().windowLayout.setSpectrumFrequencyVertical(false);
    invalidateViewLayouts();
}

void MainWindow::OnUpdateScaleHorizontalSpectrum(QAction *action)
{
    action->setChecked(!options().windowLayout.spectrumFrequencyVertical);
}

void MainWindow::OnScaleVerticalSpectrum()
{
    options().windowLayout.setSpectrumFrequencyVertical(true);
    invalidateViewLayouts();
}

void MainWindow::OnUpdateScaleVerticalSpectrum(QAction *action)
{
    action->setChecked(options().windowLayout.spectrumFrequencyVertical);
}

void MainWindow::OnScaleHorizontalSpectrogram()
{
    options().windowLayout.setSpectrogramFrequencyVertical(false);
    invalidateViewLayouts();
}

void MainWindow::OnUpdateScaleHorizontalSpectrogram(QAction *action)
{
    action->setChecked(!options().windowLayout.spectrogramFrequencyVertical);
}

void MainWindow::OnScaleVerticalSpectrogram()
{
    options().windowLayout.setSpectrogramFrequencyVertical(true);
    invalidateViewLayouts();
}

void MainWindow::OnUpdateScaleVerticalSpectrogram(QAction *action)
{
    action->setChecked(options().windowLayout.spectrogramFrequencyVertical);
}

// What the frequency views show

void MainWindow::OnToolbarAnalyzerSpectrum()
{
    options().toggleSpectrumView();
    m_engine.requestUpdate(kLayoutLevel);
}

void MainWindow::OnUpdateToolbarAnalyzerSpectrum(QAction *action)
{
    action->setChecked(options().analyzerDisplayMode().showsSpectrumPanel());
}

void MainWindow::OnToolbarAnalyzerSpectrogram()
{
    options().toggleSpectrogramView();
    m_engine.requestUpdate(kLayoutLevel);
}

void MainWindow::OnUpdateToolbarAnalyzerSpectrogram(QAction *action)
{
    action->setChecked(options().analyzerDisplayMode().showsSpectrogram());
}

void MainWindow::OnSpectrumcontextWritepitchinfo()
{
    options().analyzerDisplayType.writePitchInfo = !options().analyzerDisplayType.writePitchInfo;
    m_engine.requestUpdate(kLayoutLevel);
}

void MainWindow::OnUpdateSpectrumcontextWritepitchinfo(QAction *action)
{
    action->setChecked(options().analyzerDisplayType.writePitchInfo);
}

void MainWindow::OnSpectrumcontextWritecursorinfo()
{
    options().analyzerDisplayType.writeCursorInfo = !options().analyzerDisplayType.writeCursorInfo;
    m_engine.requestUpdate(kLayoutLevel);
}

void MainWindow::OnUpdateSpectrumcontextWritecursorinfo(QAction *action)
{
    action->setChecked(options().analyzerDisplayType.writeCursorInfo);
}

void MainWindow::OnEditSetselection()
{
    // One dialog serves repeated calls: while the pointer is set, the command merely activates the
    // existing window. The main window is its parent and deletes it at the latest with itself.
    if (!m_setSelectionDialog) {
        m_setSelectionDialog = new SetSelectionDialog(this);
        m_setSelectionDialog->show();
    }
    m_setSelectionDialog->activateWindow();
}

// Transport and zoom

void MainWindow::OnToolsStartanalyzer()
{
    if (!activeView())
        OnFileNew();
    // The view is asked for again because OnFileNew may have created it since. If there is still
    // none, nothing is started.
    if (SGViewBase *view = activeView())
        view->OnTransportRecord();
}

void MainWindow::OnToolsRewindStartOfFile()
{
    m_engine.rewindToStart(true);
}

void MainWindow::OnToolsForwardEndOfFile()
{
    m_engine.forwardToEnd(true);
}

void MainWindow::OnToolsZoomin()
{
    m_engine.zoomIn(-1);
}

void MainWindow::OnToolsZoomout()
{
    m_engine.zoomOut(-1);
}

void MainWindow::OnZoominCurrent()
{
    zoomUnderPointer(kWheelNotch);
}

void MainWindow::OnZoomoutCurrent()
{
    zoomUnderPointer(-kWheelNotch);
}

// Zooms by sending the GL window a made-up wheel event at the mouse position, so that the command
// takes the path of a real wheel turn there. Does nothing without a GL window or with the pointer
// outside it.
void MainWindow::zoomUnderPointer(int delta)
{
    const QPoint global = QCursor::pos();
    const QPoint local = m_glWindow ? m_glWindow->mapFromGlobal(global) : QPoint();
    if (!m_glWindow || !QRect(QPoint(), m_glWindow->size()).contains(local))
        return;
    // The pixel delta stays empty and the notch goes into the vertical angle delta: +120 for
    // zooming in, -120 for zooming out.
    QWheelEvent wheel(local, global, QPoint(), QPoint(0, delta), Qt::NoButton, Qt::NoModifier, Qt::NoScrollPhase,
                      false);
    // sendEvent delivers before it returns and doesn't take ownership, so the event may live on
    // the stack; postEvent would need one from the heap.
    QCoreApplication::sendEvent(m_glWindow, &wheel);
}

// Arrangement of the document windows

void MainWindow::ensureTwoSessions()
{
    // With no document open this creates two, with one open one more, and with two or more none.
    // It relies on OnFileNew raising the session count.
    while (m_engine.getFileSessionCount() < 2)
        OnFileNew();
}

void MainWindow::OnWindowTilehorizontally()
{
    ensureTwoSessions();
    m_mdiParent->setPanesStacked();
}

void MainWindow::OnWindowTilevertically()
{
    ensureTwoSessions();
    m_mdiParent->setPanesSideBySide();
}

void MainWindow::OnWindowTilingOff()
{
    m_mdiParent->setSinglePane();
}

// There are three cases. With tiled panes the current tab moves across; with one pane and several
// sessions the tiling command splits it; with one pane and at most one session a new document is
// made to stand beside the present one.
void MainWindow::OnWindowMovetabtootherpane()
{
    if (m_paneManager.tilingMode() != MdiPaneManager::kOnePane) {
        m_mdiParent->moveCurrentTabToOtherPane();
        return;
    }
    if (m_engine.getFileSessionCount() > 1) {
        OnWindowTilevertically();
        return;
    }
    // Has to be read before ensureTwoSessions, after which the active session is taken to be the
    // new one. It is null when nothing was open; then the two new documents are left as they are.
    const FileSession *first = m_engine.getActiveFileSession();
    ensureTwoSessions();
    if (!first)
        return;
    m_paneManager.showSideBySide(first->getId(), m_engine.getActiveFileSession()->getId(), false);
    m_engine.activateFileSession(first->getId());
    refreshAfterSessionChange();
    m_engine.requestUpdate(kLayoutLevel);
}

// Shows the active sound in two windows side by side. A second window that exists already is used
// again after the views are synchronized; otherwise one is created from the session.
void MainWindow::OnWindowNewwindowofcurrentfile()
{
    if (!hasSound(m_engine))
        return;
    FileSession *session = m_engine.getActiveFileSession();
    const int id = session->getId();
    int otherId = id;
    if (session->getViewCount() > 1) {
        session->synchronizeViews();
        for (const FileSession *window : session->getViews()) {
            if (window->getId() != id) {
                otherId = window->getId();
                break;
            }
        }
    } else {
        otherId = createDocumentView(false, session->getWindowTitle(), session)->session()->getId();
    }
    session->numberViews();
    // Ordering by id gives the same result whichever of the two windows was active: with ids 7 and
    // 4, 4 is passed first and activated below, and 7 is passed second.
    m_paneManager.showSideBySide(std::min(id, otherId), std::max(id, otherId), true);
    m_engine.activateFileSession(std::min(id, otherId));
    refreshAfterSessionChange();
    m_engine.requestUpdate(kLayoutLevel);
}

void MainWindow::OnUpdateWindowNewwindowofcurrentfile(QAction *action)
{
    action->setEnabled(hasSound(m_engine));
}

// Language

void MainWindow::OnToggleLanguage()
{
    CSorvaneGraphApp::instance()->OnToggleLanguage();
}

void MainWindow::OnHelpReloadTranslation()
{
    // Reloading comes before the message is built, so that tr looks its text up afterwards.
    CSorvaneGraphApp::instance()->reloadLanguage();
    QMessageBox::information(this, kProductTitle, tr("Current translation was reloaded."));
}

void MainWindow::OnHelpOpensamplefiles()
{
    CSorvaneGraphApp::instance()->openSampleFiles();
}
