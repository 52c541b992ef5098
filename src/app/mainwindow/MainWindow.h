#pragma once

#include "core/RecordingStatusListener.h"
#include "devices/CaptureDeviceWatcher.h"
#include "devices/DeviceChangeListener.h"
#include "interfaces/FileSessionManager.h"
#include "interfaces/StatusbarHost.h"
#include "mainwindow/MainWindowBase.h"
#include "mainwindow/StatusReadout.h"
#include "options/OptionListeners.h"
#include "system/Platform.h"

#include <QBasicTimer>
#include <QTimer>

#include <memory>

class AppEngine;
class MdiChildWidget;
class MdiPaneManager;
class MdiParentWidget;
class MultiOpenGLMdiParentWindow;
class OvertoneGraphView;
class SetSelectionDialog;

namespace Options
{
class SorvaneGraphOptions;
} // namespace Options

/// The program's window: menus, tabs with the open documents, status bar. It opens, closes and saves documents and
/// carries out the commands that concern more than one of them. The application creates it, then calls init.
///
/// GUI thread only; onMicrophoneAccess may come from any thread.
class MainWindow final : public MainWindowBase,
                         public FileSessionManager::MainAppWindow,
                         public Options::OptionsChangeListener,
                         public RecordingStatusListener,
                         public DeviceChangeListener,
                         public StatusbarHost,
                         public SystemMonitor::Client,
                         public DeviceAccessChecker::Listener
{
    Q_OBJECT

public:
    explicit MainWindow(QWidget *parent = nullptr);
    ~MainWindow() override;

    /// Second step of the construction, once the application object knows the window.
    void init();

    // Documents
    /// True when the file is open and shown, also when it was open already.
    bool openDocument(const QString &path) override;
    /// A new recording in an empty document, a file to load, or with a session a further window on its document.
    OvertoneGraphView *createDocumentView(bool newRecording, const QString &name, FileSession *session);
    void showOpenDialog(const QString &folder);
    void addRecentFile(const QString &path);
    /// Asks about unsaved changes; false when the view stays.
    bool closeDocumentView(OvertoneGraphView *view);
    void updateWindowTitle();

    // Views
    SGViewBase *activeView() override;
    OvertoneGraphView *activeDocumentView();
    /// The window's tab becomes current in its pane; the engine's active session stays.
    void activateView(int windowId);
    /// Every document view lays itself out again.
    void invalidateViewLayouts();
    /// Fills the screen, without menus and tabs, or leaves it, as the options say.
    void applyFullScreen();
    /// Draws without pause while sound runs.
    void setContinuousRedraw(bool on);
    void showNotImplemented();
    /// Gives every action exactly the keys of its hotkey slot.
    void updateProfileMenu();
    void updateActions() override;

    // FileSessionManager::MainAppWindow
    void inputVolumeHasChanged() override;
    void outputVolumeHasChanged() override;
    void startUpdateTimer() override;
    void stopUpdateTimer() override;
    QObject *glWindow() override;
    void requestActionUpdate(bool selectionEmpty) override;
    QMenu *tabContextMenu() override;
    WaveViewLoadListener *editFile(const QString &title) override;
    QWidget *asWidget() override { return this; }

    // Other listeners
    void onOptionsChanged() override;
    void recordingStatusChanged(bool recording) override;
    void deviceChanged(bool devicesChanged, int detail) override;
    void clearCursorInfo(bool all) override;
    void showCursorReadout(StatusbarSource *source, int argument) override;
    void onDevicesChanged() override;
    void onMicrophoneAccess(bool granted) override;

    // Files
    void OnFileNew() override;
    void OnFileOpen() override;
    void OnFileSaveall() override;
    void OnWindowCloseAll() override;
    void OnWindowCloseallbutactive() override;
    void OnEditSetselection() override;
    // Transport and zoom
    void OnToolsStartanalyzer() override;
    void OnToolsZoomin() override;
    void OnToolsZoomout() override;
    void OnZoominCurrent() override;
    void OnZoomoutCurrent() override;
    void OnToolsRewindStartOfFile() override;
    void OnToolsForwardEndOfFile() override;
    // Views
    void OnViewStatusbar() override;
    void OnUpdateViewStatusbar(QAction *action) override;
    void OnViewSecondarytimescales() override;
    void OnUpdateViewSecondarytimescales(QAction *action) override;
    void OnViewFullscreen() override;
    void OnViewHideTimeline() override;
    void OnViewHideWaveform() override;
    void OnToolbarScalelinear() override;
    void OnUpdateToolbarScalelinear(QAction *action) override;
    void OnToolbarScalelog() override;
    void OnUpdateToolbarScalelog(QAction *action) override;
    void OnScaleHorizontalSpectrum() override;
    void OnUpdateScaleHorizontalSpectrum(QAction *action) override;
    void OnScaleVerticalSpectrum() override;
    void OnUpdateScaleVerticalSpectrum(QAction *action) override;
    void OnScaleHorizontalSpectrogram() override;
    void OnUpdateScaleHorizontalSpectrogram(QAction *action) override;
    void OnScaleVerticalSpectrogram() override;
    void OnUpdateScaleVerticalSpectrogram(QAction *action) override;
    void OnToolbarAnalyzerSpectrum() override;
    void OnUpdateToolbarAnalyzerSpectrum(QAction *action) override;
    void OnToolbarAnalyzerSpectrogram() override;
    void OnUpdateToolbarAnalyzerSpectrogram(QAction *action) override;
    void OnSpectrumcontextWritepitchinfo() override;
    void OnUpdateSpectrumcontextWritepitchinfo(QAction *action) override;
    void OnSpectrumcontextWritecursorinfo() override;
    void OnUpdateSpectrumcontextWritecursorinfo(QAction *action) override;
    // Windows
    void OnWindowTilehorizontally() override;
    void OnWindowTilevertically() override;
    void OnWindowTilingOff() override;
    void OnWindowMovetabtootherpane() override;
    void OnWindowNewwindowofcurrentfile() override;
    void OnUpdateWindowNewwindowofcurrentfile(QAction *action) override;
    // Language
    void OnToggleLanguage() override;
    void OnHelpReloadTranslation() override;

    void OnFileClose();
    void OnFileSave();
    void OnFileSaveAs();

public slots:
    void OnToolsSelectprofileCmd(int hotkeySlot);
    void resetFocus();

protected:
    void createActions() override;
    void createMenus() override;
    void retranslateUi() override;
    void connectActions() override;
    void onMenuAboutToShow() override;
    void addRecentFileActions(QMenu *menu) override;
    void addWindowListActions(QMenu *menu) override;
    QLabel *addMenuLabel(QMenu *menu) override;

    bool event(QEvent *event) override;
    bool eventFilter(QObject *watched, QEvent *event) override;
    void timerEvent(QTimerEvent *event) override;
    void closeEvent(QCloseEvent *event) override;
    void moveEvent(QMoveEvent *event) override;
    void enterEvent(QEvent *event) override;
    void dragEnterEvent(QDragEnterEvent *event) override;
    void dragMoveEvent(QDragMoveEvent *event) override;
    void dropEvent(QDropEvent *event) override;

private:
    Options::SorvaneGraphOptions &options() const;

    // Start-up
    void runStartup();
    bool runStartupActions();
    void startAutomaticRecording();
    void openFilesOfCommandLine(const QStringList &files);
    void reopenSessionFiles();
    void recoverRecordings();
    bool shallRecover(const QString &path);
    void reportOpenError(const QString &path);
    void restoreWindowGeometry();
    void saveWindowState();
    void setupStatusBar();
    void onScreenChanged();

    // Documents
    void closeView(OvertoneGraphView *view);
    void refreshTabs();
    void refreshAfterSessionChange();
    void updateRecentFileActions();
    void updateWindowListActions();
    void showInFileManager();
    void onRequestFileSessionClose(int windowId);
    void activatePaneAt(const QPoint &point);

    // Views
    void toggleVisibility(quint32 bits, bool relayout);
    void setScaleMode(int mode);
    void zoomUnderPointer(int delta);
    void ensureTwoSessions();

    AppEngine &m_engine;
    MdiPaneManager &m_paneManager;
    QPointer<MdiParentWidget> m_mdiParent;
    QPointer<MdiChildWidget> m_mdiChild;
    QPointer<MultiOpenGLMdiParentWindow> m_glWindow;
    QPointer<SetSelectionDialog> m_setSelectionDialog;
    std::unique_ptr<CaptureDeviceWatcher> m_captureDeviceWatcher;
    std::unique_ptr<QObject> m_zoomShortcuts;
    StatusReadout m_statusReadout;
    std::vector<QAction *> m_recentFileActions;
    std::vector<QAction *> m_windowListActions;
    QBasicTimer m_levelMeterTimer;
    QTimer m_deviceChangeTimer;
    bool m_startupDone = false;
    bool m_noSelection = true;
};
