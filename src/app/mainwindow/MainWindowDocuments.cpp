// Documents of the main window: opening, saving, closing, titles and lists of files.

#include "application/CSorvaneGraphApp.h"
#include "application/Version.h"
#include "commands/CommandIds.h"
#include "core/AppEngine.h"
#include "document/FileProgressDialog.h"
#include "document/OvertoneGraphView.h"
#include "document/SoundFileDialog.h"
#include "foundation/Files.h"
#include "hostwindow/DroppedFiles.h"
#include "hostwindow/MdiChildWidget.h"
#include "hostwindow/MdiParentWidget.h"
#include "mainwindow/MainWindow.h"
#include "mainwindow/NewRecordingName.h"
#include "panes/MdiPaneManager.h"
#include "session/FileSession.h"
#include "session/FileSessionOperations.h"
#include "xml/TextFiles.h"

#include <QDir>
#include <QDragEnterEvent>
#include <QFileInfo>
#include <QMessageBox>
#include <QSettings>

namespace
{
constexpr int kMaxRecentFiles = 10;
constexpr int kWindowListLength = 10;
constexpr char kRecentFiles[] = "recentFileList";

/// A name in a menu, where "&" marks the mnemonic. That of 10 is the 0: a digit of two entries would choose neither.
QString menuText(int number, QString name)
{
    name.replace("&", "&&");
    if (number == 10)
        return "1&0 " + name;
    // Both values go in with one call, so a "%1" in a file name stays as it is. Number 3 and
    // "a&b.wav" give "&3 a&&b.wav", shown as "3 a&b.wav" with 3 as the mnemonic.
    return QCoreApplication::translate("MainWindow", "&%1 %2").arg(QString::number(number), name);
}

// Composes the title anew from the session's name each time, so the mark of unsaved changes is not
// added twice and goes away once nothing is unsaved. A session without a file shows its display
// name.
class UpdateViewTitle : public FileSessionOperation
{
public:
    void operator()(FileSession &session) override
    {
        auto *view = dynamic_cast<OvertoneGraphView *>(session.getGraphView());
        if (!view)
            return;
        QString title = session.getFilePathText().isEmpty() ? session.getDisplayName() : session.getWindowTitle();
        if (!title.isEmpty() && view->hasUnsavedChanges())
            title += QObject::tr(" * ");
        view->setTitle(title);
    }
};

class IsModified : public FileSessionQueryOperation
{
public:
    bool operator()(FileSession &session) override
    {
        const auto *view = dynamic_cast<OvertoneGraphView *>(session.getGraphView());
        return view && view->hasUnsavedChanges();
    }
};

/// Gives each session window one action of the list.
class FillWindowList : public FileSessionOperation
{
public:
    explicit FillWindowList(const std::vector<QAction *> &actions)
        : m_actions(actions)
    {
    }

    void operator()(FileSession &session) override
    {
        if (m_count == m_actions.size())
            return;
        // After the increment m_count is the number to show: the first session takes entry 0 and
        // is numbered 1.
        QAction *action = m_actions[m_count++];
        action->setText(menuText(int(m_count), session.getWindowTitle()));
        action->setData(session.getId());
        action->setVisible(true);
    }

    std::size_t count() const { return m_count; }

private:
    const std::vector<QAction *> &m_actions;
    std::size_t m_count = 0;
};
} // namespace

// True also when the file was open already and could be activated. A missing file, or one that
// comes while another is being loaded, is refused without a message.
bool MainWindow::openDocument(const QString &path)
{
    if (FileProgressDialog::isWorking() || !QFileInfo::exists(path))
        return false;
    FileSessionOperations::MatchesFileName opened(path);
    if (m_engine.anyFileSession(opened))
        return m_engine.activateFileSession(opened.foundId());

    // The dialog below runs an event loop, in which the view can be deleted; the QPointer then
    // turns null and the clean-up skips it.
    QPointer<OvertoneGraphView> view = createDocumentView(false, QFileInfo(path).fileName(), nullptr);
    FileProgressDialog dialog(view->session(), path, FileProgressDialog::Load, this);
    const bool loaded = dialog.exec() == QDialog::Accepted;
    if (loaded) {
        addRecentFile(QDir::cleanPath(path));
    } else {
        // Cancelling is the user's own choice and gets no error message. Either way the view is
        // closed again if queryClose agrees.
        if (!dialog.wasCanceled())
            reportOpenError(path);
        if (view && view->queryClose())
            closeView(view);
    }
    m_paneManager.invalidateLayout();
    refreshAfterSessionChange();
    m_engine.requestUpdate(3);
    return loaded;
}

void MainWindow::reportOpenError(const QString &path)
{
    QMessageBox box(QMessageBox::Warning, tr("Open Error"), tr("Could not open the file: %1").arg(path),
                    QMessageBox::Ok, this);
    box.setTextFormat(Qt::PlainText);
    box.exec();
}

