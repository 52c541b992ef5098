/*
 * Binds the window commands: tiling, moving tabs, a second window on the same recording, closing,
 * and the settings profiles in the hotkey slots. The tiling commands first see to it that there
 * are two documents, then hand over to the document area. Where two particular sessions must stand
 * side by side, the pane manager is told their ids, one session is activated, and the window list
 * and layout are refreshed afterwards.
 */
#include "actions/Actions.h"
#include "application/CSorvaneGraphApp.h"
#include "commands/CommandIds.h"
#include "commands/HotkeyTable.h"
#include "core/AppEngine.h"
#include "document/OvertoneGraphView.h"
#include "filemanager/RecordingDestination.h"
#include "hostwindow/MdiParentWidget.h"
#include "mainwindow/CommandBindings.h"
#include "mainwindow/DocumentWindows.h"
#include "mainwindow/MainWindow.h"
#include "panes/MdiPaneManager.h"
#include "session/FileSession.h"

namespace
{

// The test for an active session comes first, as the session pointer is only followed when there
// is one.
bool hasSound(MainWindow &window)
{
    const AppEngine &engine = window.engine();
    return engine.hasActiveFileSession() &&
           engine.getActiveFileSession()->getRecordingDestination()->getNumFrames() > 0;
}

// Ends only once the session count has reached two, so newDocument must add a session on every
// call.
void ensureTwoDocuments(MainWindow &window)
{
    while (window.engine().getFileSessionCount() < 2)
        window.newDocument();
}

void tileSideBySide(MainWindow &window)
{
    ensureTwoDocuments(window);
    window.documentArea().setPanesSideBySide();
}

void tileStacked(MainWindow &window)
{
    ensureTwoDocuments(window);
    window.documentArea().setPanesStacked();
}

// With two panes the tab simply changes sides. With one pane and several documents the command
// tiles them instead. With one document or none, new ones are made first.
void moveTabToOtherPane(MainWindow &window)
{
    AppEngine &engine = window.engine();
    MdiPaneManager &panes = engine.getMdiPaneManager();
    if (panes.tilingMode() != MdiPaneManager::kOnePane) {
        window.documentArea().moveCurrentTabToOtherPane();
        return;
    }
    if (engine.getFileSessionCount() > 1) {
        tileSideBySide(window);
        return;
    }
    // Taken before new documents are made, as the active session is read again afterwards for the
    // other side. The old document is then activated again.
    const FileSession *first = engine.getActiveFileSession();
    ensureTwoDocuments(window);
    // No document was active before, so there is no tab to move; the new documents stay open.
    if (!first)
        return;
    panes.showSideBySide(first->getId(), engine.getActiveFileSession()->getId(), false);
    engine.activateFileSession(first->getId());
    window.documents().refresh();
    engine.requestUpdate(AppEngine::LayOutAgain);
}

/// A second window on the active document, beside the first.
void openSecondWindow(MainWindow &window)
{
    if (!hasSound(window))
        return;
    AppEngine &engine = window.engine();
    FileSession *session = engine.getActiveFileSession();
    const int id = session->getId();
    int otherId = id;
    // An existing second view is reused: the first one in the list with another id. Otherwise a
    // new document is created on the same session.
    if (session->getViewCount() > 1) {
        session->synchronizeViews();
        for (const FileSession *other : session->getViews()) {
            if (other->getId() != id) {
                otherId = other->getId();
                break;
            }
        }
    } else {
        otherId = window.documents().create(false, session->getWindowTitle(), session)->session()->getId();
    }
    session->numberViews();
    // The lower id always goes first, whichever window was active: with ids 7 and 3 the call gets
    // 3, then 7, and 3 becomes active.
    engine.getMdiPaneManager().showSideBySide(std::min(id, otherId), std::max(id, otherId), true);
    engine.activateFileSession(std::min(id, otherId));
    window.documents().refresh();
    engine.requestUpdate(AppEngine::LayOutAgain);
}
} // namespace

void Actions::bindWindows(CommandBindings &commands)
{
    // The command names speak of the dividing line: horizontal tiling stacks the panes, vertical
    // tiling puts them side by side.
    commands.bind(ID_WINDOW_TILEHORIZONTALLY, tileStacked);
    commands.bind(ID_WINDOW_TILEVERTICALLY, tileSideBySide);
    commands.bind(
        ID_WINDOW_TILING_OFF, [](MainWindow &window) { window.documentArea().setSinglePane(); },
        [](MainWindow &window) {
            return window.engine().getMdiPaneManager().tilingMode() != MdiPaneManager::kOnePane;
        });
    commands.bind(ID_WINDOW_MOVETABTOOTHERPANE, moveTabToOtherPane);
    commands.bind(ID_WINDOW_NEWWINDOWOFCURRENTFILE, openSecondWindow, hasSound);
    commands.bind(
        ID_WINDOW_CLOSE_ALL, [](MainWindow &) { OvertoneGraphView::closeAll(true); },
        [](MainWindow &window) { return window.engine().getFileSessionCount() > 0; });
    commands.bind(
        ID_WINDOW_CLOSEALLBUTACTIVE, [](MainWindow &) { OvertoneGraphView::closeAll(false); },
        [](MainWindow &window) { return window.engine().getFileSessionCount() > 1; });

    // The functions keep the slot number and not the profile, and look it up at each call, so they
    // follow changes of the hotkey table. A slot without a profile is disabled, and its command
    // does nothing.
    for (int slot = HotkeyTable::kFirstProfileSlot; slot < HotkeyTable::kSlotCount; ++slot) {
        commands.bind(
            HotkeyTable::commandIdForSlot(slot),
            [slot](MainWindow &) {
                if (const SettingsSchema *profile = HotkeyTable::current().profileForSlot(slot))
                    CSorvaneGraphApp::instance()->applySettingsSchema(*profile);
            },
            [slot](MainWindow &) { return HotkeyTable::current().profileForSlot(slot) != nullptr; });
    }
}
