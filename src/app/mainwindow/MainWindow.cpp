#include "mainwindow/MainWindow.h"

#include "application/CSorvaneGraphApp.h"
#include "application/Version.h"
#include "commands/CommandTable.h"
#include "commands/HotkeyTable.h"
#include "core/AppEngine.h"
#include "document/FileProgressDialog.h"
#include "document/OvertoneGraphView.h"
#include "foundation/Logger.h"
#include "framework/StatusbarSource.h"
#include "hostwindow/CursorManager.h"
#include "hostwindow/MdiChildWidget.h"
#include "hostwindow/MdiParentWidget.h"
#include "hostwindow/MultiOpenGLMdiParentWindow.h"
#include "interfaces/CursorInfo.h"
#include "mainwindow/UnsavedRecordings.h"
#include "options/SorvaneGraphOptions.h"
#include "panes/MdiPaneManager.h"
#include "schemas/SettingsSchema.h"
#include "session/FileSession.h"
#include "timeruler/TimeRulerModel.h"

#include <QApplication>
#include <QEvent>
#include <QKeyEvent>
#include <QMenuBar>
#include <QMessageBox>
#include <QStatusBar>
#include <QWidgetAction>
#include <QWindow>

namespace
{
constexpr int kMenuTitleMargin = 4;
constexpr int kLevelMeterDelayMs = 1000;
constexpr int kDeviceChangeDelayMs = 1500;

/// Commands whose feature the program does not have. Those of the window itself are found by isImplemented().
constexpr int kUnavailableCommands[] = {
    ID_FILE_EXPORTDATA,
    ID_FILE_SAVEDATAPOINT,
    ID_FILE_EXPORTNOTESLIDERSASMIDI,
    ID_MARKER_ADD,
    ID_MARKER_THUMB_UP,
    ID_MARKER_THUMB_DOWN,
    ID_MARKERS_EXPORTMARKERS,
    ID_MARKER_ADDANDEDIT,
    ID_MARKER_INSERTRANGEMARKER,
    ID_MARKER_EDITFILEDESCRIPTION,
    ID_VIEW_MARKERLIST_TWO,
    ID_VIEW_VIDEO,
    ID_DISPLAYSTAFFLINESANDCLEF,
    ID_REPEATALLOCTAVES,
    ID_TOOLS_SAVEPROFILES,
    ID_DISPLAY_AVERAGESPECTRUM,
};

/// Whether a pointer to a member function of MainWindow means one of its own, and not the empty one of the base.
template <typename Handler>
constexpr bool isImplemented(Handler)
{
    return !std::is_same_v<Handler, void (MainWindowBase::*)()>;
}

/// The shortcuts of "Zoom In" and "Zoom Out" zoom the view under the mouse; menu and buttons zoom around the cursor.
class ZoomActionProxy : public QObject
{
public:
    explicit ZoomActionProxy(MainWindow &window)
        : m_window(window)
    {
    }

    bool eventFilter(QObject *watched, QEvent *event) override
    {
        if (event->type() == QEvent::Shortcut && watched == m_window.action(ID_TOOLS_ZOOMIN)) {
            m_window.OnZoominCurrent();
            return true;
        }
        if (event->type() == QEvent::Shortcut && watched == m_window.action(ID_TOOLS_ZOOMOUT)) {
            m_window.OnZoomoutCurrent();
            return true;
        }
        return QObject::eventFilter(watched, event);
    }

private:
    MainWindow &m_window;
};
} // namespace

MainWindow::MainWindow(QWidget *parent)
    : MainWindowBase(parent)
    , m_engine(*AppEngine::instance())
    , m_paneManager(m_engine.getMdiPaneManager())
    , m_zoomShortcuts(std::make_unique<ZoomActionProxy>(*this))
{
    setWindowTitle(kProductTitle);
    setAcceptDrops(true);
    setContextMenuPolicy(Qt::NoContextMenu);
    FileSessionManager::setMainAppWindow(this);
    StatusbarHost::setInstance(this);
    options().optionsChangeListeners.add(this);
}

