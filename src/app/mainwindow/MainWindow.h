#pragma once

#include "application/ApplicationWindow.h"
#include "core/RecordingStatusListener.h"
#include "devices/DeviceChangeListener.h"
#include "hostwindow/MdiParentWidget.h"
#include "hostwindow/MultiOpenGLMdiParentWindow.h"
#include "interfaces/FileSessionManager.h"
#include "interfaces/StatusbarHost.h"
#include "mainwindow/CommandBindings.h"
#include "mainwindow/DocumentWindows.h"
#include "mainwindow/MainWindowBase.h"
#include "mainwindow/StatusReadout.h"
#include "options/OptionListeners.h"
#include "toolbars/Toolbars.h"

#include <QBasicTimer>
#include <QDeadlineTimer>

#include <memory>
#include <utility>

class AppEngine;
class DeviceEvents;
class VowelChartDock;
class MdiPaneManager;

namespace Options
{
class SorvaneGraphOptions;
} // namespace Options

/// The program's window: menus, toolbars, tabs with the open documents, status bar. What commands do is in
/// src/app/actions, what happens to documents in DocumentWindows. The application creates the window, then calls init.
///
/// GUI thread only.
class MainWindow final : public MainWindowBase,
                         public ApplicationWindow,
                         public FileSessionManager::MainAppWindow,
                         public Options::OptionsChangeListener,
                         public RecordingStatusListener,
                         public DeviceChangeListener,
                         public StatusbarHost
{
    Q_OBJECT

public:
    explicit MainWindow(QWidget *parent = nullptr);
    ~MainWindow() override;

    /// Second step of the construction, once the application object knows the window.
    void init();

    AppEngine &engine() const { return m_engine; }
    Options::SorvaneGraphOptions &options() const;
    DocumentWindows &documents() { return m_documents; }
    /// Tabs and panes; exists from init on.
    MdiParentWidget &documentArea() { return *m_mdiParent; }
    /// Exists from init on too.
    VowelChartDock &vowelChart() { return *m_vowelChart; }

    // Documents
    void newDocument() override { m_documents.create(true, QString(), nullptr); }
    bool openDocument(const QString &path) override { return m_documents.open(path) == LongCommandResult::Done; }
    void openDocuments(const QStringList &paths) override { m_documents.open(paths); }
    void showOpenDialog(const QString &folder) override { m_documents.showOpenDialog(folder); }
    bool closeDocumentView(OvertoneGraphView *view) { return m_documents.closeDocumentView(view); }
    void addRecentFile(const QString &path) { m_documents.addRecentFile(path); }
    /// Null when no document is open.
    OvertoneGraphView *activeDocumentView() const;
    /// Starts or ends a take, in a new document when none is open.
    void record();

    // The window
    void invalidateViewLayouts() override;
    /// Fills the screen, without menus, toolbars and tabs, or leaves it, as the options say.
    void applyFullScreen() override;
    void createToolBars() override { m_toolbars.rebuild(); }
    void rebuildContextMenus() override;
    /// Shows or hides the status bar, as the options say.
    void updateStatusBar();
    void setContinuousRedraw(bool on) override;
    void storeSession() override;
    void endSession() override;
    bool isSessionOpen() const override { return m_sessionOpen && !m_asksAtEnd; }
    bool isClosed() const override { return m_closed; }
    void storeAuxWindowLayout(Options::AuxWindowLayout &layout) override;
    void applyAuxWindowLayout(const Options::AuxWindowLayout &layout) override;
    void resetFocus() { setFocus(Qt::OtherFocusReason); }

    // Commands
    void updateProfileMenu() override { applyHotkeys(); }
    void updateActions() override;
    bool popUpContextMenu(int type, const QPoint &globalPosition, bool withDelete) override;

    // FileSessionManager::MainAppWindow
    void inputVolumeHasChanged() override {}
    void outputVolumeHasChanged() override {}
    void startUpdateTimer() override { m_levelMeterTimer.start(kLevelMeterDelayMs, this); }
    void stopUpdateTimer() override { m_levelMeterTimer.stop(); }
    QObject *glWindow() override { return m_glWindow; }
    void requestActionUpdate(bool selectionEmpty) override;
    QMenu *tabContextMenu() override { return m_documents.createTabMenu(); }
    WaveViewLoadListener *editFile(const QString &title) override;
    QWidget *asWidget() override { return this; }

    // Other listeners
    void onOptionsChanged() override;
    void recordingStatusChanged(bool recording) override;
    void deviceChanged() override { updateActions(); }
    void clearCursorInfo(bool all) override { m_statusReadout.clear(all); }
    void showCursorReadout(StatusbarSource *source, int argument) override;
    void showNotice(const QString &text) override;

protected:
    void retranslateUi() override;
    void onMenuAboutToShow() override;
    void addRecentFileActions(QMenu *menu) override { m_documents.addRecentFilesTo(menu); }
    void addWindowListActions(QMenu *menu) override { m_documents.addWindowListTo(menu); }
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
    static constexpr int kLevelMeterDelayMs = 1000;

    void runStartup();
    bool isHeld(const QKeyEvent &press) const;
    void activatePaneAt(const QPoint &point);
    void showStatusTip(const QString &tip);

    AppEngine &m_engine;
    MdiPaneManager &m_paneManager;
    CommandBindings m_commands;
    DocumentWindows m_documents;
    Toolbars m_toolbars;
    StatusReadout m_statusReadout;
    QString m_notice;
    QDeadlineTimer m_noticeEnd;
    QDeadlineTimer m_takeSeen; ///< when the user has noticed that a take began
    QPointer<MdiParentWidget> m_mdiParent;
    QPointer<MultiOpenGLMdiParentWindow> m_glWindow;
    std::unique_ptr<VowelChartDock> m_vowelChart;
    std::unique_ptr<DeviceEvents> m_deviceEvents;
    std::unique_ptr<QObject> m_zoomShortcuts;
    QBasicTimer m_levelMeterTimer;
    std::pair<int, ulong> m_releasedKey; ///< the last one, and when
    bool m_keyIsHeld = false;            ///< the last one that was pressed
    bool m_startupDone = false;
    bool m_fullScreenWanted = false;
    bool m_sessionOpen = false; ///< what is open now is what the next start is to show
    bool m_asksAtEnd = false;   ///< about unsaved documents
    bool m_closed = false;
    bool m_noSelection = true;
};