// A blank active document is reused, so opening a file into a fresh window leaves no empty tab
// behind; a new recording or a given session gets a view of its own. A given session keeps its
// display name, and just the view takes the title.
OvertoneGraphView *MainWindow::createDocumentView(bool newRecording, const QString &name, FileSession *session)
{
    m_engine.stop(true, true);
    OvertoneGraphView *view =
        !newRecording && !session && m_engine.isActiveFileSessionBlank() ? activeDocumentView() : nullptr;
    if (!view) {
        view = new OvertoneGraphView(m_mdiChild, session);
        m_paneManager.addWindow(view->session()->getId());
    }
    const QString title = newRecording ? newRecordingName() : name;
    view->setTitle(title);
    if (!session)
        view->session()->setDisplayName(title);
    if (newRecording)
        view->session()->newFile();
    refreshAfterSessionChange();
    return view;
}

void MainWindow::OnFileNew()
{
    createDocumentView(true, QString(), nullptr);
}

void MainWindow::OnFileOpen()
{
    m_engine.stop(false, true);
    showOpenDialog(SoundFileDialog::openFolder(m_engine.getActiveFileSession()));
}

void MainWindow::showOpenDialog(const QString &folder)
{
    // The first file that fails or is cancelled ends the loop, so those chosen after it are not
    // opened. The settings then still name the last one that succeeded.
    for (const QString &path : SoundFileDialog::askOpenPaths(folder, this)) {
        if (!openDocument(path))
            return;
        QSettings settings;
        settings.setValue("lastpath", QFileInfo(path).absolutePath());
        settings.setValue("lastfile", path);
        setWindowFilePath(path);
    }
}

// Does more than keep the list: the active session takes the file's name, so the document of that
// file must be the active one. This comes before updateWindowTitle, which may build the title from
// that name.
void MainWindow::addRecentFile(const QString &path)
{
    const QString nativePath = QDir::toNativeSeparators(path);
    if (const OvertoneGraphView *view = activeDocumentView())
        view->session()->setDisplayName(QFileInfo(path).fileName());
    updateWindowTitle();
    setWindowFilePath(nativePath);

    QSettings settings;
    QStringList files = settings.value(kRecentFiles).toStringList();
    // Removing first keeps the path from standing twice and moves a known file to the top: a, b, c
    // becomes c, a, b when c is opened. An eleventh entry falls off the end.
    files.removeAll(nativePath);
    files.prepend(nativePath);
    settings.setValue(kRecentFiles, QStringList(files.mid(0, kMaxRecentFiles)));
    updateRecentFileActions();
}

// Makes hidden placeholders while the menu is filled; updateRecentFileActions gives them names and
// paths.
void MainWindow::addRecentFileActions(QMenu *menu)
{
    for (int i = 0; i < kMaxRecentFiles; ++i) {
        auto *fileAction = new QAction(this);
        fileAction->setVisible(false);
        connect(fileAction, &QAction::triggered, this, [this, fileAction] {
            // The path is read at the click, so an action can stand for another file after an
            // update. The file may be gone by then, and openDocument would refuse it without a
            // message.
            const QString path = fileAction->data().toString();
            if (!QFileInfo::exists(path))
                reportOpenError(path);
            else
                openDocument(path);
        });
        menu->addAction(fileAction);
        m_recentFileActions.push_back(fileAction);
    }
}

void MainWindow::updateRecentFileActions()
{
    const QStringList files = QSettings().value(kRecentFiles).toStringList();
    int number = 0;
    for (QAction *fileAction : m_recentFileActions) {
        const bool used = number < files.size();
        fileAction->setVisible(used);
        if (used) {
            // The index is raised after the lookup and then serves as the number in the menu:
            // files[0] gets "&1".
            const QString &path = files[number++];
            fileAction->setText(menuText(number, QFileInfo(path).fileName()));
            fileAction->setData(path);
        }
    }
}

void MainWindow::addWindowListActions(QMenu *menu)
{
    for (int i = 0; i < kWindowListLength; ++i) {
        auto *windowAction = new QAction(this);
        windowAction->setVisible(false);
        // The data is a session id, set by FillWindowList, and not a pointer that could outlive
        // its session.
        connect(windowAction, &QAction::triggered, this,
                [this, windowAction] { m_engine.activateFileSession(windowAction->data().toInt()); });
        menu->addAction(windowAction);
        m_windowListActions.push_back(windowAction);
    }
}

void MainWindow::updateWindowListActions()
{
    FillWindowList fill(m_windowListActions);
    m_engine.forEachFileSession(fill);
    // Hides entries left over from a time when more documents were open.
    for (std::size_t i = fill.count(); i < m_windowListActions.size(); ++i)
        m_windowListActions[i]->setVisible(false);
}

// Titles

void MainWindow::updateWindowTitle()
{
    // The views get their titles first, since the window's own title is read from the active one
    // below.
    UpdateViewTitle updateTitle;
    m_engine.forEachFileSession(updateTitle);
    if (m_mdiParent)
        m_mdiParent->updateTabTexts();
    const OvertoneGraphView *view = activeDocumentView();
    const QString name = view ? view->title() : QString();
    setWindowTitle(name.isEmpty() ? QString(kProductTitle) : name + tr(" - ") + kProductTitle);

    const bool canSave = view && view->hasUnsavedChanges();
    IsModified isModified;
    const bool canSaveAll = canSave || m_engine.anyFileSession(isModified);
    for (const int id : {ID_FILE_SAVE, ID_FILE_SAVE_AS, ID_FILE_SAVEALL, ID_FILE_CLOSE})
        action(id)->setVisible(view != nullptr);
    action(ID_FILE_SAVE)->setEnabled(canSave);
    action(ID_FILE_SAVEALL)->setEnabled(canSaveAll);
    updateActions();
    updateWindowListActions();
}