MainWindow::~MainWindow()
{
    qApp->removeEventFilter(this);
    options().optionsChangeListeners.remove(this);
    SystemMonitor::setClient(nullptr);
    DeviceAccessChecker::setListener(nullptr);
    FileSessionManager::setMainAppWindow(nullptr);
    StatusbarHost::setInstance(nullptr);
}

void MainWindow::init()
{
    m_mdiParent = new MdiParentWidget(&m_paneManager, &options().windowLayout, this);
    m_mdiChild = m_mdiParent->childArea();
    connect(m_mdiParent, &MdiParentWidget::activateFileSession, this,
            [this](int id) { m_engine.activateFileSession(id); });
    connect(m_mdiParent, &MdiParentWidget::requestFileSessionClose, this, &MainWindow::onRequestFileSessionClose);
    setCentralWidget(m_mdiParent);

    createActions();
    createMenus();
    setupStatusBar();
    retranslateUi();
    restoreWindowGeometry();
    updateProfileMenu();

    qApp->installEventFilter(this);
    m_deviceChangeTimer.setInterval(kDeviceChangeDelayMs);
    m_deviceChangeTimer.setSingleShot(true);
    connect(&m_deviceChangeTimer, &QTimer::timeout, this, [this] {
        logMessage(" processing device change");
        m_engine.processDeviceChange();
    });
    SystemMonitor::setClient(this);
    startCaptureDeviceWatcher(m_captureDeviceWatcher);
    m_engine.openMidi(true);
}

Options::SorvaneGraphOptions &MainWindow::options() const
{
    return m_engine.getOptions();
}

void MainWindow::createActions()
{
    MainWindowBase::createActions();
    for (const int id : kUnavailableCommands)
        action(id)->setEnabled(false);
#define WINDOW_COMMAND(id, name, word, ...) action(id)->setEnabled(isImplemented(&MainWindow::On##word));
#define WINDOW_STATE_COMMAND(id, name, word, ...) action(id)->setEnabled(isImplemented(&MainWindow::On##word));
#include "commands/Commands.def"
    action(ID_TOOLS_ZOOMIN)->installEventFilter(m_zoomShortcuts.get());
    action(ID_TOOLS_ZOOMOUT)->installEventFilter(m_zoomShortcuts.get());
}

void MainWindow::createMenus()
{
    MainWindowBase::createMenus();
    menuBar()->removeAction(menuBarMenu(MarkersMenu)->menuAction());
    // Their actions stay, so that keys still reach what there is.
    const auto removeFrom = [this](MenuBarMenu menu, std::initializer_list<int> commands) {
        for (const int id : commands)
            menuBarMenu(menu)->removeAction(action(id));
    };
    removeFrom(FileMenu, {ID_FILE_OPEN_VIDEOLINK, ID_FILE_EXPORTDATA});
    removeFrom(ViewMenu, {ID_MARKERS_SHOWMARKERSONSPECTROGRAM, ID_MARKERS_SHOWMARKERSONTIMELINE, ID_VIEW_ANALYSIS,
                          ID_VIEW_SHORTTERMAUDIO, ID_VIEW_EGG_HISTORY, ID_VIEW_VIBRATO, ID_VIEW_VIDEO, ID_RULER_ADD,
                          ID_VIEW_MARKERLIST});
    removeFrom(FiltersMenu, {ID_FILTER_CREATE_LTAS_FILTERS, ID_FILTER_SHAPE_RECTANGLES, ID_FILTER_SHAPE_FORMANTS,
                             ID_FILTER_SHOWRESPONSECURVE});
    removeFrom(ToolsMenu, {ID_TOOLS_MANAGEPROFILES, ID_TOOLS_SAVEPROFILES});
    removeFrom(HelpMenu, {ID_HELP_EDIT_TRANSLATION, ID_HELP_RELOAD_TRANSLATION});
    updateRecentFileActions();
}

void MainWindow::retranslateUi()
{
    MainWindowBase::retranslateUi();
    action(ID_APP_ABOUT)->setText(tr("&About Tessaline Video"));
}

void MainWindow::connectActions()
{
    MainWindowBase::connectActions();
    connect(action(ID_APP_EXIT), &QAction::triggered, this, &QWidget::close);
    connect(action(ID_FILE_SAVE), &QAction::triggered, this, &MainWindow::OnFileSave);
    connect(action(ID_FILE_SAVE_AS), &QAction::triggered, this, &MainWindow::OnFileSaveAs);
    connect(action(ID_FILE_CLOSE), &QAction::triggered, this, &MainWindow::OnFileClose);
    connect(action(ID_EDIT_UNDO), &QAction::triggered, this, &MainWindow::updateActions);
    connect(action(ID_EDIT_REDO), &QAction::triggered, this, &MainWindow::updateActions);
    for (int slot = HotkeyTable::kFirstProfileSlot; slot < HotkeyTable::kSlotCount; ++slot) {
        if (const QAction *profileAction = action(HotkeyTable::commandIdForSlot(slot)))
            connect(profileAction, &QAction::triggered, this, [this, slot] { OnToolsSelectprofileCmd(slot); });
    }
}

void MainWindow::updateActions()
{
    const FileSession *session = m_engine.hasActiveFileSession() ? m_engine.getActiveFileSession() : nullptr;
    m_noSelection = !session || session->getTimeRulerModel()->selection.isEmpty();
    MainWindowBase::updateActions();
}

void MainWindow::onMenuAboutToShow()
{
    CursorManager::setCursor(0);
    mainWindowListeners.call(&FileSessionManager::MainWindowListener::menuAboutToShow);
    updateActions();
}

QLabel *MainWindow::addMenuLabel(QMenu *menu)
{
    if (!options().showContextMenuTitles)
        return nullptr;
    auto *label = new QLabel;
    label->setSizePolicy(QSizePolicy::Expanding, QSizePolicy::Expanding);
    label->setAlignment(Qt::AlignCenter);
    label->setMargin(kMenuTitleMargin);
    QFont font = label->font();
    font.setBold(true);
    label->setFont(font);
    auto *labelAction = new QWidgetAction(menu);
    labelAction->setDefaultWidget(label);
    menu->addAction(labelAction);
    menu->addSeparator();
    return label;
}

void MainWindow::updateProfileMenu()
{
    const HotkeyTable::HotkeyTableInstance &hotkeys = HotkeyTable::current();
    for (int slot = 0; slot < HotkeyTable::kSlotCount; ++slot) {
        QAction *slotAction = action(HotkeyTable::commandIdForSlot(slot));
        if (!slotAction)
            continue;
        const bool forProfile = slot >= HotkeyTable::kFirstProfileSlot;
        QList<QKeySequence> keys;
        if (!forProfile || hotkeys.profileForSlot(slot)) {
            for (int position = 0; position < HotkeyTable::kKeysPerSlot; ++position) {
                if (!hotkeys.key(slot, position).isEmpty())
                    keys.append(hotkeys.key(slot, position));
            }
        }
        slotAction->setShortcuts(keys);
    }
}

void MainWindow::OnToolsSelectprofileCmd(int hotkeySlot)
{
    if (const SettingsSchema *profile = HotkeyTable::current().profileForSlot(hotkeySlot))
        CSorvaneGraphApp::instance()->applySettingsSchema(*profile);
}

// Events

bool MainWindow::event(QEvent *event)
{
    switch (event->type()) {
    case QEvent::Paint:
        // The window has its final size now, so that the OpenGL window need not be made for another one first.
        if (!m_startupDone)
            QMetaObject::invokeMethod(
                this, [this] { runStartup(); }, Qt::QueuedConnection);
        break;
    case QEvent::StatusTip:
        // A short title may follow the sentence on a line of its own.
        if (m_statusReadout.isShown())
            statusBar()->showMessage(static_cast<QStatusTipEvent *>(event)->tip().section('\n', 0, 0));
        return true;
    case QEvent::LanguageChange:
        retranslateUi();
        break;
    default:
        break;
    }
    return MainWindowBase::event(event);
}