void MainWindow::refreshTabs()
{
    if (m_mdiParent)
        m_mdiParent->rebuildTabs(false);
}

void MainWindow::refreshAfterSessionChange()
{
    updateWindowTitle();
    refreshTabs();
}

// Saving and closing

void MainWindow::OnFileSave()
{
    if (OvertoneGraphView *view = activeDocumentView())
        view->saveDocument(false, false);
}

void MainWindow::OnFileSaveAs()
{
    if (OvertoneGraphView *view = activeDocumentView())
        view->saveDocument(true, false);
    refreshAfterSessionChange();
}

void MainWindow::OnFileSaveall()
{
    const FileSession *active = m_engine.getActiveFileSession();
    // Saving may bring other documents to the front, so the id is kept to return to this one
    // afterwards; 0 stands for no active document.
    const int activeId = active ? active->getId() : 0;
    FileSessionOperations::SaveModifiedOrAbortClosing save;
    m_engine.anyFileSession(save);
    m_engine.activateFileSession(activeId);
    updateWindowTitle();
}

void MainWindow::OnFileClose()
{
    if (OvertoneGraphView *view = activeDocumentView())
        closeDocumentView(view);
}

void MainWindow::OnWindowCloseAll()
{
    m_engine.closeAllFileSessions(true);
}

void MainWindow::OnWindowCloseallbutactive()
{
    m_engine.closeAllFileSessions(false);
}

// False when there is no view or queryClose refuses, and then nothing was closed. The asking ends
// here: closeView itself puts no question to the view.
bool MainWindow::closeDocumentView(OvertoneGraphView *view)
{
    if (!view || !view->queryClose())
        return false;
    closeView(view);
    return true;
}

// The session is fetched before the view is deleted, as the view can't be asked afterwards. The
// caller's pointer to the view is invalid on return.
void MainWindow::closeView(OvertoneGraphView *view)
{
    FileSession *session = view->session();
    delete view;
    m_engine.closeFileSession(session);
    // This refresh waits for the event loop, so the calls that led to the closing can return
    // before the tabs are rebuilt. With the window as context, it is dropped if the window goes
    // first.
    QTimer::singleShot(0, this, [this] { refreshAfterSessionChange(); });
}

void MainWindow::onRequestFileSessionClose(int windowId)
{
    // OnFileClose works on the active document, so the wanted one is activated first; if that
    // fails, nothing closes.
    if (m_engine.activateFileSession(windowId))
        OnFileClose();
}

void MainWindow::closeEvent(QCloseEvent *event)
{
    m_engine.stopAll();
    // Stored while the documents are still open, because the state includes their paths in tab
    // order. If closing them is then refused, the engine resumes and the window stays.
    saveWindowState();
    if (m_engine.closeAllFileSessions(true)) {
        m_engine.shutdown();
        event->accept();
    } else {
        m_engine.resumeAfterStopAll();
        event->ignore();
    }
}

QMenu *MainWindow::tabContextMenu()
{
    // Each call makes a new menu, which goes with the tab area unless it is deleted earlier. The
    // window's actions are borrowed and survive it, while the file manager entry belongs to the
    // menu.
    auto *menu = new QMenu(m_mdiParent);
    for (const int id : {ID_FILE_SAVE, ID_FILE_CLOSE, ID_WINDOW_CLOSEALLBUTACTIVE})
        menu->addAction(action(id));
    menu->addAction(tr("Show in File Manager"), this, &MainWindow::showInFileManager);
    menu->addSeparator();
    for (const int id :
         {ID_WINDOW_TILEHORIZONTALLY, ID_WINDOW_TILEVERTICALLY, ID_WINDOW_TILING_OFF, ID_WINDOW_MOVETABTOOTHERPANE})
        menu->addAction(action(id));
    return menu;
}

void MainWindow::showInFileManager()
{
    if (const OvertoneGraphView *view = activeDocumentView())
        revealInFileManager(view->session()->getFilePathText());
}

WaveViewLoadListener *MainWindow::editFile(const QString &title)
{
    // Null tells the caller that there is no active document to edit.
    return m_engine.hasActiveFileSession()
               ? FileProgressDialog::beginEdit(title.isEmpty() ? tr("Edit file") : title, this)
               : nullptr;
}

// Files dropped onto the window

void MainWindow::dragEnterEvent(QDragEnterEvent *event)
{
    // Qt delivers moves and the drop just when the entering drag was accepted.
    DroppedFiles::accept(*event);
}

void MainWindow::dragMoveEvent(QDragMoveEvent *event)
{
    DroppedFiles::accept(*event);
}

void MainWindow::dropEvent(QDropEvent *event)
{
    DroppedFiles::open(*event, this);
}