bool MainWindow::eventFilter(QObject *watched, QEvent *event)
{
    // Sees the events of every object: the type comes first.
    switch (event->type()) {
    case QEvent::MouseButtonPress:
        if (m_glWindow && watched == m_glWindow)
            activatePaneAt(static_cast<QMouseEvent *>(event)->pos());
        break;
    case QEvent::Shortcut:
        // The toolkit lets keys through until a dialog that was just opened has the keyboard. A command could then
        // close the document that the dialog is about.
        if (watched->parent() == this && (FileProgressDialog::isWorking() || QApplication::activeModalWidget()))
            return true;
        break;
    case QEvent::ApplicationDeactivate: {
        mainWindowListeners.call(&FileSessionManager::MainWindowListener::applicationDeactivated);
        break;
    }
    default:
        break;
    }
    return MainWindowBase::eventFilter(watched, event);
}

void MainWindow::timerEvent(QTimerEvent *event)
{
    if (event->timerId() != m_levelMeterTimer.timerId()) {
        MainWindowBase::timerEvent(event);
        return;
    }
    stopUpdateTimer();
    m_engine.startLevelMeter();
}

void MainWindow::moveEvent(QMoveEvent *event)
{
    mainWindowListeners.call(&FileSessionManager::MainWindowListener::mainWindowMoved);
    MainWindowBase::moveEvent(event);
}

void MainWindow::enterEvent(QEvent *event)
{
    CursorManager::setCursor(0);
    MainWindowBase::enterEvent(event);
}

void MainWindow::resetFocus()
{
    setFocus(Qt::OtherFocusReason);
}

// The window as the engine sees it

void MainWindow::inputVolumeHasChanged() {}

void MainWindow::outputVolumeHasChanged() {}

void MainWindow::startUpdateTimer()
{
    m_levelMeterTimer.start(kLevelMeterDelayMs, this);
}

void MainWindow::stopUpdateTimer()
{
    m_levelMeterTimer.stop();
}

QObject *MainWindow::glWindow()
{
    return m_glWindow;
}

void MainWindow::requestActionUpdate(bool selectionEmpty)
{
    if (m_noSelection != selectionEmpty)
        updateActions();
}

void MainWindow::setContinuousRedraw(bool on)
{
    if (m_glWindow)
        m_glWindow->setContinuousUpdate(on);
}

void MainWindow::onOptionsChanged()
{
    updateActions();
    updateProfileMenu();
    CSorvaneGraphApp::instance()->applyLanguage(false);
}

void MainWindow::recordingStatusChanged(bool recording)
{
    if (recording && m_engine.hasActiveFileSession())
        UnsavedRecordings::remember(m_engine.getActiveFileSession()->getRecordingPath());
    updateActions();
}

void MainWindow::deviceChanged(bool, int)
{
    updateActions();
}

void MainWindow::onDevicesChanged()
{
    logMessage(" starting device change timer");
    m_deviceChangeTimer.start();
}

void MainWindow::onMicrophoneAccess(bool granted)
{
    if (granted)
        QMetaObject::invokeMethod(
            this, [this] { OnToolsStartanalyzer(); }, Qt::QueuedConnection);
}

void MainWindow::clearCursorInfo(bool all)
{
    m_statusReadout.clear(all);
}

void MainWindow::showCursorReadout(StatusbarSource *source, int argument)
{
    if (!m_statusReadout.isShown() || !m_engine.hasActiveFileSession())
        return;
    CursorInfo &info = source->getCursorInfo(argument);
    info.clear(false);
    source->fillStatusTexts(info);
    m_statusReadout.setTexts(info);
}

void MainWindow::showNotImplemented()
{
    QMessageBox::information(this, kProductTitle, tr("This feature is not yet implemented."));
}

// Active views

SGViewBase *MainWindow::activeView()
{
    if (!m_engine.hasActiveFileSession())
        return nullptr;
    MainView *view = m_engine.getActiveFileSession()->getGraphView();
    return view ? view->viewBase() : nullptr;
}

OvertoneGraphView *MainWindow::activeDocumentView()
{
    return m_engine.hasActiveFileSession()
               ? dynamic_cast<OvertoneGraphView *>(m_engine.getActiveFileSession()->getGraphView())
               : nullptr;
}

void MainWindow::activateView(int windowId)
{
    if (m_paneManager.activateWindow(windowId))
        refreshAfterSessionChange();
}

void MainWindow::activatePaneAt(const QPoint &point)
{
    if (m_paneManager.activatePaneAt(point))
        m_engine.activateFileSession(m_paneManager.windowAt(point));
}
